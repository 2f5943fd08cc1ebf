// npm run answers                        two hundred questions of typed exercises by chance, as learners see them
// npm run answers -- --seed 7 --count 50 others, or fewer
// npm run answers -- replies.txt         judges replies to them: "12: carro | coche" answers question 12
//
// Whoever answers writes down all that a fair teacher would take, before seeing what the exercises take.

import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { parseArgs } from "node:util";
import { cellsOf, letterBoard } from "../app/exercise/letter-board.ts";
import { verdictOn } from "../app/exercise/typed-answer.ts";
import { plainText } from "../app/ui/course-text.tsx";
import { type Written, writtenQuestions } from "./check/typed-questions.ts";
import { writtenLessons } from "./written-lessons.ts";

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { seed: { type: "string", default: "1" }, count: { type: "string", default: "200" } },
});

/** A changed question takes itself out of the draw, and leaves the others. */
const lot = ({ title, question }: Written) =>
  createHash("sha256").update(`${values.seed} ${title} ${question.english} ${question.answer}`).digest("hex");

const pages = await Promise.all(writtenLessons().map((lesson) => writtenQuestions(...lesson)));
// Practices hold some questions twice.
const byLot = new Map(pages.flat().map((question) => [lot(question), question]));
const drawn = [...byLot.keys()]
  .sort()
  .slice(0, Number(values.count))
  .map((key) => byLot.get(key)!);

const [file] = positionals;
if (file) judgeReplies(readFileSync(file, "utf8"));
else for (const [index, question] of drawn.entries()) console.log(`${index + 1}. ${asSeen(question)}`);

function asSeen({ title, question, hidesLength }: Written): string {
  const { sentence, english, lead = "", answer } = question;
  const cells = cellsOf(
    letterBoard(answer, () => 0),
    null,
  );
  const slots = cells
    .map((cell) => (cell.kind === "gap" ? "  " : cell.kind === "sign" ? cell.text : "_ "))
    .join("");
  return [
    plainText(title),
    sentence && plainText(sentence.asked).replace(/\u00a0+/g, "____"),
    plainText(english),
    !hidesLength && `[${lead}${slots.trim()}]`,
  ]
    .filter(Boolean)
    .join("\n   ");
}

function judgeReplies(text: string): void {
  let replies = 0;
  let right = 0;
  for (const line of text.split("\n")) {
    const [, number, given] = /^\s*(\d+)\s*[:.]\s*(.+)$/.exec(line) ?? [];
    const written = drawn[Number(number) - 1];
    if (!written || !given) continue;
    for (const reply of given.split("|").map((one) => one.trim())) {
      const { kind } = verdictOn(written.question, reply, written.rules);
      replies++;
      if (kind === "right") right++;
      else
        console.log(
          `${number} ${written.place}: "${reply}" is ${kind} for "${written.question.answer}", ${plainText(written.question.english)}`,
        );
    }
  }
  console.log(`${right} of ${replies} replies count as right: ${((100 * right) / replies).toFixed(1)} %`);
}
