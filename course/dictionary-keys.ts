import { language } from "./config.ts";
import { normalizeEnglish } from "./english/spelling-variants.ts";
import { removeAccent } from "./plain-letters.ts";

// Texts of the dictionary in the form in which they are compared. The build makes its lists with these functions, and
// what somebody types goes through them, too.

export type Side = "foreign" | "english";
export const sides = ["foreign", "english"] as const;
export const otherSide = { foreign: "english", english: "foreign" } as const;
/** Where the side stands in a translated text. */
export const sideIndex = { foreign: 0, english: 1 } as const;

const lettersOnly = (text: string) => (text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? []).join(" ");
export const normalize = { foreign: lettersOnly, english: normalizeEnglish };

const startingWith = (beginnings: readonly string[]) => new RegExp(`^(?:${beginnings.join("|")})(?=.)`, "i");
export const leadingArticle = startingWith(language.articles);
/** What stands before a word without being looked for. */
export const ignoredStart = {
  foreign: startingWith([...language.articles, ...(language.subjects ?? [])]),
  english: /^(?:the |an? |to be |to )(?=.)/i,
};

/** "By (near)" */
export const withoutHint = (text: string) => text.replace(/ \([^()]*\)$/, "");

/** The part of a text that is looked for. "He/she/it went" is what anybody did. */
export function lookupKeyOf(text: string, side: Side): string {
  const key = normalize[side](withoutHint(text.trim()).replace(ignoredStart[side], ""));
  return side === "english" ? key.replace(/^(?:he she it|he she) (?=.)/, "anybody ") : key;
}

/** What she did may stand under what anybody did. */
export const withAnybody = (english: string) => english.replace(/^(?:he|she|it) (?=.)/, "anybody ");

/**
 * They stand in so many phrases that none is looked for by them. Words that mean something in the other language are
 * left out: "son" and "come".
 */
const commonWords = new Set(
  `a am an and anybody are at be been can could de did do does el for get gets getting got had has have he i if in is it la
  las le les let lets lo los me my no not nos of on or se she should that the they this to te un una was we were will with
  would you your`.split(/\s+/),
);

/** The words by which a text and its parts are looked for: those that few others have, or all where it has no such word. */
export function indexWordsOf(text: string): string[] {
  const words = removeAccent(text).split(" ").filter(Boolean);
  const telling = words.filter((word) => !commonWords.has(word));
  return telling.length ? telling : words;
}

/** The word in whose list a text stands. "She had" and "anybody had" stand in the same one. */
export function indexWordOf(text: string): string {
  const words = indexWordsOf(text);
  return (commonWords.has(words[0]!) ? words.at(-1) : words[0]) ?? "";
}

export const wordListCount = 32;

/**
 * The number of the list that has a word. Words with the same first letters stand in the same one: "dog" with "dogs",
 * and "big" with "bigger".
 */
export function wordListNumber(word: string): number {
  let number = 0;
  for (const letter of removeAccent(word).slice(0, 3))
    number = Math.imul(number ^ letter.charCodeAt(0), 0x01000193);
  return (number >>> 8) % wordListCount;
}

/** Few verbs have forms that begin with the same letters. */
export const verbPrefix = (form: string) => removeAccent(form).slice(0, 5);
