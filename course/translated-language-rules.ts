import { englishPlural } from "./english/plurals.ts";
import { withSharedKeywords } from "./english/search-keywords.ts";
import type { LanguageRules } from "./language-rules.ts";
import type { CourseMap } from "./map/course-map.ts";
import type { LessonKey } from "./map/menu-rows.ts";
import { type TranslatedVerbLessons, tableRowsInTense } from "./verb/conjugation-tables.ts";
import { formsOfTableRow, pastParticiple } from "./verb/table-row-forms.ts";

/** A course language whose lessons are translated from Spanish. */
export interface TranslatedLanguageParts
  extends Pick<LanguageRules, "searchExamples" | "search" | "englishReplacements"> {
  map: CourseMap;
  verbLessons: TranslatedVerbLessons;
  pluralOf(word: string, english: string): string | null;
  searchKeywords?: LanguageRules["searchKeywords"];
  untaughtWords?: LanguageRules["untaughtWords"];
}

/** Tells sentences from nouns by their English. "Le temps est couvert" looks like a noun, but "It's cloudy" doesn't. */
const looksLikeSentence = /\b(?:is|you)\b|^(?:It|There)'s|^(?:I|he|she|we|they|On) /;

export function rulesOfTranslatedLanguage(language: TranslatedLanguageParts): LanguageRules {
  const {
    map,
    verbLessons,
    pluralOf,
    searchExamples: searches,
    search,
    englishReplacements,
    searchKeywords = {},
    untaughtWords = [],
  } = language;
  const { from, verbs } = map.individual;
  return {
    verbs: () => [
      ...Object.entries(verbLessons.key).flatMap(([lessons, [infinitive, english]]) => {
        const [first, last = first] = lessons.split("-").map(Number);
        const keys = Array.from(
          { length: last! - first! + 1 },
          (_, index): LessonKey => `verb${first! + index}`,
        );
        return { lessons: keys, forms: [[infinitive, `to ${english}`] as [string, string]] };
      }),
      ...verbs.map(([infinitive, english], index) => ({
        lessons: [`verb${from + index}` as const],
        forms: [[infinitive, `to ${english}`] as [string, string]],
      })),
    ],
    pluralsAndFeminines([foreign, english]) {
      const many = looksLikeSentence.test(english) ? null : pluralOf(foreign, english);
      // Keeps the English of adjectives, which have no plural.
      const inEnglish = many?.includes(" / ") ? english : englishPlural(english);
      return many && inEnglish ? [[many, inEnglish]] : [];
    },
    verbFormsOfWord: () => [],
    formsOfTableRow,
    // Adds the simple present. Some tables only show "I am sleeping", but people also look up "I sleep".
    untaughtWords: [
      ...untaughtWords,
      ...verbs
        .flatMap((verb) => tableRowsInTense(verbLessons.conjugationRules, verb, "present"))
        .flatMap(({ foreign, english }) => formsOfTableRow([foreign, english])),
      ...[...Object.values(verbLessons.key), ...verbs].flatMap((verb) =>
        pastParticiple(verbLessons.conjugationRules, [...verb]),
      ),
    ],
    englishOfVerbWithPronouns: () => null,
    searchKeywords: withSharedKeywords(searchKeywords),
    properNames: "",
    searchExamples: searches,
    search,
    verbLessons,
    englishReplacements,
  };
}
