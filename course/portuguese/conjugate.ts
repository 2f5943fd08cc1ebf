// Portuguese as in Brazil: "você" has the form of "ele", and "vocês" that of "eles".

import type { ConjugationRules, TranslatedTense } from "../verb/conjugation-rules-of-translated-courses.ts";
import { firstPersonVowelChanges, irregularFormsOf, verbsChangingUToO } from "./irregular-verbs.ts";

type Simple = "present" | "past" | "imperfect" | "future" | "conditional" | "subjunctive";
type PortugueseVerbClass = "ar" | "er" | "ir";

const subjunctiveEndingsInA = "a as a amos am";
/**
 * Five forms for each tense, in the order eu, tu, você or ele, nós, vocês or eles. The functions
 * below pick forms by this position.
 */
const endings: Record<Exclude<Simple, "future" | "conditional">, Record<PortugueseVerbClass, string>> = {
  present: { ar: "o as a amos am", er: "o es e emos em", ir: "o es e imos em" },
  past: { ar: "ei aste ou amos aram", er: "i este eu emos eram", ir: "i iste iu imos iram" },
  imperfect: { ar: "ava avas ava ávamos avam", er: "ia ias ia íamos iam", ir: "ia ias ia íamos iam" },
  subjunctive: { ar: "e es e emos em", er: subjunctiveEndingsInA, ir: subjunctiveEndingsInA },
};
/**
 * Added to the whole infinitive or an irregular `futureStem`, not to the stem: "falar" gives
 * "falarei".
 */
const futureEndings = "ei ás á emos ão";
const conditionalEndings = "ia ias ia íamos iam";

/**
 * Joins stem and ending. The last letters of the stem change where they would sound different: "busquei" from "buscar",
 * "conheço" from "conhecer".
 */
function joinStemAndEnding(stem: string, ending: string, verbClass: PortugueseVerbClass): string {
  if (verbClass === "ar") {
    // Only before "e" would the last consonant sound different: "começar" has "começo" but
    // "comecei".
    if (!/^[eé]/.test(ending)) return stem + ending;
    return stem.replace(/(?:c|g|ç)$/, (last) => ({ c: "qu", g: "gu", ç: "c" })[last]!) + ending;
  }
  // The reverse for verbs in -er and -ir: "dirigir" gives "dirijo", and "gu" loses its "u" before
  // "o" or "a".
  if (/^[aoáó]/.test(ending))
    return stem.replace(/(?:gu|c|g)$/, (last) => ({ gu: "g", c: "ç", g: "j" })[last]!) + ending;
  // After a vowel, the "i" of the ending needs an accent: "saí", "incluímos".
  if (/[aeou]$/.test(stem) && !/[gq]u$/.test(stem) && /^i(?!u)/.test(ending))
    return `${stem}í${ending.slice(1)}`;
  return stem + ending;
}

/**
 * Finds the change, written like "e>i", whose list contains the verb; undefined if the vowel
 * stays.
 */
const vowelChangeOf = (verb: string) =>
  Object.entries(firstPersonVowelChanges).find(([, verbs]) => verbs.split(" ").includes(verb))?.[0];

function present(verb: string): string[] {
  const irregular = irregularFormsOf(verb);
  const verbClass = verb.slice(-2) as PortugueseVerbClass;
  const stem = verb.slice(0, -2);
  const forms =
    irregular.present?.split(" ") ??
    endings.present[verbClass].split(" ").map((ending) => joinStemAndEnding(stem, ending, verbClass));
  // A full irregular present is final: none of the changes below apply to it, not even
  // `presentOfEu`.
  if (irregular.present) return forms;
  const [from, to] = vowelChangeOf(verb)?.split(">") ?? [];
  // With "e>i", "seguir" first becomes "sigu" and then, joined to the "o", "sigo".
  if (from) forms[0] = joinStemAndEnding(replaceLastVowel(stem, from, to!), "o", verbClass);
  if (verbsChangingUToO.split(" ").includes(verb))
    for (const person of [1, 2, 4])
      forms[person] = replaceLastVowel(stem, "u", "o") + forms[person]!.slice(stem.length);
  // Verbs in -ear add an "i" when the stem is stressed: "passeio", but "passeamos".
  if (/ear$/.test(verb))
    for (const person of [0, 1, 2, 4]) forms[person] = forms[person]!.replace(stem, `${stem}i`);
  // Verbs in -uir have an "i" in the ending: "incluis", "inclui".
  if (/[^gq]uir$/.test(verb)) forms.splice(1, 2, `${stem}is`, `${stem}i`);
  // Comes last so that it wins over the computed form. The subjunctive is built on it too.
  if (irregular.presentOfEu) forms[0] = irregular.presentOfEu;
  return forms;
}

/**
 * Leaves out the "u" of a final "gu" or "qu" when it looks for the vowel, because that one belongs
 * to the consonant. The vowel must occur in the stem.
 */
function replaceLastVowel(stem: string, from: string, to: string): string {
  const place = stem.replace(/[gq]u$/, "").lastIndexOf(from);
  return stem.slice(0, place) + to + stem.slice(place + 1);
}

