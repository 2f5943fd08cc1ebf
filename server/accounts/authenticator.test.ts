import { EventEmitter } from "node:events";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { FastifyReply } from "fastify";
import { expect, test, vi } from "vitest";
import { typedPasswordForRequest } from "../../app/account/password-scrambling.ts";
import { TooManyTriesError } from "../limits/rate-limits.ts";
import { Accounts } from "./accounts.ts";
import { Authenticator } from "./authenticator.ts";
import { openDatabase } from "./database.ts";
import { hashSecret } from "./secret-hashes.ts";

// Replaces the password hashes, because the real ones are slow on purpose.
vi.mock(import("./secret-hashes.ts"), () => ({
  hashSecret: async (secret) => secret,
  matchesHash: async (secret, stored) => secret === stored,
}));

const replyTo = (ip: string) => {
  const request = { ip, headers: {}, raw: { socket: {} } };
  return { request, raw: new EventEmitter(), header() {} } as unknown as FastifyReply;
};

test("learners can log in when the disk is full, and the log reports it", async () => {
  const folder = mkdtempSync(join(tmpdir(), "full-"));
  const database = openDatabase(folder);
  const accounts = new Accounts(database);
  const email = "ana@example.org";
  const { id } = await accounts.add({ email, name: "Ana", password: "hola" });
  const log = vi.spyOn(console, "error").mockImplementation(() => {});

  database.exec("PRAGMA max_page_count = 1");
  const account = await new Authenticator(accounts).identify(
    email,
    typedPasswordForRequest("hola", email),
    replyTo("x".repeat(50_000)),
  );
  expect(account?.id).toBe(id);
  expect(log.mock.calls.join()).toContain("full");
  log.mockRestore();

  database.close();
  rmSync(folder, { recursive: true });
});

test("wrong guesses at many accounts lock out nobody else in the network, and don't reveal who has an account", async () => {
  const folder = mkdtempSync(join(tmpdir(), "school-"));
  const accounts = new Accounts(openDatabase(folder));
  const [ana, tom] = ["ana@example.org", "tom@example.org"];
  for (const email of [ana, tom]) await accounts.add({ email, name: "Ana", password: "hola" });
  const authenticator = new Authenticator(accounts);
  const [school, elsewhere] = ["203.0.113.1", "203.0.113.2"];
  const guessCode = (email: string, from: string, code = "WRONG") =>
    authenticator
      .isResetCode(email, accounts.find(email), code, replyTo(from))
      .catch((error) => error.constructor);
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  for (let number = 0; number < 310; number++) await guessCode(`nobody${number}@example.org`, school);
  expect(log.mock.calls).toEqual([[expect.stringContaining(school)]]);
  log.mockRestore();
  for (const email of [ana, tom])
    expect(
      (await authenticator.identify(email, typedPasswordForRequest("hola", email), replyTo(school)))?.email,
    ).toBe(email);
  const guesses = [];
  for (const code of ["A", "B", "C", "D"]) guesses.push(await guessCode(ana, school, code));
  expect(guesses).toEqual([false, false, false, TooManyTriesError]);

  const answers = async (email: string) => {
    const told = [];
    for (let code = 0; code < 22; code++) told.push(await guessCode(email, elsewhere, String(code)));
    return told;
  };
  const ofNobody = await answers("nobody@example.org");
  expect(ofNobody).toEqual([...Array(20).fill(false), TooManyTriesError, TooManyTriesError]);
  expect(await answers(ana)).toEqual(ofNobody);
  rmSync(folder, { recursive: true });
});

test("a flood of guesses at invented e-mails gives nobody new guesses at an account", async () => {
  const folder = mkdtempSync(join(tmpdir(), "flood-"));
  const accounts = new Accounts(openDatabase(folder));
  const { email } = await accounts.add({ email: "ana@example.org", name: "Ana", password: "hola" });
  const authenticator = new Authenticator(accounts);
  const guess = (email: string, password: string) =>
    authenticator.identify(email, typedPasswordForRequest(password, email), replyTo("203.0.113.1"));
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  for (let number = 0; number < 20; number++) await guess(email, `${number}`);
  for (let group = 0; group < 101; group++)
    await Promise.all(Array.from({ length: 1000 }, (_, number) => guess(`${group}-${number}@x.org`, "a")));
  await expect(guess(email, "hola")).rejects.toThrow(TooManyTriesError);
  log.mockRestore();
  rmSync(folder, { recursive: true });
});

test("a reset code that is sent several times at once is accepted only once", async () => {
  const folder = mkdtempSync(join(tmpdir(), "code-"));
  const accounts = new Accounts(openDatabase(folder));
  const ana = await accounts.add({ email: "ana@example.org", name: "Ana", password: "hola" });
  const authenticator = new Authenticator(accounts);
  accounts.addResetCode(ana, await hashSecret("CODE"), Date.now() + 60_000);
  const tries = ["203.0.113.1", "203.0.113.2", "203.0.113.3"].map((ip) =>
    authenticator.isResetCode(ana.email, ana, "CODE", replyTo(ip)),
  );
  expect((await Promise.all(tries)).filter(Boolean)).toHaveLength(1);
  rmSync(folder, { recursive: true });
});
