import { TooManyTries } from "./limits.ts";

export interface Turn {
  sender: string;
  /** Waits until none of the sender's other jobs is left. */
  isLast: boolean;
  /** Asked when the turn comes: the sender may have hung up. */
  isNeeded(): boolean;
}

interface Job extends Turn {
  begin(): void;
  refuse(fault: Error): void;
}

interface Row {
  jobs: Job[];
  lastJobs: Job[];
  turns: number;
}

/** Beyond this a sender's oldest job is refused. A school logs in with a few hundred. */
const mostWaiting = 1000;

/**
 * Does a few jobs at a time. Senders take turns, so that whoever asks for hundreds at once waits alone. A whole school
 * may be one sender: its newest job goes first, because for the older ones nobody may wait any more. Now and then the
 * oldest one goes first, so that each is done in the end.
 */
export class FairQueue {
  private running = 0;
  /** The sender whose turn is next stands first. */
  private readonly rows = new Map<string, Row>();

  constructor(private readonly atOnce: number) {}

  /** Throws `TooManyTries` for a job that is not done. */
  async run<Result>(turn: Turn, work: () => Promise<Result>): Promise<Result> {
    await new Promise<void>((begin, refuse) => this.add({ ...turn, begin, refuse }));
    try {
      return await work();
    } finally {
      this.running--;
      this.beginNext();
    }
  }

  private add(job: Job): void {
    const row = this.rows.get(job.sender) ?? { jobs: [], lastJobs: [], turns: 0 };
    this.rows.set(job.sender, row);
    const jobs = job.isLast ? row.lastJobs : row.jobs;
    jobs.push(job);
    if (jobs.length > mostWaiting) jobs.shift()!.refuse(new TooManyTries());
    this.beginNext();
  }

  private beginNext(): void {
    for (const [sender, row] of this.rows) {
      if (this.running === this.atOnce) return;
      const job = nextIn(row);
      // What is left stands behind the jobs of all others.
      this.rows.delete(sender);
      if (row.jobs.length + row.lastJobs.length > 0) this.rows.set(sender, row);
      if (!job) continue;
      this.running++;
      job.begin();
    }
  }
}

function nextIn(row: Row): Job | undefined {
  const isOldestDue = ++row.turns % 4 === 0;
  const take = () => {
    const jobs = row.jobs.length > 0 ? row.jobs : row.lastJobs;
    return isOldestDue ? jobs.shift() : jobs.pop();
  };
  for (let job = take(); job; job = take()) {
    if (job.isNeeded()) return job;
    job.refuse(new TooManyTries());
  }
}
