import { courseLanguage } from "./config.ts";
import { splitByGender as spanish } from "./spanish/gender-segments.ts";

export interface GenderSegment {
  text: string;
  gender: "masculine" | "feminine" | null;
}

/**
 * Splits a text into parts to color by gender. `isSentence`: whether the text is a Spanish sentence, not an English
 * explanation with Spanish words.
 */
type SplitByGender = (text: string, isSentence: boolean) => GenderSegment[];

/** Undefined for languages whose lessons don't color words by gender. */
export const splitByGender: SplitByGender | undefined = courseLanguage === "Spanish" ? spanish : undefined;
