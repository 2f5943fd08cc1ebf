import { lessonLanguage } from "./config.ts";
import { french } from "./french/language.ts";
import { german } from "./german/language.ts";
import { italian } from "./italian/language.ts";
import type { CommonLookups, SearchKeywords, TranslationPair } from "./lesson-records.ts";
import type { LessonKey } from "./map/menu-rows.ts";
import { portuguese } from "./portuguese/language.ts";
import { spanish } from "./spanish/language.ts";
import type { TranslatedVerbLessons } from "./verb/conjugation-tables.ts";

/** Everything about a course language that the build needs for the search and the dictionary. */
export interface CourseLanguage {
  /** The verbs that lessons conjugate, with all their forms. */
  verbs(): { lessons: readonly LessonKey[]; forms: readonly TranslationPair[] }[];
  /** Plurals and feminines of a taught word: "Los gatos, Cats" for "El gato, Cat". */
  pluralsAndFeminines(word: TranslationPair): TranslationPair[];
  /** All forms of a verb that is taught as vocabulary. Empty for other words. */
  verbFormsOfWord(word: TranslationPair): TranslationPair[];
  /**
   * All verb forms that a row of a conjugation table stands for. Languages whose `verbs` lists only infinitives need
   * this.
   */
  formsOfTableRow?(row: TranslationPair): TranslationPair[];
  /** Words in the course's sentences that no lesson teaches. */
  untaughtWords: readonly TranslationPair[];
  /** The most frequent look-ups in the dictionary, with their answers. */
  commonLookups?: CommonLookups;
  /** The English of a verb with attached pronouns, such as "dámelo". Null for other words. */
  englishOfVerbWithPronouns(word: string, known: ReadonlyMap<string, string>): string | null;
  /** Further search keywords of lessons. The search also finds lessons by their titles and taught words. */
  keywords: Partial<Record<LessonKey, string>>;
  /** Patterns that find a grammar lesson by an example: "I was doing". */
  grammarSearchPatterns?: SearchKeywords["grammar"];
  /** Names of people and places in the course's sentences. */
  properNames: string;
  /** Searches as learners type them, with the lessons that may come first: "verb5 verb11". */
  searchExamples: readonly (readonly [typed: string, lessons: string])[];
  search: SearchRules;
  /** Conjugation tables, if the lessons are translated from Spanish. */
  verbLessons?: TranslatedVerbLessons;
  /** Replacements in English texts of Spanish lessons, such as "French" for "Spanish". */
  englishReplacements?: Record<string, string>;
}

/** Settings for the search index of a course language. */
interface SearchRules {
  /** Indexes the exercise page of a grammar category by the words of the lesson before it. */
  exercisesFollow?: true;
  /** Indexes all that the second speaker of a conversation says. Default: the words of both speakers, each once. */
  secondSpeaker?: true;
  /** Indexes taught words without accents and punctuation, except for adjectives in two forms. */
  plainWords?: true;
  /** Changes the title of a travel story lesson. */
  changeTravelStoryTitle?(title: string): string;
}

export const courseLanguages: Record<typeof lessonLanguage, CourseLanguage> = {
  Spanish: spanish,
  French: french,
  German: german,
  Italian: italian,
  Portuguese: portuguese,
};

export const courseLanguage = courseLanguages[lessonLanguage];
