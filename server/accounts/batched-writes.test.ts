import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test, vi } from "vitest";
import { BatchedWrites } from "./batched-writes.ts";
import { openDatabase } from "./database.ts";

test("writes that arrive together share a transaction, and a failed one doesn't undo the others", async () => {
  const folder = mkdtempSync(join(tmpdir(), "writes-"));
  const database = openDatabase(folder);
  database.exec("CREATE TABLE noted (number INTEGER) STRICT");
  const execute = vi.spyOn(database, "exec");
  const commits = () => execute.mock.calls.filter(([text]) => text === "COMMIT").length;
  const writes = new BatchedWrites(database);
  const note = (number: number) =>
    writes.add(() => {
      database.exec(`INSERT INTO noted VALUES (${number})`);
      if (number < 0) throw new Error("broken");
      return number;
    });
  const noted = () => database.prepare("SELECT number FROM noted").pluck().all();

  expect(await Promise.all([1, 2, 3].map(note))).toEqual([1, 2, 3]);
  expect(commits()).toBe(1);
  const outcomes = await Promise.allSettled([4, -5, 6].map(note));
  expect(outcomes.map(({ status }) => status)).toEqual(["fulfilled", "rejected", "fulfilled"]);
  expect(noted()).toEqual([1, 2, 3, 4, 6]);

  database.close();
  rmSync(folder, { recursive: true });
});
