import type { FastifyReply } from "fastify";
import { TooManyTriesError } from "./rate-limits.ts";
import { WaitingRequests } from "./request-queues.ts";

export interface QueueEntry {
  sender: string;
  /** Called just before the job starts. Returning true cancels the job. */
  isRefused?(): boolean;
  reply?: FastifyReply;
}

/**
 * A sender's next job is picked at random from this many of its newest. Otherwise an attacker in a school's network
 * could block everybody else there.
 */
const randomPickSize = 6;

/**
 * Runs a limited number of jobs at the same time. Senders take turns. A sender's newer jobs run first, because people
 * may have given up on older ones. But every twentieth time the oldest runs.
 */
export class FairQueue {
  private running = 0;
  private readonly waitingBySender = new Map<string, WaitingRequests>();
  private startedTurns = 0;

  constructor(private readonly concurrency: number) {}

  async run<Result>(entry: QueueEntry, work: () => Promise<Result>): Promise<Result> {
    const queue = this.waitingBySender.get(entry.sender) ?? new WaitingRequests();
    this.waitingBySender.set(entry.sender, queue);
    const started = queue.enqueue(entry.reply);
    this.startNext();
    await started;
    try {
      if (entry.isRefused?.()) throw new TooManyTriesError();
      return await work();
    } finally {
      this.running--;
      this.startNext();
    }
  }

  private startNext(): void {
    for (const [sender, queue] of this.waitingBySender) {
      if (this.running === this.concurrency) return;
      const isOldestDue = ++this.startedTurns % 20 === 0;
      const index = isOldestDue ? 0 : -1 - Math.floor(Math.random() * Math.min(queue.count, randomPickSize));
      if (queue.start(index)) this.running++;
      this.waitingBySender.delete(sender);
      if (queue.count > 0) this.waitingBySender.set(sender, queue);
    }
  }
}
