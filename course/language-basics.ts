import { frenchBasics } from "./french/language-basics.ts";
import { germanBasics } from "./german/language-basics.ts";
import { italianBasics } from "./italian/language-basics.ts";
import { portugueseBasics } from "./portuguese/language-basics.ts";
import { spanishBasics } from "./spanish/language-basics.ts";

/** Every page loads these facts about the course language, so they must stay small. */
export interface LanguageBasics {
  code: string;
  /** Two letters for the language, such as "SP". Some stored keys begin with them. */
  langShort: string;
  soundCount: number;
  accentKeys: { exercises: string; practice: string };
  /** Articles with the space or apostrophe that follows them: "El ", "L'". */
  articles: readonly string[];
  /**
   * Verb lessons whose next lesson doesn't have the next number: `[22, 167]` means that lesson 167 follows lesson 22.
   */
  verbJumps: readonly (readonly [from: number, to: number])[];
  /** Whether exercises accept words that lost their last vowel: "qu’" for "que". */
  acceptsElidedForms?: true;
  /** Whether English says "an" before the language: "an Italian lesson". */
  takesAn?: true;
  hello: string;
  theEnd: string;
}

export const languageBasics = {
  Spanish: spanishBasics,
  French: frenchBasics,
  German: germanBasics,
  Italian: italianBasics,
  Portuguese: portugueseBasics,
} satisfies Record<string, LanguageBasics>;

export type CourseLanguage = keyof typeof languageBasics;
export const languageNames = Object.keys(languageBasics) as CourseLanguage[];
