// Detects mistakes that would cost learners their progress: a second server, or a database file that was
// replaced.

import { existsSync, fstatSync, openSync, statSync } from "node:fs";
import { join } from "node:path";
import Database from "libsql";
import {
  databaseFile,
  isDatabaseDamaged,
  readIdInFile,
  readIdOfDatabase,
  setWriteGuard,
} from "./database.ts";

export function guardDatabaseFile(database: Database.Database, dataDir: string): () => void {
  if (isDatabaseDamaged(database))
    console.error(
      'accounts.db is damaged: some learners can\'t log in. README.md says under "Accounts" how to go back to a backup.',
    );
  const lock = lockFor(dataDir);
  const isSameDatabase = identityCheck(database, dataDir);
  setWriteGuard(database, () => {
    if (isSameDatabase()) return;
    console.error(
      "accounts.db was replaced while the server was running. The server stops now, because it would lose new progress. Start it again.",
    );
    // Ends the server without closing the database. Closing the old database would write into the new file.
    process.kill(process.pid, "SIGKILL");
  });
  return () => lock.close();
}

/** Warns if another server uses the folder. The lock ends with the process, even after a crash. */
function lockFor(dataDir: string): Database.Database {
  const lock = new Database(join(dataDir, "server.lock"));
  try {
    lock.exec("PRAGMA busy_timeout = 0; PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE");
  } catch {
    console.error(`Another server runs with the accounts in ${dataDir}. End one of them.`);
  }
  return lock;
}

/**
 * Returns a check that fails after `accounts.db` was replaced by another file, or a backup was copied into it. Then
 * it has another id.
 */
function identityCheck(database: Database.Database, dataDir: string): () => boolean {
  const mainFile = databaseFile(dataDir);
  // Keeps the files open: if this process closed them, the system would also release SQLite's locks on them.
  const files = [mainFile, `${mainFile}-wal`]
    .filter((path) => existsSync(path))
    .map((path) => ({ path, opened: openSync(path, "r") }));
  const isInPlace = ({ path, opened }: { path: string; opened: number }) =>
    statSync(path, { throwIfNoEntry: false })?.ino === fstatSync(opened).ino;
  const idInFile = () => readIdInFile(files[0]!.opened);
  // Both are valid: earlier versions wrote the id into SQLite's log, from which it may not have reached the file yet.
  const validIds = [idInFile(), readIdOfDatabase(database)];
  return () => files.every(isInPlace) && validIds.includes(idInFile());
}
