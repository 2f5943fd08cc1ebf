import { type EnglishSubject, englishVerbForSubject } from "../../course/english/conjugate.ts";
import { firstPersonEnglish, firstVerbMeaning } from "../../course/english/verb-phrase.ts";
import type { BilingualText } from "../../course/lesson-content.ts";
import { conjugate, type VerbForms } from "../../course/spanish/conjugate.ts";
import { unmarkedStarts } from "../../course/verb/express-verb-lessons.ts";
import {
  formsInTense,
  isGustarVerb,
  type SubjectPronoun,
  subjectShownWithVerb,
} from "../../course/verb/lesson-outlines.ts";
import type { SpanishTense } from "../../course/verb/spanish-tenses.ts";
import type { TaughtVerb } from "../../course/verb/taught-verb.ts";

export interface VerbTable {
  rows: BilingualText[];
  matchExerciseForms: string[];
}

/** The rows of a conjugation table. `form` is an index in `VerbForms`: "usted" and "él/ella" share a form. */
export const tablePersons = [
  { label: "yo", subject: "I", form: 0, english: "I" },
  { label: "tú", subject: "you", form: 1, english: "you", register: "informal" },
  { label: "usted", subject: "you", form: 2, english: "you", register: "formal" },
  { label: "él/ella", subject: "he/she", form: 2, english: "he" },
  { label: "nosotros", subject: "we", form: 3, english: "we" },
  { label: "ustedes", subject: "you", form: 4, english: "you", register: "plural" },
  { label: "ellos/ellas", subject: "they", form: 4, english: "they" },
] as const;

/** Returns the verb forms that the match exercise asks. The last one comes twice, for "ustedes" and for "ellos". */
const matchExerciseFormsOf = (forms: VerbForms) => [...forms, forms[4]];

const strong = (text: string) => (text ? `<strong>${text}</strong>` : "");

const auxiliariesAndVerb =
  /^((?:(?:me|te|se|le|nos|les|estoy|estás|está|estamos|están|he|has|ha|hemos|han) )*)(.+)$/;

/** Marks the ending, and letters that change within the stem: "enc[ue]ntr[o]". */
function markChanges(form: string, stems: string): string {
  const [, before = "", verb = ""] = auxiliariesAndVerb.exec(form)!;
  const unchangedStem = stems
    .split(" ")
    .filter((stem) => verb.startsWith(stem))
    .sort((one, other) => other.length - one.length)[0];
  return unchangedStem === undefined
    ? before + markChangedStem(verb, stems.split(" ")[0]!)
    : before + unchangedStem + strong(verb.slice(unchangedStem.length));
}

/** Marks "encuentro", whose stem is "encontr": "enc" is the same in both, "ue" is changed, "ntr" is the same again. */
function markChangedStem(verb: string, stem: string): string {
  // In "juego", the change begins with the "u" of "jugar", not only with the "e" after it.
  const change = [...stem].findIndex(
    (letter, index) => verb[index] !== letter || (letter === "u" && verb[index + 1] === "e"),
  );
  const same = verb.slice(0, change);
  for (let from = change + 1; from < stem.length; from++) {
    const sameAgain = stem.slice(from);
    const index = verb.indexOf(sameAgain, change + 1);
    if (index >= 0)
      return (
        same + strong(verb.slice(change, index)) + sameAgain + strong(verb.slice(index + sameAgain.length))
      );
  }
  return same + strong(verb.slice(change));
}

const infinitiveStem = (infinitive: string) =>
  infinitive
    .toLowerCase()
    .replace(/(se| que)$/, "")
    .slice(0, -2);

export const verbStemOf = ({ infinitive, stem }: TaughtVerb) => stem ?? infinitiveStem(infinitive);

export function singleVerbTable(verb: TaughtVerb, tense: Exclude<SpanishTense, "imperative">): VerbTable {
  const { infinitive } = verb;
  const stems = verb.marksChanges ? infinitiveStem(infinitive) : (verb.unmarkedStart ?? verbStemOf(verb));
  const forms = formsInTense(infinitive, tense);
  const mark = (form: string) =>
    isGustarVerb(infinitive) ? gustarRow(infinitive, tense, form) : markChanges(form, stems);
  const phrase = firstPersonEnglish(verb, tense);
  return {
    rows: tablePersons.map((person) => {
      const subject = person.subject.replace("he/she", "he/she/it");
      const said = englishVerbForSubject(phrase, person.english, tense === "preterite");
      return {
        foreign: `(${subjectShownWithVerb(infinitive, person.label)}) ${mark(forms[person.form])}`,
        english: `${subject} ${said}${"register" in person ? ` (${person.register})` : ""}`,
      };
    }),
    matchExerciseForms: matchExerciseFormsOf(forms),
  };
}

