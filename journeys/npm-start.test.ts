/*
 * Starts the built app through npm, stops the npm process with SIGTERM, and then polls the
 * announced address until nothing answers there, so a server that outlives npm makes the test
 * fail.
 */
import { spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, inject, test } from "vitest";
import { readStartMessage, stopProcess } from "./test-server.ts";

test("the server ends when only npm gets the signal, as from an editor's stop button", async () => {
  const dataDir = mkdtempSync(join(tmpdir(), "npm-start-"));
  const settings = { PORT: "0", DATA_DIR: dataDir, BUILT_APP: inject("app").builtApp, QUIET_VOICES: "1" };
  const npm = spawn("npm", ["start", "--", "--built"], {
    env: { ...process.env, NODE_ENV: undefined, ...settings },
    stdio: ["ignore", "pipe", "inherit"],
  });
  const { address } = await readStartMessage(npm);
  await stopProcess(npm, "SIGTERM");
  // A refused connection makes fetch reject and counts as false. A reply with an error status
  // still counts as true.
  const answers = () =>
    fetch(address).then(
      () => true,
      () => false,
    );
  await expect.poll(answers).toBe(false);
  rmSync(dataDir, { recursive: true });
});
