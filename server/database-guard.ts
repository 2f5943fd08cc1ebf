import { existsSync, fstatSync, openSync, readSync, statSync } from "node:fs";
import { join } from "node:path";
import Database from "libsql";
import { databaseFile, databaseIdOf, isDamaged, setTransactionGuard } from "./database.ts";

// Warns about mistakes with the database that would cost learners their progress, such as a second server or a file
// that was replaced.

/**
 * Checks the database of a running server, and stops the server if the file is replaced. Returns a function that ends
 * the checks.
 */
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
    // A normal exit would close the old database, which writes into the new file.
    process.kill(process.pid, "SIGKILL");
  });
  return () => lock.close();
}

/** Locks the folder, and warns if another server has locked it. The lock ends with the process, even after a crash. */
function lockFor(dataDir: string): Database.Database {
  const lock = new Database(join(dataDir, "server.lock"));
  try {
    lock.exec("PRAGMA busy_timeout = 0; PRAGMA journal_mode = MEMORY; BEGIN EXCLUSIVE");
  } catch {
    console.error(`Another server runs with the accounts in ${dataDir}. End one of them.`);
  }
  return lock;
}

/** Offset of the bytes in the database file that contain the id from `databaseIdOf`. */
const databaseIdOffset = 68;

/** Returns a function that tells whether the database's files are still the ones that were opened. */
function replacementCheck(database: Database.Database, dataDir: string): () => boolean {
  const file = databaseFile(dataDir);
  // These files stay open until the process ends: closing one would release the database's own locks.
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
  // The id of a new database may be written into the file later, if a command is still reading it.
  const names = [idInFile(), databaseIdOf(database)];
  return () => isSameFile(own!) && others.every(isSameFile) && names.includes(idInFile());
}
