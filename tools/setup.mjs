// Installs the project's packages if they are missing or outdated. Runs first in most npm commands, so it can use no
// package itself. With --serving it installs only the packages that a server for learners needs.

import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));
const [major, minor] = process.versions.node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 19))
  stop(`Node 20.19 or newer is needed; this is ${process.version}.`);

const isForServing = process.argv.includes("--serving");
const stamp = `${root}node_modules/.installed`;
const lock = createHash("sha256")
  .update(readFileSync(`${root}package-lock.json`))
  .digest("hex");
const installed = existsSync(stamp) ? readFileSync(stamp, "utf8") : "";
if (installed !== lock && !(isForServing && installed === `${lock} for serving`)) {
  console.log("Installing packages ...");
  // With NODE_ENV=production npm would leave out the packages that build the app, unless it is told
  // otherwise.
  const which = isForServing ? "--omit=dev" : "--include=dev";
  // npm is a script on Windows, and needs a shell.
  const done = spawnSync(`npm ci ${which} --no-fund --no-audit --loglevel=error`, {
    cwd: root,
    shell: true,
    stdio: ["ignore", "ignore", "inherit"],
  });
  if (done.status !== 0)
    stop("The packages could not be installed. Remove the cause, which npm names above, and try again.");
  if (!isForServing) setUpVoices();
  writeFileSync(stamp, isForServing ? `${lock} for serving` : lock);
}

// Runs the given program in this process and not in a child, so that it receives signals such as Ctrl+C directly. The
// command "serve" in package.json uses "exec" for the same reason, and "||" because Windows has no "exec".
const program = process.argv.slice(2).find((argument) => argument.endsWith(".ts"));
if (program) {
  (await import("tsx/esm/api")).register();
  await import(`../${program}`);
}

function setUpVoices() {
  console.log("Setting up the voices ...");
  const speaks = spawnSync(process.execPath, ["-e", "require('onnxruntime-node')"], { cwd: root });
  if (speaks.status === 0) return;
  const machine = `${process.platform} ${process.arch}`;
  stop(`The voices can't speak on this machine: their package onnxruntime-node doesn't run on ${machine}.`);
}

function stop(message) {
  console.error(message);
  process.exit(1);
}
