import type { FastifyReply } from "fastify";
import { TooManyTries } from "./rate-limits.ts";
import { WaitingRequests } from "./request-queues.ts";

export interface QueueEntry {
  sender: string;
  /** Asked when the turn comes. */
  isRefused?(): boolean;
  reply?: FastifyReply;
}

/** Beyond this a sender's oldest request is refused. A school logs in with a few hundred. */
const mostWaiting = 1000;

/** Of so many of a sender's newest requests any may be next. */
const randomPickSize = 6;

/**
 * Does a few jobs at a time. Senders take turns, so that whoever asks for hundreds at once waits alone. A whole school
 * may be one sender: its newest jobs go first, because for the older ones nobody may wait any more. Chance picks one of
 * them: somebody who sends a new guess for each answer would always be before a learner who came in between. Now and then
 * the oldest one goes first, so that each is done in the end.
 */
export class FairQueue {
  private running = 0;
  /** The sender whose turn is next stands first. */
  private readonly waitingBySender = new Map<string, WaitingRequests>();
  private startedTurns = 0;

  constructor(private readonly concurrency: number) {}

  async run<Result>(entry: QueueEntry, work: () => Promise<Result>): Promise<Result> {
    const row = this.waitingBySender.get(entry.sender) ?? new WaitingRequests();
    this.waitingBySender.set(entry.sender, row);
    const called = row.wait(entry.reply);
    if (row.count > mostWaiting) row.refuseOldest();
    this.startNext();
    await called;
    try {
      if (entry.isRefused?.()) throw new TooManyTries();
      return await work();
    } finally {
      this.running--;
      this.startNext();
    }
  }

  private startNext(): void {
    for (const [sender, row] of this.waitingBySender) {
      if (this.running === this.concurrency) return;
      const isOldestDue = ++this.startedTurns % 20 === 0;
      const place = isOldestDue ? 0 : -1 - Math.floor(Math.random() * Math.min(row.count, randomPickSize));
      if (row.start(place)) this.running++;
      // What is left stands behind the jobs of all others.
      this.waitingBySender.delete(sender);
      if (row.count > 0) this.waitingBySender.set(sender, row);
    }
  }
}
