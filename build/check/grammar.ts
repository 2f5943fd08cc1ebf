import type { ExamplePlan, GrammarPlan, Marks, SectionPlan } from "../../course/block/catalogue.ts";
import type { Example, GrammarLesson, Section } from "../../course/forms.ts";
import { englishMarkup, foreignMarkup, plain } from "../compile/text.ts";
import type { Complaints } from "./complaints.ts";
import { checkEnglish, checkProse, checkSpanish } from "./texts.ts";

/** Holds a grammar lesson to the general rules of the course. */
export function checkGrammarTexts(complaints: Complaints, lesson: GrammarLesson): void {
  for (const [index, paragraph] of (lesson.intro ?? []).entries()) {
    checkProse(complaints, `intro paragraph ${index + 1}`, paragraph);
  }
  if (lesson.closing) checkProse(complaints, "closing", lesson.closing);
  for (const [index, section] of lesson.sections.entries()) {
    const place = `section ${index + 1}`;
    checkSpanish(complaints, place, section.title[0]);
    checkEnglish(complaints, place, section.title[1]);
    if (section.narration) checkProse(complaints, `${place}, narration`, section.narration);
  }
  const seen = new Map<string, number>();
  for (const [index, [foreign, english, , options]] of examplesOf(lesson).entries()) {
    const place = `example ${index + 1}`;
    checkSpanish(complaints, place, foreign);
    checkEnglish(complaints, place, english);
    if (options?.exercise !== false && !markedParts(foreignMarkup(foreign), "strong").length) {
      complaints.add(place, "mark the taught part of the Spanish: *...*");
    }
    const twin = seen.get(plain(foreign));
    if (twin) complaints.add(place, `has the same Spanish as example ${twin}; write another sentence`);
    seen.set(plain(foreign), index + 1);
    const reworded = options?.exercise || {};
    if (reworded.foreign) {
      const asked = plain(reworded.foreign).replace(/\s*\([^)]*\)$/, "");
      if (asked !== plain(foreign))
        complaints.add(place, `its exercise wording says something else: "${asked}"`);
    }
  }
}

/** Holds a grammar lesson to its place in the catalogue. */
export function checkGrammarPlan(complaints: Complaints, lesson: GrammarLesson, plan: GrammarPlan): void {
  complaints.expect("intro", "number of paragraphs", lesson.intro?.length ?? 0, plan.intro ?? 0);
  complaints.expect("closing", "a spoken closing", Boolean(lesson.closing), Boolean(plan.closing));
  complaints.expect(
    "exerciseNote",
    "the note",
    lesson.exerciseNote?.replaceAll("\n", "<br>"),
    plan.exerciseNote,
  );
  complaints.expect("", "number of sections", lesson.sections.length, plan.sections.length);
  let first = 1;
  for (const [index, sectionPlan] of plan.sections.entries()) {
    const section = lesson.sections[index];
    if (!section) break;
    const place = `section ${index + 1}`;
    if (sectionPlan.title) complaints.expect(place, "title", titleOf(section), sectionPlan.title);
    for (const language of ["foreign", "english"] as const) {
      const expected = sectionPlan.sideTitle?.[language];
      if (expected === undefined) continue;
      const found = section.sideTitle?.[language]?.replaceAll("\n", "<br>");
      complaints.expect(place, `sideTitle.${language} (\\n for <br>)`, found, expected);
    }
    const lines = section.narration?.split("\n").length ?? 0;
    complaints.expect(place, "number of narration lines", lines, sectionPlan.narration ?? 0);
    complaints.expect(place, "skipTitle", Boolean(section.skipTitle), Boolean(sectionPlan.skipTitle));
    complaints.expect(place, "number of examples", section.examples.length, sectionPlan.examples);
    checkMarks(complaints, place, section.examples, sectionPlan);
    for (const [at, example] of section.examples.entries()) {
      checkExample(
        complaints,
        `example ${first + at}`,
        example,
        sectionPlan,
        plan.examples?.[first + at] ?? {},
      );
    }
    first += sectionPlan.examples;
  }
  const texts = examplesOf(lesson).map(([foreign]) => plain(foreign));
  if (plan.somewhere && !texts.some((text) => holdsWord(text, plan.somewhere!))) {
    complaints.add("", `one example must hold ${wordChoice(plan.somewhere)}: another lesson borrows it`);
  }
}

