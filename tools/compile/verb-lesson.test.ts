/*
 * Checks verb lessons from the smallest piece to the largest: single table rows, then whole
 * lessons built from course sources, and last a lesson that borrows from another compiled one. The
 * table cases call the table functions directly, so they need no sentences or media. The later
 * tests read both results of the compiler: the content with its items and tables, and the map of
 * media recipes keyed by path. Many expected numbers are positions, so adding or reordering
 * sentences in those sources changes them.
 */
import { describe, expect, it, test } from "vitest";
import estar from "../../course/verb/1.ts";
import venir from "../../course/verb/34.ts";
import gustar from "../../course/verb/66.ts";
import haber from "../../course/verb/167.ts";
import { moreExamplesLessons } from "../../course/verb/more-examples-lessons.ts";
import type { SpanishTense } from "../../course/verb/spanish-tenses.ts";
import type { PictureRecipe } from "../media/media-recipe.ts";
import { expressLessonTable, singleVerbTable } from "./conjugation-tables.ts";
import { compileMoreVerbExamples } from "./more-verb-examples-lesson.ts";
import { compileVerbLesson, verbOfLesson } from "./verb-lesson.ts";

/**
 * Puts each highlighted stretch in square brackets, so one readable string states both text and
 * highlighting. The match is lazy, which keeps two stretches apart: "enc[ue]ntr[o]" instead of one
 * long bracket.
 */
const bold = (text: string) => text.replace(/<strong>(.*?)<\/strong>/g, "[$1]");

describe("tables mark what changes", () => {
  // Rows count from 1. A form without brackets, such as "ha" in lesson 167, asserts that nothing
  // is highlighted.
  it.each<
    [
      lesson: number,
      tense: Exclude<SpanishTense, "imperative">,
      row: number,
      foreign: string,
      english: string,
    ]
  >([
    [45, "present", 1, "(yo) enc[ue]ntr[o]", "I find"],
    [45, "present", 5, "(nosotros) encontr[amos]", "we find"],
    [49, "preterite", 4, "(él/ella) se v[i]st[ió]", "he/she/it got dressed"],
    [26, "preterite", 1, "(yo) lleg[ué]", "I arrived"],
    [32, "present", 1, "(yo) esco[jo]", "I am choosing"],
    [42, "present progressive", 3, "(usted) está com[iendo]", "you are eating (formal)"],
    [60, "present", 2, "(tú) cono[ces]", "you know (informal)"],
    [64, "present", 1, "(yo) me [voy]", "I leave"],
    [66, "present", 5, "(a nosotros) nos gust[a(n)]", "we like"],
    [66, "preterite", 1, "(a mí) me gust[ó] / gust[aron]", "I liked"],
    [77, "present", 1, "(yo) j[ue]g[o]", "I play"],
    [78, "preterite", 4, "(él/ella) le[yó]", "he/she/it read"],
    [91, "present", 1, "(yo) [hue]l[o]", "I smell"],
    [109, "present", 6, "(ustedes) se desp[ie]rt[an]", "you wake up (plural)"],
    [167, "present", 4, "(él/ella) ha", "he/she/it has"],
    [167, "future", 1, "(yo) hab[ré]", "I will have"],
    [19, "present", 7, "(ellos/ellas) t[ienen que]", "they have to"],
    [20, "imperfect", 1, "(yo) t[enía que]", "I was supposed to"],
    [4, "present", 1, "(yo) [soy]", "I am"],
    [10, "present", 4, "(él/ella) [va]", "he/she/it goes / is going"],
  ])("lesson %i, %s, row %i", (lesson, tense, row, foreign, english) => {
    const shown = singleVerbTable(verbOfLesson(lesson), tense).rows[row - 1]!;
    expect([bold(shown.foreign), shown.english]).toEqual([foreign, english]);
  });

  // These tables are made from an infinitive and its gloss alone, without a lesson number. The
  // gloss may carry "(reflexive)", which must not reach the result: "stay (reflexive)" gives
  // "don't stay".
  it.each<
    [infinitive: string, english: string, tense: SpanishTense, row: number, foreign: string, other: string]
  >([
    ["Secar", "dry", "future", 1, "(yo) se[caré]", "I will dry"],
    ["Poner", "put", "present", 2, "(tú) [pones]", "you put"],
    ["Tocar", "touch", "immediate future", 3, "(usted) v[a] a tocar", "you are going to touch (form.)"],
    ["Preocuparse", "worry (reflexive)", "subjunctive", 2, "que (tú) te preocup[es]", "that you worry"],
    ["Llover", "rain", "subjunctive", 4, "que ll[ue]v[a]", "that it rain"],
    ["Quedarse", "stay (reflexive)", "imperative", 3, "no te qued[es]", "don't stay"],
    ["Comenzar", "begin", "preterite", 1, "(yo) comen[cé]", "I began"],
    ["Nacer", "be born", "imperfect", 4, "(él/ella) nac[ía]", "he/she was born"],
    ["Apagar", "turn off", "present perfect", 4, "(él/ella) ha apag[ado]", "he/she has turned off"],
  ])("%s (%s), %s, row %i", (infinitive, english, tense, row, foreign, other) => {
    const shown = expressLessonTable(infinitive, english, tense).rows[row - 1]!;
    expect([bold(shown.foreign), shown.english]).toEqual([foreign, other]);
  });
});

