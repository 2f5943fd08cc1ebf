import { verbEntryMedia } from "../../../course/media-names.ts";
import type { VerbLessonContent } from "../../../course/records.ts";
import { config } from "../../config.ts";
import { splitNote } from "../../lesson/side-note.tsx";
import { plainText } from "../../ui/course-text.tsx";
import { entryMedia, fileOf, type LessonKind, tenseTitles } from "./entries.ts";

/** A sentence whose verb is to be typed. */
export interface Sentence {
  /** Course markup: with its gap, and whole. */
  asked: string;
  whole: string;
  answer: string;
  english: string;
  picture: string;
  recording: string;
}

/** Words that are asked together with the verb they stand before. */
const pronouns = "me te le nos les";
const tener =
  "tener tengo tienes tiene tenemos tienen tuve tuviste tuvo tuvimos tuvieron tenía tenías teníamos tenían tendré tendrás tendrá tendremos tendrán tendría tendrías tendría tendríamos tendrían";
const askedWithNext = new Set(`${pronouns} ${tener}`.split(" "));

/** The verb form that closes the last marked part of a sentence. */
export function takenAnswer(sentence: string): string {
  const marked = [...joinedMarks(sentence).matchAll(/<strong>(.*?)<\/strong>/g)].at(-1)?.[1] ?? "";
  const words = plainText(marked).trim().split(" ");
  const last = words.at(-1)!;
  const before = words.at(-2) ?? "";
  const answer = askedWithNext.has(before.replace(/^[¿¡]/, "").toLowerCase()) ? `${before} ${last}` : last;
  return answer.replace("¡", "").replace("¿", "");
}

/** Neighbouring marks are one, and empty ones none. */
const joinedMarks = (sentence: string) =>
  sentence.replace(/<strong>\s?<\/strong>/g, "").replace(/<\/strong> <strong>/g, " ");

export function withGap(sentence: string, answer: string): string {
  const gap = `<b>${"\u00a0".repeat(answer.length + 1)}</b>`;
  return joinedMarks(sentence).replaceAll(`${answer}</strong>`, `${gap}</strong>`);
}

export function sentenceOf(
  text: string,
  english: string,
  media: Pick<Sentence, "picture" | "recording">,
): Sentence {
  const whole = splitNote(text).sentence;
  const answer = takenAnswer(whole);
  return { asked: withGap(whole, answer), whole, answer, english, ...media };
}

/** An entry of the lesson, from 0. Sentences in a past tense say in which one. */
export function entrySentence(content: VerbLessonContent, kind: LessonKind, index: number): Sentence {
  const { picture, fast } = entryMedia(content)[index]!;
  const text = content.forExamples[index]!;
  const marked = text.includes("<strong>") ? text : `<strong>${text}</strong>`;
  const table = content.conjNum[index]!;
  const isPast = kind !== "gathered" && (table === 2 || table === 3);
  const english = content.engExamples[index]! + (isPast ? ` (${tenseTitles(content)[table]})` : "");
  return sentenceOf(marked, english, { picture, recording: fast });
}

/** The further sentences that only exercises ask. */
export function moreSentences(content: VerbLessonContent): Sentence[] {
  const { lessonNumber, quizForExamples = [], quizEngExamples = [] } = content;
  return quizForExamples.map((text, index) =>
    sentenceOf(text, quizEngExamples[index]!, {
      picture: fileOf(lessonNumber, `images/quiz${index + 1}.jpg`),
      recording: fileOf(lessonNumber, `sounds/quiz${index + 1}${config.soundType}`),
    }),
  );
}

/** A sentence of any verb lesson by its place there, from 1. */
export function sentenceMedia(lesson: number, item: number): Pick<Sentence, "picture" | "recording"> {
  const { picture, fast } = verbEntryMedia(item);
  return { picture: fileOf(lesson, picture), recording: fileOf(lesson, fast) + config.soundType };
}

/** Numbers (from 1) of the entries that the written exercise asks of the lesson itself. */
export function writtenEntries(content: VerbLessonContent, kind: LessonKind): number[] {
  const numbers = content.forExamples.map((_, index) => index + 1);
  if (kind === "express") return numbers;
  const sentences = numbers.filter((number) => number % 2 === 0);
  return content.lessonNumber === lessonWithoutInfinitive ? sentences.slice(1) : sentences;
}

/** Nobody uses the infinitive of "deber", so its lesson has no sentence for it. */
export const lessonWithoutInfinitive = 57;

/** What can be heard: the example sentences; of express lessons the infinitives. */
export function heardEntries(content: VerbLessonContent, kind: LessonKind): number[] {
  const parity = kind === "express" ? 1 : 0;
  return content.forExamples.map((_, index) => index + 1).filter((number) => number % 2 === parity);
}

/** Lessons in the present have a yo for every yo: only pairs that can't be confused are offered. */
const offeredInPresent = [2, 12, 14, 16, 26, 28];

export const offeredEntries = (content: VerbLessonContent, kind: LessonKind): number[] =>
  kind === "present" ? offeredInPresent : heardEntries(content, kind);
