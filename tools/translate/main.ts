// Shows what a translated course lacks, and stores new translations.
//
// npm run translate french               lists missing lessons and faults
// npm run translate french vocab10-16    prints the texts of these lessons, for translation
// npm run translate french /tmp/list     stores translations from a file: one per line, under headings like "# vocab10"

import { existsSync, readFileSync } from "node:fs";
import { parseLessonKeys } from "../../course/map/lesson-keys-and-rows.ts";
import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import { isTranslatedLineByLine, sourceLinesOf, translatableLessonNumbers } from "./spanish-sources.ts";
import { titleForTranslators } from "./title-for-translators.ts";
import {
  parseTranslatedLines,
  translatedLanguages,
  translatedLessonNumbers,
  translatedLinesOf,
  writeTranslatedLesson,
} from "./translated-lines.ts";
import { translationFaults } from "./translation-faults.ts";

const [languageArgument = "", what] = process.argv.slice(2);
/**
 * The name may be typed in any case. If none fits, the process ends just below, so the rest can
 * rely on a language in spite of the `!`.
 */
const language = translatedLanguages.find((one) => one.toLowerCase() === languageArgument.toLowerCase())!;
if (!language) {
  console.error(`Name a language: ${translatedLanguages.join(", ")}.`);
  process.exit(2);
}

/**
 * Matches one lesson or a range, such as vocab10 or vocab10-16. It must be set before the branches
 * below run, because storeTranslations uses it too.
 */
const lessonPattern = new RegExp(`^(?:${moduleKeys.join("|")})\\d+(?:-\\d+)?$`);
// The lesson pattern is tried before the file system, so a file that is itself called vocab10
// needs a path like ./vocab10.
if (!what) await printReport();
else if (lessonPattern.test(what)) await printLessons(what);
else if (existsSync(what)) await storeTranslations(readFileSync(what, "utf8"));
else {
  console.error(`Name a lesson like vocab10, or a file with translations, not "${what}".`);
  process.exitCode = 2;
}

async function printReport(): Promise<void> {
  let faultCount = 0;
  for (const module of moduleKeys) {
    const needed = translatableLessonNumbers(language, module);
    const translatedNumbers = translatedLessonNumbers(language, module);
    const missing = needed.filter((number) => !translatedNumbers.includes(number));
    const faults = await Promise.all(
      translatedNumbers.map((number) => translationFaults(language, module, number)),
    );
    for (const line of faults.flat()) console.log(line);
    faultCount += faults.flat().length;
    console.log(
      `${module}: ${translatedNumbers.length} of ${needed.length}${missing.length ? `, missing ${missing.join(" ")}` : ""}`,
    );
  }
  // Only faults make the command fail; missing lessons are just listed.
  process.exitCode = faultCount ? 1 : 0;
}

async function printLessons(lessons: string): Promise<void> {
  for (const [module, number] of parseLessonNames(lessons)) {
    // A range may include numbers that have nothing to translate, which are skipped silently.
    if (!translatableLessonNumbers(language, module).includes(number)) continue;
    console.log(`# ${module}${number}   ${titleForTranslators(language, module, number)}`);
    const lines = translatedLinesOf(language, module, number);
    const sourceLines = await sourceLinesOf(language, module, number);
    // A translation that doesn't follow the Spanish lesson line by line is printed as it is.
    // Without a translation, the Spanish lines are printed in both cases.
    if (lines && !isTranslatedLineByLine(module, number))
      for (const { foreign, english } of lines) console.log(`${foreign} | ${english}`);
    else
      for (const [index, [spanish, english]] of sourceLines.entries()) {
        // Looked up by English and not by index, because sentences left out with "-" shift the
        // lines after them.
        const line = lines?.find(({ spanishLessonEnglish }) => spanishLessonEnglish === english);
        // A translated line gets a fourth column, as in "3 | casa | house | maison"; the others
        // end after the English.
        console.log([index + 1, spanish, english, ...(line ? [line.foreign] : [])].join(" | "));
      }
  }
}

/**
 * Stores translations in the files of the translated course. Lines without English get that of the Spanish lesson. "-"
 * as translation leaves the sentence out.
 */
async function storeTranslations(text: string): Promise<void> {
  // Cuts the text before each "#" at the start of a line. The first piece is what stands above the
  // first heading, and is dropped.
  for (const part of text.split(/^# */m).slice(1)) {
    const [heading = "", ...rest] = part.split("\n");
    const [key = ""] = heading.split(/\s/);
    // Block 0 stands in for a heading that isn't a lesson name, so that the check below can turn
    // it down like an unknown lesson.
    const [[module, number] = ["block", 0] as const] = lessonPattern.test(key) ? parseLessonNames(key) : [];
    if (!translatableLessonNumbers(language, module).includes(number)) {
      console.log(`"# ${key}" names no lesson of this course, not stored`);
      process.exitCode = 1;
      continue;
    }
    const sourceLines = await sourceLinesOf(language, module, number);
    const translations = parseTranslatedLines(rest.join("\n"));
    const isLineByLine = isTranslatedLineByLine(module, number);
    // Lines are paired by position, so one missing line would give all later ones the wrong
    // English. Such a lesson is skipped as a whole, while the other lessons of the file are still
    // stored.
    if (isLineByLine && translations.length !== sourceLines.length) {
      console.log(`${module}${number}: ${translations.length} lines for ${sourceLines.length}, not stored`);
      process.exitCode = 1;
      continue;
    }
    const lines = translations.map(({ foreign, english }, index) => {
      const spanishLessonEnglish = sourceLines[index]?.[1] ?? "";
      // English written in the file wins over that of the Spanish lesson. In a line-by-line lesson
      // the Spanish lesson's English is still stored beside it, as the key by which printLessons
      // finds the line again.
      const ownEnglish = english || spanishLessonEnglish;
      return {
        foreign,
        english: ownEnglish,
        spanishLessonEnglish: isLineByLine ? spanishLessonEnglish : ownEnglish,
      };
    });
    // The "-" lines go only now, after the pairing: if the second of three is "-", the third still
    // has the English of the third Spanish line.
    writeTranslatedLesson(
      language,
      module,
      number,
      lines.filter(({ foreign }) => foreign !== "-"),
    );
    for (const line of await translationFaults(language, module, number)) console.log(line);
  }
}

/**
 * Splits keys into module and number: "vocab10" becomes ["vocab", 10]. Callers test the text with
 * lessonPattern first.
 */
function parseLessonNames(list: string): [ModuleKey, number][] {
  return parseLessonKeys(list).map((key) => {
    const [, module, number] = /^([a-z]+)(\d+)$/.exec(key)!;
    return [module as ModuleKey, Number(number)];
  });
}
