import { createHmac, randomBytes } from "node:crypto";
import { wireEnding } from "../app/account/password.ts";
import { type Account, type Accounts, emailKey } from "./accounts.ts";
import { TryLimit } from "./limits.ts";
import { hashSecret, isSecret } from "./secrets.ts";

export class TooManyTries extends Error {}

/** Knows who is asking. Works on one request of an account at a time, so that guesses can't overtake the count. */
export class Doorkeeper {
  /** What one account asks for is done in the order in which it arrived. */
  readonly queues = new Queues();
  /** For one account from one address; from an address where its learner has logged in before; from all others. */
  private readonly fromStrangeAddress = new TryLimit(10, 15);
  private readonly fromKnownAddress = new TryLimit(100, 15);
  private readonly fromAllStrange = new TryLimit(100, 15);
  /** For all accounts from one address, which a whole school may share. */
  private readonly fromAddress = new TryLimit(300, 15);
  private readonly resetRequests = new TryLimit(5, 15);
  private readonly resetRequestsFromAddress = new TryLimit(50, 15);
  private readonly messagesFromAddress = new TryLimit(50, 15);

  /** Hashing a password takes long on purpose; a device that was let in once is known again without it. */
  private readonly letIn = new Map<number, string>();
  private readonly fingerprintKey = randomBytes(32);
  private readonly nobodysHash = hashSecret(randomBytes(16).toString("hex"));

  constructor(private readonly accounts: Accounts) {}

  /** The account whose e-mail and password (as on the wire) these are; null when they are wrong. */
  async identify(email: string, password: string, from: string): Promise<Account | null> {
    const account = this.accounts.find(email);
    const ending = wireEnding(email);
    const scrambled = password.endsWith(ending) ? password.slice(0, password.length - ending.length) : "";
    const hash = account?.passwordHash ?? (await this.nobodysHash);
    const isRight = await this.guess(emailKey(email), account, from, `${hash} ${scrambled}`, () =>
      this.isPassword(account, hash, scrambled),
    );
    if (!isRight || !account) return null;
    this.accounts.noteAddress(account, from);
    return account;
  }

  /**
   * Whether a mailed reset code is right. Codes are guessed at like passwords, but counted apart: who needs one
   * has often tried many passwords, and is to get in with the new one.
   */
  async isResetCode(account: Account, code: string, from: string): Promise<boolean> {
    const who = emailKey(account.email);
    const mailed = this.accounts.resetCodes(account);
    const isRight = await this.guess(`code for ${who}`, account, from, code, async () => {
      for (const hash of mailed) if (await isSecret(code, hash)) return true;
      return false;
    });
    if (isRight) {
      this.fromAllStrange.forget(who);
      for (const limit of [this.fromStrangeAddress, this.fromKnownAddress]) limit.forget(`${who} ${from}`);
    }
    return isRight;
  }

  /** Spares a mailbox a flood of reset codes. Who asks from elsewhere has a count of their own. */
  countResetRequest(account: Account, from: string): void {
    countEach([
      [this.resetRequests, `${emailKey(account.email)} ${from}`],
      [this.resetRequestsFromAddress, from],
    ]);
  }

  countMessage(from: string): void {
    countEach([[this.messagesFromAddress, from]]);
  }

  private async guess(
    who: string,
    account: Account | null,
    from: string,
    secret: string,
    isRight: () => Promise<boolean>,
  ): Promise<boolean> {
    const here = `${who} ${from}`;
    const isKnownHere = account !== null && this.accounts.knowsAddress(account, from);
    const limits: Limited[] = isKnownHere
      ? [[this.fromKnownAddress, here]]
      : [
          [this.fromStrangeAddress, here],
          [this.fromAllStrange, who],
          [this.fromAddress, from],
        ];
    if (limits.some(([limit, name]) => limit.isReached(name))) throw new TooManyTries();
    const attempt = this.fingerprint(`${who} ${secret}`);
    // A device with an old password sends it dozens of times.
    const [[limitHere]] = limits as [Limited];
    if (limitHere.hasSeen(here, attempt)) return false;
    if (await isRight()) return true;
    for (const [limit, name] of limits) limit.count(name, attempt);
    return false;
  }

  private async isPassword(account: Account | null, hash: string, scrambled: string): Promise<boolean> {
    // Bound to the kept hash: a changed password makes every earlier fingerprint worthless.
    const fingerprint = this.fingerprint(`${hash} ${scrambled}`);
    if (account && this.letIn.get(account.id) === fingerprint) return true;
    const isRight = (await isSecret(scrambled, hash)) && account !== null;
    if (isRight) this.letIn.set(account.id, fingerprint);
    return isRight;
  }

  private fingerprint(text: string): string {
    return createHmac("sha256", this.fingerprintKey).update(text).digest("hex");
  }
}

type Limited = [limit: TryLimit, name: string];

function countEach(limits: readonly Limited[]): void {
  if (limits.some(([limit, name]) => limit.isReached(name))) throw new TooManyTries();
  for (const [limit, name] of limits) limit.count(name, randomBytes(8).toString("hex"));
}

/** Runs the work for one name in the order in which it was asked for. */
class Queues {
  private readonly last = new Map<string, Promise<unknown>>();

  run<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
    const before = this.last.get(name) ?? Promise.resolve();
    const result = before.then(work, work);
    this.last.set(name, result);
    const done = () => {
      if (this.last.get(name) === result) this.last.delete(name);
    };
    result.then(done, done);
    return result;
  }
}
