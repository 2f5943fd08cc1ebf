import type { Conjugation } from "../spanish/conjugate.ts";

// What the lessons on one verb, or on several, must hold. The tables beside this file say it lesson by lesson.

/** Of the tables of key and individual verbs, in their order. */
export const tableTenses = ["present", "preterite", "imperfect", "future", "conditional"] as const;
export type TableTense = (typeof tableTenses)[number];

export type Tense = Exclude<keyof Conjugation, "gerund" | "participle"> | "present progressive" | "present perfect" | "immediate future";

const regularities = ["regular", "irregular", "slightly irregular", "highly irregular"] as const;
export type VerbRegularity = (typeof regularities)[number];

/** A verb and how its tables look. The forms themselves come from `course/spanish`. */
export interface VerbForms {
  /** With a capital: "Caerse". */
  infinitive: string;
  /** Without "to": "fall". */
  english: string;
  regularity: VerbRegularity;
  /** Shown as the verb's stem, where it is not the infinitive without its ending. "(none)": no letters stay. */
  stem?: string;
  /** Beginnings that tables leave plain, where they are not the stem: "cono", or several: "h ha hab". */
  plain?: string;
  /** Tables mark only the letters that change, where a short stem would have them mark all the rest. */
  marksChanges?: true;
  /** Nobody says its infinitive: its sentence tells so, and is heard in exercises but not written. */
  rareInfinitive?: true;
  /** The present shown is "estoy comiendo". */
  progressive?: true;
  /** What "I" do in English, where it is not the plain tense: `{ present: "am eating" }`. */
  says?: Partial<Record<TableTense, string>>;
}
