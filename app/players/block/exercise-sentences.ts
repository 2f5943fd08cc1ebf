import { language } from "../../../course/config.ts";
import type { BlockExercisePage, Card, ExerciseItem } from "../../../course/records.ts";
import { englishPrompt, sentenceGap, withQuestionTexts } from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import { isFairWrongChoice, normalizeAnswer, type SpellingRules } from "../../exercise/spelling.ts";
import type { GapQuestion } from "../../exercise/typed-answer.ts";
import { plainText } from "../../ui/course-text.tsx";

/** The sentences of a page's exercises. They are numbered from 1: first the main sentences, then the extra ones. */
export interface ExerciseSentences {
  main: readonly ExerciseItem[];
  /** Sentences borrowed from other lessons. They are only asked if the learner has switched on extra examples. */
  extra: readonly ExerciseItem[];
}

export const exerciseSentences = ({ items, borrowed }: BlockExercisePage): ExerciseSentences => ({
  main: items.map(withQuestionTexts),
  extra: borrowed,
});

/** The text inside the last pair of the given tags, without "¿" and "¡". */
export function markedText(text: string, tag: "strong" | "em"): string {
  const marked = [...text.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, "g"))].at(-1)?.[1] ?? "";
  return plainText(marked).replace("¡", "").replace("¿", "");
}

/** Replaces the taught word, which the sentence marks with <strong>, by a gap. */
export function withGap(foreign: string): string {
  const word = markedText(foreign, "strong");
  if (!word) return foreign;
  return foreign.replaceAll(`${word}</strong>`, `${sentenceGap(word.length + 1)}</strong>`);
}

/** Creates a question that asks for the taught word of a sentence. */
export function gapQuestion(sentence: ExerciseItem): GapQuestion {
  const { foreign, picture } = sentence;
  return {
    picture,
    english: englishPrompt(sentence),
    answer: markedText(foreign, "strong"),
    sentence: { withGap: withGap(foreign), complete: foreign },
  };
}

/** The words that are accepted in a sentence's gap. The taught word comes first. */
export function acceptedWords({ foreign, fits = [] }: ExerciseItem): [answer: string, ...others: string[]] {
  const answer = markedText(foreign, "strong");
  const before = lettersBeforeGap(foreign);
  const after = lettersAfterGap(foreign);
  const whole = before || after ? [answer, ...fits].map((word) => before + word + after) : [];
  return [answer, ...fits, ...whole];
}

/** Letters of the same word before the gap, as in "Moment___". The complete word is accepted too. */
const lettersBeforeGap = (foreign: string) =>
  /\p{L}*$/u.exec(plainText(foreign.split("<strong>").slice(0, -1).join("")))![0];

/** Letters of the same word after the gap, as in "___l sofá". The complete word is accepted too: "detrás del". */
const lettersAfterGap = (foreign: string) =>
  /^\p{L}*/u.exec(plainText(foreign.split("</strong>").slice(1).at(-1) ?? ""))![0];

/**
 * Rules for judging the word typed into a gap. If the sentence lists the words that fit, general synonyms aren't
 * accepted. Words from the lesson's other sentences are errors, not misspellings: "sin" for "si".
 */
export function gapSpellingRules(sentence: ExerciseItem, lesson: readonly ExerciseItem[]): SpellingRules {
  const [answer, ...fits] = acceptedWords(sentence);
  return {
    nearMissShare: 0.8,
    acceptsSynonyms: sentence.fits === undefined,
    fits,
    others: [...(sentence.others ?? []), ...taughtWords(lesson)],
    // Whether the typed word comes from another sentence of the lesson, and so is an error. A part of the answer itself
    // still counts as nearly right.
    isLessonWord: (typed) =>
      !wordsIn(answer).includes(typed) && lesson.some(({ foreign }) => wordsIn(foreign).includes(typed)),
  };
}

