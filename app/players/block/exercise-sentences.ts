import { language } from "../../../course/config.ts";
import type { BlockExercisePage, Card, ExerciseItem } from "../../../course/records.ts";
import { gap, promptOf, withQuestionTexts } from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import { isFairChoice, normalized, type SpellingRules } from "../../exercise/spelling.ts";
import type { GapQuestion } from "../../exercise/typed-answer.ts";
import { plainText } from "../../ui/course-text.tsx";

/** The sentences of a page with exercises, in the order in which they are numbered. */
export interface SentenceLists {
  main: readonly ExerciseItem[];
  /** Borrowed from other lessons; asked only when the learner has switched extra examples on. */
  extra: readonly ExerciseItem[];
}

export const sentenceLists = ({ items, borrowed }: BlockExercisePage): SentenceLists => ({
  main: items.map(withQuestionTexts),
  extra: borrowed,
});

/** The text that the last pair of tags marks, without the sign that opens a question or a call. */
export function markedText(text: string, tag: "strong" | "em"): string {
  const marked = [...text.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, "g"))].at(-1)?.[1] ?? "";
  return plainText(marked).replace("¡", "").replace("¿", "");
}

/** The sentence with a gap wherever a marked part ends in the taught word. */
export function withGap(foreign: string): string {
  const word = markedText(foreign, "strong");
  if (!word) return foreign;
  return foreign.replaceAll(`${word}</strong>`, `${gap(word.length + 1)}</strong>`);
}

/** A sentence whose taught word is to be typed. */
export function gapQuestion(sentence: ExerciseItem): GapQuestion {
  const { foreign, picture } = sentence;
  return {
    picture,
    english: promptOf(sentence),
    answer: markedText(foreign, "strong"),
    sentence: { asked: withGap(foreign), whole: foreign },
  };
}

/** What may stand in the gap of a sentence: its taught word first. */
export function acceptedWords({ foreign, fits = [] }: ExerciseItem): [answer: string, ...others: string[]] {
  const answer = markedText(foreign, "strong");
  const before = lettersBeforeGap(foreign);
  const after = lettersAfterGap(foreign);
  const whole = before || after ? [answer, ...fits].map((word) => before + word + after) : [];
  return [answer, ...fits, ...whole];
}

/** "Moment___": the whole word is right, too. */
const lettersBeforeGap = (foreign: string) =>
  /\p{L}*$/u.exec(plainText(foreign.split("<strong>").slice(0, -1).join("")))![0];

/** "___l sofá": "detrás del" and "atrás del" are right, too. */
const lettersAfterGap = (foreign: string) =>
  /^\p{L}*/u.exec(plainText(foreign.split("</strong>").slice(1).at(-1) ?? ""))![0];

/**
 * How the typed word for a gap is judged. Where a sentence says what else fits it, usual synonyms don't count. Who types
 * a word that stands in the lesson's other sentences has not misspelled the answer: "sin" is no "si".
 */
export function gapRules(sentence: ExerciseItem, lesson: readonly ExerciseItem[]): SpellingRules {
  const [answer, ...fits] = acceptedWords(sentence);
  return {
    nearMissShare: 0.8,
    alternatives: sentence.fits === undefined,
    fits,
    others: [...(sentence.others ?? []), ...taughtWords(lesson)],
    // A part of the answer is nearly the answer.
    isLessonWord: (typed) =>
      !wordsIn(answer).includes(typed) && lesson.some(({ foreign }) => wordsIn(foreign).includes(typed)),
  };
}

const wordsIn = (text: string) => (plainText(text).match(/\p{L}+/gu) ?? []).map(normalized);

/** Words that differ in their last letter alone are forms of one: "bueno", "buena". */
export function stemOf(word: string): string {
  const small = word.toLowerCase();
  return small.length > 3 ? small.slice(0, -1) : small;
}

// Which sentences a run asks

const mostQuestions = { withoutExtras: 30, besideManyExtras: 15, besideFewExtras: 150 };
const manyExtras = 10;
/** Extra sentences that teach the same word would soon bore. */
const mostOfOneStem = 3;

