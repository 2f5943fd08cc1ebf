// Makes texts comparable for dictionary look-ups. The build normalizes the dictionary with these functions, and the app
// what people type.

import { removeAccents } from "./accent-removal.ts";
import { courseLanguageBasics } from "./course-language.ts";
import { normalizeEnglish } from "./english/normalization.ts";
import { optionalPronouns } from "./optional-pronouns.ts";

export type DictionarySide = "foreign" | "english";
export const dictionarySides = ["foreign", "english"] as const;
export const otherDictionarySide = { foreign: "english", english: "foreign" } as const;
export const indexInTranslationPair = { foreign: 0, english: 1 } as const;

const lettersOnly = (text: string) => (text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? []).join(" ");
export const normalizeForDictionary = { foreign: lettersOnly, english: normalizeEnglish };

const startPattern = (beginnings: readonly string[]) => new RegExp(`^(?:${beginnings.join("|")})(?=.)`, "i");
export const leadingArticlePattern = startPattern(courseLanguageBasics.articles);
export const ignoredLeadingWordPatterns = {
  foreign: startPattern([...courseLanguageBasics.articles, ...optionalPronouns]),
  english: /^(?:the |an? |to be |to )(?=.)/i,
};

export const withoutHint = (text: string) => text.replace(/ \([^()]*\)$/, "");

/**
 * Returns the warning in a translation's hint, such as "vulgar in Latin America". The dictionary shows it even where it
 * leaves out other hints.
 */
export const vulgarityWarningIn = (text: string): string | undefined =>
  /\b(vulgar [^()]*)\)$/.exec(text)?.[1];

/**
 * Returns the text under which the dictionary lists a phrase. "He went", "she went" and "it went" all share the entry
 * "anybody went".
 */
export function dictionaryKeyOf(text: string, side: DictionarySide): string {
  const key = normalizeForDictionary[side](
    withoutHint(text.trim()).replace(ignoredLeadingWordPatterns[side], ""),
  );
  return side === "english" ? key.replace(/^(?:he she it|he she) (?=.)/, "anybody ") : key;
}

export const replaceSubjectByAnybody = (english: string) =>
  english.replace(/^(?:he|she|it) (?=.)/, "anybody ");

/**
 * Words that are too common to find a phrase by, in Spanish and English. "Son" (Spanish for "are") is missing, because
 * it is also an English noun.
 */
const commonWords = new Set(
  `a am an and anybody are at be been can could de did do does el for get gets getting got had has have he i if in is it la
  las le les let lets lo los me my no not nos of on or se she should that the they this to te un una was we were will with
  would you your`.split(/\s+/),
);

export function distinctiveWordsOf(text: string): string[] {
  const words = removeAccents(text).split(" ").filter(Boolean);
  const telling = words.filter((word) => !commonWords.has(word));
  return telling.length ? telling : words;
}

export function wordThatDecidesDictionaryPart(text: string): string {
  const words = distinctiveWordsOf(text);
  return (commonWords.has(words[0]!) ? words.at(-1) : words[0]) ?? "";
}

export const dictionaryPartCount = 32;

/**
 * Returns the number of the dictionary part that has a word. It depends on the first three letters, so that "dog" and
 * "dogs" are in the same part.
 */
export function dictionaryPartNumber(word: string): number {
  let number = 0;
  for (const letter of removeAccents(word).slice(0, 3))
    number = Math.imul(number ^ letter.charCodeAt(0), 0x01000193);
  return (number >>> 8) % dictionaryPartCount;
}

export const firstFiveLetters = (form: string) => removeAccents(form).slice(0, 5);
