/*
 * Tests how typed answers are judged, using questions from real lessons. Each row gives a lesson,
 * the answer of one of its questions, what a learner types and the expected verdict. The test
 * builds the lesson's questions, picks the one with that answer, and judges the typed text by the
 * rules that come with it. The rows therefore depend on the lessons: if a lesson no longer asks
 * for an answer, its row fails before anything is judged.
 */
import { expect, it } from "vitest";
import { judgeTypedAnswer } from "../../app/exercise/answers/typed-question-state.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { typedQuestionsOfLesson } from "./typed-questions.ts";

// Several rows differ in one detail, to pin down where a verdict changes. For "entró", typing
// "entro" merely lacks the accent, but for "entro", typing "entró" is another tense and wrong. For
// "enfermero", "la enfermera" is right and "enfermera" without its article is wrong. Keep such
// rows together when you change one.
it.each([
  ["another lesson's word", "vocab/4", "Nueve", "nieve", "wrong"],
  ["no word at all", "vocab/4", "Nueve", "nuve", "spelling"],
  ["sixth as a woman", "vocab/6", "Sexto", "sexta", "right"],
  ["another article", "block/3", "Un", "uno", "wrong"],
  ["another gender", "block/88", "pocas", "pocos", "wrong"],
  ["another person", "block/65", "Está", "están", "wrong"],
  ["another person's pronoun", "verb/66", "Me gusta", "te gusta", "wrong"],
  ["another person's pronoun", "verb/49", "Me vestí", "se vestí", "wrong"],
  ["another person's pronoun", "block/38", "le", "les", "wrong"],
  ["another person's pronoun", "verb/56", "divertirse", "divertirme", "wrong"],
  ["another person's pronoun", "vocab/2", "Cuídate", "cuidame", "wrong"],
  ["another person in a phrase", "vocab/1", "No entiendo", "no entiende", "wrong"],
  ["what sounds the same in a phrase", "vocab/1", "Lo siento", "lo ciento", "spelling"],
  ["the contrary", "vocab/1", "No entiendo", "entiendo", "wrong"],
  ["another tense, told by its accent", "verb/43", "entro", "entró", "wrong"],
  ["the same without its accent", "verb/43", "entró", "entro", "accents"],
  ["another number", "vocab/5", "Ochenta y dos", "ochenta y doce", "wrong"],
  ["two words where one is taught", "block/25", "del", "de la", "wrong"],
  ["an everyday word that no lesson teaches", "vocab/65", "boda", "bota", "wrong"],
  ["a long word that looks alike", "vocab/101", "colección", "colocación", "wrong"],
  ["another word, but only to the eye", "vocab/28", "casa", "caza", "spelling"],
  ["a form of a verb", "vocab/11", "vino", "vivo", "wrong"],
  ["a word without its accent", "vocab/29", "vaso", "acaso", "wrong"],
  ["another word within a phrase", "vocab/32", "mesa de noche", "misa de noche", "spelling"],
  ["several of them", "vocab/29", "vaso", "vasos", "spelling"],
  ["several of them", "vocab/55", "panadería", "panaderias", "spelling"],
  ["a word with another article", "vocab/10", "refrigerio", "merienda", "right"],
  ["a woman", "vocab/76", "enfermero", "la enfermera", "right"],
  ["a woman after a man's article", "vocab/76", "enfermero", "enfermera", "wrong"],
  ["a thing with a woman's name", "vocab/76", "cartero", "cartera", "wrong"],
  ["a man's title", "vocab/47", "sobrino", "la sobrina", "wrong"],
  ["the whole form", "verb/122", "en", "aprenden", "right"],
  ["the whole form of somebody else", "verb/122", "en", "aprende", "wrong"],
  ["a letter more", "block/88", "pocas", "poccas", "spelling"],
])("%s: %s asks for %j, and %j is %s", async (_, lesson, answer, typed, verdict) => {
  // Splits "verb/122" into the module and the number. The cast isn't checked at run time, so a
  // misspelled module shows up only when its lesson is looked for.
  const [module, number] = lesson.split("/") as [ModuleKey, string];
  const questions = await typedQuestionsOfLesson(module, Number(number));
  // Compares the answer exactly, including capitals and accents: "Nueve" must be written as the
  // lesson has it. If several questions share an answer, the first is used.
  const { question, rules } = questions.find(({ question }) => question.answer === answer)!;
  // Compares the kind of verdict alone, not the other details of the result.
  expect(judgeTypedAnswer(question, typed, rules).kind).toBe(verdict);
});
