import { createHmac, randomBytes } from "node:crypto";
import type { FastifyReply } from "fastify";
import { emailKey } from "../app/account/email-key.ts";
import { wireEnding } from "../app/account/password.ts";
import type { Account, Accounts } from "./accounts.ts";
import { DeviceTokens } from "./device-tokens.ts";
import type { Turn } from "./fair-queue.ts";
import { senderOf, TooManyTries, TryLimit } from "./rate-limits.ts";
import { Queues } from "./request-queues.ts";
import { hashSecret, isSecret } from "./secret-hashes.ts";

/** Left for each account to a network from which too many accounts were guessed at. */
const fewGuesses = 3;

/** Checks passwords and reset codes, and limits how often anybody can guess at them. */
export class Doorkeeper {
  private readonly rows = new Queues();
  /** For one account from one device or network. */
  private readonly guesses = new TryLimit(20, 15);
  /** For one account from all networks where it has never logged in. */
  private readonly strangersGuesses = new TryLimit(100, 15);
  /** For all accounts from one network. A whole school may share it: beyond this there are `fewGuesses` for each. */
  private readonly networksGuesses = new TryLimit(300, 15);
  private readonly resetRequests = new TryLimit(5, 15);
  private readonly networksResetRequests = new TryLimit(50, 15);
  private readonly messages = new TryLimit(50, 15);
  /** Some have thousands of networks, and messages need no login. */
  private readonly strangersMessages = new TryLimit(500, 15);

  /** The last right password of each account is known again without a hash. */
  private readonly rightPasswords = new Map<number, string>();
  private readonly fingerprintKey = randomBytes(32);
  private readonly nobodysHash = hashSecret(randomBytes(16).toString("hex"));
  private readonly devices: DeviceTokens;

  constructor(private readonly accounts: Accounts) {
    this.devices = new DeviceTokens(accounts.deviceKey());
  }

  /** The account whose e-mail and password (as on the wire) these are; null when they are wrong. */
  async identify(email: string, password: string, reply: FastifyReply): Promise<Account | null> {
    const account = this.accounts.find(email);
    const ending = wireEnding(email);
    const scrambled = password.endsWith(ending) ? password.slice(0, password.length - ending.length) : "";
    const hash = account?.passwordHash ?? (await this.nobodysHash);
    // Bound to the kept hash: a changed password makes every earlier fingerprint worthless.
    const fingerprint = this.fingerprint(`${hash} ${scrambled}`);
    const isRight = await this.guess(
      this.keyOf(email, account),
      account,
      reply,
      fingerprint,
      async (turn) => {
        if (account && this.rightPasswords.get(account.id) === fingerprint) return true;
        return isSecret(scrambled, hash, turn);
      },
    );
    // It may have had to wait, and the password have changed meanwhile.
    if (!isRight || !account || this.accounts.byId(account.id)?.passwordHash !== hash) return null;
    this.rightPasswords.set(account.id, fingerprint);
    this.devices.remember(reply, account.id);
    try {
      this.accounts.noteAddress(account, senderOf(reply.request));
    } catch (fault) {
      // On a full disk learners can still read what they have.
      console.error(`An address was not noted: ${(fault as Error).message}`);
    }
    return account;
  }

  /** Does what is asked for an account in the order in which it arrived. */
  inOrder<Result>({ id }: Account, reply: FastifyReply, work: () => Promise<Result>): Promise<Result> {
    return this.rows.run(`account ${id}`, reply, work);
  }

