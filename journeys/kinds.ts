import { spawn } from "node:child_process";
import { join } from "node:path";
import type { BuildKind } from "../app/abilities.ts";

/** Builds the app for a kind of shell into a folder, and names that. */
export async function buildKind(kind: BuildKind, folder: string, settings = {}): Promise<string> {
  const builtApp = join(folder, kind);
  const vite = spawn("node_modules/.bin/vite", ["build", "--logLevel", "error", "--outDir", builtApp], {
    env: { ...process.env, ...settings, TAVLO_OS_TYPE: kind, NODE_ENV: "production" },
    stdio: "inherit",
  });
  const code = await new Promise((done) => vite.once("exit", done));
  if (code !== 0) throw new Error(`The build of ${kind} ended with ${code}.`);
  return builtApp;
}
