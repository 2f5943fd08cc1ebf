/*
 * Pins how typed answers to real course questions are judged: each row names a page, the expected
 * answer, what is typed and the verdict. The questions come from the written lessons, so editing
 * those can break a row.
 */
import { expect, it } from "vitest";
import { verdictOn } from "../../app/exercise/typed-answer.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { writtenQuestions } from "./questions.ts";

it.each([
  ["another lesson's word", "vocab/4", "Nueve", "nieve", "wrong"],
  ["no word at all", "vocab/4", "Nueve", "nuve", "spelling"],
  ["sixth as a woman", "vocab/6", "Sexto", "sexta", "right"],
  ["another article", "block/3", "Un", "uno", "wrong"],
  ["another gender", "block/88", "pocas", "pocos", "wrong"],
  ["another person", "block/65", "Está", "están", "wrong"],
  ["a letter more", "block/88", "pocas", "poccas", "spelling"],
])("%s: %s asks for %j, and %j is %s", async (_, page, answer, typed, verdict) => {
  const [module, number] = page.split("/") as [ModuleKey, string];
  const questions = await writtenQuestions(module, Number(number));
  // Takes the first question with exactly this answer; if none is left, the destructuring throws
  // and the row fails.
  const { question, rules } = questions.find(({ question }) => question.answer === answer)!;
  expect(verdictOn(question, typed, rules).kind).toBe(verdict);
});
