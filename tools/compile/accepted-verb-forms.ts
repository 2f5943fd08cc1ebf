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

// What may be typed for a form of a verb.

/** A lesson on one verb names it. What may stand for it is the same verb with or without a pronoun: "se decidió". */
export const isSameVerb = (infinitive: string, other: string) =>
  infinitive.toLowerCase().replace(/se$/, "") === other.replace(/se$/, "");

const objects = ["me", "te", "le", "nos", "les"];
const reflexive = ["me", "te", "se", "nos", "se"];

/**
 * What says the same as the form that a sentence asks for: "va a llamar" for "llamará", "estaba leyendo" for "leía",
 * "yo quiero" for "quiero". And the same forms of other verbs, where they are right.
 */
export function otherAcceptedForms(
  plan: SentencePlan,
  { foreign, english }: Texts,
  synonyms: readonly string[] = [],
): Pick<ExerciseItem, "fits"> {
  const answer = askedVerbForm(foreign).toLowerCase();
  const verbs = [plan.infinitive, ...synonyms].map((verb) => verb.toLowerCase());
  const forms = verbs.flatMap((verb) => formsOf(verb, { plan, answer, foreign, english }));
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

/** The forms with a subject where it may stand: "mañana yo tendré que", "¿dónde estás tú?", but none in "no tengo". */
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

/** Of compound forms only the end is asked: "estoy ___". */
const isConjugated = (tense: SentencePlan["tense"]) =>
  !/^(?:imperative|immediate future|present .+)$/.test(tense);

const wordSet = (list: string) => new Set(list.split(" "));
/** After these words the subject follows the verb. */
const questionWords = wordSet(
  "qué quién quiénes dónde adónde cómo cuándo cuánto cuánta cuántos cuántas cuál cuáles",
);
const subjectPronouns = wordSet("yo tú nosotros nosotras ustedes");
/** No subject stands between these words and the verb. */
const wordsBeforeVerb = wordSet("no nunca ya apenas todavía me te se nos lo la le los las les");

/** What the sentence of a pair must use. */
export const planOf = ({ card }: Pick<ExerciseItem, "card">): SentencePlan | undefined =>
  card && verbPlans.get(card.lesson)?.sentences[card.item / 2 - 1];

/** A sentence among those of many verbs: nobody is told which verb is meant. */
export function withSynonymVerbs<Kind extends ExerciseItem>(item: Kind): Kind {
  const plan = planOf(item);
  if (!plan) return item;
  const { lesson, item: place } = item.card!;
  return { ...item, ...otherAcceptedForms(plan, item, verbSynonyms(lesson, place / 2)) };
}

interface PlannedSentence extends Texts {
  plan: SentencePlan;
  answer: string;
}

function formsOf(infinitive: string, { plan, answer, foreign, english }: PlannedSentence): string[] {
  const verb = infinitive.replace(/se$/, "");
  const own = plan.infinitive.toLowerCase();
  /** Only the other verb has a pronoun: "parar", "detenerse". */
  const addsPronoun = infinitive.endsWith("se") && !own.endsWith("se");
  const forms = conjugate(verb);
  const { tense } = plan;
  if (tense === "infinitive" || tense === "immediate future") {
    // "Encontrarme": the pronoun stays.
    const ownVerb = own.replace(/se$/, "");
    const pronoun = answer.startsWith(ownVerb) ? answer.slice(ownVerb.length) : "";
    // "Despertar" is named where it says as much as "despertarse".
    if (own.endsWith("se") && !infinitive.endsWith("se") && tense === "infinitive")
      return [verb, verb + pronoun];
    if (pronoun || !addsPronoun || tense !== "infinitive") return [verb + pronoun];
    return [verb + reflexive[personOfInfinitive(foreign)]!];
  }
  if (tense === "present progressive") {
    // "Estoy comiéndome un taco."
    const withPronoun = conjugate(`${verb}se`).gerund.replace(/se$/, reflexive[formIndexOf[plan.person]]!);
    return [addsPronoun ? withPronoun : forms.gerund];
  }
  if (tense === "present perfect") return [forms.participle];
  if (tense === "imperative") return [plannedForm({ ...plan, infinitive }).replace(/^no /, "")];

  // Of several things one says "me gustan".
  const person = isGustarVerb(plan.infinitive) ? (answer.endsWith("n") ? 4 : 2) : formIndexOf[plan.person];
  const [first = "", ...rest] = answer.split(" ");
  // "Reímos" is as right as "nos reímos".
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

/** The person of an infinitive: "el taxi no puede detenerse", "no sé qué ponerme". Alone it is "detenerse". */
function personOfInfinitive(sentence: string): number {
  const words = sentence.split("<strong>")[0]!.toLowerCase().split(" ");
  const persons = auxiliaryForms.map((forms) => forms.findIndex((form) => words.includes(form)));
  return persons.find((person) => person >= 0) ?? formIndexOf.Él;
}

/** "Hubiera" and "hubiese" are one form. */
const pastSubjunctiveVariants = (form: string) => [form, form.replace(/ra(s|mos|n)?$/, "se$1")];

/** "Hubiera comprado" is as right as "habría comprado". */
const conditionalOrSubjunctive = new Set(["haber", "deber", "querer", "poder"]);

interface Periphrasis {
  auxiliary: Forms;
  /** Between it and the verb. */
  link: "" | "a " | "a estar ";
  form: "infinitive" | "gerund" | "participle";
}

const [ir, estar, soler, haber] = ["ir", "estar", "soler", "haber"].map(conjugate);

/** Other ways to say what the English says in a tense. */
function periphrases(tense: TableTense | "subjunctive", infinitive: string, english: string): Periphrasis[] {
  const said = [...english.matchAll(/<em>(.*?)<\/em>/g)].map(([, part]) => part).join(" ");
  const isGoingOn = /(?:\b(?:am|is|are|was|were|be)\b|['’](?:m|re|s)\b|n['’]t\b).* \w+ing\b/i.test(said);
  // One is doing something, but not wearing it; nor is one being able to.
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
