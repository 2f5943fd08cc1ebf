/*
 * Hands addresses to a forked child process, and settles the waiting promises when its replies
 * come back. Requests wait in `pending` under their address. The first request starts the child,
 * which is dropped when it idles, exits or reports an error, and the next request then starts
 * another.
 */
import { type ChildProcess, fork } from "node:child_process";
import { fileURLToPath } from "node:url";

export type CompilerReply = { address: string } & ({ text: string | null } | { error: string });

interface PendingFile {
  resolve(text: string | null): void;
  reject(error: Error): void;
}

const program = fileURLToPath(new URL("./course-wide-file-compiler-process.ts", import.meta.url));
const root = fileURLToPath(new URL("../..", import.meta.url));

/** The child process uses much memory, so it ends after this time without work. */
const idleMs = 10_000;

/**
 * Compiles files with content from all lessons in a child process, because the dictionary alone would block the server
 * for some seconds.
 */
export class CourseWideFileCompiler {
  private readonly pending = new Map<string, PendingFile>();
  private process: ChildProcess | undefined;

  text(address: string): Promise<string | null> {
    return new Promise((resolve, reject) => {
      this.pending.set(address, { resolve, reject });
      this.process ??= this.start();
      this.process.send(address);
    });
  }

  end(): void {
    this.process?.kill();
  }

  private stopIfIdle(process: ChildProcess): void {
    // The timer of an earlier reply may fire while newer work is waiting. The second condition
    // keeps the timer of an old child from stopping its successor.
    if (this.pending.size > 0 || this.process !== process) return;
    this.process = undefined;
    process.kill();
  }

  private start(): ChildProcess {
    const started = fork(program, { cwd: root, execArgv: ["--import", "tsx"] });
    started.on("message", (reply: CompilerReply) => {
      const file = this.pending.get(reply.address)!;
      this.pending.delete(reply.address);
      if ("error" in reply) file.reject(new Error(reply.error));
      else file.resolve(reply.text);
      setTimeout(() => this.stopIfIdle(started), idleMs).unref();
    });
    const rejectPending = () => {
      // If `stopIfIdle` or an earlier event has already let go of this child, the pending requests
      // belong to a newer one and must not be rejected.
      if (this.process !== started) return;
      this.process = undefined;
      for (const { reject } of this.pending.values())
        reject(new Error("The process that compiles these files has ended"));
      this.pending.clear();
    };
    started.on("exit", rejectPending);
    started.on("error", rejectPending);
    return started;
  }
}
