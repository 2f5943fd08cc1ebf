// The answer that the learner has to type, shown as one blank for each letter. Hints and wrong tries reveal some
// letters.

import { isPunctuation } from "../../../course/punctuation.ts";
import { shuffle } from "../shuffle.ts";

export type AnswerCell =
  | { kind: "space" }
  /** A punctuation mark. It is always visible, and the learner needn't type it. */
  | { kind: "punctuation"; text: string }
  /** A letter of the answer. `text` is empty while it is hidden. */
  | { kind: "letter"; text: string; marked: boolean; isWordRight: boolean };

export interface AnswerBlanks {
  readonly answer: string;
  readonly letters: readonly string[];
  readonly revealOrder: readonly number[];
  readonly revealedCount: number;
  /**
   * The letters shuffled within each word, as the "Shuffle" hint shows them. Letters that hints have revealed are at
   * their right index.
   */
  readonly shuffledLetters: readonly string[];
  readonly showsShuffledLetters: boolean;
  /** Indexes of the letters in words that the learner typed right, although the answer as a whole was wrong. */
  readonly lettersOfRightWords: readonly number[];
}

const lettersOf = (text: string) =>
  [...text].filter((character) => character !== " " && !isPunctuation(character));

export function createAnswerBlanks(answer: string, random: () => number): AnswerBlanks {
  const letters = lettersOf(answer);
  return {
    answer,
    letters,
    revealOrder: shuffle([...letters.keys()], random),
    revealedCount: 0,
    shuffledLetters: answer.split(" ").flatMap((word) => shuffle(lettersOf(word), random)),
    showsShuffledLetters: false,
    lettersOfRightWords: [],
  };
}

export function hasHiddenLetters(blanks: AnswerBlanks): boolean {
  return blanks.revealedCount < blanks.letters.length;
}

export function revealLetter(blanks: AnswerBlanks): AnswerBlanks {
  const index = blanks.revealOrder[blanks.revealedCount];
  if (index === undefined) return blanks;
  return {
    ...blanks,
    shuffledLetters: shuffledWithRightLetterAt(index, blanks),
    revealedCount: blanks.revealedCount + 1,
  };
}

function shuffledWithRightLetterAt(index: number, blanks: AnswerBlanks): readonly string[] {
  const right = blanks.letters[index]!;
  const letters = [...blanks.shuffledLetters];
  if (letters[index] === right) return letters;
  const revealed = revealedIndexes(blanks);
  const word = letterIndexesByWord(blanks.answer).find((indexes) => indexes.includes(index))!;
  const other = word.find((candidate) => letters[candidate] === right && !revealed.includes(candidate))!;
  letters[other] = letters[index]!;
  letters[index] = right;
  return letters;
}

const revealedIndexes = ({ revealOrder, revealedCount }: AnswerBlanks) => revealOrder.slice(0, revealedCount);

export function revealWords(blanks: AnswerBlanks, words: readonly number[]): AnswerBlanks {
  const indexes = words.flatMap((word) => letterIndexesByWord(blanks.answer)[word]!);
  const revealed = revealedIndexes(blanks);
  const next = indexes.filter((index) => !revealed.includes(index));
  if (next.length === 0) return blanks;
  const later = blanks.revealOrder.filter((index) => !revealed.includes(index) && !next.includes(index));
  return next.reduce(revealLetter, {
    ...blanks,
    revealOrder: [...revealed, ...next, ...later],
    lettersOfRightWords: [...blanks.lettersOfRightWords, ...indexes],
  });
}

function letterIndexesByWord(answer: string): number[][] {
  let next = 0;
  return answer.split(" ").map((word) => lettersOf(word).map(() => next++));
}

export function showShuffledLetters(blanks: AnswerBlanks): AnswerBlanks {
  return { ...blanks, showsShuffledLetters: true };
}

/**
 * Returns the letters, blanks and punctuation marks to show. While the learner can still answer, `wrongLetters` is
 * null. Afterwards all letters are visible, and `wrongLetters` has the indexes of those to mark as wrong.
 */
export function answerCells(blanks: AnswerBlanks, wrongLetters: readonly number[] | null): AnswerCell[] {
  const revealed = revealedIndexes(blanks);
  let next = 0;
  return [...blanks.answer].map((character): AnswerCell => {
    if (character === " ") return { kind: "space" };
    if (isPunctuation(character)) return { kind: "punctuation", text: character };
    const index = next++;
    const isWordRight = blanks.lettersOfRightWords.includes(index);
    if (wrongLetters)
      return { kind: "letter", text: character, marked: wrongLetters.includes(index), isWordRight };
    if (revealed.includes(index))
      return {
        kind: "letter",
        text: character,
        marked: blanks.showsShuffledLetters && !isWordRight,
        isWordRight,
      };
    // Shows the shuffled letters in lower case, because a capital would give the first letter away.
    const text = blanks.showsShuffledLetters ? blanks.shuffledLetters[index]!.toLowerCase() : "";
    return { kind: "letter", text, marked: false, isWordRight };
  });
}

/** Describes letters and blanks for screen readers, for example "a, 3 blanks, space, 2 blanks". */
export function blanksForScreenReader(cells: readonly AnswerCell[]): string {
  const shown = cells.map((cell) => (cell.kind === "space" ? " " : cell.text || "_")).join("");
  const parts = shown.match(/_+|[^_]/g) ?? [];
  const name = (part: string) => (part === " " ? "space" : part);
  return parts.map((part) => (part[0] === "_" ? blankCountText(part.length) : name(part))).join(", ");
}

const blankCountText = (count: number) => (count === 1 ? "1 blank" : `${count} blanks`);
