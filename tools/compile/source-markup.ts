// Converts the texts in lesson files into markup for the screens and plain text for the voices. Authors mark the taught
// part with *asterisks*, a clue with _underscores_ and words of the other language with [brackets]. "en:" begins an
// English explanation in place of a Spanish text.

import type { Language } from "../media/media-recipe.ts";

const inEnglish = /^en:\s*/;

export const isEnglishExplanation = (text: string) => inEnglish.test(text);

const withLineBreaks = (text: string) => text.replaceAll("\n", "<br>");

/** Converts a text in the course language. The *taught part* becomes <strong>, and a _clue_ becomes <em>. */
export const foreignMarkup = (text: string) =>
  withLineBreaks(text)
    .replace(inEnglish, "")
    .replace(/\*([^*]+)\*/g, "<strong>$1</strong>")
    .replace(/_([^_\s][^_]*)_/g, "<em>$1</em>")
    .replace(/[[\]]/g, "");

/** Converts an English translation. The *translation of the taught part* becomes <em>. */
export const englishMarkup = (text: string) => withLineBreaks(text).replace(/\*([^*]+)\*/g, "<em>$1</em>");

/** Like `foreignMarkup`, but words in _underscores_ become <i>, which screens show in green. */
export const foreignMarkupWithGreen = (text: string) => foreignMarkup(text).replace(/<(\/?)em>/g, "<$1i>");
export const englishMarkupWithGreen = (text: string) =>
  englishMarkup(text).replace(/_([^_]+)_/g, "<i>$1</i>");

/** Converts an English explanation. Its [Spanish words] become <em>. */
export const explanationMarkup = (text: string) =>
  withLineBreaks(text)
    .replace(/\*([^*]+)\*/g, "<strong>$1</strong>")
    .replace(/\[([^\]]+)\]/g, "<em>$1</em>");

/** Matches asterisks, and underscores around a clue, but not the underscores of a gap ("____"). */
const marks = /\*|_(?=[^_\s][^_]*_)|(?<=[^_\s])_(?!_)/g;

export const withoutMarks = (text: string) =>
  text.replace(inEnglish, "").replace(marks, "").replace(/[[\]]/g, "");

const subject = /^(que )?(?:yo|tú|él|ella|ustedes|(nosotr|ell)([oa])s) (?=\S)/i;

/** Returns variants of an answer that has a subject: "hablan" and "ellas hablan" for "ellos hablan". */
export function answersWithOtherSubject(source: string): string[] {
  const taught = [...source.matchAll(/\*([^*]+)\*/g)].at(-1)?.[1] ?? "";
  const [whole, que = "", plural, gender] = subject.exec(taught) ?? [];
  if (!whole) return [];
  const rest = taught.slice(whole.length);
  return [que + rest, ...(plural ? [`${que}${plural}${gender === "o" ? "a" : "o"}s ${rest}`] : [])];
}

/** Returns all variants of a text such as "¿{Puede|Podría} repetir{| eso}?" */
export function expandChoices(text: string): string[] {
  const [, before, choices, after] = /^(.*?)\{(.*?)\}(.*)$/.exec(text) ?? [];
  if (choices === undefined) return [text];
  return choices.split("|").flatMap((choice) => expandChoices(before + choice + after));
}

export interface SpokenText {
  language: Language;
  text: string;
}

/**
 * Returns what a voice says for a text. Leaves out remarks in parentheses. Makes a pause of a slash: "él / ella"
 * becomes "él, ella".
 */
export function spokenText(source: string, language: Language = "es"): SpokenText {
  const whole = source.replace(inEnglish, "").replace(marks, "");
  // Keeps a title that is completely in parentheses, such as "(Él / Ella)".
  const text = whole.replace(/\s*\([^)]*\)/g, "") || whole.replace(/[()]/g, "");
  return {
    language: inEnglish.test(source) ? "en" : language,
    text: text
      .replace(/(?<=[.!?])\s*[/\n]\s*/g, " ")
      .replace(/\s+\/\s+/g, ", ")
      .replace(/\s*\n\s*/g, ". ")
      .trim(),
  };
}
