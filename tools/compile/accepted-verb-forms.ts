import { askedVerbForm } from "../../app/players/verb/gap-questions.ts";
import { plainText } from "../../app/ui/course-text.tsx";
import type { BilingualText, ExerciseItem } from "../../course/lesson-content.ts";
import { conjugate, type VerbForms } from "../../course/spanish/conjugate.ts";
import { pastSubjunctive } from "../../course/spanish/verb-forms.ts";
import {
  formIndexOfPronoun,
  isGustarVerb,
  requiredVerbForm,
  type SentenceOutline,
  type SubjectPronoun,
  subjectLabel,
  verbLessonOutlines,
} from "../../course/verb/lesson-outlines.ts";
import type { SpanishTableTense } from "../../course/verb/spanish-tenses.ts";
import { verbSynonymsInSentence } from "../../course/verb/verb-synonyms.ts";

export const isSameVerb = (infinitive: string, other: string) =>
  infinitive.toLowerCase().replace(/se$/, "") === other.replace(/se$/, "");

const objectPronouns = ["me", "te", "le", "nos", "les"];
const reflexivePronouns = ["me", "te", "se", "nos", "se"];

/**
 * Returns other right answers to a question that asks for a verb form: longer forms ("va a llamar" for "llamará"), the
 * form with its subject ("yo quiero" for "quiero"), and the same forms of the verbs in `synonyms`.
 */
export function otherAcceptedForms(
  outline: SentenceOutline,
  { foreign, english }: BilingualText,
  synonyms: readonly string[] = [],
): Pick<ExerciseItem, "fits"> {
  const answer = askedVerbForm(foreign).toLowerCase();
  const verbs = [outline.infinitive, ...synonyms].map((verb) => verb.toLowerCase());
  const forms = verbs.flatMap((verb) => equivalentForms(verb, { outline, answer, foreign, english }));
  const fits = new Set([...forms, ...withSubject(forms, answer, outline, foreign)]);
  const others = [...fits].filter((form) => form !== answer);
  return others.length > 0 ? { fits: others } : {};
}

const subjects: Partial<Record<SubjectPronoun, string[]>> = {
  Yo: ["yo"],
  Tú: ["tú"],
  Nosotros: ["nosotros", "nosotras"],
  Nosotras: ["nosotros", "nosotras"],
  Ustedes: ["ustedes"],
};

/**
 * Adds the subject where Spanish allows it: "mañana yo tendré que", "¿dónde estás tú?", but not after "no".
 */
function withSubject(
  forms: readonly string[],
  answer: string,
  outline: SentenceOutline,
  foreign: string,
): string[] {
  if (!("person" in outline) || !isConjugated(outline.tense)) return [];
  const [before = "", after] = foreign.toLowerCase().split(`${answer}</strong>`);
  if (after === undefined) return [];
  const words = plainText(before)
    .split(/[.,;:¿?¡!«“]/)
    .at(-1)!
    .match(/\p{L}+/gu);
  const next = /^ (\p{L}+)/u.exec(after)?.[1] ?? "";
  if (subjectPronouns.has(next) || words?.some((word) => subjectPronouns.has(word))) return [];
  const possibleSubjects = (subjects[outline.person] ?? []).map((subject) =>
    subjectLabel(outline.infinitive, subject),
  );
  if (words?.some((word) => questionWords.has(word)))
    return possibleSubjects.flatMap((subject) => forms.map((form) => `${form} ${subject}`));
  if (wordsBoundToVerb.has(words?.at(-1) ?? "")) return [];
  return possibleSubjects.flatMap((subject) => forms.map((form) => `${subject} ${form}`));
}

/**
 * Returns whether the asked verb form can have a subject. Commands can't, and neither can "comiendo" in "estoy
 * comiendo", where exercises ask only for this part of the verb.
 */
const isConjugated = (tense: SentenceOutline["tense"]) =>
  !/^(?:imperative|immediate future|present .+)$/.test(tense);

const wordSet = (list: string) => new Set(list.split(" "));
/** After a question word, the subject follows the verb. */
const questionWords = wordSet(
  "qué quién quiénes dónde adónde cómo cuándo cuánto cuánta cuántos cuántas cuál cuáles",
);
const subjectPronouns = wordSet("yo tú nosotros nosotras ustedes");
/** No subject can stand between these words and the verb. */
const wordsBoundToVerb = wordSet("no nunca ya apenas todavía me te se nos lo la le los las les");

export const sentenceOutlineOf = ({ card }: Pick<ExerciseItem, "card">): SentenceOutline | undefined =>
  card && verbLessonOutlines.get(card.lesson)?.sentences[card.item / 2 - 1];

/**
 * Adds the forms of synonymous verbs to the accepted answers. Use it for exercises that don't say which verb they
 * want.
 */
export function withSynonymVerbs<Kind extends ExerciseItem>(item: Kind): Kind {
  const outline = sentenceOutlineOf(item);
  if (!outline) return item;
  const { lesson, item: cardItem } = item.card!;
  return { ...item, ...otherAcceptedForms(outline, item, verbSynonymsInSentence(lesson, cardItem / 2)) };
}

interface SentenceWithOutline extends BilingualText {
  outline: SentenceOutline;
  answer: string;
}

