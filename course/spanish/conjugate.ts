// "Usted" has the form of "él", and "ustedes" the form of "ellos".

import { type IrregularForms, irregularFormsOf } from "./irregular-verbs.ts";

/**
 * The position stands for the person: the ending lists, `reflexivePronouns` and the checks for
 * `nosotros` or `él` rely on this order. There is no form for "vosotros".
 */
export type VerbForms = readonly [yo: string, tú: string, él: string, nosotros: string, ellos: string];

export type VerbFormIndex = 0 | 1 | 2 | 3 | 4;

export interface Conjugation {
  present: VerbForms;
  preterite: VerbForms;
  imperfect: VerbForms;
  future: VerbForms;
  conditional: VerbForms;
  subjunctive: VerbForms;
  /**
   * "No tú" holds the verb without the "no", as in "toques". In a reflexive verb it starts with
   * "te".
   */
  imperative: { tú: string; "no tú": string; usted: string; nosotros: string; ustedes: string };
  gerund: string;
  participle: string;
}

export type SpanishVerbClass = "ar" | "er" | "ir";

const subjunctiveEndingsInA = "a as a amos an";
/**
 * Endings stand in the order of `VerbForms`. The future and the conditional aren't here because
 * they go on the whole infinitive, with the same endings for all three classes.
 */
const endings = {
  present: { ar: "o as a amos an", er: "o es e emos en", ir: "o es e imos en" },
  preterite: { ar: "é aste ó amos aron", er: "í iste ió imos ieron", ir: "í iste ió imos ieron" },
  imperfect: { ar: "aba abas aba ábamos aban", er: "ía ías ía íamos ían", ir: "ía ías ía íamos ían" },
  subjunctive: { ar: "e es e emos en", er: subjunctiveEndingsInA, ir: subjunctiveEndingsInA },
  gerund: { ar: "ando", er: "iendo", ir: "iendo" },
  participle: { ar: "ado", er: "ido", ir: "ido" },
};
const futureEndings = "é ás á emos án";
const conditionalEndings = "ía ías ía íamos ían";
const [yo, , él, nosotros, ellos] = [0, 1, 2, 3, 4];

export const reflexivePronouns = ["me", "te", "se", "nos", "se"] as const;

/** Returns all forms of a verb. It may be reflexive ("caerse"), and have words after it ("darse cuenta de"). */
export function conjugate(infinitive: string): Conjugation {
  const small = infinitive.toLowerCase();
  // The lazy `\S+?` leaves a final "se" to the pronoun: "darse cuenta de" splits into "dar", "se"
  // and " cuenta de", which keeps its space for joining. An empty infinitive doesn't match, and
  // the destructuring throws.
  const [, verb, pronoun, after] = /^(\S+?)(se)?( .+)?$/.exec(small)!;
  const plain = conjugateVerb(verb!);
  const forms = pronoun ? reflexiveForms(plain) : plain;
  // Words after the verb come last, behind attached pronouns too: "dándose cuenta de".
  return after ? mapForms(forms, (form) => form + after) : forms;
}

