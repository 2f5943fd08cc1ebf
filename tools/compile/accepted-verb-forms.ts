// Finds all right answers to exercises that ask for a verb form.

import { askedVerbForm } from "../../app/players/verb/exercise-sentences.ts";
import { plainText } from "../../app/ui/course-text.tsx";
import type { ExerciseItem, Texts } from "../../course/records.ts";
import { conjugate, type Forms } from "../../course/spanish/conjugate.ts";
import { pastSubjunctive } from "../../course/spanish/verb-forms.ts";
import {
  formIndexOf,
  isGustarVerb,
  type Pronoun,
  personLabel,
  plannedForm,
  type SentencePlan,
  verbPlans,
} from "../../course/verb/sentence-plan.ts";
import type { TableTense } from "../../course/verb/spanish-verb-types.ts";
import { verbSynonyms } from "../../course/verb/verb-synonyms.ts";

/** Whether two infinitives are the same verb, with or without "se": "decidir" and "decidirse". */
export const isSameVerb = (infinitive: string, other: string) =>
  infinitive.toLowerCase().replace(/se$/, "") === other.replace(/se$/, "");

const objects = ["me", "te", "le", "nos", "les"];
const reflexive = ["me", "te", "se", "nos", "se"];

/**
 * Returns other right answers for the verb form in a sentence: tenses with the same meaning ("va a llamar" for
 * "llamará"), forms with a subject ("yo quiero"), and the same forms of the verbs in `synonyms`.
 */
export function otherAcceptedForms(
  plan: SentencePlan,
  { foreign, english }: Texts,
  synonyms: readonly string[] = [],
): Pick<ExerciseItem, "fits"> {
  const answer = askedVerbForm(foreign).toLowerCase();
  const verbs = [plan.infinitive, ...synonyms].map((verb) => verb.toLowerCase());
  const forms = verbs.flatMap((verb) => equivalentForms(verb, { plan, answer, foreign, english }));
  const fits = new Set([...forms, ...withSubject(forms, answer, plan, foreign)]);
  const others = [...fits].filter((form) => form !== answer);
  return others.length > 0 ? { fits: others } : {};
}

const subjects: Partial<Record<Pronoun, string[]>> = {
  Yo: ["yo"],
  Tú: ["tú"],
  Nosotros: ["nosotros", "nosotras"],
  Nosotras: ["nosotros", "nosotras"],
  Ustedes: ["ustedes"],
};

/**
 * Returns the verb forms with their subject, where Spanish allows it: "mañana yo tendré que" and "¿dónde estás tú?",
 * but not after "no".
 */
function withSubject(
  forms: readonly string[],
  answer: string,
  plan: SentencePlan,
  foreign: string,
): string[] {
  if (!("person" in plan) || !isConjugated(plan.tense)) return [];
  const [before = "", after] = foreign.toLowerCase().split(`${answer}</strong>`);
  if (after === undefined) return [];
  const words = plainText(before)
    .split(/[.,;:¿?¡!«“]/)
    .at(-1)!
    .match(/\p{L}+/gu);
  const next = /^ (\p{L}+)/u.exec(after)?.[1] ?? "";
  if (subjectPronouns.has(next) || words?.some((word) => subjectPronouns.has(word))) return [];
  const owners = (subjects[plan.person] ?? []).map((subject) => personLabel(plan.infinitive, subject));
  if (words?.some((word) => questionWords.has(word)))
    return owners.flatMap((subject) => forms.map((form) => `${form} ${subject}`));
  if (wordsBeforeVerb.has(words?.at(-1) ?? "")) return [];
  return owners.flatMap((subject) => forms.map((form) => `${subject} ${form}`));
}

/**
 * Whether the answer is a conjugated form, which may have a subject. False for "estoy comiendo", for example, where
 * exercises ask only for "comiendo".
 */
const isConjugated = (tense: SentencePlan["tense"]) =>
  !/^(?:imperative|immediate future|present .+)$/.test(tense);

const wordSet = (list: string) => new Set(list.split(" "));
/** Question words. After them, the subject follows the verb. */
const questionWords = wordSet(
  "qué quién quiénes dónde adónde cómo cuándo cuánto cuánta cuántos cuántas cuál cuáles",
);
const subjectPronouns = wordSet("yo tú nosotros nosotras ustedes");
/** Words that stand directly before the verb, so that no subject can follow them. */
const wordsBeforeVerb = wordSet("no nunca ya apenas todavía me te se nos lo la le los las les");

/** Returns the verb, tense and person that are planned for the sentence on a flash card. */
export const sentencePlanOf = ({ card }: Pick<ExerciseItem, "card">): SentencePlan | undefined =>
  card && verbPlans.get(card.lesson)?.sentences[card.item / 2 - 1];

/** Adds all right answers to a question that doesn't name its verb. Synonyms are also right then. */
export function withSynonymVerbs<Kind extends ExerciseItem>(item: Kind): Kind {
  const plan = sentencePlanOf(item);
  if (!plan) return item;
  const { lesson, item: place } = item.card!;
  return { ...item, ...otherAcceptedForms(plan, item, verbSynonyms(lesson, place / 2)) };
}

interface PlannedSentence extends Texts {
  plan: SentencePlan;
  answer: string;
}

