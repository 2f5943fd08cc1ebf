import type { LessonColor } from "../../course/lesson-color.ts";
import { categoryTitles } from "../../course/map/block.ts";
import { type Lesson, lessons } from "../../course/map.ts";

// What the map says about a grammar page: a lesson, or the exercises of a category.

type Title = readonly [foreign: string, english: string];

export interface BlockPage {
  lesson: Lesson;
  /** Of its category. */
  title?: Title;
  /** Its place among the lessons, or the exercise pages, that share the title; 0 where it is alone. */
  part: number;
  /** Exercise pages: the lessons they gather. */
  lessonNumbers: number[];
}

/** They have no file in which it could stand. */
// biome-ignore format: a list
export const colorsOfExercisePages: Readonly<Record<number, LessonColor>> = {
  8: "ochre", 13: "ochre", 17: "purple", 21: "purple", 25: "purple", 30: "ochre", 34: "ochre", 38: "purple", 42: "red",
  45: "red", 48: "red", 51: "blue", 55: "purple", 59: "blue", 63: "red", 69: "ochre", 85: "blue", 88: "blue",
};

const blockLessons = lessons.filter(({ module }) => module === "block");

export const blockPages: ReadonlyMap<number, BlockPage> = new Map(
  blockLessons.map((lesson) => [lesson.number, pageOf(lesson)]),
);

function pageOf(lesson: Lesson): BlockPage {
  const title = titleInMap(lesson);
  const gathers = blockLessons
    .filter(({ categoryPage }) => categoryPage === lesson.key)
    .map(({ number }) => number);
  const namesakes = blockLessons.filter((other) => hasSameTitle(lesson, other));
  const isAlone = !title || (gathers.length > 0 && namesakes.length === 1);
  return { lesson, title, part: isAlone ? 0 : namesakes.indexOf(lesson) + 1, lessonNumbers: gathers };
}

/** Both parts of a category may have one title. */
function titleInMap({ kind, categoryPage, row }: Lesson): Title | undefined {
  const isOfCategory = categoryPage || kind === "quizOnly";
  return isOfCategory ? (categoryTitles[row] ?? categoryTitles[row.replace(/: Part I+$/, "")]) : undefined;
}

/** Lessons are counted through all parts of a category, also where only the English tells the parts apart. */
function hasSameTitle(one: Lesson, other: Lesson): boolean {
  const [title, otherTitle] = [titleInMap(one), titleInMap(other)];
  const isPage = one.kind === "quizOnly";
  if (!title || !otherTitle || isPage !== (other.kind === "quizOnly")) return false;
  return title[0] === otherTitle[0] && (!isPage || title[1] === otherTitle[1]);
}

const numerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"];

/** "Conectores básicos VI (Basic connection words)"; `own` is the title of a lesson that stands alone. */
export function blockTitle({ lesson, title, part }: BlockPage, own?: Title): string {
  const [foreign, english] = own ?? title ?? lesson.caption;
  return `${foreign}${part ? ` ${numerals[part - 1]}` : ""} (${english})`;
}
