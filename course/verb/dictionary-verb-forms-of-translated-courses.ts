// Writes out the short rows of conjugation tables for the dictionary: "il est arrivé(e)" is also "elle est arrivée".

import { englishVerbForms } from "../english/conjugate.ts";
import { firstVerbMeaning } from "../english/verb-phrase.ts";
import type { TranslationPair } from "../lesson-content.ts";
import type { ConjugationRules } from "./conjugation-rules-of-translated-courses.ts";

const femininePronouns: Record<string, string> = {
  il: "elle",
  ils: "elles",
  er: "sie",
  lui: "lei",
  ele: "ela",
  eles: "elas",
};

export function expandTableRow([row, english]: TranslationPair): TranslationPair[] {
  const [man, woman] = masculineAndFeminine(row);
  const [subject = ""] = row.split(" ");
  const other = femininePronouns[subject];
  if (other)
    return [
      [man, english],
      [woman.replace(subject, other), english.replace(/^he /, "she ")],
    ];
  const isOrder = !/^(?:that|I|you|he|it|we|they) /.test(english);
  return [[man === woman ? man : `${man} / ${woman}`, isOrder ? `${english}!` : english]];
}

/** Returns the participle with its English: "mangé", "eaten". Empty for reflexive verbs, and for "andare a letto". */
export function participleWithEnglish({ formsIn }: ConjugationRules, [infinitive, english]: TranslationPair): TranslationPair[] {
  const [past = ""] = formsIn(infinitive, "past");
  // Takes the participle from a compound tense. That is the past, except in Portuguese, whose past has no auxiliary.
  const forms = masculineAndFeminine(/^eu \S+$/.test(past) ? formsIn(infinitive, "present perfect")[0]! : past);
  if (!/^(?!eu me )\S+?[ ']\S+ \S+$/.test(forms[0])) return [];
  const [man, woman] = forms.map((form) => form.split(" ").at(-1)!);
  return [[man === woman ? man! : `${man} / ${woman}`, englishVerbForms(firstVerbMeaning(english)).participle]];
}

/** Splits a row such as "je suis arrivé(e)" or "io sono andato ata" into its masculine and its feminine form. */
function masculineAndFeminine(row: string): [man: string, woman: string] {
  if (row.includes("(e")) return [row.replace(/\(es?\)/, ""), row.replace(/[()]/g, "")];
  // Adds the feminine forms of "aller", which the tables don't show.
  if (/ allés?$/.test(row)) return [row, row.replace(/allé/, "allée")];
  // Italian rows show both endings ("sono andato ata") or only the masculine form ("è stato").
  const onlyMasculine = /^(?:io|tu|Lei|lui|noi|voi|Loro|loro) (?:sono|sei|è|siamo|siete) \p{L}+[st][oi]$/u;
  // Repeats the pronoun before the second form: "Mi piace / piacciono" becomes "Mi piace / Mi piacciono".
  const whole = row.replace(/^(\S+) (.+) \/ (.+)$/, "$1 $2 / $1 $3");
  const agreeing = onlyMasculine.test(row) ? /([st])([oi])$/ : /(\p{L}[st])([oi])(?: (?:st)?[aiu]t[ae]| s[ae]|\/t?[ae])(?= |$)/u;
  return [whole.replace(agreeing, "$1$2"), whole.replace(agreeing, (_, stem: string, end: string) => stem + (end === "o" ? "a" : "e"))];
}
