import type { VerbEndingLessonContent } from "../../../course/records.ts";

// What a record on endings says, row by row, and the words around it.

/** The bare endings, then the two verbs that the lesson conjugates. Exercises go on with 4 to 6. */
export type Pass = 1 | 2 | 3;

export interface Row {
  /** Course markup: the ending is <strong>. */
  foreign: string;
  english: string;
}

export const verbTypes = ["AR", "ER", "IR"] as const;
export const verbType = ({ verbTypeNum }: VerbEndingLessonContent) => verbTypes[verbTypeNum - 1]!;

const conjTitles = [
  "Present",
  "Preterite",
  "Imperfect",
  "Future",
  "Conditional",
  "Subjunctive",
  "Imperative",
] as const;

/** These teach the present of another kind: "estoy hablando". */
const progressiveLessons = [132, 133, 134];
export const isProgressive = ({ lessonNumber }: VerbEndingLessonContent) =>
  progressiveLessons.includes(lessonNumber);
export const isImperative = ({ conjNum }: VerbEndingLessonContent) => conjNum === 7;

export const tenseTitle = (content: VerbEndingLessonContent) =>
  isProgressive(content) ? "Present\u00a0Progressive" : conjTitles[content.conjNum - 1]!;

export const lessonTitle = (content: VerbEndingLessonContent) =>
  `${tenseTitle(content)}: Regular ${verbType(content)} Verb Endings`;

/** The English lists by verb: that of the bare endings first. */
const verbLetter = "ZABCDE";

const listOf = (content: VerbEndingLessonContent, name: string) =>
  (content as unknown as Record<string, string[]>)[name] ?? [];
const patternsOf = (content: VerbEndingLessonContent) => listOf(content, `forConj${content.conjNum}`);

/** The persons of one of the record's verbs; 0 has no stem, and shows the endings alone. */
export function personRows(content: VerbEndingLessonContent, verb: number): Row[] {
  const english = listOf(content, `engConj${content.conjNum}${verbLetter[verb]}`);
  return patternsOf(content).map((pattern, row) => ({
    foreign: pattern.replace("zzzz", content.replaceText[verb]!),
    english: english[row]!,
  }));
}

/** The row above the persons: the infinitive with its ending marked. */
export function infinitiveRow(content: VerbEndingLessonContent, verb: number): Row {
  const stem = content.replaceText[verb]!;
  const ending = stem ? verbType(content).toLowerCase() : verbType(content);
  return {
    foreign: `${stem.charAt(0).toUpperCase()}${stem.slice(1)}<strong>${ending}</strong>`,
    english: content.englishVerbs[verb]!,
  };
}

export const endingOf = (foreign: string) => /<strong>(.*)<\/strong>/.exec(foreign)?.[1] ?? "";

export const allEndings = (content: VerbEndingLessonContent) => patternsOf(content).map(endingOf);

/** Persons beside the endings, in both languages. */
export function sidePersons(content: VerbEndingLessonContent): Row[] {
  return (isImperative(content) ? orderedPersons : persons).map(([foreign, english]) => ({
    foreign,
    english,
  }));
}

const persons = [
  ["yo", "I"],
  ["tú", "you (informal)"],
  ["usted", "you (formal)"],
  ["él/ella", "he/she"],
  ["nosotros", "we"],
  ["ustedes", "you (plural)"],
  ["ellos/ellas", "they"],
] as const;

const orderedPersons = [
  ["-", "-"],
  ["(tú)", "2nd person informal"],
  ["(tú) no", "2nd person informal"],
  ["(usted)", "2nd person formal (3rd)"],
  ["(nosotros)", "let's"],
  ["(ustedes)", "2nd person plural (3rd)"],
  ["-", "-"],
] as const;
