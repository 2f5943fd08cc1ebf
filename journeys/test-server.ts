import { type ChildProcess, spawn } from "node:child_process";
import { existsSync, mkdirSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { TestProject } from "vitest/node";
import { cacheFolder } from "../tools/media/cache.ts";

export interface RunningApp {
  /** With "/" at its end. */
  address: string;
  /** The account that the server names at its start. */
  email: string;
  password: string;
  /** The server's data, for journeys that need accounts of their own. */
  dataDir: string;
  builtApp: string;
}

interface StartedApp {
  server: ChildProcess;
  app: RunningApp;
}

declare module "vitest" {
  interface ProvidedContext {
    /** The app that all journeys share. */
    app: RunningApp;
    address: string;
  }
}

/** One app for all journeys, on a free port and with a database of its own. */
export default async function startServer(project: TestProject) {
  const folder = mkdtempSync(join(tmpdir(), "journeys-"));
  const { server, app } = await startApp(folder);
  project.provide("app", app);
  project.provide("address", app.address);
  return async () => {
    await end(server, "SIGTERM");
    rmSync(folder, { recursive: true, force: true });
  };
}

/**
 * Starts the app as a person would; with an app that is built already, this part is left out. A server that comes
 * back needs the port it had: devices know it by its address.
 */
export async function startApp(
  folder: string,
  built?: Pick<RunningApp, "builtApp">,
  port = "0",
): Promise<StartedApp> {
  const dataDir = join(folder, "data");
  const builtApp = built?.builtApp ?? join(folder, "app");
  shareMedia(dataDir);
  const options = built ? ["--built"] : [];
  const started = await runServer(["server/main.ts", ...options], {
    QUIET_VOICES: "1",
    PORT: port,
    DATA_DIR: dataDir,
    BUILT_APP: builtApp,
    DEVELOPMENT: "open",
  });
  return { server: started.server, app: { dataDir, builtApp, ...started.printed } };
}

/** Runs a server of the project in a folder, and waits for what it prints at its start. */
export async function runServer(program: string[], settings: NodeJS.ProcessEnv, cwd = ".") {
  const server = spawn(process.execPath, ["--import", "tsx", ...program], {
    cwd,
    // With the tests' own NODE_ENV it would build an app that nobody gets.
    env: { ...process.env, NODE_ENV: undefined, ...settings },
    stdio: ["ignore", "pipe", "inherit"],
  });
  // A journey that fails half-way leaves nothing running. Its process is ended by a signal.
  process.once("exit", () => server.kill());
  process.once("SIGTERM", () => process.exit());
  return { server, printed: await printedStart(server) };
}

/** Media are the same in all databases: a run makes only those that no run before it has made. */
function shareMedia(dataDir: string): void {
  const media = join(dataDir, "media");
  if (existsSync(media)) return;
  for (const folder of [dataDir, cacheFolder]) mkdirSync(folder, { recursive: true });
  symlinkSync(cacheFolder, media, "junction");
}

export async function end(server: ChildProcess, signal: "SIGTERM" | "SIGKILL"): Promise<void> {
  const ended = new Promise((done) => server.once("exit", done));
  server.kill(signal);
  await ended;
}

function printedStart(server: ChildProcess): Promise<Omit<RunningApp, "dataDir" | "builtApp">> {
  return new Promise((resolve, reject) => {
    let printed = "";
    server.stdout!.on("data", (text: Buffer) => {
      printed += text;
      const [, address, email, password] =
        /^(http:\/\/localhost:\d+\/)\nLog in with (\S+) and (\S+)\n$/m.exec(printed) ?? [];
      if (address && email && password) resolve({ address, email, password });
    });
    server.once("exit", (code) => reject(new Error(`The server ended with ${code}:\n${printed}`)));
  });
}
