import { individualVerbs } from "../../course/map/verb.ts";
import {
  itemsOf,
  type LessonContent,
  type PhrasesContent,
  type Texts,
  type Translated,
} from "../../course/records.ts";
import { strip } from "../../course/search-text.ts";
import { withoutTags } from "./search.ts";

// What the dictionary answers from when no translation service does: every word and sentence that the lessons
// translate.

function phrasesOf(lesson: LessonContent[keyof LessonContent]): PhrasesContent {
  // Exercise pages only repeat what their lessons say.
  if ("borrowed" in lesson && !("sections" in lesson)) return { words: [], sentences: [] };
  const items = itemsOf(lesson);
  const sentences = items.filter(({ kind }) => kind === "sentence").map(pair);
  // Short forms with a person stand in the tables, too.
  const words = items
    .filter(({ kind, foreign }) => kind !== "sentence" && !foreign.startsWith("("))
    .map(pair);
  const forms = "tables" in lesson ? lesson.tables.flatMap(({ rows }) => rows.map(pair)) : [];
  // Verb lessons mark the person with its verb.
  const taught = "tables" in lesson ? [] : sentences.flatMap(taughtWord);
  return { words: [...words, ...taught, ...forms.map(withoutPerson)], sentences };
}

const pair = ({ foreign, english }: Texts): Translated => [foreign, english];

/** The one marked part of a sentence and its one counterpart translate each other. */
function taughtWord([foreign, english]: Translated): Translated[] {
  const [word, ...others] = foreign.match(/(?<=<strong>).*?(?=<\/strong>)/g) ?? [];
  const [counterpart, ...more] = english.match(/(?<=<em>).*?(?=<\/em>)/g) ?? [];
  return word && counterpart && !others.length && !more.length ? [[word, counterpart]] : [];
}

/** Nobody looks for "(yo) estoy". */
const withoutPerson = ([foreign, english]: Translated): Translated => [
  foreign.replace(/\([^)]*\) /, ""),
  english,
];

/** The menus name these verbs, whether or not their lessons are written. */
const infinitives = individualVerbs.verbs.map(([foreign, english]): Translated => [foreign, `to ${english}`]);

/** Of phrases that say the same the first stays. */
export function compilePhrases(lessons: readonly LessonContent[keyof LessonContent][]): PhrasesContent {
  const phrases = lessons.map(phrasesOf);
  return {
    words: once([...infinitives, ...phrases.flatMap(({ words }) => words)]),
    sentences: once(phrases.flatMap(({ sentences }) => sentences)),
  };
}

/** An adjective with one form for both genders stands there once. */
const plainForeign = (text: string) => withoutTags(text).replace(/^(.+) \/ \1$/, "$1");

/** As plain texts, and of those that differ only in their marks and capitals the first. */
function once(phrases: Translated[]): Translated[] {
  const found = new Map<string, Translated>();
  for (const [foreign, english] of phrases) {
    const plain: Translated = [plainForeign(foreign), withoutTags(english)];
    const key = plain.map(strip).join("=");
    const isLetter = plain.every((text) => text.length === 1 && text === plain[0]);
    const isFilled = plain.every((text) => text && text !== "-");
    if (isFilled && !isLetter && !found.has(key)) found.set(key, plain);
  }
  return [...found.values()];
}
