import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test, vi } from "vitest";
import { Accounts } from "./accounts.ts";
import { openDatabase } from "./database.ts";
import { Doorkeeper } from "./doorkeeper.ts";
import { TryLimit } from "./limits.ts";
import { wire } from "./test-client.ts";

test("on a full disk learners still get in, and the log says what is wrong", async () => {
  const folder = mkdtempSync(join(tmpdir(), "full-"));
  const database = openDatabase(folder);
  const accounts = new Accounts(database);
  const email = "ana@example.org";
  const { id } = await accounts.add({ email, name: "Ana", password: "hola" });
  const log = vi.spyOn(console, "error").mockImplementation(() => {});

  database.exec("PRAGMA max_page_count = 1");
  // An address so long that it needs more room than is left.
  const account = await new Doorkeeper(accounts).identify(email, wire(email, "hola"), "x".repeat(50_000));
  expect(account?.id).toBe(id);
  expect(log.mock.calls.join()).toContain("full");

  database.close();
  rmSync(folder, { recursive: true });
});

test("a clock that is set back locks nobody out", () => {
  vi.useFakeTimers({ toFake: ["Date", "performance"] });
  const limit = new TryLimit(1, 15);
  limit.count("ana", "guess");
  expect(limit.isReached("ana")).toBe(true);
  vi.setSystemTime(Date.now() - 86_400_000);
  vi.advanceTimersByTime(15 * 60_000);
  expect(limit.isReached("ana")).toBe(false);
  vi.useRealTimers();
});
