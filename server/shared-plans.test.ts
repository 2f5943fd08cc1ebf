/*
 * Checks that a change to one member's plan reaches another member's copy, and that titles and
 * lessons move rightly. A form runs through changedPlan, and carriedOver then applies its result
 * to the other plan, which has an entry of its own. Plans are compared as text, so the order of
 * entries counts.
 */
import { expect, test } from "vitest";
import { planIn, planText } from "../app/progress/teacher-plan.ts";
import { changedPlan } from "./plan-changes.ts";
import { carriedOver } from "./shared-plans.ts";

const plan = (...entries: string[]) => planIn(["Our month", ...entries].join("|"));

test.each<[form: Record<string, string>, after: string, theirs: string]>([
  [
    { do: "note", text: "New", after: "!x2" },
    "Week 1|!x1|%Ana: ¡bien!|!x2|%New|!x3",
    "Week 1|!x1|!x2|%Tom: ¡bravo!|%New|!x3",
  ],
  [{ do: "up 4" }, "Week 1|!x1|%Ana: ¡bien!|!x3|!x2", "Week 1|!x1|!x3|!x2|%Tom: ¡bravo!"],
  [{ do: "remove 3" }, "Week 1|!x1|%Ana: ¡bien!|!x3", "Week 1|!x1|%Tom: ¡bravo!|!x3"],
  [{ do: "change 0", text: "Week 2" }, "Week 2|!x1|%Ana: ¡bien!|!x2|!x3", "Week 2|!x1|!x2|%Tom: ¡bravo!|!x3"],
  // What one member alone has stays so.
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
])("%j in Ana's text of a plan changes Tom's", (form, ours, theirs) => {
  const before = plan("Week 1", "!x1", "%Ana: ¡bien!", "!x2", "!x3");
  const toms = plan("Week 1", "!x1", "!x2", "%Tom: ¡bravo!", "!x3");
  // The 5 is the place for new entries, here the end of the plan. The "note" row lands at index 4
  // instead, because its "after" names "!x2".
  const result = changedPlan(before, new URLSearchParams(form), 5);
  if (typeof result === "string") throw new Error(result);
  const title = form.do === "rename" ? "Our second month with books" : "Our month";
  expect(planText(result.plan)).toBe(`${title}|${ours}`);
  // The result is spread behind "before" because "spread" brings its own: the plan without Ana's
  // entry, which then counts as new for Tom.
  expect(planText(carriedOver(toms, { before, ...result, after: result.plan }))).toBe(`${title}|${theirs}`);
});

test("a lesson that a plan has twice is moved and taken out one at a time", () => {
  const before = plan("!x1", "!x2", "!x1");
  const after = plan("!x1", "!x2");
  expect(planText(carriedOver(plan("%Tom", "!x1", "!x2", "!x1"), { before, after }))).toBe(
    "Our month|%Tom|!x1|!x2",
  );
});

// Indexes count from "%Hello" as 0, so "up 4" lifts "Week 2" with "!x3" over the whole of "Week
// 1". "down 3" takes "!x2" past the title "Week 2", and so into that section.
test.each([
  ["up 4", "%Hello|Week 2|!x3|Week 1|!x1|!x2"],
  ["down 1", "%Hello|Week 2|!x3|Week 1|!x1|!x2"],
  ["down 4", "%Hello|Week 1|!x1|!x2|Week 2|!x3"],
  ["down 3", "%Hello|Week 1|!x1|Week 2|!x2|!x3"],
  ["up 5", "%Hello|Week 1|!x1|!x2|!x3|Week 2"],
])("%s: a title takes its lessons along, a lesson goes alone", (action, entries) => {
  const before = plan("%Hello", "Week 1", "!x1", "!x2", "Week 2", "!x3");
  expect(changedPlan(before, new URLSearchParams({ do: action }), 6)).toMatchObject({
    plan: plan(...entries.split("|")),
  });
});
