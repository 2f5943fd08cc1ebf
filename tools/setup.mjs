// Runs before every command of the project, with nothing installed yet: brings the packages, with --serving only those
// that a server for learners needs.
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
  // Said both ways: with NODE_ENV=production npm would leave out what builds the app.
  const which = isForServing ? "--omit=dev" : "--include=dev";
  // On Windows npm is a script, which only a shell starts.
  const done = spawnSync(`npm ci ${which} --no-fund --no-audit --loglevel=error`, {
    cwd: root,
    shell: true,
    stdio: ["ignore", "ignore", "inherit"],
  });
  if (done.status !== 0) stop("The packages could not be installed.");
  if (!isForServing) setUpVoices();
  writeFileSync(stamp, isForServing ? `${lock} for serving` : lock);
}

// A program that is named here runs in this process. With "exec" the shell between it and npm gives way, too, so that
// signals to npm reach it; Windows knows no "exec", and goes on behind the "||" in package.json.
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