function conjugateVerb(infinitive: string): Conjugation {
  const irregular = irregularFormsOf(infinitive);
  const verbClass = infinitive.slice(-2).replace("í", "i") as SpanishVerbClass;
  // A verb has up to three stems. Those of "dormir" are "dorm" ("dormimos"), "duerm" where the stem is stressed
  // ("duermo"), and "durm" ("durmió").
  const stem = infinitive.slice(0, -2);
  const stressedStem = withStemChange(stem, irregular.change);
  const thirdStem = verbClass === "ir" ? withSecondStemChange(stem, irregular.change) : stem;

  const inTense = (tense: keyof typeof endings, stemOf: (person: number) => string) =>
    endings[tense][verbClass]
      .split(" ")
      .map((ending, person) => joinStemAndEnding(stemOf(person), ending, verbClass));

  const present =
    irregular.present?.split(" ") ??
    inTense("present", (person) => (person === nosotros ? stem : stressedStem));
  // This must come before the subjunctive is derived, which cuts the last letter off this form:
  // "conozco" gives "conozc" and then "conozca".
  if (irregular.yo) present[yo] = irregular.yo;
  // An irregular form for "yo" also gives the subjunctive: "tengo", "tenga".
  const derivedSubjunctive =
    irregular.yo || irregular.present
      ? withEndings(present[yo]!.slice(0, -1), subjunctiveEndingsInA)
      : inTense("subjunctive", (person) => (person === nosotros ? thirdStem : stressedStem));
  const subjunctive = irregular.subjunctive?.split(" ") ?? derivedSubjunctive;
  const preterite = irregular.preterite
    ? irregularPreterite(irregular.preterite)
    : inTense("preterite", (person) => (person === él || person === ellos ? thirdStem : stem));
  // The ending brings its own accent, so that of the infinitive has to go: "oír" gives "oir" and
  // then "oiré".
  const futureStem = irregular.future ?? infinitive.replace("í", "i");

  return {
    present: asForms(present),
    preterite: asForms(preterite),
    imperfect: asForms(irregular.imperfect?.split(" ") ?? inTense("imperfect", () => stem)),
    future: asForms(withEndings(futureStem, futureEndings)),
    conditional: asForms(withEndings(futureStem, conditionalEndings)),
    subjunctive: asForms(subjunctive),
    imperative: {
      tú: irregular.command ?? present[él]!,
      "no tú": subjunctive[1]!,
      usted: subjunctive[él]!,
      nosotros: irregular.letUs ?? subjunctive[nosotros]!,
      ustedes: subjunctive[ellos]!,
    },
    gerund: irregular.gerund ?? inTense("gerund", () => thirdStem)[0]!,
    participle: irregular.participle ?? inTense("participle", () => stem)[0]!,
  };
}

/**
 * Returns the forms of an irregular preterite. `given` has all five forms, or a stem: "tuv" gives "tuve". After a "j"
 * the last ending has no "i": "dijeron".
 */
const irregularPreterite = (given: string) =>
  given.includes(" ")
    ? given.split(" ")
    : withEndings(given, `e iste o imos ${given.endsWith("j") ? "eron" : "ieron"}`);

const withEndings = (base: string, list: string) => list.split(" ").map((ending) => base + ending);

/**
 * Changes the last match, the vowel nearest to the ending: with "e>ie", "empez" becomes "empiez",
 * not "iempez". The stem must contain the letters before the ">".
 */
function withStemChange(stem: string, change: IrregularForms["change"]): string {
  if (!change) return stem;
  const [from, to] = change.split(">") as [string, string];
  const index = stem.lastIndexOf(from);
  return stem.slice(0, index) + to + stem.slice(index + from.length);
}

/**
 * Returns the stem with the vowel change that only some forms of -ir verbs have: "durmió" has a "u", but "duerme" has
 * "ue".
 */
function withSecondStemChange(stem: string, change: IrregularForms["change"]): string {
  if (change === "o>ue") return withStemChange(stem, "o>u");
  return change === "e>ie" || change === "e>i" ? withStemChange(stem, "e>i") : stem;
}

/** Changes the last letters of the stem where they would sound different before this ending: "busqué" from "buscar". */
function joinStemAndEnding(stem: string, ending: string, verbClass: SpanishVerbClass): string {
  const isSoft = /^[eiéí]/.test(ending);
  if (verbClass === "ar") {
    if (!isSoft) return stem + ending;
    // `gu?` takes "gu" as a whole, so "averigu" ends in "gü" while "lleg" ends in "gu".
    return stem.replace(/(?:c|gu?|z)$/, (last) => ({ c: "qu", g: "gu", gu: "gü", z: "c" })[last]!) + ending;
  }
  // "Inclu" and "o" give "incluyo"; with "ió" the "y" replaces the "i", as in "incluyó". The "u"
  // of "gu" and "qu" doesn't count, so "segu" takes no "y".
  const endsInU = /[^gq]u$/.test(stem);
  if (endsInU && /^(?:[aeoáéó]|i[eó])/.test(ending)) return `${stem}y${ending.replace(/^i(?=[eó])/, "")}`;
  // After these vowels an "i" turns into "y" before "e" or "ó", as in "cayó". Elsewhere it takes
  // an accent, as in "caíste".
  if (/[aeo]$/.test(stem)) {
    if (/^i[eó]/.test(ending)) return `${stem}y${ending.slice(1)}`;
    return stem + ending.replace(/^i/, "í");
  }
  if (isSoft) return stem + ending;
  // "G" hides the result of the first step from the second: "sigu" becomes "siG" and then "sig",
  // where a plain "g" would turn into "j" as in "elijo". The last step for "c" excludes "z" so
  // that "conozc" keeps its "c", while "venc" becomes "venz".
  return (
    stem
      .replace(/gu$/, "G")
      .replace(/g$/, "j")
      .replace(/([aeiou])c$/, "$1zc")
      .replace(/([^aeiouz])c$/, "$1z")
      .replace("G", "g") + ending
  );
}

