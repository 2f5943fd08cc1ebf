import type { FastifyReply } from "fastify";
import { TooManyTriesError } from "./rate-limits.ts";

/** Holds requests until they may start. Drops a request if its sender disconnects, to free the memory. */
export class WaitingRequests {
  private readonly requests = new Set<() => void>();

  get count(): number {
    return this.requests.size;
  }

  enqueue(reply?: FastifyReply): Promise<void> {
    return new Promise((begin, reject) => {
      const refuse = () => {
        this.requests.delete(begin);
        reject(new TooManyTriesError());
      };
      this.requests.add(begin);
      if (reply?.request.raw.socket.destroyed) refuse();
      else reply?.raw.once("close", refuse);
    });
  }

  /**
   * Lets the request at this index begin, and removes it from the queue. A negative index counts from the end.
   * Returns false if there is no such request.
   */
  start(index: number): boolean {
    const begin = [...this.requests].at(index);
    if (!begin) return false;
    this.requests.delete(begin);
    begin();
    return true;
  }
}

/** Runs jobs with the same name one after the other. Jobs with other names don't wait for them. */
export class SerialQueues {
  private readonly queues = new Map<string, WaitingRequests>();

  async run<Result>(name: string, reply: FastifyReply, work: () => Promise<Result>): Promise<Result> {
    const others = this.queues.get(name);
    const queue = others ?? new WaitingRequests();
    if (others) await others.enqueue(reply);
    else this.queues.set(name, queue);
    const began = performance.now();
    let blockedMs = 0;
    try {
      const result = work();
      blockedMs = performance.now() - began;
      return await result;
    } finally {
      const startNext = () => queue.start(0) || this.queues.delete(name);
      // While a long page is made, the whole server stands still. Then others get as much time.
      if (blockedMs > 5) setTimeout(startNext, blockedMs);
      else setImmediate(startNext);
    }
  }
}
