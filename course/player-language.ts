import { lessonLanguage } from "./config.ts";
import { playerLanguage as french } from "./french/player-language.ts";
import { playerLanguage as german } from "./german/player-language.ts";
import { playerLanguage as italian } from "./italian/player-language.ts";
import { playerLanguage as portuguese } from "./portuguese/player-language.ts";
import { playerLanguage as spanish } from "./spanish/player-language.ts";

/** What the players of lessons know of the language: how its verbs are shown and asked. */
export interface PlayerLanguage {
  /** Ends of infinitives that tell how a regular verb is conjugated. */
  verbClasses: readonly string[];
  /** The name of the fact that stands beside a verb's stem. */
  secondFact: string;
  /** Titles of the tables that have help beside them. */
  explainedTenses: readonly string[];
  /** Rows of a verb's table whose forms are those of others, or mean more than they say. */
  starredRows: readonly number[];
  /** On the cover, where subject pronouns are often left out. */
  pronounNote?: string;
  /** Words that are asked together with the verb they stand before. */
  askedWithNext: string;
  /** Stands before a verb without a space, and need not be typed: "j'". */
  elided?: string;
  /** Auxiliaries that may be asked in place of the verb. */
  askedInstead?: string;
}

/** Of the language that this build teaches. The bundler leaves the others out. */
export const playerLanguage: PlayerLanguage = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
}[lessonLanguage];
