import { type ChildProcess, fork } from "node:child_process";
import { existsSync } from "node:fs";
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { cachePath } from "./cache.ts";
import { firstWish } from "./media-file.ts";
import type { Wish } from "./wish.ts";

/** What a maker process says: that it can begin, and then what became of each wish. */
export type Answer = "ready" | Result;
type Result = "made" | { fault: string };

interface Order {
  wish: Wish;
  /** Nobody waits for it yet. */
  isAhead: boolean;
  /** When it was asked for. */
  since: number;
  /** The process that made it has ended, and it went to another one. */
  isSecondTry?: true;
  settle(result: Result): void;
}

const program = fileURLToPath(new URL("./maker-process.ts", import.meta.url));
const root = fileURLToPath(new URL("../..", import.meta.url));
/** Voices take memory: a process without work ends, the last one later than the others. */
const patienceMs = { others: 60_000, last: 600_000 };
const processMemory = 450e6;
/** No file takes so long, not even on a crowded machine: its maker hangs. Libraries for pictures wait for themselves now and then. */
const longestWorkMs = 120_000;
/** Wishes that follow each other as closely are one page's, which needs them in their order. */
const togetherMs = 300;

/** How many makers this machine has memory for. */
export function roomForMakers(): number {
  return Math.max(1, Math.floor(process.availableMemory() / processMemory));
}

/** Makes media files in processes of their own, at most `most` at once, so that the caller stays quick. */
export class Makers {
  /** Somebody waits for these; the last is made next. */
  private readonly orders: Order[] = [];
  /** What will soon be asked for: a list for each opened lesson, the newest first. */
  private soon: { path: string; wish: Wish }[][] = [];
  /** By the path of the file. */
  private readonly promised = new Map<string, Promise<void>>();
  readonly processes = new Map<ChildProcess, "starting" | "idle" | Order>();
  private patience: NodeJS.Timeout | undefined;
  private hasEnded = false;

  constructor(
    private readonly most: number,
    private readonly longestMs = longestWorkMs,
  ) {}

  /** The file that holds what is wished. */
  async file(wish: Wish): Promise<string> {
    const first = firstWish(wish);
    const path = cachePath(first);
    // What comes after it is asked for next, also when the learner skipped what comes before.
    for (const list of this.soon) {
      const place = list.findIndex((one) => one.path === path);
      list.push(...list.splice(0, place + 1));
    }
    if (!existsSync(cachePath(wish))) await (this.promised.get(path) ?? this.order(first, path));
    return cachePath(wish);
  }

  /** Makes files while nobody waits for others. They stand in the order in which they will be asked for. */
  ahead(wishes: Wish[]): void {
    const paths = new Map(wishes.map(firstWish).map((wish) => [cachePath(wish), wish]));
    const missing = [...paths].filter(([path]) => !existsSync(path)).map(([path, wish]) => ({ path, wish }));
    if (missing.length === 0) return;
    // Each file stands in one list only, however often a lesson is opened.
    const others = this.soon.map((list) => list.filter(({ path }) => !paths.has(path)));
    this.soon = [missing, ...others.filter((list) => list.length > 0)];
    this.work();
  }

  /** Somebody is there and will soon want something: a process takes a moment to start. */
  getReady(): void {
    if (this.processes.size === 0) this.start();
    this.waitForWork();
  }

  end(): void {
    this.hasEnded = true;
    clearTimeout(this.patience);
    this.soon = [];
    for (const order of this.orders.splice(0)) order.settle({ fault: "The makers have ended" });
    for (const process of this.processes.keys()) process.kill();
  }

  private order(wish: Wish, path: string): Promise<void> {
    const order = this.promise(wish, path, false);
    // The newest page comes first: somebody looks at it now.
    const place = this.orders.findIndex(({ since }) => since > order.since - togetherMs);
    this.orders.splice(place < 0 ? this.orders.length : place, 0, order);
    this.work();
    return this.promised.get(path)!;
  }

