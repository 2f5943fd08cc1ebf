import type { SpanishTense } from "../verb/spanish-tenses.ts";
import type { TaughtVerb } from "../verb/taught-verb.ts";
import { englishVerbForms } from "./conjugate.ts";

/** Returns a verb's first meaning without "to" and hints: "try" for "to try / to taste (food)". */
export const firstVerbMeaning = (english: string) =>
  english
    .replace(/\s*\([^)]*\)/g, "")
    .split(/\s*\/\s*/)[0]!
    .replace(/^to /, "");

/** Returns the words after "I" for a verb in a tense: "was eating". */
export function firstPersonEnglish(
  verb: Pick<TaughtVerb, "english" | "englishByTense">,
  tense: SpanishTense,
): string {
  const shown = tense === "present progressive" ? "present" : tense;
  const said = verb.englishByTense?.[shown as keyof NonNullable<TaughtVerb["englishByTense"]>];
  if (said) return said;
  const base = firstVerbMeaning(verb.english);
  const { past, participle, ing } = englishVerbForms(base);
  // "I was being born" is wrong: the imperfect of "be born" is "was born".
  const state = /^be (.+)/.exec(base)?.[1];
  switch (tense) {
    case "preterite":
      return past;
    case "imperfect":
      return `was ${state ?? ing}`;
    case "future":
      return `will ${base}`;
    case "conditional":
      return `would ${base}`;
    case "present progressive":
      return `am ${state ?? ing}`;
    case "present perfect":
      return `have ${participle}`;
    case "immediate future":
      return `am going to ${base}`;
    default:
      return base === "be" || base.startsWith("be ") ? base.replace("be", "am") : base;
  }
}
