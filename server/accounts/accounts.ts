import { randomInt } from "node:crypto";
import { lowerCaseEmail } from "../../app/account/lower-case-email.ts";
import { scramblePassword, withoutBlanks } from "../../app/account/password-scrambling.ts";
import { positionInRecord } from "../../app/progress/learner-record-fields.ts";
import type { CourseLanguage } from "../../course/language-basics.ts";
import { BatchedWrites } from "./batched-writes.ts";
import { type Database, inTransaction, readIdOfDatabase, type Statement } from "./database.ts";
import {
  type FieldUpdate,
  findDeviceWritableField,
  mergedFieldValue,
  newLearnerRecord,
  withoutCommas,
  withSpacedCommas,
} from "./learner-record.ts";
import { hashSecret } from "./secret-hashes.ts";

export interface Account {
  id: number;
  email: string;
  name: string;
  passwordHash: string;
  groupId: number | null;
  ownsGroup: 0 | 1;
  orderNumber: number;
  /** A random number by which devices notice that the account was removed and added again. */
  creationId: number;
}

/** Identifies one update from a device. The number grows with each update. */
export interface UpdateId {
  device: string;
  number: number;
  /**
   * The last update under each name that the device had before. With them, the server recognizes changes that it already
   * has.
   */
  former?: readonly UpdateId[];
}

interface NewAccount {
  email: string;
  name: string;
  password: string;
  group?: string;
}

/**
 * The largest sizes of stored fields, in bytes. Without a limit, one account could fill the disk, and merging its
 * lists would block the server.
 */
const sizeLimits = {
  /** Enough for all flash cards of the course, or for fourteen years of study days. */
  growingList: 160 * 1024,
  otherList: 16 * 1024,
};
export const maxProgressListBytes = sizeLimits.growingList;
const sizeLimitOf = (name: string) =>
  name === "cards" || name === "goals" ? sizeLimits.growingList : sizeLimits.otherList;

/** Reads a text column as bytes. The database package crashes the server when it reads a damaged text. */
const asBytes = (column: string, name = column) => `CAST(${column} AS BLOB) AS ${name}`;

const accountColumns = `id, ${asBytes("email")}, ${asBytes("name")}, ${asBytes("password_hash", "passwordHash")},
  group_id AS groupId, owns_group AS ownsGroup, order_number AS orderNumber, creation_id AS creationId`;

export class Accounts {
  private readonly statements = new Map<string, Statement>();
  private readonly writes: BatchedWrites;
  private readonly databaseId: number;

  constructor(private readonly database: Database) {
    this.writes = new BatchedWrites(database);
    this.databaseId = readIdOfDatabase(database);
  }

  /**
   * Runs `work` in a transaction. Writes that arrive at the same time share one, and wait for the disk only
   * once.
   */
  inSharedTransaction<Result>(work: () => Result): Promise<Result> {
    return this.writes.add(work);
  }

  /** Caches prepared statements. New ones for each query would stay in memory for long. */
  private prepared(text: string): Statement {
    const known = this.statements.get(text);
    if (known) return known;
    const statement = this.database.prepare(text);
    if (statement.columns().some(({ type }) => type === "TEXT"))
      throw new Error(
        `Texts are read through "asBytes", so that a damaged one can't end the server: ${text}`,
      );
    this.statements.set(text, statement);
    return statement;
  }

  private rows<Row>(text: string, ...values: (string | number | null)[]): Row[] {
    const rows = this.prepared(text).all(values) as Record<string, unknown>[];
    for (const row of rows)
      for (const [name, value] of Object.entries(row))
        if (value instanceof ArrayBuffer) row[name] = Buffer.from(value).toString();
    return rows as Row[];
  }

  find(email: string): Account | null {
    return this.findByCurrentEmail(email) ?? this.findByFormerEmail(email);
  }

  findByCurrentEmail(email: string): Account | null {
    const text = `SELECT ${accountColumns} FROM account WHERE email_key = ?`;
    return this.rows<Account>(text, lowerCaseEmail(email))[0] ?? null;
  }

  private findByFormerEmail(email: string): Account | null {
    const text = `SELECT ${accountColumns} FROM account
        WHERE id = (SELECT account_id FROM former_email WHERE email_key = ?)`;
    return this.rows<Account>(text, lowerCaseEmail(email))[0] ?? null;
  }

  emailsOf({ id, email }: Account): string[] {
    const text = `SELECT ${asBytes("email_key", "email")} FROM former_email WHERE account_id = ?`;
    return [lowerCaseEmail(email), ...this.rows<{ email: string }>(text, id).map(({ email }) => email)];
  }

  /** Returns the account's former e-mails, without those that now belong to another account. */
  private formerEmailsOf({ id }: Account): string[] {
    const text = `SELECT ${asBytes("email_key", "email")} FROM former_email
        WHERE account_id = ? AND email_key NOT IN (SELECT email_key FROM account)`;
    return this.rows<{ email: string }>(text, id).map(({ email }) => email);
  }

