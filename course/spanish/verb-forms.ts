/*
 * Turns a verb and its English into pairs of a Spanish form and its meaning. formsOfVerb gets them
 * from formsWithoutHints, which takes one of three paths: verbs like "gustar", "soler", and the
 * rest. Each path lists pairs with possible repeats and has withJoinedEnglish merge the meanings
 * of a form. The Spanish forms, the subjects and the reflexive pronouns are linked only by index,
 * so they must keep the same order of five persons: I, you, he/she/it, we, they.
 */
import { vulgarityWarningIn } from "../dictionary-normalization.ts";
import { englishVerbForms, englishVerbForSubject } from "../english/conjugate.ts";
import { firstPersonEnglish } from "../english/verb-phrase.ts";
import type { TranslationPair } from "../lesson-content.ts";
import { type SpanishTense, spanishTableTenses } from "../verb/spanish-tenses.ts";
import type { TaughtVerb } from "../verb/taught-verb.ts";
import { type Conjugation, conjugate, reflexivePronouns, type VerbForms } from "./conjugate.ts";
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

/** Literal English of verbs whose subject is the thing that somebody likes: "me importa" is "it matters to me". */
const literalEnglish: Record<string, string> = {
  "gustar like": "please",
  "encantar love": "delight",
  "importar care": "matter",
};
/**
 * The person who likes something is the Spanish object, so the pronoun changes while the verb
 * stays in the third person. "he" picks the English verb form and is shown as "he/she".
 */
const peopleWhoLike = [
  ["me", "I"],
  ["te", "you"],
  ["le", "he"],
  ["nos", "we"],
  ["les", "they"],
] as const;

/**
 * Returns all forms of a verb with their English, the infinitive first: "iba" is "I was going / he/she/it was going". A
 * verb with several meanings has all its forms once for each.
 */
export function formsOfVerb(verb: VerbWithEnglish): TranslationPair[] {
  // The warning is looked up in the full English, because formsWithoutHints drops whatever stands
  // in parentheses.
  const warning = vulgarityWarningIn(verb.english);
  const forms = formsWithoutHints(verb);
  return warning ? forms.map(([form, english]) => [form, withWarning(english, warning)]) : forms;
}

/**
 * Splits only at slashes with spaces, so "he/she/it" stays whole. With the warning "rude",
 * "he/she/it spits / you spit (formal)" becomes "he/she/it spits (rude) / you spit (formal,
 * rude)".
 */
const withWarning = (english: string, warning: string) =>
  english
    .split(" / ")
    .map((meaning) =>
      meaning.endsWith(")") ? `${meaning.slice(0, -1)}, ${warning})` : `${meaning} (${warning})`,
    )
    .join(" / ");

function formsWithoutHints(verb: VerbWithEnglish): TranslationPair[] {
  const infinitive = verb.infinitive.toLowerCase();
  // "talk / to speak" gives "talk" and "speak". Notes in parentheses go before the split, so a
  // slash inside one makes no extra meaning.
  const [first = "", ...others] = verb.english.replace(/\s*\([^)]*\)/g, "").split(/\s*\/\s*(?:to )?/);
  const literal = literalEnglish[`${infinitive} ${first}`];
  if (literal)
    return withJoinedEnglish([
      [infinitive, `to ${first}`],
      ...gustarForms(infinitive, { ...verb, english: first }),
      ...conjugatedForms(conjugate(infinitive), { infinitive, english: literal }),
    ]);
  // Lists only the present and the imperfect of "soler", which has no other tenses.
  if (infinitive === "soler")
    return withJoinedEnglish([
      [infinitive, `to ${first}`],
      ...withSubjects(conjugate(infinitive).present, "usually"),
      ...withSubjects(conjugate(infinitive).imperfect, "used to"),
    ]);
  return [first, ...others].flatMap((english) => {
    const englishInfinitive = english === "should" ? english : `to ${english}`;
    // englishByTense goes with the first meaning only; the others are conjugated from their own
    // English.
    const meant: VerbWithEnglish = {
      infinitive,
      english,
      ...(english === first && verb.englishByTense && { englishByTense: verb.englishByTense }),
    };
    // For a verb without "se" the second pair equals the first, and the Set in withJoinedEnglish
    // drops it.
    return withJoinedEnglish([
      [infinitive, englishInfinitive],
      [infinitive.replace(/se$/, ""), englishInfinitive],
      ...conjugations(infinitive).flatMap((forms) => conjugatedForms(forms, meant)),
    ]);
  });
}

function withJoinedEnglish(forms: readonly TranslationPair[]): TranslationPair[] {
  // Map and Set keep insertion order, so the infinitive stays first and the meanings stand in the
  // order in which the callers list them.
  const meanings = new Map<string, Set<string>>();
  for (const [form, english] of forms) meanings.set(form, (meanings.get(form) ?? new Set()).add(english));
  return [...meanings].map(([form, english]) => [form, [...english].join(" / ")]);
}

