import { askedVerbForm } from "../../app/players/verb/gap-questions.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import type { BilingualText, ExerciseItem } from "../../course/lesson-content.ts";
import { conjugate, reflexivePronouns, type VerbForms } from "../../course/spanish/conjugate.ts";
import { pastSubjunctive } from "../../course/spanish/verb-forms.ts";
import {
  formIndexOfPronoun,
  isGustarVerb,
  requiredVerbForm,
  type SentenceOutline,
  type SubjectPronoun,
  subjectShownWithVerb,
  verbLessonOutlines,
} from "../../course/verb/lesson-outlines.ts";
import type { SpanishTableTense } from "../../course/verb/spanish-tenses.ts";
import { verbSynonymsInSentence } from "../../course/verb/verb-synonyms.ts";

export const isSameVerb = (infinitive: string, other: string) =>
  infinitive.toLowerCase().replace(/se$/, "") === other.replace(/se$/, "");

/**
 * Returns other right answers to a question for a verb form: "va a llamar" for "llamará", "yo quiero" for "quiero", and
 * those of `synonyms`.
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
  const clause = plainText(before)
    .split(/[.,;:¿?¡!«“]/)
    .at(-1)!;
  const words = clause.match(/\p{L}+/gu) ?? [];
  const next = /^ (\p{L}+)/u.exec(after)?.[1] ?? "";
  if ([...words, next].some((word) => subjectPronouns.has(word))) return [];
  const isQuestion = words.some((word) => questionWords.has(word));
  if (!isQuestion && wordsBoundToVerb.has(words.at(-1) ?? "")) return [];
  const possibleSubjects = (subjects[outline.person] ?? []).map((subject) =>
    subjectShownWithVerb(outline.infinitive, subject),
  );
  return possibleSubjects.flatMap((subject) =>
    forms.map((form) => (isQuestion ? `${form} ${subject}` : `${subject} ${form}`)),
  );
}

/** Whether a verb form can have a subject. Commands can't have one, and neither can "comiendo" in "estoy comiendo". */
const isConjugated = (tense: SentenceOutline["tense"]) =>
  !/^(?:imperative|immediate future|present .+)$/.test(tense);

const wordSet = (list: string) => new Set(list.split(" "));
/** Question words. After them, the subject follows the verb. */
const questionWords = wordSet(
  "qué quién quiénes dónde adónde cómo cuándo cuánto cuánta cuántos cuántas cuál cuáles",
);
const subjectPronouns = wordSet("yo tú nosotros nosotras ustedes");
/** Words that stand directly before the verb, without a subject in between. */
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

/** Returns the forms of a verb that are right in place of the answer. The verb is the taught one or a synonym. */
function equivalentForms(infinitive: string, sentence: SentenceWithOutline): string[] {
  const { outline, answer, english } = sentence;
  const { tense } = outline;
  if (tense === "infinitive" || tense === "immediate future")
    return equivalentInfinitives(infinitive, sentence);
  if (tense === "imperative") return [requiredVerbForm({ ...outline, infinitive }).replace(/^no /, "")];
  const verb = infinitive.replace(/se$/, "");
  const forms = conjugate(verb);
  if (tense === "present perfect") return [forms.participle];
  const addsPronoun = isReflexive(infinitive) && !isReflexive(outline.infinitive);
  if (tense === "present progressive") {
    // The pronoun at the end agrees with the subject: "estoy comiéndome un taco".
    const pronoun = reflexivePronouns[formIndexOfPronoun[outline.person]]!;
    return [addsPronoun ? gerundBeforePronoun(verb) + pronoun : forms.gerund];
  }

  // The subject of verbs like "gustar" is the thing that is liked: "me gusta el libro", "me gustan los libros". An
  // answer that ends with "n" has a plural subject.
  const person = isGustarVerb(outline.infinitive)
    ? answer.endsWith("n")
      ? 4
      : 2
    : formIndexOfPronoun[outline.person];
  // Whether the synonym is the taught verb without its pronoun: "reír" for "reírse". Then "reímos" is accepted for "nos
  // reímos".
  const dropsPronoun = outline.infinitive.toLowerCase() === `${infinitive}se`;
  const [, taughtPronoun = ""] = /^(me|te|le|nos|les) /.exec(answer) ?? [];
  const pronoun = dropsPronoun ? "" : taughtPronoun || (addsPronoun ? reflexivePronouns[person]! : "");
  const before = pronoun && `${pronoun} `;
  return [
    before + forms[tense][person],
    ...(tense === "conditional" && conditionalOrSubjunctive.has(verb)
      ? pastSubjunctiveVariants(pastSubjunctive(forms)[person])
      : []),
    ...periphrases(tense, verb, english).flatMap(({ auxiliary, link, form }) => {
      const start = `${auxiliary[person]} ${link}`;
      if (form === "participle") return [before + start + forms.participle];
      const [plain, attached] =
        form === "infinitive" ? [verb, verb] : [forms.gerund, gerundBeforePronoun(verb)];
      return [before + start + plain, ...(pronoun ? [start + attached + pronoun] : [])];
    }),
  ];
}

