import { expect, it } from "vitest";
import type { Question } from "./exercise-definition.ts";
import { points } from "./scoring-rules.ts";
import { addToScore, addWrongAttempt, tallyForNextQuestion } from "./score-so-far.ts";

const question = (number: number, skipsRevision?: true) => ({ number, skipsRevision }) as Question;

it("charges the first error of each question, counts all, and notes each question once", () => {
  let tally = { score: 0, errors: 0, missed: [] as readonly number[], hadError: false };
  for (const number of [3, 3, 1, 3]) {
    if (number !== tally.missed.at(-1)) tally = tallyForNextQuestion(tally);
    tally = addWrongAttempt(tally, question(number), points.typed);
  }
  expect(addToScore(tally, 65)).toEqual({ score: 65 - 3 * 50, errors: 4, missed: [3, 1], hadError: true });
  expect(addWrongAttempt(tally, question(7, true), points.typed).missed).toEqual([3, 1]);
});
