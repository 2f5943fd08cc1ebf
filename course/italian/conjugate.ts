// The formal "Lei" has the form of "lui", and "Loro" that of "loro".

import type { ConjugationRules, TranslatedTense } from "../verb/conjugation-rules-of-translated-courses.ts";
import { conjugatesWithoutIsc, irregularFormsOf, irregularParticipleOf } from "./irregular-verbs.ts";

type Simple = "present" | "imperfect" | "future" | "conditional" | "subjunctive";
type ItalianVerbClass = "are" | "ere" | "ire";

const present: Record<ItalianVerbClass, string> = {
  are: "o i a iamo ate ano",
  ere: "o i e iamo ete ono",
  ire: "o i e iamo ite ono",
};
const endings = {
  imperfect: "vo vi va vamo vate vano",
  future: "ò ai à emo ete anno",
  conditional: "ei esti ebbe emmo este ebbero",
};

/**
 * Joins stem and ending. Before "e" and "i", verbs in -are get an "h" or lose an "i", so that their stem keeps its
 * sound: "cerchi", "mangi".
 */
function joinStemAndEnding(stem: string, ending: string, verbClass: ItalianVerbClass): string {
  if (verbClass !== "are" || !/^[ie]/.test(ending)) return stem + ending;
  if (/[cg]$/.test(stem)) return `${stem}h${ending}`;
  if (/[cg]i$/.test(stem) || ending.startsWith("i")) return stem.replace(/i$/, "") + ending;
  return stem + ending;
}
const withEndings = (stem: string, list: string) => list.split(" ").map((ending) => stem + ending);

function simpleForms(verb: string, tense: Simple): string[] {
  const irregular = irregularFormsOf(verb);
  const stem = verb.slice(0, -3);
  const verbClass = verb.slice(-3) as ItalianVerbClass;
  const isLong = verbClass === "ire" && !irregular.present && !conjugatesWithoutIsc(verb);
  const now =
    irregular.present?.split(" ") ??
    present[verbClass]
      .split(" ")
      .map((ending, person) =>
        joinStemAndEnding(isLong && ![3, 4].includes(person) ? `${stem}isc` : stem, ending, verbClass),
      );
  if (tense === "present") return now;
  if (tense === "subjunctive") {
    const we = now[3]!;
    const regular =
      verbClass === "are" && !irregular.present
        ? joinStemAndEnding(stem, "i", verbClass)
        : `${now[0]!.slice(0, -1)}a`;
    const one = irregular.subjunctiveOfIo ?? regular;
    return [one, one, one, we, we.replace(/mo$/, "te"), `${one}no`];
  }
  if (tense === "imperfect") {
    if (verb === "essere") return "ero eri era eravamo eravate erano".split(" ");
    return withEndings(
      irregular.imperfectStem ? `${irregular.imperfectStem}e` : verb.slice(0, -2),
      endings.imperfect,
    );
  }
  const future =
    irregular.futureStem ??
    (verbClass === "are" ? joinStemAndEnding(stem, "er", verbClass) : verb.slice(0, -1));
  return withEndings(future, endings[tense]);
}

function participleOf(verb: string): string {
  const stem = verb.slice(0, -3);
  const regular = { are: "ato", ere: /[cg]$/.test(stem) ? "iuto" : "uto", ire: "ito" }[
    verb.slice(-3) as ItalianVerbClass
  ];
  return irregularFormsOf(verb).participle ?? irregularParticipleOf(verb) ?? stem + regular;
}

function gerundOf(verb: string): string {
  const { imperfectStem } = irregularFormsOf(verb);
  return verb.endsWith("are") && !imperfectStem
    ? `${verb.slice(0, -3)}ando`
    : `${imperfectStem ?? verb.slice(0, -3)}endo`;
}

const usesEssere = new Set(
  "andare arrivare cadere crescere diventare entrare essere morire nascere partire piacere restare rimanere ritornare salire scappare scendere sembrare stare tornare uscire venire dipendere mancare".split(
    " ",
  ),
);
const subjects = ["io", "tu", "Lei", "lui", "noi", "voi", "Loro", "loro"];
const reflexivePronouns = ["mi", "ti", "si", "si", "ci", "vi", "si", "si"];
/** Conjugation tables have eight persons, verbs only six forms. "Lei" and "lui" share a form. */
const formIndexOfPerson = [0, 1, 2, 2, 3, 4, 5, 5];
const compound: Partial<Record<TranslatedTense, Simple>> = {
  past: "present",
  // The same tense as "past", but tables show only its masculine forms: "io sono andato".
  "present perfect": "present",
  "past perfect": "imperfect",
  "future perfect": "future",
  "conditional perfect": "conditional",
};

