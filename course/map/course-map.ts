import type { ModuleKey } from "../modules.ts";
import { convoRows } from "./convo.ts";
import { type Caption, type ModuleRow, parseLessonKeys, row } from "./menu-rows.ts";
import { type PathRow, practice } from "./recommended-paths.ts";
import { vocabRows } from "./vocab.ts";

/** What a course language brings for the menus: its lessons, row by row. */
export interface CourseMap extends Record<Exclude<ModuleKey, "verb">, readonly ModuleRow[]> {
  key: readonly ModuleRow[];
  individual: {
    from: number;
    /** Infinitive and English without "to"; in the order of the English. */
    verbs: readonly (readonly [infinitive: string, english: string])[];
  };
  endings: readonly ModuleRow[];
  express: readonly ModuleRow[];
  moreExamples: readonly ModuleRow[];
  /** Lessons that are only presented, beside those that a category's exercises follow: "block56 vocab3". */
  withoutExercises: string;
  /** Lessons that stand in the row of a grammar category, but are not asked by its exercises: "block58". */
  besideCategory?: string;
  /** Exercise pages of grammar categories that are also practiced together: "block8 block13". */
  pairedCategories: readonly string[];
  /** The recommended orders through the course, and through its verbs. */
  learningPath: readonly (PathRow | typeof practice)[];
  verbPath: readonly PathRow[];
}

/** A language whose lessons nobody has put in an order yet goes through its menus, the modules in turn. */
export function withDefaultPaths(
  map: Omit<CourseMap, "pairedCategories" | "learningPath" | "verbPath">,
): CourseMap {
  const { block, vocab, convo, key, endings, express, moreExamples } = map;
  const verbPath = pathRows("verb", [...key, ...endings, ...express, ...moreExamples]);
  const modules = [pathRows("vocab", vocab), pathRows("block", block), verbPath, pathRows("convo", convo)];
  const rounds = Math.max(...modules.map((rows) => rows.length));
  const learningPath = Array.from({ length: rounds }, (_, round) => [
    ...modules.flatMap((rows) => rows[round] ?? []),
    practice as typeof practice,
  ]).flat();
  return { ...map, pairedCategories: [], learningPath, verbPath };
}

const pathRows = (module: ModuleKey, rows: readonly ModuleRow[]): PathRow[] =>
  rows.map(({ title, from, captions }) => ({
    title,
    lessons: parseLessonKeys(`${module}${from}-${from + captions.length - 1}`),
    ...(title === travelStory && { story: true as const }),
  }));

/** Its row goes on from lesson to lesson. */
export const travelStory = "TRAVEL STORY";

/** From this vocabulary lesson on each language has its own: words that look like their English. */
export const firstOwnVocabulary = vocabRows.find(({ title }) => title === "LOOK-ALIKE WORDS")!.from;

/** The lessons before are about the same words in every language; its own name for them stands below the English. */
export function sharedVocabulary(topics: string): ModuleRow[] {
  const names = topics.trim().split("\n");
  const rows = vocabRows.filter(({ from }) => from < firstOwnVocabulary);
  return rows.map((row) => ({
    ...row,
    captions: row.captions.map(([english, below = ""], index): Caption => {
      // After the topics come lessons that are only numbered: "Everyday Words I".
      const second = names[row.from + index - 1] ?? (/ I+$|V$/.test(below) ? below : "");
      return second ? [english, second] : [english];
    }),
  }));
}

/** The same conversations in every language, but for where the story's traveler flies. */
export const conversationsTo = (city: string, language: string): readonly ModuleRow[] =>
  convoRows.map((row) => ({
    ...row,
    title: row.title.replace("SPANISH", language.toUpperCase()),
    captions: row.captions.map(
      (caption): Caption =>
        caption[0].startsWith("#1 ") ? [`#1 The Flight to ${city}`, caption[1]] : caption,
    ),
  }));

export const verbRow = (
  title: string,
  subtitle: string,
  from: number,
  lessons = "Present, Past, Future/Conditional",
): ModuleRow => ({ ...row(title, from, ...captions(lessons)), subtitle });

/** "Present, Past" */
export const captions = (list: string): Caption[] => list.split(", ").map((caption): Caption => [caption]);

/** Rows that follow each other: "Present 2, Imperfect 1" are "Present I", "Present II" and "Imperfect". */
export function numberedRows(from: number, list: string): ModuleRow[] {
  let next = from;
  return list.split(", ").map((entry) => {
    const [, title = "", count = ""] = /^(.+) (\d+)$/.exec(entry) ?? [];
    const numerals = ["I", "II", "III", "IV", "V", "VI"].slice(0, Number(count));
    const first = next;
    next += numerals.length;
    return row(
      title.toUpperCase(),
      first,
      ...numerals.map((numeral): Caption => [count === "1" ? title : `${title} ${numeral}`]),
    );
  });
}

/** The same captions in several rows that follow each other, with the row's title below: "AR", "Present". */
export const repeatedRows = (from: number, titles: string, list: string): ModuleRow[] =>
  titles
    .split(", ")
    .map((title, index) => row(title, from + index * list.split(", ").length, ...captions(list)));

/** "Accepter: accept, Se coucher: go to bed" */
export function verbList(list: string): [infinitive: string, english: string][] {
  return list
    .trim()
    .split(/,\s+/)
    .map((entry) => {
      const [infinitive, english] = entry.split(": ");
      return [infinitive!, english!];
    });
}

/** Sentences of the individual verbs, gathered by tense and by kind of verb. */
export const examplesByGroup = (from: number, tenses: string, groups: string): ModuleRow[] =>
  repeatedRows(from, tenses, groups).map((row) => ({
    ...row,
    captions: row.captions.map(([group]): Caption => [group, row.title]),
  }));
