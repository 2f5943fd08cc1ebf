// Collects all words, verb forms and sentences of the course. The dictionary translates with them if no translation
// service is set up, or if it can't be reached.

import { vulgarityWarningIn } from "../../course/dictionary-normalization.ts";
import { grammarRulesForDictionary } from "../../course/grammar-rules-for-dictionary.ts";
import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import {
  type AnyLessonContent,
  type CommonLookups,
  itemsOfLesson,
  type TranslationPair,
} from "../../course/lesson-content.ts";
import { optionalPronouns } from "../../course/optional-pronouns.ts";
import {
  conjugationRowsOf,
  isExercisePage,
  markedWordPairs,
  plainTextPair,
  taughtWords,
} from "./search-keywords.ts";

export interface DictionaryMaterial {
  commonLookups: CommonLookups;
  words: TranslationPair[];
  verbs: TranslatedVerb[];
  /** Phrases that translate an English verb: "estar de acuerdo" (agree). */
  verbPhrases: TranslatedVerb[];
  sentences: TranslationPair[];
}

/**
 * A verb in one meaning, with all its forms in both languages. A verb with several meanings has an entry for each.
 */
export interface TranslatedVerb {
  infinitive: string;
  /** English infinitive without "to". */
  english: string;
  forms: TranslationPair[];
}

/**
 * Returns the words, verbs and sentences of the lessons with their translations. From `otherTexts`, such as stories, it
 * takes only verbs that end with a pronoun, such as "verlas".
 */
export function dictionaryMaterialOf(
  lessons: readonly AnyLessonContent[],
  otherTexts: readonly string[] = [],
): DictionaryMaterial {
  const {
    extraDictionaryWords,
    verbs,
    pluralsAndFeminines,
    verbFormsOfWord,
    expandTableRow = () => [],
    commonLookups = { foreign: [], english: [] },
  } = courseLanguageBuildData;
  const commonPairs = commonWords(commonLookups);
  const sentences = lessons
    .filter((lesson) => !isExercisePage(lesson))
    .flatMap((lesson) => itemsOfLesson(lesson).filter(({ kind }) => kind === "sentence"))
    .map(plainTextPair)
    // Skips explanations, which have the same text in both languages.
    .filter(([foreign, english]) => foreign !== english);
  const taught = lessons.flatMap(taughtWords);
  const words = [
    ...taught,
    ...extraDictionaryWords,
    ...mostUsedFirst(lessons.flatMap(markedWordPairs).filter(isNoConjugatedVerb), [
      ...taught,
      ...extraDictionaryWords,
    ]),
    ...[...taught, ...extraDictionaryWords, ...commonPairs].flatMap(pluralsAndFeminines),
    ...lessons.flatMap(conjugationRowsOf).flatMap(expandTableRow),
  ];
  const forms = [
    ...[...commonPairs, ...extraDictionaryWords, ...taught].flatMap(verbFormsOfWord),
    ...verbs().flatMap(({ forms }) => forms),
  ];
  const commonForeign = rankedTranslations(commonLookups.foreign).map(
    ({ text, translation }): TranslationPair => [text, translation],
  );
  const texts = [...sentences.map(([foreign]) => foreign), ...otherTexts];
  const toLowerCase = lowerCaser(sentences);
  const commonKeys = new Set(commonPairs.map(keyOf));
  return {
    commonLookups,
    words: withoutDuplicates(
      [...words, ...compoundWords(texts, [...commonForeign, ...words, ...forms])].map(toLowerCase),
    ).filter((word) => !commonKeys.has(keyOf(word))),
    verbs: verbsIn(forms),
    verbPhrases: verbsIn(commonPairs.flatMap(formsOfVerbPhrase)),
    sentences: withoutDuplicates(sentences),
  };
}

/** "Yo cocino" would stand before "cocino", which the dictionary finds by conjugating. */
const isNoConjugatedVerb = ([foreign]: TranslationPair) =>
  !grammarRulesForDictionary ||
  !optionalPronouns.some((pronoun) => foreign.toLowerCase().startsWith(pronoun));

/** Leaves out phrases with "my" or "your", because other people wash "their" hands. */
function formsOfVerbPhrase([foreign, english]: TranslationPair): TranslationPair[] {
  const isMeant = foreign.includes(" ") && isVerb(foreign) && !/ (?:be|my|your)\b/.test(english);
  return isMeant
    ? grammarRulesForDictionary!.formsOfVerb({ infinitive: foreign, english: english.replace("to ", "") })
    : [];
}

function verbsIn(allForms: readonly TranslationPair[]): TranslatedVerb[] {
  const verbs = new Map<string, TranslationPair[]>();
  let forms: TranslationPair[] = [];
  let last = "";
  for (const [foreign, english] of allForms) {
    // The forms of each verb begin with its infinitive: "to get up". A second infinitive with the same English belongs
    // to the same verb.
    if (english.startsWith("to ") && english !== last) {
      last = english;
      forms = [];
      const key = `${foreign}=${english}`;
      if (!verbs.has(key)) verbs.set(key, forms);
    }
    forms.push([foreign, english]);
  }
  return [...verbs.values()].map((forms) => {
    const [infinitive, english] = forms[0]!;
    return { infinitive, english: english.replace("to ", ""), forms };
  });
}

/**
 * Returns the common look-ups as pairs of words, the most common first. A pair's rank is the sum of each word's
 * position among the translations of the other.
 */
