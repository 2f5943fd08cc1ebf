// Looks texts up in the course's own dictionary, which works on the device without the server.

import {
  type DictionarySide,
  distinctiveWordsOf,
  normalizeForDictionary,
  otherDictionarySide,
} from "../../../course/dictionary-normalization.ts";
import { grammarRulesForDictionary } from "../../../course/grammar-rules-for-dictionary.ts";
import type { TranslationPair } from "../../../course/lesson-content.ts";
import type { Requests } from "../../platform/requests.ts";
import { DictionaryFiles } from "./dictionary-files.ts";
import type { LoadedDictionary } from "./loaded-dictionary.ts";
import { translatePartsOf } from "./partial-translation.ts";
import type { TypoCorrector } from "./typo-corrector.ts";

export interface LookUpResult {
  typedIn: DictionarySide;
  /** Translations of the text, most common first. */
  translations: readonly string[];
  sentences: readonly TranslationPair[];
  parts: readonly TranslationPair[];
  isComposed?: true;
  correctedText?: string;
  similarWords?: readonly TranslationPair[];
}

/** How many words are looked up. Longer texts are cut off. */
const maxWords = 12;
const maxLength = 500;
/**
 * How many unknown words are corrected. A text with more of them isn't corrected, because the result would be a
 * guess.
 */
const maxMisspelled = 3;

export class DictionaryLookUp {
  private readonly files: DictionaryFiles;

  constructor(requests: Pick<Requests, "read">) {
    this.files = new DictionaryFiles(requests);
  }

  /**
   * Searches in the language that the learner chose, then in the other one. Returns null if the dictionary
   * can't be loaded.
   */
  async find(typed: string, chosen: DictionarySide): Promise<LookUpResult | null> {
    const text = typed.normalize("NFC").trim();
    const beginning = firstWords(text);
    const dictionary = await this.files.loadDictionaryFor(beginning);
    if (!dictionary) return null;
    if (beginning !== text) return wordByWord(dictionary, beginning, chosen);
    for (const typedIn of [chosen, otherDictionarySide[chosen]]) {
      const translations = dictionary.translationsOf(text, typedIn);
      if (!translations.length) continue;
      const accented = typedIn === "foreign" ? dictionary.addMissingAccents(text) : text;
      return { ...emptyResult, typedIn, translations, ...(accented !== text && { correctedText: accented }) };
    }
    return this.searchFurther(text, chosen, dictionary);
  }

  /**
   * Adds sentences from lessons. This is a separate step, because the file with all sentences is large, and
   * the translation shouldn't wait for it.
   */
  async withSentences(found: LookUpResult, typed: string): Promise<LookUpResult> {
    const sentences = await this.files.courseSentences();
    if (!sentences) return found;
    const text = firstWords(found.correctedText ?? typed.normalize("NFC").trim());
    const translations = found.translations.length
      ? found.translations
      : sentences.translationsOfWhole(text, found.typedIn);
    return { ...found, translations, sentences: sentences.containing(text, found.typedIn, translations) };
  }

  /**
   * Looks up a text that the dictionary doesn't list as a whole. Searches in the language in which the
   * dictionary lists more of its words.
   */
  private async searchFurther(
    text: string,
    chosen: DictionarySide,
    dictionary: LoadedDictionary,
  ): Promise<LookUpResult> {
    const countUnknownWords = (side: DictionarySide) =>
      distinctiveWordsOf(normalizeForDictionary[side](text)).filter(
        (word) => !dictionary.translationsOf(word, side).length,
      ).length;
    const other = otherDictionarySide[chosen];
    const [unknownInChosen, unknownInOther] = [countUnknownWords(chosen), countUnknownWords(other)];
    const likely = unknownInOther < unknownInChosen ? other : chosen;
    const found = await this.lookUpIn(likely, text, dictionary);
    const hasFoundNothing = !found.translations.length && !found.parts.length && !found.sentences.length;
    const mayBeOtherLanguage = hasFoundNothing && unknownInChosen === unknownInOther;
    const elsewhere = mayBeOtherLanguage ? await this.lookUpIn(other, text, dictionary) : found;
    return elsewhere.translations.length || elsewhere.sentences.length ? elsewhere : found;
  }

  private async lookUpIn(
    typedIn: DictionarySide,
    text: string,
    dictionary: LoadedDictionary,
  ): Promise<LookUpResult> {
    const words = distinctiveWordsOf(normalizeForDictionary[typedIn](text));
    const withoutEntry = words.filter((word) => !dictionary.translationsOf(word, typedIn).length);
    const typoCorrector = withoutEntry.length ? await this.files.typoCorrector(typedIn) : null;
    const unknown = withoutEntry.filter((word) => !typoCorrector?.has(word)).length;
    const mayBeMisspelled = unknown > 0 && unknown <= maxMisspelled && typoCorrector;
    const found =
      composeTranslation(text, typedIn, dictionary, typoCorrector) ??
      (mayBeMisspelled ? await this.corrected(text, typedIn, dictionary, typoCorrector) : null);
    if (found) return found;
    const parts = translatePartsOf(dictionary, text, typedIn);
    if (parts.length) return { ...emptyResult, typedIn, parts };
    if (unknown === 0) return this.withSentences({ ...emptyResult, typedIn }, text);
    return {
      ...emptyResult,
      typedIn,
      similarWords: typoCorrector ? await this.similarWords(text, typedIn, typoCorrector) : [],
    };
  }

