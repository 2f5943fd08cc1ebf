// Computes the dictionary's answers for all words and phrases of the course. Devices only look them up.

import { setImmediate } from "node:timers/promises";
import {
  type DictionarySide,
  dictionaryPartCount,
  dictionaryPartNumber,
  dictionarySides,
  firstFiveLetters,
  indexInTranslationPair,
  leadingArticle,
  lookupKeyOf,
  normalize,
  otherDictionarySide,
  withoutHint,
  wordThatDecidesPart,
} from "../../course/dictionary-normalization.ts";
import { grammarForDictionary } from "../../course/grammar-for-dictionary.ts";
import type { DictionaryPart, SpellingWords, TranslationPair } from "../../course/lesson-content.ts";
import {
  bestDistinctAnswers,
  formsOfVerbsStartingWith,
  indexByText,
  type TranslationIndex,
  translationsIn,
} from "../../course/translation-lookup.ts";
import type { DictionaryMaterial, TranslatedVerb } from "./dictionary-material.ts";

type Answers = ReadonlyMap<string, readonly string[]>;

export interface CompiledDictionary {
  /** Devices load these lists one by one. `dictionaryPartNumber` tells which list contains a word. */
  lists: readonly DictionaryPart[];
  spelling: Record<DictionarySide, SpellingWords>;
}

/** Compiles for some seconds, but lets other work run in between. */
export async function compileDictionary(material: DictionaryMaterial): Promise<CompiledDictionary> {
  const commonAnswers = {
    foreign: commonForeign(material.commonLookups),
    english: commonEnglish(material.commonLookups),
  };
  const rows = [...material.words, ...material.verbs.flatMap(({ forms }) => forms)];
  const lists = Array.from(
    { length: dictionaryPartCount },
    (): DictionaryPart => ({ foreign: {}, english: {}, verbs: {} }),
  );
  addVerbs(lists, material.verbs);
  for (const side of dictionarySides)
    await addEntries(lists, side, commonAnswers[side], indexByText(rows, side));
  return {
    lists,
    spelling: {
      foreign: spellingWords("foreign", commonAnswers.foreign, material),
      english: spellingWords("english", commonAnswers.english, material),
    },
  };
}

/** Leaves out translations that devices can derive from the forms of verbs. */
async function addEntries(
  lists: readonly DictionaryPart[],
  side: DictionarySide,
  commonAnswers: Answers,
  rows: TranslationIndex,
): Promise<void> {
  const verbRows = new Map<string, TranslationIndex>();
  let done = 0;
  for (const text of textsToAnswer(side, commonAnswers, rows)) {
    if (++done % 1000 === 0) await setImmediate();
    const word = wordThatDecidesPart(text);
    const letters = firstFiveLetters(word);
    const list = lists[dictionaryPartNumber(word)]!;
    if (!verbRows.has(letters))
      verbRows.set(letters, indexByText(formsOfVerbsStartingWith(list, letters), side));
    const known = commonAnswers.get(text);
    const answers = known
      ? bestDistinctAnswers(
          side === "english" ? withTaughtVerb(known, rows.get(text)) : known,
          otherDictionarySide[side],
        )
      : translationsIn(rows, text, side);
    const derived = translationsIn(verbRows.get(letters)!, text, side);
    if (answers.join() !== derived.join()) list[side][text] = answers.join(" / ");
  }
}

function textsToAnswer(
  side: DictionarySide,
  commonAnswers: Answers,
  rows: TranslationIndex,
): ReadonlySet<string> {
  const texts = [...commonAnswers.keys(), ...rows.keys()];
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
  commonAnswers: Answers,
  { words, sentences }: DictionaryMaterial,
): SpellingWords {
  const wordsIn = (texts: readonly string[]) => new Set(texts.flatMap((text) => text.split(" ")));
  const often = wordsIn([...commonAnswers.keys()]);
  const texts = [...words, ...sentences].map((row) => normalize[side](row[indexInTranslationPair[side]]));
  const others = [...wordsIn(texts)].filter((word) => !often.has(word));
  return [[...often].sort().join(" "), others.sort().join(" ")];
}

function addVerbs(lists: readonly DictionaryPart[], verbs: readonly TranslatedVerb[]): void {
  // Languages without rules for verb forms list the forms as words.
  if (!grammarForDictionary) return;
  for (const { infinitive, english, forms } of verbs) {
    const texts = dictionarySides.flatMap((side) =>
      forms.map((row) => lookupKeyOf(row[indexInTranslationPair[side]].split(" / ")[0]!, side)),
    );
    const words = texts.map(wordThatDecidesPart);
    const listOf = new Map(words.map((word) => [firstFiveLetters(word), dictionaryPartNumber(word)]));
    for (const [letters, list] of listOf) {
      const { verbs } = lists[list]!;
      verbs[letters] = [...(verbs[letters] ?? []), [infinitive, english]];
    }
  }
}

function commonEnglish({ english }: DictionaryMaterial["commonLookups"]): Answers {
  return new Map(
    english.flatMap(([texts, answers]) =>
      texts.split(" / ").map((text) => [normalize.english(text), answers.split(" / ")] as const),
    ),
  );
}

function commonForeign({ foreign, english }: DictionaryMaterial["commonLookups"]): Answers {
  const found = new Map(reverseLookups(english));
  for (const [texts, answers] of foreign)
    for (const text of texts.split(" / ")) found.set(normalize.foreign(text), answers.split(" / "));
  return found;
}

/** Derives Spanish lookups from English ones: because "table" is "la mesa", "mesa" is "table". */
function reverseLookups(lookups: DictionaryMaterial["commonLookups"]["english"]): Answers {
  const found = new Map<string, string[]>();
  const pairs = lookups.flatMap(([texts, answers]) =>
    answers.split(" / ").map((answer, rank) => ({ answer, rank, english: texts.split(" / ")[0]! })),
  );
  for (const { answer, english } of pairs.sort((one, other) => one.rank - other.rank)) {
    // Skips questions: "do you have?" is "¿tiene?", but that doesn't explain "tiene".
    if (/^¿\S+\?/.test(answer)) continue;
    const foreign = withoutHint(answer);
    const key = normalize.foreign(foreign.replace(leadingArticle, ""));
    // Prefers a hint that translates better: "saw" is "vi (I saw)", so "vi" is "I saw" and not "saw".
    const hint = answer.slice(foreign.length + 2, -1);
    const said = hint.endsWith(` ${english}`) ? hint : english;
    const meaning = grammarForDictionary?.infinitivePattern.test(foreign) ? `to ${said}` : said;
    found.set(key, [...(found.get(key) ?? []), meaning]);
  }
  return found;
}

/** Adds a verb if the common answers contain none: "deposit" is also "depositar". */
function withTaughtVerb(
  answers: readonly string[],
  rows: readonly TranslationPair[] = [],
): readonly string[] {
  const isVerb = (answer: string) => grammarForDictionary?.infinitivePattern.test(answer);
  const verb = rows.find(([foreign, english]) => isVerb(foreign) && english.startsWith("to "));
  return verb && !answers.some(isVerb) ? [...answers.slice(0, 3), verb[0]] : answers;
}
