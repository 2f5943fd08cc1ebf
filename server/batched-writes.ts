import { type Database, inTransaction } from "./database.ts";

interface Write {
  work(): unknown;
  resolve(result: unknown): void;
  reject(fault: unknown): void;
}

/**
 * A transaction waits for the disk, and everybody with it. What is asked for meanwhile goes into the next one together:
 * ten writes take little longer than one. Each is answered when it stands.
 */
export class BatchedWrites {
  private waiting: Write[] = [];

  constructor(private readonly database: Database) {}

  add<Result>(work: () => Result): Promise<Result> {
    return new Promise((resolve, reject) => {
      // By then all requests that have arrived were read.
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
      // Where one fails the others are not to fail with it.
      if (writes.length > 1 && !isLocked) for (const write of writes) this.write([write]);
      else for (const { reject } of writes) reject(fault);
    }
  }
}
