/*
 * Lists, changes and removes accounts directly in the database, and words each outcome for the
 * terminal. A change or removal finds its account by the typed e-mail and runs its steps in one
 * transaction; input that can't be used ends it with an OperatorError. The steps share the Account
 * object read at the start. Updates go to the database row and not to this object, so it still
 * holds the old name, e-mail and group, which later steps rely on. After a member leaves a group,
 * that group is deleted if empty, or checked for an owner.
 */
import { lowerCaseEmail } from "../../app/account/lower-case-email.ts";
import { withoutBlanks } from "../../app/account/password-scrambling.ts";
import { positionInRecord } from "../../app/progress/learner-record-fields.ts";
import { formatPlanEntry, parseTeacherPlan, type TeacherPlan } from "../../app/progress/teacher-plan.ts";
import { type CourseLanguage, languageNames } from "../../course/language-basics.ts";
import {
  type Account,
  type Accounts,
  hashTypedPassword,
  isEmail,
  orderNumberOfNextMember,
} from "../accounts/accounts.ts";
import { type Database, inTransaction } from "../accounts/database.ts";
import { OperatorError } from "../operator-errors.ts";
import { defaultPlanTitle, unusedPlanTitle } from "../teacher/shared-teacher-plans.ts";

/**
 * A field left undefined keeps its present value. Empty text has no common meaning: a blank name
 * is refused, while an empty password is passed over and the old one stays.
 */
interface AccountChanges {
  email?: string | undefined;
  name?: string | undefined;
  password?: string | undefined;
  /** An empty name removes the account from its group. */
  group?: string | undefined;
  isAdmin?: boolean | undefined;
}

/** Changes accounts for the server's operator. The methods return lines to print in the terminal. */
export class AccountCommands {
  constructor(
    private readonly database: Database,
    private readonly accounts: Accounts,
  ) {}

  /**
   * Asks for the members group by group, with a last round under the id null for accounts outside
   * the groups. A group without members gets no heading. An e-mail longer than 32 characters isn't
   * cut; it only pushes the name to the right.
   */
  list(): string[] {
    const lineOf = (member: Account) =>
      `  ${member.email.padEnd(32)} ${member.name}${this.isAdmin(member) ? ", administrator" : ""}`;
    const groups = [...this.accounts.groups(), { id: null, name: "In no group" }];
    return groups.flatMap(({ id, name }) => {
      const members = this.accounts.membersOf(id);
      return members.length > 0 ? [`${name}:`, ...members.map(lineOf)] : [];
    });
  }

  async change(who: string, { email, name, password, group, isAdmin }: AccountChanges): Promise<string[]> {
    // Hashing is awaited before the transaction, because the callback below is synchronous and
    // can't wait for it. Without a password the result is falsy, and the steps below leave the
    // password alone.
    const passwordHash = password && (await hashTypedPassword(password));
    return inTransaction(this.database, () => {
      const account = this.find(who);
      const messages: string[] = [];
      if (name !== undefined) this.rename(account, name);
      if (group !== undefined) messages.push(...this.moveToGroup(account, group));
      // Looks the account up again, because moveToGroup may just have changed its group and
      // ownership. With the older object, a move together with a change of rights would be checked
      // against the group that was left.
      if (isAdmin !== undefined) messages.push(...this.setAdmin(this.find(who), isAdmin));
      messages.push(this.groupRole(who, group !== undefined));
      if (email !== undefined) this.changeEmail(account, email);
      if (passwordHash) this.accounts.setPassword(account, passwordHash);
      if (email !== undefined || passwordHash) {
        const typed = passwordHash ? withoutBlanks(password) : "the password as before";
        // The e-mail is read anew by id, as `account` still holds the one from before changeEmail.
        messages.push(`Log in with ${this.accounts.byId(account.id)!.email} and ${typed}`);
      }
      return messages;
    });
  }

  remove(who: string): { messages: string[]; emails: string[] } {
    // Makes SQLite overwrite deleted rows, so that nobody can recover them from the file.
    this.database.exec("PRAGMA secure_delete = ON");
    const removed = inTransaction(this.database, () => {
      const account = this.find(who);
      // A removed account can't be restored. Its e-mail may also be another learner's former one, so the same
      // command, given twice, would remove both.
      if (lowerCaseEmail(account.email) !== lowerCaseEmail(withoutBlanks(who)))
        throw new OperatorError(
          `${who} is a former e-mail of ${account.name}. To remove this account, name ${account.email}.`,
        );
      // Read before the loop, which also deletes this account's rows in former_email.
      const emails = this.accounts.emailsOf(account);
      // Rows that reference the account go first, the account's own row last. A table name can't
      // be bound as a parameter, so it is put into the statement; it comes from the database's
      // schema.
      for (const table of this.tablesWithAccountId())
        this.database.prepare(`DELETE FROM ${table} WHERE account_id = ?`).run(account.id);
      this.database.prepare("DELETE FROM account WHERE id = ?").run(account.id);
      const messages = [
        `${account.name} is removed, with all that was learned`,
        ...this.updateLeftGroup(account.groupId),
      ];
      return { messages, emails };
    });
    // Runs after the transaction, since SQLite can't checkpoint inside one. It moves the changes
    // into the database file and empties the write-ahead log, which could otherwise still hold
    // pages with the deleted rows.
    this.database.exec("PRAGMA wal_checkpoint(TRUNCATE)");
    return removed;
  }

