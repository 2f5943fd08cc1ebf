import { courseLanguageBasics } from "../../../course/course-language.ts";
import type { BlockExercisePage, ExerciseItem, FlashCardReference } from "../../../course/lesson-content.ts";
import {
  isFairWrongChoice,
  normalizeAnswer,
  type SpellingRules,
} from "../../exercise/answers/answer-spelling-check.ts";
import type { ContentWithoutAccentKeys } from "../../exercise/answers/typed-question-state.ts";
import { englishPrompt, gapMarkup, withExerciseOverrides } from "../../exercise/question-texts.ts";
import { shuffle } from "../../exercise/shuffle.ts";
import { plainText } from "../../ui/formatted-text.tsx";

export interface ExerciseSentences {
  main: readonly ExerciseItem[];
  /** Sentences of other lessons. Exercises ask them only if the learner has switched on extra examples. */
  extra: readonly ExerciseItem[];
}

export const exerciseSentences = ({ items, borrowed }: BlockExercisePage): ExerciseSentences => ({
  main: items.map(withExerciseOverrides),
  extra: borrowed,
});

/** Returns "Hola!" for "<strong>¡Hola!</strong>". */
export function textInLastTag(text: string, tag: "strong" | "em"): string {
  const marked = [...text.matchAll(new RegExp(`<${tag}>(.*?)</${tag}>`, "g"))].at(-1)?.[1] ?? "";
  return plainText(marked).replace("¡", "").replace("¿", "");
}

export function sentenceWithGap(foreign: string): string {
  const word = textInLastTag(foreign, "strong");
  if (!word) return foreign;
  return foreign.replaceAll(`${word}</strong>`, `${gapMarkup(word.length + 1)}</strong>`);
}

export function gapQuestionContent(sentence: ExerciseItem): ContentWithoutAccentKeys {
  const { foreign, picture } = sentence;
  return {
    picture,
    english: englishPrompt(sentence),
    answer: textInLastTag(foreign, "strong"),
    sentence: { withGap: sentenceWithGap(foreign), complete: foreign },
  };
}

export function acceptedWords({ foreign, fits = [] }: ExerciseItem): [answer: string, ...others: string[]] {
  const answer = textInLastTag(foreign, "strong");
  const before = lettersBeforeGap(foreign);
  const after = lettersAfterGap(foreign);
  const whole = before || after ? [answer, ...fits].map((word) => before + word + after) : [];
  return [answer, ...fits, ...whole];
}

/** Returns the letters of a word that stand before its gap: "Moment" in "Moment___". */
const lettersBeforeGap = (foreign: string) =>
  /\p{L}*$/u.exec(plainText(foreign.split("<strong>").slice(0, -1).join("")))![0];

/** Returns the letters of a word that stand after its gap: "l" in "___l sofá". */
const lettersAfterGap = (foreign: string) =>
  /^\p{L}*/u.exec(plainText(foreign.split("</strong>").slice(1).at(-1) ?? ""))![0];

export function gapSpellingRules(sentence: ExerciseItem, lesson: readonly ExerciseItem[]): SpellingRules {
  const [answer, ...fits] = acceptedWords(sentence);
  return {
    nearMissShare: 0.8,
    acceptsSynonyms: sentence.fits === undefined,
    fits,
    others: [...(sentence.others ?? []), ...taughtWords(lesson)],
    // A part of the answer may still be a near miss: "enfrente" for "enfrente de".
    isLessonWord: (typed) =>
      !wordsIn(answer).includes(typed) && lesson.some(({ foreign }) => wordsIn(foreign).includes(typed)),
  };
}

const wordsIn = (text: string) => (plainText(text).match(/\p{L}+/gu) ?? []).map(normalizeAnswer);

/** Removes the last letter, so that "Bueno" and "buena" count as one word. Words of up to three letters keep it. */
function wordKeyIgnoringGender(word: string): string {
  const small = word.toLowerCase();
  return small.length > 3 ? small.slice(0, -1) : small;
}