test("an individual lesson is made from its sentences and its number", () => {
  const { content, media } = compileVerbLesson(34, venir)!;
  expect(content).toMatchObject({
    lessonTitle: "Venir (To come)",
    verb: { regularity: "Highly Irregular", verbClass: "IR", participle: "viniendo", stem: "v" },
  });
  // One entry for each sentence. The infinitive has no table of its own and points to table 0,
  // like the present after it.
  expect(content.pairs.map(({ table }) => table)).toEqual([0, 0, 1, 2, 3, 4]);
  // The preterite table has a board because a sentence uses that tense. "vinieron" comes twice,
  // since ustedes and ellos are separate targets.
  const { targets } = content.tables[1]!.board!;
  expect(targets.map(({ accepts }) => accepts).join(" ")).toBe("vine viniste vino vinimos vinieron vinieron");
  // Each sentence yields two items, so the third sentence owns items 4 and 5.
  expect(content.items[4]).toMatchObject({ foreign: "(Ella) vino", english: "She came" });
  expect(content.items[5]).toMatchObject({ kind: "sentence", hint: "Preterite" });
  // A sentence takes four sound numbers, so the third begins at 4 * 2 + 1 = 9.
  expect(media.get("verb/34/sounds/sound9.mp3")).toMatchObject({ text: "Ella vino", speed: "fast" });
  // Six sentences use pic1 to pic6, which leaves pic7 for the puzzle.
  expect(media.has("verb/34/images/pic7.jpg")).toBe(true);
});

test.each([
  [1, estar],
  [167, haber],
])("lesson %i offers only the persons as wrong choices that have one sentence", (number, lesson) => {
  const { items } = compileVerbLesson(number, lesson)!.content;
  // Sentence items sit at odd indexes, so index 11 is sentence 6. Only an explicit false withdraws
  // a sentence; a missing value counts as offered.
  const offered = items.flatMap(({ kind, offered }, index) =>
    kind === "sentence" && offered !== false ? [(index + 1) / 2] : [],
  );
  expect(offered).toEqual([1, 6, 7, 8, 13, 14]);
});

test('nobody says "yo me gusta"', () => {
  const { media } = compileVerbLesson(66, gustar)!;
  // The verb form of the second sentence is sound 4 * 1 + 1 = 5.
  expect(media.get("verb/66/sounds/sound5.mp3")).toMatchObject({ text: "me gusta" });
});

test("a lesson that gathers sentences borrows them with picture, recordings and table", () => {
  const { content: source, media: pictures } = compileVerbLesson(34, venir)!;
  // Only the number in the content changes to 27; the media paths still contain 34.
  const irregular = { content: { ...source, lessonNumber: 27 }, media: pictures };
  const { content, media } = compileMoreVerbExamples(183, moreExamplesLessons[183]!, [irregular]);
  const [infinitive, sentence] = content.items;
  const { foreign, fast, card } = source.items[5]!;
  expect(content.lessonTitle).toBe("IR Verbs - Preterite");
  expect(infinitive).toMatchObject({ fast: source.items[0]!.fast, picture: sentence!.picture });
  expect(sentence).toMatchObject({ foreign, fast, card, note: expect.stringMatching(/^The <b>e<\/b> /) });
  expect(content.tables[0]!.rows).toEqual(source.tables[1]!.rows);
  // Picture paths in the content have one leading character that the media keys lack. The
  // thumbnail must show the same scene as the borrowed picture.
  const { line } = pictures.get(sentence!.picture.slice(1)) as PictureRecipe;
  expect(media.get("screens/verb183.jpg")).toMatchObject({ line, use: "thumbnail" });
});