function checkMarks(complaints: Complaints, place: string, examples: Example[], plan: SectionPlan): void {
  const compare = (language: string, marks: Marks | undefined, found: string[]) => {
    if (marks === undefined) return;
    const expected: Record<string, number> = typeof marks === "string" ? { [marks]: plan.examples } : marks;
    for (const word of new Set([...Object.keys(expected), ...found])) {
      const count = found.filter((other) => other === word).length;
      if (count !== (expected[word] ?? 0)) {
        complaints.add(
          place,
          `${expected[word] ?? 0} ${language} examples must mark "${word}", not ${count}`,
        );
      }
    }
  };
  const lastOf = (parts: string[]) => (parts.at(-1) ?? "").toLowerCase();
  const foreign = examples.map((example) => lastOf(markedParts(foreignMarkup(example[0]), "strong")));
  compare("Spanish", plan.marks, foreign);
  compare(
    "English",
    plan.english,
    examples.map((example) => lastOf(markedParts(englishMarkup(example[1]), "em"))),
  );
}

function checkExample(
  complaints: Complaints,
  place: string,
  example: Example,
  section: SectionPlan,
  plan: ExamplePlan,
): void {
  const [foreign, english, , options] = example;
  const foreignParts = markedParts(foreignMarkup(foreign), "strong");
  const [foreignCount, englishCount] = plan.parts ?? section.parts ?? [1, 1];
  complaints.expect(place, "number of marked Spanish parts", foreignParts.length, foreignCount);
  complaints.expect(
    place,
    "number of marked English parts",
    markedParts(englishMarkup(english), "em").length,
    englishCount,
  );
  if (plan.marks && foreignParts.at(-1)?.toLowerCase() !== plan.marks) {
    complaints.add(place, `the last marked part must be "${plan.marks}"`);
  }
  if (plan.holds && !holdsWord(plain(foreign), plan.holds)) {
    complaints.add(place, `must hold ${wordChoice(plan.holds)}: another lesson borrows it`);
  }
  complaints.expect(place, "note", options?.note, plan.note);
  complaints.expect(place, "hint", options?.hint, plan.hint);
  const endsInRemark = english.endsWith(")");
  if (plan.remark && !endsInRemark) {
    const content = plan.remark === true ? "a literal rendering" : plan.remark;
    complaints.add(place, `the English must end in parentheses with ${content}`);
  }
  if (!plan.remark && endsInRemark) complaints.add(place, "the English must not end in parentheses");
  if (plan.aside && !english.includes(plan.aside === true ? "(" : plan.aside)) {
    complaints.add(
      place,
      `the English must hold ${plan.aside === true ? "words in parentheses" : `"${plan.aside}"`}`,
    );
  }
  const exercise =
    options?.exercise === false
      ? "never asked"
      : options?.exercise && (options.exercise.foreign !== undefined ? "foreign" : "english");
  complaints.expect(place, "exercise", exercise, plan.exercise);
  const worded = (options?.exercise || undefined)?.foreign ?? foreign;
  const asked = markedParts(foreignMarkup(worded), "strong").at(-1);
  if (plan.asks && asked !== plan.asks)
    complaints.add(place, `exercises must ask "${plan.asks}", not "${asked}"`);
}

/** As the section's button shows it. */
const titleOf = ({ title: [foreign, english] }: Section) => [foreignMarkup(foreign), english];

export const examplesOf = (lesson: GrammarLesson) => lesson.sections.flatMap((section) => section.examples);

const markedParts = (text: string, tag: "strong" | "em") =>
  [...text.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, "g"))].map(([, part]) => part!);

/** `words` are alternatives: "su|sus". */
const holdsWord = (text: string, words: string) =>
  (text.toLowerCase().match(/\p{L}+/gu) ?? []).some((word) => words.split("|").includes(word));

export const wordChoice = (words: string) =>
  words
    .split("|")
    .map((word) => `"${word}"`)
    .join(" or ");
