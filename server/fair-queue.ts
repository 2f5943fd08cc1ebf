import type { FastifyReply } from "fastify";
import { TooManyTries } from "./rate-limits.ts";
import { WaitingRequests } from "./request-queues.ts";

export interface Turn {
  sender: string;
  /** Asked when the turn comes. */
  isRefused?(): boolean;
  reply?: FastifyReply;
}

/** Beyond this a sender's oldest request is refused. A school logs in with a few hundred. */
const mostWaiting = 1000;

/** Of so many of a sender's newest requests any may be next. */
const recent = 6;

/**
 * Does a few jobs at a time. Senders take turns, so that whoever asks for hundreds at once waits alone. A whole school
 * may be one sender: its newest jobs go first, because for the older ones nobody may wait any more. Chance picks one of
 * them: somebody who sends a new guess for each answer would always be before a learner who came in between. Now and then
 * the oldest one goes first, so that each is done in the end.
 */
export class FairQueue {
  private running = 0;
  /** The sender whose turn is next stands first. */
  private readonly rows = new Map<string, WaitingRequests>();
  private turns = 0;

  constructor(private readonly atOnce: number) {}

  async run<Result>(turn: Turn, work: () => Promise<Result>): Promise<Result> {
    const row = this.rows.get(turn.sender) ?? new WaitingRequests();
    this.rows.set(turn.sender, row);
    const called = row.wait(turn.reply);
    if (row.count > mostWaiting) row.refuseOldest();
    this.callNext();
    await called;
    try {
      if (turn.isRefused?.()) throw new TooManyTries();
      return await work();
    } finally {
      this.running--;
      this.callNext();
    }
  }

  private callNext(): void {
    for (const [sender, row] of this.rows) {
      if (this.running === this.atOnce) return;
      const isOldestDue = ++this.turns % 20 === 0;
      const place = isOldestDue ? 0 : -1 - Math.floor(Math.random() * Math.min(row.count, recent));
      if (row.call(place)) this.running++;
      // What is left stands behind the jobs of all others.
      this.rows.delete(sender);
      if (row.count > 0) this.rows.set(sender, row);
    }
  }
}