  hasOtherGroupOwner({ id }: Account): boolean {
    return this.rows("SELECT id FROM account WHERE owns_group = 1 AND id <> ? LIMIT 1", id).length > 0;
  }

  isEmpty(): boolean {
    return this.rows("SELECT id FROM account LIMIT 1").length === 0;
  }

  byId(id: number): Account | null {
    return this.rows<Account>(`SELECT ${accountColumns} FROM account WHERE id = ?`, id)[0] ?? null;
  }

  async add({ email: typedEmail, name, password: typedPassword, group }: NewAccount): Promise<Account> {
    const email = withoutBlanks(typedEmail);
    if (!isEmail(email)) throw new Error(`"${email}" is no e-mail.`);
    if (!name.trim()) throw new Error("The account needs a name.");
    const passwordHash = await hashTypedPassword(typedPassword);
    this.inTransaction(() => {
      if (this.findByCurrentEmail(email)) throw new Error(`${email} has an account already.`);
      const groupId = group ? this.findOrCreateGroup(group) : null;
      const members = this.membersOf(groupId);
      this.prepared(`INSERT INTO account (email, email_key, name, password_hash, group_id, owns_group, order_number, creation_id)
          VALUES (?, ?, ?, ?, ?, ?, ?, ?)`).run(
        email,
        lowerCaseEmail(email),
        name.trim(),
        passwordHash,
        groupId,
        groupId !== null && members.length === 0 ? 1 : 0,
        orderNumberOfNextMember(members),
        randomInt(1, 2 ** 31),
      );
    });
    return this.find(email)!;
  }

  groups(): { id: number; name: string }[] {
    return this.rows(`SELECT id, ${asBytes("name")} FROM member_group ORDER BY name`);
  }

  findOrCreateGroup(typed: string): number {
    const name = typed.normalize().trim().replace(/\s+/g, " ");
    if (!name || /[,:]/.test(name)) throw new Error('A group needs a name, without "," or ":".');
    const groups = this.groups();
    const known =
      groups.find((group) => group.name === name) ??
      groups.find((group) => group.name.toLowerCase() === name.toLowerCase());
    return (
      known?.id ??
      Number(this.prepared("INSERT INTO member_group (name) VALUES (?)").run(name).lastInsertRowid)
    );
  }

  groupName(id: number): string {
    return this.rows<{ name: string }>(`SELECT ${asBytes("name")} FROM member_group WHERE id = ?`, id)[0]!
      .name;
  }

  membersOf(groupId: number | null): Account[] {
    const text = `SELECT ${accountColumns} FROM account WHERE group_id IS ? ORDER BY order_number, id`;
    return this.rows(text, groupId);
  }

  setPassword(account: Account, passwordHash: string): void {
    this.inTransaction(() => {
      this.prepared("UPDATE account SET password_hash = ? WHERE id = ?").run(passwordHash, account.id);
      this.prepared("DELETE FROM reset_code WHERE account_id = ?").run(account.id);
    });
  }

  /**
   * Adds a code for a new password. The last two codes are valid: the mail with the first may be slow, or
   * somebody else may request a second.
   */
  addResetCode(account: Account, codeHash: string, expires: number): void {
    this.inTransaction(() => {
      this.prepared("INSERT INTO reset_code (account_id, code_hash, expires) VALUES (?, ?, ?)").run(
        account.id,
        codeHash,
        expires,
      );
      this.prepared(`DELETE FROM reset_code WHERE account_id = ?1 AND id NOT IN
          (SELECT id FROM reset_code WHERE account_id = ?1 ORDER BY id DESC LIMIT 2)`).run(account.id);
    });
  }

  resetCodes(account: Account): string[] {
    const text = `SELECT ${asBytes("code_hash", "hash")} FROM reset_code WHERE account_id = ? AND expires > ?`;
    return this.rows<{ hash: string }>(text, account.id, Date.now()).map(({ hash }) => hash);
  }

  /** Returns false if another request has just used the same code. */
  useResetCode(account: Account, codeHash: string): boolean {
    return this.inTransaction(
      () =>
        this.prepared("DELETE FROM reset_code WHERE account_id = ? AND code_hash = ?").run(
          account.id,
          codeHash,
        ).changes > 0,
    );
  }

  deviceSigningKey(): string {
    return this.rows<{ key: string }>(`SELECT ${asBytes("key")} FROM device_key`)[0]!.key;
  }

  knowsNetwork(account: Account, network: string): boolean {
    return (
      this.prepared("SELECT 1 FROM known_address WHERE account_id = ? AND address = ?").get(
        account.id,
        network,
      ) !== undefined
    );
  }

