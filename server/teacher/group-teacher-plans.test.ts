/*
 * Runs GroupTeacherPlans on a database in a temporary directory and compares the plan texts that
 * end up in the members' records. The helpers read the group anew for each step, turn a form into
 * a changed plan with applyPlanForm, and pass it to the plans object, which saves it. The tests
 * share one database, so each uses group names of its own. Within a test, the steps build on each
 * other, so their order matters.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test } from "vitest";
import { positionInRecord } from "../../app/progress/learner-record-fields.ts";
import { type Account, Accounts } from "../accounts/accounts.ts";
import { closeDatabase, openDatabase } from "../accounts/database.ts";
import { AccountCommands } from "../commands/account-commands.ts";
import { GroupTeacherPlans } from "./group-teacher-plans.ts";
import { applyPlanForm } from "./teacher-plan-changes.ts";

const dataDir = mkdtempSync(join(tmpdir(), "group-plans-"));
const database = openDatabase(dataDir);
const accounts = new Accounts(database);
const plans = new GroupTeacherPlans(accounts);
afterAll(() => {
  closeDatabase(database);
  rmSync(dataDir, { recursive: true });
});

const add = (name: string, group: string) =>
  accounts.add({ email: `${name}@example.org`, name, password: "hola", group });
const textOf = (member: Account) => accounts.fieldValue(member, "Spanish", positionInRecord("teacherPlan"));
const setPlan = (member: Account, text: string) =>
  accounts.setField(member, "Spanish", positionInRecord("teacherPlan"), text);
/**
 * The account is looked up again by its id, because a test moves Ben to another group after his
 * object was created.
 */
const planned = (member: Account) => {
  const group = plans.read(accounts.byId(member.id)!.groupId!);
  return { group, one: group.find((one) => one.member.id === member.id)! };
};
/**
 * A string from applyPlanForm is unexpected here and throws. A string from plans.change is
 * returned, so that tests can check the message. A `do` that ends with " alone" changes this
 * member's copy only.
 */
const change = (member: Account, form: Record<string, string>) => {
  const { group, one } = planned(member);
  const result = applyPlanForm(one.plan, new URLSearchParams(form), one.plan.entries.length);
  if (typeof result === "string") throw new Error(result);
  return plans.change(one, group, result, form.do!.endsWith(" alone"));
};
/**
 * `keeps` lists entries in their stored form, such as "%Ben: read more", that the receiver doesn't
 * get.
 */
const give = (from: Account, to: Account, keeps: string[] = []) => {
  const { group, one } = planned(from);
  plans.giveTo(one, [group.find(({ member }) => member.id === to.id)!], group, keeps);
};

test("a plan can be given to other members, to new ones, and to another group", async () => {
  const [ben, emma, kate] = [
    await add("Ben", "Evening"),
    await add("Emma", "Evening"),
    await add("Kate", "Evening"),
  ];
  // Ben's title is the default one with his name, so giving the plan renames it after the group,
  // in his own copy too.
  setPlan(ben, "Lesson plan for Ben|!x1|%Ben: read more|!x2");
  give(ben, emma, ["%Ben: read more"]);
  expect([textOf(ben), textOf(emma)]).toEqual([
    "Lesson plan for Evening|!x1|%Ben: read more|!x2",
    "Lesson plan for Evening|!x1|!x2",
  ]);

  // Ben has the plan under the same title but without this note. So giveTo treats the note as
  // Emma's own, and Kate doesn't get it.
  change(emma, { do: "note alone", text: "Emma: great" });
  give(emma, kate);
  expect(textOf(kate)).toBe("Lesson plan for Evening|!x1|!x2");
  expect(textOf(emma)).toBe("Lesson plan for Evening|!x1|!x2|%Emma: great");
  plans.restoreEarlier([planned(kate).one]);
  expect(textOf(kate)).toBe("");

  await new AccountCommands(database, accounts).change(kate.email, { name: "Kate Hill" });
  setPlan(kate, "Lesson plan for Kate Hill|!y1");
  expect(change(kate, { do: "rename", text: "Lesson plan for Evening" })).toContain("title already");

  const ida = await add("Ida", "Morning");
  // Ben's title still names the Evening group. As nobody in Morning has this plan, it counts as
  // unnamed and gets the new group's name.
  await new AccountCommands(database, accounts).change(ben.email, { group: "Morning" });
  give(ben, ida, ["%Ben: read more"]);
  expect(textOf(ida)).toBe("Lesson plan for Morning|!x1|!x2");

  // The two titles differ only in the space after the comma, and must still count as the same.
  setPlan(ida, "Spring, summer and autumn|!x1");
  expect(change(ben, { do: "rename", text: "Spring,summer and autumn" })).toContain("title already");
});

