import { lessonLanguage } from "./config.ts";
import { inGenders as spanish } from "./spanish/gender-segments.ts";

/** A part of a text, and the gender of its words. */
export interface InGender {
  /** Course markup. */
  text: string;
  gender: "masculine" | "feminine" | null;
}

/** Cuts a text of a lesson on gender into parts; an explanation is no sentence of the language. */
export type CutInGenders = (text: string, isSentence: boolean) => InGender[];

/** Of the language that this build teaches, where it has such lessons. */
export const inGenders: CutInGenders | undefined = lessonLanguage === "Spanish" ? spanish : undefined;