const verbsWithoutImperative = new Set(
  `caber costar deber doler encantar existir faltar gustar haber importar llover merecer nacer necesitar nevar odiar
parecer poder querer saber sobrar tardar tener valer`.split(/\s/),
);

/**
 * Third persons give two pairs for one form: "solían" with "used to" becomes "they used to" and
 * "you used to (plural)".
 */
const withSubjects = (tense: VerbForms, phrase: string, isPast = false, before = ""): TranslationPair[] =>
  tense.flatMap((form, person) =>
    subjects[person]!.map(
      ([subject, like, after]): TranslationPair => [
        form,
        `${before}${subject} ${englishVerbForSubject(phrase, like, isPast)}${after}`,
      ],
    ),
  );

function conjugatedForms(forms: Conjugation, verb: VerbWithEnglish): TranslationPair[] {
  const { imperative, subjunctive, gerund, participle } = forms;
  const isAbility = /^(?:be able to|can)$/.test(verb.english);
  const order = verb.english === "should" ? "have to" : verb.english;
  const orders: TranslationPair[] = [
    [imperative.tú, `${order}!`],
    [imperative.usted, `${order}! (formal)`],
    [imperative.ustedes, `${order}! (plural)`],
    [imperative.nosotros, `let's ${order}`],
  ];
  // "can" has no -ing form or participle, so "be able to" replaces it; "should" has already become
  // "have to".
  const { ing, participle: done } = englishVerbForms(order.replace(/^can$/, "be able to"));
  // "I should" is first of all "debería", and then "debo".
  const tenses = verb.english === "should" ? [...spanishTableTenses].reverse() : spanishTableTenses;
  // The order of these entries decides the order of the joined meanings. For "should" the tenses
  // are reversed on a copy, which leaves the shared list as it is.
  return [
    ...tenses.flatMap((tense) =>
      withSubjects(forms[tense], englishInTense(verb, tense), tense === "preterite"),
    ),
    ...(verbsWithoutImperative.has(verb.infinitive.replace(" que", "")) ? [] : orders),
    ...subjunctive.map(
      (form, person): TranslationPair => [
        form,
        `that ${subjects[person]![0]![0]} ${isAbility ? "can" : order}`,
      ],
    ),
    ...withSubjects(
      pastSubjunctive(forms),
      isAbility ? "could" : englishInTense(verb, "preterite"),
      true,
      "if ",
    ),
    [gerund, ing],
    ...agreeingForms(participle).map((form): TranslationPair => [form, done]),
  ];
}

const gustarForms = (infinitive: string, verb: VerbWithEnglish): TranslationPair[] =>
  spanishTableTenses.flatMap((tense) => {
    // Takes the third persons, singular and plural: "gusta" for one liked thing, "gustan" for
    // several.
    const [, , pleases, , please] = conjugate(infinitive)[tense];
    return peopleWhoLike.flatMap(([pronoun, subject]) => {
      const likes = englishVerbForSubject(englishInTense(verb, tense), subject, tense === "preterite");
      const english = `${subject === "he" ? "he/she" : subject} ${likes}`;
      return [pleases, please].map((form): TranslationPair => [`${pronoun} ${form}`, english]);
    });
  });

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

/** Returns the past subjunctive. It is made from the preterite: "tuvieron" gives "tuviera" and "tuviéramos". */
export function pastSubjunctive({ preterite }: Conjugation): VerbForms {
  // Cuts "se despertaron" into "se " and "desperta", which gives "me despertara" and "nos
  // despertáramos"; text after the verb is put back. The third person plural must have "ron" after
  // a stem, or the destructuring throws.
  const [, pronoun, stem = "", after = ""] = /^(se )?(\S+)ron(.*)$/.exec(preterite[4])!;
  const stressed = stem.replace(/a$/, "á").replace(/e$/, "é");
  const forms = [`${stem}ra`, `${stem}ras`, `${stem}ra`, `${stressed}ramos`, `${stem}ran`];
  return forms.map(
    (form, person) => `${pronoun ? `${reflexivePronouns[person]} ` : ""}${form}${after}`,
  ) as unknown as VerbForms;
}

function agreeingForms(participle: string): string[] {
  // "descrito" gives "descrita", "descritos" and "descritas". Words after the participle stay at
  // the end, unchanged.
  const [, masculine = "", after = ""] = /^(\S+)(.*)$/.exec(participle)!;
  const feminine = masculine.replace(/o$/, "a");
  return [masculine, feminine, pluralOfWord(masculine), pluralOfWord(feminine)].map((form) => form + after);
}
