import { existsSync, fstatSync, openSync, readSync, statSync } from "node:fs";
import { join } from "node:path";
import Database from "libsql";
import { databaseFile, databaseIdOf, isDamaged, setTransactionGuard } from "./database.ts";

// Operators copy files and start servers while another one runs. Whatever would cost learners something is said in a line.

/** Looks after the database of a running server; returns what ends that. */
export function guardDatabase(database: Database.Database, dataDir: string): () => void {
  if (isDamaged(database))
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
    // To close the old file properly would write into the new one.
    process.kill(process.pid, "SIGKILL");
  });
  return () => lock.close();
}

/** It is open as long as the server runs, however that ends. */
function lockFor(dataDir: string): Database.Database {
  const lock = new Database(join(dataDir, "server.lock"));
  try {
    lock.exec("PRAGMA busy_timeout = 0; PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE");
  } catch {
    console.error(`Another server runs with the accounts in ${dataDir}. End one of them.`);
  }
  return lock;
}

/** Where a database file holds the name that `nameOf` reads. */
const databaseIdOffset = 68;

/** Tells whether the files of an open database are still those that stand there. */
function replacementCheck(database: Database.Database, dataDir: string): () => boolean {
  const file = databaseFile(dataDir);
  // Open until the server ends: to close one would give up the locks of the database itself.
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
  // The file may get the name of a new database later, when no command reads it any more.
  const names = [idInFile(), databaseIdOf(database)];
  return () => isSameFile(own!) && others.every(isSameFile) && names.includes(idInFile());
}
