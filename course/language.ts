import { config } from "../app/config.ts";
import type { LessonKey } from "./map/rows.ts";
import type { Translated } from "./records.ts";
import { spanish } from "./spanish/language.ts";

/**
 * What the list of words, and with it the search and the dictionary, must know of a course language. A language is a
 * folder of data and rules that brings this.
 */
export interface CourseLanguage {
  /** The verbs that lessons conjugate, with all their forms. */
  verbs(): { lessons: readonly LessonKey[]; forms: readonly Translated[] }[];
  /** Plurals and feminines of a taught word: of "El gato, Cat" also "Los gatos, Cats". */
  otherForms(word: Translated): Translated[];
  /** Every form of a verb that only a vocabulary lesson teaches; nothing for any other word. */
  formsOfWord(word: Translated): Translated[];
  /** What sentences say and no lesson teaches. */
  furtherWords: readonly Translated[];
  /** Reads a word that is made of a known one and others: "dámelo". */
  madeOf(word: string, known: ReadonlyMap<string, string>): string | null;
  /** What learners call a lesson, beside its title and the words that it teaches. */
  keywords: Partial<Record<LessonKey, string>>;
  /** People and places in its sentences. */
  names: string;
  /** What learners type, and the lessons any of which should come first: "verb5 verb11". */
  searches: readonly (readonly [typed: string, lessons: string])[];
}

const languages: Partial<Record<typeof config.lessonLanguage, CourseLanguage>> = { Spanish: spanish };

export const courseLanguage = languages[config.lessonLanguage]!;