function equivalentInfinitives(
  infinitive: string,
  { outline, answer, foreign }: SentenceWithOutline,
): string[] {
  const verb = infinitive.replace(/se$/, "");
  const taughtVerb = outline.infinitive.toLowerCase().replace(/se$/, "");
  const pronoun = answer.startsWith(taughtVerb) ? answer.slice(taughtVerb.length) : "";
  if (outline.tense === "infinitive") {
    // Accepts the synonym with and without its pronoun: "despertar" and "despertarse" mean the same.
    if (isReflexive(outline.infinitive) && !isReflexive(infinitive)) return [verb, verb + pronoun];
    if (isReflexive(infinitive) && !isReflexive(outline.infinitive) && !pronoun)
      return [verb + reflexivePronouns[personOfAttachedPronoun(foreign)]!];
  }
  return [verb + pronoun];
}

const isReflexive = (infinitive: string) => infinitive.endsWith("se");

/** Returns the gerund with the accent that it needs before a pronoun: "comiéndo" in "comiéndome". */
const gerundBeforePronoun = (verb: string) => conjugate(`${verb}se`).gerund.replace(/se$/, "");

const auxiliaryForms = ["poder", "querer", "saber"].map((verb) => conjugate(verb).present);

/**
 * Returns the person of the pronoun that an infinitive needs at its end. In "no sé qué ponerme", "sé" tells the person.
 * Otherwise it is the third.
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
  // Spanish has no progressive for states: "is wearing" is not "está llevando".
  const isState =
    /\b(?:wearing|sitting(?! down))\b/.test(englishVerb) || /^(?:estar|ser|poder|deber)$/.test(infinitive);
  const isProgressive =
    !isState && /(?:\b(?:am|is|are|was|were|be)\b|['’](?:m|re|s)\b|n['’]t\b).* \w+ing\b/i.test(englishVerb);
  const longerForms: Periphrasis[] = [];
  if (isProgressive) longerForms.push({ auxiliary: estar![tense], link: "", form: "gerund" });
  if (tense === "future" && infinitive !== "deber") {
    longerForms.push({ auxiliary: ir!.present, link: "a ", form: "infinitive" });
    if (isProgressive) longerForms.push({ auxiliary: ir!.present, link: "a estar ", form: "gerund" });
  }
  if (tense === "imperfect" && /\buse(?:d)? to\b/i.test(englishVerb))
    longerForms.push({ auxiliary: soler!.imperfect, link: "", form: "infinitive" });
  if (tense === "preterite" && /\b(?:have|has)\b|['’]ve\b/i.test(englishVerb))
    longerForms.push({ auxiliary: haber!.present, link: "", form: "participle" });
  return longerForms;
}
