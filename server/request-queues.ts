import type { FastifyReply } from "fastify";
import { TooManyTries } from "./rate-limits.ts";

/**
 * Requests that wait for their turn. One whose sender hangs up leaves, and nothing of it is held any more: forms are long,
 * and would fill the memory.
 */
export class WaitingRequests {
  private readonly requests = new Set<{ begin(): void; refuse(): void }>();

  get count(): number {
    return this.requests.size;
  }

  /** Returns when the turn has come, and throws when it never does. */
  wait(reply?: FastifyReply): Promise<void> {
    return new Promise((begin, reject) => {
      const refuse = () => {
        this.requests.delete(request);
        reject(new TooManyTries());
      };
      const request = { begin, refuse };
      this.requests.add(request);
      if (reply?.request.raw.socket.destroyed) refuse();
      else reply?.raw.once("close", refuse);
    });
  }

  /** Begins the turn of the request at this place, negative from the end; false when none is there. */
  start(place: number): boolean {
    const request = [...this.requests].at(place);
    if (!request) return false;
    this.requests.delete(request);
    request.begin();
    return true;
  }

  refuseOldest(): void {
    const [oldest] = this.requests;
    oldest?.refuse();
  }
}

/**
 * Runs the work for one name in the order in which it was asked for. Whoever asks a thousand times at once holds only
 * themselves up: between two turns everybody else is answered.
 */
export class RequestQueues {
  private readonly queues = new Map<string, WaitingRequests>();

  async run<Result>(name: string, reply: FastifyReply, work: () => Promise<Result>): Promise<Result> {
    const others = this.queues.get(name);
    const queue = others ?? new WaitingRequests();
    if (others) await others.wait(reply);
    else this.queues.set(name, queue);
    try {
      return await work();
    } finally {
      setImmediate(() => queue.start(0) || this.queues.delete(name));
    }
  }
}
