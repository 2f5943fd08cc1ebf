import { language } from "../../../course/config.ts";
import type { ExerciseItem, VocabItem, VocabLessonContent } from "../../../course/records.ts";
import type { CaptionedPicture } from "../../exercise/picture-choice.tsx";
import { gap, promptOf, withQuestionTexts } from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import { isOneOf, type SpellingRules } from "../../exercise/spelling.ts";
import type { GapQuestion } from "../../exercise/typed-answer.ts";
import { plainText } from "../../ui/course-text.tsx";

/** A sentence with a gap, or a question that one of the words answers. */
export interface FillIn {
  /** Number of the word that is right. */
  answer: number;
  /** Course markup. */
  asked: string;
  whole: string;
  english: string;
  picture: string;
  /** Recordings of the question and of the whole answer. */
  question: string;
  recording: string;
}

/** The words of a page with exercises. They are numbered from 1. */
export interface WordLists {
  words: readonly ExerciseItem[];
  /** By number, as a choice among pictures; after the words may come one that is never right. */
  pictures: readonly CaptionedPicture[];
  /** By number, as a choice of a fill-in question. */
  labels: readonly string[];
  /** Numbers of the words that are asked; offered as a wrong choice may be others. */
  asked: number[];
  offered: number[];
  fillIns: readonly FillIn[];
  /** All that the lesson teaches: typed for another word it is no misspelling. */
  taught: readonly string[];
}

const mostQuestions = 30;
/** Of very many words only the first ones are wrong choices. */
const lastOffered = 50;

/** Numbers of the words that are wrong choices for another one: none that says the same, as two clocks for 6:45. */
export function wrongWords(
  { words, offered }: Pick<WordLists, "words" | "offered">,
  asked: number,
): number[] {
  const right = words[asked - 1]!;
  return offered.filter((number) => {
    const other = words[number - 1];
    return !other || !(meansSame(right, other) || meansSame(other, right));
  });
}

const meansSame = (word: ExerciseItem, other: ExerciseItem) =>
  word.english === other.english || word.fits?.some((fit) => isOneOf(taughtForms([other]), fit));

export const captionedPicture = ({ picture, english }: CaptionedPicture): CaptionedPicture => ({
  picture,
  english,
});

/** What a lesson asks for as long as its page stands: of many words a part. */
export function wordListsOf({ items, decoy, fillIns }: VocabLessonContent, random: () => number): WordLists {
  const numbersOf = (isChosen: (item: VocabItem) => boolean) =>
    items.flatMap((item, index) => (isChosen(item) ? [index + 1] : []));
  const words = items.map(withQuestionTexts);
  const asked = numbersOf((item) => item.asked !== false);
  const offered = numbersOf((item) => item.offered !== false).filter((number) => number <= lastOffered);
  return {
    words,
    pictures: [...words, ...(decoy ? [decoy] : [])].map(captionedPicture),
    labels: items.map(({ foreign }) => splitArticle(plainText(foreign)).answer),
    asked: shuffle(asked, random).slice(0, mostQuestions),
    offered: decoy ? [...offered, items.length + 1] : offered,
    fillIns: fillIns.map(({ answer, question, solution, picture }) => ({
      answer,
      asked: question.foreign.replace(/_+/g, `<strong>${gap(8)}</strong>`),
      whole: `<i>${solution.foreign}</i>`,
      english: solution.english,
      picture,
      question: question.recording,
      recording: solution.recording,
    })),
    taught: taughtForms(items),
  };
}

/** The words with and without their articles, adjectives in both forms. */
export const taughtForms = (items: readonly ExerciseItem[]): string[] =>
  items.flatMap(({ foreign }) =>
    plainText(foreign)
      .split(" / ")
      .flatMap((form) => [form, splitArticle(form).answer]),
  );

/** How a typed word is judged. */
export const wordRules = (
  { fits, others = [] }: Pick<ExerciseItem, "fits" | "others">,
  taught: readonly string[] = [],
): SpellingRules => ({ nearMissShare: 0.7, fits, others: [...others, ...taught] });

// Typed answers

/** A word to be typed for its English and its picture. */
export const typedWordQuestion = (word: ExerciseItem): GapQuestion => ({
  picture: word.picture,
  english: promptOf(word),
  ...splitArticle(plainText(word.foreign)),
});

/** What is to be typed. The article before it is shown; of several that fit, the last in the list. */
export function splitArticle(word: string, { articles } = language) {
  const article = articles.findLast((one) => word.startsWith(one)) ?? "";
  return { article, answer: word.slice(article.length) };
}
