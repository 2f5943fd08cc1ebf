import { createHmac, randomBytes } from "node:crypto";
import { wireEnding } from "../app/account/password.ts";
import { type Account, type Accounts, emailKey } from "./accounts.ts";
import { TryLimit } from "./limits.ts";
import { hashSecret, isSecret } from "./secrets.ts";

export class TooManyTries extends Error {}

/** Knows who is asking. Works on one request of an account at a time, so that guesses can't overtake the count. */
export class Doorkeeper {
  /** Per account and place of asking; and per account, for guesses from many places. */
  private readonly guessesFromHere = new TryLimit(10, 15);
  private readonly guesses = new TryLimit(100, 15);
  private readonly resetRequests = new TryLimit(5, 60);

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
    const isRight = await this.guess(emailKey(email), from, hash, scrambled, () =>
      this.isPassword(account, hash, scrambled),
    );
    return isRight ? account : null;
  }

  /**
   * Whether a mailed reset code is right. Codes are guessed at like passwords, but counted apart: who needs one
   * has often tried many passwords, and is to get in with the new one.
   */
  async isResetCode(account: Account, code: string, from: string): Promise<boolean> {
    const who = emailKey(account.email);
    const mailed = this.accounts.resetCode(account);
    const hash = mailed && mailed.expires > Date.now() ? mailed.codeHash : await this.nobodysHash;
    const isRight = await this.guess(`code for ${who}`, from, hash, code, () => isSecret(code, hash));
    if (isRight) {
      this.guesses.forget(who);
      this.guessesFromHere.forget(placeOf(who, from));
    }
    return isRight;
  }

  /** Spares a mailbox a flood of reset codes. */
  countResetRequest(account: Account): void {
    const who = emailKey(account.email);
    if (this.resetRequests.isReached(who)) throw new TooManyTries();
    this.resetRequests.count(who, randomBytes(8).toString("hex"));
  }

  private async guess(
    who: string,
    from: string,
    hash: string,
    secret: string,
    isRight: () => Promise<boolean>,
  ): Promise<boolean> {
    const here = placeOf(who, from);
    if (this.guessesFromHere.isReached(here) || this.guesses.isReached(who)) throw new TooManyTries();
    const attempt = this.fingerprint(hash, secret);
    // A device with an old password sends it dozens of times.
    if (this.guessesFromHere.hasSeen(here, attempt)) return false;
    if (await isRight()) return true;
    this.guessesFromHere.count(here, attempt);
    this.guesses.count(who, attempt);
    return false;
  }

  private async isPassword(account: Account | null, hash: string, scrambled: string): Promise<boolean> {
    const fingerprint = this.fingerprint(hash, scrambled);
    if (account && this.letIn.get(account.id) === fingerprint) return true;
    const isRight = (await isSecret(scrambled, hash)) && account !== null;
    if (isRight) this.letIn.set(account.id, fingerprint);
    return isRight;
  }

  /** Bound to the kept hash: a changed password makes every earlier fingerprint worthless. */
  private fingerprint(hash: string, secret: string): string {
    return createHmac("sha256", this.fingerprintKey).update(`${hash} ${secret}`).digest("hex");
  }
}

const placeOf = (who: string, from: string) => `${who} from ${from}`;

/** Runs the work for one name in the order in which it was asked for. */
export class Queues {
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
