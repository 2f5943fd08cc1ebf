import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import type { ModuleKey } from "../../app/addresses.ts";
import type { LanguageName } from "../../course/basics.ts";

// A lesson of a translated course is a plain text, a line for each word or sentence:
//
//   Le petit déjeuner | Breakfast
//   Ce *taxi* est libre ? | Is this *taxi* free?
//   L'avion pour Paris | The plane to Paris | The plane to Mexico City
//
// The third column is the English of the Spanish lesson, where the translation says something else.

export interface Line {
  foreign: string;
  english: string;
  /** The English line of the Spanish lesson that this one stands for. */
  standsFor: string;
}

/** Sentences mark the taught part; words don't. */
export const isSentence = ({ foreign }: Pick<Line, "foreign">) => /\*/.test(foreign);

export type TranslatedLanguage = Exclude<LanguageName, "Spanish">;

const folder = fileURLToPath(new URL("../../course/", import.meta.url));
const fileOf = (language: TranslatedLanguage, module: ModuleKey, number: number) =>
  `${folder}${language.toLowerCase()}/${module}/${number}.txt`;

export function lessonLines(language: TranslatedLanguage, module: ModuleKey, number: number): Line[] | null {
  const file = fileOf(language, module, number);
  return existsSync(file) ? readLines(readFileSync(file, "utf8")) : null;
}

export const readLines = (text: string): Line[] =>
  text
    .split("\n")
    .filter((line) => line.trim())
    .map((line) => {
      const [foreign = "", english = "", standsFor = english] = line.split("|").map((part) => part.trim());
      return { foreign, english, standsFor };
    });

export function writeLesson(
  language: TranslatedLanguage,
  module: ModuleKey,
  number: number,
  lines: readonly Line[],
): void {
  const file = fileOf(language, module, number);
  mkdirSync(dirname(file), { recursive: true });
  const written = lines.map(({ foreign, english, standsFor }) =>
    [foreign, english, ...(standsFor === english ? [] : [standsFor])].join(" | "),
  );
  writeFileSync(file, `${written.join("\n")}\n`);
}

/** Numbers of the lessons that have a file, in their order. */
export function translatedLessons(language: TranslatedLanguage, module: ModuleKey): number[] {
  const of = `${folder}${language.toLowerCase()}/${module}`;
  if (!existsSync(of)) return [];
  return readdirSync(of)
    .map((file) => Number.parseInt(file, 10))
    .sort((one, other) => one - other);
}
