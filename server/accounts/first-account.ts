import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { scramblePassword } from "../../app/account/password-scrambling.ts";
import { type Accounts, generatePassword } from "./accounts.ts";
import { databaseFile } from "./database.ts";
import { matchesHash } from "./secret-hashes.ts";

/**
 * Returns the login of the first account, and creates it if the database is empty. Returns null if the operator manages
 * the accounts: then the first one was removed, or another one owns a group.
 */
export async function findOrCreateFirstAccount(
  accounts: Accounts,
  dataDir: string,
): Promise<{ email: string; password: string } | null> {
  const file = join(dataDir, "first-account.txt");
  const email = "learner@example.org";
  const known = accounts.find(email);
  if (known) {
    if (accounts.hasOtherGroupOwner(known)) return null;
    const password = readStoredPassword(file);
    const isCurrent =
      password !== null && (await matchesHash(scramblePassword(password), known.passwordHash));
    return { email: known.email, password: isCurrent ? password : "(the password you chose)" };
  }
  if (!accounts.isEmpty()) return null;
  const password = generatePassword();
  writeFileSync(file, password, { mode: 0o600 });
  await accounts.add({ email, name: "Robin Taylor", password });
  return { email, password };
}

/**
 * Warns if the database has no accounts. DATA_DIR may then name the wrong folder, for example one that was not
 * mounted, and no learner can log in.
 */
export function warnIfNoAccounts(accounts: Accounts, dataDir: string): void {
  if (accounts.isEmpty())
    console.error(
      `${databaseFile(dataDir)} is a new database. If learners had accounts before, stop the server, and set DATA_DIR to their folder.`,
    );
}

function readStoredPassword(file: string): string | null {
  try {
    return readFileSync(file, "utf8").trim();
  } catch {
    return null;
  }
}
