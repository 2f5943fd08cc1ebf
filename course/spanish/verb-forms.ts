import { warningIn } from "../dictionary-normalization.ts";
import { englishForSubject, englishVerbForms } from "../english/conjugate.ts";
import { firstPersonEnglish } from "../english/verb-phrase.ts";
import type { TranslationPair } from "../lesson-content.ts";
import { type SpanishTense, spanishTableTenses } from "../verb/spanish-tenses.ts";
import type { TaughtVerb } from "../verb/taught-verb.ts";
import { type Conjugation, conjugate, type VerbForms } from "./conjugate.ts";
import { pluralOfWord } from "./noun-forms.ts";

export type VerbWithEnglish = Pick<TaughtVerb, "infinitive" | "english" | "englishByTense">;

/**
 * English subjects for each of the five Spanish verb forms: the text to show, the pronoun to conjugate with, and a
 * hint.
 */
const subjects = [
  [["I", "I", ""]],
  [["you", "you", ""]],
  [
    ["he/she/it", "he", ""],
    ["you", "you", " (formal)"],
  ],
  [["we", "we", ""]],
  [
    ["they", "they", ""],
    ["you", "you", " (plural)"],
  ],
] as const;

/** Literal English of verbs whose subject is the thing that somebody likes. */
const literalEnglish: Record<string, string> = { gustar: "please", encantar: "delight" };
const peopleWhoLike = [
  ["me", "I"],
  ["te", "you"],
  ["le", "he"],
  ["nos", "we"],
  ["les", "they"],
] as const;

/**
 * Returns all forms of a verb with their English, the infinitive first. If several persons share a form, their English
 * is joined: "I was going / he/she/it was going". If the verb itself has several meanings, such as "to touch / to
 * play", all forms are listed again for each.
 */
export function formsOfVerb(verb: VerbWithEnglish): TranslationPair[] {
  const warning = warningIn(verb.english);
  const forms = formsWithoutHints(verb);
  return warning ? forms.map(([form, english]) => [form, withWarning(english, warning)]) : forms;
}

const withWarning = (english: string, warning: string) =>
  english
    .split(" / ")
    .map((meaning) =>
      meaning.endsWith(")") ? `${meaning.slice(0, -1)}, ${warning})` : `${meaning} (${warning})`,
    )
    .join(" / ");

function formsWithoutHints(verb: VerbWithEnglish): TranslationPair[] {
  const infinitive = verb.infinitive.toLowerCase();
  const [first = "", ...others] = verb.english.replace(/\s*\([^)]*\)/g, "").split(/\s*\/\s*(?:to )?/);
  if (literalEnglish[infinitive])
    return collectForms((add) => {
      add(infinitive, `to ${first}`);
      addGustarForms(add, infinitive, { ...verb, english: first });
      addForms(add, conjugate(infinitive), { infinitive, english: literalEnglish[infinitive]! });
    });
  // Lists only the present and the imperfect of "soler", which has no other tenses.
  if (infinitive === "soler")
    return collectForms((add) => {
      add(infinitive, `to ${first}`);
      addTense(add, conjugate(infinitive).present, "usually");
      addTense(add, conjugate(infinitive).imperfect, "used to");
    });
  return [first, ...others].flatMap((english) =>
    collectForms((add) => {
      for (const form of [infinitive, infinitive.replace(/se$/, "")])
        add(form, english === "should" ? english : `to ${english}`);
      const meant: VerbWithEnglish = {
        infinitive,
        english,
        ...(english === first && verb.englishByTense && { englishByTense: verb.englishByTense }),
      };
      for (const forms of conjugations(infinitive)) addForms(add, forms, meant);
    }),
  );
}

function collectForms(addAll: (add: AddForm) => void): TranslationPair[] {
  const meanings = new Map<string, Set<string>>();
  addAll((form, english) => meanings.set(form, (meanings.get(form) ?? new Set()).add(english)));
  return [...meanings].map(([form, english]) => [form, [...english].join(" / ")]);
}

