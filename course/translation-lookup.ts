import { lookupKeyOf, otherSide, type Side, sideIndex } from "./dictionary-keys.ts";
import { dictionaryLanguage } from "./dictionary-language.ts";
import type { Translated, WordList } from "./records.ts";

// Finds what a text means in a list of translated words. The build does so with all words, and devices with the forms of
// the verbs that a text may be of.

/** Further ones would only hide the best. */
const maxAnswers = 4;

export type RowIndex = ReadonlyMap<string, readonly Translated[]>;

/** "Lemon, lime" are two words. A sentence is one. */
const meaningSeparator = (text: string) => (/[.?!]/.test(text) ? " / " : / \/ |, /);

/** Cache of `keyOf`: the build compares the forms of verbs again and again. */
const keys = { foreign: new Map<string, string>(), english: new Map<string, string>() };

function cachedKeyOf(text: string, side: Side): string {
  const key = keys[side].get(text) ?? lookupKeyOf(text, side);
  keys[side].set(text, key);
  return key;
}

/** The words and phrases that mean a text, or one of whose meanings it is. */
export function indexByText(rows: readonly Translated[], side: Side): RowIndex {
  const found = new Map<string, Translated[]>();
  for (const row of rows) {
    const text = row[sideIndex[side]];
    for (const key of new Set(
      [text, ...text.split(meaningSeparator(text))].map((part) => cachedKeyOf(part, side)),
    )) {
      if (!key) continue;
      const others = found.get(key);
      if (others) others.push(row);
      else found.set(key, [row]);
    }
  }
  return found;
}

/** All forms of those verbs of a list that have a form with these first letters. */
export const formsOfVerbsUnder = ({ verbs }: WordList, letters: string): Translated[] =>
  (verbs[letters] ?? []).flatMap(([infinitive, english]) =>
    dictionaryLanguage!.formsOfVerb({ infinitive, english }),
  );

/** What a text means, the commonest first. */
export function translationsIn(rows: RowIndex, text: string, side: Side): string[] {
  const answers = side === "english" ? answersToEnglish(text, rows) : answersToForeign(text, rows);
  return distinctAnswers(answers, otherSide[side]);
}

/** Whoever looks for "take" means "to take" rather than "take!". */
function withoutCommands(rows: readonly Translated[] = [], side: Side): readonly Translated[] {
  const others = rows.filter((row) => !row[sideIndex[side]].includes("!"));
  return others.length ? others : rows;
}

/** "Neighbors" are "los vecinos" rather than "las vecinas", unless all are women. */
function masculinePluralFirst(words: readonly string[]): readonly string[] {
  const [first = ""] = words;
  const men = words.find((word) => word.startsWith("los ") && word.slice(4, 7) === first.slice(4, 7));
  return first.startsWith("las ") && men ? [men, ...words.filter((word) => word !== men)] : words;
}

/** "Me levanté" has a row for its second word, too, which alone means something else. */
const withoutPartialForms = (words: readonly string[]) =>
  words.filter((word) => !words.some((one) => one.endsWith(` ${word}`)));

function answersToEnglish(text: string, rows: RowIndex): string[] {
  const found = withoutCommands(rows.get(text), "english");
  const words = masculinePluralFirst(withoutPartialForms(found.map(([foreign]) => foreign.split(" / ")[0]!)));
  // Whoever looks for "red" wants "rojo", not "rojos" as well.
  const plainest = words.filter(
    (word, place) => !words.slice(0, place).some((one) => word.startsWith(one.slice(0, -1))),
  );
  if (found.some(([, english]) => english.startsWith("to "))) return plainest;
  // "Worked" alone is what anybody did. "Hits" are rather several things.
  const [mine = [], ...others] = [
    ["i", "I"],
    ["anybody", "he/she/it"],
  ].map(([person, hint]) =>
    withoutCommands(rows.get(`${person} ${text}`), "english")
      .slice(0, 1)
      .map(([foreign]) => `${foreign} (${hint})`),
  );
  return mine.length ? [mine, others, plainest].flat(2) : [plainest, others].flat(2);
}

/** The first meaning of each word, then the second ones: another verb says more than another person. */
function answersToForeign(text: string, rows: RowIndex): string[] {
  const lists = withoutCommands(rows.get(text), "foreign").map(([, english]) => english.split(" / "));
  const longest = Math.max(0, ...lists.map((list) => list.length));
  return Array.from({ length: longest }, (_, place) => lists.flatMap((list) => list[place] ?? [])).flat();
}

/** The first ones, each once, however it is written. */
export function distinctAnswers(answers: readonly string[], side: Side): string[] {
  const texts = answers.map((answer) => cachedKeyOf(answer, side));
  return answers.filter((_, place) => texts.indexOf(texts[place]!) === place).slice(0, maxAnswers);
}
