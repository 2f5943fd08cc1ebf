import type { SpanishTableTense } from "./spanish-tenses.ts";

export type VerbRegularity = "regular" | "irregular" | "slightly irregular" | "highly irregular";

export interface TaughtVerb {
  /** The infinitive has a capital letter: "Caerse". */
  infinitive: string;
  english: string;
  regularity: VerbRegularity;
  /** The verb's stem, if it isn't the infinitive without its ending. "(none)": no letters are the same in all forms. */
  stem?: string;
  /**
   * The letters with which the verb's forms begin: "cono" in "conozco" and "conoces". Tables highlight only what
   * follows them. A verb may have several such beginnings, separated by spaces: "h ha hab". Default: the stem.
   */
  plain?: string;
  /** Whether tables compare each form with the stem of the infinitive, and highlight only the letters that differ. */
  marksChanges?: true;
  /** Whether the infinitive is rarely used. Its sentence must say so, and no exercise asks it in writing. */
  rareInfinitive?: true;
  /** Whether the table of the present shows "estoy comiendo", not "como". */
  progressive?: true;
  /** The English of a tense, as said after "I", if it isn't the usual one: `{ present: "am eating" }`. */
  englishByTense?: Partial<Record<SpanishTableTense, string>>;
}
