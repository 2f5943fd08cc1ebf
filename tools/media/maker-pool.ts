import { type ChildProcess, fork } from "node:child_process";
import { existsSync } from "node:fs";
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { cachePath, recipeOfFastRecording } from "./cache.ts";
import type { MediaRecipe } from "./media-recipe.ts";

export type MakerReport = "ready" | Result;
type Result = "made" | { error: string };

interface Job {
  recipe: MediaRecipe;
  isMadeAhead: boolean;
  requestedAt: number;
  isRetry?: true;
  settle(result: Result): void;
}

const program = fileURLToPath(new URL("./maker-process.ts", import.meta.url));
const root = fileURLToPath(new URL("../..", import.meta.url));
/**
 * Idle processes are stopped after this time, because each keeps the voice model in memory. The last one stays longer,
 * to start the next recording at once.
 */
const idleMs = { whileOthersRun: 60_000, lastProcess: 600_000 };
const bytesPerProcess = 450e6;
/**
 * How long a process may start or work on one file until it is killed. Now and then the picture libraries deadlock.
 */
const defaultTimeoutMs = 120_000;
/**
 * Files that are requested within this time probably belong to one page, so they are made in the order of the
 * requests.
 */
const samePageMs = 300;

export function makersThatFitInMemory(): number {
  return Math.max(1, Math.floor(process.availableMemory() / bytesPerProcess));
}

/** Makes media files in child processes, so that the server's own process stays responsive. */
export class MakerPool {
  /** Jobs that a request waits for. The last one is done next. */
  private readonly queue: Job[] = [];
  /** Files to make in advance: one list for each opened lesson, newest first. */
  private aheadLists: { path: string; recipe: MediaRecipe }[][] = [];
  private readonly inFlight = new Map<string, Promise<void>>();
  readonly processes = new Map<ChildProcess, "starting" | "idle" | Job>();
  private idleTimer: NodeJS.Timeout | undefined;
  private hasEnded = false;

  constructor(
    private readonly maxProcesses: number,
    private readonly timeoutMs = defaultTimeoutMs,
  ) {}

  async findOrMakeFile(recipe: MediaRecipe): Promise<string> {
    const recipeToMake = recipeOfFastRecording(recipe);
    const path = cachePath(recipeToMake);
    // A page requests its files in order. So make the files after this one next, and the earlier ones last.
    for (const list of this.aheadLists) {
      const index = list.findIndex((file) => file.path === path);
      list.push(...list.splice(0, index + 1));
    }
    if (!existsSync(cachePath(recipe))) await (this.inFlight.get(path) ?? this.enqueue(recipeToMake, path));
    return cachePath(recipe);
  }

  /** Makes files in the given order before anybody requests them. Requested files go first. */
  makeAhead(recipes: MediaRecipe[]): void {
    const paths = new Map(recipes.map(recipeOfFastRecording).map((recipe) => [cachePath(recipe), recipe]));
    const missing = [...paths]
      .filter(([path]) => !existsSync(path))
      .map(([path, recipe]) => ({ path, recipe }));
    if (missing.length === 0) return;
    // Remove the files from the lists of other lessons. Otherwise the lists would grow whenever a lesson is opened
    // again.
    const others = this.aheadLists.map((list) => list.filter(({ path }) => !paths.has(path)));
    this.aheadLists = [missing, ...others.filter((list) => list.length > 0)];
    this.assignJobs();
  }

  warmUp(): void {
    if (this.processes.size === 0) this.start();
    this.restartIdleTimer();
  }

  end(): void {
    this.hasEnded = true;
    clearTimeout(this.idleTimer);
    this.aheadLists = [];
    for (const job of this.queue.splice(0)) job.settle({ error: "The makers have ended" });
    // A process that hangs may ignore every other signal, and would keep this one from ending.
    for (const process of this.processes.keys()) process.kill("SIGKILL");
  }

  private enqueue(recipe: MediaRecipe, path: string): Promise<void> {
    const job = this.createJob(recipe, path, false);
    // Make the newest page's files first, because somebody looks at that page now.
    const index = this.queue.findIndex(({ requestedAt }) => requestedAt > job.requestedAt - samePageMs);
    this.queue.splice(index < 0 ? this.queue.length : index, 0, job);
    this.assignJobs();
    return this.inFlight.get(path)!;
  }

