import type { FastifyReply } from "fastify";
import { TooManyTries } from "./limits.ts";

/**
 * A request that waits in a queue. It leaves when its sender hangs up: queues then hold nothing of it any more. Forms are
 * long, and would fill the memory.
 */
export class WaitingRequest {
  /** Throws when the turn never comes. */
  readonly turn: Promise<void>;
  private hasLeft = false;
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
    this.hasLeft = true;
    this.refuse(new TooManyTries());
  }

  /** Begins its turn; false when it has left. */
  call(): boolean {
    if (!this.hasLeft) this.begin();
    return !this.hasLeft;
  }
}