const verbsWithoutImperative = new Set(
  `caber costar deber doler encantar existir faltar gustar haber importar llover merecer nacer necesitar nevar odiar
parecer poder querer saber sobrar tardar tener valer`.split(/\s/),
);

type AddForm = (form: string, english: string) => void;

function addTense(add: AddForm, tense: VerbForms, phrase: string, isPast = false, before = ""): void {
  for (const [person, form] of tense.entries())
    for (const [subject, like, after] of subjects[person]!)
      add(form, `${before}${subject} ${englishForSubject(phrase, like, isPast)}${after}`);
}

function addForms(add: AddForm, forms: Conjugation, verb: VerbWithEnglish): void {
  for (const tense of spanishTableTenses)
    addTense(add, forms[tense], englishInTense(verb, tense), tense === "preterite");

  const { imperative, subjunctive, gerund, participle } = forms;
  const order = verb.english === "should" ? "have to" : verb.english;
  if (!verbsWithoutImperative.has(verb.infinitive.replace(" que", ""))) {
    add(imperative.tú, `${order}!`);
    add(imperative.usted, `${order}! (formal)`);
    add(imperative.ustedes, `${order}! (plural)`);
    add(imperative.nosotros, `let's ${order}`);
  }
  for (const [person, form] of subjunctive.entries()) add(form, `that ${subjects[person]![0]![0]} ${order}`);
  addTense(add, pastSubjunctive(forms), englishInTense(verb, "preterite"), true, "if ");
  const { ing, participle: done } = englishVerbForms(verb.english.replace(/^(?:can|should)$/, "be able to"));
  add(gerund, ing);
  for (const form of agreeingForms(participle)) add(form, done);
}

function addGustarForms(add: AddForm, infinitive: string, verb: VerbWithEnglish): void {
  for (const tense of spanishTableTenses) {
    const [, , pleases, , please] = conjugate(infinitive)[tense];
    for (const [pronoun, subject] of peopleWhoLike)
      for (const form of [pleases, please])
        add(
          `${pronoun} ${form}`,
          `${subject === "he" ? "he/she" : subject} ${englishForSubject(englishInTense(verb, tense), subject, tense === "preterite")}`,
        );
  }
}

const englishInTense = ({ english, englishByTense }: VerbWithEnglish, tense: SpanishTense) =>
  firstPersonEnglish({ english, ...(englishByTense && { englishByTense }) }, tense);

/**
 * Conjugates a verb. Reflexive verbs are also conjugated without their pronoun, so that "despierto" is found like "me
 * despierto".
 */
function conjugations(infinitive: string): Conjugation[] {
  const plain = infinitive.replace(/se$/, "");
  return plain === infinitive ? [conjugate(infinitive)] : [conjugate(infinitive), conjugate(plain)];
}

/** The past subjunctive, made from the preterite: "tuvieron" gives "tuviera" and "tuviéramos". */
export function pastSubjunctive({ preterite }: Conjugation): VerbForms {
  const [, pronoun, stem = "", after = ""] = /^(se )?(\S+)ron(.*)$/.exec(preterite[4])!;
  const stressed = stem.replace(/a$/, "á").replace(/e$/, "é");
  const forms = [`${stem}ra`, `${stem}ras`, `${stem}ra`, `${stressed}ramos`, `${stem}ran`];
  const pronouns = ["me ", "te ", "se ", "nos ", "se "];
  return forms.map(
    (form, person) => `${pronoun ? pronouns[person] : ""}${form}${after}`,
  ) as unknown as VerbForms;
}

function agreeingForms(participle: string): string[] {
  const [, masculine = "", after = ""] = /^(\S+)(.*)$/.exec(participle)!;
  const feminine = masculine.replace(/o$/, "a");
  return [masculine, feminine, pluralOfWord(masculine), pluralOfWord(feminine)].map((form) => form + after);
}
