import { createHmac, randomBytes } from "node:crypto";
import type { FastifyReply } from "fastify";
import { emailKey } from "../app/account/email-key.ts";
import { wireEnding } from "../app/account/password.ts";
import type { Account, Accounts } from "./accounts.ts";
import { DeviceTokens } from "./device-tokens.ts";
import type { QueueEntry } from "./fair-queue.ts";
import { RateLimit, senderOf, TooManyTries } from "./rate-limits.ts";
import { RequestQueues } from "./request-queues.ts";
import { hashSecret, matchesHash } from "./secret-hashes.ts";

/** Left for each account to a network from which too many accounts were guessed at. */
const guessesPerAccountAfterLimit = 3;

/** Checks passwords and reset codes, and limits how often anybody can guess at them. */
export class Authenticator {
  private readonly queues = new RequestQueues();
  /** For one account from one device or network. */
  private readonly guessesBySource = new RateLimit(20, 15);
  /** For one account from all networks where it has never logged in. */
  private readonly guessesFromNewNetworks = new RateLimit(100, 15);
  /** For all accounts from one network. A whole school may share it: beyond this there are `fewGuesses` for each. */
  private readonly guessesByNetwork = new RateLimit(300, 15);
  private readonly resetRequests = new RateLimit(5, 15);
  private readonly resetRequestsByNetwork = new RateLimit(50, 15);
  private readonly messages = new RateLimit(50, 15);
  /** Some have thousands of networks, and messages need no login. */
  private readonly messagesFromUnknownDevices = new RateLimit(500, 15);

  /** The last right password of each account is known again without a hash. */
  private readonly verifiedPasswords = new Map<number, string>();
  private readonly fingerprintKey = randomBytes(32);
  private readonly dummyHash = hashSecret(randomBytes(16).toString("hex"));
  private readonly devices: DeviceTokens;

  constructor(private readonly accounts: Accounts) {
    this.devices = new DeviceTokens(accounts.deviceSigningKey());
  }

  /** The account whose e-mail and password (as on the wire) these are; null when they are wrong. */
  async identify(email: string, password: string, reply: FastifyReply): Promise<Account | null> {
    const account = this.accounts.find(email);
    const ending = wireEnding(email);
    const scrambled = password.endsWith(ending) ? password.slice(0, password.length - ending.length) : "";
    const hash = account?.passwordHash ?? (await this.dummyHash);
    // Bound to the kept hash: a changed password makes every earlier fingerprint worthless.
    const fingerprint = this.fingerprint(`${hash} ${scrambled}`);
    const isRight = await this.guess(
      this.limitKeyOf(email, account),
      account,
      reply,
      fingerprint,
      async (entry) => {
        if (account && this.verifiedPasswords.get(account.id) === fingerprint) return true;
        return matchesHash(scrambled, hash, entry);
      },
    );
    // It may have had to wait, and the password have changed meanwhile.
    if (!isRight || !account || this.accounts.byId(account.id)?.passwordHash !== hash) return null;
    this.verifiedPasswords.set(account.id, fingerprint);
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
    return this.queues.run(`account ${id}`, reply, work);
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
    const who = this.limitKeyOf(email, account);
    // Guesses for an e-mail that nobody has count and take time as well: else they would tell who has an account.
    const codes = account ? this.accounts.resetCodes(account) : [];
    const mailed = codes.length > 0 ? codes : [await this.dummyHash];
    const isRight = await this.guess(
      `code for ${who}`,
      account,
      reply,
      this.fingerprint(code),
      async (entry) => {
        for (const hash of mailed)
          if (await matchesHash(code, hash, entry)) return this.accounts.useResetCode(account!, hash);
        return false;
      },
    );
    if (isRight) {
      this.guessesFromNewNetworks.forget(who);
      this.guessesBySource.forget(`${who} ${this.sourceOf(account, reply).name}`);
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
    const limits: LimitedAction[] = [[this.resetRequests, `${this.limitKeyOf(email, account)} ${name}`]];
    if (!isKnownDevice) limits.push([this.resetRequestsByNetwork, name]);
    countEach(limits);
  }

  countMessage(email: string, reply: FastifyReply): void {
    const account = this.accounts.find(email);
    const { name, isKnownDevice } = this.sourceOf(account, reply);
    const limits: LimitedAction[] = [[this.messages, isKnownDevice ? this.limitKeyOf(email, account) : name]];
    if (!isKnownDevice) limits.push([this.messagesFromUnknownDevices, "all"]);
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
    isRight: (entry: QueueEntry) => Promise<boolean>,
  ): Promise<boolean> {
    const { name, isKnownDevice } = this.sourceOf(account, reply);
    const source = `${who} ${name}`;
    const isNewNetwork = !isKnownDevice && !(account && this.accounts.knowsAddress(account, name));
    const isRefused = () =>
      this.guessesBySource.isReached(
        source,
        this.guessesByNetwork.isReached(name) ? guessesPerAccountAfterLimit : undefined,
      ) ||
      (isNewNetwork && this.guessesFromNewNetworks.isReached(who));
    return this.queues.run(source, reply, async () => {
      if (isRefused()) throw new TooManyTries();
      // A device with an old password sends it dozens of times.
      if (this.guessesBySource.hasSeen(source, attempt)) return false;
      const waiting = isKnownDevice ? who : name;
      // Whoever logs in with the right password doesn't wait for those who guess on.
      const sender = this.guessesBySource.isReached(source, 1) ? `${waiting} again` : waiting;
      if (await isRight({ sender, isRefused, reply })) return true;
      this.guessesBySource.count(source, attempt);
      if (isNewNetwork) this.guessesFromNewNetworks.count(who, attempt);
      if (!isKnownDevice) this.guessesByNetwork.count(name);
      return false;
    });
  }

  /** Limits count by this. E-mails that nobody has may be long, and are not to fill the memory. */
  private limitKeyOf(email: string, account: Account | null): string {
    return account ? `account ${account.id}` : this.fingerprint(emailKey(email));
  }

  private fingerprint(text: string): string {
    return createHmac("sha256", this.fingerprintKey).update(text).digest("base64url");
  }
}

type LimitedAction = [limit: RateLimit, name: string];

function countEach(limits: readonly LimitedAction[]): void {
  if (limits.some(([limit, name]) => limit.isReached(name))) throw new TooManyTries();
  for (const [limit, name] of limits) limit.count(name);
}