const wordsIn = (text: string) => (plainText(text).match(/\p{L}+/gu) ?? []).map(normalizeAnswer);

/** The word without its last letter, so that forms such as "bueno" and "buena" are treated as one word. */
export function stemOf(word: string): string {
  const small = word.toLowerCase();
  return small.length > 3 ? small.slice(0, -1) : small;
}

/** The most main questions in a run, depending on how many extra examples there are. */
const maxQuestions = { withoutExtras: 30, besideManyExtras: 15, besideFewExtras: 150 };
const manyExtras = 10;
/** How many extra sentences may teach the same word. More of them would be boring. */
const maxSentencesPerStem = 3;

/** Numbers of the sentences to ask, from 1. The extra sentences continue after the main ones. */
export interface QuestionPools {
  main: number[];
  extra: number[];
}

/**
 * Selects the sentences that the exercises ask. The main sentences stay the same until the page is opened again,
 * because `order` is fixed. The extra sentences are drawn anew each time.
 */
export function drawQuestionPools(
  { main, extra }: ExerciseSentences,
  order: readonly number[],
  extraExamples: boolean,
  random: () => number,
): QuestionPools {
  if (!extraExamples) return { main: order.slice(0, maxQuestions.withoutExtras), extra: [] };
  const { besideManyExtras, besideFewExtras } = maxQuestions;
  const asked = order.slice(0, extra.length > manyExtras ? besideManyExtras : besideFewExtras);
  const stems = new Map<string, number>();
  const varied = shuffle([...extra.keys()], random).filter((index) => {
    const word = markedText(extra[index]!.foreign, "strong");
    const stem = stemOf(word);
    const before = stems.get(stem) ?? 0;
    stems.set(stem, before + 1);
    return word !== "" && before < maxSentencesPerStem;
  });
  return {
    main: asked,
    extra: shuffle(varied, random)
      .slice(0, asked.length)
      .map((index) => main.length + index + 1),
  };
}

export function shuffleMainSentenceNumbers({ main }: ExerciseSentences, random: () => number): number[] {
  const numbers = main.flatMap(({ asked }, index) => (asked === false ? [] : [index + 1]));
  return shuffle(numbers, random);
}

/** The taught words of all sentences that exercises ask, without duplicates. */
export function taughtWords(sentences: readonly ExerciseItem[]): string[] {
  const words = sentences
    .filter(({ asked }) => asked !== false)
    .map(({ foreign }) => markedText(foreign, "strong").toLowerCase());
  return [...new Set(words)].filter((word) => word !== "");
}

/** The words from `sentences` that can be offered as wrong choices, because they don't fit the gap. */
export function wrongWords(sentence: ExerciseItem, sentences: readonly ExerciseItem[]): string[] {
  const right = acceptedWords(sentence).map(normalizeAnswer);
  const joined = lettersAfterGap(sentence.foreign);
  return taughtWords(sentences).filter(
    (word) =>
      !right.includes(normalizeAnswer(word)) && isFairWrongChoice(word) && !(joined && word.endsWith(joined)),
  );
}

/**
 * The wrong choices for a sentence, the best first. For an article, other articles come first. Then follow words from
 * the nearest sentences.
 */
export function wrongChoices(
  sentence: ExerciseItem,
  neighbors: readonly (readonly ExerciseItem[])[],
  random: () => number,
): string[] {
  const nearestFirst = neighbors.flatMap((near) => shuffle(wrongWords(sentence, near), random));
  const asksArticle = isArticle(markedText(sentence.foreign, "strong"));
  return [...new Set([...(asksArticle ? nearestFirst.filter(isArticle) : []), ...nearestFirst])];
}

const isArticle = (word: string) => language.articles.map(normalizeAnswer).includes(normalizeAnswer(word));

/**
 * Creates flash cards for missed sentences. Each taught word gets the first example that teaches it with the same
 * meaning. Returns null if a sentence has no marked meaning to compare.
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
