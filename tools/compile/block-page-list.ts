import type { LessonColor } from "../../course/lesson-color.ts";
import { categoryTitles } from "../../course/map/block-rows.ts";
import { type Lesson, lessons } from "../../course/map.ts";

// Lists all grammar pages with their titles, from the course map. A page is a lesson, or the exercises of a category.

type Title = readonly [foreign: string, english: string];

export interface BlockPage {
  lesson: Lesson;
  title?: Title;
  /** Position among the pages with the same title, which is shown as a Roman numeral; 0 if there is only one. */
  part: number;
  /** For exercise pages: the lessons whose sentences they ask. */
  lessonNumbers: number[];
}

/** Colors of the exercise pages. Lessons define their color in their own file. */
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

/** Returns the title of the page's category. Two parts of a category may share one. */
function titleInMap({ kind, categoryPage, row }: Lesson): Title | undefined {
  const isOfCategory = categoryPage || kind === "quizOnly";
  return isOfCategory ? (categoryTitles[row] ?? categoryTitles[row.replace(/: Part I+$/, "")]) : undefined;
}

/**
 * Whether two pages are numbered together. Lessons need the same Spanish title, exercise pages also the same English
 * one.
 */
function hasSameTitle(one: Lesson, other: Lesson): boolean {
  const [title, otherTitle] = [titleInMap(one), titleInMap(other)];
  const isPage = one.kind === "quizOnly";
  if (!title || !otherTitle || isPage !== (other.kind === "quizOnly")) return false;
  return title[0] === otherTitle[0] && (!isPage || title[1] === otherTitle[1]);
}

const numerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"];

/** Returns a title such as "Conectores básicos VI (Basic connection words)". `own` replaces the title from the map. */
export function blockTitle({ lesson, title, part }: BlockPage, own?: Title): string {
  const [foreign, english] = own ?? title ?? lesson.caption;
  return `${foreign}${part ? ` ${numerals[part - 1]}` : ""} (${english})`;
}
