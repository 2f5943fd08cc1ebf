import type { Language } from "../media/media-recipe.ts";

// Converts the texts in lesson files into markup for the screens and plain text for the voices. Authors mark the taught
// part with *asterisks*, a clue with _underscores_ and words of the other language with [brackets]. "en:" begins an
// English explanation in place of a Spanish text.

const inEnglish = /^en:\s*/;

export const isEnglishExplanation = (text: string) => inEnglish.test(text);

const withLineBreaks = (text: string) => text.replaceAll("\n", "<br>");

/** Converts a Spanish text. The taught part becomes <strong>, a clue <em>. */
export const foreignMarkup = (text: string) =>
  withLineBreaks(text)
    .replace(inEnglish, "")
    .replace(/\*([^*]+)\*/g, "<strong>$1</strong>")
    .replace(/_([^_\s][^_]*)_/g, "<em>$1</em>")
    .replace(/[[\]]/g, "");

/** Converts the English of a Spanish text. The translation of the taught part becomes <em>. */
export const englishMarkup = (text: string) => withLineBreaks(text).replace(/\*([^*]+)\*/g, "<em>$1</em>");

/** Converts sentences in which _underscores_ are shown green, such as a participle or the reason for a subjunctive. */
export const greenMarkup = (text: string) => foreignMarkup(text).replace(/<(\/?)em>/g, "<$1i>");
export const greenEnglishMarkup = (text: string) => englishMarkup(text).replace(/_([^_]+)_/g, "<i>$1</i>");

/** Converts an English explanation. Its Spanish words become <em>. */
export const proseMarkup = (text: string) =>
  withLineBreaks(text)
    .replace(/\*([^*]+)\*/g, "<strong>$1</strong>")
    .replace(/\[([^\]]+)\]/g, "<em>$1</em>");

/** Matches asterisks and the underscores around a clue, but not those of a gap ("____"). */
const marks = /\*|_(?=[^_\s][^_]*_)|(?<=[^_\s])_(?!_)/g;

export const withoutMarks = (text: string) =>
  text.replace(inEnglish, "").replace(marks, "").replace(/[[\]]/g, "");

const subject = /^(que )?(?:yo|tú|él|ella|ustedes|(nosotr|ell)([oa])s) (?=\S)/i;

/**
 * Returns other right answers if the taught part is a subject with its verb. The subject may be left out, and "they"
 * may be "ellos" or "ellas".
 */
export function otherSubjects(source: string): string[] {
  const taught = [...source.matchAll(/\*([^*]+)\*/g)].at(-1)?.[1] ?? "";
  const [whole, que = "", plural, gender] = subject.exec(taught) ?? [];
  if (!whole) return [];
  const rest = taught.slice(whole.length);
  return [que + rest, ...(plural ? [`${que}${plural}${gender === "o" ? "a" : "o"}s ${rest}`] : [])];
}

/** Returns all variants of a text with choices, such as "¿{Puede|Podría} repetir{| eso}?" */
export function expandChoices(text: string): string[] {
  const [, before, choices, after] = /^(.*?)\{(.*?)\}(.*)$/.exec(text) ?? [];
  if (choices === undefined) return [text];
  return choices.split("|").flatMap((choice) => expandChoices(before + choice + after));
}

export interface Spoken {
  language: Language;
  text: string;
}

/**
 * Returns the text that a voice reads. Remarks in parentheses are left out, and "él / ella" is read with a
 * pause: "él, ella".
 */
export function spokenText(source: string, language: Language = "es"): Spoken {
  const whole = source.replace(inEnglish, "").replace(marks, "");
  // A title that is completely in parentheses is spoken: "(Él / Ella)".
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