test("a removed copy of a plan gets the group's later changes, and can be restored", async () => {
  const [finn, grace, hugo] = [
    await add("Finn", "Noon"),
    await add("Grace", "Noon"),
    await add("Hugo", "Noon"),
  ];
  for (const member of [finn, grace, hugo]) setPlan(member, "Our first month|!x1|!x2");
  change(finn, { do: "note alone", text: "Finn: great" });

  // Finn's copy becomes his earlier plan. It keeps its title, so plans.change still finds it and
  // makes the later changes there, including the new title.
  plans.remove(finn);
  change(grace, { do: "lessons", lesson: "vocab3" });
  change(grace, { do: "remove 0" });
  change(hugo, { do: "note alone", text: "Hugo: great" });
  change(hugo, { do: "rename", text: "Our spring with books" });
  plans.restoreEarlier([planned(finn).one]);
  expect([finn, grace, hugo].map(textOf)).toEqual([
    "Our spring with books|!x2|%Finn: great|!x3",
    "Our spring with books|!x2|!x3",
    "Our spring with books|!x2|!x3|%Hugo: great",
  ]);

  const withNote = textOf(finn);
  plans.remove(finn);
  give(grace, finn);
  expect(textOf(finn)).toBe(withNote);
  // Finn had no plan when Grace gave him this one. With his id in the list he has none again, and
  // his copy with the note stays available for the next call.
  plans.restoreEarlier([planned(finn).one], [String(finn.id)]);
  expect(textOf(finn)).toBe("");
  plans.restoreEarlier([planned(finn).one]);
  expect(textOf(finn)).toBe(withNote);

  // Finn and Hugo remove their copies of the plan, and then Grace adds a note and a lesson. If they restore
  // their copies, they get the new lesson, but not the note.
  for (const member of [finn, hugo]) plans.remove(member);
  // Nobody else has the plan now, so plans.change takes the note as meant for Grace alone and
  // leaves the removed copies as they are. The lesson after it does reach them.
  change(grace, { do: "note", text: "Grace: great" });
  change(grace, { do: "lessons", lesson: "vocab4" });
  plans.restoreEarlier([planned(hugo).one]);
  expect(textOf(hugo)).toBe("Our spring with books|!x2|!x3|%Hugo: great|!x4");

  // A removed plan can be restored, so no other plan may take its title.
  setPlan(hugo, "A plan for the summer|!x9");
  plans.remove(grace);
  expect(change(hugo, { do: "rename", text: "Our spring with books" })).toContain("title already");
  // Grace's removed plan occupies the title that Finn's plan would get from the group's name, so
  // his gets the number 2.
  setPlan(grace, "Lesson plan for Noon|!x1");
  plans.remove(grace);
  setPlan(finn, "Lesson plan for Finn|!x9");
  give(finn, hugo);
  expect(textOf(hugo)).toBe("Lesson plan for Noon 2|!x9");
});

test("what a plan had for one member alone comes back after another plan", async () => {
  const [marta, emil] = [await add("Marta", "Spring"), await add("Emil", "Spring")];
  for (const member of [marta, emil]) setPlan(member, "Our Spanish month|!x1");
  change(emil, { do: "note alone", text: "Emil: great" });
  change(emil, { do: "lessons alone", lesson: "vocab7" });
  const before = textOf(emil);
  plans.remove(marta);
  setPlan(marta, "Plan for the holidays|!x9");
  // Emil's copy is replaced and kept as his earlier plan. When he gets the first plan again,
  // giveTo finds that copy by its title and adds what it has beyond Marta's: the note and also the
  // lesson.
  give(marta, emil);
  plans.restoreEarlier([planned(marta).one]);
  give(marta, emil);
  expect(textOf(emil)).toBe(before);
});

test("a removed plan can be brought back after the member has got another one", async () => {
  const [paco, jack] = [await add("Paco", "Summer"), await add("Jack", "Summer")];
  setPlan(paco, "Our Spanish month|!x1");
  setPlan(jack, "Lesson plan for Jack|!x5");
  plans.remove(jack);
  // Jack has no plan at this moment, so giveTo leaves his earlier plan untouched instead of
  // replacing it.
  give(paco, jack);
  plans.restoreEarlier([planned(jack).one]);
  expect(textOf(jack)).toBe("Lesson plan for Jack|!x5");
});

test("a plan with a thousand entries has no room for more, but can be shortened", async () => {
  const mia = await accounts.add({ email: "mia@example.org", name: "Mia", password: "hola", group: "Night" });
  // With its title, the text has 1001 parts, and the limit is 1000. Removing an entry leaves 1000,
  // and plans.change doesn't check the length of a shortened plan anyway.
  const plan = `Our first year${"|!x1".repeat(1000)}`;
  accounts.setField(mia, "Spanish", positionInRecord("teacherPlan"), plan);
  const change = (form: Record<string, string>) => {
    const group = plans.read(mia.groupId!);
    const result = applyPlanForm(group[0]!.plan, new URLSearchParams(form), 0);
    return plans.change(group[0]!, group, result as Exclude<typeof result, string>, false);
  };
  expect(change({ do: "lessons", lesson: "vocab3" })).toContain("no room");
  expect(change({ do: "remove 0" })).toBeUndefined();
});