  groupRole(who: string, justCame: boolean): string {
    const { id, name, groupId } = this.find(who);
    if (groupId === null) return `${name} is in no group`;
    const members = this.accounts.membersOf(groupId);
    const group = `“${this.accounts.groupName(groupId)}”`;
    if (justCame && members.length === 1) return `${name} is administrator of the new group ${group}`;
    // The position counts from 0 and the message from 1: a member at index 2 who is no
    // administrator is “member 3”.
    const place = members.findIndex((member) => member.id === id);
    return `${name} is ${this.isAdmin(members[place]!) ? "administrator" : `member ${place + 1}`} of the group ${group}`;
  }

  /**
   * The right is stored by course language; having it in one of them is enough here.
   */
  isAdmin(member: Account): boolean {
    return languageNames.some((language) => this.accounts.isAdmin(member, language));
  }

  /**
   * Reads the tables from the schema instead of a fixed list, so a table that a later migration
   * adds is covered too, as long as its column is called account_id.
   */
  private tablesWithAccountId(): string[] {
    const tables = this.database
      .prepare(`SELECT tables.name FROM sqlite_schema AS tables, pragma_table_info(tables.name) AS columns
          WHERE tables.type = 'table' AND columns.name = 'account_id'`)
      .all() as { name: string }[];
    return tables.map(({ name }) => name);
  }

  private find(who: string): Account {
    const account = this.accounts.find(withoutBlanks(who));
    if (!account) throw new OperatorError(`${who} has no account. "npm run accounts -- list" shows who has.`);
    return account;
  }

  /**
   * The column becomes part of the SQL text, so its type admits just these four names. The value
   * is bound.
   */
  private updateAccount(
    account: Account,
    column: "name" | "group_id" | "owns_group" | "order_number",
    value: string | number | null,
  ) {
    this.database.prepare(`UPDATE account SET ${column} = ? WHERE id = ?`).run(value, account.id);
  }

  private rename(account: Account, name: string): void {
    if (!name.trim()) throw new OperatorError("The account needs a name.");
    this.updateAccount(account, "name", name.trim());
    // Deletes the name in the learner's record, so that the app shows the account's new name.
    this.deleteField(account, positionInRecord("name"));
    // Compares with the old name, which `account` still holds. A plan with the default title for
    // that name gets the one for the new name; a title of the teacher's own stays.
    this.retitlePlans(account, (title) =>
      title === defaultPlanTitle(account.name) ? defaultPlanTitle(name.trim()) : title,
    );
  }

  /**
   * Applies newTitle to the current and the earlier plan in each language. For a changed text
   * newTitle runs twice, to compare and to write, so it must return the same title for the same
   * arguments.
   */
  private retitlePlans(
    account: Account,
    newTitle: (title: string, text: string, language: CourseLanguage) => string,
  ): void {
    const { accounts } = this;
    for (const language of languageNames) {
      const renamed = (text: string) => {
        // The title is the part before the first bar: “Spring|Week 1|!w26” has the title “Spring”
        // and two entries. A text without a bar, such as an empty one, has no entries and stays as
        // it is.
        const [title = "", ...entries] = text.split("|");
        return entries.length > 0 ? [newTitle(title, text, language), ...entries].join("|") : text;
      };
      const plan = accounts.fieldValue(account, language, positionInRecord("teacherPlan"));
      const earlier = accounts.earlierPlan(account, language);
      if (renamed(plan) !== plan)
        accounts.setField(account, language, positionInRecord("teacherPlan"), renamed(plan));
      if (renamed(earlier) !== earlier) accounts.setEarlierPlan(account, language, renamed(earlier));
    }
  }

  private changeEmail(account: Account, typed: string): void {
    const email = withoutBlanks(typed);
    if (!isEmail(email)) throw new OperatorError(`"${email}" is no e-mail.`);
    // Finding the account itself is no conflict, so the letter case of an e-mail can be changed.
    const other = this.accounts.findByCurrentEmail(email);
    if (other && other.id !== account.id) throw new OperatorError(`${email} has an account already.`);
    // Keeps the old e-mail pointing to this account. If the key is there already, perhaps for
    // another account, REPLACE hands it to this one.
    this.database
      .prepare("INSERT OR REPLACE INTO former_email (email_key, account_id) VALUES (?, ?)")
      .run(lowerCaseEmail(account.email), account.id);
    this.database
      .prepare("UPDATE account SET email = ?, email_key = ? WHERE id = ?")
      .run(email, lowerCaseEmail(email), account.id);
  }

