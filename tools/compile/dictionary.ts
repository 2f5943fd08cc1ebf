// Computes the translations of all words and phrases of the course, so that devices find them quickly.

import { setImmediate } from "node:timers/promises";
import {
  type DictionarySide,
  dictionaryKeyOf,
  dictionaryPartCount,
  dictionaryPartNumber,
  dictionarySides,
  distinctiveWordsOf,
  firstFiveLetters,
  indexInTranslationPair,
  leadingArticlePattern,
  normalizeForDictionary,
  otherDictionarySide,
  withoutHint,
  wordThatDecidesDictionaryPart,
} from "../../course/dictionary-normalization.ts";
import { firstNames } from "../../course/english/first-names.ts";
import { grammarRulesForDictionary } from "../../course/grammar-rules-for-dictionary.ts";
import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import type { DictionaryPart, SpellingWords, TranslationPair } from "../../course/lesson-content.ts";
import {
  bestDistinctTranslations,
  findTranslations,
  formsOfVerbsStartingWith,
  indexByText,
  type TranslationIndex,
} from "../../course/translation-lookup.ts";
import type { DictionaryMaterial, TranslatedVerb } from "./dictionary-material.ts";

type Translations = ReadonlyMap<string, readonly string[]>;

export interface CompiledDictionary {
  /** Devices load these parts one by one. `dictionaryPartNumber` tells which part contains a word. */
  parts: readonly DictionaryPart[];
  spelling: Record<DictionarySide, SpellingWords>;
}

/** Compiles the whole dictionary. This takes some seconds, but other work can run in between. */
export async function compileDictionary(material: DictionaryMaterial): Promise<CompiledDictionary> {
  const commonTranslations = {
    foreign: commonForeign(material.commonLookups),
    english: commonEnglish(material.commonLookups),
  };
  const [simpleVerbs, phrasalVerbs] = [false, true].map((isPhrasal) =>
    material.verbPhrases.filter(({ english }) => english.includes(" ") === isPhrasal),
  ) as [TranslatedVerb[], TranslatedVerb[]];
  const verbs = {
    foreign: sorted(material.verbs, ({ infinitive, english }) =>
      positionIn(commonTranslations.foreign.get(infinitive), `to ${english}`),
    ),
    english: sorted([...material.verbs, ...simpleVerbs], ({ infinitive, english }) =>
      positionIn(commonTranslations.english.get(english), infinitive),
    ),
  };
  const parts = Array.from(
    { length: dictionaryPartCount },
    (): DictionaryPart => ({ foreign: {}, english: {}, verbs: {} }),
  );
  for (const side of dictionarySides) addVerbs(parts, side, verbs[side]);
  addPhrasalVerbs(parts, phrasalVerbs);
  const plurals = { foreign: new Map(), english: pluralsOf(material.commonLookups.english) };
  for (const side of dictionarySides) {
    const entries = [...material.words, ...verbs[side].flatMap(({ forms }) => forms)];
    await addEntries(parts, side, commonTranslations[side], plurals[side], indexByText(entries, side));
  }
  return {
    parts,
    spelling: {
      foreign: spellingWords("foreign", commonTranslations.foreign, material),
      english: spellingWords("english", commonTranslations.english, material),
    },
  };
}

/**
 * Adds the translations of one language's words and phrases to the dictionary's parts. Leaves out those that devices
 * can derive from the forms of verbs.
 */
async function addEntries(
  parts: readonly DictionaryPart[],
  side: DictionarySide,
  commonTranslations: Translations,
  plurals: Translations,
  index: TranslationIndex,
): Promise<void> {
  const verbIndexes = new Map<string, TranslationIndex>();
  const other = otherDictionarySide[side];
  let done = 0;
  for (const text of textsToTranslate(side, commonTranslations, index)) {
    if (++done % 1000 === 0) await setImmediate();
    const word = wordThatDecidesDictionaryPart(text);
    const letters = firstFiveLetters(word);
    const part = parts[dictionaryPartNumber(word)]!;
    if (!verbIndexes.has(letters))
      verbIndexes.set(letters, indexByText(formsOfVerbsStartingWith(part, letters), side));
    const known = commonTranslations.get(text);
    const translations = known
      ? bestDistinctTranslations(side === "english" ? withTaughtVerb(known, index.get(text)) : known, other)
      : bestDistinctTranslations(
          [...(plurals.get(text) ?? []), ...findTranslations(index, text, side)],
          other,
        );
    const derived = findTranslations(verbIndexes.get(letters)!, text, side);
    if (translations.join() !== derived.join()) part[side][text] = translations.join(" / ");
  }
}

function textsToTranslate(
  side: DictionarySide,
  commonTranslations: Translations,
  index: TranslationIndex,
): ReadonlySet<string> {
  const texts = [...commonTranslations.keys(), ...index.keys()];
  // Adds verb forms without their subject, because people also look up "went" and not only "I went".
  const alone = texts.flatMap((text) => /^(?:i|anybody) (\w+)$/.exec(text)?.[1] ?? []);
  return new Set(side === "english" ? [...texts, ...alone] : texts);
}

/**
 * Returns words for the correction of typos. Common words come first, because people are more likely to mean
 * them.
 */
function spellingWords(
  side: DictionarySide,
  commonTranslations: Translations,
  { words, sentences }: DictionaryMaterial,
): SpellingWords {
  const wordsIn = (texts: readonly string[]) => new Set(texts.flatMap((text) => text.split(" ")));
  const often = wordsIn([...commonTranslations.keys()]);
  const texts = [...words, ...sentences].map((entry) =>
    normalizeForDictionary[side](entry[indexInTranslationPair[side]]),
  );
  const others = [...wordsIn(texts)].filter((word) => !often.has(word));
  const names = wordsIn([
    normalizeForDictionary[side](`${courseLanguageBuildData.properNames} ${firstNames}`),
  ]);
  return [[...often].sort().join(" "), others.sort().join(" "), [...names].sort().join(" ")];
}

