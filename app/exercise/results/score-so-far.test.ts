import { expect, it } from "vitest";
import type { Question } from "../exercise-definition.ts";
import { addError, addPoints, resetHadError } from "./score-so-far.ts";
import { scoringRules } from "./scoring-rules.ts";

const question = (number: number, skipsRevision?: true) => ({ number, skipsRevision }) as Question;

it("counts all errors, but only the first one of a question costs points", () => {
  let score = { score: 0, errors: 0, missed: [] as readonly number[], hadError: false };
  for (const number of [3, 3, 1, 3]) {
    if (number !== score.missed.at(-1)) score = resetHadError(score);
    score = addError(score, question(number), scoringRules.typed);
  }
  expect(addPoints(score, 65)).toEqual({ score: 65 - 3 * 50, errors: 4, missed: [3, 1], hadError: true });
  expect(addError(score, question(7, true), scoringRules.typed).missed).toEqual([3, 1]);
});
