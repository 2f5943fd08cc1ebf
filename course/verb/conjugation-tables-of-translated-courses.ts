// Conjugation tables of the French, German, Italian and Portuguese courses, which are translated from the Spanish.

import { englishVerbForms, englishVerbForSubject } from "../english/conjugate.ts";
import { firstPersonEnglish, firstVerbMeaning } from "../english/verb-phrase.ts";
import type { BilingualText } from "../lesson-content.ts";
import { type ConjugationRules, type TranslatedTense, translatedTableTenses } from "./conjugation-rules-of-translated-courses.ts";

type TableTense = (typeof translatedTableTenses)[number];

/** Ways to say a tense in English, other than the usual one. */
const englishWordings = {
  progressive: (base: string) => firstPersonEnglish({ english: base }, "present progressive"),
  both: (base: string) => `${base} / am ${ingOf(base)}`,
  perfect: (base: string) => `have ${englishVerbForms(base).participle}`,
  "used to": (base: string) => `used to ${base}`,
  simple: (base: string) => englishVerbForms(base).past,
  "was able to": () => "was able to",
};
const ingOf = (base: string) => englishVerbForms(base).ing;

export interface ConjugationTableSettings {
  conjugationRules: ConjugationRules;
  /**
   * Which Spanish lesson teaches the same verb: "130-155=141-166" means that lesson 130 matches the Spanish lesson 141,
   * 131 matches 142, and so on.
   */
  spanishCounterparts: string;
  /** The key verbs, by the numbers of the lessons that teach them: "1-3". */
  keyVerbs: Record<string, [infinitive: string, english: string]>;
  /** `{ conditional: { subjunctive: "26" } }`: lesson 26 shows the subjunctive instead of the conditional. */
  otherTenses?: Partial<Record<TableTense, Partial<Record<TranslatedTense, string>>>>;
  /** Lessons that use one of the `englishWordings` for a tense: "23 28-32". */
  wordings?: Partial<Record<TableTense, Partial<Record<keyof typeof englishWordings, string>>>>;
  /** Other English for a tense in some lessons: `{ "19-20": { present: "can" } }`, not "am able to". */
  englishByLesson?: Record<string, Partial<Record<TableTense, string>>>;
}

const includesLesson = (list: string, lesson: number) =>
  list.split(" ").some((part) => {
    const [first, last = first] = part.split("-").map(Number);
    return lesson >= first! && lesson <= last!;
  });

const nameOfListWith = <Name extends string>(lists: Partial<Record<Name, string>> = {}, lesson: number) => (Object.keys(lists) as Name[]).find((name) => includesLesson(lists[name]!, lesson));

const valueForLesson = <Value>(values: Record<string, Value> = {}, lesson: number): Value | undefined => Object.entries(values).find(([list]) => includesLesson(list, lesson))?.[1];

export function keyVerbOfLesson({ keyVerbs }: ConjugationTableSettings, lesson: number): [infinitive: string, english: string] {
  return valueForLesson(keyVerbs, lesson)!;
}

export const tenseShownInTable = ({ otherTenses }: ConjugationTableSettings, lesson: number, tense: TableTense): TranslatedTense => nameOfListWith(otherTenses?.[tense], lesson) ?? tense;

/** Returns how a lesson says a tense in English, if it doesn't say it in the usual way. */
export function englishWordingInLesson({ wordings = {} }: ConjugationTableSettings, lesson: number, tense: TranslatedTense, english: string): string | undefined {
  const wording = nameOfListWith(wordings[tense as TableTense], lesson);
  return wording && englishWordings[wording](firstVerbMeaning(english));
}

export function tableRowsInAllTenses(settings: ConjugationTableSettings, lesson: number, [infinitive, english]: readonly [string, string]): BilingualText[] {
  return translatedTableTenses.flatMap((tense) => {
    const said = valueForLesson(settings.englishByLesson, lesson)?.[tense] ?? englishWordingInLesson(settings, lesson, tense, english);
    return tableRowsInTense(settings.conjugationRules, [infinitive, english], tenseShownInTable(settings, lesson, tense), said ?? englishInTense(english, tense));
  });
}

export function tableRowsInTense(
  { persons, formsIn, imperativeEnglish }: ConjugationRules,
  [infinitive, english]: readonly [string, string],
  tense: TranslatedTense,
  phrase = englishInTense(english, tense),
): BilingualText[] {
  const forms = formsIn(infinitive, tense);
  const base = firstVerbMeaning(english);
  if (tense === "imperative") return forms.map((foreign, index) => ({ foreign, english: `${imperativeEnglish[index]} ${base}`.trim() }));
  // The subjunctive begins with "que" or "che", and with "that" in English. The German one doesn't.
  const that = /^(?:que |qu'|che )/.test(forms[0]!) ? "that " : "";
  const say = (subject: string, person: ConjugationRules["persons"][number]) => `${that}${subject} ${that ? base : englishVerbForSubject(phrase, person, tense === "past")}`;
  // Weather verbs have only two forms, both in the third person.
  if (forms.length === 2)
    return [
      { foreign: forms[0]!, english: say("it", "he") },
      { foreign: forms[1]!, english: say("they", "they") },
    ];
  return forms.map((foreign, index) => ({ foreign, english: say(persons[index]!, persons[index]!) }));
}

function englishInTense(english: string, tense: TranslatedTense): string {
  const base = firstVerbMeaning(english);
  const { participle, ing } = englishVerbForms(base);
  switch (tense) {
    case "past":
      return firstPersonEnglish({ english: base }, "preterite");
    case "past perfect":
      return `had ${participle}`;
    case "future perfect":
      return `will have ${participle}`;
    case "conditional perfect":
      return `would have ${participle}`;
    case "present perfect":
      return `have been ${ing}`;
    default:
      return firstPersonEnglish({ english: base }, tense);
  }
}

const tensesByMenuTitle: { [title: string]: TranslatedTense } = {
  "COMPOUND PAST": "past",
  PRETERITE: "past",
  "CONVERSATIONAL PAST": "past",
  "NARRATIVE PAST": "imperfect",
  "SIMPLE FUTURE": "future",
  "NEAR FUTURE": "immediate future",
};
export const tenseOfMenuRow = (title: string) => tensesByMenuTitle[title] ?? (title.toLowerCase() as TranslatedTense);