/**
 * Returns the position of a verb among the common translations of another. Its forms are sorted by that: "I look" is
 * "miro" rather than "luzco", because "look" is "mirar".
 */
function positionIn(translations: readonly string[] = [], verb: string): number {
  const position = translations.map(withoutHint).indexOf(verb);
  return position < 0 ? translations.length : position;
}

const sorted = <Item>(items: readonly Item[], positionOf: (item: Item) => number): readonly Item[] =>
  items
    .map((item) => ({ item, position: positionOf(item) }))
    .sort((one, other) => one.position - other.position)
    .map(({ item }) => item);

function addVerbs(
  parts: readonly DictionaryPart[],
  side: DictionarySide,
  verbs: readonly TranslatedVerb[],
): void {
  // Without grammar rules the app can't conjugate verbs. So the dictionary lists all their forms as words.
  if (!grammarRulesForDictionary) return;
  for (const { infinitive, english, forms } of verbs) {
    const words = forms.map((entry) =>
      wordThatDecidesDictionaryPart(
        dictionaryKeyOf(entry[indexInTranslationPair[side]].split(" / ")[0]!, side),
      ),
    );
    const partNumbers = new Map(words.map((word) => [firstFiveLetters(word), dictionaryPartNumber(word)]));
    for (const [letters, number] of partNumbers) {
      const known = parts[number]!.verbs;
      const others = known[letters] ?? [];
      if (!others.some((verb) => verb.join() === [infinitive, english].join()))
        known[letters] = [...others, [infinitive, english]];
    }
  }
}

/**
 * Lists "go shopping" under its last word, so that "I go" stays quick to look up. The app finds these verbs when it puts
 * sentences together.
 */
function addPhrasalVerbs(parts: readonly DictionaryPart[], phrasalVerbs: readonly TranslatedVerb[]): void {
  for (const { infinitive, english } of phrasalVerbs) {
    const word = distinctiveWordsOf(english).at(-1)!;
    const { verbs } = parts[dictionaryPartNumber(word)]!;
    const letters = firstFiveLetters(word);
    verbs[letters] = [...(verbs[letters] ?? []), [infinitive, english]];
  }
}

function commonEnglish({ english }: DictionaryMaterial["commonLookups"]): Translations {
  return new Map(
    english.flatMap(([texts, translations]) =>
      texts
        .split(" / ")
        .map((text) => [normalizeForDictionary.english(text), translations.split(" / ")] as const),
    ),
  );
}

/**
 * Returns the plurals of English nouns, with the order and the hints of the singular: "nails" are first "las uñas
 * (finger)", then "los clavos (metal)".
 */
function pluralsOf(english: DictionaryMaterial["commonLookups"]["english"]): Translations {
  const plurals = new Map<string, string[]>();
  for (const [texts, translations] of english)
    for (const text of texts.split(" / "))
      for (const translation of translations.split(" / ")) {
        const noun = withoutHint(translation);
        const [foreign, many] = courseLanguageBuildData.pluralsAndFeminines([noun, text])[0] ?? [];
        if (!foreign || !many || many === text) continue;
        const key = normalizeForDictionary.english(many);
        plurals.set(key, [...(plurals.get(key) ?? []), foreign + translation.slice(noun.length)]);
      }
  return plurals;
}

function commonForeign({ foreign, english }: DictionaryMaterial["commonLookups"]): Translations {
  const found = new Map(reverseLookups(english));
  for (const [texts, translations] of foreign)
    for (const text of texts.split(" / "))
      found.set(normalizeForDictionary.foreign(text), translations.split(" / "));
  return found;
}

/** Derives Spanish lookups from English ones: because "table" is "la mesa", "mesa" is "table". */
function reverseLookups(lookups: DictionaryMaterial["commonLookups"]["english"]): Translations {
  const found = new Map<string, string[]>();
  const pairs = lookups.flatMap(([texts, translations]) =>
    translations
      .split(" / ")
      .map((translation, rank) => ({ translation, rank, english: texts.split(" / ")[0]! })),
  );
  for (const { translation, english } of pairs.sort((one, other) => one.rank - other.rank)) {
    // Skips questions: "do you have?" is "¿tiene?", but "tiene" alone means "he has".
    if (/^¿\S+\?/.test(translation)) continue;
    const foreign = withoutHint(translation);
    const key = normalizeForDictionary.foreign(foreign.replace(leadingArticlePattern, ""));
    // Takes the hint as the translation if it ends with the English word: "saw" is "vi (I saw)", so "vi" is "I saw".
    const hint = translation.slice(foreign.length + 2, -1);
    const said = hint.endsWith(` ${english}`) ? hint : english;
    const meaning = grammarRulesForDictionary?.infinitivePattern.test(foreign) ? `to ${said}` : said;
    found.set(key, [...(found.get(key) ?? []), meaning]);
  }
  return found;
}

/**
 * Adds the verb that the course teaches for an English word, if the common translations have no verb: "deposit" is also
 * "depositar".
 */
function withTaughtVerb(
  translations: readonly string[],
  entries: readonly TranslationPair[] = [],
): readonly string[] {
  const isVerb = (translation: string) => grammarRulesForDictionary?.infinitivePattern.test(translation);
  const verb = entries.find(([foreign, english]) => isVerb(foreign) && english.startsWith("to "));
  return verb && !translations.some(isVerb) ? [...translations.slice(0, 3), verb[0]] : translations;
}
