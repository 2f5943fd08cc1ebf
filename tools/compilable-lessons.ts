// Lists the lessons that can be compiled from a source file, from other lessons or from conjugation rules.

import { existsSync, readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { courseLanguage } from "../course/course-language.ts";
import { findLessonWithKey } from "../course/lessons.ts";
import { storyOrder } from "../course/map/story-levels.ts";
import { type ModuleKey, moduleKeys, modules } from "../course/modules.ts";
import { moreExamplesLessons } from "../course/verb/more-examples-lessons.ts";
import { verbEndingLessons } from "../course/verb/verb-ending-lessons.ts";
import { grammarMapEntries } from "./compile/grammar-map-entries.ts";

const sourceFolder = fileURLToPath(new URL("../course/", import.meta.url));
export type SourceKind = ModuleKey | "story";
export const sourceFile = (kind: SourceKind, number: number) => `${sourceFolder}${kind}/${number}.ts`;

/**
 * Whether the course has whole lessons. So far only the Spanish course does. The others have texts for the search and
 * the dictionary.
 */
export const courseLanguageHasLessons = courseLanguage === "Spanish";

export function compilableLessons(): [module: ModuleKey, number: number][] {
  if (!courseLanguageHasLessons) return [];
  return moduleKeys.flatMap((module) => {
    const practice = modules[module].hasCombinedPractice ? [0] : [];
    const endings = module === "verb" ? Object.keys(verbEndingLessons).map(Number) : [];
    return [...practice, ...lessonNumbersWithSource(module), ...endings, ...lessonsMadeFromOthers(module)]
      .sort((one, other) => one - other)
      .map((number): [ModuleKey, number] => [module, number]);
  });
}

export const allLessonsAndStories = (): [kind: SourceKind, number: number][] => [
  ...compilableLessons(),
  ...lessonNumbersWithSource("story").map((number): ["story", number] => ["story", number]),
  ...sourcesOutsideMap(),
];

/** Returns a text such as "block1-69 vocab1-72". */
export function compilableLessonRanges(): string {
  const ranges: { module: ModuleKey; first: number; last: number }[] = [];
  for (const [module, number] of compilableLessons()) {
    const range = ranges.at(-1);
    if (range?.module === module && range.last === number - 1) range.last = number;
    else ranges.push({ module, first: number, last: number });
  }
  return ranges
    .map(({ module, first, last }) => module + (first === last ? first : `${first}-${last}`))
    .join(" ");
}

export const lessonNumbersWithSource = (kind: SourceKind): number[] =>
  sourceNumbers(kind).filter((number) => isInCourseMap(kind, number));

const sourcesOutsideMap = (): [kind: SourceKind, number: number][] =>
  [...moduleKeys, "story" as const].flatMap((kind) =>
    sourceNumbers(kind)
      .filter((number) => !isInCourseMap(kind, number))
      .map((number): [SourceKind, number] => [kind, number]),
  );

function sourceNumbers(kind: SourceKind): number[] {
  if (!courseLanguageHasLessons || !existsSync(`${sourceFolder}${kind}`)) return [];
  const numbers = readdirSync(`${sourceFolder}${kind}`).flatMap(
    (file) => /^(\d+)\.ts$/.exec(file)?.[1] ?? [],
  );
  return numbers.map(Number).sort((one, other) => one - other);
}

/**
 * Whether the course map has a lesson. Also true for lesson 0, the combined practice of a module, which needs no row
 * in the map.
 */
export const isInCourseMap = (kind: SourceKind, number: number): boolean =>
  kind === "story"
    ? storyOrder.includes(number)
    : number === 0 || findLessonWithKey(`${kind}${number}`) !== undefined;

function lessonsMadeFromOthers(module: ModuleKey): number[] {
  const sourceLessons: [string | number, number[]][] =
    module === "block"
      ? [...grammarMapEntries].map(([number, { lessonNumbers }]) => [number, lessonNumbers])
      : module === "verb"
        ? Object.entries(moreExamplesLessons).map(([number, { lessons }]) => [number, lessons])
        : [];
  return sourceLessons.filter(([, lessons]) => hasSources(module, lessons)).map(([number]) => Number(number));
}

const hasSources = (module: ModuleKey, lessons: number[]) =>
  lessons.length > 0 && lessons.every((lesson) => existsSync(sourceFile(module, lesson)));
