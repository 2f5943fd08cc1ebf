import { frenchBasics } from "./french/language-basics.ts";
import { germanBasics } from "./german/language-basics.ts";
import { italianBasics } from "./italian/language-basics.ts";
import { portugueseBasics } from "./portuguese/language-basics.ts";
import { spanishBasics } from "./spanish/language-basics.ts";

/** What every screen may ask about a course language. It is part of each of them, so it stays small. */
export interface LanguageBasics {
  /** As browsers and the translation service name it: "es". */
  code: string;
  /** Begins the keys of what is kept for a user, and in small letters the names of the search's lists. */
  langShort: string;
  /** Of the pronunciation trainer. */
  sounds: number;
  /** Letters of the accent keys: of exercises, where an answer leaves some over, and of the language practice. */
  accentKeys: { exercises: string; practice: string };
  /** With the space that parts them from their word. */
  articles: readonly string[];
  /** Pronouns that its verbs are shown with, with what parts them from the verb. */
  subjects?: readonly string[];
  /** Verb lessons that follow each other though their numbers don't. */
  verbJumps: readonly (readonly [from: number, to: number])[];
  /** "qu’" is right for "que". */
  elides?: true;
  /** "Italian" begins with a vowel. */
  takesAn?: true;
  /** What the app says before anybody has logged in. */
  hello: string;
  /** Ends its stories. */
  theEnd: string;
}

export const basicsOf = {
  Spanish: spanishBasics,
  French: frenchBasics,
  German: germanBasics,
  Italian: italianBasics,
  Portuguese: portugueseBasics,
} satisfies Record<string, LanguageBasics>;

export type LanguageName = keyof typeof basicsOf;
export const languageNames = Object.keys(basicsOf) as LanguageName[];
