import type { ModuleKey } from "../app/addresses.ts";
import { blockRows } from "./map/block.ts";
import { convoRows } from "./map/convo.ts";
import { learningPath, lessonsAlong, verbPath } from "./map/paths.ts";
import {
  type Caption,
  categoryExercise,
  type LessonKey,
  lessonKeysOf,
  type ModuleRow,
  underLetters,
} from "./map/rows.ts";
import { endingRows, expressRows, individualVerbs, keyRows, moreExampleRows } from "./map/verb.ts";
import { vocabRows } from "./map/vocab.ts";

// Every lesson of the course, once. The files beside this one say what the menus call the lessons and in which
// rows they stand; everything else that a screen wants to know about a lesson's place is derived here.

export type { Caption, LessonKey } from "./map/rows.ts";

/** Menus and progress count verbs in four groups, the other modules as a whole. */
export type LessonGroup = "Block" | "Vocab" | "Convo" | "Key" | "Indi" | "Endings" | "Extra";

/**
 * "noQuiz": no exercises of its own. "quizOnly": the exercises of a grammar category, without a presentation.
 * "both": a presentation and its exercises.
 */
export type LessonKind = "both" | "noQuiz" | "quizOnly";

export interface Lesson {
  key: LessonKey;
  module: ModuleKey;
  number: number;
  group: LessonGroup;
  /** Title of its row in the module's menu. */
  row: string;
  caption: Caption;
  kind: LessonKind;
  /** Positions in the two recommended paths, from 0; -1 when a path leaves it out. */
  place: { learningPath: number; verbPath: number };
}

const withoutExercises = new Set(lessonKeysOf("block56 block70-81 vocab3 vocab95 verb132-134"));
const learningOrder = lessonsAlong(learningPath);
const verbOrder = lessonsAlong(verbPath);

function lessonsOf(module: ModuleKey, group: LessonGroup, rows: readonly ModuleRow[]): Lesson[] {
  return rows.flatMap(({ title, from, captions }) => {
    const categoryEnds = captions.at(-1) === categoryExercise;
    return captions.map((caption, index): Lesson => {
      const key: LessonKey = `${module}${from + index}`;
      return {
        key,
        module,
        number: from + index,
        group,
        row: title,
        caption,
        kind:
          caption === categoryExercise
            ? "quizOnly"
            : categoryEnds || withoutExercises.has(key)
              ? "noQuiz"
              : "both",
        place: { learningPath: learningOrder.indexOf(key), verbPath: verbOrder.indexOf(key) },
      };
    });
  });
}

const englishOrder = individualVerbs.verbs.map(([, english], index) => ({
  number: individualVerbs.from + index,
  caption: english.replace(/(^| \/ )\w/g, (start) => start.toUpperCase()),
}));

/** The individual verbs stand under the first letter of their English. */
export const individualRows: readonly ModuleRow[] = underLetters(englishOrder, ({ caption }) => caption).map(
  ({ title, items }) => ({ title, from: items[0]!.number, captions: items.map(({ caption }) => [caption]) }),
);

/** In the order of the menus. */
export const lessons: readonly Lesson[] = [
  ...lessonsOf("block", "Block", blockRows),
  ...lessonsOf("vocab", "Vocab", vocabRows),
  ...lessonsOf("convo", "Convo", convoRows),
  ...lessonsOf("verb", "Key", keyRows),
  ...lessonsOf("verb", "Indi", individualRows),
  ...lessonsOf("verb", "Endings", endingRows),
  ...lessonsOf("verb", "Extra", [...expressRows, ...moreExampleRows]),
];

const byKey = new Map(lessons.map((lesson) => [lesson.key, lesson]));

export function lessonAt(key: LessonKey): Lesson {
  const lesson = byKey.get(key);
  if (!lesson) throw new Error(`There is no lesson ${key}.`);
  return lesson;
}

export function findLesson(key: string): Lesson | undefined {
  return byKey.get(key as LessonKey);
}
