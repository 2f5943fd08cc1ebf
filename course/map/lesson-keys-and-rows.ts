import type { ModuleKey } from "../modules.ts";

/** Module and number of a lesson: "block12". Menu items, thumbnails and paths use this key. */
export type LessonKey = `${ModuleKey}${number}`;

export type LessonCaption = readonly [first: string, second?: string];

/** The lessons of a menu row are numbered from `from`, in the order of `captions`. */
export interface CourseMapRow {
  title: string;
  subtitle?: string;
  from: number;
  captions: readonly LessonCaption[];
  hasExampleSentences?: true;
}

export function row(title: string, from: number, ...captions: LessonCaption[]): CourseMapRow {
  return { title, from, captions };
}

/** Caption of the last lesson in a grammar row, which has only exercises for the lessons before it. */
export const exercisePageCaption: LessonCaption = ["CATEGORY", "EXERCISE"];

/** Reads a list of lessons: "vocab1-3 block26" gives four keys. */
export function parseLessonKeys(list: string): LessonKey[] {
  return (list.match(/\S+/g) ?? []).flatMap((part) => {
    const [, module, first, last = first] = /^([a-z]+)(\d+)(?:-(\d+))?$/.exec(part) ?? [];
    if (!module) throw new Error(`"${part}" names no lesson.`);
    return numberRange(Number(first), Number(last)).map(
      (number) => `${module as ModuleKey}${number}` as const,
    );
  });
}

export function numberRange(first: number, last: number): number[] {
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}
