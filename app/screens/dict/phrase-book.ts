import { language } from "../../../course/config.ts";
import { dictionaryLanguage } from "../../../course/dictionary-language.ts";
import { comparableEnglish } from "../../../course/english/alike.ts";
import { nearest } from "../../../course/nearest.ts";
import { unpack } from "../../../course/packed-forms.ts";
import { removeAccent } from "../../../course/plain-letters.ts";
import type { PhrasesContent, Translated } from "../../../course/records.ts";
import { Lines } from "./lines.ts";

// Everything that the course translates, and what a word or phrase that it knows as a whole means.

export type Side = "foreign" | "english";
export const otherSide = { foreign: "english", english: "foreign" } as const;
export const sideOf = { foreign: 0, english: 1 } as const;

const mostAnswers = 4;
const mostRows = 500;
const mostAnswered = 10_000;

const lettersOnly = (text: string) => (text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? []).join(" ");
export const comparable = { foreign: lettersOnly, english: comparableEnglish };

const startingWith = (beginnings: readonly string[]) => new RegExp(`^(?:${beginnings.join("|")})(?=.)`, "i");
const article = startingWith(language.articles);
/** What stands before a word without being looked for. */
const beginning = {
  foreign: startingWith([...language.articles, ...(language.subjects ?? [])]),
  english: /^(?:the |an? |to be |to )(?=.)/i,
};

/** "By (near)" */
const withoutHint = (text: string) => text.replace(/ \([^()]*\)$/, "");

/** "Lemon, lime" are two words. A sentence is one. */
const betweenMeanings = (text: string) => (/[.?!]/.test(text) ? " / " : / \/ |, /);

/** The part of a text that is looked for. "He/she/it went" is what anybody did. */
function keyOf(text: string, side: Side): string {
  const key = comparable[side](withoutHint(text.trim()).replace(beginning[side], ""));
  return side === "english" ? key.replace(/^(?:he she it|he she) (?=.)/, "anybody ") : key;
}

/** Whom a form of a verb is said of that says no more. */
const anybody = "he/she/it";

const withoutExtras: Pick<PhrasesContent, "asked" | "forms"> = {
  asked: { foreign: [], english: [] },
  forms: { forms: [], sayings: [], verbs: [] },
};

/** By their small letters. "Granada" is no misspelled "granddad", but "Wensday" and "Spannish" are English. */
export const namesIn = (text: string): ReadonlyMap<string, string> =>
  new Map(
    text
      .match(/(?<=\s)\p{Lu}\p{Ll}+(?<!day|ary|ber|ish)(?!\p{L})/gu)
      ?.map((name) => [name.toLowerCase(), name]),
  );

export class PhraseBook {
  private readonly rows: readonly Translated[];
  private readonly sentences: ReadonlySet<Translated>;
  private readonly lines: Record<Side, Lines>;
  /** What is asked most, by its comparable text. */
  readonly asked = { foreign: new Map<string, string[]>(), english: new Map<string, string[]>() };
  private readonly answered = new Map<string, string[]>();
  /** Of the rows, as far as they were compared. */
  private readonly keys = { foreign: new Map<string, string>(), english: new Map<string, string>() };
  private readonly words = { foreign: new Map<string, string>(), english: new Map<string, string>() };

  private readonly taught: readonly Translated[];

  constructor(phrases: PhrasesContent) {
    // A device may still keep the phrases of an earlier version.
    const { asked, words, forms, sentences } = { ...withoutExtras, ...phrases };
    this.rows = [...words, ...unpack(forms), ...sentences];
    this.sentences = new Set(sentences);
    this.taught = [...words, ...sentences];
    const linesOf = (side: Side) => new Lines(this.rows.map((row) => row[sideOf[side]]));
    this.lines = { foreign: linesOf("foreign"), english: linesOf("english") };
    for (const [texts, answers] of asked.english)
      for (const text of texts.split(" / "))
        this.asked.english.set(comparableEnglish(text), answers.split(" / "));
    this.readBackwards(asked.english);
    for (const [texts, answers] of asked.foreign)
      for (const text of texts.split(" / ")) this.asked.foreign.set(lettersOnly(text), answers.split(" / "));
  }