  private createJob(recipe: MediaRecipe, path: string, isAhead: boolean): Job {
    let settle: Job["settle"];
    const made = new Promise<void>((resolve, reject) => {
      settle = (result) => (result === "made" ? resolve() : reject(new Error(result.error)));
    }).finally(() => this.inFlight.delete(path));
    made.catch(() => {}); // no unhandled rejection; callers of `findOrMakeFile` still get the error
    this.inFlight.set(path, made);
    return {
      recipe,
      isMadeAhead: isAhead,
      settle: settle!,
      // Music is made after all other requested files: it takes longest, and a lesson can start without it.
      requestedAt: recipe.kind === "music" ? 0 : Date.now(),
    };
  }

  private assignJobs(): void {
    for (const process of this.processesThatAre("idle")) {
      const job = this.queue.pop() ?? this.nextAhead();
      if (!job) break;
      this.processes.set(process, job);
      process.send(job.recipe);
      this.killIfStill(job, process);
    }
    // There should be one process for each waiting job. While a lesson's files are made in advance, there should be
    // two more: one of them stays free for a learner who skips ahead.
    const wanted = this.queue.length + (this.aheadLists.length > 0 ? 2 : 0);
    const free =
      this.processesThatAre("starting").length +
      this.processesThatAre("idle").length +
      (this.isMakingAhead() ? 1 : 0);
    // While all cores are busy, another process would only slow down the files that requests wait for.
    const hasRoom = () =>
      this.processes.size < this.maxProcesses && this.busyCount() < availableParallelism();
    for (let i = free; i < wanted && hasRoom(); i++) this.start();
    this.restartIdleTimer();
  }

  private killIfStill(state: "starting" | Job, process: ChildProcess): void {
    setTimeout(() => {
      if (this.processes.get(process) === state) process.kill("SIGKILL");
    }, this.timeoutMs).unref();
  }

  private restartIdleTimer(): void {
    clearTimeout(this.idleTimer);
    const ms = this.processes.size > 1 ? idleMs.whileOthersRun : idleMs.lastProcess;
    this.idleTimer = setTimeout(() => this.stopIdleProcesses(), ms).unref();
  }

  private nextAhead(): Job | undefined {
    // Keep one core free for requested files, the server and the browser.
    if (this.busyCount() > 0 && this.busyCount() >= availableParallelism() - 1) return undefined;
    // One file at a time is enough, because speech is made faster than anybody listens.
    while (this.aheadLists[0] && !this.isMakingAhead()) {
      const next = this.aheadLists[0].shift();
      if (!next) this.aheadLists.shift();
      else if (!this.inFlight.has(next.path) && !existsSync(next.path))
        return this.createJob(next.recipe, next.path, true);
    }
    return undefined;
  }

  private busyCount(): number {
    return [...this.processes.values()].filter((state) => typeof state === "object").length;
  }

  private isMakingAhead(): boolean {
    return [...this.processes.values()].some((state) => typeof state === "object" && state.isMadeAhead);
  }

  private processesThatAre(state: "starting" | "idle"): ChildProcess[] {
    return [...this.processes.keys()].filter((process) => this.processes.get(process) === state);
  }

  private start(): void {
    if (this.hasEnded) return;
    const process = fork(program, { cwd: root, execArgv: ["--import", "tsx"] });
    this.processes.set(process, "starting");
    this.killIfStill("starting", process);
    process.on("message", (answer: MakerReport) => {
      const job = this.processes.get(process);
      this.processes.set(process, "idle");
      if (typeof job === "object" && answer !== "ready") job.settle(answer);
      this.assignJobs();
    });
    const handleEnd = () => {
      const state = this.processes.get(process);
      this.processes.delete(process);
      // If a process fails to start, count that as a failed try of the next job. Each job has two tries, so a broken
      // installation doesn't start processes forever.
      const job = state === "starting" ? (this.queue.pop() ?? this.nextAhead()) : state;
      if (typeof job === "object") this.retry(job);
      this.assignJobs();
    };
    process.once("exit", handleEnd).once("error", handleEnd);
  }

  private retry(job: Job): void {
    if (job.isRetry || this.hasEnded) job.settle({ error: `A maker ended at ${JSON.stringify(job.recipe)}` });
    else this.queue.push({ ...job, isRetry: true });
  }

  private stopIdleProcesses(): void {
    for (const process of this.processesThatAre("idle").slice(this.processes.size > 1 ? 1 : 0)) {
      this.processes.delete(process);
      process.kill("SIGKILL");
    }
  }
}
