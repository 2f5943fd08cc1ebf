import { type ChildProcess, fork } from "node:child_process";
import { existsSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { cachePath } from "./cache.ts";
import type { Wish } from "./wish.ts";

/** What a maker process says: that it has loaded voices and drawings, and then what became of each wish. */
export type Answer = "ready" | Result;
type Result = { path: string } | { fault: string };

interface Order {
  wish: Wish;
  settle(result: Result): void;
}

const program = fileURLToPath(new URL("./maker-process.ts", import.meta.url));
const root = fileURLToPath(new URL("../..", import.meta.url));
/** Voices and drawings take memory: without work for so long, all processes but one end. */
const patienceMs = 60_000;

/** Makes media files in processes of their own, at most `most` at once, so that the caller stays quick. */
export class Makers {
  private readonly orders: Order[] = [];
  private readonly promised = new Map<string, Promise<string>>();
  private readonly processes = new Map<ChildProcess, "starting" | "idle" | Order>();
  private patience: NodeJS.Timeout | undefined;

  constructor(private readonly most: number) {}

  /** The file that holds what is wished. */
  async file(wish: Wish): Promise<string> {
    const path = cachePath(wish);
    if (existsSync(path)) return path;
    const promised = this.promised.get(path) ?? this.order(wish).finally(() => this.promised.delete(path));
    this.promised.set(path, promised);
    return promised;
  }

  /** Gets a first process ready, so that the first wish needn't wait for it. */
  warmUp(): void {
    if (this.processes.size === 0) this.start();
  }

  end(): void {
    clearTimeout(this.patience);
    for (const order of this.orders.splice(0)) order.settle({ fault: "The makers have ended" });
    for (const process of this.processes.keys()) process.kill();
  }

  private order(wish: Wish): Promise<string> {
    return new Promise((resolve, reject) => {
      const settle = (result: Result) =>
        "path" in result ? resolve(result.path) : reject(new Error(result.fault));
      // The last in the list is the next to be made. Music takes longest, and a lesson can begin without it.
      if (wish.kind === "music") this.orders.unshift({ wish, settle });
      else this.orders.push({ wish, settle });
      this.work();
    });
  }

  private work(): void {
    for (const process of this.those("idle")) {
      // The newest first: it belongs to what somebody looks at now.
      const order = this.orders.pop();
      if (!order) break;
      this.processes.set(process, order);
      process.send(order.wish);
    }
    // A new process takes a moment: what waits goes to whichever is free first.
    const more = this.orders.length - this.those("starting").length;
    for (let i = 0; i < more && this.processes.size < this.most; i++) this.start();
    clearTimeout(this.patience);
    this.patience = setTimeout(() => this.dismiss(), patienceMs).unref();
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
      const order = state === "starting" ? this.orders.pop() : state;
      if (typeof order === "object")
        order.settle({ fault: `A maker ended at ${JSON.stringify(order.wish)}` });
      this.work();
    };
    process.once("exit", lost).once("error", lost);
  }

  private dismiss(): void {
    for (const process of this.those("idle").slice(1)) {
      this.processes.delete(process);
      process.kill();
    }
  }
}