  private moveToGroup(account: Account, name: string): string[] {
    const groupId = name.trim() ? this.accounts.findOrCreateGroup(name) : null;
    if (groupId === account.groupId) return [];
    this.deleteField(account, positionInRecord("admin"));
    // Read before group_id changes, so the newcomer isn't among them: an empty list makes it the
    // owner, and its order number follows from those already there.
    const members = this.accounts.membersOf(groupId);
    this.updateAccount(account, "group_id", groupId);
    this.updateAccount(account, "owns_group", groupId !== null && members.length === 0 ? 1 : 0);
    this.updateAccount(account, "order_number", orderNumberOfNextMember(members));
    if (groupId !== null) this.renameSharedTitle(account, groupId);
    // `account` still names the old group here, and its row no longer belongs to it, so the old
    // group is judged without this member.
    return this.updateLeftGroup(account.groupId);
  }

  /**
   * Gives a new member's plan another title if the group has a different plan with this title. Plans with the
   * same title count as one plan. In a plan with lessons, notes and links don't matter here, because each copy
   * may have its own.
   */
  private renameSharedTitle(account: Account, groupId: number): void {
    this.retitlePlans(account, (title, text, language) => {
      // The account has joined the group by now, so its own plans are left out; otherwise they
      // would count as copies of themselves.
      const plans = [
        ...this.accounts.fieldValuesInGroup(groupId, language, positionInRecord("teacherPlan")),
        ...this.accounts.earlierPlansIn(groupId, language),
      ].flatMap(([memberId, plan]) => (memberId === account.id ? [] : parseTeacherPlan(plan)));
      const content = comparableContent(parseTeacherPlan(text));
      const copies = plans.filter((plan) => comparableContent(plan) === content);
      // Titles of plans with equal content aren't passed on as taken. If the group has “Spring”
      // with lesson A and “Autumn” with lesson B, a newcomer's “Spring” with lesson A meets only
      // “Autumn” as taken; with lesson C it meets both.
      const titlesOfCopies = new Set(copies.map(({ title }) => title));
      const titles = plans.map(({ title }) => title);
      return unusedPlanTitle(
        title,
        titles.filter((one) => !titlesOfCopies.has(one)),
      );
    });
  }

  /**
   * Makes the account an owner of its group. Other administrators can't take this right away, so two teachers can't
   * lock each other out.
   */
  private setAdmin(account: Account, isAdmin: boolean): string[] {
    const { groupId } = account;
    if (groupId === null) throw new OperatorError(`${account.email} is in no group: --group names one.`);
    this.updateAccount(account, "owns_group", isAdmin ? 1 : 0);
    if (isAdmin) return [];
    this.deleteField(account, positionInRecord("admin"));
    // Checked after the right is withdrawn, so this account no longer counts as an owner.
    // `account.ownsGroup` still tells what it was before.
    if (account.ownsGroup && !this.accounts.membersOf(groupId).some((member) => this.isAdmin(member)))
      throw new OperatorError(
        `${account.email} is the group's only administrator. Make somebody else one first.`,
      );
    return this.ensureOwner(groupId);
  }

  /**
   * Expects that the member has already been moved or deleted. Null means there was no group to
   * leave.
   */
  private updateLeftGroup(groupId: number | null): string[] {
    if (groupId === null) return [];
    if (this.accounts.membersOf(groupId).length > 0) return this.ensureOwner(groupId);
    const name = this.accounts.groupName(groupId);
    this.database.prepare("DELETE FROM member_group WHERE id = ?").run(groupId);
    return [`Nobody is in the group “${name}” any more`];
  }

  /**
   * Makes an administrator the group's owner if it has none. Other administrators can't take an owner's
   * rights away, so the group always keeps an administrator.
   */
  private ensureOwner(groupId: number): string[] {
    const members = this.accounts.membersOf(groupId);
    if (members.some(({ ownsGroup }) => ownsGroup)) return [];
    const name = this.accounts.groupName(groupId);
    // The first administrator in the members' order becomes owner. Without one, the group stays
    // ownerless and the message says how to appoint somebody.
    const next = members.find((member) => this.isAdmin(member));
    if (!next) return [`The group “${name}” has no administrator now: "change E-MAIL --admin yes" makes one`];
    this.updateAccount(next, "owns_group", 1);
    return [`Nobody can take the right to administer “${name}” from ${next.name} now`];
  }

  /**
   * Names no language, so the field goes in all of them.
   */
  private deleteField(account: Account, field: number): void {
    this.database
      .prepare("DELETE FROM record_field WHERE account_id = ? AND field = ?")
      .run(account.id, field);
  }
}

/** Returns the lessons and sections of a plan, or its notes and links if it has nothing else. */
function comparableContent({ entries }: TeacherPlan): string {
  // A plan with a lesson, a section and a link is compared by the lesson and section alone; one
  // with just links is compared by those.
  const shared = entries.filter(({ kind }) => kind === "lesson" || kind === "section");
  return (shared.length > 0 ? shared : entries).map(formatPlanEntry).join("|");
}
