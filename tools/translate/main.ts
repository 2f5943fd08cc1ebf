// Shows what a translated course lacks, and stores new translations.
//
// npm run translate french               lists missing lessons and faults
// npm run translate french vocab10-16    prints the texts of these lessons, for translation
// npm run translate french /tmp/list     stores translations from a file: one per line, under headings like "# vocab10"

import { readFileSync } from "node:fs";
import { languageNames } from "../../course/language-basics.ts";
import { parseLessonKeys } from "../../course/map/menu-rows.ts";
import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import { titleForTranslators } from "./lesson-title.ts";
import { isTranslatedLineByLine, lessonsToTranslate, spanishTexts } from "./spanish-sources.ts";
import {
  parseTranslatedLines,
  type TranslatedLanguage,
  translatedLessonNumbers,
  translatedLinesOf,
  writeTranslatedLesson,
} from "./translated-lines.ts";
import { translationFaults } from "./translation-faults.ts";

const [name = "", what] = process.argv.slice(2);
const translated = languageNames.filter((one): one is TranslatedLanguage => one !== "Spanish");
const language = translated.find((one) => one.toLowerCase() === name.toLowerCase())!;
if (!language) {
  console.error(`Name a language: ${translated.join(", ")}.`);
  process.exit(2);
}

if (!what) await printReport();
else if (/^[a-z]+\d+(-\d+)?$/.test(what)) await printLessons(what);
else await storeTranslations(readFileSync(what, "utf8"));

async function printReport(): Promise<void> {
  let faults = 0;
  for (const module of moduleKeys) {
    const needed = lessonsToTranslate(language, module);
    const there = translatedLessonNumbers(language, module);
    const missing = needed.filter((number) => !there.includes(number));
    const complaints = await Promise.all(there.map((number) => translationFaults(language, module, number)));
    for (const line of complaints.flat()) console.log(line);
    faults += complaints.flat().length;
    console.log(
      `${module}: ${there.length} of ${needed.length}${missing.length ? `, missing ${missing.join(" ")}` : ""}`,
    );
  }
  process.exitCode = faults ? 1 : 0;
}

async function printLessons(lessons: string): Promise<void> {
  for (const [module, number] of lessonsIn(lessons)) {
    if (!lessonsToTranslate(language, module).includes(number)) continue;
    console.log(`# ${module}${number}   ${titleForTranslators(language, module, number)}`);
    const lines = translatedLinesOf(language, module, number);
    const rows = await spanishTexts(language, module, number);
    if (lines && !isTranslatedLineByLine(module, number))
      for (const { foreign, english } of lines) console.log(`${foreign} | ${english}`);
    else
      for (const [index, [spanish, english]] of rows.entries()) {
        const line = lines?.find(({ sourceEnglish }) => sourceEnglish === english);
        console.log([index + 1, spanish, english, ...(line ? [line.foreign] : [])].join(" | "));
      }
  }
}

/** A line without English gets the English of the Spanish lesson. A line "-" leaves a sentence out. */
async function storeTranslations(text: string): Promise<void> {
  for (const part of text.split(/^# */m).slice(1)) {
    const [heading = "", ...rest] = part.split("\n");
    const [[module, number] = ["block", 0] as const] = lessonsIn(heading.split(/\s/)[0]!);
    const rows = await spanishTexts(language, module, number);
    const answers = parseTranslatedLines(rest.join("\n"));
    const whole = isTranslatedLineByLine(module, number);
    if (whole && answers.length !== rows.length) {
      console.log(`${module}${number}: ${answers.length} lines for ${rows.length}, not filed`);
      process.exitCode = 1;
      continue;
    }
    const lines = answers.map(({ foreign, english }, index) => {
      const said = rows[index]?.[1] ?? "";
      return { foreign, english: english || said, sourceEnglish: whole ? said : english || said };
    });
    writeTranslatedLesson(
      language,
      module,
      number,
      lines.filter(({ foreign }) => foreign !== "-"),
    );
    for (const line of await translationFaults(language, module, number)) console.log(line);
  }
}

function lessonsIn(list: string): [ModuleKey, number][] {
  return parseLessonKeys(list).map((key) => {
    const [, module, number] = /^([a-z]+)(\d+)$/.exec(key)!;
    return [module as ModuleKey, Number(number)];
  });
}
