import { englishForSubject } from "../../course/english/conjugate.ts";
import { firstPersonEnglish } from "../../course/english/verb-phrase.ts";
import type { BilingualText } from "../../course/lesson-content.ts";
import { conjugate, type VerbFormIndex } from "../../course/spanish/conjugate.ts";
import {
  formsInTense,
  isGustarVerb,
  type SubjectPronoun,
  subjectLabel,
} from "../../course/verb/lesson-outlines.ts";
import type { SpanishTense } from "../../course/verb/spanish-tenses.ts";
import type { TaughtVerb } from "../../course/verb/taught-verb.ts";

export interface VerbTable {
  rows: BilingualText[];
  matchExerciseForms: string[];
}

const persons = ["yo", "tú", "usted", "él/ella", "nosotros", "ustedes", "ellos/ellas"];
const formOfRow = [0, 1, 2, 2, 3, 4, 4] as const;
/** Rows of the table that the match exercise asks. It leaves out "usted", which has the same form as "él". */
const askedRows = [0, 1, 3, 4, 5, 6];

const englishRows = ["I", "you", "you", "he/she/it", "we", "you", "they"];
const englishPersons = ["I", "you", "you", "he", "we", "you", "they"] as const;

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
  if (unchangedStem !== undefined) return before + unchangedStem + strong(verb.slice(unchangedStem.length));
  const [stem = ""] = stems.split(" ");
  const same = [...stem].findIndex((letter, index) => verb[index] !== letter);
  for (let from = same + 1; from < stem.length; from++) {
    const stemEnd = stem.slice(from);
    const index = verb.indexOf(stemEnd, same + 1);
    if (index < 0) continue;
    const ending = verb.slice(index + stemEnd.length);
    return before + verb.slice(0, same) + strong(verb.slice(same, index)) + stemEnd + strong(ending);
  }
  return before + verb.slice(0, same) + strong(verb.slice(same));
}

const infinitiveStem = (infinitive: string) =>
  infinitive
    .toLowerCase()
    .replace(/(se| que)$/, "")
    .slice(0, -2);

export const verbStemOf = ({ infinitive, stem }: TaughtVerb) => stem ?? infinitiveStem(infinitive);

export function singleVerbTable(verb: TaughtVerb, tense: Exclude<SpanishTense, "imperative">): VerbTable {
  const { infinitive } = verb;
  const stems = verb.marksChanges ? infinitiveStem(infinitive) : (verb.plain ?? verbStemOf(verb));
  const forms = formsInTense(infinitive, tense);
  const row = (person: VerbFormIndex) =>
    isGustarVerb(infinitive)
      ? gustarRow(infinitive, tense, forms[person])
      : markChanges(forms[person], stems);
  const phrase = firstPersonEnglish(verb, tense);
  const register = ["", " (informal)", " (formal)", "", "", " (plural)", ""];
  return {
    rows: persons.map((person, index) => ({
      foreign: `(${subjectLabel(infinitive, person)}) ${row(formOfRow[index]!)}`,
      english: `${englishRows[index]} ${englishForSubject(phrase, englishPersons[index]!, tense === "preterite")}${register[index]}`,
    })),
    matchExerciseForms: askedRows.map((index) => forms[formOfRow[index]!]),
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

const subjects: Record<SubjectPronoun, [subject: string, person: (typeof englishPersons)[number]]> = {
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
  return `${subject} ${englishForSubject(firstPersonEnglish(verb, tense), person, tense === "preterite")}`;
}

/**
 * Returns the conjugation table of one verb of an express lesson. These lessons teach six verbs in one tense.
 */
export function expressLessonTable(infinitive: string, english: string, tense: SpanishTense): VerbTable {
  if (tense === "imperative") return imperativeTable(infinitive, english);
  const forms = formsInTense(infinitive, tense);
  const isSubjunctive = tense === "subjunctive";
  const mark = (form: string) =>
    tense === "immediate future"
      ? form.replace(/\bv(\S+)/, (_, ending) => `v${strong(ending)}`)
      : markChanges(form, infinitiveStem(infinitive));
  const phrase = isSubjunctive ? englishBase(english) : firstPersonEnglish({ english }, tense);
  const register = isSubjunctive ? [] : ["", "", " (form.)", "", "", " (plur.)"];
  const table: VerbTable = {
    rows: persons.map((person, index) => {
      const subject = englishRows[index]!.replace("/it", "");
      const said = isSubjunctive
        ? phrase
        : englishForSubject(phrase, englishPersons[index]!, tense === "preterite");
      return {
        foreign: `${isSubjunctive ? "que " : ""}(${person}) ${mark(forms[formOfRow[index]!])}`,
        english: `${isSubjunctive ? "that " : ""}${subject} ${said}${register[index] ?? ""}`,
      };
    }),
    matchExerciseForms: askedRows.map((index) => forms[formOfRow[index]!]),
  };
  return infinitive === "Llover" ? weatherTable(table, phrase) : table;
}

const englishBase = (english: string) => english.replace(/\s*\([^)]*\)/g, "").split(/\s*\/\s*/)[0]!;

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
  const base = englishBase(english);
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
