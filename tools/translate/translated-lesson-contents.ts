// Makes the content of lessons from translated texts, without pictures and recordings. The search and the
// dictionary need it.

import { courseLanguage } from "../../course/config.ts";
import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import type { BilingualText, ContentItem, LessonContentByModule } from "../../course/lesson-content.ts";
import { travelStoryTitle } from "../../course/map/course-map-format.ts";
import { courseMap } from "../../course/map/current-map.ts";
import { exercisePageCaption, type ModuleRow } from "../../course/map/menu-rows.ts";
import type { ModuleKey } from "../../course/modules.ts";
import {
  keyVerbOfLesson,
  tableRowsInAllTenses,
  tableRowsInTense,
  tenseOfMenuRow,
} from "../../course/verb/conjugation-tables-of-translated-courses.ts";
import type { LessonsByNumber } from "../compile/search-index.ts";
import { englishMarkup, foreignMarkup } from "../compile/source-markup.ts";
import {
  hasMarkedPart,
  type TranslatedLanguage,
  type TranslatedLine,
  translatedLinesOf,
} from "./translated-lines.ts";

type TextItem = Pick<ContentItem, "kind" | "foreign" | "english">;

const itemOf = (line: TranslatedLine): TextItem => ({
  kind: hasMarkedPart(line) ? "sentence" : "word",
  foreign: foreignMarkup(line.foreign),
  english: englishMarkup(line.english),
});

/**
 * Compiles a line of a vocabulary lesson. It is a sentence if its English has asterisks. Asterisks in the foreign text
 * don't tell, because some Italian words have them, too: "Quanti? *Quante*?"
 */
const vocabularyItemOf = (line: TranslatedLine): TextItem => ({
  ...itemOf(line),
  kind: line.english.includes("*") ? "sentence" : "word",
});

export function translatedLessonContents<Module extends ModuleKey>(
  module: Module,
): LessonsByNumber<LessonContentByModule[Module]> {
  const rows =
    module === "verb"
      ? [...courseMap.keyVerbs, ...courseMap.endings, ...courseMap.express]
      : courseMap[module as "block"];
  const individual = module === "verb" ? individualVerbLessons() : [];
  const lessons = [...rows.flatMap((row) => lessonsOfRow(module, row)), ...individual];
  return new Map(lessons) as unknown as LessonsByNumber<LessonContentByModule[Module]>;
}

type NumberedLesson = [number: number, lesson: object];

const linesOf = (module: ModuleKey, number: number) =>
  translatedLinesOf(courseLanguage as TranslatedLanguage, module, number);

function lessonsOfRow(module: ModuleKey, row: ModuleRow): NumberedLesson[] {
  return row.captions.flatMap((caption, index): NumberedLesson[] => {
    const lessonNumber = row.from + index;
    if (caption === exercisePageCaption) return [[lessonNumber, { lessonNumber, borrowed: [], items: [] }]];
    if (courseMap.endings.includes(row)) return [[lessonNumber, { lessonNumber, taught: [] }]];
    const lines = linesOf(module, lessonNumber);
    if (module === "verb") return [[lessonNumber, verbLesson(lessonNumber, row, lines ?? [])]];
    if (!lines) return [];
    if (module === "convo") return [[lessonNumber, conversation(row, caption[0], lines)]];
    const [foreign, english = ""] = caption;
    const sections = module === "block" ? { sections: [{ title: { foreign, english } }], borrowed: [] } : {};
    return [
      [
        lessonNumber,
        {
          lessonNumber,
          lessonTitle: foreign,
          ...sections,
          items: lines.map(module === "vocab" ? vocabularyItemOf : itemOf),
        },
      ],
    ];
  });
}

/**
 * Compiles a conversation. Its first line is the title. Only episodes of the travel story have no such line, and take
 * their title from the menu.
 */
function conversation(row: ModuleRow, caption: string, lines: readonly TranslatedLine[]) {
  const items = (said: readonly TranslatedLine[]) =>
    said.map((line) => ({ ...itemOf(line), kind: "sentence" }));
  if (row.title !== travelStoryTitle)
    return { lessonTitle: `${lines[0]!.foreign} (`, items: items(lines.slice(1)) };
  const title = `Travel Story: ${caption.replace(/^(#\d+) /, "$1 - ")}`;
  return {
    lessonTitle: courseLanguageBuildData.search.changeTravelStoryTitle?.(title) ?? title,
    items: items(lines),
  };
}

const lessons = courseLanguageBuildData.conjugationTableSettings;

function verbLesson(number: number, row: ModuleRow, lines: readonly TranslatedLine[]) {
  const items = lines.map(itemOf);
  if (courseMap.keyVerbs.includes(row))
    return verbRecord(items, tableRowsInAllTenses(lessons!, number, keyVerbOfLesson(lessons!, number)));
  const verbs = items.filter(({ kind }) => kind === "word");
  const tense = tenseOfMenuRow(row.title);
  const rows = verbs.flatMap(({ foreign, english }) =>
    tableRowsInTense(lessons!.conjugationRules, [foreign, english], tense),
  );
  return { ...verbRecord(items, rows), kind: "express" };
}

const individualVerbLessons = (): NumberedLesson[] =>
  courseMap.individual.verbs.map((verb, index) => {
    const number = courseMap.individual.from + index;
    return [
      number,
      verbRecord((linesOf("verb", number) ?? []).map(itemOf), tableRowsInAllTenses(lessons!, number, verb)),
    ];
  });

const verbRecord = (items: TextItem[], rows: BilingualText[]) => ({
  kind: "individual",
  pairs: [],
  items,
  tables: [{ rows }],
});
