export type TranslatedTense =
  | "present"
  | "present progressive"
  /** The tense for completed actions: the compound past, or the preterite in Portuguese. */
  | "past"
  /** The tense for unfinished or repeated actions: the imperfect, or the simple past in German. */
  | "imperfect"
  | "future"
  | "conditional"
  | "past perfect"
  | "future perfect"
  | "conditional perfect"
  | "present perfect"
  | "immediate future"
  | "subjunctive"
  | "imperative";

export const translatedTableTenses = ["present", "past", "imperfect", "future", "conditional"] as const;

export interface ConjugationRules {
  persons: readonly ("I" | "you" | "he" | "we" | "they")[];
  /**
   * Returns the forms of a verb with their pronouns: "j'ai mangé", "tu as mangé". The imperative has no pronouns, and
   * weather verbs have only two forms.
   */
  formsIn(infinitive: string, tense: TranslatedTense): string[];
  imperativeEnglish: readonly ("" | "don't" | "let's" | "Let's")[];
}
