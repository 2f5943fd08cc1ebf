import { expect, test } from "vitest";
import { allLearningTips, pickLearningTip } from "./learning-tip.ts";

test("shows the tip on articles only to learners who have taken the lesson on them", () => {
  const all = allLearningTips().flatMap(([, tips]) => tips);
  const tipsOf = (hasTaken: boolean) =>
    new Set(all.map((_, index) => pickLearningTip(index / all.length, () => hasTaken)));
  expect(tipsOf(true)).toEqual(new Set(all));
  expect([...tipsOf(false)].join()).not.toContain("article");
});
