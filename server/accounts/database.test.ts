import {
  copyFileSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import { backUpDatabase, safeBackupPath } from "../commands/backup.ts";
import { errorAdvice } from "../operator-errors.ts";
import { Accounts } from "./accounts.ts";
import {
  closeDatabase,
  type Database,
  databaseFile,
  isDatabaseDamaged,
  openDatabase,
  readIdOfDatabase,
} from "./database.ts";
import { guardDatabaseFile } from "./database-file-guard.ts";

const root = mkdtempSync(join(tmpdir(), "databases-"));
afterAll(() => rmSync(root, { recursive: true }));

function newFolder(name: string): string {
  const folder = join(root, name);
  mkdirSync(folder);
  return folder;
}

async function withLearners(folder: string) {
  const database = openDatabase(folder);
  const accounts = new Accounts(database);
  const [ana, tom] = [
    await accounts.add({ email: "ana@example.org", name: "Ana", password: "hola" }),
    await accounts.add({ email: "tom@example.org", name: "Tom", password: "hola" }),
  ];
  const send = (learner: typeof ana, value: string) =>
    accounts.update(learner, "Spanish", "cards", { value });
  const cards = (learner: typeof ana) => accounts.record(learner, "Spanish")[26];
  return { database, accounts, ana, tom, send, cards };
}

function cardsIn(file: string, name: string): string {
  const folder = newFolder(name);
  copyFileSync(file, databaseFile(folder));
  const accounts = new Accounts(openDatabase(folder));
  return accounts.record(accounts.find("ana@example.org")!, "Spanish")[26]!;
}

test("a backup contains everything written before it, and the database file is complete after a normal stop", async () => {
  const folder = newFolder("running");
  const { database, ana, send } = await withLearners(folder);
  send(ana, "1|1|a");
  const file = join(root, "backup.db");
  backUpDatabase(folder, file);
  send(ana, "2|2|a");
  closeDatabase(database);
  expect(cardsIn(file, "restored")).toBe("1|1|a");
  expect(cardsIn(databaseFile(folder), "moved")).toBe("2|2|a");
  expect(() => backUpDatabase(folder, file)).toThrow("there already");
  expect(() => backUpDatabase(newFolder("not mounted"), join(root, "empty.db"))).toThrow("no accounts");
  expect(() => backUpDatabase(folder, join(root, "no folder", "monday.db"))).toThrow(
    "No backup can be written",
  );
});

test("a restored backup gets a new database id, and a running server notices the replaced file", async () => {
  const folder = newFolder("replaced");
  const { database, accounts, ana, send } = await withLearners(folder);
  const file = join(root, "monday.db");
  backUpDatabase(folder, file);
  const kill = vi.spyOn(process, "kill").mockReturnValue(true);
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const endGuard = guardDatabaseFile(database, folder);
  send(ana, "1|1|a");
  expect(kill).not.toHaveBeenCalled();
  rmSync(databaseFile(folder));
  copyFileSync(file, databaseFile(folder));
  send(ana, "2|2|a");
  accounts.setField(ana, "Spanish", 25, "A teacher's plan");
  expect(kill.mock.calls).toEqual(Array(2).fill([process.pid, "SIGKILL"]));
  expect(log.mock.lastCall!.join()).toContain("was replaced");
  vi.restoreAllMocks();
  endGuard();

  const [first, second] = ["first", "second"].map((name) => {
    copyFileSync(file, databaseFile(newFolder(name)));
    return readIdOfDatabase(openDatabase(join(root, name)));
  });
  expect(new Set([readIdOfDatabase(database), first, second]).size).toBe(3);
  expect(readIdOfDatabase(openDatabase(join(root, "first")))).toBe(first);
});

test.each([
  ["learns", (learner: Awaited<ReturnType<typeof withLearners>>) => learner.send(learner.ana, "3|3|a")],
  ["stops", ({ database }: { database: Database }) => closeDatabase(database)],
  ["crashes", () => process.kill(process.pid)],
])("a backup is intact if it was put back before a running server %s", async (name, useServer) => {
  const folder = newFolder(name);
  const learners = await withLearners(folder);
  const endGuard = guardDatabaseFile(learners.database, folder);
  learners.send(learners.ana, "1|1|a");
  const file = join(root, `before ${name}.db`);
  backUpDatabase(folder, file);
  learners.send(learners.ana, "2|2|a:".repeat(3000));
  rmSync(databaseFile(folder));
  copyFileSync(file, databaseFile(folder));
  vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(process, "kill").mockImplementation(() => {
    throw new Error("killed");
  });
  expect(() => useServer(learners)).toThrow("killed");
  vi.restoreAllMocks();
  endGuard();
  const restored = openDatabase(folder);
  expect(isDatabaseDamaged(restored)).toBe(false);
  const accounts = new Accounts(restored);
  expect(accounts.record(accounts.find("ana@example.org")!, "Spanish")[26]).toBe("1|1|a");
});

test("a database keeps what is still in SQLite's log after a crash, even if the file lacks its id", async () => {
  const [folder, crashed] = [newFolder("log"), newFolder("crashed")];
  const database = openDatabase(folder);
  // Earlier versions assigned the id in the log. It stayed there while a command was reading.
  database.exec("PRAGMA application_id = 0; PRAGMA wal_checkpoint(TRUNCATE); PRAGMA application_id = 7");
  await new Accounts(database).add({ email: "ana@example.org", name: "Ana", password: "hola" });
  for (const ending of ["", "-wal"])
    copyFileSync(databaseFile(folder) + ending, databaseFile(crashed) + ending);
  const restarted = openDatabase(crashed);
  const kill = vi.spyOn(process, "kill").mockReturnValue(true);
  const endGuard = guardDatabaseFile(restarted, crashed);
  const accounts = new Accounts(restarted);
  await accounts.add({ email: "tom@example.org", name: "Tom", password: "hola" });
  expect(accounts.find("ana@example.org")?.name).toBe("Ana");
  expect(kill).not.toHaveBeenCalled();
  vi.restoreAllMocks();
  endGuard();
});

test("a server can start while a command is reading the new database", async () => {
  const folder = newFolder("read");
  const command = openDatabase(folder);
  command.exec("BEGIN");
  command.prepare("SELECT * FROM account").all();
  const database = openDatabase(folder, 10);
  const kill = vi.spyOn(process, "kill").mockReturnValue(true);
  const endGuard = guardDatabaseFile(database, folder);
  command.exec("COMMIT");
  database.exec("PRAGMA wal_checkpoint(TRUNCATE)");
  await new Accounts(database).add({ email: "ana@example.org", name: "Ana", password: "hola" });
  expect(kill).not.toHaveBeenCalled();
  vi.restoreAllMocks();
  endGuard();
});

test("a damaged database is reported, and can't be backed up", async () => {
  const folder = newFolder("damaged page");
  const { database, ana, send } = await withLearners(folder);
  send(ana, "1|1|a:".repeat(3000));
  closeDatabase(database);
  const bytes = readFileSync(databaseFile(folder));
  bytes.fill(0xee, bytes.length - 2 * 4096, bytes.length - 4096);
  writeFileSync(databaseFile(folder), bytes);

  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  guardDatabaseFile(openDatabase(folder), folder)();
  expect(log.mock.calls).toEqual([[expect.stringContaining("accounts.db is damaged")]]);
  log.mockRestore();
  const file = join(root, "damaged.db");
  expect(() => backUpDatabase(folder, file)).toThrow("damaged");
  expect(readdirSync(root).filter((name) => name.startsWith("damaged.db"))).toEqual([]);
});

test("a backup can't be stored where an update of the app would delete it", () => {
  expect(() => safeBackupPath("monday.db", "data")).toThrow(resolve("data/monday.db"));
  expect(safeBackupPath("data/monday.db", "data")).toBe(resolve("data/monday.db"));
  expect(safeBackupPath("../monday.db", "data")).toBe(resolve("../monday.db"));
});

test("the database keeps the last twenty addresses of each learner", async () => {
  const { accounts, ana, tom } = await withLearners(newFolder("addresses"));
  const addresses = Array.from({ length: 21 }, (_, number) => `203.0.113.${number}`);
  accounts.addKnownNetwork(tom, addresses[0]!);
  for (const address of [...addresses, addresses[20]!]) accounts.addKnownNetwork(ana, address);
  expect(addresses.filter((address) => !accounts.knowsNetwork(ana, address))).toEqual(["203.0.113.0"]);
  expect(addresses.filter((address) => accounts.knowsNetwork(tom, address))).toEqual(["203.0.113.0"]);
});

test("a damaged byte changes only one entry of one learner", async () => {
  const folder = newFolder("damaged byte");
  const before = await withLearners(folder);
  before.send(before.ana, "12|5|a:77|77|b");
  before.send(before.tom, "7|7|a");
  closeDatabase(before.database);
  const bytes = readFileSync(databaseFile(folder));
  bytes[bytes.indexOf("77|77|b")] = 0xff;
  writeFileSync(databaseFile(folder), bytes);

  const accounts = new Accounts(openDatabase(folder));
  const cardsOf = (email: string) => accounts.record(accounts.find(email)!, "Spanish")[26];
  expect(cardsOf("ana@example.org")).toBe("12|5|a:\ufffd7|77|b");
  expect(cardsOf("tom@example.org")).toBe("7|7|a");
});

test.each([
  ["of a newer version", newerDatabase(), "newer version"],
  ["with other content", Buffer.alloc(20_000, "x"), "go back to a backup"],
  ["that ends early", newerDatabase().subarray(0, 6000), "go back to a backup"],
])("a database file %s isn't changed, and the error says what to do", (name, content, remedy) => {
  const folder = newFolder(name);
  writeFileSync(databaseFile(folder), content);
  let said: string | undefined;
  try {
    openDatabase(folder);
  } catch (error) {
    said = errorAdvice(error as Error);
  }
  expect(said).toContain(remedy);
  expect(said).not.toContain("\n");
  expect(readFileSync(databaseFile(folder)).equals(content)).toBe(true);
});

function newerDatabase(): Buffer {
  const folder = mkdtempSync(join(root, "newer-"));
  const database = openDatabase(folder);
  database.exec("PRAGMA user_version = 1000");
  closeDatabase(database);
  return readFileSync(databaseFile(folder));
}
