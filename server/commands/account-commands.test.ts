import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test } from "vitest";
import { scramblePassword } from "../../app/account/password-scrambling.ts";
import { positionInRecord } from "../../app/progress/learner-record-fields.ts";
import { Accounts } from "../accounts/accounts.ts";
import { closeDatabase, type Database, openDatabase } from "../accounts/database.ts";
import { findOrCreateFirstAccount } from "../accounts/first-account.ts";
import { matchesHash } from "../accounts/secret-hashes.ts";
import { deleteUnsentMailOf, readUnsentMail, storeMailAsTextFile } from "../accounts/unsent-mail.ts";
import { AccountCommands } from "./account-commands.ts";

let folder: string;
let database: Database;
let accounts: Accounts;
let commands: AccountCommands;

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), "accounts-"));
  database = openDatabase(folder);
  accounts = new Accounts(database);
  commands = new AccountCommands(database, accounts);
  for (const [name, group] of [
    ["marta", "Evening class"],
    ["tom", "evening  Class"],
    ["kim", "Evening clas"],
    ["peter"],
  ] as const)
    await accounts.add({ email: `${name}@example.org`, name, password: "hola", group });
});
afterEach(() => {
  closeDatabase(database);
  rmSync(folder, { recursive: true });
});

const find = (name: string) => accounts.find(`${name}@example.org`)!;
const change = (
  name: string,
  ...[changes]: Parameters<AccountCommands["change"]> extends [string, ...infer Rest] ? Rest : never
) => commands.change(`${name}@example.org`, changes);

test("the operator can change an account's e-mail, name, group and password", async () => {
  accounts.update(find("kim"), "Spanish", "cards", { value: "1|2|a" });
  expect(
    await change("kim", { email: "kim.lee@example.org", group: "EVENING CLASS", password: "nueva" }),
  ).toEqual([
    "Nobody is in the group “Evening clas” any more",
    "kim is member 3 of the group “Evening class”",
    "Log in with kim.lee@example.org and nueva",
  ]);
  const kim = accounts.find("Kim.Lee@example.org")!;
  // Kim's e-mail was changed. Devices that are still logged in send the former one, so it must find the same
  // account.
  expect(find("kim").id).toBe(kim.id);
  expect(accounts.record(kim, "Spanish")).toMatchObject({ 2: "kim@example.org", 26: "1|2|a" });
  expect(await matchesHash(scramblePassword("nueva"), kim.passwordHash)).toBe(true);
  await change("tom", { name: "Tom Stone" });
  await change("peter", { group: "Evening class" });
  expect(commands.list().map((line) => line.replace(/ +/g, " "))).toEqual([
    "Evening class:",
    " marta@example.org marta, administrator",
    " tom@example.org Tom Stone",
    " kim.lee@example.org kim",
    " peter@example.org peter",
  ]);
  for (const [changes, says] of [
    [{ email: "TOM@example.org" }, "has an account already"],
    [{ email: "tom" }, "is no e-mail"],
    [{ email: "jürgen@example.org" }, "is no e-mail"],
    [{ name: " " }, "needs a name"],
    [{ password: " " }, "password is empty"],
    [{ group: "a:b" }, "without"],
  ] as const)
    await expect(change("marta", changes), says).rejects.toThrow(says);

  // A former e-mail may be used for a new account, or by its former owner again.
  const other = await accounts.add({ email: "kim@example.org", name: "Kim Berg", password: "hola" });
  expect(find("kim").id).toBe(other.id);
  expect(accounts.record(kim, "Spanish")[2]).toBe("");
  await expect(change("kim.lee", { email: "kim@example.org" })).rejects.toThrow("has an account already");
  commands.remove("kim@example.org");
  expect(() => commands.remove("kim@example.org")).toThrow("name kim.lee@example.org");
  await change("kim.lee", { email: "kim@example.org" });
  expect(commands.list().filter((line) => line.includes("kim"))).toHaveLength(1);
});

