import type { ModuleKey } from "../app/addresses.ts";
import type { LessonContent, VerbLessonContent, VocabLessonContent } from "./records.ts";

// Where the picture and the recordings of each item stand in its lesson's folder. Sound names carry no extension.

export interface ItemMedia {
  picture: string;
  fast: string;
  slow: string;
}

const numbered = (picture: number, sound: string, first: number): ItemMedia => ({
  picture: `images/pic${picture}.jpg`,
  fast: `sounds/${sound}${first}`,
  slow: `sounds/${sound}${first + 1}`,
});

/** Example `position` of a grammar lesson, counted from 1 through all sections. */
export const blockExampleMedia = (position: number): ItemMedia =>
  numbered(position, "sound", 2 * position - 1);

/** Entry `position` of a verb lesson, counted from 1: a short form and its sentence share a picture. */
export const verbEntryMedia = (position: number): ItemMedia =>
  numbered(Math.ceil(position / 2), "sound", 2 * position - 1);

/** All entries of a verb lesson. Lessons that gather sentences name the media of other folders: "../95/...". */
export function verbMedia({ forExamples, imageBonus, fastBonus, slowBonus }: VerbLessonContent): ItemMedia[] {
  return forExamples.map((_, index) => {
    const own = verbEntryMedia(index + 1);
    return {
      picture: imageBonus?.[index] ?? own.picture,
      fast: fastBonus?.[index] ?? own.fast,
      slow: slowBonus?.[index] ?? own.slow,
    };
  });
}

/**
 * Of the rows of a lesson on endings those that the written exercise asks, in the order of its recordings. "Usted" and
 * "él" share a form: of the exercise's verbs (0 to 2) the second asks "usted", the others "él".
 */
export const askedEndings = <Row>(rows: readonly Row[], verb: number): Row[] =>
  rows.filter((_, row) => row !== (verb === 1 ? 3 : 2));

/** The long number lesson has one recording per entry, for fast and slow alike. */
const oneSpeedLesson = 5;

/** All entries of a vocabulary lesson: feminine entries are recorded in a series of their own. */
export function vocabEntryMedia({
  forExamples,
  lessonNumber,
  lessonType,
}: Pick<VocabLessonContent, "forExamples" | "lessonNumber" | "lessonType">): ItemMedia[] {
  const recorded = { femsound: 0, sound: 0 };
  return forExamples.map((text, index) => {
    const series = text.startsWith("*") ? "femsound" : "sound";
    recorded[series] += 1;
    const picture = vocabPictureNumber(lessonType, index);
    if (lessonNumber !== oneSpeedLesson) return numbered(picture, series, 2 * recorded[series] - 1);
    const only = `sounds/${series}${recorded[series]}`;
    return { picture: `images/pic${picture}.jpg`, fast: only, slow: only };
  });
}

/** A word and its example sentence share a picture. */
function vocabPictureNumber(layout: VocabLessonContent["lessonType"], index: number): number {
  if (layout === "normal") return index + 1;
  return Math.floor((layout === "sentence" ? index : index + 1) / 2) + 1;
}

/** Speaker 1 begins a conversation, and they take turns. Lines count from 1. */
export const speakerOfLine = (line: number): 1 | 2 => (line % 2 === 1 ? 1 : 2);

/** Line `line` of a conversation, from 1. Each speaker's lines have a count of their own. */
export function convoLineMedia(line: number): Omit<ItemMedia, "picture"> {
  const [speaker, count] = [speakerOfLine(line), Math.ceil(line / 2)];
  return { fast: `sounds/${speaker}fast${count}`, slow: `sounds/${speaker}slow${count}` };
}

/** In the folder that all conversations share: one of the speakers, beside a line that another lesson borrows. */
export const linePicture = (lesson: number, speaker: 1 | 2): string =>
  `images/convo${lesson}${speaker === 1 ? "A" : "B"}.jpg`;

/** On the journey people come and go: the lines from which on a speaker is shown by another picture. */
const newFaces: Record<number, { [speaker: number]: Record<number, string> }> = {
  64: { 1: { 4: "b", 10: "" }, 2: { 7: "b" } },
  65: { 2: { 7: "b", 11: "c" } },
  68: { 2: { 5: "b" } },
  69: { 2: { 11: "b" } },
};

/** The picture of a speaker while this line of the conversation is said, by whomever. */
export function speakerPicture(lesson: number, speaker: 1 | 2, line: number): string {
  const changes = Object.entries(newFaces[lesson]?.[speaker] ?? {});
  const [, letter = ""] = changes.findLast(([from]) => Number(from) <= line) ?? [];
  return `images/person${speaker}${letter}.png`;
}

/** The same picture with the mouth open: the two in turn make the speaker talk. */
export const talkingPicture = (speakerPicture: string): string => speakerPicture.replace(".png", "talks.png");

/** An example of any lesson, from 1. The lines of a conversation share the place where it is held. */
export function exampleMedia(
  module: ModuleKey,
  position: number,
  content: LessonContent[ModuleKey],
): ItemMedia {
  if (module === "block") return blockExampleMedia(position);
  if (module === "verb") return verbMedia(content as VerbLessonContent)[position - 1]!;
  if (module === "vocab") return vocabEntryMedia(content as VocabLessonContent)[position - 1]!;
  return { picture: "images/background.png", ...convoLineMedia(position) };
}
