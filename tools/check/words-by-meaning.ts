/*
 * Builds a dictionary of the whole course that leads from an English meaning to the Spanish words
 * taught for it, and remembers which other answers the questions accept. The data comes from the
 * typed questions of the compilable lessons, extra dictionary words and verb infinitives. Meanings
 * are cut up by the same function when stored and when looked up, so both sides must keep using
 * it.
 */
import { normalizeAnswer } from "../../app/exercise/answers/answer-spelling-check.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import { removeAccents } from "../../course/accent-removal.ts";
import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import { compilableLessons } from "../compilable-lessons.ts";
import { type TypedQuestion, typedQuestionsOfLesson } from "./typed-questions.ts";

export interface WordsByMeaning {
  taughtFor(english: string): string[];
  isAcceptedElsewhere(answer: string, word: string): boolean;
}

/**
 * Holds the promise rather than its result, so callers that ask during the compilation share one
 * run.
 */
let wordsByMeaning: Promise<WordsByMeaning> | undefined;
export function courseWordsByMeaning(): Promise<WordsByMeaning> {
  wordsByMeaning ??= compileWordsByMeaning();
  return wordsByMeaning;
}

async function compileWordsByMeaning(): Promise<WordsByMeaning> {
  const questionsByLesson = await Promise.all(
    compilableLessons().map((lesson) => typedQuestionsOfLesson(...lesson)),
  );
  const byEnglish = new Map<string, Set<string>>();
  const acceptedAnswers = new Map<string, string[]>();
  const add = (foreign: string, english: string) => {
    for (const meaning of meaningsOf(english))
      byEnglish.set(meaning, (byEnglish.get(meaning) ?? new Set()).add(foreign));
  };
  for (const typedQuestion of questionsByLesson.flat()) {
    const { question, rules, answerEnglish } = typedQuestion;
    const key = normalizeAnswer(question.answer);
    // Several questions can have the same answer, so their accepted words are joined instead of
    // replaced. This happens even for questions without `answerEnglish`, which add nothing to the
    // dictionary.
    acceptedAnswers.set(key, [...(acceptedAnswers.get(key) ?? []), ...(rules.fits ?? [])]);
    if (answerEnglish) for (const word of taughtWordsOf(typedQuestion)) add(word, answerEnglish);
  }
  for (const [foreign, english] of courseLanguageBuildData.extraDictionaryWords)
    add(foreign.split(" / ")[0]!, english);
  // Of the verb forms, only those whose English starts with "to " go in.
  for (const [foreign, english] of courseLanguageBuildData.verbs().flatMap(({ forms }) => forms))
    if (english.startsWith("to ")) add(foreign, english);
  return {
    taughtFor: (english) => [
      ...new Set(meaningsOf(english).flatMap((meaning) => [...(byEnglish.get(meaning) ?? [])])),
    ],
    isAcceptedElsewhere: (answer, word) =>
      (acceptedAnswers.get(normalizeAnswer(answer)) ?? []).some((one) => areFormsOfSameWord(one, word)),
  };
}

/**
 * Returns the answer and its synonyms. For a sentence, returns only the answer: other accepted words may fit there with
 * a different meaning.
 */
const taughtWordsOf = ({ question, rules }: TypedQuestion) =>
  [question.answer, ...(question.sentence ? [] : (rules.fits ?? []))].map((word) => {
    // A word with its own article keeps it, so it doesn't get a second one from the question.
    const hasArticle = /^(?:el|la|los|las) /i.test(word);
    return ((hasArticle ? "" : (question.article ?? "")) + word.replace(/[.¡!¿?]/g, "")).toLowerCase();
  });

/**
 * Turns "The car (old) / an auto" into "car" and "auto". Notes go before the split, so a comma
 * inside one can't cut it; "(formal)" and "(informal)" stay because they tell meanings apart.
 * "Yes, please" remains one meaning.
 */
const meaningsOf = (english: string) =>
  plainText(english)
    .toLowerCase()
    .replace(/\((?!(?:in)?formal).*?\)/g, "")
    .split(/\s*(?:\/|,(?= (?!please|thanks)))\s*/)
    .map((meaning) => meaning.replace(/^(?:an?|the) |[.?]/g, "").trim())
    .filter((meaning) => meaning !== "");

const littleWords = new Set(["el", "la", "los", "las", "de", "del", "a", "al"]);

/** Returns true for "próximo" and "próxima", and for "antes" and "antes de". */
export function areFormsOfSameWord(one: string, other: string): boolean {
  const [first, second] = [one, other].map((text) => {
    const words = text.toLowerCase().split(" ");
    const mainWords = words.filter((word) => !littleWords.has(word));
    // Words made up only of little words keep them; otherwise "el" and "de" would both become
    // empty and count as equal. The ending is then cut: "acostarse" becomes "acostar", and "clase"
    // and "clases" both become "clas".
    return (mainWords.length > 0 ? mainWords : words)
      .map((word) => removeAccents(normalizeAnswer(word)).replace(/(?<=r)se$|[aeo]?s?$/, ""))
      .join(" ");
  });
  return first === second;
}
