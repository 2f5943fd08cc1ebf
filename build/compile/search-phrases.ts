import { courseLanguage } from "../../course/language.ts";
import { itemsOf, type PhrasesContent, type Translated } from "../../course/records.ts";
import { type AnyLesson, isExercisePage, markedWords, plain, tableRows, taughtWords } from "./words.ts";

// What the dictionary answers from when no translation service does: every word of the course in all its forms, and
// every sentence that the lessons translate.

/** `read` are further texts in the course language, whose words the dictionary must know, too. */
export function compilePhrases(lessons: readonly AnyLesson[], read: readonly string[] = []): PhrasesContent {
  const { furtherWords, verbs, otherForms, formsOfWord, formsOfRow = () => [] } = courseLanguage;
  const sentences = lessons
    .filter((lesson) => !isExercisePage(lesson))
    .flatMap((lesson) => itemsOf(lesson).filter(({ kind }) => kind === "sentence"))
    .map(plain)
    // Some explain the Spanish instead.
    .filter(([foreign, english]) => foreign !== english);
  const taught = lessons.flatMap(taughtWords);
  const words = [
    ...taught,
    ...furtherWords,
    ...usualFirst(lessons.flatMap(markedWords), [...taught, ...furtherWords]),
    ...[...taught, ...furtherWords].flatMap(otherForms),
    ...[...furtherWords, ...taught].flatMap(formsOfWord),
    ...verbs().flatMap(({ forms }) => forms),
    ...lessons.flatMap(tableRows).flatMap(formsOfRow),
  ];
  const texts = [...sentences.map(([foreign]) => foreign), ...read];
  return { words: once([...words, ...madeWords(texts, words)]), sentences: once(sentences) };
}

/** What a word means most often comes first; what few sentences make of it, or one of a `known` word, is left out. */
function usualFirst(words: readonly Translated[], known: readonly Translated[]): Translated[] {
  const keyOf = (word: Translated) => word.join("=").toLowerCase();
  const foreignOf = ([foreign]: Translated) => foreign.toLowerCase();
  const times = new Map<string, number>();
  for (const word of words) times.set(keyOf(word), (times.get(keyOf(word)) ?? 0) + 1);
  const timesOf = (word: Translated) => times.get(keyOf(word))!;
  const most = new Map(known.map((word) => [foreignOf(word), 4]));
  for (const word of words)
    most.set(foreignOf(word), Math.max(timesOf(word), most.get(foreignOf(word)) ?? 0));
  return words
    .filter((word) => 4 * timesOf(word) > most.get(foreignOf(word))!)
    .sort((one, other) => timesOf(other) - timesOf(one));
}

/** Words of the texts that are made of others: "dámelo". */
function madeWords(texts: readonly string[], words: readonly Translated[]): Translated[] {
  const known = new Map<string, string>();
  for (const [foreign, english] of words)
    known.set(foreign, known.has(foreign) ? `${known.get(foreign)} / ${english}` : english);
  return wordsIn(texts).flatMap((word): Translated[] => {
    const english = known.has(word) ? null : courseLanguage.madeOf(word, known);
    return english ? [[word, english]] : [];
  });
}

export const wordsIn = (texts: readonly string[]) => [
  ...new Set(texts.flatMap((text) => text.toLowerCase().match(/\p{L}+/gu) ?? [])),
];

/** Of phrases that differ only in their punctuation and capitals the first. */
function once(phrases: Translated[]): Translated[] {
  const found = new Map<string, Translated>();
  for (const [foreign, english] of phrases) {
    // An adjective with one form for both genders says it once.
    const phrase: Translated = [foreign.replace(/^(.+) \/ \1$/, "$1"), english];
    const key = phrase.map((text) => text.toLowerCase().replace(/[¿?¡!.]/g, "")).join("=");
    const isLetter = phrase[0].length === 1 && phrase[0] === phrase[1];
    if (phrase.every((text) => text && text !== "-") && !isLetter && !found.has(key)) found.set(key, phrase);
  }
  return [...found.values()];
}
