import { courseLanguage } from "../../course/language.ts";
import type { LessonKey } from "../../course/map/rows.ts";
import {
  itemsOf,
  type LessonContent,
  listName,
  type SearchKeywords,
  type SearchLists,
  type Texts,
  type Translated,
} from "../../course/records.ts";
import { comparableTitle } from "../../course/search-text.ts";
import { type Lessons, withoutTags } from "./search.ts";

// The words of the course in all their forms: the search finds a lesson by those that it teaches, the dictionary
// answers with all of them.

export type AnyLesson = LessonContent[keyof LessonContent];

/** The words and phrases of a lesson, as it writes them. Verb lessons teach forms, which the language knows. */
export function taughtWords(lesson: AnyLesson): Translated[] {
  if ("tables" in lesson || isExercisePage(lesson)) return [];
  return itemsOf(lesson)
    .filter(({ kind, english }) => kind !== "sentence" && english)
    .map(plain);
}

/** The rows of its conjugation tables. */
export const tableRows = (lesson: AnyLesson): Translated[] =>
  "tables" in lesson ? lesson.tables.flatMap(({ rows }) => rows).map(plain) : [];

/** What its sentences mark: where one part has one counterpart, they translate each other. */
export function markedWords(lesson: AnyLesson): Translated[] {
  if ("tables" in lesson || isExercisePage(lesson)) return [];
  return itemsOf(lesson).flatMap(({ kind, foreign, english }): Translated[] => {
    const [word, ...others] = foreign.match(/(?<=<strong>).*?(?=<\/strong>)/g) ?? [];
    const [counterpart, ...more] = english.match(/(?<=<em>).*?(?=<\/em>)/g) ?? [];
    const isPair = kind === "sentence" && word && counterpart && !others.length && !more.length;
    return isPair ? [[withoutTags(word), withoutTags(counterpart)]] : [];
  });
}

/** They only repeat what their lessons say. */
export const isExercisePage = (lesson: AnyLesson) => "borrowed" in lesson && !("sections" in lesson);

export const plain = ({ foreign, english }: Texts): Translated => [
  withoutTags(foreign),
  withoutTags(english),
];

const { verbs, otherForms, formsOfWord } = courseLanguage;

/** What learners call each lesson, then the forms of what it teaches. */
export function compileKeywords(
  taught: { vocab: Lessons<AnyLesson>; block: Lessons<AnyLesson> },
  verbIndex: SearchLists,
): SearchKeywords {
  const found: SearchKeywords = {};
  const { keywords } = courseLanguage;
  // A word that is found anyway, as the beginning of another, is left out.
  const add = (key: LessonKey, words: readonly string[], known = "") => {
    let text = found[key] ?? folded(keywords[key] ?? "");
    const before = folded(known);
    for (const word of words.map(folded).flatMap(spellings))
      if (!text.includes(word) && !before.includes(word)) text += word;
    if (text) found[key] = text;
  };
  for (const key of Object.keys(keywords)) add(key as LessonKey, []);
  for (const [number, lesson] of taught.block)
    if ("sections" in lesson)
      add(`block${number}`, [lesson.lessonTitle, ...lesson.sections.flatMap(({ title }) => plain(title))]);
  for (const [number, lesson] of taught.vocab) {
    const words = [...taughtWords(lesson), ...markedWords(lesson)];
    const verbForms = words.flatMap(formsOfWord).flatMap(([form, english]) => [form, ...searched(english)]);
    add(`vocab${number}`, [...words, ...words.flatMap(otherForms)].flat().concat(verbForms));
  }
  for (const { lessons, forms } of verbs())
    for (const key of lessons) {
      const index = verbIndex[listName("VerbRed")]?.[Number(key.replace("verb", "")) - 1];
      add(
        key,
        forms.flatMap(([form, english]) => [form, ...searched(english)]),
        index,
      );
    }
  return found;
}

/** As the search compares titles, and without marks that nobody types. */
const folded = (text: string) =>
  comparableTitle(` ${text}`)
    .replace(/[\s¿¡…+]+/g, " ")
    .trimEnd();

/** Most keyboards have no "œ": "soeur" finds "sœur". */
const spellings = (word: string) => (word.includes("œ") ? [word, word.replaceAll("œ", "oe")] : [word]);

/** Of "I spoke / he/she/it spoke" it is enough to find "I spoke", "she spoke" and "spoke". */
const searched = (english: string) =>
  english.split(" / ").flatMap((meaning) => {
    const [, person, verb] = /^(I|he\/she\/it) (.+)$/.exec(meaning) ?? [];
    if (person === "I") return [meaning, verb!];
    return person ? [`she ${verb}`] : /^\w+$/.test(meaning) ? [meaning] : [];
  });
