import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type Account, Accounts } from "../../../server/accounts.ts";
import { openDatabase } from "../../../server/database.ts";
import { config } from "../../config.ts";
import type { Reply } from "../../platform/requests.ts";
import { sharedField } from "../../progress/account-fields.ts";
import { scramblePassword, wirePassword } from "../password.ts";

export const learner = { email: "ana@example.org", name: "Ana", password: "secreto1" };

/** The account server's own record keeping, without the network and the slow hashing of passwords. */
export class SimulatedServer {
  isUp = true;
  private constructor(
    private readonly accounts: Accounts,
    private readonly account: Account,
    /** Removes the database. */
    readonly remove: () => void,
  ) {}

  static async start(): Promise<SimulatedServer> {
    const folder = mkdtempSync(join(tmpdir(), "two-devices-"));
    const database = openDatabase(folder);
    database.exec("PRAGMA synchronous = OFF");
    const accounts = new Accounts(database);
    return new SimulatedServer(accounts, await accounts.add(learner), () => {
      database.close();
      rmSync(folder, { recursive: true });
    });
  }

  record(): string[] {
    return this.accounts.record(this.account, "Spanish");
  }

  field(name: string): string {
    return this.record()[sharedField(name)!.at]!;
  }

  answer(endpoint: string, { email, password, fieldToUpdate, infoToUpdate }: Record<string, string>): Reply {
    const isProbe = email === config.probeEmail;
    const isRight = isProbe || password === wirePassword(scramblePassword(learner.password), learner.email);
    if (endpoint === "getContent") return answered(isRight ? this.record().join() : "false");
    if (!isRight) return { ...answered("false"), status: 403 };
    const isTaken = this.accounts.update(this.account, "Spanish", fieldToUpdate!, infoToUpdate!);
    return isTaken ? answered("true") : { ...answered("false"), status: 403 };
  }
}

function answered(text: string) {
  return { kind: "answered" as const, status: 200, text };
}
