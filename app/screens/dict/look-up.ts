// Looks texts up in the course's own dictionary. Runs on the device, and loads only the word lists that a
// text needs.

import { dictionaryGrammar } from "../../../course/dictionary-grammar.ts";
import { indexWordsOf, normalize, otherSide, type Side } from "../../../course/dictionary-normalization.ts";
import type { Translated } from "../../../course/records.ts";
import type { Requests } from "../../platform/requests.ts";
import { DictionaryFiles } from "./dictionary-files.ts";
import { translatePartsOf } from "./partial-translation.ts";
import type { SpellChecker } from "./spell-checker.ts";
import type { WordBook } from "./word-book.ts";

export interface LookUpResult {
  typedIn: Side;
  /** Translations of the text, most common first. */
  answers: readonly string[];
  /** Sentences of lessons that contain the text, shortest first. */
  sentences: readonly Translated[];
  /** Known parts of the text with their translations, if the text as a whole is unknown. */
  parts: readonly Translated[];
  /** Whether the translation was put together from translations of the text's parts. */
  isComposed?: true;
  /** The corrected text, if the typed one was misspelled. */
  meant?: string;
  /** Similar words, if the text is an unknown word that can't be corrected. */
  similar?: readonly Translated[];
}

/** Texts with more words are cut off. */
const maxWords = 12;
const maxLength = 500;
/** How many unknown words a text may have. With more, corrections would be guesses. */
const maxMisspelled = 3;

export class DictionaryLookUp {
  private readonly files: DictionaryFiles;

  constructor(requests: Pick<Requests, "read">) {
    this.files = new DictionaryFiles(requests);
  }

  /**
   * Looks a text up in the language that the learner chose, then in the other language. Returns null if the
   * word lists can't be loaded.
   */
  async find(typed: string, chosen: Side): Promise<LookUpResult | null> {
    const text = typed.normalize("NFC").trim();
    const beginning = firstWords(text);
    const book = await this.files.wordBookFor(beginning);
    if (!book) return null;
    if (beginning !== text) return wordByWord(book, beginning, chosen);
    for (const typedIn of [chosen, otherSide[chosen]]) {
      const answers = book.answersTo(text, typedIn);
      if (answers.length) return { ...emptyResult, typedIn, answers };
    }
    return this.searchFurther(text, chosen, book);
  }

  /**
   * Adds sentences of lessons that contain the text. If the text is itself such a sentence, adds its
   * translation. This is a separate step, because the file with all sentences is large and the first answer
   * shouldn't wait for it.
   */
  async withSentences(found: LookUpResult, typed: string): Promise<LookUpResult> {
    const sentences = await this.files.courseSentences();
    if (!sentences) return found;
    const text = firstWords(found.meant ?? typed.normalize("NFC").trim());
    const answers = found.answers.length ? found.answers : sentences.translationsOf(text, found.typedIn);
    return { ...found, answers, sentences: sentences.containing(text, found.typedIn, answers) };
  }

  /**
   * Looks for parts, corrections and similar words of a text that has no entry of its own. Searches in the
   * language that knows more of the text's words.
   */
  private async searchFurther(text: string, chosen: Side, book: WordBook): Promise<LookUpResult> {
    const withoutEntry = (side: Side) =>
      indexWordsOf(normalize[side](text)).filter((word) => !book.answersTo(word, side).length);
    const other = otherSide[chosen];
    const [here, there] = [withoutEntry(chosen).length, withoutEntry(other).length];
    const likely = there < here ? other : chosen;
    const found = await this.lookUpIn(likely, text, book);
    // Whether the text may be a misspelled word of the other language: nothing was found, and both
    // languages know equally many of its words.
    const isOpen = here === there && !found.answers.length && !found.parts.length && !found.sentences.length;
    const elsewhere = isOpen ? await this.lookUpIn(other, text, book) : found;
    return elsewhere.answers.length || elsewhere.sentences.length ? elsewhere : found;
  }