/** Sentence numbers, from 1: the main ones continue in the extra ones. */
export interface QuestionPools {
  main: number[];
  extra: number[];
}

/**
 * The questions to draw from while the exercises are open. The main ones stay the same until the page is opened
 * again: `order` is their order for the life of the page. The extra ones are drawn anew.
 */
export function drawQuestionPools(
  { main, extra }: SentenceLists,
  order: readonly number[],
  extraExamples: boolean,
  random: () => number,
): QuestionPools {
  if (!extraExamples) return { main: order.slice(0, mostQuestions.withoutExtras), extra: [] };
  const { besideManyExtras, besideFewExtras } = mostQuestions;
  const asked = order.slice(0, extra.length > manyExtras ? besideManyExtras : besideFewExtras);
  const stems = new Map<string, number>();
  const varied = shuffle([...extra.keys()], random).filter((index) => {
    const word = markedText(extra[index]!.foreign, "strong");
    const stem = stemOf(word);
    const before = stems.get(stem) ?? 0;
    stems.set(stem, before + 1);
    return word !== "" && before < mostOfOneStem;
  });
  return {
    main: asked,
    extra: shuffle(varied, random)
      .slice(0, asked.length)
      .map((index) => main.length + index + 1),
  };
}

export function shuffledMainNumbers({ main }: SentenceLists, random: () => number): number[] {
  const numbers = main.flatMap(({ asked }, index) => (asked === false ? [] : [index + 1]));
  return shuffle(numbers, random);
}

/** The taught words of what is asked. */
export function taughtWords(sentences: readonly ExerciseItem[]): string[] {
  const words = sentences
    .filter(({ asked }) => asked !== false)
    .map(({ foreign }) => markedText(foreign, "strong").toLowerCase());
  return [...new Set(words)].filter((word) => word !== "");
}

/** Those that may stand beside a sentence's own word as wrong choices: none of them would be right as well. */
export function wrongWords(sentence: ExerciseItem, sentences: readonly ExerciseItem[]): string[] {
  const right = acceptedWords(sentence).map(normalized);
  const joined = lettersAfterGap(sentence.foreign);
  return taughtWords(sentences).filter(
    (word) => !right.includes(normalized(word)) && isFairChoice(word) && !(joined && word.endsWith(joined)),
  );
}

/** The wrong choices for a sentence, the best first: other articles for an article, then words of the nearest sentences. */
export function wrongChoices(
  sentence: ExerciseItem,
  neighbors: readonly (readonly ExerciseItem[])[],
  random: () => number,
): string[] {
  const nearestFirst = neighbors.flatMap((near) => shuffle(wrongWords(sentence, near), random));
  const asksArticle = isArticle(markedText(sentence.foreign, "strong"));
  return [...new Set([...(asksArticle ? nearestFirst.filter(isArticle) : []), ...nearestFirst])];
}

const isArticle = (word: string) => language.articles.map(normalized).includes(normalized(word));

// Flash cards

/**
 * The cards behind missed sentences: for each taught word, the first lesson example that teaches it in the same
 * meaning. Null when a sentence has no marked meaning and so can't be matched.
 */
export function cardsForMissed(
  missed: readonly ExerciseItem[],
  examples: readonly ExerciseItem[],
): Card[] | null {
  if (missed.some(({ english }) => !english.includes("<em>"))) return null;
  const taught = new Map<string, string>();
  for (const sentence of missed) {
    const { stem, meaning } = taughtStemAndMeaning(sentence);
    if (stem && !taught.has(stem)) taught.set(stem, meaning);
  }
  const found: Card[] = [];
  for (const sentence of examples) {
    const { stem, meaning } = taughtStemAndMeaning(sentence);
    if (!sentence.card || !stem || taught.get(stem) !== meaning) continue;
    taught.delete(stem);
    found.push(sentence.card);
  }
  return found;
}

function taughtStemAndMeaning({ foreign, english }: ExerciseItem) {
  return { stem: stemOf(markedText(foreign, "strong")), meaning: markedText(english, "em").toLowerCase() };
}