  /** All words of a language as they are written, by their plain letters. Those that are asked most come first. */
  wordsOf(side: Side): ReadonlyMap<string, string> {
    const known = this.words[side];
    if (known.size) return known;
    const texts = [...this.asked[side].keys(), ...this.taught.map((row) => lettersOnly(row[sideOf[side]]))];
    for (const word of texts.join(" ").split(" "))
      if (!known.has(removeAccent(word))) known.set(removeAccent(word), word);
    return known;
  }

  /** A word that sounds like the typed one, which is written otherwise. */
  soundingLike(typed: string): string | undefined {
    const { soundOf } = dictionaryLanguage ?? {};
    const known =
      soundOf &&
      [...this.wordsOf("foreign")].find(([plain]) => soundOf(plain) === soundOf(removeAccent(typed)));
    return known?.[1];
  }

  /** Whether any text has the word. */
  has = (word: string, side: Side): boolean =>
    this.wordsOf(side).has(removeAccent(word)) || this.rowsThatAre(word, side, removeAccent).length > 0;

  /** "La mesa" is what "table" is answered with. The words that are answered with it first come first. */
  private readBackwards(asked: PhrasesContent["asked"]["english"]): void {
    const pairs = asked.flatMap(([texts, answers]) =>
      answers.split(" / ").map((answer, rank) => ({ answer, rank, english: texts.split(" / ")[0]! })),
    );
    for (const { answer, english } of pairs.sort((one, other) => one.rank - other.rank)) {
      // "Do you have?" is no help for "tiene".
      if (/^¿\S+\?/.test(answer)) continue;
      const foreign = withoutHint(answer);
      const key = lettersOnly(foreign.replace(article, ""));
      // Of "saw" it is "vi (I saw)".
      const hint = answer.slice(foreign.length + 2, -1);
      const said = hint.endsWith(` ${english}`) ? hint : english;
      const meaning = dictionaryLanguage?.infinitive.test(foreign) ? `to ${said}` : said;
      this.asked.foreign.set(key, [...(this.asked.foreign.get(key) ?? []), meaning]);
    }
  }

  /** What the text is in the other language, the commonest first; nothing where it is not known as a whole. */
  answersTo(text: string, side: Side): string[] {
    const typed = comparable[side](text);
    const key = `${side} ${typed}`;
    const known = this.answered.get(key) ?? this.find(typed, side);
    // Phrases are looked up with all their parts, some of them many times.
    if (this.answered.size > mostAnswered) this.answered.clear();
    this.answered.set(key, known);
    return known;
  }

  /** A text that is translated bit by bit; null where that can't surely be done. */
  made(text: string, side: Side): string | null {
    if (side === "foreign") return this.read(text);
    const names = namesIn(text);
    // Who types no capitals may have mistyped a word.
    const isName = (word: string) =>
      !this.has(word, side) && (names.has(word) || !nearest(word, this.wordsOf(side).keys()));
    const known = (part: string) => this.answersTo(part, side);
    return dictionaryLanguage?.madePhrase(comparableEnglish(text), known, isName) ?? null;
  }

  private read(text: string): string | null {
    const names = namesIn(text);
    const known = (part: string) => {
      const answers = this.answersTo(part, "foreign").map(withoutHint);
      return answers.length ? answers : [names.get(part) ?? []].flat();
    };
    const english = dictionaryLanguage?.readPhrase(lettersOnly(text), known, text.includes("?"));
    if (!english) return null;
    // English that doesn't give the same text again may be wrong. One of two words that mean the same will do.
    const wordsOf = (foreign: string) => lettersOnly(foreign).replace(beginning.foreign, "").split(" ");
    const typed = wordsOf(text);
    const isAlike = (word = "", place: number) =>
      word === typed[place] || known(word)[0] === (known(typed[place] ?? "")[0] ?? "");
    const isRight = (read: string) =>
      [...this.answersTo(read, "english").map(withoutHint), this.made(read, "english") ?? ""]
        .map(wordsOf)
        .some((again) => again.length === typed.length && again.every(isAlike));
    const persons = english.includes(anybody) ? ["he", "she", "it"] : [""];
    const who = persons.filter((who) => isRight(english.replace(anybody, who)));
    return who.length ? english.replace(anybody, who.join("/")) : null;
  }

  private find(typed: string, side: Side): string[] {
    if (!typed) return [];
    const find = side === "english" ? this.ofEnglish(typed) : this.ofForeign(typed);
    for (const answers of find) {
      const keys = answers.map((answer) => keyOf(answer, otherSide[side]));
      const different = answers
        .filter((_, place) => keys.indexOf(keys[place]!) === place)
        .slice(0, mostAnswers);
      // What a single answer means needs no telling.
      if (different.length) return different.length > 1 ? different : different.map(withoutHint);
    }
    return [];
  }

