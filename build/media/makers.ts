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
  settle(result: Result): void;
}

const program = fileURLToPath(new URL("./maker-process.ts", import.meta.url));
const root = fileURLToPath(new URL("../..", import.meta.url));
/** Voices take memory: a process without work ends, the last one later than the others. */
const patienceMs = { others: 60_000, last: 600_000 };
const processMemory = 400e6;
/** Wishes that follow each other as closely are one page's, which needs them in their order. */
const togetherMs = 300;

/** How many makers this machine has processors and memory for. */
export function roomForMakers(): number {
  return Math.max(1, Math.min(availableParallelism(), Math.floor(process.availableMemory() / processMemory)));
}

/** Makes media files in processes of their own, at most `most` at once, so that the caller stays quick. */
export class Makers {
  /** Somebody waits for these; the last is made next. */
  private readonly orders: Order[] = [];
  /** What will soon be asked for, in this order. */
  private soon: { path: string; wish: Wish }[] = [];
  /** By the path of the file. */
  private readonly promised = new Map<string, Promise<void>>();
  private readonly processes = new Map<ChildProcess, "starting" | "idle" | Order>();
  private patience: NodeJS.Timeout | undefined;

  constructor(private readonly most: number) {}

  /** The file that holds what is wished. */
  async file(wish: Wish): Promise<string> {
    const first = firstWish(wish);
    const path = cachePath(first);
    // What comes after it is asked for next, also when the learner skipped what comes before.
    const place = this.soon.findIndex((one) => one.path === path);
    this.soon.push(...this.soon.splice(0, place + 1));
    if (!existsSync(cachePath(wish))) await (this.promised.get(path) ?? this.order(first, path));
    return cachePath(wish);
  }

  /** Makes files while nobody waits for others. They stand in the order in which they will be asked for. */
  ahead(wishes: Wish[]): void {
    const paths = new Map(wishes.map(firstWish).map((wish) => [cachePath(wish), wish]));
    const missing = [...paths].filter(([path]) => !existsSync(path)).map(([path, wish]) => ({ path, wish }));
    this.soon = [...missing, ...this.soon.filter(({ path }) => !paths.has(path))];
    this.work();
  }

  end(): void {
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
    }
    // A new process takes a moment: what waits goes to whichever is free first. While a lesson is being made, one is
    // ready for whoever skips ahead.
    const wanted = this.orders.length + (this.soon.length > 0 ? this.roomAhead() + 1 : 0);
    const more = wanted - this.those("starting").length - this.those("idle").length;
    for (let i = 0; i < more && this.processes.size < this.most; i++) this.start();
    clearTimeout(this.patience);
    const ms = this.processes.size > 1 ? patienceMs.others : patienceMs.last;
    this.patience = setTimeout(() => this.dismiss(), ms).unref();
  }

  private nextAhead(): Order | undefined {
    if (this.roomAhead() === 0) return undefined;
    const next = this.soon.findIndex(({ path }) => !this.promised.has(path) && !existsSync(path));
    const [one] = this.soon.splice(0, next < 0 ? this.soon.length : next + 1).slice(-1);
    return next < 0 || !one ? undefined : this.promise(one.wish, one.path, true);
  }

  /** How many more processes may work ahead: one, if there are several, stays free for what somebody waits for. */
  private roomAhead(): number {
    const ahead = [...this.processes.values()].filter((state) => typeof state === "object" && state.isAhead);
    return Math.max(1, this.most - 1) - ahead.length;
  }

  private those(state: "starting" | "idle"): ChildProcess[] {
    return [...this.processes.keys()].filter((process) => this.processes.get(process) === state);
  }

  private start(): void {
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
      if (typeof order === "object")
        order.settle({ fault: `A maker ended at ${JSON.stringify(order.wish)}` });
      this.work();
    };
    process.once("exit", lost).once("error", lost);
  }

  private dismiss(): void {
    for (const process of this.those("idle").slice(this.processes.size > 1 ? 1 : 0)) {
      this.processes.delete(process);
      process.kill();
    }
  }
}