/**
 * Splits an infinitive such as "vestirsi" or "avere bisogno" into verb, reflexive pronoun and following
 * words.
 */
function parseInfinitive(infinitive: string) {
  const [, verb = "", after = ""] = /^(\S+)(.*)$/.exec(infinitive.toLowerCase())!;
  const isReflexive = /rsi$/.test(verb);
  return { isReflexive, verb: isReflexive ? verb.replace(/si$/, "e") : verb, after };
}

function formsIn(infinitive: string, tense: TranslatedTense): string[] {
  const { isReflexive, verb, after: follows } = parseInfinitive(infinitive);
  // The lesson on "stare per" teaches it only in the present. Its tables of other tenses show "stare" alone.
  const after = follows === " per" && tense !== "present" ? "" : follows;
  if (tense === "imperative") return imperativeForms(verb, after, isReflexive);
  if (verb === "piacere") return piacereForms(tense);
  const forms = verbPhrases(verb, tense, isReflexive, after);
  const { hasOnlyThirdPerson } = irregularFormsOf(verb);
  const that = tense === "subjunctive" ? "che " : "";
  if (hasOnlyThirdPerson) return [that + forms[2], `${that}loro ${forms[5]}`];
  return subjects.map((subject, person) => {
    const pronoun = isReflexive ? `${reflexivePronouns[person]} ` : "";
    return `${that}${subject} ${pronoun}${forms[formIndexOfPerson[person]!]}${after}`;
  });
}

function verbPhrases(
  verb: string,
  tense: Exclude<TranslatedTense, "imperative">,
  isReflexive: boolean,
  after = "",
): string[] {
  if (tense === "present progressive")
    return simpleForms("stare", "present").map((form) => `${form} ${gerundOf(verb)}`);
  const auxiliaryIn = compound[tense];
  if (!auxiliaryIn) return simpleForms(verb, tense as Simple);
  const takesEssere = isReflexive || usesEssere.has(verb);
  const participle = participleOf(verb);
  return simpleForms(takesEssere ? "essere" : "avere", auxiliaryIn).map((form, person) => {
    if (!takesEssere) return `${form} ${participle}`;
    const said = `${form} ${person > 2 ? participle.replace(/o$/, "i") : participle}`;
    if (tense === "present perfect") return said;
    // Tables write feminine forms in two ways: "andato ata" in the past, "andato/a" in the other compound tenses.
    return (
      said +
      (tense === "past" ? feminineEnding(verb, participle, person > 2, after) : person > 2 ? "/e" : "/a")
    );
  });
}

/**
 * Returns the feminine ending that tables show after the masculine form: "ata" in "andato ata", or "/ta" if more words
 * follow, as in "andato/ta a letto".
 */
function feminineEnding(verb: string, participle: string, isPlural: boolean, after: string): string {
  const whole = participle.replace(/o$/, isPlural ? "e" : "a");
  if (verb === "essere") return ` ${whole}`;
  return after ? `/${whole.slice(-2)}` : ` ${/(?:[aiu]t|.)[ae]$/.exec(whole)![0]}`;
}

/** Returns the form for tu, the negative form for tu, then the forms for noi and voi. */
function imperativeForms(verb: string, after: string, isReflexive: boolean): string[] {
  const { imperativeOfTu, imperativeOfVoi } = irregularFormsOf(verb);
  const now = simpleForms(verb, "present");
  const you = imperativeOfTu ?? (verb.endsWith("are") ? now[2]! : now[1]!);
  const forms = [you, `non ${isReflexive ? verb.slice(0, -1) : verb}`, now[3]!, imperativeOfVoi ?? now[4]!];
  return forms.map((form, index) => form + (isReflexive ? ["ti", "ti", "ci", "vi"][index] : "") + after);
}

/** Returns the forms of "piacere". Its subject is the thing that somebody likes: "mi piace / piacciono". */
function piacereForms(tense: Exclude<TranslatedTense, "imperative">): string[] {
  const forms = verbPhrases("piacere", tense === "past" ? "present perfect" : tense, false);
  return ["mi", "ti", "le", "gli/le", "ci", "vi", "gli", "gli"].map(
    (one) => `${one} ${forms[2]} / ${forms[5]}`,
  );
}

export const conjugationRules: ConjugationRules = {
  persons: ["I", "you", "you", "he", "we", "you", "you", "they"],
  formsIn,
  imperativeEnglish: ["", "don't", "let's", ""],
};
