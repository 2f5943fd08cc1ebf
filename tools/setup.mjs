// Installs the project's packages if they are missing or outdated. Runs first in most npm commands, so it can use no
// package itself. With --serving it installs only the packages that a server for learners needs.

import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));
const [major, minor] = process.versions.node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 19))
  stop(`Node 20.19 or newer is needed; this is ${process.version}.`);

const isForServing = process.argv.includes("--serving");
const packages = `${root}node_modules`;
const lock = createHash("sha256")
  .update(readFileSync(`${root}package-lock.json`))
  .digest("hex");
if (!isInstalled()) install();

// Runs the given program in this process and not in a child, so that it receives signals such as Ctrl+C directly. The
// command "serve" in package.json uses "exec" for the same reason, and "||" because Windows has no "exec".
const program = process.argv.slice(2).find((argument) => argument.endsWith(".ts"));
if (program) {
  (await import("tsx/esm/api")).register();
  await import(`../${program}`);
}

function isInstalled() {
  const stamp = `${packages}/.installed`;
  const installed = existsSync(stamp) ? readFileSync(stamp, "utf8") : "";
  return installed === lock || (isForServing && installed === `${lock} for serving`);
}

/**
 * Installs into a new folder, which replaces the old packages when it is complete. So two commands can install at the same
 * time, and the old packages stay if npm fails.
 */
function install() {
  console.log("Installing packages ...");
  // Ctrl+C ends npm, and then this process, which first deletes the folder.
  const waitForNpm = () => {};
  process.on("SIGINT", waitForNpm);
  let folder;
  let problem;
  try {
    folder = mkdtempSync(`${packages}.new-`);
    problem = installInto(folder);
    if (!problem && !isInstalled()) {
      if (existsSync(packages)) renameSync(packages, `${folder}/old`);
      renameSync(`${folder}/node_modules`, packages);
    }
  } catch (error) {
    // If another command was a moment faster, the packages are there.
    if (!isInstalled()) problem = `The packages could not be installed: ${error.message}`;
  }
  if (folder) rmSync(folder, { recursive: true, force: true });
  if (problem) stop(problem);
  process.off("SIGINT", waitForNpm);
}

/** Returns a message if it fails. */
function installInto(folder) {
  for (const file of ["package.json", "package-lock.json", ".npmrc"])
    if (existsSync(root + file)) copyFileSync(root + file, `${folder}/${file}`);
  // With NODE_ENV=production npm would leave out the packages that build the app, unless it is told
  // otherwise.
  const which = isForServing ? "--omit=dev" : "--include=dev";
  // npm is a script on Windows, and needs a shell.
  const done = spawnSync(`npm ci ${which} --no-fund --no-audit --loglevel=error`, {
    cwd: folder,
    shell: true,
    stdio: ["ignore", "ignore", "inherit"],
  });
  if (done.status !== 0)
    return "The packages could not be installed. Remove the cause, which npm names above, and try again.";
  writeFileSync(`${folder}/node_modules/.installed`, isForServing ? `${lock} for serving` : lock);
  return isForServing ? undefined : setUpVoices(folder);
}

function setUpVoices(folder) {
  console.log("Setting up the voices ...");
  const speaks = spawnSync(process.execPath, ["-e", "require('onnxruntime-node')"], { cwd: folder });
  if (speaks.status === 0) return undefined;
  const machine = `${process.platform} ${process.arch}`;
  return `The voices can't speak on this machine: their package onnxruntime-node doesn't run on ${machine}.`;
}

function stop(message) {
  console.error(message);
  process.exit(1);
}
