import { type ChildProcess, spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    /** The running app, with "/" at its end. */
    address: string;
    /** The account that the server names at its start. */
    email: string;
    password: string;
    /** The server's data, for journeys that need accounts of their own. */
    dataDir: string;
  }
}

/** Starts the app as a person would, on a free port and with a database of its own. */
export default async function startServer(project: TestProject) {
  const folder = mkdtempSync(join(tmpdir(), "journeys-"));
  const dataDir = join(folder, "data");
  const env = { ...process.env, PORT: "0", DATA_DIR: dataDir, BUILT_APP: join(folder, "app") };
  const server = spawn(process.execPath, ["--import", "tsx", "server/main.ts"], {
    env,
    stdio: ["ignore", "pipe", "inherit"],
  });
  const [address, email, password] = await printedStart(server);
  project.provide("address", address);
  project.provide("email", email);
  project.provide("password", password);
  project.provide("dataDir", dataDir);
  return async () => {
    server.kill();
    await new Promise((done) => server.once("exit", done));
    rmSync(folder, { recursive: true, force: true });
  };
}

function printedStart(server: ChildProcess): Promise<[address: string, email: string, password: string]> {
  return new Promise((resolve, reject) => {
    let printed = "";
    server.stdout!.on("data", (text: Buffer) => {
      printed += text;
      const [, address, email, password] =
        /^(http:\/\/localhost:\d+\/)\nLog in with (\S+) and (\S+)\n$/m.exec(printed) ?? [];
      if (address && email && password) resolve([address, email, password]);
    });
    server.once("exit", (code) => reject(new Error(`The server ended with ${code}:\n${printed}`)));
  });
}
