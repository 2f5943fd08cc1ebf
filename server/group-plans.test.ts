import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test } from "vitest";
import { serverFields } from "../app/progress/account-fields.ts";
import { Accounts } from "./accounts.ts";
import { closeDatabase, openDatabase } from "./database.ts";
import { GroupPlans } from "./group-plans.ts";
import { changedPlan } from "./plan-changes.ts";
import { Register } from "./register.ts";

const dataDir = mkdtempSync(join(tmpdir(), "group-plans-"));
const database = openDatabase(dataDir);
const accounts = new Accounts(database);
const plans = new GroupPlans(accounts);
afterAll(() => {
  closeDatabase(database);
  rmSync(dataDir, { recursive: true });
});

test("a plan goes from one learner to the class, to who comes late, and into the next class", async () => {
  const add = (name: string, group: string) =>
    accounts.add({ email: `${name}@example.org`, name, password: "hola", group });
  const [ben, emma, kate] = [
    await add("Ben", "Evening"),
    await add("Emma", "Evening"),
    await add("Kate", "Evening"),
  ];
  const textOf = (member: typeof ben) => accounts.field(member, "Spanish", serverFields.teacherPlan);
  const planned = (member: typeof ben) => {
    const group = plans.read(accounts.byId(member.id)!.groupId!);
    return { group, one: group.find((one) => one.member.id === member.id)! };
  };
  const give = (from: typeof ben, to: typeof ben, keeps: string[] = []) => {
    const { group, one } = planned(from);
    plans.give(one, [group.find(({ member }) => member.id === to.id)!], group, keeps);
  };

  accounts.setField(ben, "Spanish", serverFields.teacherPlan, "Lesson plan for Ben|!x1|%Ben: read more|!x2");
  give(ben, emma, ["%Ben: read more"]);
  expect([textOf(ben), textOf(emma)]).toEqual([
    "Lesson plan for Evening|!x1|%Ben: read more|!x2",
    "Lesson plan for Evening|!x1|!x2",
  ]);

  const { group, one } = planned(emma);
  const note = changedPlan(one.plan, new URLSearchParams({ do: "note alone", text: "Emma: great" }), 2);
  plans.change(one, group, note as Exclude<typeof note, string>, true);
  give(emma, kate);
  expect(textOf(kate)).toBe("Lesson plan for Evening|!x1|!x2");
  expect(textOf(emma)).toBe("Lesson plan for Evening|!x1|!x2|%Emma: great");
  plans.bringBack([planned(kate).one]);
  expect(textOf(kate)).toBe("");

  // Two plans of one name would become one.
  await new Register(database, accounts).change(kate.email, { name: "Kate Hill" });
  accounts.setField(kate, "Spanish", serverFields.teacherPlan, "Lesson plan for Kate Hill|!y1");
  const hill = planned(kate);
  expect(
    plans.change(
      hill.one,
      hill.group,
      { plan: { ...hill.one.plan, title: "Lesson plan for Evening" } },
      false,
    ),
  ).toContain("title already");

  const ida = await add("Ida", "Morning");
  await new Register(database, accounts).change(ben.email, { group: "Morning" });
  give(ben, ida, ["%Ben: read more"]);
  expect(textOf(ida)).toBe("Lesson plan for Morning|!x1|!x2");
});
