// Checks lessons, and reports what their authors should correct or decide. Lessons are named by kind and number:
// block (grammar), vocab, convo or verb, and story.
//
// npm run check                        checks all lessons and stories
// npm run check block/12               checks one lesson, and lists its new words
// npm run check block/12 -- --borrowed lists the sentences that grammar lessons borrow from it. For a grammar lesson,
//                                      also lists those that it borrows itself, or could borrow
// npm run check block/12 -- --answers  lists, for each question, answers to other questions that are accepted, and
//                                      synonyms that are refused
// npm run check -- --answers           lists refused synonyms on which no author has decided
// npm run check -- --dictionary        lists dictionary words that are misspelled, or that a search doesn't find
// npm run check verb/34 -- --expect    lists the verb forms that the sentences of this lesson must use
// npm run check -- --missing           lists the lessons that are not written yet

import { parseArgs } from "node:util";
import { lessons as lessonsOfCourse } from "../../course/lessons.ts";
import { storyOrder } from "../../course/map/story-levels.ts";
import { moduleKeys } from "../../course/modules.ts";
import { allLessonsAndStories, isInCourseMap, type SourceKind } from "../compilable-lessons.ts";
import { languagePracticeSentences } from "../course-wide-files.ts";
import { outdatedTranslations } from "../translate/translation-faults.ts";
import { answersToReview, undecidedSynonyms } from "./answers-to-review.ts";
import { changedPositionFaults } from "./changed-sentence-positions.ts";
import { dictionaryFaults } from "./dictionary-entries.ts";
import { languagePracticeShortages } from "./language-practice-shortages.ts";
import { lessonFaults } from "./lesson.ts";
import { newWordsReport } from "./new-words.ts";
import { borrowedSentenceProposals, lentSentencesReport } from "./sentences-borrowed-from-other-lessons.ts";
import { verbLessonRequirements } from "./verb-lesson.ts";

type Lesson = [kind: SourceKind, number: number];
const kinds: readonly string[] = [...moduleKeys, "story"];

const isGiven = { type: "boolean" } as const;
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { missing: isGiven, expect: isGiven, borrowed: isGiven, dictionary: isGiven, answers: isGiven },
});
// An option before "--" doesn't reach this program. npm passes it on as an environment variable.
const hasOption = (option: keyof typeof values) =>
  values[option] || process.env[`npm_config_${option}`] === "true";

const written = new Set(allLessonsAndStories().map(String));
const lessons = positionals.map(parseLessonName);
if (hasOption("missing")) reportMissing();
else if (hasOption("expect"))
  for (const [kind, number] of lessons)
    console.log(
      kind === "verb" ? verbLessonRequirements(number).join("\n") : "Only verb lessons have a given order.",
    );
else if (hasOption("borrowed")) for (const lesson of lessons) await listBorrowedSentences(lesson);
else if (hasOption("dictionary"))
  console.log((await dictionaryFaults()).join("\n") || "every word is found, and spelled right");
else if (hasOption("answers")) await listAnswers(lessons.length ? lessons : allLessonsAndStories());
else {
  await check(lessons.length ? lessons : allLessonsAndStories());
  if (!lessons.length) {
    for (const line of languagePracticeShortages(await languagePracticeSentences())) console.log(line);
    for (const line of await outdatedTranslations()) console.log(`translations to go over, ${line}`);
  }
}

function parseLessonName(name: string): Lesson {
  const [, kind, number] = /^(\w+)\/(\d+)$/.exec(name) ?? [];
  if (!kinds.includes(kind!)) {
    console.error(`Name a lesson or story like block/12, vocab/10 or story/1, not "${name}".`);
    process.exit(2);
  }
  return [kind as SourceKind, Number(number)];
}

async function check(chosen: Lesson[]): Promise<void> {
  if (lessons.length) for (const line of await newWordsOf(chosen)) console.log(line);
  const unwritten = chosen.filter((lesson) => !written.has(String(lesson)));
  if (unwritten.length)
    console.log(`not written yet: ${unwritten.map((lesson) => lesson.join("/")).join(", ")}`);
  // Drops duplicates: a wrong borrowed sentence is a fault of two lessons, the borrower and the lender.
  const faults = new Set(
    (
      await Promise.all(
        chosen.flatMap((lesson) => [lessonFaults(...lesson), changedPositionFaults(...lesson)]),
      )
    ).flat(),
  );
  for (const line of faults) console.log(line);
  console.log(
    faults.size ? `${faults.size} to mend` : `${chosen.length - unwritten.length} checked, all right`,
  );
  process.exitCode = faults.size ? 1 : 0;
}

async function newWordsOf(chosen: Lesson[]): Promise<string[]> {
  const lines = chosen.flatMap(([kind, number]) =>
    kind === "story" || !isInCourseMap(kind, number) ? [] : newWordsReport(kind, number),
  );
  return Promise.all(lines);
}

async function listAnswers(chosen: Lesson[]): Promise<void> {
  const list = lessons.length ? answersToReview : undecidedSynonyms;
  const lists = chosen.map(([kind, number]) => (kind === "story" ? [] : list(kind, number)));
  const lines = new Map((await Promise.all(lists)).flat().map((line) => [line.replace(/^\S+ /, ""), line]));
  console.log([...lines.values()].join("\n") || "no other answer to decide on");
}

async function listBorrowedSentences([kind, number]: Lesson): Promise<void> {
  if (kind === "story") return;
  const lent = await lentSentencesReport(kind, number);
  const proposed = kind === "block" ? await borrowedSentenceProposals(number) : [];
  console.log([...lent, ...proposed].join("\n") || "No grammar lesson borrows from it.");
}

function reportMissing(): void {
  const numbersOf = (kind: string) =>
    kind === "story"
      ? [...storyOrder]
      : lessonsOfCourse.filter(({ module }) => module === kind).map(({ number }) => number);
  const lines = kinds.flatMap((kind) => {
    const missing = numbersOf(kind).filter((number) => !written.has(`${kind},${number}`));
    return missing.length ? `${kind}: ${missing.sort((one, other) => one - other).join(" ")}` : [];
  });
  console.log(lines.join("\n") || "nothing is missing");
}
