import { indexWordsOf, normalize, otherSide, type Side } from "../../../course/dictionary-keys.ts";
import { dictionaryLanguage } from "../../../course/dictionary-language.ts";
import type { Translated } from "../../../course/records.ts";
import type { Requests } from "../../platform/requests.ts";
import { DictionaryFiles } from "./dictionary-files.ts";
import { partsOf } from "./partial-translation.ts";
import type { SpellChecker } from "./spell-checker.ts";
import type { WordBook } from "./word-book.ts";

// Tells what the course knows of a text. The device looks it up by itself, with the few lists of words that it needs.

export interface Found {
  /** The language that knows the text. */
  typedIn: Side;
  /** What the text is in the other language, the commonest first. */
  answers: readonly string[];
  /** Sentences that hold it, the short ones first. */
  sentences: readonly Translated[];
  /** Of a text that is not known as a whole: those of its parts that are. */
  parts: readonly Translated[];
  /** The answer was put together from its parts. */
  isMade?: true;
  /** What was looked up in place of a misspelled text. */
  meant?: string;
  /** Words that look like one that is not known at all. */
  near?: readonly Translated[];
}

/** Nobody looks up a whole page: its first words are told. */
const maxWords = 12;
const maxLength = 500;
/** Of more unknown words none can be told from the others. */
const maxMisspelled = 3;

export class LookUp {
  private readonly files: DictionaryFiles;

  constructor(requests: Pick<Requests, "read">) {
    this.files = new DictionaryFiles(requests);
  }

  /**
   * Looks a text up on the side that somebody chose, or on the other where only that one knows it. Null where the lists
   * can't be had.
   */
  async find(typed: string, chosen: Side): Promise<Found | null> {
    const text = typed.normalize("NFC").trim();
    const beginning = beginningOf(text);
    const book = await this.files.wordBookFor(beginning);
    if (!book) return null;
    if (beginning !== text) return wordByWord(book, beginning, chosen);
    for (const typedIn of [chosen, otherSide[chosen]]) {
      const answers = book.answersTo(text, typedIn);
      if (answers.length) return { ...emptyResult, typedIn, answers };
    }
    return this.lookCloser(text, chosen, book);
  }

  /**
   * Adds the sentences of lessons that say the text, and what they make of it where it is one of them. They come in a
   * larger file than words, so an answer doesn't wait for them.
   */
  async withSentences(found: Found, typed: string): Promise<Found> {
    const sentences = await this.files.courseSentences();
    if (!sentences) return found;
    const text = beginningOf(found.meant ?? typed.normalize("NFC").trim());
    const answers = found.answers.length ? found.answers : sentences.translationsOf(text, found.typedIn);
    return { ...found, answers, sentences: sentences.containing(text, found.typedIn, answers) };
  }

  /** The text has no entry of its own. It is rather of the language that has more of its words. */
  private async lookCloser(text: string, chosen: Side, book: WordBook): Promise<Found> {
    const withoutEntry = (side: Side) =>
      indexWordsOf(normalize[side](text)).filter((word) => !book.answersTo(word, side).length);
    const other = otherSide[chosen];
    const [here, there] = [withoutEntry(chosen).length, withoutEntry(other).length];
    const likely = there < here ? other : chosen;
    const found = await this.lookUpIn(likely, text, book);
    // A misspelled word may be of either language.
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
      (mayBeMisspelled ? await this.misspelled(text, typedIn, book, spellChecker) : null);
    if (found) return found;
    const parts = partsOf(book, text, typedIn);
    if (parts.length) return { ...emptyResult, typedIn, parts };
    if (unknown === 0) return this.withSentences({ ...emptyResult, typedIn }, text);
    return {
      ...emptyResult,
      typedIn,
      near: spellChecker ? await this.similarWords(text, typedIn, spellChecker) : [],
    };
  }

  private async misspelled(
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

/** Words are counted as they are compared, whatever stands between them. */
function beginningOf(text: string): string {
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

/** A text that is put together from its parts; null where that can't surely be done. */
function composed(text: string, side: Side, book: WordBook, spellChecker: SpellChecker | null): Found | null {
  if (side === "foreign") return null;
  const names = namesIn(text);
  // Without a capital it may be a misspelled word.
  const isName = (word: string) =>
    !book.answersToComparable(word, side).length &&
    (names.has(word) || (!spellChecker?.has(word) && spellChecker?.correct(word) === null));
  const answer = dictionaryLanguage?.translateSentence(
    normalize.english(separatePossessives(text)),
    (part) => book.answersToComparable(part, side),
    isName,
  );
  return answer ? { ...emptyResult, typedIn: side, answers: [answer], isMade: true } : null;
}

/** The "'s" of an owner becomes a word of its own: "my friend s house" is no "my friends house". */
const separatePossessives = (text: string) =>
  text.replace(/(?<!\b(?:that|there|here|what|who|where|when|how|he|she|it|let))['’]s(?= \p{L})/giu, " s");

/** In small letters. "Granada" is no misspelled "granddad", but "Wensday" and "Spannish" are English. */
const namesIn = (text: string): ReadonlySet<string> =>
  new Set(
    text
      .match(/(?<=\s)\p{Lu}\p{Ll}+(?<!day|ary|ber|ish)(?!\p{L})|^\p{Lu}\p{Ll}+(?=['’]s )/gu)
      ?.map((name) => name.toLowerCase()),
  );
