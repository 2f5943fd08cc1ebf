/*
 * Builds the lessons on verb endings: a table of endings with a place for any stem, the same rows
 * in English for five verbs, and recordings of the rows and the answers. The patterns, the
 * recorded endings and the spoken forms are all made from the seven rows of formsOf. Those rows
 * run parallel to persons and to the label lists, so their order has to change in all of them
 * together. A row without a form keeps its place with empty texts.
 */
import { inPerson } from "../../course/english/conjugate.ts";
import { askedEndings } from "../../course/media-names.ts";
import type { VerbEndingLessonContent } from "../../course/records.ts";
import { conjugate } from "../../course/spanish/conjugate.ts";
import { formsIn } from "../../course/verb/catalogue.ts";
import { type EndingLesson, endingLessons, modelVerbs } from "../../course/verb/endings.ts";
import type { Tense } from "../../course/verb/plan.ts";
import { type CompiledLesson, LessonMedia } from "./lesson.ts";
import { proseMarkup, spoken } from "./text.ts";
import { englishPhrase } from "./verb-tables.ts";

type EndingCompilation = CompiledLesson<"verb", VerbEndingLessonContent>;

/**
 * A tense's place plus one is the number in the names of its lists: "subjunctive" at index 5 gives
 * forConj6. A new order would rename them.
 */
const tenses = ["present", "preterite", "imperfect", "future", "conditional", "subjunctive", "imperative"];
const verbClasses = ["ar", "er", "ir"];
/** Of the English lists: those of the bare endings and of the five verbs. */
const [labelLetter, ...verbLetters] = "ZABCDE";

/** Persons in the order of the table, and the form that each takes. */
const persons = [
  { label: "yo", subject: "I", form: 0, english: "I" },
  { label: "tú", subject: "you", form: 1, english: "you", register: "informal" },
  { label: "usted", subject: "you", form: 2, english: "you", register: "formal" },
  { label: "él/ella", subject: "he/she", form: 2, english: "he" },
  { label: "nosotros", subject: "we", form: 3, english: "we" },
  { label: "ustedes", subject: "you", form: 4, english: "you", register: "plural" },
  { label: "ellos/ellas", subject: "they", form: 4, english: "they" },
] as const;

const personLabels = [
  "1st Person Singular",
  "2nd Person Singular (inf.)",
  "2nd Pers. Sing. Form. (3rd)",
  "3rd Person Singular",
  "1st Person Plural",
  "2nd Person Plural (3rd)",
  "3rd Person Plural",
];
/**
 * Goes row by row with the imperative of formsOf, where the second and third rows are both "tú":
 * one to do, one not to.
 */
const orderLabels = [
  "-",
  "2nd Person Singular (do)",
  "2nd Person Singular (don't)",
  "2nd Person Formal (3rd)",
  "1st Person Plural",
  "2nd Person Plural (3rd)",
  "-",
];

/** One row of a verb's table: the words before the verb, and the verb itself. "" where there is no such form. */
interface Form {
  before: string;
  verb: string;
}

export function compileEndingLesson(number: number): EndingCompilation | null {
  const lesson = endingLessons[number];
  if (!lesson) return null;
  const { tense, verbClass, narration, verbs } = lesson;
  // The progressive is one more way to speak of the present.
  const conjNum = (Math.max(0, tenses.indexOf(tense)) + 1) as VerbEndingLessonContent["conjNum"];
  const english = verbs.map((verb) => modelVerbs[verb]!.english);
  // Slot 0 belongs to the bare endings and slots 1 to 5 to the verbs, which is why replaceText
  // starts with "" and englishVerbs with "Infinitive". The English lists follow the same plan by
  // letter: Z, then A to E. The endings are taken from the first verb, so the other four have to
  // form theirs in the same way.
  const content = {
    lessonNumber: number,
    conjNum,
    verbTypeNum: verbClasses.indexOf(verbClass) + 1,
    narration: narration.map(proseMarkup),
    replaceText: ["", ...verbs.map(stemOf)],
    englishVerbs: ["Infinitive", ...english.map((verb) => `To ${verb}`)],
    [`forConj${conjNum}`]: patterns(verbs[0]!, tense),
    [`engConj${conjNum}${labelLetter}`]: tense === "imperative" ? orderLabels : personLabels,
    ...Object.fromEntries(
      english.map((verb, index) => [`engConj${conjNum}${verbLetters[index]}`, englishRows(verb, tense)]),
    ),
  } as VerbEndingLessonContent;
  return { content, media: mediaOf(number, lesson).files };
}

/**
 * Takes off the two letters of the class: "hablar" gives "habl".
 */
