import { englishVerbForms } from "../english/conjugate.ts";
import { baseVerb } from "../english/verb-phrase.ts";
import type { Translated } from "../records.ts";
import type { VerbSystem } from "./tenses.ts";

// Conjugation tables are short: "il est arrivé(e), he arrived" stands for what she did, too. The dictionary says each.

const ofWomen: Record<string, string> = {
  il: "elle",
  ils: "elles",
  er: "sie",
  lui: "lei",
  ele: "ela",
  eles: "elas",
};

/** What people say of a row of a table: "elle est arrivée, she arrived". */
export function spokenForms([row, english]: Translated): Translated[] {
  const [man, woman] = masculineAndFeminine(row);
  const [subject = ""] = row.split(" ");
  const other = ofWomen[subject];
  if (other)
    return [
      [man, english],
      [woman.replace(subject, other), english.replace(/^he /, "she ")],
    ];
  const isOrder = !/^(?:that|I|you|he|it|we|they) /.test(english);
  return [[man === woman ? man : `${man} / ${woman}`, isOrder ? `${english}!` : english]];
}

/** "Mangé, eaten", "andato / andata, gone": the last word of a form with an auxiliary, where nothing else stands. */
export function participle({ formsIn }: VerbSystem, [infinitive, english]: Translated): Translated[] {
  const [past = ""] = formsIn(infinitive, "past");
  // That of Portuguese has no auxiliary.
  const forms = masculineAndFeminine(/^eu \S+$/.test(past) ? formsIn(infinitive, "present perfect")[0]! : past);
  if (!/^(?!eu me )\S+?[ ']\S+ \S+$/.test(forms[0])) return [];
  const [man, woman] = forms.map((form) => form.split(" ").at(-1)!);
  return [[man === woman ? man! : `${man} / ${woman}`, englishVerbForms(baseVerb(english)).participle]];
}

/** "Je suis arrivé(e)", "io sono andato ata", "io ero cresciuto/a": as a man says it, and as a woman does. */
function masculineAndFeminine(row: string): [man: string, woman: string] {
  if (row.includes("(e")) return [row.replace(/\(es?\)/, ""), row.replace(/[()]/g, "")];
  // Key verbs show the plain form first.
  if (/ allés?$/.test(row)) return [row, row.replace(/allé/, "allée")];
  const plain = /^(?:io|tu|Lei|lui|noi|voi|Loro|loro) (?:sono|sei|è|siamo|siete) \p{L}+[st][oi]$/u;
  // "Mi piace / piacciono" has one pronoun for both.
  const whole = row.replace(/^(\S+) (.+) \/ (.+)$/, "$1 $2 / $1 $3");
  const agreeing = plain.test(row) ? /([st])([oi])$/ : /(\p{L}[st])([oi])(?: (?:st)?[aiu]t[ae]| s[ae]|\/t?[ae])(?= |$)/u;
  return [whole.replace(agreeing, "$1$2"), whole.replace(agreeing, (_, stem: string, end: string) => stem + (end === "o" ? "a" : "e"))];
}
