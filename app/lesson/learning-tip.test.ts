import { expect, test } from "vitest";
import { allLearningTips, learningTipAt } from "./learning-tip.ts";

test("a tip on articles comes when the learner has met them", () => {
  const all = allLearningTips().flatMap(([, tips]) => tips);
  const tipsOf = (hasTaken: boolean) =>
    new Set(all.map((_, place) => learningTipAt(place / all.length, () => hasTaken)));
  expect(tipsOf(true)).toEqual(new Set(all));
  expect([...tipsOf(false)].join()).not.toContain("article");
});
