// Measures how many fair answers the typed exercises accept. Print some questions, and write down every answer that a
// teacher would accept, without looking at the solutions. Then let this program judge your answers: it lists those that
// don't count as right.
//
// npm run answers                          prints 200 random questions, as learners see them
// npm run answers -- --seed 7 --count 50   prints 50 other questions
// npm run answers -- answers.txt           judges the answers in a file: "12: carro | coche" answers question 12.
//                                          Needs the same --seed and --count as when printing

import { createHash } from "node:crypto";
import { existsSync, readFileSync } from "node:fs";
import { parseArgs } from "node:util";
import { answerCells, createAnswerBlanks } from "../app/exercise/answers/answer-blanks.ts";
import { judgeTypedAnswer } from "../app/exercise/answers/typed-question-state.ts";
import { plainText } from "../app/ui/formatted-text.tsx";
import { type TypedQuestion, typedQuestionsOfLesson } from "./check/typed-questions.ts";
import { compilableLessons } from "./compilable-lessons.ts";

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { seed: { type: "string", default: "1" }, count: { type: "string", default: "200" } },
});

/**
 * Sorts the questions at random. The key depends only on the question and `--seed`, so editing one question keeps all
 * others in their order.
 */
const sortKey = ({ title, question }: TypedQuestion) =>
  createHash("sha256").update(`${values.seed} ${title} ${question.english} ${question.answer}`).digest("hex");

const questionsByLesson = await Promise.all(
  compilableLessons().map((lesson) => typedQuestionsOfLesson(...lesson)),
);
const bySortKey = new Map(questionsByLesson.flat().map((question) => [sortKey(question), question]));
const chosenQuestions = [...bySortKey.keys()]
  .sort()
  .slice(0, Number(values.count))
  .map((key) => bySortKey.get(key)!);

const [file] = positionals;
if (file && !existsSync(file)) {
  console.error(`There is no file "${file}".`);
  process.exitCode = 2;
} else if (file) judgeAnswers(readFileSync(file, "utf8"));
else
  for (const [index, question] of chosenQuestions.entries())
    console.log(`${index + 1}. ${questionText(question)}`);

function questionText({ title, question, hidesAnswerLength }: TypedQuestion): string {
  const { sentence, english, article = "", answer } = question;
  const cells = answerCells(
    createAnswerBlanks(answer, () => 0),
    null,
  );
  const slots = cells
    .map((cell) => (cell.kind === "space" ? "  " : cell.kind === "punctuation" ? cell.text : "_ "))
    .join("");
  return [
    plainText(title),
    sentence && plainText(sentence.withGap).replace(/\u00a0+/g, "____"),
    plainText(english),
    !hidesAnswerLength && `[${article}${slots.trim()}]`,
  ]
    .filter(Boolean)
    .join("\n   ");
}

function judgeAnswers(text: string): void {
  let answerCount = 0;
  let right = 0;
  for (const line of text.split("\n")) {
    const [, number, given] = /^\s*(\d+)\s*[:.]\s*(.+)$/.exec(line) ?? [];
    const typedQuestion = chosenQuestions[Number(number) - 1];
    if (!typedQuestion || !given) continue;
    for (const answer of given.split("|").map((one) => one.trim())) {
      const { kind } = judgeTypedAnswer(typedQuestion.question, answer, typedQuestion.rules);
      answerCount++;
      if (kind === "right") right++;
      else
        console.log(
          `${number} ${typedQuestion.reference}: "${answer}" is ${kind} for "${typedQuestion.question.answer}", ${plainText(typedQuestion.question.english)}`,
        );
    }
  }
  const share = answerCount ? `: ${((100 * right) / answerCount).toFixed(1)} %` : "";
  console.log(`${right} of ${answerCount} answers count as right${share}`);
}
