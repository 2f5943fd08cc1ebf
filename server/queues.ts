import { setImmediate as lettingOthersIn } from "node:timers/promises";

/**
 * Runs the work for one name in the order in which it was asked for. Whoever asks a thousand times at once holds only
 * themselves up: between two turns everybody else is answered.
 */
export class Queues {
  private readonly last = new Map<string, Promise<unknown>>();

  run<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
    const before = this.last.get(name);
    const result = before ? before.then(lettingOthersIn, lettingOthersIn).then(work) : work();
    this.last.set(name, result);
    const done = () => {
      if (this.last.get(name) === result) this.last.delete(name);
    };
    result.then(done, done);
    return result;
  }
}
