import { spawn } from "node:child_process";
import { existsSync } from "node:fs";
import { join } from "node:path";
import type { BrowserContext } from "playwright-core";
import type { BuildKind } from "../app/build-kinds.ts";
import { htmlFileOfPlace } from "../app/html-pages.ts";
import { placeFromPath } from "../app/screen-addresses.ts";

const vite = "node_modules/vite/bin/vite.js";
const builds = new Map<BuildKind, Promise<string>>();
/** Builds wait for each other, because the bundler can't run twice in one project. */
let lastBuild: Promise<unknown> = Promise.resolve();

/** Builds each kind only once. Returns the folder of the built app. */
export function buildApp(kind: BuildKind, folder: string): Promise<string> {
  const known = builds.get(kind);
  if (known) return known;
  const building = lastBuild.then(() => build(kind, join(folder, kind)));
  lastBuild = building.catch(() => {});
  builds.set(kind, building);
  return building;
}

async function build(kind: BuildKind, builtApp: string): Promise<string> {
  const building = spawn(process.execPath, [vite, "build", "--logLevel", "error", "--outDir", builtApp], {
    env: { ...process.env, TAVLO_OS_TYPE: kind, NODE_ENV: "production" },
    stdio: "inherit",
  });
  const code = await new Promise((done) => building.once("exit", done));
  if (code !== 0) throw new Error(`The build of ${kind} ended with ${code}.`);
  return builtApp;
}

/** Makes the browser load the app from this build, although the server serves another one. */
export async function serveBuildToDevice(device: BrowserContext, builtApp: string): Promise<void> {
  const pathOf = (url: string) => new URL(url).pathname;
  await device.route(/\/assets\//, (route) => {
    const path = join(builtApp, pathOf(route.request().url()));
    // The service worker comes from the server's build, and may request files that only exist there.
    return existsSync(path) ? route.fulfill({ path }) : route.continue();
  });
  await device.route(
    ({ pathname }) => placeFromPath(pathname) !== null,
    (route) => {
      const document = htmlFileOfPlace(placeFromPath(pathOf(route.request().url()))!);
      return route.fulfill({ path: join(builtApp, document) });
    },
  );
}
