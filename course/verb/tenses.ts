// Conjugation as all course languages see it. A language says how its verbs sound in each tense, person by person; their
// English is the same for all.

export type Tense =
  | "present"
  | "present progressive"
  /** What happened: the compound past, in Portuguese the preterite. */
  | "past"
  /** What was going on: the imperfect, in German the narrative past. */
  | "imperfect"
  | "future"
  | "conditional"
  | "past perfect"
  | "future perfect"
  | "conditional perfect"
  | "present perfect"
  | "near future"
  | "subjunctive"
  | "imperative";

/** In the order of their tables. */
export const tableTenses = ["present", "past", "imperfect", "future", "conditional"] as const;

export interface VerbSystem {
  /** Who does it, in English, in the order of the persons: "I", "you". */
  persons: readonly ("I" | "you" | "he" | "we" | "they")[];
  /**
   * The forms of a verb with their pronouns: "j'ai mangé", "tu as mangé". Orders have none. A verb that only the
   * weather does has two.
   */
  formsIn(infinitive: string, tense: Tense): string[];
  /** What the orders say, beside the bare verb: "don't", "let's". */
  orders: readonly ("" | "don't" | "let's")[];
}