function equivalentForms(infinitive: string, { plan, answer, foreign, english }: PlannedSentence): string[] {
  const verb = infinitive.replace(/se$/, "");
  const own = plan.infinitive.toLowerCase();
  /** Whether only the synonym has a pronoun, such as "detenerse" for "parar". */
  const addsPronoun = infinitive.endsWith("se") && !own.endsWith("se");
  const forms = conjugate(verb);
  const { tense } = plan;
  if (tense === "infinitive" || tense === "immediate future") {
    // The pronoun at the end of the answer, such as "me" in "encontrarme". The synonym gets the same one.
    const ownVerb = own.replace(/se$/, "");
    const pronoun = answer.startsWith(ownVerb) ? answer.slice(ownVerb.length) : "";
    // Accepts the synonym with and without the pronoun, because both mean the same: "despertar" and "despertarse".
    if (own.endsWith("se") && !infinitive.endsWith("se") && tense === "infinitive")
      return [verb, verb + pronoun];
    if (pronoun || !addsPronoun || tense !== "infinitive") return [verb + pronoun];
    return [verb + reflexive[personOfInfinitive(foreign)]!];
  }
  if (tense === "present progressive") {
    // The form with an attached pronoun, such as "comiéndome" in "estoy comiéndome un taco".
    const withPronoun = conjugate(`${verb}se`).gerund.replace(/se$/, reflexive[formIndexOf[plan.person]]!);
    return [addsPronoun ? withPronoun : forms.gerund];
  }
  if (tense === "present perfect") return [forms.participle];
  if (tense === "imperative") return [plannedForm({ ...plan, infinitive }).replace(/^no /, "")];

  // Verbs like "gustar" agree with the thing that is liked: "me gusta el libro", "me gustan los libros". Other verbs
  // agree with the person.
  const person = isGustarVerb(plan.infinitive) ? (answer.endsWith("n") ? 4 : 2) : formIndexOf[plan.person];
  const [first = "", ...rest] = answer.split(" ");
  // Whether the synonym is the same verb without its pronoun, such as "reímos" for "nos reímos".
  const dropsPronoun = own === `${infinitive}se`;
  const ownPronoun = rest.length > 0 && objects.includes(first) && !dropsPronoun ? first : "";
  const pronoun = ownPronoun || (addsPronoun ? reflexive[person]! : "");
  const before = pronoun && `${pronoun} `;
  return [
    before + forms[tense][person],
    ...(tense === "conditional" && conditionalOrSubjunctive.has(verb)
      ? pastSubjunctiveVariants(pastSubjunctive(forms)[person])
      : []),
    ...periphrases(tense, verb, english).flatMap(({ auxiliary, link, form }) => {
      const start = `${auxiliary[person]} ${link}`;
      if (form === "participle") return [before + start + forms.participle];
      const attached = form === "infinitive" ? verb : conjugate(`${verb}se`).gerund.replace(/se$/, "");
      const plain = form === "infinitive" ? verb : forms.gerund;
      return [before + start + plain, ...(pronoun ? [start + attached + pronoun] : [])];
    }),
  ];
}

const auxiliaryForms = ["poder", "querer", "saber"].map((verb) => conjugate(verb).present);

/**
 * Returns the person of the pronoun at the end of an infinitive. It depends on the verb before it, as in "no sé qué
 * ponerme". Without such a verb it is the third person, as in "detenerse".
 */
function personOfInfinitive(sentence: string): number {
  const words = sentence.split("<strong>")[0]!.toLowerCase().split(" ");
  const persons = auxiliaryForms.map((forms) => forms.findIndex((form) => words.includes(form)));
  return persons.find((person) => person >= 0) ?? formIndexOf.Él;
}

/** Returns both forms of the past subjunctive: "hubiera" and "hubiese". */
const pastSubjunctiveVariants = (form: string) => [form, form.replace(/ra(s|mos|n)?$/, "se$1")];

/** Verbs whose past subjunctive can replace the conditional: "hubiera comprado" for "habría comprado". */
const conditionalOrSubjunctive = new Set(["haber", "deber", "querer", "poder"]);

interface Periphrasis {
  auxiliary: Forms;
  /** Words between the auxiliary and the verb, such as "a" in "va a llamar". */
  link: "" | "a " | "a estar ";
  form: "infinitive" | "gerund" | "participle";
}

const [ir, estar, soler, haber] = ["ir", "estar", "soler", "haber"].map(conjugate);

/** Returns longer forms that are also right for the English sentence, such as "va a llamar" for "llamará". */
function periphrases(tense: TableTense | "subjunctive", infinitive: string, english: string): Periphrasis[] {
  const said = [...english.matchAll(/<em>(.*?)<\/em>/g)].map(([, part]) => part).join(" ");
  const isGoingOn = /(?:\b(?:am|is|are|was|were|be)\b|['’](?:m|re|s)\b|n['’]t\b).* \w+ing\b/i.test(said);
  // Whether the verb describes a state. States have no progressive form in Spanish: "is wearing" is not "está
  // llevando".
  const isState =
    /\b(?:wearing|sitting(?! down))\b/.test(said) || /^(?:estar|ser|poder|deber)$/.test(infinitive);
  const ways: Periphrasis[] =
    isGoingOn && !isState ? [{ auxiliary: estar![tense], link: "", form: "gerund" }] : [];
  if (tense === "future" && infinitive !== "deber") {
    ways.push({ auxiliary: ir!.present, link: "a ", form: "infinitive" });
    if (isGoingOn && !isState) ways.push({ auxiliary: ir!.present, link: "a estar ", form: "gerund" });
  }
  if (tense === "imperfect" && /\buse(?:d)? to\b/i.test(said))
    ways.push({ auxiliary: soler!.imperfect, link: "", form: "infinitive" });
  if (tense === "preterite" && /\b(?:have|has)\b|['’]ve\b/i.test(said))
    ways.push({ auxiliary: haber!.present, link: "", form: "participle" });
  return ways;
}