  /**
   * Stores a network from which the learner has logged in. They can still log in from there after somebody has
   * guessed wrong passwords in other networks.
   */
  addKnownNetwork(account: Account, network: string): void {
    if (this.knowsNetwork(account, network)) return;
    this.inTransaction(() => {
      this.prepared(
        "INSERT INTO known_address (account_id, address) VALUES (?, ?) ON CONFLICT DO NOTHING",
      ).run(account.id, network);
      this.prepared(`DELETE FROM known_address WHERE account_id = ?1 AND id NOT IN
          (SELECT id FROM known_address WHERE account_id = ?1 ORDER BY id DESC LIMIT 20)`).run(account.id);
    });
  }

  record(account: Account, language: CourseLanguage): string[] {
    const record = newLearnerRecord(account.name, account.ownsGroup === 1);
    record[positionInRecord("database")] = this.recordIdOf(account);
    record[positionInRecord("formerEmails")] = this.formerEmailsOf(account).join(":");
    const text = `SELECT field AS position, ${asBytes("value")} FROM record_field
        WHERE account_id = ? AND language = ?`;
    const changed = this.rows<{ position: number; value: string }>(text, account.id, language);
    for (const { position, value } of changed) record[position] = value;
    if (account.ownsGroup) record[positionInRecord("admin")] = "yes";
    return record;
  }

  /**
   * Returns the record's id. A new one tells devices that the server has lost progress, and they send all that they
   * have stored.
   */
  private recordIdOf({ creationId }: Account): string {
    return creationId ? `${this.databaseId}-${creationId}` : String(this.databaseId);
  }

  /**
   * True if the update is for a removed account whose e-mail now belongs to a new one. A device may still be
   * logged in to the removed account.
   */
  private isRecordOfOtherAccount(recordId: string, { creationId }: Account): boolean {
    const [, sentCreationId] = recordId.split("-");
    return sentCreationId !== undefined && Number(sentCreationId) !== creationId;
  }

  /** Reads only one field, because the whole record may contain years of progress. */
  fieldValue(account: Account, language: CourseLanguage, position: number): string {
    const text = `SELECT ${asBytes("value")} FROM record_field WHERE account_id = ? AND language = ? AND field = ?`;
    const [changed] = this.rows<{ value: string }>(text, account.id, language, position);
    return changed?.value ?? newLearnerRecord(account.name, account.ownsGroup === 1)[position]!;
  }

  fieldValuesInGroup(groupId: number, language: CourseLanguage, position: number): Map<number, string> {
    const text = `SELECT account_id AS id, ${asBytes("value")} FROM record_field
        WHERE account_id IN (SELECT id FROM account WHERE group_id = ?) AND language = ? AND field = ?`;
    const found = this.rows<{ id: number; value: string }>(text, groupId, language, position);
    return new Map(found.map(({ id, value }) => [id, value]));
  }

  isAdmin(account: Account, language: CourseLanguage): boolean {
    return account.ownsGroup === 1 || this.fieldValue(account, language, positionInRecord("admin")) === "yes";
  }

  /**
   * Merges a value from a device into the record. Returns "late" if the device has already sent a newer one.
   */
  update(
    account: Account,
    language: CourseLanguage,
    name: string,
    sent: Omit<FieldUpdate, "lastStoredUpdate">,
    updateId?: UpdateId,
  ): "stored" | "late" | "refused" | "too long" {
    const field = findDeviceWritableField(name);
    if (!field || this.isRecordOfOtherAccount(sent.recordId ?? "", account)) return "refused";
    return this.inTransaction(() => {
      const last = updateId && this.lastUpdateNumber(account, field.position, updateId);
      // Skips an update that is stored already, because devices repeat their last one if they got no reply.
      // Also skips an update that arrives after a newer one.
      if (last && last >= updateId.number) return last === updateId.number ? "stored" : "late";
      const stored = this.fieldValue(account, language, field.position);
      const lastStoredUpdate = updateId && this.lastStoredUpdate(account, field.position, updateId);
      const received = { ...sent, value: withoutCommas(sent.value), lastStoredUpdate };
      const value = mergedFieldValue(received, field, stored, this.recordIdOf(account));
      if (Buffer.byteLength(value) > Math.max(Buffer.byteLength(stored), sizeLimitOf(name)))
        return "too long";
      this.setField(account, language, field.position, value);
      // The value contains all that the device has sent under its former names. If such an update still arrives, it must
      // change nothing.
      for (const one of updateId?.former ?? [])
        if (one.number > this.lastUpdateNumber(account, field.position, one))
          this.setLastUpdateNumber(account, field.position, one);
      if (updateId) this.setLastUpdateNumber(account, field.position, updateId);
      if (updateId && last === 0) this.pruneDevices(account, field.position, updateId);
      return "stored";
    });
  }

