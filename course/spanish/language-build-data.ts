import { englishPlural } from "../english/plurals.ts";
import { withSharedSearchKeywords } from "../english/shared-search-keywords.ts";
import { firstVerbMeaning } from "../english/verb-phrase.ts";
import type { LanguageBuildData } from "../language-build-data.ts";
import type { TranslationPair } from "../lesson-content.ts";
import type { LessonKey } from "../map/lesson-keys-and-rows.ts";
import { individualVerbs } from "../map/verb-menu-rows.ts";
import { expressVerbLessons } from "../verb/express-verb-lessons.ts";
import { individualVerbLessons } from "../verb/individual-verb-lessons.ts";
import { keyVerbLessons } from "../verb/key-verb-lessons.ts";
import { englishOfVerbWithPronouns } from "./attached-pronoun-translation.ts";
import { englishSpanishEntries } from "./english-spanish-dictionary.ts";
import { expectedSearchResults } from "./expected-search-results.ts";
import { extraDictionaryWords, properNames } from "./extra-dictionary-words.ts";
import { grammarSearchPatterns } from "./grammar-search-patterns.ts";
import { feminineOfPerson, pluralOfNounPhrase } from "./noun-forms.ts";
import { searchKeywords } from "./search-keywords.ts";
import { spanishEnglishEntries } from "./spanish-english-dictionary.ts";
import { formsOfVerb, type VerbWithEnglish } from "./verb-forms.ts";

export const spanishBuildData: LanguageBuildData = {
  verbs: () => taughtVerbs().map(({ lessons, verb }) => ({ lessons, forms: formsOfVerb(verb) })),
  pluralsAndFeminines,
  verbFormsOfWord([foreign, english]) {
    // Only vocabulary lessons that teach verbs write "to" in lower case. "To write" in a lesson about letters doesn't
    // count: otherwise a search for "escribo" would show that lesson before the one that teaches "escribir".
    const isVerb = /^\S*[aeií]r(?:se)?$/.test(foreign) && english.startsWith("to ");
    return isVerb ? formsOfVerb(withEnglishOfLessons(foreign, english.slice(3))) : [];
  },
  extraDictionaryWords,
  commonLookups: { english: englishSpanishEntries, foreign: spanishEnglishEntries },
  englishOfVerbWithPronouns,
  searchKeywords: withSharedSearchKeywords(searchKeywords),
  grammarSearchPatterns,
  properNames,
  expectedSearchResults,
  search: { endsWithEmptyGrammarEntry: true, wordsInBoldAreSentences: true },
};

function taughtVerbs(): { lessons: LessonKey[]; verb: VerbWithEnglish }[] {
  const keyLessons = Object.entries(keyVerbLessons);
  const keyVerbs = new Set(keyLessons.map(([, { verb }]) => verb));
  return [
    ...[...keyVerbs].map((verb) => ({
      lessons: keyLessons
        .filter(([, lesson]) => lesson.verb === verb)
        .map(([number]): LessonKey => `verb${Number(number)}`),
      verb,
    })),
    ...individualVerbs.verbs.map(([infinitive, english], index) => ({
      lessons: [`verb${individualVerbs.from + index}` as const],
      verb: withEnglishOfLessons(infinitive, english),
    })),
    ...Object.entries(expressVerbLessons).flatMap(([number, { verbs }]) =>
      verbs.map(([infinitive, english]) => ({
        lessons: [`verb${Number(number)}` as const],
        verb: { infinitive, english },
      })),
    ),
  ];
}

/**
 * Some past tenses have a meaning of their own: "conocí" is "I met", not "I knew". Adds the English that lessons use
 * for them.
 */
function withEnglishOfLessons(infinitive: string, english: string): VerbWithEnglish {
  const taught = [
    ...Object.values(keyVerbLessons).map(({ verb }) => verb),
    ...Object.values(individualVerbLessons),
  ];
  const lesson = taught.find(
    (verb) =>
      verb.infinitive.toLowerCase() === infinitive.toLowerCase() &&
      firstVerbMeaning(verb.english) === english,
  );
  const { preterite, imperfect } = lesson?.englishByTense ?? {};
  const englishByTense = {
    // Removes the "have" of "have met", which the tables often show for the preterite.
    ...(preterite && { preterite: preterite.replace(/^have /, "") }),
    ...(imperfect && { imperfect }),
  };
  return { infinitive, english, englishByTense };
}

function pluralsAndFeminines([foreign, english]: TranslationPair): TranslationPair[] {
  const [masculine, feminine] = foreign.split(" / ");
  if (feminine) return [[`${pluralOfNounPhrase(masculine!)} / ${pluralOfNounPhrase(feminine)}`, english]];
  const isName = foreign === english || /^(?:el|la) \p{Lu}\p{Ll}/u.test(foreign);
  const isNoun = /^(?:el|la) /i.test(foreign) && !/,| está /.test(foreign);
  if (isName || !isNoun) return [];
  const forms: TranslationPair[] = [];
  const plural = englishPlural(english);
  if (plural) forms.push([pluralOfNounPhrase(foreign), plural]);
  // Makes no feminine of "nephew" and "brother-in-law". English has words of its own for it: "niece" and
  // "sister-in-law".
  const woman = /^(?:nephew|brother)/i.test(english) ? null : feminineOfPerson(foreign);
  if (woman) {
    const inEnglish = english.replace(/man$/, "woman");
    forms.push([woman, inEnglish], ...pluralsAndFeminines([woman, inEnglish]));
  }
  return forms;
}
