import { numbers } from "../../course/map/rows.ts";
import { lessons as lessonsOfCourse } from "../../course/map.ts";
import { moduleKeys } from "../../course/modules.ts";
import { numberOfStories } from "../../course/story/catalogue.ts";
import { practiceSentences } from "../course.ts";
import { lessonsBehind } from "../translate/complaints.ts";
import { type SourceKind, writtenTexts } from "../written.ts";
import { answersToJudge } from "./answers.ts";
import { expectedOf } from "./expected.ts";
import { scarceLengths } from "./lengths.ts";
import { complaintsAbout } from "./lesson.ts";
import { loanProposals } from "./loans.ts";
import { newWordsInWords } from "./new-words.ts";

// npm run check                        every written lesson and story
// npm run check block/12               one lesson, with the words it is the first to say; stories are named story/1
// npm run check block/12 -- --expect   what it must hold
// npm run check block/12 -- --loans    sentences of other lessons for it to borrow
// npm run check block/12 -- --answers  other answers of its exercises that pass, or might be right as well
// npm run check -- --missing           lessons that are not written yet

type Lesson = [module: SourceKind, number: number];
const kinds: readonly string[] = [...moduleKeys, "story"];

const words = process.argv.slice(2);
// npm keeps options that stand before "--" to itself and passes them on as settings.
const asked = (option: string) =>
  words.includes(`--${option}`) || process.env[`npm_config_${option}`] === "true";

const written = new Set(writtenTexts().map(String));
const lessons = words.filter((word) => !word.startsWith("--")).map(lessonNamed);
if (asked("missing")) reportMissing();
else if (asked("expect")) for (const lesson of lessons) console.log((await expectedOf(...lesson)).join("\n"));
else if (asked("loans"))
  for (const [, number] of lessons) console.log((await loanProposals(number)).join("\n"));
else if (asked("answers")) await listAnswers(lessons.length ? lessons : writtenTexts());
else {
  await check(lessons.length ? lessons : writtenTexts());
  if (!lessons.length) {
    for (const line of scarceLengths(await practiceSentences())) console.log(line);
    for (const line of await lessonsBehind()) console.log(`translations to go over, ${line}`);
  }
}

function lessonNamed(name: string): Lesson {
  const [, module, number] = /^(\w+)\/(\d+)$/.exec(name) ?? [];
  if (!kinds.includes(module!) || (module === "story" && !isStory(Number(number)))) {
    console.error(`Name a lesson or story like block/12, vocab/10 or story/1, not "${name}".`);
    process.exit(2);
  }
  return [module as SourceKind, Number(number)];
}

async function check(chosen: Lesson[]): Promise<void> {
  if (lessons.length) for (const line of await newWordsOf(chosen)) console.log(line);
  const unwritten = chosen.filter((lesson) => !written.has(String(lesson)));
  if (unwritten.length)
    console.log(`not written yet: ${unwritten.map((lesson) => lesson.join("/")).join(", ")}`);
  // A loan that went wrong is told to both lessons.
  const complaints = new Set((await Promise.all(chosen.map((lesson) => complaintsAbout(...lesson)))).flat());
  for (const line of complaints) console.log(line);
  console.log(
    complaints.size ? `${complaints.size} to mend` : `${chosen.length - unwritten.length} checked, all right`,
  );
  process.exitCode = complaints.size ? 1 : 0;
}

/** Exercise pages and practices only repeat what lessons say. */
async function newWordsOf(chosen: Lesson[]): Promise<string[]> {
  const lines = chosen.map(([module, number]) => module !== "story" && newWordsInWords(module, number));
  return (await Promise.all(lines)).filter((line) => typeof line === "string");
}

async function listAnswers(chosen: Lesson[]): Promise<void> {
  const lists = chosen.map(([module, number]) => (module === "story" ? [] : answersToJudge(module, number)));
  console.log((await Promise.all(lists)).flat().join("\n") || "no other answer passes");
}

function isStory(number: number): boolean {
  return number >= 1 && number <= numberOfStories;
}

function reportMissing(): void {
  const numbersOf = (kind: string) =>
    kind === "story"
      ? numbers(1, numberOfStories)
      : lessonsOfCourse.filter(({ module }) => module === kind).map(({ number }) => number);
  const lines = kinds.flatMap((kind) => {
    const missing = numbersOf(kind).filter((number) => !written.has(`${kind},${number}`));
    return missing.length ? `${kind}: ${missing.sort((one, other) => one - other).join(" ")}` : [];
  });
  console.log(lines.join("\n") || "nothing is missing");
}
