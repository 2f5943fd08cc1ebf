// The letter board shows a blank for every letter of an answer. Hints and wrong tries fill in some of the letters.

import { isPunctuation } from "../../course/punctuation.ts";
import { shuffle } from "./shuffle.ts";

export type BoardCell =
  | { kind: "space" }
  /** A punctuation mark. It is always visible, and the learner needn't type it. */
  | { kind: "punctuation"; text: string }
  /** A letter of the answer. `text` is empty while it is hidden. */
  | { kind: "letter"; text: string; marked: boolean; isWordRight: boolean };

export interface LetterBoard {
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

export function createLetterBoard(answer: string, random: () => number): LetterBoard {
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

export function hasHiddenLetters(board: LetterBoard): boolean {
  return board.revealedCount < board.letters.length;
}

export function revealLetter(board: LetterBoard): LetterBoard {
  const index = board.revealOrder[board.revealedCount];
  if (index === undefined) return board;
  return {
    ...board,
    shuffledLetters: shuffledWithRightLetterAt(index, board),
    revealedCount: board.revealedCount + 1,
  };
}

/**
 * Returns the shuffled letters with the right one at `index`. It changes places with the letter that was there, so that
 * each word keeps its letters.
 */
function shuffledWithRightLetterAt(index: number, board: LetterBoard): readonly string[] {
  const right = board.letters[index]!;
  const letters = [...board.shuffledLetters];
  if (letters[index] === right) return letters;
  const revealed = revealedIndexes(board);
  const word = letterIndexesByWord(board.answer).find((indexes) => indexes.includes(index))!;
  const other = word.find((candidate) => letters[candidate] === right && !revealed.includes(candidate))!;
  letters[other] = letters[index]!;
  letters[index] = right;
  return letters;
}

const revealedIndexes = ({ revealOrder, revealedCount }: LetterBoard) => revealOrder.slice(0, revealedCount);

export function revealWords(board: LetterBoard, words: readonly number[]): LetterBoard {
  const indexes = words.flatMap((word) => letterIndexesByWord(board.answer)[word]!);
  const revealed = revealedIndexes(board);
  const next = indexes.filter((index) => !revealed.includes(index));
  if (next.length === 0) return board;
  const later = board.revealOrder.filter((index) => !revealed.includes(index) && !next.includes(index));
  return next.reduce(revealLetter, {
    ...board,
    revealOrder: [...revealed, ...next, ...later],
    lettersOfRightWords: [...board.lettersOfRightWords, ...indexes],
  });
}

function letterIndexesByWord(answer: string): number[][] {
  let next = 0;
  return answer.split(" ").map((word) => lettersOf(word).map(() => next++));
}

export function showShuffledLetters(board: LetterBoard): LetterBoard {
  return { ...board, showsShuffledLetters: true };
}

/**
 * Returns the characters to display. While the learner can still answer, `wrongLetters` is null, and a letter shows
 * only if a hint or a wrong try has revealed it. After that, all letters show, and those at the indexes in
 * `wrongLetters` are marked.
 */
export function boardCells(board: LetterBoard, wrongLetters: readonly number[] | null): BoardCell[] {
  const revealed = revealedIndexes(board);
  let next = 0;
  return [...board.answer].map((character): BoardCell => {
    if (character === " ") return { kind: "space" };
    if (isPunctuation(character)) return { kind: "punctuation", text: character };
    const index = next++;
    const isWordRight = board.lettersOfRightWords.includes(index);
    if (wrongLetters)
      return { kind: "letter", text: character, marked: wrongLetters.includes(index), isWordRight };
    if (revealed.includes(index))
      return {
        kind: "letter",
        text: character,
        marked: board.showsShuffledLetters && !isWordRight,
        isWordRight,
      };
    // Shows the shuffled letters in lower case, because a capital would give the first letter away.
    const text = board.showsShuffledLetters ? board.shuffledLetters[index]!.toLowerCase() : "";
    return { kind: "letter", text, marked: false, isWordRight };
  });
}

/** Describes the board for screen readers, for example "a, 3 blanks, s". */
export function boardForScreenReader(cells: readonly BoardCell[]): string {
  const shown = cells.map((cell) => (cell.kind === "space" ? "" : cell.text || "_")).join("");
  const parts = shown.match(/_+|[^_]/g) ?? [];
  return parts.map((part) => (part[0] === "_" ? blanks(part.length) : part)).join(", ");
}

const blanks = (count: number) => (count === 1 ? "1 blank" : `${count} blanks`);
