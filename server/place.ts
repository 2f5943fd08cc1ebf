import type { FastifyReply } from "fastify";
import { TooManyTries } from "./limits.ts";

/**
 * A request's place in a row. Whoever hangs up leaves it, so that the row holds nothing of a request that nobody waits
 * for: forms are long.
 */
export class Place {
  /** Throws when the turn never comes. */
  readonly turn: Promise<void>;
  private isLeft = false;
  private begin!: () => void;
  private refuse!: (fault: Error) => void;

  constructor(reply?: FastifyReply) {
    this.turn = new Promise((begin, refuse) => {
      this.begin = begin;
      this.refuse = refuse;
    });
    if (reply?.request.raw.socket.destroyed) this.leave();
    else reply?.raw.once("close", () => this.leave());
  }

  leave(): void {
    this.isLeft = true;
    this.refuse(new TooManyTries());
  }

  /** False when nobody stands here any more. */
  call(): boolean {
    if (!this.isLeft) this.begin();
    return !this.isLeft;
  }
}
