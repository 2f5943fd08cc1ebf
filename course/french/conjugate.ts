// All lists of forms are in the order je, tu, il, nous, vous, ils.

import type { ConjugationRules, TranslatedTense } from "../verb/conjugation-rules-of-translated-courses.ts";
import { type IrregularForms, irregularFormsOf } from "./irregular-verbs.ts";

type Simple = "present" | "imperfect" | "future" | "conditional" | "subjunctive";

const endings = {
  er: "e es e ons ez ent",
  ir: "is is it issons issez issent",
  re: "s s  ons ez ent",
  imperfect: "ais ais ait ions iez aient",
  future: "ai as a ons ez ont",
  subjunctive: "e es e ions iez ent",
};
const withEndings = (stem: string, list: string) =>
  list.split(" ").map((ending) => joinStemAndEnding(stem, ending));

/**
 * Joins stem and ending. Before "a" and "o" the stem gets "ge" or "ç", so that it keeps its sound: "nous mangeons",
 * "nous commençons".
 */
const joinStemAndEnding = (stem: string, ending: string) =>
  (/^[aoâ]/.test(ending) ? stem.replace(/g$/, "ge").replace(/c$/, "ç") : stem) + ending;

/** Returns the stem of an -er verb when its last syllable is stressed: "achèt", "appell", "préfèr". */
function stressedStem(stem: string): string {
  if (/(?:pel|jet)$/.test(stem)) return stem + stem.at(-1);
  return stem.replace(/[eé]([^aeiouyé]{1,2})$/, (whole, after: string) =>
    /^(?:[bcdfglmnprstv]|gn|ch|br|cr|gl|gr|tr|vr)$/.test(after) ? `è${after}` : whole,
  );
}

const startsWithVowelSound = /^(?:[aeiouyéèêàâîôœ]|h(?!aï|url|eurt|ach))/i;
const elide = (word: string, next: string) =>
  startsWithVowelSound.test(next) ? `${word.slice(0, -1)}'${next}` : `${word} ${next}`;

function simpleForms(verb: string, tense: Simple, irregular: IrregularForms): string[] {
  const verbClass = verb.slice(-2) as "er" | "ir" | "re";
  const stem = verb.slice(0, -2);
  const present = irregular.present?.split(" ") ?? withEndings(stem, endings[verbClass]);
  if (verbClass === "er" && !irregular.present) {
    const strong = /[aou]y$/.test(stem) ? stem.replace(/y$/, "i") : stressedStem(stem);
    for (const person of [0, 1, 2, 5]) present[person] = strong + endings.er.split(" ")[person];
  }
  const we = present[3]!.replace(/(?:e(?=ons$))?ons$/, "").replace(/ç$/, "c");
  if (tense === "present") return present;
  if (tense === "imperfect") return withEndings(irregular.imperfectStem ?? we, endings.imperfect);
  if (tense === "subjunctive") {
    if (irregular.subjunctive?.includes(" ")) return irregular.subjunctive.split(" ");
    const they = irregular.subjunctive ?? present[5]!.replace(/ent$/, "");
    const forms = withEndings(they, endings.subjunctive);
    if (!irregular.subjunctive || irregular.isSubjunctiveMixed)
      for (const person of [3, 4]) forms[person] = we + endings.subjunctive.split(" ")[person];
    return forms;
  }
  // Verbs in -er have the stressed stem in the future: "j'achèterai". Those like "préférer" don't: "je préférerai".
  const regular =
    verbClass === "er" && !/é[^aeiouy]+er$/.test(verb) ? `${present[0]}r` : verb.replace(/e$/, "");
  const future = irregular.futureStem ?? regular;
  return withEndings(future, tense === "future" ? endings.future : endings.imperfect);
}

function participleOf(verb: string): string {
  const regular = verb.replace(/er$/, "é").replace(/ir$/, "i").replace(/re$/, "u");
  return irregularFormsOf(verb).participle ?? regular;
}

const usesEtre = new Set(
  "aller arriver descendre devenir entrer monter mourir naître partir rentrer rester retourner revenir sortir tomber venir".split(
    " ",
  ),
);

