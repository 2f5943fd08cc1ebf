// Looks texts up in the course's own dictionary, which works on the device without the server.

import { dictionaryGrammar } from "../../../course/dictionary-grammar.ts";
import {
  type DictionarySide,
  distinctiveWordsOf,
  normalize,
  otherDictionarySide,
} from "../../../course/dictionary-normalization.ts";
import type { TranslationPair } from "../../../course/lesson-content.ts";
import type { Requests } from "../../platform/requests.ts";
import { DictionaryFiles } from "./dictionary-files.ts";
import { translatePartsOf } from "./partial-translation.ts";
import type { SpellChecker } from "./spell-checker.ts";
import type { TranslationFinder } from "./translation-finder.ts";

export interface LookUpResult {
  typedIn: DictionarySide;
  /** Translations of the text, most common first. */
  answers: readonly string[];
  sentences: readonly TranslationPair[];
  parts: readonly TranslationPair[];
  isComposed?: true;
  correctedText?: string;
  similarWords?: readonly TranslationPair[];
}

/** Texts with more words are cut off. */
const maxWords = 12;
const maxLength = 500;
/** Texts with more unknown words aren't corrected, because the result would be a guess. */
const maxMisspelled = 3;

export class DictionaryLookUp {
  private readonly files: DictionaryFiles;

  constructor(requests: Pick<Requests, "read">) {
    this.files = new DictionaryFiles(requests);
  }

  /**
   * Searches in the language that the learner chose, then in the other one. Returns null if the word lists
   * can't be loaded.
   */
  async find(typed: string, chosen: DictionarySide): Promise<LookUpResult | null> {
    const text = typed.normalize("NFC").trim();
    const beginning = firstWords(text);
    const finder = await this.files.translationFinderFor(beginning);
    if (!finder) return null;
    if (beginning !== text) return wordByWord(finder, beginning, chosen);
    for (const typedIn of [chosen, otherDictionarySide[chosen]]) {
      const answers = finder.answersTo(text, typedIn);
      if (answers.length) return { ...emptyResult, typedIn, answers };
    }
    return this.searchFurther(text, chosen, finder);
  }

  /**
   * Adds sentences of lessons. This is a separate step, because the file with all sentences is large and the
   * first answer shouldn't wait for it.
   */
  async withSentences(found: LookUpResult, typed: string): Promise<LookUpResult> {
    const sentences = await this.files.courseSentences();
    if (!sentences) return found;
    const text = firstWords(found.correctedText ?? typed.normalize("NFC").trim());
    const answers = found.answers.length ? found.answers : sentences.translationsOfWhole(text, found.typedIn);
    return { ...found, answers, sentences: sentences.containing(text, found.typedIn, answers) };
  }

  /** Searches in the language that knows more of the text's words. */
  private async searchFurther(
    text: string,
    chosen: DictionarySide,
    finder: TranslationFinder,
  ): Promise<LookUpResult> {
    const withoutEntry = (side: DictionarySide) =>
      distinctiveWordsOf(normalize[side](text)).filter((word) => !finder.answersTo(word, side).length);
    const other = otherDictionarySide[chosen];
    const [here, there] = [withoutEntry(chosen).length, withoutEntry(other).length];
    const likely = there < here ? other : chosen;
    const found = await this.lookUpIn(likely, text, finder);
    // If nothing was found, and the other language knows as many of the words, it is searched as well.
    const mayBeOtherLanguage =
      here === there && !found.answers.length && !found.parts.length && !found.sentences.length;
    const elsewhere = mayBeOtherLanguage ? await this.lookUpIn(other, text, finder) : found;
    return elsewhere.answers.length || elsewhere.sentences.length ? elsewhere : found;
  }

  private async lookUpIn(
    typedIn: DictionarySide,
    text: string,
    finder: TranslationFinder,
  ): Promise<LookUpResult> {
    const words = distinctiveWordsOf(normalize[typedIn](text));
    const withoutEntry = words.filter((word) => !finder.answersTo(word, typedIn).length);
    const spellChecker = withoutEntry.length ? await this.files.spellChecker(typedIn) : null;
    const unknown = withoutEntry.filter((word) => !spellChecker?.has(word)).length;
    const mayBeMisspelled = unknown > 0 && unknown <= maxMisspelled && spellChecker;
    const found =
      composed(text, typedIn, finder, spellChecker) ??
      (mayBeMisspelled ? await this.corrected(text, typedIn, finder, spellChecker) : null);
    if (found) return found;
    const parts = translatePartsOf(finder, text, typedIn);
    if (parts.length) return { ...emptyResult, typedIn, parts };
    if (unknown === 0) return this.withSentences({ ...emptyResult, typedIn }, text);
    return {
      ...emptyResult,
      typedIn,
      similarWords: spellChecker ? await this.similarWords(text, typedIn, spellChecker) : [],
    };
  }

