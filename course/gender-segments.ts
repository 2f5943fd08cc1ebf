import { lessonLanguage } from "./config.ts";
import { splitByGender as spanish } from "./spanish/gender-segments.ts";

/** A part of a text, and the gender of its words. */
export interface GenderSegment {
  /** Course markup. */
  text: string;
  gender: "masculine" | "feminine" | null;
}

/** Cuts a text of a lesson on gender into parts; an explanation is no sentence of the language. */
export type SplitByGender = (text: string, isSentence: boolean) => GenderSegment[];

/** Of the language that this build teaches, where it has such lessons. */
export const splitByGender: SplitByGender | undefined = lessonLanguage === "Spanish" ? spanish : undefined;
