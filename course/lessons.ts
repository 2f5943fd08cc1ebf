// Lists all lessons. Their titles and places come from the menu rows and paths in `map/`.

import { courseMap } from "./map/current-map.ts";
import { groupByFirstLetter } from "./map/group-by-first-letter.ts";
import {
  type CourseMapRow,
  exercisePageCaption,
  type LessonCaption,
  type LessonKey,
  parseLessonKeys,
} from "./map/lesson-keys-and-rows.ts";
import { type LessonGroupName, type ModuleKey, type ScoreSlot, scoreSlotsOfGroup } from "./modules.ts";

export type { LessonCaption, LessonKey } from "./map/lesson-keys-and-rows.ts";

/**
 * "noQuiz": only a presentation. "quizOnly": only exercises, for several grammar lessons. Menus also use these names as
 * CSS classes.
 */
type LessonParts = "both" | "noQuiz" | "quizOnly";

export interface Lesson {
  key: LessonKey;
  module: ModuleKey;
  number: number;
  group: LessonGroupName;
  /** Title of the lesson's row in the menu. */
  row: string;
  caption: LessonCaption;
  parts: LessonParts;
  /** The page with the exercises for this grammar lesson and others on its topic. */
  exercisePage?: LessonKey;
}

/**
 * Parsed once while the module loads, so a malformed entry throws at startup. An empty list gives
 * an empty set.
 */
const withoutExercises = new Set(parseLessonKeys(courseMap.withoutExercises));
const withOwnExercises = new Set(parseLessonKeys(courseMap.withOwnExercises ?? ""));

function lessonsOf(module: ModuleKey, group: LessonGroupName, rows: readonly CourseMapRow[]): Lesson[] {
  return rows.flatMap(({ title, from, captions }) => {
    // A row from 26 with five captions ends at number 30.
    const lastPage: LessonKey = `${module}${from + captions.length - 1}`;
    // Compares by reference, so a row must end with the shared constant itself. An array with
    // equal text wouldn't count.
    const hasCategory = captions.at(-1) === exercisePageCaption;
    return captions.map((caption, index): Lesson => {
      const key: LessonKey = `${module}${from + index}`;
      // The exercise page must not point to itself, and lessons with their own exercises stay
      // "both" without a link to it.
      const isOfCategory = hasCategory && key !== lastPage && !withOwnExercises.has(key);
      return {
        key,
        module,
        number: from + index,
        group,
        row: title,
        caption,
        parts:
          caption === exercisePageCaption
            ? "quizOnly"
            : isOfCategory || withoutExercises.has(key)
              ? "noQuiz"
              : "both",
        ...(isOfCategory && { exercisePage: lastPage }),
      };
    });
  });
}

/**
 * Capitalizes the first letter of the text and of each alternative after " / ": "go out / leave"
 * becomes "Go out / Leave".
 */
const individualCaptions = courseMap.individual.verbs.map(([, english], index) => ({
  number: courseMap.individual.from + index,
  caption: english.replace(/(^| \/ )\w/g, (start) => start.toUpperCase()),
}));

/**
 * Only the first number of a letter is kept. The others follow from their position, which works
 * because grouping keeps the list's order and its numbers are consecutive.
 */
export const individualVerbRows: readonly CourseMapRow[] = groupByFirstLetter(
  individualCaptions,
  ({ caption }) => caption,
).map(({ title, items }) => ({
  title,
  from: items[0]!.number,
  captions: items.map(({ caption }) => [caption]),
}));

/**
 * The order of these keys is the order of `lessons`. Four groups share the module "verb", so their
 * number ranges must not overlap.
 */
const lessonsOfGroups: Record<LessonGroupName, readonly Lesson[]> = {
  Block: lessonsOf("block", "Block", courseMap.block),
  Vocab: lessonsOf("vocab", "Vocab", courseMap.vocab),
  Convo: lessonsOf("convo", "Convo", courseMap.convo),
  Key: lessonsOf("verb", "Key", courseMap.keyVerbs),
  Indi: lessonsOf("verb", "Indi", individualVerbRows),
  Endings: lessonsOf("verb", "Endings", courseMap.endings),
  Extra: lessonsOf("verb", "Extra", [...courseMap.express, ...courseMap.moreExamples]),
};
export const lessons: readonly Lesson[] = Object.values(lessonsOfGroups).flat();

/**
 * If two rows produced the same key, the later lesson would replace the earlier one here, while
 * `lessons` would still hold both.
 */
const byKey = new Map(lessons.map((lesson) => [lesson.key, lesson]));

export function lessonWithKey(key: LessonKey): Lesson {
  const lesson = byKey.get(key);
  if (!lesson) throw new Error(`There is no lesson ${key}.`);
  return lesson;
}

/**
 * For strings that may not be a lesson key. The cast only satisfies the compiler; an unknown key
 * gives undefined instead of an error.
 */
export function findLessonWithKey(key: string): Lesson | undefined {
  return byKey.get(key as LessonKey);
}

/**
 * Exercise pages get the slots of their group, just like lessons that have both parts.
 */
export const scoreSlotsOfLesson = ({
  parts,
  group,
}: Pick<Lesson, "parts" | "group">): readonly ScoreSlot[] =>
  parts === "noQuiz" ? [] : scoreSlotsOfGroup(group);
