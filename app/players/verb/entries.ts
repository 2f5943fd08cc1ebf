import { verbMedia } from "../../../course/media-names.ts";
import type { VerbLessonContent } from "../../../course/records.ts";
import { config } from "../../config.ts";
import type { Card } from "../../progress/cards.ts";

// What a verb record says about itself. Its entries come in pairs: a short form, then an example sentence.

/** "present": a key verb in the present. "tenses": in other ones. "gathered": sentences of other lessons. */
export type LessonKind = "individual" | "present" | "tenses" | "express" | "gathered";

const entriesOfPresentLessons = 15;

export function kindOf({ expressVerb, imageBonus, conjNum }: VerbLessonContent): LessonKind {
  if (expressVerb) return "express";
  if (imageBonus) return "gathered";
  if (conjNum.length > entriesOfPresentLessons) return "present";
  return conjNum[0] === 0 ? "individual" : "tenses";
}

const persons = [
  "Infinitive",
  "yo",
  "yo",
  "tú",
  "tú",
  "usted",
  "él",
  "ella",
  "nosotros",
  "nosotros",
  "ustedes",
  "ustedes",
  "ellos",
  "ellas",
];

/** Of the six forms that exercises ask: "usted" shares that of "él". */
const askedPersons = ["(yo)", "(tú)", "(él/ella/usted)", "(nosotros)", "(ustedes)", "(ellos/ellas)"];
const orderedPersons = ["(tú)", "(tú)", "(tú) no", "(usted)", "(nosotros)", "(ustedes)"];

export const isImperative = ({ lessonTitle }: VerbLessonContent) => /mperative/.test(lessonTitle);

/** Labels of the six forms in the match exercise, and of the buttons of express lessons. */
export function personLabels(content: VerbLessonContent): string[] {
  if (isImperative(content)) return orderedPersons;
  return /ubjunctive/.test(content.lessonTitle) ? askedPersons.map((label) => `que ${label}`) : askedPersons;
}

/** Titles of the tables 1 to 5, after that of the infinitive. */
export function tenseTitles({ quizConj1, pronominal, extraNote }: VerbLessonContent): string[] {
  // "estoy comiendo", "me estoy riendo". A note tells of verbs like "me gusta", which is no progressive.
  const words = quizConj1?.[0]?.split(" ").length ?? 0;
  const isProgressive = extraNote === undefined && words > (pronominal ? 2 : 1);
  const present = isProgressive ? "Present\u00a0(Progressive)" : "Present";
  return ["Infinitive", present, "Preterite", "Imperfect", "Future", "Conditional"];
}

/** One per pair, on its button. */
export function pairTitles(content: VerbLessonContent): string[] {
  const pairs = content.conjNum.slice(0, content.forExamples.length).filter((_, index) => index % 2 === 0);
  switch (kindOf(content)) {
    case "express":
      return personLabels(content);
    case "gathered":
      return pairs.map((_, pair) => `Verb ${pair + 1}`);
    case "present":
      return persons;
    default:
      return pairs.map((table) => tenseTitles(content)[table]!);
  }
}

export interface Table {
  forConj: string[];
  engConj: string[];
  quizConj: string[];
}

export function tableOf(content: VerbLessonContent, number: number): Table {
  const lists = content as unknown as Record<string, string[]>;
  return {
    forConj: lists[`forConj${number}`] ?? [],
    engConj: lists[`engConj${number}`] ?? [],
    quizConj: lists[`quizConj${number}`] ?? [],
  };
}

/** The number of the table that a pair shows. The infinitive has that of the present. */
export function tableNumber(content: VerbLessonContent, pair: number): number {
  return content.expressVerb ? pair : content.conjNum[2 * pair] || 1;
}

const rowOf: Record<string, number> = {
  "(Yo)": 0,
  "(Tú)": 1,
  "(Usted)": 2,
  "(Él)": 3,
  "(Ella)": 3,
  "(Nosotros)": 4,
  "(Nosotras)": 4,
  "(Ustedes)": 5,
  "(Ellos)": 6,
  "(Ellas)": 6,
};
const expressRows = [[0], [1], [2, 3], [4], [5, 6], [5, 6]];
const imperativeRows = [[1], [1], [2], [3], [4], [5]];

/** The rows of its table that a pair lights. */
export function litRows(content: VerbLessonContent, pair: number): number[] {
  if (content.expressVerb) return (isImperative(content) ? imperativeRows : expressRows)[pair] ?? [];
  const shortForm = (content.personPos ?? content.forExamples)[2 * pair] ?? "";
  const row = rowOf[shortForm.split(" ")[0]!];
  return row === undefined ? [] : [row];
}

export interface EntryMedia {
  picture: string;
  fast: string;
  slow: string;
}

/** A file beside a lesson, by its address in the site: paths may lead into other lessons. */
export const fileOf = (lesson: number, name: string) =>
  name.startsWith("../") ? `/verb/${name.slice(3)}` : `/verb/${lesson}/${name}`;

export function entryMedia(content: VerbLessonContent): EntryMedia[] {
  const file = (name: string) => fileOf(content.lessonNumber, name);
  return verbMedia(content).map(({ picture, fast, slow }) => ({
    picture: file(picture),
    fast: file(fast) + config.soundType,
    slow: file(slow) + config.soundType,
  }));
}

/** The flash card of an entry. Both halves of a pair are one; what is gathered belongs to its own lesson. */
export function cardOf(content: VerbLessonContent, entry: number): Card {
  const pair = Math.floor(entry / 2) + 1;
  const source = /(\d+)\/images\/pic(\d+)/.exec(content.imageBonus?.[entry] ?? "");
  if (!source) return { lesson: content.lessonNumber, item: 2 * pair, category: "b" };
  return { lesson: Number(source[1]), item: entry % 2 ? 2 * Number(source[2]) : 2, category: "b" };
}

/** Infinitives stand there bold. */
export const shownShortForm = (content: VerbLessonContent, text: string) =>
  (content.expressVerb || content.imageBonus) && !text.includes("<strong>")
    ? `<strong>${text}</strong>`
    : text;