  private *ofEnglish(typed: string): Generator<string[]> {
    const { english } = this.asked;
    yield english.get(typed) ?? [];
    const answers = english.get(typed.replace(beginning.english, "")) ?? [];
    // "To light" is no lamp, and "a light" not to light.
    const kind = typed.startsWith("to ") ? dictionaryLanguage?.infinitive : article;
    yield answers.filter((answer) => kind?.test(answer));
    yield answers;
    yield this.taughtInEnglish(typed);
  }

  private taughtInEnglish(typed: string): string[] {
    const rows = this.rowsThatAre(typed, "english");
    const words = rows.map(([foreign]) => foreign.split(" / ")[0]!);
    // Who looks for "red" wants "rojo", not "rojos" as well.
    const plainest = words.filter(
      (word, place) => !words.slice(0, place).some((one) => word.startsWith(one.slice(0, -1))),
    );
    if (rows.some(([, english]) => english.startsWith("to "))) return plainest;
    // "Worked" alone is what anybody did. "Hits" are rather several things.
    const [mine = [], ...others] = ["I", "he/she/it"].map((person) =>
      this.rowsThatAre(`${person} ${typed}`, "english")
        .slice(0, 1)
        .map(([foreign]) => `${foreign} (${person})`),
    );
    return mine.length ? [mine, others, plainest].flat(2) : [plainest, others].flat(2);
  }

  /** "Papa" is not "papá". But who types "nino", which stands nowhere, means "niño". */
  private *ofForeign(typed: string): Generator<string[]> {
    const { foreign } = this.asked;
    const word = typed.replace(beginning.foreign, "");
    yield foreign.get(typed) ?? foreign.get(word) ?? [];
    yield this.taughtInForeign(typed);
    const plain = removeAccent(word);
    if (plain === word) {
      for (const [known, answers] of foreign) if (removeAccent(known) === plain) yield answers;
      yield this.taughtInForeign(typed, removeAccent);
    }
    for (const form of dictionaryLanguage?.simplerForms(word) ?? []) yield foreign.get(form) ?? [];
  }

  /** The first meaning of each word, then the second ones: another verb says more than another person. */
  private taughtInForeign(typed: string, compared = (text: string) => text): string[] {
    const lists = this.rowsThatAre(typed, "foreign", compared).map(([, english]) => english.split(" / "));
    const longest = Math.max(0, ...lists.map((list) => list.length));
    return Array.from({ length: longest }, (_, place) => lists.flatMap((list) => list[place] ?? [])).flat();
  }

  /** The words and sentences one of whose meanings is just the text. */
  private rowsThatAre(typed: string, side: Side, compared = (text: string) => text): Translated[] {
    const key = compared(keyOf(typed, side));
    // What she did is what anybody did. But "she is sleeping" is not "he is sleeping".
    const keys = [key, side === "english" ? key.replace(/^(?:he|she|it) (?=.)/, "anybody ") : key];
    const place = sideOf[side];
    const isIt = (text: string) => {
      const known = this.keys[side].get(text) ?? keyOf(text, side);
      this.keys[side].set(text, known);
      return keys.includes(compared(known));
    };
    const found = this.rowsWith(key.replace(/^anybody /, ""), side).filter(
      (row) => isIt(row[place]) || row[place].split(betweenMeanings(row[place])).some(isIt),
    );
    // Who looks for "take" means "to take" rather than "take!".
    const ordered = found.filter((row) => !row[place].includes("!"));
    return ordered.length ? ordered : found;
  }

  private rowsWith(text: string, side: Side): Translated[] {
    const places = this.lines[side].like(text);
    // So common a word is asked often, and has its answers.
    return places.length > mostRows ? [] : places.map((place) => this.rows[place]!);
  }

  /** Sentences that say the text among other things. */
  sentencesWith(text: string, side: Side): Translated[] {
    const typed = comparable[side](text);
    const sentences = this.rowsWith(typed, side).filter((row) => this.sentences.has(row));
    const saying = (compared: (text: string) => string) =>
      sentences.filter((row) => ` ${compared(comparable[side](row[sideOf[side]]))} `.includes(` ${typed} `));
    const found = saying((text) => text);
    return found.length ? found : saying(removeAccent);
  }
}
