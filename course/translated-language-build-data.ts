import { englishPlural } from "./english/plurals.ts";
import { withSharedSearchKeywords } from "./english/shared-search-keywords.ts";
import type { LanguageBuildData } from "./language-build-data.ts";
import type { CourseMap } from "./map/course-map-format.ts";
import { parseLessonKeys } from "./map/lesson-keys-and-rows.ts";
import {
  type ConjugationTableSettings,
  tableRowsInTense,
} from "./verb/conjugation-tables-of-translated-courses.ts";
import { expandTableRow, participleWithEnglish } from "./verb/dictionary-verb-forms-of-translated-courses.ts";

/** What a language must provide if its lessons are translated from Spanish. */
interface TranslatedLanguageDefinition
  extends Pick<LanguageBuildData, "expectedSearchResults" | "search" | "englishReplacements"> {
  map: CourseMap;
  conjugationTableSettings: ConjugationTableSettings;
  pluralOf(word: string, english: string): string | null;
  searchKeywords?: LanguageBuildData["searchKeywords"];
  extraDictionaryWords?: LanguageBuildData["extraDictionaryWords"];
}

/** Tells sentences from nouns by their English. "Le temps est couvert" looks like a noun, but "It's cloudy" doesn't. */
const looksLikeSentence = /\b(?:is|you)\b|^(?:It|There)'s|^(?:I|he|she|we|they|On) /;

export function buildDataOfTranslatedLanguage(language: TranslatedLanguageDefinition): LanguageBuildData {
  const {
    map,
    conjugationTableSettings,
    pluralOf,
    expectedSearchResults,
    search,
    englishReplacements,
    searchKeywords = {},
    extraDictionaryWords = [],
  } = language;
  const { from, verbs } = map.individual;
  return {
    verbs: () => [
      ...Object.entries(conjugationTableSettings.keyVerbs).map(([lessons, [infinitive, english]]) => ({
        lessons: parseLessonKeys(`verb${lessons}`),
        forms: [[infinitive, `to ${english}`] as [string, string]],
      })),
      ...verbs.map(([infinitive, english], index) => ({
        lessons: [`verb${from + index}` as const],
        forms: [[infinitive, `to ${english}`] as [string, string]],
      })),
    ],
    pluralsAndFeminines([foreign, english]) {
      const many = looksLikeSentence.test(english) ? null : pluralOf(foreign, english);
      // A plural with "/" belongs to an adjective ("Blancs / Blanches"), whose English stays the same.
      const inEnglish = many?.includes(" / ") ? english : englishPlural(english);
      return many && inEnglish ? [[many, inEnglish]] : [];
    },
    verbFormsOfWord: () => [],
    expandTableRow,
    // Verb forms that people look up, but some tables don't show: the simple present ("I sleep" beside "I am sleeping")
    // and the past participle.
    extraDictionaryWords: [
      ...extraDictionaryWords,
      ...verbs
        .flatMap((verb) => tableRowsInTense(conjugationTableSettings.conjugationRules, verb, "present"))
        .flatMap(({ foreign, english }) => expandTableRow([foreign, english])),
      ...[...Object.values(conjugationTableSettings.keyVerbs), ...verbs].flatMap((verb) =>
        participleWithEnglish(conjugationTableSettings.conjugationRules, [...verb]),
      ),
    ],
    englishOfVerbWithPronouns: () => null,
    searchKeywords: withSharedSearchKeywords(searchKeywords),
    properNames: "",
    expectedSearchResults,
    search,
    conjugationTableSettings,
    englishReplacements,
  };
}