const stemOf = (infinitive: string) => infinitive.slice(0, -2);

/** A verb's forms from "yo" to "ellos". */
export function formsOf(infinitive: string, tense: Tense): Form[] {
  if (tense === "imperative") {
    const { tú, "no tú": notYou, usted, nosotros, ustedes } = conjugate(infinitive).imperative;
    // There is no order to "yo" or "ellos", but blanks keep the seven rows.
    const verbs = ["", tú, notYou, usted, nosotros, ustedes, ""];
    return verbs.map((verb, row) => ({ before: row === 2 ? "no " : "", verb }));
  }
  const forms = formsIn(infinitive, tense);
  return persons.map(({ label, form }) => {
    // Reversed so that the verb comes first with or without an auxiliary: "estoy comiendo" gives
    // "comiendo" and "estoy", while "como" gives "como" and no auxiliary.
    const [verb = "", auxiliary] = forms[form].split(" ").reverse();
    const that = tense === "subjunctive" ? "que " : "";
    return { before: `${that}(${label}) ${auxiliary ? `${auxiliary} ` : ""}`, verb };
  });
}

/** The rows with a place for any stem: "(yo) zzzz<strong>o</strong>". */
const patterns = (infinitive: string, tense: Tense) =>
  formsOf(infinitive, tense).map(({ before, verb }) =>
    verb ? `${before}zzzz<strong>${verb.slice(stemOf(infinitive).length)}</strong>` : "<strong>-</strong>",
  );

function englishRows(verb: string, tense: Tense): string[] {
  if (tense === "imperative") {
    const orders = [
      `${verb} (informal)`,
      `don't ${verb} (informal)`,
      `${verb} (formal)`,
      `let's ${verb}`,
      `${verb} (plural)`,
    ];
    return ["-", ...orders, "-"];
  }
  const phrase = englishPhrase({ english: verb }, tense);
  return persons.map((person) => {
    // The subjunctive takes the bare verb, "that he/she write", where other tenses agree with the
    // person: "he/she speaks" is conjugated for "he".
    const said =
      tense === "subjunctive"
        ? `that ${person.subject} ${verb}`
        : `${person.subject} ${inPerson(phrase, person.english)}`;
    return "register" in person ? `${said} (${person.register})` : said;
  });
}

/** What a picture adds to tell when it happens. */
const timeMarks: Partial<Record<Tense, string>> = {
  preterite: " yesterday",
  imperfect: " past",
  future: " future",
};

function mediaOf(number: number, { tense, narration, verbs }: EndingLesson): LessonMedia {
  const media = new LessonMedia("verb", number);
  const pictures = verbs.map((verb) => modelVerbs[verb]!.picture + (timeMarks[tense] ?? ""));
  media.cover(pictures[0]!);
  // The first verb's picture is there twice: as pic0 for the bare endings and as pic1 for the verb
  // itself.
  for (const [index, line] of [pictures[0]!, ...pictures].entries()) {
    media.picture(`images/pic${index}.jpg`, line);
  }
  for (const [index, text] of narration.entries()) {
    media.sound(`sounds/narra${index + 1}`, spoken(text, "en"), "woman");
  }

  // The first two verbs are read out in full; the other three supply the answers.
  const [first = "", second = "", ...asked] = verbs;
  const endings = formsOf(first, tense).map(({ verb }) => verb.slice(stemOf(first).length));
  const table = [...endings, first, ...spokenForms(first, tense), second, ...spokenForms(second, tense)];
  for (const [index, text] of table.entries()) {
    // Indexes 0 to 6 give 0, 7 to 14 give 1 and 15 to 22 give 2, so one voice number serves a verb
    // from its infinitive to its last form.
    const pass = Math.floor((index + 1) / (persons.length + 1));
    // A missing form is recorded as "No form" rather than skipped, or all later numbers would
    // shift.
    media.sound(`sounds/sound${index + 1}`, text ? spoken(text) : noForm, media.voiceOf(pass));
  }
  if (tense === "present progressive") return media;
  const answers = asked.flatMap((verb, index) => askedEndings(spokenForms(verb, tense), index));
  for (const [index, text] of answers.entries()) {
    media.sound(`sounds/quiz${index + 1}`, text ? spoken(text) : noForm, media.voiceOf(index));
  }
  return media;
}

const noForm = spoken("No form", "en");

/** As a teacher reads the rows aloud: "yo hablo", "él habla". */
const spokenForms = (infinitive: string, tense: Tense) =>
  formsOf(infinitive, tense).map(({ before, verb }) =>
    verb ? before.replace(/\((\S+?)(?:\/\S+)?\)/, "$1") + verb : "",
  );