function equivalentForms(
  infinitive: string,
  { outline, answer, foreign, english }: SentenceWithOutline,
): string[] {
  const verb = infinitive.replace(/se$/, "");
  const taughtInfinitive = outline.infinitive.toLowerCase();
  const addsPronoun = infinitive.endsWith("se") && !taughtInfinitive.endsWith("se");
  const forms = conjugate(verb);
  const { tense } = outline;
  if (tense === "infinitive" || tense === "immediate future") {
    const taughtVerb = taughtInfinitive.replace(/se$/, "");
    const pronoun = answer.startsWith(taughtVerb) ? answer.slice(taughtVerb.length) : "";
    // Accepts the synonym with and without its pronoun: "despertar" and "despertarse" mean the same.
    if (taughtInfinitive.endsWith("se") && !infinitive.endsWith("se") && tense === "infinitive")
      return [verb, verb + pronoun];
    if (pronoun || !addsPronoun || tense !== "infinitive") return [verb + pronoun];
    return [verb + reflexivePronouns[personOfAttachedPronoun(foreign)]!];
  }
  if (tense === "present progressive") {
    // The pronoun at the end agrees with the subject: "estoy comiéndome un taco".
    const withPronoun = conjugate(`${verb}se`).gerund.replace(
      /se$/,
      reflexivePronouns[formIndexOfPronoun[outline.person]]!,
    );
    return [addsPronoun ? withPronoun : forms.gerund];
  }
  if (tense === "present perfect") return [forms.participle];
  if (tense === "imperative") return [requiredVerbForm({ ...outline, infinitive }).replace(/^no /, "")];

  // With verbs like "gustar", the thing that is liked decides the form: "me gusta el libro", "me gustan los libros". So
  // a final "n" means plural.
  const person = isGustarVerb(outline.infinitive)
    ? answer.endsWith("n")
      ? 4
      : 2
    : formIndexOfPronoun[outline.person];
  const [first = "", ...rest] = answer.split(" ");
  // Whether the synonym is the taught verb without its pronoun: "reír" for "reírse". Then "reímos" is accepted for "nos
  // reímos".
  const dropsPronoun = taughtInfinitive === `${infinitive}se`;
  const taughtPronoun = rest.length > 0 && objectPronouns.includes(first) && !dropsPronoun ? first : "";
  const pronoun = taughtPronoun || (addsPronoun ? reflexivePronouns[person]! : "");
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
 * Returns the person to which the pronoun at the end of an infinitive refers. A form of "poder", "querer" or "saber"
 * before it tells the person: in "no sé qué ponerme", "sé" means "I know". Otherwise it is the third person.
 */
function personOfAttachedPronoun(sentence: string): number {
  const words = sentence.split("<strong>")[0]!.toLowerCase().split(" ");
  const persons = auxiliaryForms.map((forms) => forms.findIndex((form) => words.includes(form)));
  return persons.find((person) => person >= 0) ?? formIndexOfPronoun.Él;
}

const pastSubjunctiveVariants = (form: string) => [form, form.replace(/ra(s|mos|n)?$/, "se$1")];

/** These verbs may use the past subjunctive for the conditional: "hubiera comprado" for "habría comprado". */
const conditionalOrSubjunctive = new Set(["haber", "deber", "querer", "poder"]);

interface Periphrasis {
  auxiliary: VerbForms;
  link: "" | "a " | "a estar ";
  form: "infinitive" | "gerund" | "participle";
}

const [ir, estar, soler, haber] = ["ir", "estar", "soler", "haber"].map(conjugate);

/** Returns longer forms with the same meaning, such as "va a llamar" for "llamará". */
function periphrases(
  tense: SpanishTableTense | "subjunctive",
  infinitive: string,
  english: string,
): Periphrasis[] {
  const englishVerb = [...english.matchAll(/<em>(.*?)<\/em>/g)].map(([, part]) => part).join(" ");
  const isGoingOn = /(?:\b(?:am|is|are|was|were|be)\b|['’](?:m|re|s)\b|n['’]t\b).* \w+ing\b/i.test(
    englishVerb,
  );
  // Whether the verb names a state. Spanish has no progressive for states, so none is accepted: "is wearing" is not
  // "está llevando".
  const isState =
    /\b(?:wearing|sitting(?! down))\b/.test(englishVerb) || /^(?:estar|ser|poder|deber)$/.test(infinitive);
  const longerForms: Periphrasis[] =
    isGoingOn && !isState ? [{ auxiliary: estar![tense], link: "", form: "gerund" }] : [];
  if (tense === "future" && infinitive !== "deber") {
    longerForms.push({ auxiliary: ir!.present, link: "a ", form: "infinitive" });
    if (isGoingOn && !isState) longerForms.push({ auxiliary: ir!.present, link: "a estar ", form: "gerund" });
  }
  if (tense === "imperfect" && /\buse(?:d)? to\b/i.test(englishVerb))
    longerForms.push({ auxiliary: soler!.imperfect, link: "", form: "infinitive" });
  if (tense === "preterite" && /\b(?:have|has)\b|['’]ve\b/i.test(englishVerb))
    longerForms.push({ auxiliary: haber!.present, link: "", form: "participle" });
  return longerForms;
}
