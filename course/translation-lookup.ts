// Finds the translations of a text in a list of words. The build makes the whole dictionary with this. The app uses it
// only for verb forms.

import {
  type DictionarySide,
  dictionaryKeyOf,
  indexInTranslationPair,
  otherDictionarySide,
  vulgarityWarningIn,
} from "./dictionary-normalization.ts";
import { grammarRulesForDictionary } from "./grammar-rules-for-dictionary.ts";
import type { DictionaryPart, TranslationPair } from "./lesson-content.ts";

const maxTranslations = 4;

export type TranslationIndex = ReadonlyMap<string, readonly TranslationPair[]>;

/** Returns what separates the meanings in a text: " / ", and outside sentences also a comma, as in "Lemon, lime". */
const meaningSeparator = (text: string) => (/[.?!]/.test(text) ? " / " : / \/ |, /);

const cachedKeys = { foreign: new Map<string, string>(), english: new Map<string, string>() };

function cachedKeyOf(text: string, side: DictionarySide): string {
  const key = cachedKeys[side].get(text) ?? dictionaryKeyOf(text, side);
  cachedKeys[side].set(text, key);
  return key;
}

export function indexByText(entries: readonly TranslationPair[], side: DictionarySide): TranslationIndex {
  const found = new Map<string, TranslationPair[]>();
  for (const entry of entries) {
    const text = entry[indexInTranslationPair[side]];
    const keys = [text, ...text.split(meaningSeparator(text))].map((part) => cachedKeyOf(part, side));
    for (const key of new Set(keys)) {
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
    grammarRulesForDictionary!.formsOfVerb({ infinitive, english }),
  );

export function findTranslations(index: TranslationIndex, text: string, side: DictionarySide): string[] {
  const translations =
    side === "english" ? translationsOfEnglish(text, index) : translationsOfForeign(text, index);
  return bestDistinctTranslations(translations, otherDictionarySide[side]);
}

function withoutPoorEntries(
  entries: readonly TranslationPair[],
  isPoor: (entry: TranslationPair) => boolean,
): readonly TranslationPair[] {
  const others = entries.filter((entry) => !isPoor(entry));
  return others.length ? others : entries;
}

/** Leaves out commands if there is another translation: "take" is "to take" rather than "take!". */
const withoutCommands = (entries: readonly TranslationPair[] = [], side: DictionarySide) =>
  withoutPoorEntries(entries, (entry) => entry[indexInTranslationPair[side]].includes("!"));

/**
 * Leaves out words that are vulgar in some countries if there is another translation: "I take" is "tomo" rather than
 * "cojo".
 */
const withoutVulgarWords = (entries: readonly TranslationPair[]) =>
  withoutPoorEntries(entries, ([, english]) => vulgarityWarningIn(english) !== undefined);

/** "You would go" is "irías" rather than "iría", which one says to strangers. */
function informalFirst(entries: readonly TranslationPair[], text: string): readonly TranslationPair[] {
  const isPolite = ([, english]: TranslationPair) => english.toLowerCase().includes(`${text} (formal)`);
  return [...entries.filter((entry) => !isPolite(entry)), ...entries.filter(isPolite)];
}

/** Moves the masculine plural to the front: "neighbors" are "los vecinos", unless all are women. */
function masculinePluralFirst(words: readonly string[]): readonly string[] {
  const [first = ""] = words;
  const men = words.find((word) => word.startsWith("los ") && word.slice(4, 7) === first.slice(4, 7));
  return first.startsWith("las ") && men ? [men, ...words.filter((word) => word !== men)] : words;
}

/**
 * Leaves out forms that another translation ends with: "levanté" beside "me levanté". If a form is listed twice, it also
 * belongs to a verb of its own: "I break" is "rompo" and "me rompo".
 */
const withoutPartialForms = (words: readonly string[]) =>
  words.filter(
    (word, index) => !words.some((one) => one.endsWith(` ${word}`)) || words.indexOf(word, index + 1) > index,
  );

/** Leaves out longer forms of earlier words: "rojos" after "rojo". */
const withoutLongerForms = (words: readonly string[]) =>
  words.filter((word, index) => !words.slice(0, index).some((one) => word.startsWith(one.slice(0, -1))));

function translationsOfEnglish(text: string, index: TranslationIndex): string[] {
  const entriesFor = (english: string) => withoutVulgarWords(withoutCommands(index.get(english), "english"));
  const translationIn = ([foreign, english]: TranslationPair, hint?: string) => {
    const shownHint = vulgarityWarningIn(english) ?? hint;
    return foreign.split(" / ")[0]! + (shownHint ? ` (${shownHint})` : "");
  };
  const found = informalFirst(entriesFor(text), text);
  const translations = found.map((entry) => translationIn(entry));
  const words = withoutLongerForms(masculinePluralFirst(withoutPartialForms(translations)));
  if (found.some(([, english]) => english.startsWith("to "))) return words;
  // "Worked" is only listed with a subject: "I worked", "he/she/it worked". So the word is also looked up with these.
  const [withI] = entriesFor(`i ${text}`);
  const [withAnybody] = entriesFor(`anybody ${text}`);
  const others = withAnybody ? [translationIn(withAnybody, "he/she/it")] : [];
  // "I worked" exists, so "worked" is first of all a verb. "I hits" doesn't, so "hits" is first of all a noun.
  return withI ? [translationIn(withI, "I"), ...others, ...words] : [...words, ...others];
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
