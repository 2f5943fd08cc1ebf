import { spawn } from "node:child_process";
import { join } from "node:path";
import type { BuildKind } from "../app/abilities.ts";

const builds = new Map<BuildKind, Promise<string>>();
/** The bundler does one build of a project at a time. */
let last: Promise<unknown> = Promise.resolve();

/** Builds the app for a kind of shell into a folder, once, and names that. */
export function buildKind(kind: BuildKind, folder: string): Promise<string> {
  const known = builds.get(kind);
  if (known) return known;
  const building = last.then(() => build(kind, join(folder, kind)));
  last = building.catch(() => {});
  builds.set(kind, building);
  return building;
}

async function build(kind: BuildKind, builtApp: string): Promise<string> {
  const vite = spawn("node_modules/.bin/vite", ["build", "--logLevel", "error", "--outDir", builtApp], {
    env: { ...process.env, TAVLO_OS_TYPE: kind, NODE_ENV: "production" },
    stdio: "inherit",
  });
  const code = await new Promise((done) => vite.once("exit", done));
  if (code !== 0) throw new Error(`The build of ${kind} ended with ${code}.`);
  return builtApp;
}
