import { vocabEntryMedia } from "../../../course/media-names.ts";
import type { VocabLessonContent } from "../../../course/records.ts";
import { config } from "../../config.ts";
import { splitNote } from "../../lesson/side-note.tsx";
import { plainText } from "../../ui/course-text.tsx";

// What a vocabulary record says about an entry, and where its picture and its recordings stand.

/** Null: the entry has no gender, as a greeting or a number. */
export type Gender = "feminine" | "masculine" | null;

/** The forms of an adjective: "Rojo<em> / </em><strong>Roja</strong>". */
export const formSeparator = "<em> / </em>";

export interface EntryText {
  gender: Gender;
  /** An important remark beside the picture. */
  note: string;
  /** Course markup. */
  foreign: string;
}

export function readEntry(text: string): EntryText {
  const gender = text.startsWith("*") ? "feminine" : text.startsWith("/") ? null : "masculine";
  const { note, sentence } = splitNote(gender === "masculine" ? text : text.slice(1));
  return { gender, note, foreign: sentence };
}

/** The word that exercises ask for: of two forms the masculine one. */
export function askedWord(text: string): string {
  return plainText(readEntry(text).foreign.split(formSeparator)[0]!);
}

export interface EntryMedia {
  picture: string;
  fast: string;
  slow: string;
}

type Record = Pick<VocabLessonContent, "forExamples" | "lessonNumber" | "lessonType">;

export const lessonFile = (lesson: number, name: string) => `/vocab/${lesson}/${name}`;
export const lessonSound = (lesson: number, name: string) => lessonFile(lesson, name + config.soundType);

export function lessonMedia(content: Record): EntryMedia[] {
  const { lessonNumber } = content;
  return vocabEntryMedia(content).map(({ picture, fast, slow }) => ({
    picture: lessonFile(lessonNumber, picture),
    fast: lessonSound(lessonNumber, fast),
    slow: lessonSound(lessonNumber, slow),
  }));
}

/** The lesson on colours shows things of a colour; its exercises show the colour alone. */
const lessonOfColours = 7;

export function exercisePicture(lesson: number, picture: string): string {
  return lesson === lessonOfColours ? picture.replace(/\.jpg$/, "b.jpg") : picture;
}
