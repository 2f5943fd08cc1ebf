import { type Database, inTransaction } from "./database.ts";

interface Write {
  work(): unknown;
  resolve(result: unknown): void;
  reject(error: unknown): void;
}

/**
 * Combines writes that arrive at the same time into one transaction, because each transaction waits for the
 * disk and blocks the server meanwhile.
 */
export class BatchedWrites {
  private waiting: Write[] = [];

  constructor(private readonly database: Database) {}

  add<Result>(work: () => Result): Promise<Result> {
    return new Promise((resolve, reject) => {
      // Waits until all requests that have already arrived have added their writes.
      if (this.waiting.length === 0) setImmediate(() => this.write(this.waiting.splice(0)));
      this.waiting.push({ work, resolve: resolve as Write["resolve"], reject });
    });
  }

  private write(writes: readonly Write[]): void {
    try {
      const results = inTransaction(this.database, () => writes.map(({ work }) => work()));
      for (const [index, { resolve }] of writes.entries()) resolve(results[index]);
    } catch (error) {
      const isLocked = (error as { code?: string }).code === "SQLITE_BUSY";
      // Retries each write alone: one has failed, and the others were rolled back with it.
      if (writes.length > 1 && !isLocked) for (const write of writes) this.write([write]);
      else for (const { reject } of writes) reject(error);
    }
  }
}