const maxMainQuestions = { withoutExtras: 30, besideManyExtras: 15, besideFewExtras: 150 };
const manyExtras = 10;
const maxSentencesPerWord = 3;

/**
 * Numbers of the sentences to ask. They count the lesson's own sentences from 1, then go on with those from other
 * lessons.
 */
export interface SentenceNumbers {
  main: number[];
  extra: number[];
}

/**
 * Chooses the sentences that an exercise asks: the lesson's own in the order of `mainOrder`, and random ones from
 * other lessons.
 */
export function drawSentenceNumbers(
  { main, extra }: ExerciseSentences,
  mainOrder: readonly number[],
  extraExamples: boolean,
  random: () => number,
): SentenceNumbers {
  if (!extraExamples) return { main: mainOrder.slice(0, maxMainQuestions.withoutExtras), extra: [] };
  const { besideManyExtras, besideFewExtras } = maxMainQuestions;
  const asked = mainOrder.slice(0, extra.length > manyExtras ? besideManyExtras : besideFewExtras);
  const drawnPerWord = new Map<string, number>();
  const varied = shuffle([...extra.keys()], random).filter((index) => {
    const word = textInLastTag(extra[index]!.foreign, "strong");
    const key = wordKeyIgnoringGender(word);
    const before = drawnPerWord.get(key) ?? 0;
    drawnPerWord.set(key, before + 1);
    return word !== "" && before < maxSentencesPerWord;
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

export function taughtWords(sentences: readonly ExerciseItem[]): string[] {
  const words = sentences
    .filter(({ asked }) => asked !== false)
    .map(({ foreign }) => textInLastTag(foreign, "strong").toLowerCase());
  return [...new Set(words)].filter((word) => word !== "");
}

export function wrongChoicesFor(sentence: ExerciseItem, sentences: readonly ExerciseItem[]): string[] {
  const right = acceptedWords(sentence).map(normalizeAnswer);
  const joined = lettersAfterGap(sentence.foreign);
  return taughtWords(sentences).filter(
    (word) =>
      !right.includes(normalizeAnswer(word)) && isFairWrongChoice(word) && !(joined && word.endsWith(joined)),
  );
}

/**
 * Returns wrong choices for the gap in a sentence, from the first group of `neighbors` to the last. If the gap
 * stands for an article, articles come first.
 */
export function wrongChoicesBestFirst(
  sentence: ExerciseItem,
  neighbors: readonly (readonly ExerciseItem[])[],
  random: () => number,
): string[] {
  const nearestFirst = neighbors.flatMap((near) => shuffle(wrongChoicesFor(sentence, near), random));
  const asksArticle = isArticle(textInLastTag(sentence.foreign, "strong"));
  return [...new Set([...(asksArticle ? nearestFirst.filter(isArticle) : []), ...nearestFirst])];
}

const isArticle = (word: string) =>
  courseLanguageBasics.articles.map(normalizeAnswer).includes(normalizeAnswer(word));

/**
 * Returns a flash card for each missed word: the first example with the same word in the same meaning. Null if a missed
 * sentence doesn't mark the word's translation.
 */
export function flashCardsForMissed(
  missed: readonly ExerciseItem[],
  examples: readonly ExerciseItem[],
): FlashCardReference[] | null {
  if (missed.some(({ english }) => !english.includes("<em>"))) return null;
  const taught = new Map<string, string>();
  for (const sentence of missed) {
    const { word, meaning } = taughtWordAndMeaning(sentence);
    if (word && !taught.has(word)) taught.set(word, meaning);
  }
  const flashCards: FlashCardReference[] = [];
  for (const sentence of examples) {
    const { word, meaning } = taughtWordAndMeaning(sentence);
    if (!sentence.card || !word || taught.get(word) !== meaning) continue;
    taught.delete(word);
    flashCards.push(sentence.card);
  }
  return flashCards;
}

function taughtWordAndMeaning({ foreign, english }: ExerciseItem) {
  return {
    word: wordKeyIgnoringGender(textInLastTag(foreign, "strong")),
    meaning: textInLastTag(english, "em").toLowerCase(),
  };
}