/**
 * Returns a table row of a verb like "gustar". It also shows the plural, for several things that somebody likes: "me
 * gust[a(n)]".
 */
function gustarRow(infinitive: string, tense: SpanishTense, form: string): string {
  const marked = markChanges(form, infinitiveStem(infinitive));
  if (tense !== "preterite") return marked.replace("</strong>", "(n)</strong>");
  const several = conjugate(infinitive).preterite[4];
  return `${marked} / ${markChanges(several, infinitiveStem(infinitive))}`;
}

const subjects: Record<SubjectPronoun, [subject: string, person: EnglishSubject]> = {
  Yo: ["I", "I"],
  Tú: ["You", "you"],
  Usted: ["You", "you"],
  Él: ["He", "he"],
  Ella: ["She", "he"],
  Nosotros: ["We", "we"],
  Nosotras: ["We", "we"],
  Ustedes: ["You", "you"],
  Ellos: ["They", "they"],
  Ellas: ["They", "they"],
};

export function englishFormWithSubject(
  verb: TaughtVerb,
  tense: SpanishTense,
  pronoun: SubjectPronoun,
): string {
  const [subject, person] = subjects[pronoun];
  return `${subject} ${englishVerbForSubject(firstPersonEnglish(verb, tense), person, tense === "preterite")}`;
}

/** Express lessons teach six verbs in one tense. Returns the table of one of the verbs. */
export function expressLessonTable(infinitive: string, english: string, tense: SpanishTense): VerbTable {
  if (tense === "imperative") return imperativeTable(infinitive, english);
  const forms = formsInTense(infinitive, tense);
  const isSubjunctive = tense === "subjunctive";
  const mark = (form: string) =>
    tense === "immediate future"
      ? form.replace(/\bv(\S+)/, (_, ending) => `v${strong(ending)}`)
      : markChanges(form, unmarkedStarts[infinitive] ?? infinitiveStem(infinitive));
  const phrase = isSubjunctive ? firstVerbMeaning(english) : firstPersonEnglish({ english }, tense);
  const registers: Record<string, string> = { usted: " (form.)", ustedes: " (plur.)" };
  const table: VerbTable = {
    rows: tablePersons.map(({ label, subject, form, english }) => {
      const foreign = `(${label}) ${mark(forms[form])}`;
      if (isSubjunctive) return { foreign: `que ${foreign}`, english: `that ${subject} ${phrase}` };
      const said = englishVerbForSubject(phrase, english, tense === "preterite");
      return { foreign, english: `${subject} ${said}${registers[label] ?? ""}` };
    }),
    matchExerciseForms: matchExerciseFormsOf(forms),
  };
  return infinitive === "Llover" ? weatherTable(table, phrase) : table;
}

const noForm: BilingualText = { foreign: "-", english: "-" };

/** Keeps only the forms for "it" and "they", because verbs like "llover" have no others. */
function weatherTable({ rows, matchExerciseForms }: VerbTable, phrase: string): VerbTable {
  const said: Record<number, string> = { 3: `that it ${phrase}`, 6: `that they ${phrase}` };
  return {
    rows: rows.map(({ foreign }, index) =>
      said[index] ? { foreign: foreign.replace(/\(.*?\) /, ""), english: said[index] } : noForm,
    ),
    matchExerciseForms: matchExerciseForms.map((form, index) => ([2, 5].includes(index) ? form : "-")),
  };
}

function imperativeTable(infinitive: string, english: string): VerbTable {
  const { imperative } = conjugate(infinitive);
  const stem = infinitiveStem(infinitive);
  const base = firstVerbMeaning(english);
  const mark = (form: string) => markChanges(form, stem);
  const { tú, usted, nosotros, ustedes } = imperative;
  return {
    rows: [
      noForm,
      { foreign: mark(tú), english: base },
      { foreign: `no ${mark(imperative["no tú"])}`, english: `don't ${base}` },
      { foreign: mark(usted), english: `${base} (formal)` },
      { foreign: mark(nosotros), english: `let's ${base}` },
      { foreign: mark(ustedes), english: `${base} (plural)` },
      noForm,
    ],
    matchExerciseForms: [tú, tú, imperative["no tú"], usted, nosotros, ustedes],
  };
}
