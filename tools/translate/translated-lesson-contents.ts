// Makes the content of lessons from translated texts, without pictures and recordings. The search and the
// dictionary need it.

import { courseLanguage } from "../../course/course-language.ts";
import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import type { BilingualText, ContentItem, LessonContentByModule } from "../../course/lesson-content.ts";
import { travelStoryRowTitle } from "../../course/map/course-map-format.ts";
import { courseMap } from "../../course/map/current-map.ts";
import { type CourseMapRow, exercisePageCaption } from "../../course/map/lesson-keys-and-rows.ts";
import type { ModuleKey } from "../../course/modules.ts";
import {
  englishWordingInLesson,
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

type TextItem = Pick<ContentItem, "kind" | "foreign" | "english" | "note">;

function itemOf(line: TranslatedLine): TextItem {
  const [, text = "", note] = /^(.*?)(?: \(([^()]+ \+ [^()]+)\))?$/.exec(line.foreign)!;
  return {
    kind: hasMarkedPart(line) ? "sentence" : "word",
    foreign: foreignMarkup(text),
    english: englishMarkup(line.english),
    ...(note && { note }),
  };
}

/**
 * A line is a sentence if its English has a marked part: "Is this *taxi* free?" The translation doesn't tell, because in
 * Italian some words have one, too: "Quanti? *Quante*?"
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

const lessonsOfRow = (module: ModuleKey, row: CourseMapRow): NumberedLesson[] =>
  row.captions.flatMap((caption, index): NumberedLesson[] => {
    const number = row.from + index;
    const lesson = lessonContent(module, row, number, caption);
    return lesson ? [[number, lesson]] : [];
  });

function lessonContent(
  module: ModuleKey,
  row: CourseMapRow,
  lessonNumber: number,
  caption: CourseMapRow["captions"][number],
): object | null {
  if (caption === exercisePageCaption) return { lessonNumber, borrowed: [], items: [] };
  if (courseMap.endings.includes(row)) return { lessonNumber, taught: [] };
  const lines = linesOf(module, lessonNumber);
  if (module === "verb") return verbLesson(lessonNumber, row, lines ?? []);
  if (!lines) return null;
  if (module === "convo") return conversation(row, caption[0], lines);
  const [foreign, english = ""] = caption;
  const lesson = { lessonNumber, lessonTitle: foreign };
  return module === "vocab"
    ? { ...lesson, items: lines.map(vocabularyItemOf) }
    : { ...lesson, sections: [{ title: { foreign, english } }], borrowed: [], items: lines.map(itemOf) };
}

/**
 * Returns the content of a conversation. Its first line is the title. Episodes of the travel story take their title
 * from the menu instead.
 */
function conversation(row: CourseMapRow, caption: string, lines: readonly TranslatedLine[]) {
  const items = (said: readonly TranslatedLine[]) =>
    said.map((line) => ({ ...itemOf(line), kind: "sentence" }));
  if (row.title !== travelStoryRowTitle)
    return { lessonTitle: `${lines[0]!.foreign} (`, items: items(lines.slice(1)) };
  const title = `Travel Story: ${caption.replace(/^(#\d+) /, "$1 - ")}`;
  return {
    lessonTitle: courseLanguageBuildData.search.changeTravelStoryTitle?.(title) ?? title,
    items: items(lines),
  };
}

const settings = courseLanguageBuildData.conjugationTableSettings!;

function verbLesson(number: number, row: CourseMapRow, lines: readonly TranslatedLine[]) {
  const items = lines.map(itemOf);
  if (courseMap.keyVerbs.includes(row))
    return verbRecord(items, tableRowsInAllTenses(settings, number, keyVerbOfLesson(settings, number)));
  const verbs = items.filter(({ kind }) => kind === "word");
  const tense = tenseOfMenuRow(row.title);
  const rows = verbs.flatMap(({ foreign, english }) =>
    tableRowsInTense(
      settings.conjugationRules,
      [foreign, english],
      tense,
      englishWordingInLesson(settings, number, tense, english),
    ),
  );
  return { ...verbRecord(items, rows), kind: "express" };
}

const individualVerbLessons = (): NumberedLesson[] =>
  courseMap.individual.verbs.map((verb, index) => {
    const number = courseMap.individual.from + index;
    return [
      number,
      verbRecord((linesOf("verb", number) ?? []).map(itemOf), tableRowsInAllTenses(settings, number, verb)),
    ];
  });

const verbRecord = (items: TextItem[], rows: BilingualText[]) => ({
  kind: "individual",
  pairs: [],
  items,
  tables: [{ rows }],
});
