// Reads and writes the lessons of a translated course. They are plain texts, one file for each module. Under a
// lesson's number is a line for each of its words and sentences:
//
//   # 10
//   Le petit déjeuner | Breakfast
//   Ce *taxi* est libre ? | Is this *taxi* free?
//   L'avion pour Paris | The plane to Paris | The plane to Mexico City
//
// Some translations say something else than the Spanish lesson, such as another city. Then the third column has the
// English of the Spanish lesson, which tells what was translated.

import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { type CourseLanguage, languageNames } from "../../course/language-basics.ts";
import type { ModuleKey } from "../../course/modules.ts";

export interface TranslatedLine {
  foreign: string;
  english: string;
  /** The English of the Spanish lesson, from the third column. If there is no third column, the same as `english`. */
  spanishLessonEnglish: string;
}

/**
 * Whether a part of the text is in *asterisks*: "Tu es *prêt* ?" Except in vocabulary lessons, this tells sentences
 * from words.
 */
export const hasMarkedPart = ({ foreign }: Pick<TranslatedLine, "foreign">) => /\*/.test(foreign);

export type TranslatedLanguage = Exclude<CourseLanguage, "Spanish">;
export const translatedLanguages = languageNames.filter(
  (name): name is TranslatedLanguage => name !== "Spanish",
);

const folder = fileURLToPath(new URL("../../course/", import.meta.url));
const fileOf = (language: TranslatedLanguage, module: ModuleKey) =>
  `${folder}${language.toLowerCase()}/${module}.txt`;

const parsed = new Map<string, { text: string; lessons: Map<number, TranslatedLine[]> }>();

function lessonsInFile(file: string): Map<number, TranslatedLine[]> {
  const text = existsSync(file) ? readFileSync(file, "utf8") : "";
  const known = parsed.get(file);
  if (known?.text === text) return known.lessons;
  const lessons = new Map(
    text
      .split(/^# */m)
      .slice(1)
      .map((part) => [Number.parseInt(part, 10), parseTranslatedLines(part.slice(part.indexOf("\n")))]),
  );
  parsed.set(file, { text, lessons });
  return lessons;
}

export const translatedLinesOf = (
  language: TranslatedLanguage,
  module: ModuleKey,
  number: number,
): TranslatedLine[] | null => lessonsInFile(fileOf(language, module)).get(number) ?? null;

export const parseTranslatedLines = (text: string): TranslatedLine[] =>
  text
    .split("\n")
    .filter((line) => line.trim())
    .map((line) => {
      const [foreign = "", english = "", spanishLessonEnglish = english] = line
        .split("|")
        .map((part) => part.trim());
      return { foreign, english, spanishLessonEnglish };
    });

export function writeTranslatedLesson(
  language: TranslatedLanguage,
  module: ModuleKey,
  number: number,
  lines: readonly TranslatedLine[],
): void {
  const file = fileOf(language, module);
  const lessons = [...new Map(lessonsInFile(file)).set(number, [...lines])].sort(
    ([one], [other]) => one - other,
  );
  const written = lessons.map(([lesson, said]) => `# ${lesson}\n${said.map(asText).join("")}`);
  writeFileSync(file, written.join("\n"));
}

const asText = ({ foreign, english, spanishLessonEnglish }: TranslatedLine) =>
  `${[foreign, english, ...(spanishLessonEnglish === english ? [] : [spanishLessonEnglish])].join(" | ")}\n`;

export const translatedLessonNumbers = (language: TranslatedLanguage, module: ModuleKey): number[] => [
  ...lessonsInFile(fileOf(language, module)).keys(),
];
