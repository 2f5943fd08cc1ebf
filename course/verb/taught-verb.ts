import type { SpanishTableTense } from "./spanish-tenses.ts";

export type VerbRegularity = "regular" | "irregular" | "slightly irregular" | "highly irregular";

export interface TaughtVerb {
  /** The infinitive has a capital letter: "Caerse". */
  infinitive: string;
  english: string;
  regularity: VerbRegularity;
  /** The letters that all forms begin with, or "(none)". Default: the infinitive without its ending. */
  stem?: string;
  /**
   * The first letters of the forms, which tables don't highlight: "cono" in "cono[zco]". If they vary, all are listed:
   * "h ha hab". Default: the stem.
   */
  unmarkedStart?: string;
  /** Whether tables highlight only the letters that change: "enc[ue]ntr[o]", not "enc[uentro]". */
  marksChanges?: true;
  /** Whether the infinitive is rarely used. Its sentence must say so, and learners never have to write it. */
  rareInfinitive?: true;
  /** Whether the table of the present shows "estoy comiendo", not "como". */
  progressive?: true;
  /** The English of a tense, as said after "I", if it isn't the usual one: `{ present: "am eating" }`. */
  englishByTense?: Partial<Record<SpanishTableTense, string>>;
}
