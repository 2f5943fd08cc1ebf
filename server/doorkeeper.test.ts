/*
 * Tries out who is let in, who has to wait and who is refused, with real accounts in temporary
 * folders. Most of it goes through the doorkeeper, which counts wrong guesses and has the accounts
 * note addresses; the last two tests ask the accounts and a limit directly. The waits in the
 * school's test are real, so it takes several seconds.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test, vi } from "vitest";
import { Accounts } from "./accounts.ts";
import { openDatabase } from "./database.ts";
import { Doorkeeper, TooManyTries } from "./doorkeeper.ts";
import { TryLimit } from "./limits.ts";
import { wire } from "./test-client.ts";

test("on a full disk learners still get in, and the log says what is wrong", async () => {
  const folder = mkdtempSync(join(tmpdir(), "full-"));
  const database = openDatabase(folder);
  const accounts = new Accounts(database);
  const email = "ana@example.org";
  const { id } = await accounts.add({ email, name: "Ana", password: "hola" });
  const log = vi.spyOn(console, "error").mockImplementation(() => {});

  // SQLite does not go below the present size, so this means that the file can't grow any more.
  database.exec("PRAGMA max_page_count = 1");
  // An address so long that it needs more room than is left.
  const account = await new Doorkeeper(accounts).identify(email, wire(email, "hola"), "x".repeat(50_000));
  expect(account?.id).toBe(id);
  expect(log.mock.calls.join()).toContain("full");

  database.close();
  rmSync(folder, { recursive: true });
});

test("one pupil's guesses lock nobody out of the school's address, go on slowly, and tell nothing", async () => {
  const folder = mkdtempSync(join(tmpdir(), "school-"));
  const accounts = new Accounts(openDatabase(folder));
  const [ana, tom] = ["ana@example.org", "tom@example.org"];
  for (const email of [ana, tom]) await accounts.add({ email, name: "Ana", password: "hola" });
  const doorkeeper = new Doorkeeper(accounts);
  const [school, elsewhere] = ["203.0.113.1", "203.0.113.2"];
  // A refusal becomes its class, so that it can be compared like the answer `false`.
  const guessCode = (email: string, from: string, code = "WRONG") =>
    doorkeeper.isResetCode(email, accounts.find(email), code, from).catch((fault) => fault.constructor);
  // Fills the school's limit of 300. Each guess is for another e-mail, or the limit of ten for one
  // account would stop them first.
  for (let number = 0; number < 300; number++) await guessCode(`nobody${number}@example.org`, school);

  const began = performance.now();
  const timeOf = async (work: Promise<unknown>) => {
    await work;
    return performance.now() - began;
  };
  const logIn = (email: string) => doorkeeper.identify(email, wire(email, "hola"), school);
  expect([(await logIn(ana))?.email, (await logIn(tom))?.email]).toEqual([ana, tom]);
  const burst = Array.from({ length: 20 }, (_, number) => guessCode(`no${number}@example.org`, school));
  // Up to 3 seconds pass before the first login, and 3 more between the first two guesses of the
  // burst. The third would have to wait over 6 seconds, so it and those behind it are refused.
  expect(await timeOf(Promise.all(burst))).toBeGreaterThan(5000);
  expect((await Promise.all(burst)).filter((answer) => answer === false).length).toBeLessThan(5);

  // Ten codes each, whether somebody has the e-mail or not.
  const answers = async (email: string) => {
    const told = [];
    for (let code = 0; code < 12; code++) told.push(await guessCode(email, elsewhere, String(code)));
    return told;
  };
  const ofNobody = await answers("nobody@example.org");
  // Each code is a new one, because a repeated wrong guess is not counted again.
  expect(ofNobody).toEqual([...Array(10).fill(false), TooManyTries, TooManyTries]);
  // Ana has logged in from the school alone, so here she has the ten tries of a strange address,
  // not a hundred.
  expect(await answers(ana)).toEqual(ofNobody);
  rmSync(folder, { recursive: true });
});

test("a learner's last twenty addresses are known", async () => {
  const folder = mkdtempSync(join(tmpdir(), "addresses-"));
  const accounts = new Accounts(openDatabase(folder));
  const ana = await accounts.add({ email: "ana@example.org", name: "Ana", password: "hola" });
  const addresses = Array.from({ length: 21 }, (_, number) => `203.0.113.${number}`);
  for (const address of addresses) accounts.noteAddress(ana, address);
  // The 21st address pushes out the first, and no other.
  expect(addresses.filter((address) => !accounts.knowsAddress(ana, address))).toEqual([addresses[0]]);
  rmSync(folder, { recursive: true });
});

test("a clock that is set back locks nobody out", () => {
  vi.useFakeTimers({ toFake: ["Date", "performance"] });
  const limit = new TryLimit(1, 15);
  limit.count("ana", "guess");
  expect(limit.isReached("ana")).toBe(true);
  // Only the date goes back a day; `performance` runs on. After the 15 minutes the date is still
  // far before the guess, so a limit that went by it would still hold.
  vi.setSystemTime(Date.now() - 86_400_000);
  vi.advanceTimersByTime(15 * 60_000);
  expect(limit.isReached("ana")).toBe(false);
  vi.useRealTimers();
});