  private async corrected(
    text: string,
    side: DictionarySide,
    finder: TranslationFinder,
    spellChecker: SpellChecker,
  ): Promise<LookUpResult | null> {
    const names = namesIn(text);
    const isRight = (word: string) =>
      names.has(word) || spellChecker.has(word) || finder.answersTo(word, side).length > 0;
    const typed = normalize[side](text).split(" ");
    const meant = typed
      .map((word) => (isRight(word) ? word : (spellChecker.correct(word) ?? word)))
      .join(" ");
    if (meant === typed.join(" ")) return null;
    const correctedFinder = await this.files.translationFinderFor(meant);
    const answers = correctedFinder?.answersTo(meant, side) ?? [];
    const found = answers.length
      ? { ...emptyResult, typedIn: side, answers }
      : correctedFinder && composed(meant, side, correctedFinder, spellChecker);
    return found ? { ...found, correctedText: meant } : null;
  }

  private async similarWords(
    text: string,
    side: DictionarySide,
    spellChecker: SpellChecker,
  ): Promise<TranslationPair[]> {
    const words = spellChecker.similarTo(normalize[side](text));
    const finder = words.length ? await this.files.translationFinderFor(words.join(" ")) : null;
    return words.flatMap((word): TranslationPair[] => {
      const answer = finder?.answersTo(word, side).join(", ");
      if (!answer) return [];
      return [side === "english" ? [answer, word] : [word, answer]];
    });
  }
}

const emptyResult = { answers: [], sentences: [], parts: [] } satisfies Partial<LookUpResult>;

function firstWords(text: string): string {
  const start = text.slice(0, maxLength);
  return start.slice(0, [...start.matchAll(/[\p{L}\p{N}'’]+/gu)][maxWords]?.index);
}

function wordByWord(finder: TranslationFinder, text: string, chosen: DictionarySide): LookUpResult {
  const [parts, others] = [chosen, otherDictionarySide[chosen]].map((side) =>
    translatePartsOf(finder, text, side),
  ) as [TranslationPair[], TranslationPair[]];
  const typedIn = others.length > parts.length ? otherDictionarySide[chosen] : chosen;
  return { ...emptyResult, typedIn, parts: typedIn === chosen ? parts : others };
}

/** Puts a translation together from the text's parts. Returns null if the result would be doubtful. */
function composed(
  text: string,
  side: DictionarySide,
  finder: TranslationFinder,
  spellChecker: SpellChecker | null,
): LookUpResult | null {
  if (side === "foreign") return null;
  const names = namesIn(text);
  // An unknown word counts as a name if the spelling checker can't correct it. Names stay untranslated.
  const isName = (word: string) =>
    !finder.answersToNormalized(word, side).length &&
    (names.has(word) || (!spellChecker?.has(word) && spellChecker?.correct(word) === null));
  const answer = dictionaryGrammar?.translateSentence(
    normalize.english(separatePossessives(text)),
    (part) => finder.answersToNormalized(part, side),
    isName,
  );
  return answer ? { ...emptyResult, typedIn: side, answers: [answer], isComposed: true } : null;
}

/** Separates "'s" from its word, so that "my friend's house" isn't read as "my friends house". */
const separatePossessives = (text: string) =>
  text.replace(/(?<!\b(?:that|there|here|what|who|where|when|how|he|she|it|let))['’]s(?= \p{L})/giu, " s");

/**
 * Names in a text are not corrected: "Granada" is no misspelled "granddad". Words that end like days, months
 * or languages don't count as names, so that "Wensday" and "Spannish" are corrected.
 */
const namesIn = (text: string): ReadonlySet<string> =>
  new Set(
    text
      .match(/(?<=\s)\p{Lu}\p{Ll}+(?<!day|ary|ber|ish)(?!\p{L})|^\p{Lu}\p{Ll}+(?=['’]s )/gu)
      ?.map((name) => name.toLowerCase()),
  );
