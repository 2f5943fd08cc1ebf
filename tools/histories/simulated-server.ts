/*
 * Answers the app's requests from a real account database in a temporary folder. `start` creates
 * the folder and adds the learners, without whom no request can be answered. Each request is
 * checked against the learner's password, and then reads the record or updates one field of it.
 * The database can be backed up, replaced by its backup, or emptied between runs, until `end`
 * deletes the folder.
 */
import { existsSync, mkdtempSync, renameSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { typedPasswordForRequest } from "../../app/account/password-scrambling.ts";
import { config } from "../../app/config.ts";
import type { Reply } from "../../app/platform/requests.ts";
import { type Account, Accounts } from "../../server/accounts/accounts.ts";
import { closeDatabase, type Database, databaseFile, openDatabase } from "../../server/accounts/database.ts";
import { parseUpdateId } from "../../server/app-requests/account-endpoints.ts";
import { backUpDatabase } from "../../server/commands/backup.ts";

export interface SimulatedLearner {
  email: string;
  name: string;
  password: string;
}

export const simulatedLearners: readonly SimulatedLearner[] = [
  { email: "ana@example.org", name: "Ana", password: "secreto1" },
  { email: "tom@example.org", name: "Tom", password: "secreto2" },
];

/** Uses the real storage of the account server, but no network and no slow hashing of passwords. */
export class SimulatedServer {
  isUp = true;
  /**
   * The fields are set in this order: the backup's path and the database need the folder, and the
   * accounts need the database.
   */
  private readonly folder = mkdtempSync(join(tmpdir(), "histories-"));
  private readonly backup = join(this.folder, "backup.db");
  private database = this.open();
  private accounts = new Accounts(this.database);

  static async start(): Promise<SimulatedServer> {
    const server = new SimulatedServer();
    for (const person of simulatedLearners) await server.accounts.add(person);
    return server;
  }

  private open(): Database {
    const database = openDatabase(this.folder);
    // SQLite then doesn't wait for the disk, which only matters if the machine itself fails. The
    // setting holds for one connection, so each opening repeats it.
    database.exec("PRAGMA synchronous = OFF");
    return database;
  }

  backUp(): void {
    rmSync(this.backup, { force: true });
    backUpDatabase(this.folder, this.backup);
  }

  restoreBackup(): boolean {
    if (!existsSync(this.backup)) return false;
    // Closed first, so that no connection is still using the file that gets replaced.
    closeDatabase(this.database);
    // Moves the backup, which uses it up: a second call returns false until `backUp` has run
    // again.
    renameSync(this.backup, databaseFile(this.folder));
    this.database = this.open();
    // The former object still refers to the closed database.
    this.accounts = new Accounts(this.database);
    return true;
  }

  reset(): void {
    this.isUp = true;
    rmSync(this.backup, { force: true });
    // Keeps the accounts, so a new run needn't add the learners again. The backup is gone too, or
    // a restore could bring back records of the run before.
    this.database.exec("DELETE FROM record_field; DELETE FROM last_turn;");
  }

  end(): void {
    this.database.close();
    rmSync(this.folder, { recursive: true });
  }

  private accountOf({ email }: SimulatedLearner): Account {
    return this.accounts.find(email)!;
  }

  record(person: SimulatedLearner): string[] {
    return this.accounts.record(this.accountOf(person), "Spanish");
  }

  answer(endpoint: string, form: Record<string, string>): Reply {
    const { email, password } = form;
    // This address gets a fixed text of 600 characters, whatever the password.
    if (email === config.probeEmail) return answered("x".repeat(600));
    // Other addresses must belong to one of the simulated learners.
    const person = simulatedLearners.find((one) => one.email === email)!;
    const isRight = password === typedPasswordForRequest(person.password, person.email);
    // A wrong password counts as a successful reply with the text "false" here, but gets status
    // 403 at the other endpoints.
    if (endpoint === "getContent") return answered(isRight ? this.record(person).join() : "false");
    if (!isRight) return { ...answered("false"), status: 403 };
    const sent = { value: form.infoToUpdate!, mergeBase: form.infoInCommon, recordId: form.database };
    const updateId = parseUpdateId(form.turn ?? "", form.earlierTurns);
    const outcome = this.accounts.update(
      this.accountOf(person),
      "Spanish",
      form.fieldToUpdate!,
      sent,
      updateId,
    );
    // Only "stored" is translated. Other outcomes reach the app word for word.
    return answered(outcome === "stored" ? "true" : outcome);
  }
}

function answered(text: string) {
  return { kind: "answered" as const, status: 200, text };
}
