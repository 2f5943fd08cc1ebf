import { lessonLanguage } from "./config.ts";
import { splitByGender as spanish } from "./spanish/gender-segments.ts";

/** A part of a text whose words have the same gender. */
export interface GenderSegment {
  text: string;
  gender: "masculine" | "feminine" | null;
}

/** Splits a text where the gender of its words changes. `isSentence` is false for English explanations. */
export type SplitByGender = (text: string, isSentence: boolean) => GenderSegment[];

/** Splits texts by gender in the course language. Undefined for languages whose lessons don't color words by gender. */
export const splitByGender: SplitByGender | undefined = lessonLanguage === "Spanish" ? spanish : undefined;