test("a group's only administrator can't lose the right, and a member who changes groups loses it", async () => {
  await expect(change("marta", { isAdmin: false })).rejects.toThrow("only administrator");
  accounts.setField(find("tom"), "Spanish", positionInRecord("admin"), "yes");
  const admins = () => ["marta", "tom", "kim"].filter((name) => accounts.isAdmin(find(name), "Spanish"));
  expect(admins()).toEqual(["marta", "tom", "kim"]);
  expect((await change("marta", { isAdmin: false }))[0]).toContain("from tom now");
  expect([admins(), find("tom").ownsGroup]).toEqual([["tom", "kim"], 1]);
  await change("kim", { group: "Evening class" });
  expect(admins()).toEqual(["tom"]);
  expect(commands.remove("tom@example.org").messages[1]).toContain("has no administrator now");
  for (const teacher of ["marta", "kim"]) await change(teacher, { isAdmin: true });
  const owners = () => ["marta", "kim"].filter((name) => find(name).ownsGroup);
  expect(owners()).toEqual(["marta", "kim"]);
  await change("marta", { isAdmin: false });
  expect(owners()).toEqual(["kim"]);
});

test("the first account's login is shown until another account owns a group or the first one is removed", async () => {
  expect(await findOrCreateFirstAccount(accounts, folder)).toBeNull();
  for (const name of ["marta", "tom", "kim", "peter"]) commands.remove(`${name}@example.org`);
  const first = (await findOrCreateFirstAccount(accounts, folder))!;
  expect(await findOrCreateFirstAccount(accounts, folder)).toEqual(first);
  await accounts.add({ email: "marta@example.org", name: "marta", password: "hola" });
  expect(await findOrCreateFirstAccount(accounts, folder)).toEqual(first);
  await change("marta", { group: "Evening class" });
  expect(await findOrCreateFirstAccount(accounts, folder)).toBeNull();
  await change("marta", { group: "" });
  commands.remove(first.email);
  expect(await findOrCreateFirstAccount(accounts, folder)).toBeNull();
});

test("removing an account deletes all its data from the database", async () => {
  await change("tom", { email: "tom.stone@example.org" });
  const tom = find("tom");
  accounts.update(tom, "Spanish", "cards", { value: "1|2|a" }, { device: "phone", number: 1 });
  accounts.addKnownNetwork(tom, "10.0.0.1");
  accounts.addResetCode(tom, "code", Date.now() + 1000);
  const { emails } = commands.remove("TOM.Stone@example.org");
  expect(emails).toEqual(["tom.stone@example.org", "tom@example.org"]);
  const files = ["accounts.db", "accounts.db-wal"].map((name) => readFileSync(join(folder, name), "latin1"));
  expect(files.join()).not.toContain("tom.stone");
  const tables = database.prepare("SELECT name FROM sqlite_schema WHERE type = 'table'").all() as {
    name: string;
  }[];
  const left = tables.flatMap(
    ({ name }) => database.prepare(`SELECT * FROM ${name}`).all() as Record<string, unknown>[],
  );
  expect(left.filter((row) => row.account_id === tom.id || row.email === tom.email)).toEqual([]);
  expect(() => commands.remove("tom.stone@example.org")).toThrow("has no account");
});

test("a device restores progress that a backup lacks, but changes no new account with the same e-mail", async () => {
  const [mergeBase, value] = ["1|1|a:2|2|a", "1|1|a:2|2|a:3|3|a"];
  const record = () => accounts.record(find("peter"), "Spanish");
  const recordId = record()[positionInRecord("database")]!;
  const send = (recordId: string) =>
    accounts.update(find("peter"), "Spanish", "cards", { value, mergeBase, recordId });
  const idBeforeRestore = recordId.replace(/^\d+/, "1");
  expect([send(idBeforeRestore), record()[26]]).toEqual(["stored", value]);

  commands.remove("peter@example.org");
  await accounts.add({ email: "peter@example.org", name: "Peter Next", password: "hola" });
  expect([send(recordId), record()[26]]).toEqual(["refused", ""]);
});

