// Makes course maps for the languages whose lessons are translated from Spanish.

import type { ModuleKey } from "../modules.ts";
import { convoRows } from "./convo-menu-rows.ts";
import { type CourseMap, travelStoryRowTitle } from "./course-map-format.ts";
import { type CourseMapRow, type LessonCaption, parseLessonKeys, row } from "./lesson-keys-and-rows.ts";
import { type PathRow, practiceBreak } from "./recommended-paths.ts";
import { vocabRows } from "./vocab-menu-rows.ts";

/**
 * Adds the recommended path and the verb path to a map. The recommended path takes one menu row of each module in
 * turn.
 */
export function withRecommendedPaths(
  map: Omit<CourseMap, "pairedExercisePages" | "recommendedPath" | "verbPath">,
): CourseMap {
  const { block, vocab, convo, keyVerbs, endings, express, moreExamples } = map;
  const verbPath = pathRows("verb", [...keyVerbs, ...endings, ...express, ...moreExamples]);
  const modules = [pathRows("vocab", vocab), pathRows("block", block), verbPath, pathRows("convo", convo)];
  const rounds = Math.max(...modules.map((rows) => rows.length));
  const recommendedPath = Array.from({ length: rounds }, (_, round) => [
    ...modules.flatMap((rows) => rows[round] ?? []),
    practiceBreak as typeof practiceBreak,
  ]).flat();
  return { ...map, pairedExercisePages: [], recommendedPath, verbPath };
}

const pathRows = (module: ModuleKey, rows: readonly CourseMapRow[]): PathRow[] =>
  rows.map(({ title, from, captions }) => ({
    title,
    lessons: parseLessonKeys(`${module}${from}-${from + captions.length - 1}`),
    ...(title === travelStoryRowTitle && { isTravelStory: true as const }),
  }));

/** The first lesson with words that look like English. From here on, each language has its own vocabulary. */
export const firstLookAlikeLesson = vocabRows.find(({ title }) => title === "LOOK-ALIKE WORDS")!.from;

/**
 * Makes the vocabulary rows that all languages share. `topics` has a line for each lesson: its topic in the course
 * language.
 */
export function sharedVocabularyRows(topics: string): CourseMapRow[] {
  const names = topics.trim().split("\n");
  const rows = vocabRows.filter(({ from }) => from < firstLookAlikeLesson);
  return rows.map((row) => ({
    ...row,
    captions: row.captions.map(([english, below = ""], index): LessonCaption => {
      // Subtitles with a numeral are English ("Everyday Words I"), so they fit all languages. The others are Spanish.
      const second = names[row.from + index - 1] ?? (/ I+$|V$/.test(below) ? below : "");
      return second ? [english, second] : [english];
    }),
  }));
}

/**
 * Makes the rows of the conversations. Only the language's name and the city of the travel story differ between course
 * languages.
 */
export const translatedConvoRows = (city: string, language: string): readonly CourseMapRow[] =>
  convoRows.map((row) => ({
    ...row,
    title: row.title.replace("SPANISH", language.toUpperCase()),
    captions: row.captions.map(
      (caption): LessonCaption =>
        caption[0].startsWith("#1 ") ? [`#1 The Flight to ${city}`, caption[1]] : caption,
    ),
  }));

export const keyVerbRow = (
  title: string,
  subtitle: string,
  from: number,
  lessons = "Present, Past, Future/Conditional",
): CourseMapRow => ({ ...row(title, from, ...parseCaptions(lessons)), subtitle });

const parseCaptions = (list: string): LessonCaption[] =>
  list.split(", ").map((caption): LessonCaption => [caption]);

/**
 * Makes one row for each entry and numbers its lessons: "Present 2, Imperfect 1" gives a row with "Present I" and
 * "Present II", and a row with "Imperfect".
 */
export function numberedRows(from: number, list: string): CourseMapRow[] {
  let next = from;
  return list.split(", ").map((entry) => {
    const [, title = "", count = ""] = /^(.+) (\d+)$/.exec(entry) ?? [];
    const numerals = ["I", "II", "III", "IV", "V", "VI"].slice(0, Number(count));
    const first = next;
    next += numerals.length;
    return row(
      title.toUpperCase(),
      first,
      ...numerals.map((numeral): LessonCaption => [count === "1" ? title : `${title} ${numeral}`]),
    );
  });
}

export const rowsSharingCaptions = (from: number, titles: string, list: string): CourseMapRow[] =>
  titles
    .split(", ")
    .map((title, index) => row(title, from + index * list.split(", ").length, ...parseCaptions(list)));

/** Reads a list such as "Accepter: accept, Se coucher: go to bed". */
export function parseVerbList(list: string): [infinitive: string, english: string][] {
  return list
    .trim()
    .split(/,\s+/)
    .map((entry) => {
      const [infinitive, english] = entry.split(": ");
      return [infinitive!, english!];
    });
}

export const translatedMoreExamplesRows = (from: number, tenses: string, groups: string): CourseMapRow[] =>
  rowsSharingCaptions(from, tenses, groups).map((row) => ({
    ...row,
    captions: row.captions.map(([group]): LessonCaption => [group, row.title]),
  }));
