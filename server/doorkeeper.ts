import { createHmac, randomBytes } from "node:crypto";
import { setTimeout as pause } from "node:timers/promises";
import { wireEnding } from "../app/account/password.ts";
import { type Account, type Accounts, emailKey } from "./accounts.ts";
import { TryLimit } from "./limits.ts";
import { Queues } from "./queues.ts";
import { hashSecret, isSecret } from "./secrets.ts";

export class TooManyTries extends Error {}

/** As many in a quarter of an hour as an address has at once. */
const betweenGuessesMs = 3000;
/** Devices wait about so long for an answer. */
const longestWaitMs = 6000;

/** Knows who is asking. */
export class Doorkeeper {
  private readonly devices = new Queues();
  private readonly strangersByAddress = new Queues();
  private readonly strangersByAccount = new Queues();
  private strangersSeen = 0;
  /** For one account from one address; from an address where its learner has logged in before; from all others. */
  private readonly fromStrangeAddress = new TryLimit(10, 15);
  private readonly fromKnownAddress = new TryLimit(100, 15);
  private readonly fromAllStrange = new TryLimit(100, 15);
  /**
   * For all accounts from one address. A whole school may share it: beyond this nobody is refused for the guesses of
   * others, but after each wrong one the next has to wait.
   */
  private readonly fromAddress = new TryLimit(300, 15);
  private readonly nextGuess = new Map<string, number>();
  private readonly resetRequests = new TryLimit(5, 15);
  private readonly resetRequestsFromAddress = new TryLimit(50, 15);
  private readonly messagesFromAddress = new TryLimit(50, 15);
  /** Some have thousands of addresses, and messages need no login. */
  private readonly messages = new TryLimit(500, 15);

  /** Hashing a password takes long on purpose; a device that was let in once is known again without it. */
  private readonly letIn = new Map<number, string>();
  private readonly fingerprintKey = randomBytes(32);
  private readonly nobodysHash = hashSecret(randomBytes(16).toString("hex"));

  constructor(private readonly accounts: Accounts) {}

  /**
   * Does what is asked for an account from one address in the order in which it arrived. Who asks for the same account
   * from elsewhere, perhaps with a wrong password, holds nobody up.
   */
  inOrder<Result>(email: string, from: string, work: () => Promise<Result>): Promise<Result> {
    return this.devices.run(`${emailKey(email)} ${from}`, work);
  }

  /** The account whose e-mail and password (as on the wire) these are; null when they are wrong. */
  async identify(email: string, password: string, from: string): Promise<Account | null> {
    const account = this.accounts.find(email);
    const ending = wireEnding(email);
    const scrambled = password.endsWith(ending) ? password.slice(0, password.length - ending.length) : "";
    const hash = account?.passwordHash ?? (await this.nobodysHash);
    const isRight = await this.guess(emailKey(email), account, from, `${hash} ${scrambled}`, () =>
      this.isPassword(account, hash, scrambled),
    );
    // It may have had to wait, and the password have changed meanwhile.
    if (!isRight || !account || this.accounts.byId(account.id)?.passwordHash !== hash) return null;
    try {
      this.accounts.noteAddress(account, from);
    } catch (fault) {
      // On a full disk learners can still read what they have.
      console.error(`An address was not noted: ${(fault as Error).message}`);
    }
    return account;
  }

  /**
   * Whether a mailed reset code is right. Codes are guessed at like passwords, but counted apart: who needs one
   * has often tried many passwords, and is to get in with the new one.
   */
  async isResetCode(email: string, account: Account | null, code: string, from: string): Promise<boolean> {
    const who = emailKey(email);
    // Guesses for an e-mail that nobody has count as well: else their answers would tell who has an account.
    const mailed = account ? this.accounts.resetCodes(account) : [];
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

  /**
   * Spares a mailbox a flood of reset codes, and the answer "not found" being asked for whole lists of e-mails. Who
   * asks from elsewhere has a count of their own.
   */
  countResetRequest(email: string, from: string): void {
    countEach([
      [this.resetRequests, `${emailKey(email)} ${from}`],
      [this.resetRequestsFromAddress, from],
    ]);
  }

  countMessage(from: string): void {
    countEach([
      [this.messagesFromAddress, from],
      [this.messages, "all"],
    ]);
  }

  private guess(
    who: string,
    account: Account | null,
    from: string,
    secret: string,
    isRight: () => Promise<boolean>,
  ): Promise<boolean> {
    const here = `${who} ${from}`;
    if (account && this.accounts.knowsAddress(account, from))
      return this.guessWithin([[this.fromKnownAddress, here]], who, secret, isRight);
    const limits: Limited[] = [
      [this.fromStrangeAddress, here],
      [this.fromAllStrange, who],
    ];
    const asked = performance.now();
    // One at a time for an account and two for an address, so that guesses can't overtake the count; and so that no
    // learner who logs in waits for a thousand guesses of somebody else.
    const lane = this.fromAddress.isReached(from) ? 0 : this.strangersSeen++ % 2;
    return this.strangersByAddress.run(`${from} ${lane}`, async () => {
      if (this.fromAddress.isReached(from)) await this.waitForTurn(from, asked);
      return this.strangersByAccount.run(who, () =>
        this.guessWithin(limits, who, secret, isRight, () => this.noteWrong(from)),
      );
    });
  }

  /** Whoever asked too long ago has given up: they don't keep others waiting. */
  private async waitForTurn(from: string, asked: number): Promise<void> {
    const turn = Math.max(performance.now(), this.nextGuess.get(from) ?? 0);
    if (turn - asked > longestWaitMs) throw new TooManyTries();
    await pause(turn - performance.now());
  }

  private noteWrong(from: string): void {
    this.fromAddress.count(from);
    if (this.fromAddress.isReached(from)) this.nextGuess.set(from, performance.now() + betweenGuessesMs);
  }

  /** The first limit is the one for this account from this address. */
  private async guessWithin(
    limits: Limited[],
    who: string,
    secret: string,
    isRight: () => Promise<boolean>,
    onWrong = () => {},
  ): Promise<boolean> {
    if (limits.some(([limit, name]) => limit.isReached(name))) throw new TooManyTries();
    const attempt = this.fingerprint(`${who} ${secret}`);
    // A device with an old password sends it dozens of times.
    const [[limitHere, here]] = limits as [Limited];
    if (limitHere.hasSeen(here, attempt)) return false;
    if (await isRight()) return true;
    for (const [limit, name] of limits) limit.count(name, attempt);
    onWrong();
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
  for (const [limit, name] of limits) limit.count(name);
}