  /** Returns the device's last stored update under any of its names. */
  private lastStoredUpdate(account: Account, position: number, updateId: UpdateId): number {
    const formerNumbers = (updateId.former ?? []).map((one) =>
      // Another device may have sent higher numbers under this name: one that was set up with a copy of this
      // device's data. They don't count here.
      Math.min(one.number, this.lastUpdateNumber(account, position, one)),
    );
    return Math.max(this.lastUpdateNumber(account, position, updateId), ...formerNumbers);
  }

  private lastUpdateNumber(account: Account, position: number, { device }: UpdateId): number {
    const last = this.prepared(
      "SELECT number FROM last_turn WHERE account_id = ? AND field = ? AND device = ?",
    ).get(account.id, position, device) as { number: number } | undefined;
    return last?.number ?? 0;
  }

  private setLastUpdateNumber(account: Account, position: number, { device, number }: UpdateId): void {
    this.prepared(`INSERT INTO last_turn (account_id, field, device, number) VALUES (?, ?, ?, ?)
        ON CONFLICT DO UPDATE SET number = excluded.number`).run(account.id, position, device, number);
  }

  /**
   * Devices change their names every day, so the server keeps only the 200 names with the highest update numbers: a
   * device may rest for months before it repeats its last update. It also keeps the device that is sending now, whose
   * numbers are lower if its clock is behind.
   */
  private pruneDevices(account: Account, position: number, { device }: UpdateId): void {
    this.prepared(`DELETE FROM last_turn WHERE account_id = ?1 AND field = ?2 AND device <> ?3 AND device IN
        (SELECT device FROM last_turn WHERE account_id = ?1 AND field = ?2
          ORDER BY number DESC LIMIT -1 OFFSET 200)`).run(account.id, position, device);
  }

  setField(account: Account, language: CourseLanguage, position: number, value: string): void {
    this.inTransaction(() =>
      this.prepared(`INSERT INTO record_field (account_id, language, field, value) VALUES (?, ?, ?, ?)
        ON CONFLICT DO UPDATE SET value = excluded.value`).run(account.id, language, position, value),
    );
  }

  replacePlan(account: Account, language: CourseLanguage, text: string): void {
    this.inTransaction(() => {
      this.setEarlierPlan(
        account,
        language,
        this.fieldValue(account, language, positionInRecord("teacherPlan")),
      );
      this.setField(account, language, positionInRecord("teacherPlan"), text);
    });
  }

  setEarlierPlan(account: Account, language: CourseLanguage, text: string): void {
    this.prepared(`INSERT INTO earlier_plan (account_id, language, text) VALUES (?, ?, ?)
        ON CONFLICT DO UPDATE SET text = excluded.text`).run(account.id, language, text);
  }

  earlierPlan(account: Account, language: CourseLanguage): string {
    const text = `SELECT ${asBytes("text")} FROM earlier_plan WHERE account_id = ? AND language = ?`;
    return this.rows<{ text: string }>(text, account.id, language)[0]?.text ?? "";
  }

  earlierPlansIn(groupId: number, language: CourseLanguage): Map<number, string> {
    const text = `SELECT account_id AS id, ${asBytes("text")} FROM earlier_plan
        WHERE account_id IN (SELECT id FROM account WHERE group_id = ?) AND language = ?`;
    const found = this.rows<{ id: number; text: string }>(text, groupId, language);
    return new Map(found.map(({ id, text }) => [id, text]));
  }

  setRecord(account: Account, language: CourseLanguage, valuesByPosition: Record<number, string>): void {
    this.inTransaction(() => {
      this.prepared("DELETE FROM record_field WHERE account_id = ? AND language = ?").run(
        account.id,
        language,
      );
      for (const [position, value] of Object.entries(valuesByPosition)) {
        this.setField(account, language, Number(position), withSpacedCommas(value));
      }
    });
  }

  inTransaction<Result>(work: () => Result): Result {
    return inTransaction(this.database, work);
  }
}

export const orderNumberOfNextMember = (members: readonly Account[]) =>
  (members.at(-1)?.orderNumber ?? 0) + 1;

export function hashTypedPassword(typedPassword: string): Promise<string> {
  const password = withoutBlanks(typedPassword);
  if (!password) throw new Error("The password is empty.");
  return hashSecret(scramblePassword(password));
}

/** Accepts what browsers accept as `type="email"`, because learners can log in with nothing else. */
export function isEmail(text: string): boolean {
  return /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(?:\.[a-z\d-]+)*$/i.test(text);
}

/** Returns a password that is easy to read out and to type: five syllables and two digits. */
export function generatePassword(): string {
  const pick = (letters: string) => letters[randomInt(letters.length)]!;
  const syllables = Array.from({ length: 5 }, () => pick("bdfgklmnprstv") + pick("aeiou"));
  return `${syllables.join("")}${randomInt(10, 100)}`;
}
