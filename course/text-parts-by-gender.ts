import { courseLanguage } from "./course-language.ts";
import { splitByGender as spanish } from "./spanish/text-parts-by-gender.ts";

export interface TextPartWithGender {
  text: string;
  gender: "masculine" | "feminine" | null;
}

/**
 * Splits a text into parts to color by gender. `isSentence`: whether the text is a Spanish sentence, not an English
 * explanation with Spanish words.
 */
type SplitByGender = (text: string, isSentence: boolean) => TextPartWithGender[];

/** Undefined for languages whose lessons don't color words by gender. */
export const splitByGender: SplitByGender | undefined = courseLanguage === "Spanish" ? spanish : undefined;
