// Checks passwords, and limits wrong guesses. A whole school may share a network, so learners must still get
// in after others there have guessed wrong. A device or a network is known if the account was used there
// before. Within 15 minutes, each account allows this many wrong guesses:
//
// - 20 from each known device
// - 20 from the unknown devices in each network together, or only 3 after 300 wrong guesses at any accounts
//   there
// - 100 from the unknown devices in all unknown networks together

import { createHmac, randomBytes } from "node:crypto";
import type { FastifyReply } from "fastify";
import { lowerCaseEmail } from "../../app/account/lower-case-email.ts";
import { passwordSuffixFromEmail } from "../../app/account/password-scrambling.ts";
import type { QueueEntry } from "../limits/fair-queue.ts";
import { networkOf, RateLimit, TooManyTriesError } from "../limits/rate-limits.ts";
import { SerialQueues } from "../limits/request-queues.ts";
import type { Account, Accounts } from "./accounts.ts";
import { KnownDevices } from "./known-devices.ts";
import { hashSecret, matchesHash } from "./secret-hashes.ts";

const guessesAfterNetworkLimit = 3;

class GuessLimits {
  readonly bySource = new RateLimit(20, 15);
  readonly fromNewNetworks = new RateLimit(100, 15);
}

export class Authenticator {
  private readonly queues = new SerialQueues();
  private readonly guesses = new GuessLimits();
  /** A flood of invented e-mails would push out the counts of others, because only the newest ones are kept. */
  private readonly guessesAtInventedEmails = new GuessLimits();
  private readonly guessesByNetwork = new RateLimit(300, 15);
  private readonly resetRequests = new RateLimit(5, 15);
  private readonly resetRequestsByNetwork = new RateLimit(50, 15);
  private readonly messages = new RateLimit(50, 15);
  /** Counts all unknown devices together, because a spammer may send from thousands of networks. */
  private readonly messagesFromUnknownDevices = new RateLimit(500, 15);

  /**
   * Keyed hashes of the last right passwords, by account id. They are fast to compare, so a repeated login
   * needs no slow password check.
   */
  private readonly verifiedPasswords = new Map<number, string>();
  private readonly fingerprintKey = randomBytes(32);
  private readonly devices: KnownDevices;

  constructor(private readonly accounts: Accounts) {
    this.devices = new KnownDevices(accounts.deviceSigningKey());
  }

  /**
   * Returns the account with this e-mail, or null if the password is wrong. `sentPassword` is what the app sends: the
   * result of `passwordForRequest`, not the typed text.
   */
  async identify(email: string, sentPassword: string, reply: FastifyReply): Promise<Account | null> {
    const account = this.accounts.find(email);
    const scrambled = removePasswordSuffix(sentPassword, email);
    const hash = account?.passwordHash;
    // Contains the stored password hash, so that a remembered fingerprint is useless after the password was
    // changed.
    const fingerprint = this.fingerprint(`${hash} ${scrambled}`);
    const isRight = await this.checkGuess(
      this.limitKeyOf(email, account),
      account,
      reply,
      fingerprint,
      async (entry) => {
        if (account && this.verifiedPasswords.get(account.id) === fingerprint) return true;
        return matchesHash(scrambled, hash, entry);
      },
    );
    // The password may have changed while the request was waiting.
    if (!isRight || !account || this.accounts.byId(account.id)?.passwordHash !== hash) return null;
    this.verifiedPasswords.set(account.id, fingerprint);
    this.devices.remember(reply, account);
    try {
      this.accounts.addKnownNetwork(account, networkOf(reply.request));
    } catch (error) {
      // A full disk must not prevent the login, so the error is only logged.
      console.error(`The address of a learner who logged in was not saved: ${(error as Error).message}`);
    }
    return account;
  }

  /** Also remembers the device. Otherwise wrong guesses from its network could lock the learner out there. */
  async changePassword(account: Account, scrambledPassword: string, reply: FastifyReply): Promise<void> {
    this.accounts.setPassword(account, await hashSecret(scrambledPassword));
    this.devices.remember(reply, this.accounts.byId(account.id)!);
  }

  runInOrder<Result>({ id }: Account, reply: FastifyReply, work: () => Promise<Result>): Promise<Result> {
    return this.queues.run(`account ${id}`, reply, work);
  }

  /**
   * Checks a code for a new password. Wrong codes have a limit of their own, because learners who need a code
   * have often used up their guesses at the password.
   */
  async isResetCode(
    email: string,
    account: Account | null,
    code: string,
    reply: FastifyReply,
  ): Promise<boolean> {
    const limitKey = this.limitKeyOf(email, account);
    const codes = account ? this.accounts.resetCodes(account) : [];
    const isRight = await this.checkGuess(
      `code for ${limitKey}`,
      account,
      reply,
      this.fingerprint(code),
      async (entry) => {
        for (const hash of codes.length > 0 ? codes : [undefined])
          if (await matchesHash(code, hash, entry)) return this.accounts.useResetCode(account!, hash!);
        return false;
      },
    );
    if (isRight) {
      this.guesses.fromNewNetworks.forget(limitKey);
      this.guesses.bySource.forget(`${limitKey} ${this.sourceOf(account, reply).name}`);
    }
    return isRight;
  }

