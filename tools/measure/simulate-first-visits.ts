/*
 * Builds a release of the app and loads a server on this machine with the downloads of many first
 * visits. The paths come from the service worker in the release folder, so the server has to serve
 * that same release. One failed download rejects the whole simulation.
 */
import { execFileSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { Agent, get } from "node:http";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { build } from "vite";

export async function buildReleaseIn(folder: string): Promise<string> {
  const [builtApp, release] = [join(folder, "app"), join(folder, "release")];
  await build({ logLevel: "warn", build: { outDir: builtApp } });
  const program = fileURLToPath(new URL("../build/write-release.ts", import.meta.url));
  execFileSync(process.execPath, ["--import", "tsx", program, builtApp, release]);
  return release;
}

function appFiles(release: string): string[] {
  const worker = readFileSync(join(release, "service-worker.js"), "utf8");
  // Cuts out the object that the worker assigns: `x={"files":["/a"]};` gives `{"files":["/a"]}`.
  // It has to be valid JSON, without an earlier "};" in the script.
  return JSON.parse(worker.slice(worker.indexOf("={") + 1, worker.indexOf("};") + 1)).files;
}

export async function simulateFirstVisits(release: string, port: number, visitCount: number, atOnce: number) {
  const files = appFiles(release);
  const download = (path: string, agent: Agent) =>
    new Promise<void>((resolve, reject) => {
      const headers = { "Accept-Encoding": "gzip, deflate, br" };
      get({ port, host: "127.0.0.1", path, agent, headers }, (reply) => {
        if (reply.statusCode !== 200) reject(new Error(`${path}: ${reply.statusCode}`));
        // Discards the body. An unread reply would never end, and would keep its socket busy.
        reply.resume().on("end", resolve).on("error", reject);
      }).on("error", reject);
    });
  let left = visitCount;
  const visit = async () => {
    for (; left > 0; left--) {
      // A new agent for each visit, so that no visit reuses the connections of another.
      const agent = new Agent({ keepAlive: true, maxSockets: 6 });
      await Promise.all(files.map((path) => download(path, agent)));
      agent.destroy();
    }
  };
  await Promise.all(Array.from({ length: atOnce }, visit));
}