function reflexiveForms(forms: Conjugation): Conjugation {
  const placed = (tense: VerbForms) =>
    asForms(tense.map((form, person) => `${reflexivePronouns[person]} ${form}`));
  // The order for "nosotros" loses its final "s" before "nos": "quedemos" gives "quedémonos". The
  // participle takes no pronoun.
  const { imperative } = forms;
  return {
    present: placed(forms.present),
    preterite: placed(forms.preterite),
    imperfect: placed(forms.imperfect),
    future: placed(forms.future),
    conditional: placed(forms.conditional),
    subjunctive: placed(forms.subjunctive),
    imperative: {
      tú: withAttachedPronoun(imperative.tú, "te"),
      "no tú": `te ${imperative["no tú"]}`,
      usted: withAttachedPronoun(imperative.usted, "se"),
      nosotros: withAttachedPronoun(imperative.nosotros.slice(0, -1), "nos"),
      ustedes: withAttachedPronoun(imperative.ustedes, "se"),
    },
    gerund: withAttachedPronoun(forms.gerund, "se"),
    participle: forms.participle,
  };
}

const accented: Record<string, string> = { a: "á", e: "é", i: "í", o: "ó", u: "ú" };

/** Attaches pronouns. An accent keeps the stress in its place: "quede" becomes "quédese", and "dar" "dármelo". */
export function withAttachedPronoun(form: string, pronouns: string): string {
  // Each match is one syllable. An "a", "e" or "o" takes a neighbouring "i" or "u" along, so "cae"
  // has two syllables and "tie" has one. Group 1 is the strong vowel, and group 2 the last weak
  // one where there is no strong one.
  const syllables = [...form.matchAll(/[iu]?([aeo])[iu]?|[iu]*([iu])/g)];
  // Forms of one syllable, and those that end in a consonant other than "n" or "s", have the
  // stress at the end: "dar".
  const endsStressed = syllables.length < 2 || /[^aeions]$/.test(form);
  const stressed = syllables.at(endsStressed ? -1 : -2);
  // A single pronoun after a stressed end needs no accent: "dar" gives "darme", but two pronouns
  // give "dármelo".
  const areFew = endsStressed && /^(?:[mts]e|nos|l[aeo]s?)$/.test(pronouns);
  if (!stressed || areFew || /[áéíóú]/.test(form)) return form + pronouns;
  const vowel = (stressed[1] ?? stressed[2])!;
  // The vowel may not be the first letter of its match: in "vistiendo" the stressed match is "ie",
  // and the accent goes on its second letter, "vistiéndose".
  const index = stressed.index + stressed[0].lastIndexOf(vowel);
  return form.slice(0, index) + accented[vowel] + form.slice(index + 1) + pronouns;
}

function mapForms(forms: Conjugation, change: (form: string) => string): Conjugation {
  const changeAll = (value: Conjugation[keyof Conjugation]) => {
    if (typeof value === "string") return change(value);
    if (Array.isArray(value)) return value.map(change);
    return Object.fromEntries(Object.entries(value).map(([person, form]) => [person, change(form)]));
  };
  return Object.fromEntries(
    Object.entries(forms).map(([name, value]) => [name, changeAll(value)]),
  ) as unknown as Conjugation;
}

/**
 * The cast doesn't check the length, so callers must pass five forms, one for each person.
 */
const asForms = (forms: readonly string[]) => forms as unknown as VerbForms;
