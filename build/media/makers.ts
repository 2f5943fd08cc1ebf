import { type ChildProcess, fork } from "node:child_process";
import { existsSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { cachePath } from "./cache.ts";
import type { Wish } from "./wish.ts";

/** What a maker process answers to a wish. */
export type Answer = { path: string } | { fault: string };

interface Order {
  wish: Wish;
  settle(answer: Answer): void;
}

const program = fileURLToPath(new URL("./maker-process.ts", import.meta.url));
const root = fileURLToPath(new URL("../..", import.meta.url));
/** Voices and drawings take memory: a process without work ends after this time. */
const patienceMs = 60_000;

/** Makes media files in processes of their own, at most `most` at once, so that the caller stays quick. */
export class Makers {
  private readonly orders: Order[] = [];
  private readonly promised = new Map<string, Promise<string>>();
  private readonly processes = new Set<ChildProcess>();
  private readonly idle = new Map<ChildProcess, NodeJS.Timeout>();

  constructor(private readonly most: number) {}

  /** The file that holds what is wished. */
  async file(wish: Wish): Promise<string> {
    const path = cachePath(wish);
    if (existsSync(path)) return path;
    const promised = this.promised.get(path) ?? this.order(wish).finally(() => this.promised.delete(path));
    this.promised.set(path, promised);
    return promised;
  }

  end(): void {
    for (const process of this.processes) process.kill();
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
    while (this.orders.length > 0) {
      const process = this.idle.keys().next().value ?? this.another();
      if (!process) return;
      clearTimeout(this.idle.get(process));
      this.idle.delete(process);
      // The newest first: it belongs to what somebody looks at now.
      this.give(this.orders.pop()!, process);
    }
  }

  private another(): ChildProcess | null {
    if (this.processes.size >= this.most) return null;
    const process = fork(program, { cwd: root, execArgv: ["--import", "tsx"] });
    this.processes.add(process);
    process.once("exit", () => {
      this.processes.delete(process);
      this.idle.delete(process);
    });
    return process;
  }

  private give(order: Order, process: ChildProcess): void {
    const answered = (answer: Answer) => {
      process.off("exit", lost);
      order.settle(answer);
      this.idle.set(
        process,
        setTimeout(() => process.kill(), patienceMs),
      );
      this.work();
    };
    const lost = () => {
      process.off("message", answered);
      order.settle({ fault: `The maker ended at ${JSON.stringify(order.wish)}` });
      this.work();
    };
    process.once("message", answered);
    process.once("exit", lost);
    process.send(order.wish);
  }
}