  private async lookUpIn(typedIn: Side, text: string, book: WordBook): Promise<LookUpResult> {
    const words = indexWordsOf(normalize[typedIn](text));
    const withoutEntry = words.filter((word) => !book.answersTo(word, typedIn).length);
    const spellChecker = withoutEntry.length ? await this.files.spellChecker(typedIn) : null;
    const unknown = withoutEntry.filter((word) => !spellChecker?.has(word)).length;
    const mayBeMisspelled = unknown > 0 && unknown <= maxMisspelled && spellChecker;
    const found =
      composed(text, typedIn, book, spellChecker) ??
      (mayBeMisspelled ? await this.corrected(text, typedIn, book, spellChecker) : null);
    if (found) return found;
    const parts = translatePartsOf(book, text, typedIn);
    if (parts.length) return { ...emptyResult, typedIn, parts };
    if (unknown === 0) return this.withSentences({ ...emptyResult, typedIn }, text);
    return {
      ...emptyResult,
      typedIn,
      similar: spellChecker ? await this.similarWords(text, typedIn, spellChecker) : [],
    };
  }

  private async corrected(
    text: string,
    side: Side,
    book: WordBook,
    spellChecker: SpellChecker,
  ): Promise<LookUpResult | null> {
    const names = namesIn(text);
    const isRight = (word: string) =>
      names.has(word) || spellChecker.has(word) || book.answersTo(word, side).length > 0;
    const typed = normalize[side](text).split(" ");
    const meant = typed
      .map((word) => (isRight(word) ? word : (spellChecker.correct(word) ?? word)))
      .join(" ");
    if (meant === typed.join(" ")) return null;
    const meantBook = await this.files.wordBookFor(meant);
    const answers = meantBook?.answersTo(meant, side) ?? [];
    const found = answers.length
      ? { ...emptyResult, typedIn: side, answers }
      : meantBook && composed(meant, side, meantBook, spellChecker);
    return found ? { ...found, meant } : null;
  }

  private async similarWords(text: string, side: Side, spellChecker: SpellChecker): Promise<Translated[]> {
    const words = spellChecker.similarTo(normalize[side](text));
    const book = words.length ? await this.files.wordBookFor(words.join(" ")) : null;
    return words.flatMap((word): Translated[] => {
      const answer = book?.answersTo(word, side).join(", ");
      if (!answer) return [];
      return [side === "english" ? [answer, word] : [word, answer]];
    });
  }
}

const emptyResult = { answers: [], sentences: [], parts: [] } satisfies Partial<LookUpResult>;

/** Shortens a long text to its first words. Punctuation between words doesn't count as a word. */
function firstWords(text: string): string {
  const start = text.slice(0, maxLength);
  return start.slice(0, [...start.matchAll(/[\p{L}\p{N}'’]+/gu)][maxWords]?.index);
}

function wordByWord(book: WordBook, text: string, chosen: Side): LookUpResult {
  const [parts, others] = [chosen, otherSide[chosen]].map((side) => translatePartsOf(book, text, side)) as [
    Translated[],
    Translated[],
  ];
  const typedIn = others.length > parts.length ? otherSide[chosen] : chosen;
  return { ...emptyResult, typedIn, parts: typedIn === chosen ? parts : others };
}

/**
 * Puts a translation together from translations of the text's parts. Returns null if the result would be
 * doubtful.
 */
function composed(
  text: string,
  side: Side,
  book: WordBook,
  spellChecker: SpellChecker | null,
): LookUpResult | null {
  if (side === "foreign") return null;
  const names = namesIn(text);
  // Whether a word is a name, which stays untranslated. An unknown word counts as a name if the spelling
  // checker can't correct it.
  const isName = (word: string) =>
    !book.answersToComparable(word, side).length &&
    (names.has(word) || (!spellChecker?.has(word) && spellChecker?.correct(word) === null));
  const answer = dictionaryGrammar?.translateSentence(
    normalize.english(separatePossessives(text)),
    (part) => book.answersToComparable(part, side),
    isName,
  );
  return answer ? { ...emptyResult, typedIn: side, answers: [answer], isComposed: true } : null;
}

/**
 * Separates the possessive "'s" from its word, so that "my friend's house" isn't read as "my friends
 * house".
 */
const separatePossessives = (text: string) =>
  text.replace(/(?<!\b(?:that|there|here|what|who|where|when|how|he|she|it|let))['’]s(?= \p{L})/giu, " s");

/**
 * The names in a text, in lower case. They are not corrected: "Granada" is no misspelled "granddad". Words
 * that end like days, months or languages don't count as names, so that "Wensday" and "Spannish" are
 * corrected.
 */
const namesIn = (text: string): ReadonlySet<string> =>
  new Set(
    text
      .match(/(?<=\s)\p{Lu}\p{Ll}+(?<!day|ary|ber|ish)(?!\p{L})|^\p{Lu}\p{Ll}+(?=['’]s )/gu)
      ?.map((name) => name.toLowerCase()),
  );
