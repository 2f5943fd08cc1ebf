/*
 * Checks that a change to one copy of a shared plan reaches another copy without touching the
 * entries that only one member has. Most tests produce the change with applyPlanForm, as a form
 * would, and some pass it to applyPlanChangeToCopy. The last test repeats this with many
 * pseudo-random changes.
 */
import { expect, test } from "vitest";
import {
  formatPlanEntry,
  formatTeacherPlan,
  parseTeacherPlan,
  type TeacherPlan,
} from "../../app/progress/teacher-plan.ts";
import { applyPlanChangeToCopy } from "./shared-teacher-plans.ts";
import { applyPlanForm } from "./teacher-plan-changes.ts";

const plan = (...entries: string[]) => parseTeacherPlan(["Our month", ...entries].join("|"));

// The numbers in `do` are positions in Ana's copy, counted from 0 with her note included: "remove
// 3" removes `!x2`. Tom lacks her note, so moving or changing it leaves his copy as it was.
test.each<[form: Record<string, string>, after: string, theirs: string]>([
  [
    { do: "note", text: "New", after: "!x2" },
    "Week 1|!x1|%Ana: ¡bien!|!x2|%New|!x3",
    "Week 1|!x1|!x2|%Tom: ¡bravo!|%New|!x3",
  ],
  [{ do: "up 4" }, "Week 1|!x1|%Ana: ¡bien!|!x3|!x2", "Week 1|!x1|!x3|!x2|%Tom: ¡bravo!"],
  [{ do: "remove 3" }, "Week 1|!x1|%Ana: ¡bien!|!x3", "Week 1|!x1|%Tom: ¡bravo!|!x3"],
  [{ do: "change 0", text: "Week 2" }, "Week 2|!x1|%Ana: ¡bien!|!x2|!x3", "Week 2|!x1|!x2|%Tom: ¡bravo!|!x3"],
  [
    { do: "change 2", text: "Ana: ¡muy bien!" },
    "Week 1|!x1|%Ana: ¡muy bien!|!x2|!x3",
    "Week 1|!x1|!x2|%Tom: ¡bravo!|!x3",
  ],
  [{ do: "up 2" }, "Week 1|%Ana: ¡bien!|!x1|!x2|!x3", "Week 1|!x1|!x2|%Tom: ¡bravo!|!x3"],
  [{ do: "spread 2" }, "Week 1|!x1|%Ana: ¡bien!|!x2|!x3", "Week 1|!x1|%Ana: ¡bien!|!x2|%Tom: ¡bravo!|!x3"],
  [
    { do: "rename", text: "Our second month with books" },
    "Week 1|!x1|%Ana: ¡bien!|!x2|!x3",
    "Week 1|!x1|!x2|%Tom: ¡bravo!|!x3",
  ],
])("after %j in Ana's copy of a plan, Tom's copy has the same shared entries", (form, ours, theirs) => {
  const before = plan("Week 1", "!x1", "%Ana: ¡bien!", "!x2", "!x3");
  const toms = plan("Week 1", "!x1", "!x2", "%Tom: ¡bravo!", "!x3");
  const result = applyPlanForm(before, new URLSearchParams(form), 5);
  if (typeof result === "string") throw new Error(result);
  const title = form.do === "rename" ? "Our second month with books" : "Our month";
  expect(formatTeacherPlan(result.plan)).toBe(`${title}|${ours}`);
  // `result` is spread after `before`, so that a form can supply a `before` of its own. "spread 2"
  // depends on this: if Ana's note counted as present before and missing in Tom's copy, it would
  // be left out instead of added.
  expect(formatTeacherPlan(applyPlanChangeToCopy(toms, { before, ...result, after: result.plan }))).toBe(
    `${title}|${theirs}`,
  );
});

test("removing a lesson that a plan contains twice removes only one of them", () => {
  const before = plan("!x1", "!x2", "!x1");
  const after = plan("!x1", "!x2");
  // The second `!x1` has a key of its own, with the count 1. Only that key is missing in `after`,
  // so the first `!x1` stays. Tom's note was not in `before`, so it is put back at the start.
  expect(formatTeacherPlan(applyPlanChangeToCopy(plan("%Tom", "!x1", "!x2", "!x1"), { before, after }))).toBe(
    "Our month|%Tom|!x1|!x2",
  );
});

test.each([
  ["up 4", "%Hello|Week 2|!x3|Week 1|!x1|!x2"],
  ["down 1", "%Hello|Week 2|!x3|Week 1|!x1|!x2"],
  ["down 4", "%Hello|Week 1|!x1|!x2|Week 2|!x3"],
  ["down 3", "%Hello|Week 1|!x1|Week 2|!x2|!x3"],
  ["up 5", "%Hello|Week 1|!x1|!x2|!x3|Week 2"],
])("%s: a section title moves with its lessons, and a lesson moves alone", (action, entries) => {
  // Position 4 is "Week 2", which takes `!x3` along, while position 3 is `!x2`, which moves past
  // "Week 2" alone.
  const before = plan("%Hello", "Week 1", "!x1", "!x2", "Week 2", "!x3");
  expect(applyPlanForm(before, new URLSearchParams({ do: action }), 6)).toMatchObject({
    plan: plan(...entries.split("|")),
  });
});

test("after any changes, all copies have the same shared entries and keep their member-only notes", () => {
  // The fixed seed gives the same sequence in each run, so a failure can be repeated.
  let seed = 1;
  const random = (below: number) => {
    seed = (seed * 1_103_515_245 + 12_345) % 2 ** 31;
    return Math.floor((seed / 2 ** 31) * below);
  };
  // Notes for one member start with "own". Changing a text keeps its first three letters, so a
  // changed note is still recognized.
  const textsOf = (one: TeacherPlan, isOwn: boolean) =>
    one.entries.map(formatPlanEntry).filter((text) => text.startsWith("%own") === isOwn);
  for (let history = 0; history < 300; history++) {
    // `!x1` occurs twice, so that repeated texts are tested too.
    const texts = [1, 2, 3].map(() => plan("Week 1", "!x1", "!x2", "Week 2", "!x1"));
    for (let step = 0; step < 12; step++) {
      const member = random(3);
      const before = texts[member]!;
      const at = random(before.entries.length);
      const entry = before.entries[at] ? formatPlanEntry(before.entries[at]) : "";
      const forms: Record<string, string>[] = [
        { do: `up ${at}`, entry },
        { do: `down ${at}`, entry },
        { do: `remove ${at}`, entry },
        { do: `change ${at}`, entry, text: `${entry.slice(1, 4)} ${history}.${step}` },
        { do: "note alone", text: `own ${step}`, after: entry },
        { do: "note", text: `all ${step}`, after: entry },
        { do: "lessons", lesson: `vocab${1 + random(4)}`, after: entry },
      ];
      const form = forms[random(forms.length)]!;
      const result = applyPlanForm(before, new URLSearchParams(form), at);
      if (typeof result === "string") continue;
      texts[member] = result.plan;
      if (form.do === "note alone") continue;
      const change = { before, after: result.plan, changed: result.changed };
      for (const other of [0, 1, 2].filter((one) => one !== member)) {
        const theirs = texts[other]!;
        texts[other] = applyPlanChangeToCopy(theirs, change);
        // Member-only notes are sorted, because just their presence is compared. The shared
        // entries must also be in the same order.
        expect(textsOf(texts[other]!, true).sort()).toEqual(textsOf(theirs, true).sort());
        expect(textsOf(texts[other]!, false)).toEqual(textsOf(result.plan, false));
      }
    }
  }
});
