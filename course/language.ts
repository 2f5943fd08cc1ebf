import { lessonLanguage } from "./config.ts";
import { french } from "./french/language.ts";
import { german } from "./german/language.ts";
import { italian } from "./italian/language.ts";
import type { LessonKey } from "./map/menu-rows.ts";
import { portuguese } from "./portuguese/language.ts";
import type { CommonLookups, SearchKeywords, Translated } from "./records.ts";
import { spanish } from "./spanish/language.ts";
import type { VerbLessons } from "./verb/conjugation-tables.ts";

/**
 * What the list of words, and with it the search and the dictionary, must know of a course language. A language is a
 * folder of data and rules that brings this.
 */
export interface CourseLanguage {
  /** The verbs that lessons conjugate, with all their forms. */
  verbs(): { lessons: readonly LessonKey[]; forms: readonly Translated[] }[];
  /** Plurals and feminines of a taught word: of "El gato, Cat" also "Los gatos, Cats". */
  pluralsAndFeminines(word: Translated): Translated[];
  /** Every form of a verb that only a vocabulary lesson teaches; nothing for any other word. */
  verbFormsOfWord(word: Translated): Translated[];
  /** What people say of a row of a conjugation table, where `verbs` has no forms. */
  formsOfRow?(row: Translated): Translated[];
  /** What sentences say and no lesson teaches. */
  untaughtWords: readonly Translated[];
  /** What people ask the dictionary most in either language, and its answers. */
  commonLookups?: CommonLookups;
  /** Reads a word that is made of a known one and others: "dámelo". */
  englishOfCombinedWord(word: string, known: ReadonlyMap<string, string>): string | null;
  /** What learners call a lesson, beside its title and the words that it teaches. */
  keywords: Partial<Record<LessonKey, string>>;
  /** How a text goes on that asks for a lesson on grammar, without saying so: "I was (doing)". */
  grammarSearch?: SearchKeywords["grammar"];
  /** People and places in its sentences. */
  names: string;
  /** What learners type, and the lessons any of which should come first: "verb5 verb11". */
  searches: readonly (readonly [typed: string, lessons: string])[];
  search: SearchRules;
  /** Of languages whose lessons are translations: their conjugation tables. */
  verbLessons?: VerbLessons;
  /** And what the English of a Spanish lesson says there: its own name, and where travelers go. */
  englishReplacements?: Record<string, string>;
}

/** What the search keeps of the lessons, where languages differ. */
interface SearchRules {
  /** The exercises of a grammar category are found by the words of the lesson before them. */
  exercisesFollow?: true;
  /** Of conversations only what the second speaker says, as it is said; else each word once. */
  secondSpeaker?: true;
  /** Taught words are kept without accents and signs, but for adjectives in two forms. */
  plainWords?: true;
  /** "Travel Story: #2 - Getting a Car Ride", where the language calls it otherwise. */
  storyTitle?(title: string): string;
}

export const courseLanguages: Record<typeof lessonLanguage, CourseLanguage> = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
};

export const courseLanguage = courseLanguages[lessonLanguage];
