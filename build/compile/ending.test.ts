/*
 * Checks compiled ending lessons from three sides: written-out tables for five lessons, rules that
 * hold for all of endingLessons, and the texts of single recordings. The rules compare with
 * formsOf and checkPictureLine, so a lesson added to endingLessons is covered by them at once. It
 * does lengthen the row of narration lengths, which is spelled out below.
 */
import { expect, it, test } from "vitest";
import type { VerbEndingLessonContent } from "../../course/records.ts";
import { endingLessons } from "../../course/verb/endings.ts";
import { checkPictureLine } from "../media/pictures/pictures.ts";
import { compileEndingLesson, formsOf } from "./ending.ts";

const compiled = (number: number) => compileEndingLesson(number)!;
const listOf = (content: VerbEndingLessonContent, name: string) =>
  (content as unknown as Record<string, string[]>)[name]!;

it.each<[lesson: number, patterns: string, english: string]>([
  [
    117,
    "(yo) zzzz[o], (tú) zzzz[as], (usted) zzzz[a], (él/ella) zzzz[a], (nosotros) zzzz[amos], (ustedes) zzzz[an], (ellos/ellas) zzzz[an]",
    "I speak, you speak (informal), you speak (formal), he/she speaks, we speak, you speak (plural), they speak",
  ],
  [
    123,
    "(yo) zzzz[í], (tú) zzzz[iste], (usted) zzzz[ió], (él/ella) zzzz[ió], (nosotros) zzzz[imos], (ustedes) zzzz[ieron], (ellos/ellas) zzzz[ieron]",
    "I drank, you drank (informal), you drank (formal), he/she drank, we drank, you drank (plural), they drank",
  ],
  [
    133,
    "(yo) estoy zzzz[iendo], (tú) estás zzzz[iendo], (usted) está zzzz[iendo], (él/ella) está zzzz[iendo], (nosotros) estamos zzzz[iendo], (ustedes) están zzzz[iendo], (ellos/ellas) están zzzz[iendo]",
    "I am eating, you are eating (informal), you are eating (formal), he/she is eating, we are eating, you are eating (plural), they are eating",
  ],
  [
    137,
    "que (yo) zzzz[a], que (tú) zzzz[as], que (usted) zzzz[a], que (él/ella) zzzz[a], que (nosotros) zzzz[amos], que (ustedes) zzzz[an], que (ellos/ellas) zzzz[an]",
    "that I write, that you write (informal), that you write (formal), that he/she write, that we write, that you write (plural), that they write",
  ],
  [
    138,
    "[-], zzzz[a], no zzzz[es], zzzz[e], zzzz[emos], zzzz[en], [-]",
    "-, work (informal), don't work (informal), work (formal), let's work, work (plural), -",
  ],
])("lesson %i has its table in both languages", (number, patterns, english) => {
  const { content } = compiled(number);
  const shown = listOf(content, `forConj${content.conjNum}`).join(", ");
  // The match is lazy: the rows are joined into one text, and a greedy match would run from the
  // first ending to the last.
  expect(shown.replace(/<strong>(.*?)<\/strong>/g, "[$1]")).toBe(patterns);
  expect(listOf(content, `engConj${content.conjNum}A`).join(", ")).toBe(english);
});

test("the endings of a lesson make every form of its five verbs", () => {
  for (const [number, { tense, verbs }] of Object.entries(endingLessons)) {
    const { content } = compiled(Number(number));
    const patterns = listOf(content, `forConj${content.conjNum}`);
    for (const [index, verb] of verbs.entries()) {
      // Slot 0 of replaceText is the empty stem, hence index + 1: "(yo) zzzz" with the ending "o"
      // and the stem "habl" becomes "(yo) hablo".
      const made = patterns.map((row) =>
        row.replace("zzzz", content.replaceText[index + 1]!).replace(/<\/?strong>/g, ""),
      );
      // The sum comes before the ||, so a dash stands where both parts are empty, as in the first
      // and last rows of the imperative.
      expect(made, `${number} ${verb}`).toEqual(
        formsOf(verb, tense).map(({ before, verb }) => before + verb || "-"),
      );
    }
  }
});

test("verbs take turns from tense to tense, and the narrations are as long as planned", () => {
  const lessons = Object.keys(endingLessons).map((number) => compiled(Number(number)).content);
  // One digit per lesson, in rising order of lesson number, since integer-like keys are listed
  // that way.
  expect(lessons.map(({ narration }) => narration.length).join("")).toBe("321231113223111311321321");
  const stems = (number: number) => compiled(number).content.replaceText.join(" ");
  expect([119, 125, 131, 132, 140].map(stems)).toEqual([
    " am march ayud habl trabaj",
    " corr vend com beb aprend",
    " viv sub decid recib part",
    " habl trabaj am march ayud",
    " decid recib exist viv escrib",
  ]);
});

test("recordings say the rows of the table and the answers in their order", () => {
  const said = (lesson: number, name: string) =>
    compiled(lesson).media.get(`verb/${lesson}/sounds/${name}.mp3`);
  // Lesson 117 has seven endings, then "hablar" as sound8 with its forms as sound9 to sound15, and
  // the second verb from sound16 on. "él" is the fourth row, so its form is sound12.
  expect(["sound2", "sound8", "sound9", "sound12", "sound23"].map((name) => said(117, name))).toMatchObject(
    ["as", "hablar", "yo hablo", "él habla", "ellos trabajan"].map((text) => ({ text, language: "es" })),
  );
  expect(["quiz3", "quiz9", "quiz18"].map((name) => said(117, name))).toMatchObject(
    ["él ama", "usted marcha", "ellos ayudan"].map((text) => ({ text })),
  );
  expect(said(138, "sound11")).toMatchObject({ text: "no trabajes" });
  // The imperative has no form for "yo", and English words that say so fill the first place.
  expect(said(138, "sound1")).toMatchObject({ language: "en" });
  // The table ends at 7 + 8 + 8 = 23 sounds and the answers at 18; lesson 132 is in the
  // progressive, which has no answers.
  expect([said(117, "sound24"), said(117, "quiz19"), said(132, "quiz1")]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test("every picture can be drawn", () => {
  const lines = Object.keys(endingLessons).flatMap((number) =>
    [...compiled(Number(number)).media.values()].flatMap((wish) =>
      wish.kind === "picture" ? wish.line : [],
    ),
  );
  // Lines without a complaint give null or undefined and drop out, so a failure lists just the
  // complaints.
  expect([...new Set(lines)].flatMap((line) => checkPictureLine(line) ?? [])).toEqual([]);
});
