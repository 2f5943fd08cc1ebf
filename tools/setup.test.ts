/*
 * Runs the real setup script in a temporary project, where a small shell script plays npm and the
 * variable STATUS decides how it ends. So failed, incomplete and simultaneous installations can be
 * tried without a network. A second test checks that the npm commands start with the setup.
 */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { cpSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";

/**
 * Like npm, it deletes the old packages first, and fails if it runs twice in the same folder. It reports success even if
 * the disk is full and files are missing.
 */
const npm = `#!/bin/sh
[ $STATUS = full ] && exit 0
rm -rf node_modules/* && mkdir -p node_modules && mkdir node_modules/busy || exit 1
sleep 0.5 && rmdir node_modules/busy && touch node_modules/new
exit $STATUS`;

test("packages are replaced when the new ones are complete, even if two commands install them at once", async () => {
  const root = mkdtempSync(join(tmpdir(), "setup-"));
  cpSync(fileURLToPath(new URL("setup.mjs", import.meta.url)), join(root, "tools/setup.mjs"));
  mkdirSync(join(root, "node_modules/old"), { recursive: true });
  for (const file of ["package.json", "package-lock.json"]) writeFileSync(join(root, file), "{}");
  writeFileSync(join(root, "npm"), npm, { mode: 0o755 });
  const statusOfSetup = async (npmStatus: string) => {
    // The temporary folder comes first in PATH, so the setup finds the fake npm before the real
    // one.
    const env = { ...process.env, PATH: `${root}:${process.env.PATH}`, STATUS: npmStatus };
    const [status] = await once(
      spawn(process.execPath, ["tools/setup.mjs", "--serving"], { cwd: root, env }),
      "exit",
    );
    return status;
  };
  // With "full", npm reports success but leaves no node_modules, so the setup fails when it writes
  // its stamp there.
  for (const status of ["1", "full"]) expect(await statusOfSetup(status)).toBe(1);
  expect(readdirSync(join(root, "node_modules"))).toEqual(["old"]);
  expect(await Promise.all([statusOfSetup("0"), statusOfSetup("0")])).toEqual([0, 0]);
  expect(readdirSync(join(root, "node_modules"))).toEqual([".installed", "new"]);
  // The five are tools, node_modules, npm and the two package files. A sixth would be an
  // installation folder that was left behind.
  expect(readdirSync(root)).toHaveLength(5);
  rmSync(root, { recursive: true });
});

test("every npm command installs missing packages first", () => {
  const { scripts } = JSON.parse(readFileSync("package.json", "utf8"));
  for (const command of Object.values(scripts)) expect(command).toMatch(/^(exec )?node tools\/setup\.mjs /);
});
