import { existsSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { basename, join, relative, resolve } from "node:path";
import { fileURLToPath } from "node:url";
import Database from "libsql";
import { databaseFile, isDatabaseDamaged, openDatabase } from "../accounts/database.ts";
import { OperatorError } from "../operator-errors.ts";

const app = fileURLToPath(new URL("../..", import.meta.url));

const isIn = (folder: string, file: string) => !relative(resolve(folder), file).startsWith("..");

/**
 * Returns the full path for a backup. Throws an error if the installation of a new version may delete the file: in
 * the app's folder, only the data folder is safe.
 */
export function safeBackupPath(file: string, dataDir: string): string {
  const place = resolve(file);
  if (isIn(app, place) && !isIn(dataDir, place))
    throw new OperatorError(
      `${place} is in the app's folder, where a new version may delete it. Use ${join(resolve(dataDir), basename(file))} instead.`,
    );
  return place;
}

/**
 * Copies the database into a file, also while the server uses it. A plain copy of the database file could contain
 * half a transaction.
 */
export function backUpDatabase(dataDir: string, file: string): void {
  if (!existsSync(databaseFile(dataDir))) throw new OperatorError(`There are no accounts in ${dataDir}.`);
  if (existsSync(file)) throw new OperatorError(`${file} is there already.`);
  // Two commands may write the same backup at once, for example a nightly one and somebody's own.
  const unfinished = `${file}.${process.pid}.unfinished`;
  try {
    writeFileSync(unfinished, "", { mode: 0o600 });
  } catch (error) {
    throw new OperatorError(`No backup can be written there: ${(error as Error).message}`);
  }
  const database = openDatabase(dataDir);
  try {
    if (isDatabaseDamaged(database))
      throw new OperatorError(
        'accounts.db is damaged, and so would be its backup. Keep the earlier ones: README.md says under "Accounts" how to go back to one.',
      );
    database.prepare("VACUUM INTO ?").run(unfinished);
    clearDatabaseId(unfinished);
    renameSync(unfinished, file);
  } finally {
    database.close();
    rmSync(unfinished, { force: true });
  }
}

/**
 * Removes the database's id from the backup. A server that starts with the backup creates a new id, and then
 * devices send all their progress again.
 */
function clearDatabaseId(file: string): void {
  const backup = new Database(file);
  backup.exec("PRAGMA application_id = 0");
  backup.close();
}
