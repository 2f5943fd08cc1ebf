import { courseLanguageBasics } from "../../../course/course-language.ts";
import type { ExerciseItem, VocabItem, VocabLessonContent } from "../../../course/lesson-content.ts";
import { matchesAnyWord, type SpellingRules } from "../../exercise/answers/answer-spelling-check.ts";
import type { ContentWithoutAccentKeys } from "../../exercise/answers/typed-question-state.ts";
import type { WordWithPicture } from "../../exercise/choices/picture-choice.tsx";
import {
  englishPrompt,
  gapMarkup,
  type SentenceWithAndWithoutGap,
  withExerciseOverrides,
} from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import { plainText } from "../../ui/formatted-text.tsx";

/** A sentence with a gap for a word of the lesson, or a question that the word answers. */
export interface FillInContent extends SentenceWithAndWithoutGap {
  /** Number of the word in the lesson. */
  answer: number;
  english: string;
  picture: string;
  questionRecording: string;
  answerRecording: string;
}

export interface ExerciseWords {
  words: readonly ExerciseItem[];
  /**
   * The pictures of the words. Lessons with few words have one more picture, which is only offered as a wrong choice.
   */
  pictures: readonly WordWithPicture[];
  labels: readonly string[];
  /** Numbers of the words that exercises ask, counted from 1. */
  asked: number[];
  /** Numbers of the words that may be wrong choices. */
  offered: number[];
  fillIns: readonly FillInContent[];
  /** Typing one of these words in place of the answer is an error, even if only one letter differs. */
  taught: readonly string[];
}

const maxQuestions = 30;
const lastOfferedWord = 50;

/**
 * Returns the numbers of the words that may be wrong choices for the asked one. Leaves out words with the same meaning,
 * such as another way to say "6:45".
 */
export function wrongChoiceNumbers(
  { words, offered }: Pick<ExerciseWords, "words" | "offered">,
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

export const pictureWithEnglish = ({ picture, english }: WordWithPicture): WordWithPicture => ({
  picture,
  english,
});

export function exerciseWords(
  { items, decoy, fillIns }: VocabLessonContent,
  random: () => number,
): ExerciseWords {
  const numbersOf = (isChosen: (item: VocabItem) => boolean) =>
    items.flatMap((item, index) => (isChosen(item) ? [index + 1] : []));
  const words = items.map(withExerciseOverrides);
  const asked = numbersOf((item) => item.asked !== false);
  const offered = numbersOf((item) => item.offered !== false).filter((number) => number <= lastOfferedWord);
  return {
    words,
    pictures: [...words, ...(decoy ? [decoy] : [])].map(pictureWithEnglish),
    labels: items.map(({ foreign }) => splitArticle(plainText(foreign)).answer),
    asked: shuffle(asked, random).slice(0, maxQuestions),
    offered: decoy ? [...offered, items.length + 1] : offered,
    fillIns: fillIns.map(({ answer, question, solution, picture }) => ({
      answer,
      withGap: question.foreign.replace(/_+/g, `<strong>${gapMarkup(8)}</strong>`),
      complete: `<i>${solution.foreign}</i>`,
      english: solution.english,
      picture,
      questionRecording: question.recording,
      answerRecording: solution.recording,
    })),
    taught: taughtForms(items),
  };
}

/** Returns each word with and without its article, in both genders: "El gato", "gato", "La gata", "gata". */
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

export const wordQuestionContent = (word: ExerciseItem): ContentWithoutAccentKeys => ({
  picture: word.picture,
  english: englishPrompt(word),
  ...splitArticle(plainText(word.foreign)),
});

/** Splits "La cena" into "La " and "cena". Takes the last article that matches: "De la ", not "De ". */
export function splitArticle(word: string, { articles } = courseLanguageBasics) {
  const article = articles.findLast((one) => word.startsWith(one)) ?? "";
  return { article, answer: word.slice(article.length) };
}
