import { language } from "../../../course/config.ts";
import type { ExerciseItem, VocabItem, VocabLessonContent } from "../../../course/records.ts";
import type { CaptionedPicture } from "../../exercise/picture-choice.tsx";
import {
  englishPrompt,
  type GapSentence,
  sentenceGap,
  withQuestionTexts,
} from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import { matchesAnyWord, type SpellingRules } from "../../exercise/spelling.ts";
import type { GapQuestion } from "../../exercise/typed-answer.ts";
import { plainText } from "../../ui/course-text.tsx";

/** A question whose answer is one of the lesson's words: a sentence with a gap, or a question to reply to. */
export interface FillIn extends GapSentence {
  /** Number of the right word in the lesson's list. */
  answer: number;
  english: string;
  picture: string;
  /** Addresses of two recordings: the question, and the complete answer. */
  question: string;
  recording: string;
}

/** The words that a page's exercises use. They are numbered from 1. */
export interface WordLists {
  words: readonly ExerciseItem[];
  /** The words as pictures to choose from, by number. There may be one more picture, which is never right. */
  pictures: readonly CaptionedPicture[];
  /** The words as choices for sentences with a gap, by number. */
  labels: readonly string[];
  /**
   * `asked` are the numbers of the words that exercises ask, `offered` those of the words that can be wrong choices.
   */
  asked: number[];
  offered: number[];
  fillIns: readonly FillIn[];
  /** All words that the lesson teaches. Typing one of them in place of another is an error, not a misspelling. */
  taught: readonly string[];
}

const maxQuestions = 30;
/** The last word that is offered as a wrong choice. Later words of long lists are never offered. */
const lastWrongChoice = 50;

/**
 * Numbers of the wrong choices for a word. Words with the same meaning are left out: a second clock that shows 6:45
 * would be right too.
 */
export function wrongWords(
  { words, offered }: Pick<WordLists, "words" | "offered">,
  asked: number,
): number[] {
  const right = words[asked - 1]!;
  return offered.filter((number) => {
    const other = words[number - 1];
    return !other || !(hasSameMeaning(right, other) || hasSameMeaning(other, right));
  });
}

const hasSameMeaning = (word: ExerciseItem, other: ExerciseItem) =>
  word.english === other.english || word.fits?.some((fit) => matchesAnyWord(taughtForms([other]), fit));

export const captionedPicture = ({ picture, english }: CaptionedPicture): CaptionedPicture => ({
  picture,
  english,
});

/** The words for a lesson's exercises. From a long lesson, some words are drawn when the page opens. */
export function wordListsOf({ items, decoy, fillIns }: VocabLessonContent, random: () => number): WordLists {
  const numbersOf = (isChosen: (item: VocabItem) => boolean) =>
    items.flatMap((item, index) => (isChosen(item) ? [index + 1] : []));
  const words = items.map(withQuestionTexts);
  const asked = numbersOf((item) => item.asked !== false);
  const offered = numbersOf((item) => item.offered !== false).filter((number) => number <= lastWrongChoice);
  return {
    words,
    pictures: [...words, ...(decoy ? [decoy] : [])].map(captionedPicture),
    labels: items.map(({ foreign }) => splitArticle(plainText(foreign)).answer),
    asked: shuffle(asked, random).slice(0, maxQuestions),
    offered: decoy ? [...offered, items.length + 1] : offered,
    fillIns: fillIns.map(({ answer, question, solution, picture }) => ({
      answer,
      withGap: question.foreign.replace(/_+/g, `<strong>${sentenceGap(8)}</strong>`),
      complete: `<i>${solution.foreign}</i>`,
      english: solution.english,
      picture,
      question: question.recording,
      recording: solution.recording,
    })),
    taught: taughtForms(items),
  };
}

/** Every form of the given words: with and without their article, and both genders of adjectives. */
export const taughtForms = (items: readonly ExerciseItem[]): string[] =>
  items.flatMap(({ foreign }) =>
    plainText(foreign)
      .split(" / ")
      .flatMap((form) => [form, splitArticle(form).answer]),
  );

export const wordSpellingRules = (
  { fits, others = [] }: Pick<ExerciseItem, "fits" | "others">,
  taught: readonly string[] = [],
): SpellingRules => ({ nearMissShare: 0.7, fits, others: [...others, ...taught] });

/** Creates a question that asks for the word shown by a picture and its English. */
export const typedWordQuestion = (word: ExerciseItem): GapQuestion => ({
  picture: word.picture,
  english: englishPrompt(word),
  ...splitArticle(plainText(word.foreign)),
});

/**
 * Splits a word into its article, which is shown, and the rest, which the learner types. If several articles match, the
 * last one in the list counts.
 */
export function splitArticle(word: string, { articles } = language) {
  const article = articles.findLast((one) => word.startsWith(one)) ?? "";
  return { article, answer: word.slice(article.length) };
}
