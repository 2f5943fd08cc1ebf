import { courseLanguage } from "./course-language.ts";
import { frenchBuildData } from "./french/language-build-data.ts";
import { germanBuildData } from "./german/language-build-data.ts";
import { italianBuildData } from "./italian/language-build-data.ts";
import type { CommonLookups, SearchKeywords, TranslationPair } from "./lesson-content.ts";
import type { LessonKey } from "./map/lesson-keys-and-rows.ts";
import { portugueseBuildData } from "./portuguese/language-build-data.ts";
import { spanishBuildData } from "./spanish/language-build-data.ts";
import type { ConjugationTableSettings } from "./verb/conjugation-tables-of-translated-courses.ts";

/**
 * What the tools must know about a course language, for the search, the dictionary, the checks and the translation of
 * lessons. The app never loads it.
 */
export interface LanguageBuildData {
  verbs(): { lessons: readonly LessonKey[]; forms: readonly TranslationPair[] }[];
  pluralsAndFeminines(word: TranslationPair): TranslationPair[];
  verbFormsOfWord(word: TranslationPair): TranslationPair[];
  /**
   * Returns the verb forms in a row of a conjugation table: "il est arrivé(e)" gives "il est arrivé" and "elle est
   * arrivée". Spanish doesn't need this.
   */
  expandTableRow?(row: TranslationPair): TranslationPair[];
  extraDictionaryWords: readonly TranslationPair[];
  commonLookups?: CommonLookups;
  englishOfVerbWithPronouns(word: string, known: ReadonlyMap<string, string>): string | null;
  searchKeywords: Partial<Record<LessonKey, string>>;
  grammarSearchPatterns?: SearchKeywords["grammar"];
  properNames: string;
  expectedSearchResults: readonly (readonly [typed: string, lessons: string])[];
  search: SearchRules;
  conjugationTableSettings?: ConjugationTableSettings;
  /** Words to replace in the English of Spanish lessons: "Spanish" becomes "French". */
  englishReplacements?: Record<string, string>;
}

interface SearchRules {
  /** Whether a search that finds a grammar lesson also finds the exercise page after it. */
  exercisesRepeatLesson?: true;
  /** Whether the list of grammar lessons ends with an empty entry. Other programs expect it. */
  endsWithEmptyGrammarEntry?: true;
  /** Whether the search finds a conversation only by what its second speaker says. Default: by the words of both. */
  secondSpeakerOnly?: true;
  /**
   * Whether the search index has taught words without their accents. Adjectives with two forms always keep them:
   * "Rápido / Rápida".
   */
  wordsWithoutAccents?: true;
  /** Whether the index treats vocabulary that is shown in bold like sentences. Other programs expect it. */
  wordsInBoldAreSentences?: true;
  changeTravelStoryTitle?(title: string): string;
}

export const languageBuildData: Record<typeof courseLanguage, LanguageBuildData> = {
  Spanish: spanishBuildData,
  French: frenchBuildData,
  German: germanBuildData,
  Italian: italianBuildData,
  Portuguese: portugueseBuildData,
};

export const courseLanguageBuildData = languageBuildData[courseLanguage];
