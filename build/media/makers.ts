import { type ChildProcess, fork } from "node:child_process";
import { existsSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { cachePath } from "./cache.ts";
import type { Wish } from "./wish.ts";

/** What a maker process answers to a wish. */
export type Answer = { path: string } | { fault: string };

/** What a maker process is told: a wish, or to load voices and drawings before the first one. */
export type Message = Wish | "warm up";

interface Order {
  wish: Wish;
  settle(answer: Answer): void;
}

const program = fileURLToPath(new URL("./maker-process.ts", import.meta.url));
const root = fileURLToPath(new URL("../..", import.meta.url));
/** Voices and drawings take memory: without work for so long, all processes but one end. */
const patienceMs = 60_000;

/** Makes media files in processes of their own, at most `most` at once, so that the caller stays quick. */
export class Makers {
  private readonly orders: Order[] = [];
  private readonly promised = new Map<string, Promise<string>>();
  /** Each process with the order it works on. */
  private readonly processes = new Map<ChildProcess, Order | null>();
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
    if (this.processes.size === 0) this.tell(this.another()!, "warm up");
  }

  end(): void {
    clearTimeout(this.patience);
    for (const order of this.orders.splice(0)) order.settle({ fault: "The makers have ended" });
    for (const process of this.processes.keys()) process.kill();
  }

  private order(wish: Wish): Promise<string> {
    return new Promise((resolve, reject) => {
      const settle = (answer: Answer) =>
        "path" in answer ? resolve(answer.path) : reject(new Error(answer.fault));
      this.orders.push({ wish, settle });
      this.work();
    });
  }

  private work(): void {
    clearTimeout(this.patience);
    while (this.orders.length > 0) {
      const process = this.idle()[0] ?? this.another();
      if (!process) return;
      // The newest first: it belongs to what somebody looks at now.
      const order = this.orders.pop()!;
      this.processes.set(process, order);
      this.tell(process, order.wish);
    }
    this.patience = setTimeout(() => this.dismiss(), patienceMs).unref();
  }

  private idle(): ChildProcess[] {
    return [...this.processes].filter(([, order]) => order === null).map(([process]) => process);
  }

  private another(): ChildProcess | null {
    if (this.processes.size >= this.most) return null;
    const process = fork(program, { cwd: root, execArgv: ["--import", "tsx"] });
    this.processes.set(process, null);
    process.on("message", (answer: Answer) => {
      const order = this.processes.get(process);
      this.processes.set(process, null);
      order?.settle(answer);
      this.work();
    });
    const lost = () => {
      const order = this.processes.get(process);
      this.processes.delete(process);
      order?.settle({ fault: `A maker process ended at ${JSON.stringify(order.wish)}` });
      this.work();
    };
    process.once("exit", lost).once("error", lost);
    return process;
  }

  private tell(process: ChildProcess, message: Message): void {
    process.send(message);
  }

  private dismiss(): void {
    for (const process of this.idle().slice(1)) {
      this.processes.delete(process);
      process.kill();
    }
  }
}
