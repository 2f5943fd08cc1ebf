// Detects mistakes with the database that would cost learners their progress, such as a second server or a file that
// was replaced.

import { existsSync, fstatSync, openSync, readSync, statSync } from "node:fs";
import { join } from "node:path";
import Database from "libsql";
import { databaseFile, databaseIdOf, isDatabaseDamaged, setTransactionGuard } from "./database.ts";

/**
 * Checks the database of a running server, and stops the server if the file is replaced. Returns a function that ends
 * the checks.
 */
export function guardDatabase(database: Database.Database, dataDir: string): () => void {
  if (isDatabaseDamaged(database))
    console.error(
      'accounts.db is damaged: some learners can\'t log in. README.md says under "Accounts" how to go back to a backup.',
    );
  const lock = lockFor(dataDir);
  const isUnreplaced = replacementCheck(database, dataDir);
  setTransactionGuard(database, () => {
    if (isUnreplaced()) return;
    console.error(
      "accounts.db was replaced while the server ran. It ends now: what it answers would be lost. Start it again.",
    );
    // Kills this process. A normal exit would close the old database, which writes into the new file.
    process.kill(process.pid, "SIGKILL");
  });
  return () => lock.close();
}

/**
 * Locks the data folder, and warns if another server has locked it. The lock ends with the process, even after a crash.
 */
function lockFor(dataDir: string): Database.Database {
  const lock = new Database(join(dataDir, "server.lock"));
  try {
    lock.exec("PRAGMA busy_timeout = 0; PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE");
  } catch {
    console.error(`Another server runs with the accounts in ${dataDir}. End one of them.`);
  }
  return lock;
}

/** Position of the database's id in the file, in bytes. `databaseIdOf` returns the same id from the open database. */
const databaseIdOffset = 68;

/** Returns a function that checks whether the database's files are still the ones that were opened. */
function replacementCheck(database: Database.Database, dataDir: string): () => boolean {
  const file = databaseFile(dataDir);
  // Opens the files for the comparison and never closes them: closing one would release the database's own locks.
  const [own, ...others] = [file, `${file}-wal`]
    .filter((path) => existsSync(path))
    .map((path) => ({ path, opened: openSync(path, "r") }));
  const isSameFile = ({ path, opened }: { path: string; opened: number }) =>
    statSync(path, { throwIfNoEntry: false })?.ino === fstatSync(opened).ino;
  const idInFile = () => {
    const bytes = Buffer.alloc(4);
    readSync(own!.opened, bytes, 0, 4, databaseIdOffset);
    return bytes.readUInt32BE();
  };
  // Accepts both the id in the file and the one in the open database. A new id may be written into the file later.
  const names = [idInFile(), databaseIdOf(database)];
  return () => isSameFile(own!) && others.every(isSameFile) && names.includes(idInFile());
}
