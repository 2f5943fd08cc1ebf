import { dictionaryGrammar } from "../../../course/dictionary-grammar.ts";
import { indexWordsOf, normalize, otherSide, type Side } from "../../../course/dictionary-normalization.ts";
import type { Translated } from "../../../course/records.ts";
import type { Requests } from "../../platform/requests.ts";
import { DictionaryFiles } from "./dictionary-files.ts";
import { partsOf } from "./partial-translation.ts";
import type { SpellChecker } from "./spell-checker.ts";
import type { WordBook } from "./word-book.ts";

// Looks texts up in the course's own dictionary. This runs on the device, and loads only the word lists it
// needs.

export interface Found {
  typedIn: Side;
  /** Translations of the text, most common first. */
  answers: readonly string[];
  /** Sentences of lessons that contain the text, shortest first. */
  sentences: readonly Translated[];
  /** If the whole text is unknown: its known parts with their translations. */
  parts: readonly Translated[];
  /** Whether the answer was composed from translations of its parts. */
  isComposed?: true;
  /** The corrected text, if the typed one was misspelled. */
  meant?: string;
  /** Similar words, for a word that is unknown and can't be corrected. */
  similar?: readonly Translated[];
}

/** Longer texts are cut off. */
const maxWords = 12;
const maxLength = 500;
/** With more unknown words than this, corrections would be guesses. */
const maxMisspelled = 3;

export class LookUp {
  private readonly files: DictionaryFiles;

  constructor(requests: Pick<Requests, "read">) {
    this.files = new DictionaryFiles(requests);
  }

  /**
   * Looks a text up in the chosen language, then in the other one. Null if the word lists can't be loaded.
   */
  async find(typed: string, chosen: Side): Promise<Found | null> {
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
   * translation. The sentences are a large file, so the first answer doesn't wait for them.
   */
  async withSentences(found: Found, typed: string): Promise<Found> {
    const sentences = await this.files.courseSentences();
    if (!sentences) return found;
    const text = firstWords(found.meant ?? typed.normalize("NFC").trim());
    const answers = found.answers.length ? found.answers : sentences.translationsOf(text, found.typedIn);
    return { ...found, answers, sentences: sentences.containing(text, found.typedIn, answers) };
  }

  /** Looks for a text without an entry of its own. Tries the language that knows more of its words. */
  private async searchFurther(text: string, chosen: Side, book: WordBook): Promise<Found> {
    const withoutEntry = (side: Side) =>
      indexWordsOf(normalize[side](text)).filter((word) => !book.answersTo(word, side).length);
    const other = otherSide[chosen];
    const [here, there] = [withoutEntry(chosen).length, withoutEntry(other).length];
    const likely = there < here ? other : chosen;
    const found = await this.lookUpIn(likely, text, book);
    // If both languages know equally many words, the text may be a misspelled word of the other one.
    const isOpen = here === there && !found.answers.length && !found.parts.length && !found.sentences.length;
    const elsewhere = isOpen ? await this.lookUpIn(other, text, book) : found;
    return elsewhere.answers.length || elsewhere.sentences.length ? elsewhere : found;
  }

  private async lookUpIn(typedIn: Side, text: string, book: WordBook): Promise<Found> {
    const words = indexWordsOf(normalize[typedIn](text));
    const withoutEntry = words.filter((word) => !book.answersTo(word, typedIn).length);
    const spellChecker = withoutEntry.length ? await this.files.spellChecker(typedIn) : null;
    const unknown = withoutEntry.filter((word) => !spellChecker?.has(word)).length;
    const mayBeMisspelled = unknown > 0 && unknown <= maxMisspelled && spellChecker;
    const found =
      composed(text, typedIn, book, spellChecker) ??
      (mayBeMisspelled ? await this.corrected(text, typedIn, book, spellChecker) : null);
    if (found) return found;
    const parts = partsOf(book, text, typedIn);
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
  ): Promise<Found | null> {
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

const emptyResult = { answers: [], sentences: [], parts: [] } satisfies Partial<Found>;

/** The first words of a long text. Punctuation between words doesn't count. */
function firstWords(text: string): string {
  const start = text.slice(0, maxLength);
  return start.slice(0, [...start.matchAll(/[\p{L}\p{N}'’]+/gu)][maxWords]?.index);
}

function wordByWord(book: WordBook, text: string, chosen: Side): Found {
  const [parts, others] = [chosen, otherSide[chosen]].map((side) => partsOf(book, text, side)) as [
    Translated[],
    Translated[],
  ];
  const typedIn = others.length > parts.length ? otherSide[chosen] : chosen;
  return { ...emptyResult, typedIn, parts: typedIn === chosen ? parts : others };
}

/** Composes a translation from the text's parts; null if the result would be doubtful. */
function composed(text: string, side: Side, book: WordBook, spellChecker: SpellChecker | null): Found | null {
  if (side === "foreign") return null;
  const names = namesIn(text);
  // Names stay untranslated. An unknown word counts as a name if the spelling checker can't correct it.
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
 * Makes the possessive "'s" a word of its own, so that "my friend's house" doesn't become "my friends house".
 */
const separatePossessives = (text: string) =>
  text.replace(/(?<!\b(?:that|there|here|what|who|where|when|how|he|she|it|let))['’]s(?= \p{L})/giu, " s");

/**
 * The names in a text, in lower case. They are not corrected: "Granada" is no misspelled "granddad". Words
 * that end like days, months or languages are no names, so that "Wensday" and "Spannish" are corrected.
 */
const namesIn = (text: string): ReadonlySet<string> =>
  new Set(
    text
      .match(/(?<=\s)\p{Lu}\p{Ll}+(?<!day|ary|ber|ish)(?!\p{L})|^\p{Lu}\p{Ll}+(?=['’]s )/gu)
      ?.map((name) => name.toLowerCase()),
  );
