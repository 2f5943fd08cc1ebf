// Measures the server while thousands of learners open the app, log in and send their progress. Also kills it
// repeatedly, to see whether it loses anything.
//
// npm run load

import { type ChildProcess, fork } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { Agent, request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import { fileURLToPath } from "node:url";
import { typedPasswordForRequest } from "../../app/account/password-scrambling.ts";
import { Accounts } from "../../server/accounts/accounts.ts";
import { closeDatabase, openDatabase } from "../../server/accounts/database.ts";
import type { FormFields } from "../../server/test-client.ts";
import { printResult } from "./budget.ts";
import { buildReleaseIn, simulateFirstVisits } from "./simulate-first-visits.ts";

const learners = 4000;
/**
 * With 4000 learners, this makes 1000 updates a second.
 */
const secondsBetweenUpdates = 4;
/**
 * Rounds begin while their number is below 30 / 4 = 7.5, so each learner sends 8 updates, 32,000
 * in all.
 */
const durationSeconds = 30;
const killCount = 50;
const schoolSize = 1000;
const visitCount = 200;

const folder = mkdtempSync(join(tmpdir(), "load-"));
const runningServers = new Set<ChildProcess>();
// Also runs when a measurement fails. The servers get their signal before their data is deleted.
process.once("exit", () => {
  for (const server of runningServers) server.kill("SIGKILL");
  rmSync(folder, { recursive: true, force: true });
});

const joinedEntries = (count: number, entry: (number: number) => string) =>
  Array.from({ length: count }, (_, number) => entry(number)).join(":");

/**
 * Progress lists of an advanced learner. The first entry contains the number of the update, so that each update changes
 * something.
 */
const lists = {
  cards: [(number: number) => `${number}|1|a`, joinedEntries(299, (card) => `${card % 89}|${card}|b|2`)],
  blockScores: [(number: number) => `${number % 100}|90|80|0`, joinedEntries(112, () => "95|80|75|0")],
  blockStars: [(number: number) => `${number % 6}`, joinedEntries(112, () => "3")],
  leftoff: [(number: number) => `o12|${number}`, `${joinedEntries(50, (lesson) => `w${lesson}|7`)}:0|0:home`],
} as const;
type Field = keyof typeof lists;
const fields = Object.keys(lists) as Field[];

/**
 * A simulated learner who sends numbered updates over a single kept connection. The numbers go on
 * across restarts of the server, which lets updatesLost compare what was confirmed with what is
 * stored.
 */
class Learner {
  private readonly connection = new Agent({ keepAlive: true, maxSockets: 1 });
  private readonly login: FormFields;
  private readonly updates = new Map<Field, number>();
  /**
   * Stays 0 until the server has answered an update of the cards with "true".
   */
  lastConfirmedCardUpdate = 0;

  constructor(email: string) {
    this.login = { email, password: typedPasswordForRequest("hola", email) };
  }

  async update(port: number, fieldToUpdate: Field): Promise<boolean> {
    const last = this.updates.get(fieldToUpdate) ?? 0;
    // Counts before the answer comes, so a failed update uses up its number too. The first update
    // of the cards sends "1|1|a:…" and names "0|1|a:…" as the state before it.
    this.updates.set(fieldToUpdate, last + 1);
    const [first, others] = lists[fieldToUpdate];
    const answer = await this.post(port, "update", {
      fieldToUpdate,
      infoToUpdate: `${first(last + 1)}:${others}`,
      infoInCommon: `${first(last)}:${others}`,
      turn: `phone|${last + 1}`,
      lessonLang: "Spanish",
    });
    if (answer === "true" && fieldToUpdate === "cards") this.lastConfirmedCardUpdate = last + 1;
    return answer === "true";
  }

  /**
   * Returns the number of the last update of flash cards that the server has stored, or null if the login fails.
   */
  async lastStoredCardUpdate(port: number): Promise<number | null> {
    const record = await this.post(port, "getContent", { product: "Spanish" });
    if (!record || record === "false") return null;
    // Splits only at commas without a space after them, and takes the 27th field. Without that
    // field, the result below is 0.
    const cards = record.split(/,(?! )/)[26] ?? "";
    // Only the numbered first entry ends with "|1|a", the 299 others end with "|b|2". So
    // "7|1|a:0|0|b|2" gives 7.
    return Math.max(
      ...cards.split(":").map((card) => (card.endsWith("|1|a") ? Number(card.split("|")[0]) : 0)),
    );
  }

  /**
   * Never rejects: a broken connection or any status but 200 gives null. Callers rely on this,
   * because requests are under way when updatesLost kills the server.
   */
  private post(port: number, endpoint: string, form: FormFields): Promise<string | null> {
    const headers = { "Content-Type": "application/x-www-form-urlencoded" };
    const options = { port, host: "127.0.0.1", path: `/php/${endpoint}.php`, method: "POST", headers };
    return new Promise((resolve) => {
      const sent = request({ ...options, agent: this.connection }, (reply) => {
        let text = "";
        reply.setEncoding("utf8").on("data", (part) => {
          text += part;
        });
        reply
          .on("end", () => resolve(reply.statusCode === 200 ? text : null))
          .on("error", () => resolve(null));
      });
      sent.on("error", () => resolve(null)).end(new URLSearchParams({ ...this.login, ...form }).toString());
    });
  }
}

/** Copies all accounts from the first one, because hashing a password is slow. */
async function newLearners(dataDir: string, count: number): Promise<Learner[]> {
  const database = openDatabase(dataDir);
  const { id } = await new Accounts(database).add({ email: "0@example.org", name: "Ana", password: "hola" });
  // The first account has number 0, so the limit is one less than the count: for 40 learners, this
  // adds 1 to 39. The known address is the one from which this script sends its requests.
  database.exec(`WITH RECURSIVE other (number) AS (SELECT 1 UNION ALL SELECT number + 1 FROM other LIMIT ${count - 1})
    INSERT INTO account (email, email_key, name, password_hash)
    SELECT number || '@example.org', number || '@example.org', name, password_hash FROM account, other WHERE id = ${id};
    INSERT INTO known_address (account_id, address) SELECT id, '127.0.0.1' FROM account;`);
  // Closes the database before a caller starts the server on the same folder.
  closeDatabase(database);
  return Array.from({ length: count }, (_, number) => new Learner(`${number}@example.org`));
}

async function start(dataDir: string, release = ""): Promise<{ server: ChildProcess; port: number }> {
  const server = fork(fileURLToPath(new URL("account-server-process.ts", import.meta.url)), {
    execArgv: ["--import", "tsx"],
    env: { ...process.env, DATA_DIR: dataDir, RELEASE: release },
  });
  // Registered before waiting for the port, so that a server that fails to start properly is also
  // ended on exit.
  runningServers.add(server);
  const port = await new Promise<number>((resolve, reject) => {
    server.once("message", (message) => resolve(message as number));
    // Without this, a server that ends before it sends its port would leave the caller waiting.
    // Once the port is known, a later exit changes nothing here.
    server.once("exit", () => reject(new Error("The server ended.")));
  });
  return { server, port };
}

async function kill(server: ChildProcess): Promise<void> {
  // Listens before sending the signal, and returns only after the exit, so that the next server
  // never shares the folder with a dying one.
  const ended = new Promise((resolve) => server.once("exit", resolve));
  server.kill("SIGKILL");
  await ended;
  runningServers.delete(server);
}

async function firstVisitProcessorMs(): Promise<number> {
  const release = await buildReleaseIn(folder);
  const { server, port } = await start(join(folder, "visited"), release);
  // Takes the next message as the answer, so only one reading may be under way at a time.
  const used = () =>
    new Promise<number>((resolve) => {
      server.once("message", (ms) => resolve(ms as number));
      server.send("processor");
    });
  // These ten visits come before the first reading, which keeps the work of starting up out of the
  // cost.
  await simulateFirstVisits(release, port, 10, 5);
  const before = await used();
  await simulateFirstVisits(release, port, visitCount, 20);
  const cost = ((await used()) - before) / visitCount;
  await kill(server);
  return cost;
}

/**
 * Measures until a whole school is logged in again after a restart. The server must check each password anew,
 * which is slow.
 */
async function loginSeconds(): Promise<number> {
  const dataDir = join(folder, "restarted");
  const everybody = await newLearners(dataDir, schoolSize);
  const { server, port } = await start(dataDir);
  const began = performance.now();
  const records = await Promise.all(everybody.map((learner) => learner.lastStoredCardUpdate(port)));
  const took = performance.now() - began;
  await kill(server);
  // A new account without cards gives 0, so null means a failed login. One is enough to exceed the
  // limit.
  return records.includes(null) ? Number.POSITIVE_INFINITY : took / 1000;
}

/** Returns the time in ms within which 95 % of the updates are answered. */
async function updateTime(): Promise<number> {
  const dataDir = join(folder, "busy");
  const everybody = await newLearners(dataDir, learners);
  const { server, port } = await start(dataDir);
  // Logs everybody in before measuring, because the first check of a password is slow.
  const waiting = [...everybody];
  // Fifty of these share one list. Taking a learner from it happens without a pause, so nobody is
  // logged in twice.
  const enter = async () => {
    for (let next = waiting.pop(); next; next = waiting.pop()) await next.update(port, "cards");
  };
  await Promise.all(Array.from({ length: 50 }, enter));

  const times: number[] = [];
  const began = performance.now();
  await Promise.all(
    everybody.map(async (learner, number) => {
      for (let round = 0; round < durationSeconds / secondsBetweenUpdates; round++) {
        // Spreads the learners evenly over the four seconds. Number 1000 of 4000 is due in round 2
        // at (2 + 0.25) * 4 = 9 seconds.
        const due = began + (round + number / learners) * secondsBetweenUpdates * 1000;
        await pause(Math.max(0, due - performance.now()));
        // Neighbouring learners send different fields at the same time, and each learner moves on
        // to the next field every round.
        const isTaken = await learner.update(port, fields[(round + number) % fields.length]!);
        // Counts from the due time and not from the sending, so a learner held up by a slow
        // earlier answer adds that delay. A refused update counts as endless.
        times.push(isTaken ? performance.now() - due : Number.POSITIVE_INFINITY);
      }
    }),
  );
  await kill(server);
  times.sort((one, other) => one - other);
  // Of 32,000 sorted times this takes index 30,400. If more than 5 % of the updates fail, the
  // result is therefore infinite.
  return times[Math.floor(times.length * 0.95)]!;
}

/** Counts confirmed updates that a busy server loses when it is killed. */
async function updatesLost(): Promise<number> {
  const dataDir = join(folder, "killed");
  const everybody = await newLearners(dataDir, 40);
  let lost = 0;
  // Each round first checks what the kill before it has left. Round 0 has nothing to check yet, so
  // it takes 51 rounds to check 50 kills.
  for (let round = 0; round <= killCount; round++) {
    const { server, port } = await start(dataDir);
    // The server may have stored an update without getting to answer it: 12 confirmed and 13
    // stored gives -1, which counts as 0. If the login fails, all confirmed updates count as lost.
    for (const learner of everybody)
      lost += Math.max(
        0,
        learner.lastConfirmedCardUpdate - ((await learner.lastStoredCardUpdate(port)) ?? 0),
      );
    const sendOn = async (learner: Learner) => {
      // Goes on until an answer isn't "true", which happens at the latest when the server is
      // killed.
      while (await learner.update(port, "cards"));
    };
    const sending = Promise.all(everybody.map(sendOn));
    // A random moment lets the kills hit the server at different points of its work.
    await pause(Math.random() * 500);
    await kill(server);
    // Waits until every loop has seen its request fail, so that the confirmed numbers are final
    // before the next round compares them.
    await sending;
  }
  return lost;
}

// The measurements run one after another, each with its own server and data folder, so that none
// slows down another.
printResult("the processor's work for a first visit", await firstVisitProcessorMs(), 33, "ms");
printResult(`${schoolSize} learners are logged in after a restart`, await loginSeconds(), 60, "s");
printResult(`95 % of ${learners} very busy learners' updates are answered`, await updateTime(), 250, "ms");
printResult(`lost although they were answered, in ${killCount} kills`, await updatesLost(), 0, "updates");
