import { type ChildProcess, spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    /** The running app, with "/" at its end. */
    address: string;
  }
}

/** Starts the app as a person would, on a free port and with a database of its own. */
export default async function startServer(project: TestProject) {
  const folder = mkdtempSync(join(tmpdir(), "journeys-"));
  const env = { ...process.env, PORT: "0", DATA_DIR: join(folder, "data"), BUILT_APP: join(folder, "app") };
  const server = spawn(process.execPath, ["--import", "tsx", "server/main.ts"], {
    env,
    stdio: ["ignore", "pipe", "inherit"],
  });
  project.provide("address", await printedAddress(server));
  return async () => {
    server.kill();
    await new Promise((done) => server.once("exit", done));
    rmSync(folder, { recursive: true, force: true });
  };
}

function printedAddress(server: ChildProcess): Promise<string> {
  return new Promise((resolve, reject) => {
    let printed = "";
    server.stdout!.on("data", (text: Buffer) => {
      printed += text;
      const address = /http:\/\/localhost:\d+\//.exec(printed)?.[0];
      if (address) resolve(address);
    });
    server.once("exit", (code) => reject(new Error(`The server ended with ${code}:\n${printed}`)));
  });
}
