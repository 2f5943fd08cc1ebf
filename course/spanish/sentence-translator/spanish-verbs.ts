// Recognizes the verbs of Spanish sentences, and makes the English ones: "estamos comiendo" is "we are eating".

import { englishVerbForms, englishVerbForSubject } from "../../english/conjugate.ts";
import { spanishTableTenses } from "../../verb/spanish-tenses.ts";
import { conjugate, type VerbFormIndex } from "../conjugate.ts";
import { isStateVerb, type VerbComplementKind, verbTranslationsByComplement } from "./word-tables.ts";

export interface SpanishVerb {
  infinitive: string;
  english: string;
  /** "alone": nothing may follow the verb, because the dictionary doesn't tell which objects it takes. */
  kind: Exclude<VerbComplementKind, "withVerbs"> | "alone" | "being";
}
type Tense = (typeof spanishTableTenses)[number];
export type Nonfinite = "gerund" | "infinitive" | "participle";
export interface VerbForm extends SpanishVerb {
  form: Tense | Nonfinite;
  person: VerbFormIndex;
}

/** An English verb with its first auxiliary apart: "do eat". Statements may have one word instead: "eat". */
export interface Predicate {
  person: VerbFormIndex;
  auxiliary: string;
  rest: string;
  inStatement?: string;
}

const knownVerbs: readonly SpanishVerb[] = [
  // Stands before "ser", because "fui a la playa" is "I went".
  { infinitive: "ir", english: "go", kind: "going" },
  { infinitive: "ser", english: "be", kind: "being" },
  { infinitive: "estar", english: "be", kind: "being" },
  { infinitive: "tener", english: "have", kind: "withThings" },
  { infinitive: "hacer", english: "do", kind: "alone" },
  { infinitive: "llevar", english: "take", kind: "withThings" },
  { infinitive: "tomar", english: "take", kind: "withThings" },
  ...(["withThings", "withoutThings", "going"] as const).flatMap((kind) =>
    Object.entries(verbTranslationsByComplement[kind]).map(([english, infinitive]) => ({
      infinitive,
      english,
      kind,
    })),
  ),
];

/** Returns all forms of a verb by their text, without the pronoun of reflexive verbs. */
function formsOf(verb: SpanishVerb): Map<string, VerbForm> {
  const infinitive = verb.infinitive.replace(/^(\S+)se(?= |$)/, "$1");
  const { gerund, participle, ...tenses } = conjugate(infinitive);
  const forms = new Map<string, VerbForm>();
  const add = (text: string, form: VerbForm["form"], person: VerbFormIndex) => {
    // Of two forms with the same text the first one counts: "hablamos" is "we speak", not "we spoke".
    if (!forms.has(text)) forms.set(text, { ...verb, form, person });
  };
  for (const tense of spanishTableTenses)
    for (const person of [0, 1, 2, 3, 4] as const) add(tenses[tense][person], tense, person);
  add(infinitive, "infinitive", 0);
  add(gerund, "gerund", 0);
  add(participle, "participle", 0);
  return forms;
}

let formsOfKnownVerbs: readonly Map<string, VerbForm>[] | undefined;

/**
 * Finds the verb that a form belongs to. `others` are verbs of the dictionary, which are found only if nothing follows
 * them.
 */
export function verbWithForm(text: string, others: readonly (readonly [string, string])[]): VerbForm | null {
  // Most look-ups don't need these forms, so they are made on first use.
  formsOfKnownVerbs ??= knownVerbs.map(formsOf);
  const known = formsOfKnownVerbs.find((forms) => forms.has(text))?.get(text);
  if (known) return known;
  for (const [infinitive, english] of others) {
    const form = /^(?:can|should)$/.test(english)
      ? null
      : formsOf({ infinitive, english, kind: "alone" }).get(text);
    if (form) return form;
  }
  return null;
}

const formsOfBe = {
  present: ["am", "are", "is", "are", "are"],
  past: ["was", "were", "was", "were", "were"],
} as const;

/** Returns the English of a finite form: "do eat" for "como". */
export function predicateOf({ english, infinitive, form, person }: VerbForm): Predicate {
  const { past, ing } = englishVerbForms(english);
  const is = formsOfBe[form === "present" ? "present" : "past"][person];
  if (form === "future" || form === "conditional")
    return { person, auxiliary: form === "future" ? "will" : "would", rest: english };
  if (/^be\b/.test(english)) return { person, auxiliary: is, rest: english.slice(3) };
  // "Busco un banco" is "I am looking for a bank" rather than "I look for".
  if (
    form === "present" &&
    /^(?:buscar|esperar|ir|llamar|llorar|llover|nevar|reírse|venir)$/.test(infinitive)
  )
    return { person, auxiliary: is, rest: ing };
  if (form === "present") {
    const inStatement = englishVerbForSubject(english, person === 2 ? "he" : "you");
    return { person, auxiliary: person === 2 ? "does" : "do", rest: english, inStatement };
  }
  return form === "imperfect" && !isStateVerb(infinitive)
    ? { person, auxiliary: is, rest: ing }
    : { person, auxiliary: "did", rest: english, inStatement: past };
}

/** Spanish verbs before another one. Each has the form of that verb, and the English words between the two. */
const verbsBeforeVerbs = [
  ["haber", "present", "participle", "have", ""],
  ["haber", "imperfect", "participle", "had", ""],
  ["estar", "present", "gerund", "be", ""],
  ["estar", "imperfect", "gerund", "be", ""],
  ["ir a", "present", "infinitive", "be", "going to "],
  ["poder", "present", "infinitive", "can", ""],
  ["saber", "present", "infinitive", "can", ""],
  ["deber", "present", "infinitive", "should", ""],
  ["deber", "conditional", "infinitive", "should", ""],
  ["necesitar", "present", "infinitive", "need", "to "],
  ["preferir", "present", "infinitive", "prefer", "to "],
  ["querer", "present", "infinitive", "want", "to "],
  ["tener que", "present", "infinitive", "have", "to "],
] as const;

interface VerbBeforeVerb {
  form: Tense;
  next: Nonfinite;
  predicate: Predicate;
  link: string;
}

/** Returns what a form such as "tengo que" means before another verb. */
export function verbBeforeVerb(text: string): VerbBeforeVerb[] {
  return verbsBeforeVerbs.flatMap(([infinitive, form, next, english, link]) => {
    const person = conjugate(infinitive)[form].indexOf(text);
    if (person < 0) return [];
    const predicate = predicateOf({
      english,
      infinitive,
      form,
      person: person as VerbFormIndex,
      kind: "alone",
    });
    const isAuxiliary = /^(?:can|should)$/.test(english) || next === "participle";
    const auxiliary = person === 2 && english === "have" ? "has" : english;
    return [
      {
        form,
        next,
        link,
        predicate: isAuxiliary ? { person: predicate.person, auxiliary, rest: "" } : predicate,
      },
    ];
  });
}
