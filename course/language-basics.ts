import { frenchBasics } from "./french/language-basics.ts";
import { germanBasics } from "./german/language-basics.ts";
import { italianBasics } from "./italian/language-basics.ts";
import { portugueseBasics } from "./portuguese/language-basics.ts";
import { spanishBasics } from "./spanish/language-basics.ts";

/** Facts about a course language that any screen may need. All pages load them, so they must stay small. */
export interface LanguageBasics {
  /** Language code for browsers and the translation service: "es". */
  code: string;
  /** Prefix of stored keys: "SP". In lower case it is also the prefix of the search lists' names. */
  langShort: string;
  /** Number of sounds in the pronunciation trainer. */
  soundCount: number;
  /** Accented letters that keys offer below answer fields. In exercises, the letters of the answer take precedence. */
  accentKeys: { exercises: string; practice: string };
  /** Articles, each with the space after it: "El ". */
  articles: readonly string[];
  /** Subject pronouns, each with the space after it. Look-ups in the dictionary ignore them. */
  subjects?: readonly string[];
  /** Pairs of verb lessons that follow each other in the course, although their numbers don't. */
  verbJumps: readonly (readonly [from: number, to: number])[];
  /** Whether exercises accept "qu’" for "que". */
  elides?: true;
  /** Whether English says "an" before the language's name: "an Italian lesson". */
  takesAn?: true;
  /** The greeting for learners who have not logged in yet. */
  hello: string;
  /** The last words of a story. */
  theEnd: string;
}

export const languageBasics = {
  Spanish: spanishBasics,
  French: frenchBasics,
  German: germanBasics,
  Italian: italianBasics,
  Portuguese: portugueseBasics,
} satisfies Record<string, LanguageBasics>;

export type LanguageName = keyof typeof languageBasics;
export const languageNames = Object.keys(languageBasics) as LanguageName[];
