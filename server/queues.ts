import type { FastifyReply } from "fastify";
import { Place } from "./place.ts";

/**
 * Runs the work for one name in the order in which it was asked for. Whoever asks a thousand times at once holds only
 * themselves up: between two turns everybody else is answered.
 */
export class Queues {
  private readonly waiting = new Map<string, Place[]>();

  async run<Result>(name: string, reply: FastifyReply, work: () => Promise<Result>): Promise<Result> {
    const others = this.waiting.get(name);
    if (others) {
      const place = new Place(reply);
      others.push(place);
      await place.turn;
    } else this.waiting.set(name, []);
    try {
      return await work();
    } finally {
      setImmediate(() => this.callNext(name));
    }
  }

  private callNext(name: string): void {
    const places = this.waiting.get(name)!;
    while (places.length > 0) if (places.shift()!.call()) return;
    this.waiting.delete(name);
  }
}