  /**
   * Limits how often codes for a new password are requested. This protects mailboxes from floods, and makes it
   * slow to find out which e-mails have an account.
   */
  countResetRequest(email: string, reply: FastifyReply): void {
    const account = this.accounts.find(email);
    const { name, isNewNetwork } = this.sourceOf(account, reply);
    const limits: LimitedAction[] = [[this.resetRequests, `${this.limitKeyOf(email, account)} ${name}`]];
    if (isNewNetwork) limits.push([this.resetRequestsByNetwork, name]);
    countEach(limits);
  }

  countMessage(email: string, reply: FastifyReply): void {
    const account = this.accounts.find(email);
    const { name, isKnownDevice } = this.sourceOf(account, reply);
    const limits: LimitedAction[] = [[this.messages, isKnownDevice ? this.limitKeyOf(email, account) : name]];
    if (!isKnownDevice) limits.push([this.messagesFromUnknownDevices, "all"]);
    countEach(limits);
  }

  /**
   * Returns for whom wrong guesses are counted: for the device if this account has logged in on it before, else
   * for the whole network.
   */
  private sourceOf(account: Account | null, reply: FastifyReply) {
    const device = account && this.devices.deviceOf(reply.request, account);
    const network = networkOf(reply.request);
    const isNewNetwork = !device && !(account && this.accounts.knowsNetwork(account, network));
    return { name: device ?? network, isKnownDevice: Boolean(device), isNewNetwork };
  }

  /**
   * Checks a password or code, unless there were too many wrong guesses. Guesses from the same source wait for each
   * other, so that parallel requests can't exceed the limit.
   */
  private checkGuess(
    limitKey: string,
    account: Account | null,
    reply: FastifyReply,
    attempt: string,
    isRight: (entry: QueueEntry) => Promise<boolean>,
  ): Promise<boolean> {
    const { name, isKnownDevice, isNewNetwork } = this.sourceOf(account, reply);
    const source = `${limitKey} ${name}`;
    const { bySource, fromNewNetworks } = account ? this.guesses : this.guessesAtInventedEmails;
    const isRefused = () => {
      const most = this.guessesByNetwork.isReached(name) ? guessesAfterNetworkLimit : undefined;
      if (bySource.isReached(source, most)) return true;
      return isNewNetwork && fromNewNetworks.isReached(limitKey);
    };
    return this.queues.run(source, reply, async () => {
      if (isRefused()) throw new TooManyTriesError();
      // A device with an old password sends it dozens of times. That counts as one guess.
      if (bySource.hasSeen(source, attempt)) return false;
      // Checking a password is slow, so senders take turns. Unknown devices in a network count as one sender, and those
      // that have guessed wrong as another.
      const sender = isKnownDevice ? limitKey : name;
      const hasGuessedWrong = bySource.isReached(source, 1);
      const turn = { sender: hasGuessedWrong ? `${sender} again` : sender, isRefused, reply };
      if (await isRight(turn)) return true;
      bySource.count(source, attempt);
      if (isNewNetwork) fromNewNetworks.count(limitKey, attempt);
      if (!isKnownDevice && this.guessesByNetwork.count(name))
        console.error(
          `300 wrong passwords have come from ${name}. For a quarter of an hour, learners there may read "Too many tries" on devices where they have never logged in.`,
        );
      return false;
    });
  }

  /**
   * Returns the key under which wrong guesses are counted. For an e-mail without an account it is a hash, because
   * long e-mails would fill the memory.
   */
  private limitKeyOf(email: string, account: Account | null): string {
    return account ? `account ${account.id}` : this.fingerprint(lowerCaseEmail(email));
  }

  private fingerprint(text: string): string {
    return createHmac("sha256", this.fingerprintKey).update(text).digest("base64url");
  }
}

/**
 * Requests contain the scrambled password with two letters of the e-mail at its end. Removes these letters,
 * or returns "" if they are missing.
 */
export function removePasswordSuffix(sentPassword: string, email: string): string {
  const suffix = passwordSuffixFromEmail(email);
  return sentPassword.endsWith(suffix) ? sentPassword.slice(0, sentPassword.length - suffix.length) : "";
}

type LimitedAction = [limit: RateLimit, name: string];

function countEach(limits: readonly LimitedAction[]): void {
  if (limits.some(([limit, name]) => limit.isReached(name))) throw new TooManyTriesError();
  for (const [limit, name] of limits) limit.count(name);
}