  private promise(wish: Wish, path: string, isAhead: boolean): Order {
    let settle: Order["settle"];
    const made = new Promise<void>((resolve, reject) => {
      settle = (result) => (result === "made" ? resolve() : reject(new Error(result.fault)));
    }).finally(() => this.promised.delete(path));
    made.catch(() => {}); // whoever asks for the file hears of the fault
    this.promised.set(path, made);
    // Music takes longest, and a lesson can begin without it: it waits as if it belonged to an old page.
    return { wish, isAhead, settle: settle!, since: wish.kind === "music" ? 0 : Date.now() };
  }

  private work(): void {
    for (const process of this.those("idle")) {
      const order = this.orders.pop() ?? this.nextAhead();
      if (!order) break;
      this.processes.set(process, order);
      process.send(order.wish);
      setTimeout(() => {
        // One that hangs hears no other signal.
        if (this.processes.get(process) === order) process.kill("SIGKILL");
      }, this.longestMs).unref();
    }
    // A new process takes a moment: what waits goes to whichever is free first. Beside the one that works ahead
    // another is ready for whoever skips ahead.
    const wanted = this.orders.length + (this.soon.length > 0 ? 2 : 0);
    const free = this.those("starting").length + this.those("idle").length + (this.worksAhead() ? 1 : 0);
    // While all cores are at work, its start would slow down what somebody waits for.
    const hasRoom = () => this.processes.size < this.most && this.busy() < availableParallelism();
    for (let i = free; i < wanted && hasRoom(); i++) this.start();
    this.waitForWork();
  }

  private waitForWork(): void {
    clearTimeout(this.patience);
    const ms = this.processes.size > 1 ? patienceMs.others : patienceMs.last;
    this.patience = setTimeout(() => this.dismiss(), ms).unref();
  }

  private nextAhead(): Order | undefined {
    // It would slow down what somebody waits for, and the server and the browser beside it.
    if (this.busy() > 0 && this.busy() >= availableParallelism() - 1) return undefined;
    while (this.soon[0] && !this.worksAhead()) {
      const next = this.soon[0].shift();
      if (!next) this.soon.shift();
      else if (!this.promised.has(next.path) && !existsSync(next.path))
        return this.promise(next.wish, next.path, true);
    }
    return undefined;
  }

  private busy(): number {
    return [...this.processes.values()].filter((state) => typeof state === "object").length;
  }

  /** One process does: it speaks faster than anybody listens, and the others are free for who waits. */
  private worksAhead(): boolean {
    return [...this.processes.values()].some((state) => typeof state === "object" && state.isAhead);
  }

  private those(state: "starting" | "idle"): ChildProcess[] {
    return [...this.processes.keys()].filter((process) => this.processes.get(process) === state);
  }

  private start(): void {
    if (this.hasEnded) return;
    const process = fork(program, { cwd: root, execArgv: ["--import", "tsx"] });
    this.processes.set(process, "starting");
    process.on("message", (answer: Answer) => {
      const order = this.processes.get(process);
      this.processes.set(process, "idle");
      if (typeof order === "object" && answer !== "ready") order.settle(answer);
      this.work();
    });
    const lost = () => {
      const state = this.processes.get(process);
      this.processes.delete(process);
      // One that can't even start takes an order with it, or new ones would be tried for ever.
      const order = state === "starting" ? (this.orders.pop() ?? this.nextAhead()) : state;
      if (typeof order === "object") this.tryAgain(order);
      this.work();
    };
    process.once("exit", lost).once("error", lost);
  }

  private tryAgain(order: Order): void {
    if (order.isSecondTry || this.hasEnded)
      order.settle({ fault: `A maker ended at ${JSON.stringify(order.wish)}` });
    else this.orders.push({ ...order, isSecondTry: true });
  }

  private dismiss(): void {
    for (const process of this.those("idle").slice(this.processes.size > 1 ? 1 : 0)) {
      this.processes.delete(process);
      process.kill();
    }
  }
}
