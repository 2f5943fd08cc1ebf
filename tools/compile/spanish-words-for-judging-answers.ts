import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import type { AnyLessonContent, TranslationPair } from "../../course/lesson-content.ts";
import { numberInSpanish } from "../../course/number-spelling.ts";
import { notSynonymsOf } from "../../course/spanish/not-synonyms.ts";
import { wordsThatAreNoTypos } from "../../course/spanish/not-typos.ts";
import { markedWordPairs, taughtWords } from "./search-keywords.ts";

/**
 * The words and phrases that exist in Spanish, as far as the course knows them. One of them in place of the answer is
 * an error, not a typo.
 */
export interface ExistingSpanishWords {
  texts: ReadonlySet<string>;
  /**
   * Returns words that learners may confuse with this one: other forms of the same verb ("duelen" for "duele"), other
   * pronouns ("te" for "me") and other numbers.
   */
  relatedWords(word: string): readonly string[];
}

export function existingSpanishWords(lessons: readonly AnyLessonContent[]): ExistingSpanishWords {
  const { extraDictionaryWords, pluralsAndFeminines, verbFormsOfWord, verbs } = courseLanguageBuildData;
  const taught = [
    ...lessons.flatMap((lesson) => [...taughtWords(lesson), ...markedWordPairs(lesson)]),
    ...extraDictionaryWords,
  ];
  const conjugated = [
    ...verbs().map(({ forms }) => forms),
    ...taught.map(([foreign, english]) => verbFormsOfWord([foreign, english.toLowerCase()])),
  ]
    .map(foreignTexts)
    .map((forms) => [...forms, ...forms.flatMap(vosotrosForms)]);
  const formsOfSameVerb = new Map<string, string[][]>();
  for (const forms of conjugated)
    for (const form of new Set(forms))
      formsOfSameVerb.set(form, [...(formsOfSameVerb.get(form) ?? []), forms]);
  const texts = [
    ...foreignTexts([...taught, ...taught.flatMap(pluralsAndFeminines)]),
    ...conjugated.flat(),
    ...wordsThatAreNoTypos(),
  ];
  return {
    texts: new Set(texts.flatMap((text) => [text, ...text.split(" ")])),
    relatedWords: (word) => [
      ...notSynonymsOf(word),
      ...(formsOfSameVerb.get(word) ?? []).flat(),
      ...(numbers.has(word) ? numbers : []),
      ...withOtherPronoun(word),
    ],
  };
}

const foreignTexts = (words: readonly TranslationPair[]): string[] =>
  words.flatMap(([foreign]) =>
    foreign
      .toLowerCase()
      .replace(/[¿?¡!.,…()]/g, "")
      .split(" / ")
      .map((text) => text.replace(/^(?:el|la|los|las) /, "")),
  );

/**
 * Returns the "vosotros" form of a verb, without accents: "hablais" for "hablamos". The course doesn't teach it, but it
 * is a real word, not a typo.
 */
const vosotrosForms = (form: string): string[] =>
  /mos$/.test(form) ? [form.replace(/i?mos$/, "is")] : /ste$/.test(form) ? [`${form}is`] : [];

const numbers = new Set(
  Array.from({ length: 1000 }, (_, number) => numberInSpanish(number).split(" ")).flat(),
);
numbers.delete("y");

/**
 * Returns the verb with every pronoun and without one: "divertirme" and "divertir" for "divertirse". Also works for
 * commands: "cuídate".
 */
function withOtherPronoun(word: string): string[] {
  const [, verb] =
    /^(\S+[aeií]r)(?:me|te|se|nos)?$/.exec(word) ?? /^(\S*[áéíóú]\S+)(?:me|te|se|nos)$/.exec(word) ?? [];
  return verb ? ["", "me", "te", "se", "nos"].map((pronoun) => verb + pronoun) : [];
}
