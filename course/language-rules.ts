import { lessonLanguage } from "./config.ts";
import { frenchRules } from "./french/language-rules.ts";
import { germanRules } from "./german/language-rules.ts";
import { italianRules } from "./italian/language-rules.ts";
import type { CommonLookups, SearchKeywords, TranslationPair } from "./lesson-content.ts";
import type { LessonKey } from "./map/menu-rows.ts";
import { portugueseRules } from "./portuguese/language-rules.ts";
import { spanishRules } from "./spanish/language-rules.ts";
import type { TranslatedVerbLessons } from "./verb/conjugation-tables.ts";

/** What the build must know about a course language to make the search and the dictionary. */
export interface LanguageRules {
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
  searchExamples: readonly (readonly [typed: string, lessons: string])[];
  search: SearchRules;
  verbLessons?: TranslatedVerbLessons;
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

export const languageRules: Record<typeof lessonLanguage, LanguageRules> = {
  Spanish: spanishRules,
  French: frenchRules,
  German: germanRules,
  Italian: italianRules,
  Portuguese: portugueseRules,
};

export const courseLanguageRules = languageRules[lessonLanguage];
