import { type ChildProcess, fork } from "node:child_process";
import { existsSync } from "node:fs";
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { cachePath } from "./cache.ts";
import { wishToMake } from "./media-file.ts";
import type { Wish } from "./wish.ts";

/** What a maker process says: that it can begin, and then what became of each wish. */
export type MakerMessage = "ready" | Result;
type Result = "made" | { fault: string };

interface Job {
  wish: Wish;
  /** Nobody waits for it yet. */
  isAhead: boolean;
  /** When it was asked for. */
  requestedAt: number;
  /** The process that made it has ended, and it went to another one. */
  isSecondTry?: true;
  settle(result: Result): void;
}

const program = fileURLToPath(new URL("./maker-process.ts", import.meta.url));
const root = fileURLToPath(new URL("../..", import.meta.url));
/** Voices take memory: a process without work ends, the last one later than the others. */
const idleMs = { others: 60_000, last: 600_000 };
const bytesPerProcess = 450e6;
/** No file takes so long, not even on a crowded machine: its maker hangs. Libraries for pictures wait for themselves now and then. */
const defaultTimeoutMs = 120_000;
/** Wishes that follow each other as closely are one page's, which needs them in their job. */
const samePageMs = 300;

/** How many makers this machine has memory for. */
export function makersThatFitInMemory(): number {
  return Math.max(1, Math.floor(process.availableMemory() / bytesPerProcess));
}

/** Makes media files in processes of their own, at most `most` at once, so that the caller stays quick. */
export class MakerPool {
  /** Somebody waits for these; the last is made next. */
  private readonly queue: Job[] = [];
  /** What will soon be asked for: a list for each opened lesson, the newest first. */
  private aheadLists: { path: string; wish: Wish }[][] = [];
  /** By the path of the file. */
  private readonly inFlight = new Map<string, Promise<void>>();
  readonly processes = new Map<ChildProcess, "starting" | "idle" | Job>();
  private idleTimer: NodeJS.Timeout | undefined;
  private hasEnded = false;

  constructor(
    private readonly maxProcesses: number,
    private readonly timeoutMs = defaultTimeoutMs,
  ) {}

  /** The file that holds what is wished. */
  async file(wish: Wish): Promise<string> {
    const first = wishToMake(wish);
    const path = cachePath(first);
    // What comes after it is asked for next, also when the learner skipped what comes before.
    for (const list of this.aheadLists) {
      const place = list.findIndex((one) => one.path === path);
      list.push(...list.splice(0, place + 1));
    }
    if (!existsSync(cachePath(wish))) await (this.inFlight.get(path) ?? this.enqueue(first, path));
    return cachePath(wish);
  }

  /** Makes files while nobody waits for others. They stand in the job in which they will be asked for. */
  makeAhead(wishes: Wish[]): void {
    const paths = new Map(wishes.map(wishToMake).map((wish) => [cachePath(wish), wish]));
    const missing = [...paths].filter(([path]) => !existsSync(path)).map(([path, wish]) => ({ path, wish }));
    if (missing.length === 0) return;
    // Each file stands in one list only, however often a lesson is opened.
    const others = this.aheadLists.map((list) => list.filter(({ path }) => !paths.has(path)));
    this.aheadLists = [missing, ...others.filter((list) => list.length > 0)];
    this.assignJobs();
  }

  /** Somebody is there and will soon want something: a process takes a moment to start. */
  warmUp(): void {
    if (this.processes.size === 0) this.start();
    this.restartIdleTimer();
  }

  end(): void {
    this.hasEnded = true;
    clearTimeout(this.idleTimer);
    this.aheadLists = [];
    for (const job of this.queue.splice(0)) job.settle({ fault: "The makers have ended" });
    for (const process of this.processes.keys()) process.kill();
  }

  private enqueue(wish: Wish, path: string): Promise<void> {
    const job = this.createJob(wish, path, false);
    // The newest page comes first: somebody looks at it now.
    const place = this.queue.findIndex(({ requestedAt }) => requestedAt > job.requestedAt - samePageMs);
    this.queue.splice(place < 0 ? this.queue.length : place, 0, job);
    this.assignJobs();
    return this.inFlight.get(path)!;
  }

