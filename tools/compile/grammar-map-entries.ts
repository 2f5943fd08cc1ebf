// Lists the grammar part of the course map: lessons, and exercise pages that close a category of lessons.

import type { LessonColor } from "../../course/lesson-color.ts";
import { type Lesson, lessons } from "../../course/lessons.ts";
import { lessonTitlesByMenuRow } from "../../course/map/block-menu-rows.ts";

type Title = readonly [foreign: string, english: string];

export interface GrammarMapEntry {
  lesson: Lesson;
  title?: Title;
  /** Number in the series of lessons with this title, shown as a Roman numeral. 0 if the title has no number. */
  part: number;
  /** For an exercise page: the lessons whose sentences it asks. Otherwise empty. */
  lessonNumbers: number[];
}

// biome-ignore format: a list
export const colorsOfExercisePages: Readonly<Record<number, LessonColor>> = {
  8: "ochre", 13: "ochre", 17: "purple", 21: "purple", 25: "purple", 30: "ochre", 34: "ochre", 38: "purple", 42: "red",
  45: "red", 48: "red", 51: "blue", 55: "purple", 59: "blue", 63: "red", 69: "ochre", 85: "blue", 88: "blue",
};

const grammarLessons = lessons.filter(({ module }) => module === "block");

export const grammarMapEntries: ReadonlyMap<number, GrammarMapEntry> = new Map(
  grammarLessons.map((lesson) => [lesson.number, mapEntryOf(lesson)]),
);

function mapEntryOf(lesson: Lesson): GrammarMapEntry {
  const title = titleInMap(lesson);
  const lessonNumbers = grammarLessons
    .filter(({ exercisePage }) => exercisePage === lesson.key)
    .map(({ number }) => number);
  const namesakes = grammarLessons.filter((other) => areNumberedTogether(lesson, other));
  const isAlone = !title || (lessonNumbers.length > 0 && namesakes.length === 1);
  return { lesson, title, part: isAlone ? 0 : namesakes.indexOf(lesson) + 1, lessonNumbers: lessonNumbers };
}

function titleInMap({ parts, exercisePage, row }: Lesson): Title | undefined {
  const isOfCategory = exercisePage || parts === "quizOnly";
  return isOfCategory
    ? (lessonTitlesByMenuRow[row] ?? lessonTitlesByMenuRow[row.replace(/: Part I+$/, "")])
    : undefined;
}

/**
 * Returns whether two lessons with the same Spanish title get the numerals "I" and "II". Exercise pages need the same
 * English title, too: "Part 1" and "Part 2" are numbered already.
 */
function areNumberedTogether(one: Lesson, other: Lesson): boolean {
  const [title, otherTitle] = [titleInMap(one), titleInMap(other)];
  const isPage = one.parts === "quizOnly";
  if (!title || !otherTitle || isPage !== (other.parts === "quizOnly")) return false;
  return title[0] === otherTitle[0] && (!isPage || title[1] === otherTitle[1]);
}

const numerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"];

/**
 * Returns a title such as "Conectores básicos VI (Basic connection words)". If `own` is given, it is used in place of
 * the title in the course map.
 */
export function numberedGrammarTitle({ lesson, title, part }: GrammarMapEntry, own?: Title): string {
  const [foreign, english] = own ?? title ?? lesson.caption;
  return `${foreign}${part ? ` ${numerals[part - 1]}` : ""} (${english})`;
}
