import { type Database, inTransaction } from "./database.ts";

interface Write {
  work(): unknown;
  resolve(result: unknown): void;
  reject(fault: unknown): void;
}

/**
 * Combines writes that arrive at the same time into one transaction. Each transaction waits for the disk, and
 * blocks the server.
 */
export class BatchedWrites {
  private waiting: Write[] = [];

  constructor(private readonly database: Database) {}

  add<Result>(work: () => Result): Promise<Result> {
    return new Promise((resolve, reject) => {
      // Runs after all requests that have already arrived, so that their writes join the batch.
      if (this.waiting.length === 0) setImmediate(() => this.write(this.waiting.splice(0)));
      this.waiting.push({ work, resolve: resolve as Write["resolve"], reject });
    });
  }

  private write(writes: readonly Write[]): void {
    try {
      const results = inTransaction(this.database, () => writes.map(({ work }) => work()));
      for (const [index, { resolve }] of writes.entries()) resolve(results[index]);
    } catch (fault) {
      const isLocked = (fault as { code?: string }).code === "SQLITE_BUSY";
      // One write has failed, and the others were rolled back with it. So each is retried alone.
      if (writes.length > 1 && !isLocked) for (const write of writes) this.write([write]);
      else for (const { reject } of writes) reject(fault);
    }
  }
}