  private createJob(wish: Wish, path: string, isAhead: boolean): Job {
    let settle: Job["settle"];
    const made = new Promise<void>((resolve, reject) => {
      settle = (result) => (result === "made" ? resolve() : reject(new Error(result.fault)));
    }).finally(() => this.inFlight.delete(path));
    made.catch(() => {}); // whoever asks for the file hears of the fault
    this.inFlight.set(path, made);
    // Music takes longest, and a lesson can begin without it: it waits as if it belonged to an old page.
    return { wish, isAhead, settle: settle!, requestedAt: wish.kind === "music" ? 0 : Date.now() };
  }

  private assignJobs(): void {
    for (const process of this.processesThatAre("idle")) {
      const job = this.queue.pop() ?? this.nextAhead();
      if (!job) break;
      this.processes.set(process, job);
      process.send(job.wish);
      setTimeout(() => {
        // One that hangs hears no other signal.
        if (this.processes.get(process) === job) process.kill("SIGKILL");
      }, this.timeoutMs).unref();
    }
    // A new process takes a moment: what waits goes to whichever is free first. Beside the one that works ahead
    // another is ready for whoever skips ahead.
    const wanted = this.queue.length + (this.aheadLists.length > 0 ? 2 : 0);
    const free =
      this.processesThatAre("starting").length +
      this.processesThatAre("idle").length +
      (this.isMakingAhead() ? 1 : 0);
    // While all cores are at work, its start would slow down what somebody waits for.
    const hasRoom = () =>
      this.processes.size < this.maxProcesses && this.busyCount() < availableParallelism();
    for (let i = free; i < wanted && hasRoom(); i++) this.start();
    this.restartIdleTimer();
  }

  private restartIdleTimer(): void {
    clearTimeout(this.idleTimer);
    const ms = this.processes.size > 1 ? idleMs.others : idleMs.last;
    this.idleTimer = setTimeout(() => this.stopIdleProcesses(), ms).unref();
  }

  private nextAhead(): Job | undefined {
    // It would slow down what somebody waits for, and the server and the browser beside it.
    if (this.busyCount() > 0 && this.busyCount() >= availableParallelism() - 1) return undefined;
    while (this.aheadLists[0] && !this.isMakingAhead()) {
      const next = this.aheadLists[0].shift();
      if (!next) this.aheadLists.shift();
      else if (!this.inFlight.has(next.path) && !existsSync(next.path))
        return this.createJob(next.wish, next.path, true);
    }
    return undefined;
  }

  private busyCount(): number {
    return [...this.processes.values()].filter((state) => typeof state === "object").length;
  }

  /** One process does: it speaks faster than anybody listens, and the others are free for who waits. */
  private isMakingAhead(): boolean {
    return [...this.processes.values()].some((state) => typeof state === "object" && state.isAhead);
  }

  private processesThatAre(state: "starting" | "idle"): ChildProcess[] {
    return [...this.processes.keys()].filter((process) => this.processes.get(process) === state);
  }

  private start(): void {
    if (this.hasEnded) return;
    const process = fork(program, { cwd: root, execArgv: ["--import", "tsx"] });
    this.processes.set(process, "starting");
    process.on("message", (answer: MakerMessage) => {
      const job = this.processes.get(process);
      this.processes.set(process, "idle");
      if (typeof job === "object" && answer !== "ready") job.settle(answer);
      this.assignJobs();
    });
    const handleEnd = () => {
      const state = this.processes.get(process);
      this.processes.delete(process);
      // One that can't even start takes an job with it, or new ones would be tried for ever.
      const job = state === "starting" ? (this.queue.pop() ?? this.nextAhead()) : state;
      if (typeof job === "object") this.retry(job);
      this.assignJobs();
    };
    process.once("exit", handleEnd).once("error", handleEnd);
  }

  private retry(job: Job): void {
    if (job.isSecondTry || this.hasEnded)
      job.settle({ fault: `A maker ended at ${JSON.stringify(job.wish)}` });
    else this.queue.push({ ...job, isSecondTry: true });
  }

  private stopIdleProcesses(): void {
    for (const process of this.processesThatAre("idle").slice(this.processes.size > 1 ? 1 : 0)) {
      this.processes.delete(process);
      process.kill();
    }
  }
}