  /**
   * Whether a mailed reset code is right. It can be used once. Codes are guessed at like passwords, but counted apart:
   * who needs one has often tried many passwords, and is to get in with the new one.
   */
  async isResetCode(
    email: string,
    account: Account | null,
    code: string,
    reply: FastifyReply,
  ): Promise<boolean> {
    const who = this.keyOf(email, account);
    // Guesses for an e-mail that nobody has count and take time as well: else they would tell who has an account.
    const codes = account ? this.accounts.resetCodes(account) : [];
    const mailed = codes.length > 0 ? codes : [await this.nobodysHash];
    const isRight = await this.guess(
      `code for ${who}`,
      account,
      reply,
      this.fingerprint(code),
      async (turn) => {
        for (const hash of mailed)
          if (await isSecret(code, hash, turn)) return this.accounts.useResetCode(account!, hash);
        return false;
      },
    );
    if (isRight) {
      this.strangersGuesses.forget(who);
      this.guesses.forget(`${who} ${this.sourceOf(account, reply).name}`);
    }
    return isRight;
  }

  /**
   * Spares a mailbox a flood of reset codes, and the answer "not found" being asked for whole lists of e-mails. Devices
   * that were let in have a count of their own, so that no pupil uses up the codes of a school.
   */
  countResetRequest(email: string, reply: FastifyReply): void {
    const account = this.accounts.find(email);
    const { name, isKnownDevice } = this.sourceOf(account, reply);
    const limits: Limited[] = [[this.resetRequests, `${this.keyOf(email, account)} ${name}`]];
    if (!isKnownDevice) limits.push([this.networksResetRequests, name]);
    countEach(limits);
  }

  countMessage(email: string, reply: FastifyReply): void {
    const account = this.accounts.find(email);
    const { name, isKnownDevice } = this.sourceOf(account, reply);
    const limits: Limited[] = [[this.messages, isKnownDevice ? this.keyOf(email, account) : name]];
    if (!isKnownDevice) limits.push([this.strangersMessages, "all"]);
    countEach(limits);
  }

  /** The device if this account has logged in on it before, else its network. */
  private sourceOf(account: Account | null, reply: FastifyReply): { name: string; isKnownDevice: boolean } {
    const device = account && this.devices.deviceOf(reply.request, account.id);
    return { name: device ?? senderOf(reply.request), isKnownDevice: Boolean(device) };
  }

  /** One at a time for an account from one source: requests keep their order, and no guess overtakes the count. */
  private guess(
    who: string,
    account: Account | null,
    reply: FastifyReply,
    attempt: string,
    isRight: (turn: Turn) => Promise<boolean>,
  ): Promise<boolean> {
    const { name, isKnownDevice } = this.sourceOf(account, reply);
    const here = `${who} ${name}`;
    const isStrange = !isKnownDevice && !(account && this.accounts.knowsAddress(account, name));
    const isRefused = () =>
      this.guesses.isReached(here, this.networksGuesses.isReached(name) ? fewGuesses : undefined) ||
      (isStrange && this.strangersGuesses.isReached(who));
    return this.rows.run(here, reply, async () => {
      if (isRefused()) throw new TooManyTries();
      // A device with an old password sends it dozens of times.
      if (this.guesses.hasSeen(here, attempt)) return false;
      const source = isKnownDevice ? who : name;
      // Whoever logs in with the right password doesn't wait for those who guess on.
      const sender = this.guesses.isReached(here, 1) ? `${source} again` : source;
      if (await isRight({ sender, isRefused, reply })) return true;
      this.guesses.count(here, attempt);
      if (isStrange) this.strangersGuesses.count(who, attempt);
      if (!isKnownDevice) this.networksGuesses.count(name);
      return false;
    });
  }

  /** Limits count by this. E-mails that nobody has may be long, and are not to fill the memory. */
  private keyOf(email: string, account: Account | null): string {
    return account ? `account ${account.id}` : this.fingerprint(emailKey(email));
  }

  private fingerprint(text: string): string {
    return createHmac("sha256", this.fingerprintKey).update(text).digest("base64url");
  }
}

type Limited = [limit: TryLimit, name: string];

function countEach(limits: readonly Limited[]): void {
  if (limits.some(([limit, name]) => limit.isReached(name))) throw new TooManyTries();
  for (const [limit, name] of limits) limit.count(name);
}
