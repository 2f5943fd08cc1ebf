import { randomInt } from "node:crypto";
import { chmodSync, closeSync, mkdirSync, openSync, readSync, rmSync } from "node:fs";
import { join } from "node:path";
import Database from "libsql";
import { OperatorError } from "../operator-errors.ts";
import { migrations } from "./database-migrations.ts";

export type { Database, Statement } from "libsql";

export const databaseFile = (dataDir: string) => join(dataDir, "accounts.db");

/**
 * Opens the database. Waits up to `patienceMs` if another program has locked the file. Commands for accounts use the
 * database while the server runs.
 */
export function openDatabase(dataDir: string, patienceMs = 5000): Database.Database {
  mkdirSync(dataDir, { recursive: true });
  const file = databaseFile(dataDir);
  // Only the server's own user may read the database. SQLite gives its other files the same permissions.
  const opened = openSync(file, "a+", 0o600);
  const isNewBackup = isBackupWithoutLog(opened);
  closeSync(opened);
  chmodSync(file, 0o600);
  // After a backup was put back, these files may still belong to the earlier database. SQLite would write their content
  // into the backup.
  if (isNewBackup) for (const ending of ["-wal", "-shm"]) rmSync(file + ending, { force: true });
  const database = new Database(file);
  database.exec(`PRAGMA busy_timeout = ${patienceMs}; PRAGMA foreign_keys = ON;`);
  assignId(database);
  // Each commit waits for the disk, because devices forget their updates as soon as the server has answered.
  database.exec("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;");
  migrate(database);
  return database;
}

const writeGuards = new WeakMap<Database.Database, () => void>();

/** Sets a check that runs before anything is written into the database file. */
export function setWriteGuard(database: Database.Database, check: () => void): void {
  writeGuards.set(database, check);
}

/**
 * Runs `work` in a transaction, and undoes its changes if it throws an error. If a transaction is already open,
 * `work` becomes a part of it.
 */
export function inTransaction<Result>(database: Database.Database, work: () => Result): Result {
  if (database.inTransaction) return work();
  writeGuards.get(database)?.();
  database.exec("BEGIN IMMEDIATE");
  try {
    const result = work();
    database.exec("COMMIT");
    return result;
  } catch (error) {
    // If the disk is full, SQLite has already rolled back. A second rollback would hide the original error.
    if (database.inTransaction) database.exec("ROLLBACK");
    throw error;
  }
}

function migrate(database: Database.Database): void {
  const version = () =>
    (database.prepare("PRAGMA user_version").get() as { user_version: number }).user_version;
  if (version() > migrations.length)
    throw new OperatorError("accounts.db belongs to a newer version of the app. Start that one.");
  if (version() === migrations.length) return;
  inTransaction(database, () => {
    // Reads the version again inside the transaction: another process may have migrated the database in the
    // meantime.
    for (const step of migrations.slice(version())) database.exec(step);
    database.exec(`PRAGMA user_version = ${migrations.length}`);
  });
}

/** Whether the database is damaged. Reads the whole file, which takes a moment with thousands of learners. */
export function isDatabaseDamaged(database: Database.Database): boolean {
  const { isOk } = database.prepare("SELECT quick_check = 'ok' AS isOk FROM pragma_quick_check(1)").get() as {
    isOk: number;
  };
  return isOk === 0;
}

/**
 * Returns the database's random id. A database that was restored from a backup gets a new one, so that
 * devices send their progress again.
 */
export function readIdOfDatabase(database: Database.Database): number {
  return (database.prepare("PRAGMA application_id").get() as { application_id: number }).application_id;
}

/** Runs before SQLite begins its log (WAL), so the id is in the main file at once. */
function assignId(database: Database.Database): void {
  if (readIdOfDatabase(database) !== 0) return;
  inTransaction(database, () => {
    if (readIdOfDatabase(database) === 0) database.exec(`PRAGMA application_id = ${randomInt(1, 2 ** 31)}`);
  });
}

function readHeader(opened: number): Buffer {
  const header = Buffer.alloc(100);
  readSync(opened, header, 0, header.length, 0);
  return header;
}

/** Returns the id from the main file itself, where SQLite stores it at byte 68. It is 0 in backups and new files. */
export const readIdInFile = (opened: number): number => readHeader(opened).readUInt32BE(68);

/**
 * True for a backup that wasn't opened yet. Byte 18 is 1 in a file without a log (WAL), and 2 in one with a log, which may
 * have the only copy of the newest progress.
 */
const isBackupWithoutLog = (opened: number) => readIdInFile(opened) === 0 && readHeader(opened)[18] === 1;

/**
 * Closes the database. First writes all changes into its main file, which SQLite doesn't do by itself while prepared
 * statements are in memory.
 */
export function closeDatabase(database: Database.Database): void {
  writeGuards.get(database)?.();
  database.exec("PRAGMA wal_checkpoint(TRUNCATE)");
  database.close();
}
