import type { Language } from "../media/wish.ts";

// What authors write, as the screens show it and as the voices speak it.
// Sources mark the taught part with *asterisks*, a clue with _underscores_ and words of the other language with
// [brackets]; a text in the Spanish place that begins with "en:" is English.

const inEnglish = /^en:\s*/;

/** Whether a text in the Spanish place explains something in English. */
export const isEnglishExplanation = (text: string) => inEnglish.test(text);

const withLineBreaks = (text: string) => text.replaceAll("\n", "<br>");

/** A Spanish text: the taught part is <strong>, a clue <em>. */
export const foreignMarkup = (text: string) =>
  withLineBreaks(text)
    .replace(inEnglish, "")
    .replace(/\*([^*]+)\*/g, "<strong>$1</strong>")
    .replace(/_([^_\s][^_]*)_/g, "<em>$1</em>")
    .replace(/[[\]]/g, "");

/** The English of a Spanish text: the counterpart of the taught part is <em>. */
export const englishMarkup = (text: string) => withLineBreaks(text).replace(/\*([^*]+)\*/g, "<em>$1</em>");

/** In sentences of verbs _underscores_ are green: a participle, or what calls for the subjunctive. */
export const greenMarkup = (text: string) => foreignMarkup(text).replace(/<(\/?)em>/g, "<$1i>");
export const greenEnglishMarkup = (text: string) => englishMarkup(text).replace(/_([^_]+)_/g, "<i>$1</i>");

/** English prose about Spanish: its Spanish words are <em>. */
export const proseMarkup = (text: string) =>
  withLineBreaks(text)
    .replace(/\*([^*]+)\*/g, "<strong>$1</strong>")
    .replace(/\[([^\]]+)\]/g, "<em>$1</em>");

/** Asterisks and the underscores around a clue, but not those of a gap. */
const marks = /\*|_(?=[^_\s][^_]*_)|(?<=[^_\s])_(?!_)/g;

export const withoutMarks = (text: string) =>
  text.replace(inEnglish, "").replace(marks, "").replace(/[[\]]/g, "");

const subject = /^(que )?(?:yo|tú|él|ella|ustedes|(nosotr|ell)([oa])s) (?=\S)/i;

/**
 * What is as right as the last taught part, if that is a subject with its verb: few people say the subject, and "they"
 * doesn't tell "ellos" from "ellas".
 */
export function otherSubjects(source: string): string[] {
  const taught = [...source.matchAll(/\*([^*]+)\*/g)].at(-1)?.[1] ?? "";
  const [whole, que = "", plural, gender] = subject.exec(taught) ?? [];
  if (!whole) return [];
  const rest = taught.slice(whole.length);
  return [que + rest, ...(plural ? [`${que}${plural}${gender === "o" ? "a" : "o"}s ${rest}`] : [])];
}

/** All that a text with choices says: "¿{Puede|Podría} repetir{| eso}?" */
export function expandChoices(text: string): string[] {
  const [, before, choices, after] = /^(.*?)\{(.*?)\}(.*)$/.exec(text) ?? [];
  if (choices === undefined) return [text];
  return choices.split("|").flatMap((choice) => expandChoices(before + choice + after));
}

export interface Spoken {
  language: Language;
  text: string;
}

/** What a teacher says who reads the text aloud: no remarks in parentheses, a pause between two forms. */
export function spoken(source: string, language: Language = "es"): Spoken {
  const whole = source.replace(inEnglish, "").replace(marks, "");
  // A title may stand in parentheses as a whole: "(Él / Ella)".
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
