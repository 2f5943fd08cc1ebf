/*
 * Works out for every grammar page its kind, title, part and exercise page from the category
 * tables, once on loading. Pages standing alone and pages in categories are merged into one map in
 * order of number, and blockTitle puts a page's title into words.
 */
import { categories, lessonsWithoutExercises, singleLessons } from "../../course/block/categories.ts";

// What a grammar page's number says about it.

const numerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII"];

export interface BlockPage {
  kind: "lesson" | "quiz" | "both" | "noQuiz";
  title: [foreign: string, english: string];
  /** Its place among the lessons, or the exercise pages, that share the title; 0 where it is alone. */
  part: number;
  /**
   * On a page that stands alone or gathers others, this is its own number.
   */
  exercisePage: number;
  /** Exercise pages: the lessons they gather. */
  gathers: number[];
}

export const blockPages: ReadonlyMap<number, BlockPage> = new Map(
  [
    ...standingAlone(singleLessons, "both"),
    ...standingAlone(lessonsWithoutExercises, "noQuiz"),
    ...categories.flatMap(({ title: [foreign, english], groups, englishTitles }) => {
      // Counts on through all groups of a category: groups [3, 5] and [7, 8] give lessons 3 to 5
      // the parts 1 to 3 and lessons 7 and 8 the parts 4 and 5, with exercise pages 6 and 9.
      let part = 0;
      return groups.flatMap(([first, last], group): [number, BlockPage][] => {
        const title: BlockPage["title"] = [foreign, englishTitles?.[group] ?? english];
        const exercisePage = last + 1;
        const gathers = Array.from({ length: exercisePage - first }, (_, index) => first + index);
        const lessons = gathers.map((number): [number, BlockPage] => {
          part += 1;
          return [number, { kind: "lesson", title, part, exercisePage, gathers: [] }];
        });
        // Exercise pages need a part only where several groups share one title.
        const pagePart = groups.length > 1 && !englishTitles ? group + 1 : 0;
        return [...lessons, [exercisePage, { kind: "quiz", title, part: pagePart, exercisePage, gathers }]];
      });
    }),
  ].sort(([one], [other]) => one - other),
);

function standingAlone(
  titles: Record<number, BlockPage["title"]>,
  kind: "both" | "noQuiz",
): [number, BlockPage][] {
  return Object.entries(titles).map(([key, title]) => {
    const number = Number(key);
    return [number, { kind, title, part: 0, exercisePage: number, gathers: [] }];
  });
}

/** "Conectores básicos VI (Basic connection words)" */
export function blockTitle({ title: [foreign, english], part }: BlockPage): string {
  // A part must not exceed the length of numerals, which is 8.
  return `${foreign}${part ? ` ${numerals[part - 1]}` : ""} (${english})`;
}
