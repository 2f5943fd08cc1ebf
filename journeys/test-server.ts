import { type ChildProcess, spawn } from "node:child_process";
import { existsSync, mkdirSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { TestProject } from "vitest/node";
import { cacheFolder } from "../tools/media/cache.ts";

export interface AppUnderTest {
  /** Ends with "/". */
  address: string;
  /** The server creates this account, and prints it when it starts. */
  email: string;
  password: string;
  dataDir: string;
  builtApp: string;
}

interface StartedApp {
  server: ChildProcess;
  app: AppUnderTest;
}

declare module "vitest" {
  interface ProvidedContext {
    app: AppUnderTest;
    address: string;
  }
}

export default async function startSharedServer(project: TestProject) {
  const folder = mkdtempSync(join(tmpdir(), "journeys-"));
  const { server, app } = await startApp(folder);
  project.provide("app", app);
  project.provide("address", app.address);
  return async () => {
    await stopProcess(server, "SIGTERM");
    rmSync(folder, { recursive: true, force: true });
  };
}

/**
 * Starts the app's server. Builds the app first, unless `built` is given. To restart a server, pass its old `port`:
 * browsers keep separate data for each port.
 */
export async function startApp(
  folder: string,
  built?: Pick<AppUnderTest, "builtApp">,
  port = "0",
): Promise<StartedApp> {
  const dataDir = join(folder, "data");
  const builtApp = built?.builtApp ?? join(folder, "app");
  shareMedia(dataDir);
  const options = built ? ["--built"] : [];
  const started = await startServerProgram(["server/build-and-serve.ts", ...options], {
    QUIET_VOICES: "1",
    PORT: port,
    DATA_DIR: dataDir,
    BUILT_APP: builtApp,
    DEVELOPMENT: "open",
  });
  return { server: started.server, app: { dataDir, builtApp, ...started.printed } };
}

/**
 * Starts a server. Waits until it has printed its address, and the e-mail and password of an account to log in with.
 */
export async function startServerProgram(program: string[], settings: NodeJS.ProcessEnv, cwd = ".") {
  const server = spawn(process.execPath, ["--import", "tsx", ...program], {
    cwd,
    // Removes the NODE_ENV of the tests, which would change how the app is built.
    env: { ...process.env, NODE_ENV: undefined, ...settings },
    stdio: ["ignore", "pipe", "inherit"],
  });
  // Ends the server together with the tests. SIGTERM alone wouldn't call the "exit" listener, so it is turned into a
  // normal exit.
  process.once("exit", () => server.kill());
  process.once("SIGTERM", () => process.exit());
  return { server, printed: await readStartMessage(server) };
}

/** Makes the server use pictures and recordings of earlier test runs, so that each is made only once. */
function shareMedia(dataDir: string): void {
  const media = join(dataDir, "media");
  if (existsSync(media)) return;
  for (const folder of [dataDir, cacheFolder]) mkdirSync(folder, { recursive: true });
  symlinkSync(cacheFolder, media, "junction");
}

export async function stopProcess(server: ChildProcess, signal: "SIGTERM" | "SIGKILL"): Promise<void> {
  const ended = new Promise((done) => server.once("exit", done));
  server.kill(signal);
  await ended;
}

export function readStartMessage(server: ChildProcess): Promise<Omit<AppUnderTest, "dataDir" | "builtApp">> {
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