const subjects = ["je", "tu", "il", "nous", "vous", "ils"];
const reflexivePronouns = ["me", "te", "se", "nous", "vous", "se"];
const compound: Partial<Record<TranslatedTense, Simple>> = {
  past: "present",
  "past perfect": "imperfect",
  "future perfect": "future",
  "conditional perfect": "conditional",
};

/**
 * Splits an infinitive such as "se coucher" or "avoir besoin" into verb, reflexive pronoun and following
 * words.
 */
function parseInfinitive(infinitive: string) {
  const [, pronoun, verb = "", after = ""] = /^(\(?se\)? |\(?s'\)?)?(\S+)(.*)$/.exec(
    infinitive.toLowerCase(),
  )!;
  return { isReflexive: pronoun !== undefined, verb, after };
}

function formsIn(infinitive: string, tense: TranslatedTense): string[] {
  const { isReflexive, verb, after } = parseInfinitive(infinitive);
  if (tense === "imperative") return imperativeForms(verb, after, isReflexive);
  const phrases = verbPhrases(verb, tense, isReflexive).map((phrase) => phrase + after);
  const said = phrases.map((phrase, person) => {
    const withPronoun = isReflexive
      ? withReflexivePronoun(phrase, reflexivePronouns[person]!, tense)
      : phrase;
    const subject = subjects[person]!;
    const whole = subject === "je" ? elide(subject, withPronoun) : `${subject} ${withPronoun}`;
    return tense === "subjunctive" ? elide("que", whole) : whole;
  });
  return irregularFormsOf(verb).hasOnlyThirdPerson ? [said[2]!, said[5]!] : said;
}

/**
 * Puts the reflexive pronoun before the verb: "me lève". In the immediate future it stands after the auxiliary: "vais
 * me lever".
 */
function withReflexivePronoun(phrase: string, pronoun: string, tense: TranslatedTense): string {
  const [, before = "", next = ""] = (tense === "immediate future" ? /^(\S+ )(.+)$/ : /^()(.+)$/).exec(
    phrase,
  )!;
  return before + (pronoun.endsWith("e") ? elide(pronoun, next) : `${pronoun} ${next}`);
}

function verbPhrases(
  verb: string,
  tense: Exclude<TranslatedTense, "imperative">,
  isReflexive: boolean,
): string[] {
  const auxiliaryIn = compound[tense];
  if (auxiliaryIn) {
    const takesEtre = isReflexive || usesEtre.has(verb);
    const auxiliary = takesEtre ? "être" : "avoir";
    const participle = participleOf(verb);
    return simpleForms(auxiliary, auxiliaryIn, irregularFormsOf(auxiliary)).map((form, person) => {
      return `${form} ${takesEtre ? withFeminineEnding(participle, person > 2, verb) : participle}`;
    });
  }
  if (tense === "immediate future")
    return simpleForms("aller", "present", irregularFormsOf("aller")).map((form) => `${form} ${verb}`);
  return simpleForms(verb, tense as Simple, irregularFormsOf(verb));
}

/**
 * Adds the feminine ending in parentheses: "arrivé(e)", "assis(es)". "Aller" gets none, because tables show only its
 * masculine forms.
 */
function withFeminineEnding(participle: string, isPlural: boolean, verb: string): string {
  if (verb === "aller") return participle + (isPlural ? "s" : "");
  if (!isPlural) return `${participle}(e)`;
  return participle + (participle.endsWith("s") ? "(es)" : "(e)s");
}

/** Returns the forms for tu, nous and vous: "mange", "mangeons", "mangez". */
function imperativeForms(verb: string, after: string, isReflexive: boolean): string[] {
  const irregular = irregularFormsOf(verb);
  const present =
    irregular.imperatives?.split(" ") ??
    [1, 3, 4].map((person) => simpleForms(verb, "present", irregular)[person]!);
  if (!irregular.imperatives && /(?:es|vas)$/.test(present[0]!)) present[0] = present[0]!.slice(0, -1);
  return present.map((form, index) => form + (isReflexive ? ["-toi", "-nous", "-vous"][index] : "") + after);
}

export const conjugationRules: ConjugationRules = {
  persons: ["I", "you", "he", "we", "you", "they"],
  formsIn,
  imperativeEnglish: ["", "let's", ""],
};