function commonWords({ foreign, english }: CommonLookups): TranslationPair[] {
  const ranks = new Map<string, Ranks>();
  const add = (word: TranslationPair, list: "inEnglish" | "inForeign", rank: number) =>
    ranks.set(word.join("="), { ...ranks.get(word.join("=")), word, [list]: rank });
  for (const { text, translation, rank } of rankedTranslations(english))
    if (!isVerb(translation)) add([translation, text], "inEnglish", rank);
    else if (!hasNoInfinitive.test(text)) add([translation, `to ${text}`], "inEnglish", rank);
  for (const { text, translation, rank } of rankedTranslations(foreign))
    if (isVerb(text)) add([text, translation], "inForeign", rank);
  const listed = new Set(foreign.flatMap(([texts]) => texts.split(" / ")));
  const rankOf = ({ word: [text], inEnglish = unlistedRank, inForeign }: Ranks) =>
    inEnglish + (inForeign ?? (listed.has(text) ? unlistedRank : 0)) + (text.endsWith("se") ? 2 : 0);
  return [...ranks.values()].sort((one, other) => rankOf(one) - rankOf(other)).map(({ word }) => word);
}

const isVerb = (text: string) => !!grammarRulesForDictionary?.infinitivePattern.test(text);

const rankedTranslations = (lookups: CommonLookups["english"]) =>
  lookups.flatMap(([texts, translations]) =>
    texts.split(" / ").flatMap((text) =>
      translations.split(" / ").map((translation, rank) => ({
        text,
        translation: vulgarityWarningIn(translation) ? translation : translation.replace(/ \(.*/, ""),
        rank,
      })),
    ),
  );

interface Ranks {
  word: TranslationPair;
  inEnglish?: number;
  inForeign?: number;
}

const unlistedRank = 10;
/** English words that get no entry with an infinitive, because "to can" and "to hungry" don't exist. */
const hasNoInfinitive = /^(?:can|hungry|just|may|must|be able to|thirsty)$/i;

const keyOf = (word: TranslationPair) => word.join("=").toLowerCase();

/**
 * Sorts translations by how often sentences use them. Leaves out rare ones, which are used at most a quarter as often
 * as the word's main translation.
 */
function mostUsedFirst(
  words: readonly TranslationPair[],
  known: readonly TranslationPair[],
): TranslationPair[] {
  const foreignOf = ([foreign]: TranslationPair) => foreign.toLowerCase();
  const times = new Map<string, number>();
  for (const word of words) times.set(keyOf(word), (times.get(keyOf(word)) ?? 0) + 1);
  const timesOf = (word: TranslationPair) => times.get(keyOf(word))!;
  // A known translation counts as used four times. So a word gets a further one only if that is used at least twice.
  const most = new Map(known.map((word) => [foreignOf(word), 4]));
  for (const word of words)
    most.set(foreignOf(word), Math.max(timesOf(word), most.get(foreignOf(word)) ?? 0));
  return words
    .filter((word) => 4 * timesOf(word) > most.get(foreignOf(word))!)
    .sort((one, other) => timesOf(other) - timesOf(one));
}

/** Translates words that combine known words, such as "dámelo". */
function compoundWords(texts: readonly string[], words: readonly TranslationPair[]): TranslationPair[] {
  const known = new Map<string, string>();
  for (const [foreign, english] of words)
    known.set(foreign, known.has(foreign) ? `${known.get(foreign)} / ${english}` : english);
  return wordsIn(texts).flatMap((word): TranslationPair[] => {
    const english = known.has(word) ? null : courseLanguageBuildData.englishOfVerbWithPronouns(word, known);
    return english ? [[word, english]] : [];
  });
}

export const wordsIn = (texts: readonly string[]) => [
  ...new Set(texts.flatMap((text) => text.toLowerCase().match(/\p{L}+/gu) ?? [])),
];

/**
 * Returns a function that changes "La mesa" and "Table" to lower case. Names and sentences keep their
 * capitals.
 */
function lowerCaser(sentences: readonly TranslationPair[]): (word: TranslationPair) => TranslationPair {
  const namesIn = (texts: readonly string[]) => {
    const all = texts.join(" ");
    const lowerCaseWords = new Set(all.match(/(?<!\p{L})\p{Ll}+/gu));
    const names = all.match(/(?<=\p{L},? )\p{Lu}\p{L}*/gu) ?? [];
    return new Set(names.filter((name) => !lowerCaseWords.has(name.toLowerCase())));
  };
  const names = [0, 1].map((side) => namesIn(sentences.map((sentence) => sentence[side]!)));
  const lowerCased = (text: string, side: 0 | 1) =>
    /[.?!…]/.test(text)
      ? text
      : text.replace(/(?<=^| \/ |, )\p{Lu}\p{L}*/gu, (word) =>
          names[side]!.has(word) || /^\p{Lu}{2}/u.test(word) ? word : word.toLowerCase(),
        );
  return ([foreign, english]) =>
    // A phrase that is the same in both languages is a name, and keeps its capitals: "Costa Rica", although "costa" is
    // also an ordinary word.
    foreign === english && foreign.includes(" ")
      ? [foreign, english]
      : [lowerCased(foreign, 0), lowerCased(english, 1)];
}

function withoutDuplicates(phrases: TranslationPair[]): TranslationPair[] {
  const found = new Map<string, TranslationPair>();
  for (const [foreign, english] of phrases) {
    // Shortens "azul / azul" to "azul".
    const phrase: TranslationPair = [foreign.replace(/^(.+) \/ \1$/, "$1"), english];
    const key = phrase.map((text) => text.toLowerCase().replace(/[¿?¡!.]/g, "")).join("=");
    const isLetter = phrase[0].length === 1 && phrase[0] === phrase[1];
    if (phrase.every((text) => text && text !== "-") && !isLetter && !found.has(key)) found.set(key, phrase);
  }
  return [...found.values()];
}
