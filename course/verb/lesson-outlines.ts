// An outline lists the sentences that authors must write for a verb lesson.

import { conjugate, type VerbFormIndex, type VerbForms } from "../spanish/conjugate.ts";
import { expressVerbLessons } from "./express-verb-lessons.ts";
import { individualVerbLessons } from "./individual-verb-lessons.ts";
import { keyVerbLessons } from "./key-verb-lessons.ts";
import { type SpanishTableTense, type SpanishTense, spanishTableTenses } from "./spanish-tenses.ts";
import type { TaughtVerb } from "./taught-verb.ts";

const subjectPronouns = ["Yo", "Tú", "Usted", "Él", "Ella", "Nosotros", "Nosotras", "Ustedes", "Ellos", "Ellas"] as const;
export type SubjectPronoun = (typeof subjectPronouns)[number];

export const formIndexOfPronoun: Record<SubjectPronoun, VerbFormIndex> = {
  Yo: 0,
  Tú: 1,
  Usted: 2,
  Él: 2,
  Ella: 2,
  Nosotros: 3,
  Nosotras: 3,
  Ustedes: 4,
  Ellos: 4,
  Ellas: 4,
};

export type SentenceOutline = { tense: "infinitive"; infinitive: string } | { tense: SpanishTense; infinitive: string; person: SubjectPronoun; negative?: true };

export interface VerbLessonOutline {
  kind: "individual" | "key" | "express";
  title: string;
  sentences: SentenceOutline[];
  more: SentenceOutline[];
}

function outlineOfIndividualVerb({ title, persons, ...verb }: (typeof individualVerbLessons)[number]): VerbLessonOutline {
  const { infinitive, english } = verb;
  return {
    kind: "individual",
    title: title ?? `${infinitive} (To ${english})`,
    sentences: [{ tense: "infinitive", infinitive }, ...spanishTableTenses.map((tense, index) => sentenceOutline(verb, tense, persons[index]!))],
    more: [],
  };
}

function outlineOfKeyVerb({ verb, tenses, gloss, persons, more }: (typeof keyVerbLessons)[number]): VerbLessonOutline {
  const taught = Object.entries(persons).flatMap(([tense, who]) => who.split(" ").map((person) => sentenceOutline(verb, tense as SpanishTableTense, person)));
  const inTenses = Object.keys(persons) as SpanishTableTense[];
  const isPresent = persons.present !== undefined;
  const asked = more.split(" ");
  return {
    kind: "key",
    title: `${verb.infinitive} (${gloss ?? `To ${verb.english}`}) - ${tenses}`,
    sentences: [...(isPresent ? [infinitiveOutline(verb)] : []), ...taught],
    more: asked.map((person, index) => sentenceOutline(verb, inTenses[Math.floor((index * inTenses.length) / asked.length)]!, person)),
  };
}

const infinitiveOutline = ({ infinitive }: TaughtVerb): SentenceOutline => ({ tense: "infinitive", infinitive });

function sentenceOutline({ infinitive, progressive }: TaughtVerb, tense: SpanishTableTense, person: string): SentenceOutline {
  const shown = progressive && tense === "present" ? "present progressive" : tense;
  return { tense: shown, infinitive, person: person as SubjectPronoun };
}

const expressPersons: SubjectPronoun[] = ["Yo", "Tú", "Él", "Nosotros", "Ustedes", "Ellos"];
const imperativePersons: SubjectPronoun[] = ["Tú", "Tú", "Tú", "Usted", "Nosotros", "Ustedes"];

function outlineOfExpressVerbs({ tense, title, verbs }: (typeof expressVerbLessons)[number]): VerbLessonOutline {
  const persons = tense === "imperative" ? imperativePersons : expressPersons;
  return {
    kind: "express",
    title: `Express Verbs - ${title}`,
    sentences: verbs.map(([infinitive], index) => ({
      tense,
      infinitive,
      person: persons[index]!,
      ...(tense === "imperative" && index === 2 && { negative: true as const }),
    })),
    more: [],
  };
}

/**
 * Whether a verb is used like "gustar". The subject of such verbs is the thing that somebody likes: "me gusta el
 * café".
 */
export const isGustarVerb = (infinitive: string) => ["Gustar", "Encantar"].includes(infinitive);
/** Returns a subject as tables show it: "yo", but "a mí" for verbs like "gustar". */
export function subjectShownWithVerb(infinitive: string, pronoun: string): string {
  if (!isGustarVerb(infinitive)) return pronoun;
  const after: Record<string, string> = { yo: "mí", tú: "ti" };
  const owner = `a ${after[pronoun.toLowerCase()] ?? pronoun.toLowerCase()}`;
  return /^\p{Lu}/u.test(pronoun) ? owner.replace("a", "A") : owner;
}
const objectPronouns = ["me", "te", "le", "nos", "les"];

export function formsInTense(infinitive: string, tense: Exclude<SpanishTense, "imperative">): VerbForms {
  if (isGustarVerb(infinitive)) {
    const [, , pleases] = conjugate(infinitive)[tense as SpanishTableTense];
    return objectPronouns.map((pronoun) => `${pronoun} ${pleases}`) as unknown as VerbForms;
  }
  const [, plain = "", se = ""] = /^(.+?)(se)?$/.exec(infinitive.toLowerCase())!;
  // The pronoun of a reflexive verb goes to the auxiliary: "me estoy lavando".
  const withAuxiliary = (auxiliary: string, main: string) => conjugate(auxiliary + se).present.map((form) => `${form} ${main}`) as unknown as VerbForms;
  if (tense === "present progressive") return withAuxiliary("estar", conjugate(plain).gerund);
  if (tense === "present perfect") return withAuxiliary("haber", conjugate(plain).participle);
  if (tense === "immediate future") return withAuxiliary("ir", `a ${plain}`);
  return conjugate(infinitive)[tense];
}

export function requiredVerbForm(outline: SentenceOutline): string {
  if (outline.tense === "infinitive") return outline.infinitive.toLowerCase();
  if (outline.tense !== "imperative") return formsInTense(outline.infinitive, outline.tense)[formIndexOfPronoun[outline.person]];
  const { imperative } = conjugate(outline.infinitive);
  if (outline.negative) return `no ${imperative["no tú"]}`;
  return imperative[outline.person.toLowerCase() as "tú"];
}

export const verbLessonOutlines = new Map<number, VerbLessonOutline>(
  [
    ...Object.entries(keyVerbLessons).map(([number, lesson]) => [number, outlineOfKeyVerb(lesson)] as const),
    ...Object.entries(individualVerbLessons).map(([number, lesson]) => [number, outlineOfIndividualVerb(lesson)] as const),
    ...Object.entries(expressVerbLessons).map(([number, lesson]) => [number, outlineOfExpressVerbs(lesson)] as const),
  ].map(([number, outline]) => [Number(number), outline]),
);
