// Finds the translations of a text in a list of words. The build makes the whole dictionary with this. The app uses it
// only for verb forms.

import { dictionaryGrammarFunctions } from "./dictionary-grammar-functions.ts";
import {
  type DictionarySide,
  indexInTranslationPair,
  lookupKeyOf,
  otherDictionarySide,
  warningIn,
} from "./dictionary-normalization.ts";
import type { DictionaryPart, TranslationPair } from "./lesson-content.ts";

/** More translations would only hide the best ones. */
const maxTranslations = 4;

export type TranslationIndex = ReadonlyMap<string, readonly TranslationPair[]>;

/** Returns what separates the meanings in a text: " / ", and outside sentences also a comma, as in "Lemon, lime". */
const meaningSeparator = (text: string) => (/[.?!]/.test(text) ? " / " : / \/ |, /);

const cachedKeys = { foreign: new Map<string, string>(), english: new Map<string, string>() };

function cachedKeyOf(text: string, side: DictionarySide): string {
  const key = cachedKeys[side].get(text) ?? lookupKeyOf(text, side);
  cachedKeys[side].set(text, key);
  return key;
}

export function indexByText(entries: readonly TranslationPair[], side: DictionarySide): TranslationIndex {
  const found = new Map<string, TranslationPair[]>();
  for (const entry of entries) {
    const text = entry[indexInTranslationPair[side]];
    for (const key of new Set(
      [text, ...text.split(meaningSeparator(text))].map((part) => cachedKeyOf(part, side)),
    )) {
      if (!key) continue;
      const others = found.get(key);
      if (others) others.push(entry);
      else found.set(key, [entry]);
    }
  }
  return found;
}

export const formsOfVerbsStartingWith = ({ verbs }: DictionaryPart, letters: string): TranslationPair[] =>
  (verbs[letters] ?? []).flatMap(([infinitive, english]) =>
    dictionaryGrammarFunctions!.formsOfVerb({ infinitive, english }),
  );

export function translationsIn(index: TranslationIndex, text: string, side: DictionarySide): string[] {
  const translations =
    side === "english" ? translationsOfEnglish(text, index) : translationsOfForeign(text, index);
  return bestDistinctTranslations(translations, otherDictionarySide[side]);
}

/** Leaves out commands if there are other entries: "take" is "to take" rather than "take!". */
function withoutCommands(
  entries: readonly TranslationPair[] = [],
  side: DictionarySide,
): readonly TranslationPair[] {
  const others = entries.filter((entry) => !entry[indexInTranslationPair[side]].includes("!"));
  return others.length ? others : entries;
}

/** Moves the masculine plural to the front: "neighbors" are "los vecinos", unless all are women. */
function masculinePluralFirst(words: readonly string[]): readonly string[] {
  const [first = ""] = words;
  const men = words.find((word) => word.startsWith("los ") && word.slice(4, 7) === first.slice(4, 7));
  return first.startsWith("las ") && men ? [men, ...words.filter((word) => word !== men)] : words;
}

/** Leaves out forms that another translation ends with: "levanté" beside "me levanté". */
const withoutPartialForms = (words: readonly string[]) =>
  words.filter((word) => !words.some((one) => one.endsWith(` ${word}`)));

/** Leaves out vulgar words if there are others: "I take" is "tomo" rather than "cojo". */
function withoutVulgarWords(entries: readonly TranslationPair[]): readonly TranslationPair[] {
  const others = entries.filter(([, english]) => !warningIn(english));
  return others.length ? others : entries;
}

function translationsOfEnglish(text: string, index: TranslationIndex): string[] {
  const entriesFor = (english: string) => withoutVulgarWords(withoutCommands(index.get(english), "english"));
  const translationIn = ([foreign, english]: TranslationPair, hint = warningIn(english)) =>
    foreign.split(" / ")[0]! + (hint ? ` (${hint})` : "");
  const found = entriesFor(text);
  const words = masculinePluralFirst(withoutPartialForms(found.map((entry) => translationIn(entry))));
  // Leaves out longer forms of earlier translations: "rojos" after "rojo".
  const plainest = words.filter(
    (word, wordIndex) => !words.slice(0, wordIndex).some((one) => word.startsWith(one.slice(0, -1))),
  );
  if (found.some(([, english]) => english.startsWith("to "))) return plainest;
  // "Worked" is only listed with a subject: "I worked", "he/she/it worked". So the word is also looked up with these.
  const [mine = [], ...others] = [
    ["i", "I"],
    ["anybody", "he/she/it"],
  ].map(([person, hint]) =>
    entriesFor(`${person} ${text}`)
      .slice(0, 1)
      .map((entry) => translationIn(entry, warningIn(entry[1]) ?? hint)),
  );
  // "Worked" is first a verb. "Hits", which has no form for "I", is first a noun.
  return mine.length ? [mine, others, plainest].flat(2) : [plainest, others].flat(2);
}

/** Returns English translations: the first meaning of each entry, then the second meanings. */
function translationsOfForeign(text: string, index: TranslationIndex): string[] {
  const lists = withoutCommands(index.get(text), "foreign").map(([, english]) => english.split(" / "));
  const longest = Math.max(0, ...lists.map((list) => list.length));
  return Array.from({ length: longest }, (_, meaningIndex) =>
    lists.flatMap((list) => list[meaningIndex] ?? []),
  ).flat();
}

export function bestDistinctTranslations(translations: readonly string[], side: DictionarySide): string[] {
  const texts = translations.map((translation) => cachedKeyOf(translation, side));
  return translations.filter((_, index) => texts.indexOf(texts[index]!) === index).slice(0, maxTranslations);
}