function simpleForms(verb: string, tense: Simple): string[] {
  const irregular = irregularFormsOf(verb);
  // Verbs like "pôr" take the endings of -er here. `present` doesn't do this, so such a verb needs
  // a full irregular present.
  const verbClass = verb.slice(-2).replace("ôr", "er") as PortugueseVerbClass;
  const stem = verb.slice(0, -2);
  const regular = (of: keyof typeof endings) =>
    endings[of][verbClass].split(" ").map((ending) => joinStemAndEnding(stem, ending, verbClass));
  if (tense === "present") return present(verb);
  if (tense === "past") return irregular.preterite?.split(" ") ?? regular("past");
  if (tense === "imperfect") return irregular.imperfect?.split(" ") ?? regular("imperfect");
  if (tense === "subjunctive") {
    if (irregular.subjunctive) return irregular.subjunctive.split(" ");
    // The form for nós, at place 3, has no added "i": "passeie", but "passeemos".
    if (/ear$/.test(verb))
      return [..."e es e emos em".split(" ")].map(
        (ending, person) => `${stem}${person === 3 ? "" : "i"}${ending}`,
      );
    if (verbClass === "ar") return regular("subjunctive");
    // Verbs in -er and -ir take the stem from the form for "eu", with its changes: "conheço" gives
    // "conheça".
    return subjunctiveEndingsInA.split(" ").map((ending) => present(verb)[0]!.slice(0, -1) + ending);
  }
  return (tense === "future" ? futureEndings : conditionalEndings)
    .split(" ")
    .map((ending) => (irregular.futureStem ?? verb) + ending);
}

/**
 * Verbs in -er and -ir share "ido", joined by the rules above so that "sair" gets its accent:
 * "saído".
 */
function participleOf(verb: string): string {
  const regular = verb.endsWith("ar")
    ? `${verb.slice(0, -1)}do`
    : joinStemAndEnding(verb.slice(0, -2), "ido", "ir");
  return irregularFormsOf(verb).participle ?? regular;
}

/**
 * Drops the final "r" and, for "pôr", the accent: "pondo".
 */
const gerundOf = (verb: string) => `${verb.replace("ô", "o").slice(0, -1)}ndo`;

/**
 * Parallel to `reflexivePronouns` and `formIndexOfPerson`: a place stands for the same person in
 * all three.
 */
const subjects = ["eu", "tu", "você", "ele", "nós", "vocês", "eles"];
const reflexivePronouns = ["me", "te", "se", "se", "nos", "se", "se"];
/** Conjugation tables have seven persons, verbs only five forms. "Você" and "ele" share a form. */
const formIndexOfPerson = [0, 1, 2, 2, 3, 4, 4];

/**
 * Splits an infinitive such as "vestir-se" or "ir embora" into verb, reflexive pronoun and following words.
 */
function parseInfinitive(infinitive: string) {
  // `after` keeps its leading space, " embora", so it can be appended to a form as it is.
  const [, verb = "", pronoun, after = ""] = /^([^\s-]+)(-se)?(.*)$/.exec(infinitive.toLowerCase())!;
  return { isReflexive: pronoun !== undefined, verb, after };
}

/**
 * Returns seven phrases with their subjects, five for the imperative, or two without subjects for
 * verbs that have only the third person.
 */
function formsIn(infinitive: string, tense: TranslatedTense): string[] {
  const { isReflexive, verb, after } = parseInfinitive(infinitive);
  if (tense === "imperative") return imperativeForms(verb, after, isReflexive);
  const forms = verbPhrases(verb, tense);
  const that = tense === "subjunctive" ? "que " : "";
  if (irregularFormsOf(verb).hasOnlyThirdPerson) return [that + forms[2], that + forms[4]];
  return subjects.map((subject, person) => {
    const pronoun = isReflexive ? `${reflexivePronouns[person]} ` : "";
    const form = forms[formIndexOfPerson[person]!]!;
    // A reflexive pronoun stands between auxiliary and verb: "vou me vestir".
    const isBetween = tense === "present progressive" || tense === "immediate future";
    const said = isBetween ? form.replace(" ", ` ${pronoun}`) : pronoun + form;
    return `${that}${subject} ${said}${after}`;
  });
}

/**
 * Compound tenses are the present of an auxiliary and a fixed last word: "estou falando", "tenho
 * falado", "vou falar". The others are simple forms.
 */
function verbPhrases(verb: string, tense: Exclude<TranslatedTense, "imperative">): string[] {
  const after = (auxiliary: string, last: string) =>
    simpleForms(auxiliary, "present").map((form) => `${form} ${last}`);
  if (tense === "present progressive") return after("estar", gerundOf(verb));
  if (tense === "present perfect") return after("ter", participleOf(verb));
  if (tense === "immediate future") return after("ir", verb);
  return simpleForms(verb, tense as Simple);
}

/** Returns the form for tu, the negative form for tu, then the forms for você, nós and vocês. */
function imperativeForms(verb: string, after: string, isReflexive: boolean): string[] {
  const shall = simpleForms(verb, "subjunctive");
  // The order for tu is the present form of você: "fala". "Ser" is the exception.
  const you = verb === "ser" ? "sê" : present(verb)[2]!;
  const own = (pronoun: string) => (isReflexive ? `-${pronoun}` : "");
  // Before "-nos" the form for nós loses its "s": "deitemos" becomes "deitemo-nos".
  return [
    you + own("te"),
    `não ${isReflexive ? "te " : ""}${shall[1]}`,
    shall[2] + own("se"),
    (isReflexive ? shall[3]!.slice(0, -1) : shall[3]!) + own("nos"),
    shall[4] + own("se"),
  ].map((order) => order + after);
}

/**
 * The persons stand in the order of `subjects`, and the English openings in that of
 * `imperativeForms`: "don't" for the negative form, "let's" for nós.
 */
export const conjugationRules: ConjugationRules = {
  persons: ["I", "you", "you", "he", "we", "you", "they"],
  formsIn,
  imperativeEnglish: ["", "don't", "", "let's", ""],
};