  private async corrected(
    text: string,
    side: DictionarySide,
    dictionary: LoadedDictionary,
    typoCorrector: TypoCorrector,
  ): Promise<LookUpResult | null> {
    const names = namesIn(text);
    const isRight = (word: string) =>
      names.has(word) ||
      typoCorrector.isName(word) ||
      typoCorrector.has(word) ||
      dictionary.translationsOf(word, side).length > 0;
    const typed = normalizeForDictionary[side](text).split(" ");
    for (const phrase of typed.length === 1 ? typoCorrector.withMissingSpace(typed[0]!) : []) {
      const translations = (await this.files.loadDictionaryFor(phrase))?.translationsOf(phrase, side) ?? [];
      if (translations.length) return { ...emptyResult, typedIn: side, translations, correctedText: phrase };
    }
    const meant = typed
      .map((word) => (isRight(word) ? word : (typoCorrector.correct(word) ?? word)))
      .join(" ");
    if (meant === typed.join(" ")) return null;
    const correctedDictionary = await this.files.loadDictionaryFor(meant);
    const translations = correctedDictionary?.translationsOf(meant, side) ?? [];
    const found = translations.length
      ? { ...emptyResult, typedIn: side, translations }
      : correctedDictionary && composeTranslation(meant, side, correctedDictionary, typoCorrector);
    return found ? { ...found, correctedText: meant } : null;
  }

  private async similarWords(
    text: string,
    side: DictionarySide,
    typoCorrector: TypoCorrector,
  ): Promise<TranslationPair[]> {
    const words = typoCorrector.similarTo(normalizeForDictionary[side](text));
    const dictionary = words.length ? await this.files.loadDictionaryFor(words.join(" ")) : null;
    return words.flatMap((word): TranslationPair[] => {
      const translation = dictionary?.translationsOf(word, side).join(", ");
      if (!translation) return [];
      return [side === "english" ? [translation, word] : [word, translation]];
    });
  }
}

const emptyResult = { translations: [], sentences: [], parts: [] } satisfies Partial<LookUpResult>;

function firstWords(text: string): string {
  const start = text.slice(0, maxLength);
  return start.slice(0, [...start.matchAll(/[\p{L}\p{N}'’]+/gu)][maxWords]?.index);
}

function wordByWord(dictionary: LoadedDictionary, text: string, chosen: DictionarySide): LookUpResult {
  const [parts, others] = [chosen, otherDictionarySide[chosen]].map((side) =>
    translatePartsOf(dictionary, text, side),
  ) as [TranslationPair[], TranslationPair[]];
  const typedIn = others.length > parts.length ? otherDictionarySide[chosen] : chosen;
  return { ...emptyResult, typedIn, parts: typedIn === chosen ? parts : others };
}

/**
 * Translates a simple sentence by putting its parts together. Returns null if the text is in the other language or the
 * result would be doubtful.
 */
function composeTranslation(
  text: string,
  side: DictionarySide,
  dictionary: LoadedDictionary,
  typoCorrector: TypoCorrector | null,
): LookUpResult | null {
  const translation =
    side === "english"
      ? composeForeign(text, dictionary, typoCorrector)
      : grammarRulesForDictionary?.translateIntoEnglish(
          text,
          (part) => dictionary.translationsOf(part, side),
          (word) => dictionary.verbsLike(word),
        );
  return translation
    ? { ...emptyResult, typedIn: side, translations: translation.split(" / "), isComposed: true }
    : null;
}

function composeForeign(
  text: string,
  dictionary: LoadedDictionary,
  typoCorrector: TypoCorrector | null,
): string | null | undefined {
  const names = namesIn(text);
  // An unknown word counts as a name if the typo corrector can't correct it. Names stay untranslated.
  const isName = (word: string) =>
    !dictionary.translationsOfNormalized(word, "english").length &&
    (names.has(word) ||
      typoCorrector?.isName(word) ||
      (!typoCorrector?.has(word) && typoCorrector?.correct(word) === null));
  return grammarRulesForDictionary?.translateSentence(
    normalizeForDictionary.english(separatePossessives(text)),
    (part) => dictionary.translationsOfNormalized(part, "english"),
    isName,
    (word) => dictionary.verbsLike(word),
  );
}

/** Separates "'s" from its word, so that "my friend's house" isn't read as "my friends house". */
const separatePossessives = (text: string) =>
  text.replace(/(?<!\b(?:that|there|here|what|who|where|when|how|he|she|it|let))['’]s(?= \p{L})/giu, " s");

/**
 * Returns the capitalized words, which must not be corrected. Leaves out those that end like days, months or languages,
 * so that "Wensday" is corrected.
 */
const namesIn = (text: string): ReadonlySet<string> =>
  new Set(
    text
      .match(/(?<=\s)\p{Lu}\p{Ll}+(?<!day|ary|ber|ish)(?!\p{L})|^\p{Lu}\p{Ll}+(?=['’]s )/gu)
      ?.map((name) => name.toLowerCase()),
  );
