import { courseLanguage } from "./config.ts";
import { frenchBuildData } from "./french/language-build-data.ts";
import { germanBuildData } from "./german/language-build-data.ts";
import { italianBuildData } from "./italian/language-build-data.ts";
import type { CommonLookups, SearchKeywords, TranslationPair } from "./lesson-content.ts";
import type { LessonKey } from "./map/menu-rows.ts";
import { portugueseBuildData } from "./portuguese/language-build-data.ts";
import { spanishBuildData } from "./spanish/language-build-data.ts";
import type { VerbLessonTables } from "./verb/translated-conjugation-tables.ts";

/** What the build must know about a course language to make the search and the dictionary. */
export interface LanguageBuildData {
  verbs(): { lessons: readonly LessonKey[]; forms: readonly TranslationPair[] }[];
  pluralsAndFeminines(word: TranslationPair): TranslationPair[];
  verbFormsOfWord(word: TranslationPair): TranslationPair[];
  /** Lists the verb forms in a row of a conjugation table. Needed if `verbs` has only infinitives. */
  formsOfTableRow?(row: TranslationPair): TranslationPair[];
  untaughtWords: readonly TranslationPair[];
  commonLookups?: CommonLookups;
  englishOfVerbWithPronouns(word: string, known: ReadonlyMap<string, string>): string | null;
  searchKeywords: Partial<Record<LessonKey, string>>;
  grammarSearchPatterns?: SearchKeywords["grammar"];
  properNames: string;
  expectedSearchResults: readonly (readonly [typed: string, lessons: string])[];
  search: SearchRules;
  verbLessonTables?: VerbLessonTables;
  /** Replacements in the English of Spanish lessons, such as "French" for "Spanish". */
  englishReplacements?: Record<string, string>;
}

interface SearchRules {
  /** Whether the words of a lesson also find the exercise page that follows it. */
  exercisesRepeatLesson?: true;
  /** Whether only the words of a conversation's second speaker find it. Default: the words of both. */
  secondSpeakerOnly?: true;
  /** Whether the search index has taught words without accents. Adjectives in two forms keep theirs. */
  wordsWithoutAccents?: true;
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
