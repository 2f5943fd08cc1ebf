import { randomInt } from "node:crypto";
import { chmodSync, closeSync, mkdirSync, openSync } from "node:fs";
import { join } from "node:path";
import Database from "libsql";
import { migrations } from "./database-migrations.ts";
import { OperatorError } from "./startup-errors.ts";

export type { Database, Statement } from "libsql";

export const databaseFile = (dataDir: string) => join(dataDir, "accounts.db");

/** Commands write beside the running server. Whoever finds the file busy waits, at most so long. */
export function openDatabase(dataDir: string, patienceMs = 5000): Database.Database {
  mkdirSync(dataDir, { recursive: true });
  const file = databaseFile(dataDir);
  // Other users of the machine have no business here. SQLite gives its side files the rights of the database.
  closeSync(openSync(file, "a", 0o600));
  chmodSync(file, 0o600);
  const database = new Database(file);
  // An update is answered when it stands on the disk: the device then counts on it, and takes over the record at its
  // next login.
  database.exec(`PRAGMA busy_timeout = ${patienceMs}; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;
    PRAGMA foreign_keys = ON;`);
  migrate(database);
  assignId(database);
  return database;
}

const transactionGuards = new WeakMap<Database.Database, () => void>();

/** Is asked before each transaction. */
export function setTransactionGuard(database: Database.Database, check: () => void): void {
  transactionGuards.set(database, check);
}

/** All that is done in it stands, or nothing. Within a transaction it is a part of that one. */
export function inTransaction<Result>(database: Database.Database, work: () => Result): Result {
  if (database.inTransaction) return work();
  transactionGuards.get(database)?.();
  database.exec("BEGIN IMMEDIATE");
  try {
    const result = work();
    database.exec("COMMIT");
    return result;
  } catch (fault) {
    // A full disk ends the transaction by itself: to take it back again would hide what was wrong.
    if (database.inTransaction) database.exec("ROLLBACK");
    throw fault;
  }
}

function migrate(database: Database.Database): void {
  const version = () =>
    (database.prepare("PRAGMA user_version").get() as { user_version: number }).user_version;
  if (version() > migrations.length)
    throw new OperatorError("accounts.db belongs to a newer version of the app. Start that one.");
  if (version() === migrations.length) return;
  inTransaction(database, () => {
    // A command may have been quicker meanwhile.
    for (const step of migrations.slice(version())) database.exec(step);
    database.exec(`PRAGMA user_version = ${migrations.length}`);
  });
}

/** Whether something in it can't be read any more. Reads it all, which takes a moment for thousands of learners. */
export function isDamaged(database: Database.Database): boolean {
  const { isOk } = database.prepare("SELECT quick_check = 'ok' AS isOk FROM pragma_quick_check(1)").get() as {
    isOk: number;
  };
  return isOk === 0;
}

/**
 * Tells a database from others, and from its own past: one that was put back from a backup gets a new name. Devices then
 * know that they may have more than it.
 */
export function databaseIdOf(database: Database.Database): number {
  return (database.prepare("PRAGMA application_id").get() as { application_id: number }).application_id;
}

function assignId(database: Database.Database): void {
  if (databaseIdOf(database) !== 0) return;
  inTransaction(database, () => {
    // A command may have been quicker meanwhile.
    if (databaseIdOf(database) === 0) database.exec(`PRAGMA application_id = ${randomInt(1, 2 ** 31)}`);
  });
  // The file itself says it from now on.
  database.exec("PRAGMA wal_checkpoint(TRUNCATE)");
}

/** Statements that were prepared keep the file open: without this the last changes would stand beside it only. */
export function closeDatabase(database: Database.Database): void {
  database.exec("PRAGMA wal_checkpoint(TRUNCATE)");
  database.close();
}
