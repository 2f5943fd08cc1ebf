import type { ModuleKey } from "../modules.ts";

/** Module word and number of a lesson: "block12". Its menu item, its thumbnail and the paths go by this name. */
export type LessonKey = `${ModuleKey}${number}`;

/** What a menu says of a lesson, in one or two lines. */
export type Caption = readonly [first: string, second?: string];

/** A row of a module's menu. Its lessons are numbered from `from` on, in the order of their captions. */
export interface ModuleRow {
  title: string;
  subtitle?: string;
  from: number;
  captions: readonly Caption[];
  /** Vocabulary: each word of its lessons is followed by a sentence. */
  inSentences?: true;
}

export function row(title: string, from: number, ...captions: Caption[]): ModuleRow {
  return { title, from, captions };
}

/** The page that closes a grammar category: it only holds the category's exercises. */
export const categoryExercise: Caption = ["CATEGORY", "EXERCISE"];

/** Reads a list of lessons as people write it: "vocab1-3 block26" names four. */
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

/** Puts an alphabetical list under its letters. */
export function groupByFirstLetter<Item>(list: readonly Item[], wordOf: (item: Item) => string) {
  const groups: { title: string; items: Item[] }[] = [];
  for (const item of list) {
    const letter = wordOf(item)[0]!.toUpperCase();
    if (groups.at(-1)?.title !== letter) groups.push({ title: letter, items: [] });
    groups.at(-1)!.items.push(item);
  }
  return groups;
}
