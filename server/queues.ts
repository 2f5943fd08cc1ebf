import type { FastifyReply } from "fastify";
import { WaitingRequest } from "./waiting-request.ts";

/**
 * Runs the work for one name in the order in which it was asked for. Whoever asks a thousand times at once holds only
 * themselves up: between two turns everybody else is answered.
 */
export class Queues {
  private readonly waiting = new Map<string, WaitingRequest[]>();

  async run<Result>(name: string, reply: FastifyReply, work: () => Promise<Result>): Promise<Result> {
    const others = this.waiting.get(name);
    if (others) {
      const request = new WaitingRequest(reply);
      others.push(request);
      await request.turn;
    } else this.waiting.set(name, []);
    try {
      return await work();
    } finally {
      setImmediate(() => this.callNext(name));
    }
  }

  private callNext(name: string): void {
    const requests = this.waiting.get(name)!;
    while (requests.length > 0) if (requests.shift()!.call()) return;
    this.waiting.delete(name);
  }
}