test("removing an account deletes its unsent mail, and no other mail", async () => {
  const mail = { subject: "Hello", text: "To: tom@example.org" };
  storeMailAsTextFile(folder, { ...mail, to: "Tom@example.org" });
  storeMailAsTextFile(folder, { ...mail, to: "", replyTo: "tom.stone@example.org" });
  storeMailAsTextFile(folder, { ...mail, to: "tom@example.org.uk" });
  deleteUnsentMailOf(folder, ["tom@example.org", "tom.stone@example.org"]);
  expect((await readUnsentMail(folder)).map((text) => text.split("\n")[0])).toEqual([
    "To: tom@example.org.uk",
  ]);
});

test("the outbox deletes its oldest mail when it is full", async () => {
  const outbox = join(folder, "outbox");
  mkdirSync(outbox);
  for (let number = 0; number < 2000; number++)
    writeFileSync(join(outbox, `2027-01-01-${number + 1000}.txt`), "");
  storeMailAsTextFile(folder, { to: "ana@example.org", subject: "Code", text: "K7" });
  const left = readdirSync(outbox).sort();
  expect([left.length, left[0]]).toEqual([2000, "2027-01-01-1001.txt"]);
  expect((await readUnsentMail(folder))[0]).toContain("K7");
});

test("a plan's title changes with the learner's name, and stays unique in a new group", async () => {
  const field = positionInRecord("teacherPlan");
  const give = (name: string, text: string) => accounts.replacePlan(find(name), "Spanish", text);
  const plansOf = (name: string) => [
    accounts.fieldValue(find(name), "Spanish", field),
    accounts.earlierPlan(find(name), "Spanish"),
  ];
  give("tom", "Lesson plan for tom|!x1");
  give("tom", "Our spring with books|!x1|!x2");
  await change("tom", { name: "Tom" });
  expect(plansOf("tom")[1]).toBe("Lesson plan for Tom|!x1");

  give("kim", "Our spring with books|!x1|!x3");
  give("peter", "Our spring with books|!x1|!x3");
  for (const name of ["tom", "peter"]) await change(name, { group: "Evening clas" });
  expect(plansOf("tom")[0]).toBe("Our spring with books 2|!x1|!x2");
  expect(plansOf("peter")[0]).toBe("Our spring with books|!x1|!x3");

  // Removes Kim's and Peter's plans. They can be restored, so no other plan may take their title.
  for (const name of ["kim", "peter"]) give(name, "");
  give("marta", "Our spring with books|!x9");
  await change("marta", { group: "Evening clas" });
  expect(plansOf("marta")[0]).toBe("Our spring with books 3|!x9");

  // Plans without lessons differ by their notes.
  give("marta", "Our homework|%Read a book");
  give("tom", "Our homework|%Write a letter");
  for (const name of ["marta", "tom"]) await change(name, { group: "Morning class" });
  expect(plansOf("tom")[0]).toBe("Our homework 2|%Write a letter");
});

test("members who change groups one after the other still share their plan, even with notes of their own", async () => {
  const field = positionInRecord("teacherPlan");
  const plans = {
    tom: "Our spring with books|!x1|%Well done, Tom|!x2",
    kim: "Our spring with books|!x1|!x2|%Read more, Kim",
    peter: "Our spring with books|!x1|!x2",
  };
  for (const [name, plan] of Object.entries(plans)) accounts.setField(find(name), "Spanish", field, plan);
  accounts.setField(find("marta"), "Spanish", field, "Our spring with books|!x9");
  for (const [group, title] of [
    ["Morning class", "Our spring with books"],
    // Marta has another plan with this title there.
    ["Evening class", "Our spring with books 2"],
  ] as const)
    for (const [name, plan] of Object.entries(plans)) {
      await change(name, { group });
      expect(accounts.fieldValue(find(name), "Spanish", field)).toBe(
        plan.replace("Our spring with books", title),
      );
    }
});
