import { judge } from "../../app/exercise/spelling.ts";
import { takenAnswer, verbRules } from "../../app/players/verb/exercise-sentences.ts";
import type { Asked, Texts } from "../../course/records.ts";
import { conjugate, type Forms } from "../../course/spanish/conjugate.ts";
import { pastSubjunctive } from "../../course/spanish/verb-forms.ts";
import {
  formOf,
  isPleasing,
  plannedForm,
  type SentencePlan,
  verbPlans,
} from "../../course/verb/catalogue.ts";
import { type TableTense, tableTenses } from "../../course/verb/plan.ts";
import { verbsOfSameMeaning } from "../../course/verb/same-meaning.ts";
import { greenMarkup } from "./text.ts";

// What may be typed for a form of a verb, and what looks like it and is wrong.

/**
 * Other forms of the verb that a sentence asks for which would pass as a misspelling: "hablas" for "habla". Nobody
 * who types one knows the answer.
 */
export function otherForms({ infinitive, tense }: SentencePlan, sentence: string): Pick<Asked, "others"> {
  const answer = takenAnswer(greenMarkup(sentence)).toLowerCase();
  const forms = conjugate(infinitive);
  const taught = tense in forms ? [...tableTenses, tense as keyof typeof forms] : tableTenses;
  const others = [infinitive.toLowerCase(), ...taught.flatMap((of) => Object.values(forms[of]))]
    .map((form) => inPlaceOf(answer, form))
    .filter((form) => judge(answer, form, verbRules("express")).kind === "spelling");
  return others.length > 0 ? { others: [...new Set(others)] } : {};
}

/** As many words of the form as are asked for; what else stands before the verb stays: "te ayudo", "te ayudas". */
function inPlaceOf(answer: string, form: string): string {
  const [asked, words] = [answer.split(" "), form.split(" ")];
  return [...asked.slice(0, -words.length), ...words.slice(-asked.length)].join(" ");
}

const objects = ["me", "te", "le", "nos", "les"];
const reflexive = ["me", "te", "se", "nos", "se"];

/**
 * What says the same as the form that a sentence asks for: "va a llamar" for "llamará", "estaba leyendo" for "leía".
 * And the same forms of other verbs, where they are right.
 */
export function formsThatFit(
  plan: SentencePlan,
  { foreign, english }: Texts,
  synonyms: readonly string[] = [],
): Pick<Asked, "fits"> {
  const answer = takenAnswer(foreign).toLowerCase();
  const verbs = [plan.infinitive, ...synonyms].map((verb) => verb.toLowerCase());
  const fits = [...new Set(verbs.flatMap((verb) => formsOf(verb, { plan, answer, foreign, english })))];
  const others = fits.filter((form) => form !== answer);
  return others.length > 0 ? { fits: others } : {};
}

/** What the sentence of a pair must use. */
export const planOf = ({ card }: Pick<Asked, "card">): SentencePlan | undefined =>
  card && verbPlans.get(card.lesson)?.sentences[card.item / 2 - 1];

/** A sentence among those of many verbs: nobody is told which verb is meant. */
export function amongOtherVerbs<Kind extends Asked>(item: Kind): Kind {
  const plan = planOf(item);
  if (!plan) return item;
  const { lesson, item: place } = item.card!;
  return { ...item, ...formsThatFit(plan, item, verbsOfSameMeaning(lesson, place / 2)) };
}

interface Wanted extends Texts {
  plan: SentencePlan;
  answer: string;
}

function formsOf(infinitive: string, { plan, answer, foreign, english }: Wanted): string[] {
  const verb = infinitive.replace(/se$/, "");
  /** Only the other verb has a pronoun: "parar", "detenerse". */
  const addsPronoun = infinitive.endsWith("se") && !/se$/i.test(plan.infinitive);
  const forms = conjugate(verb);
  const { tense } = plan;
  if (tense === "infinitive" || tense === "immediate future") {
    // "Encontrarme": the pronoun stays.
    const own = plan.infinitive.toLowerCase().replace(/se$/, "");
    const pronoun = answer.startsWith(own) ? answer.slice(own.length) : "";
    if (pronoun || !addsPronoun || tense !== "infinitive") return [verb + pronoun];
    // Alone it is "detenerse"; in a sentence one may stop oneself.
    return (foreign.includes(" ") ? ["me", "te", "se", "nos"] : ["se"]).map((pronoun) => verb + pronoun);
  }
  if (tense === "present progressive") return [forms.gerund];
  if (tense === "present perfect") return [forms.participle];
  if (tense === "imperative") return [plannedForm({ ...plan, infinitive }).replace(/^no /, "")];

  // Of several things one says "me gustan".
  const person = isPleasing(plan.infinitive) ? (answer.endsWith("n") ? 4 : 2) : formOf[plan.person];
  const [first = "", ...rest] = answer.split(" ");
  const ownPronoun = rest.length > 0 && objects.includes(first) ? first : "";
  const pronoun = ownPronoun || (addsPronoun ? reflexive[person]! : "");
  const before = pronoun && `${pronoun} `;
  const longer = tense === "subjunctive" ? [] : longerWays(tense, verb, english);
  return [
    before + forms[tense][person],
    ...(tense === "conditional" && takesEither.has(verb) ? [pastSubjunctive(forms)[person]] : []),
    ...longer.flatMap(({ auxiliary, link, form }) => {
      const start = `${auxiliary[person]} ${link}`;
      const attached = form === "infinitive" ? verb : conjugate(`${verb}se`).gerund.replace(/se$/, "");
      const plain = form === "infinitive" ? verb : forms.gerund;
      return [before + start + plain, ...(pronoun ? [start + attached + pronoun] : [])];
    }),
  ];
}

/** "Hubiera comprado" is as right as "habría comprado". */
const takesEither = new Set(["haber", "deber", "querer", "poder"]);

interface LongerWay {
  auxiliary: Forms;
  /** Between it and the verb. */
  link: "" | "a " | "a estar ";
  form: "infinitive" | "gerund";
}

const [ir, estar, soler] = ["ir", "estar", "soler"].map(conjugate);

/** Other ways to say what the English says in a tense. */
function longerWays(tense: TableTense, infinitive: string, english: string): LongerWay[] {
  const said = [...english.matchAll(/<em>(.*?)<\/em>/g)].map(([, part]) => part).join(" ");
  const isGoingOn = /(?:\b(?:am|is|are|was|were|be)\b|['’](?:m|re|s)\b|n['’]t\b).* \w+ing\b/i.test(said);
  // One is doing something, but not wearing it; nor is one being able to.
  const lasts = /\b(?:wearing|sitting)\b/.test(said) || /^(?:estar|ser|poder|deber)$/.test(infinitive);
  const progressive: LongerWay[] =
    isGoingOn && !lasts ? [{ auxiliary: estar![tense], link: "", form: "gerund" }] : [];
  if (tense === "future" && infinitive !== "deber") {
    progressive.push({ auxiliary: ir!.present, link: "a ", form: "infinitive" });
    if (isGoingOn && !lasts) progressive.push({ auxiliary: ir!.present, link: "a estar ", form: "gerund" });
  }
  if (tense === "imperfect" && /\buse(?:d)? to\b/i.test(said))
    progressive.push({ auxiliary: soler!.imperfect, link: "", form: "infinitive" });
  return progressive;
}
