// The letter board shows a blank for every letter of an answer. Hints fill in single letters.

import { isPunctuation } from "../../course/punctuation.ts";
import { shuffle } from "./shuffle.ts";

export type BoardCell =
  | { kind: "gap" }
  /** A punctuation mark. It is always visible, and the learner needn't type it. */
  | { kind: "sign"; text: string }
  /**
   * A letter of the answer. `text` is empty while it is hidden. `known` means that the learner typed its word
   * correctly.
   */
  | { kind: "letter"; text: string; marked: boolean; known: boolean };

export interface LetterBoard {
  readonly answer: string;
  readonly letters: readonly string[];
  readonly revealOrder: readonly number[];
  readonly revealed: number;
  /**
   * The letters shuffled within each word, as the "Shuffle" hint shows them. Letters revealed by hints are in place.
   */
  readonly shuffledLetters: readonly string[];
  readonly showsShuffledLetters: boolean;
  /** Indexes of letters in words that the learner typed correctly, within an answer that was wrong. */
  readonly known: readonly number[];
}

const lettersOf = (text: string) =>
  [...text].filter((character) => character !== " " && !isPunctuation(character));

export function letterBoard(answer: string, random: () => number): LetterBoard {
  const letters = lettersOf(answer);
  return {
    answer,
    letters,
    revealOrder: shuffle([...letters.keys()], random),
    revealed: 0,
    shuffledLetters: answer.split(" ").flatMap((word) => shuffle(lettersOf(word), random)),
    showsShuffledLetters: false,
    known: [],
  };
}

export function hasHiddenLetters(board: LetterBoard): boolean {
  return board.revealed < board.letters.length;
}

export function revealLetter(board: LetterBoard): LetterBoard {
  const slot = board.revealOrder[board.revealed];
  if (slot === undefined) return board;
  const letter = board.letters[slot]!;
  const tiles = [...board.shuffledLetters];
  if (tiles[slot] !== letter) {
    // Swaps two tiles of the same word, so that each word keeps its own letters.
    const kept = board.revealOrder.slice(0, board.revealed);
    const word = letterIndexesByWord(board.answer).find((slots) => slots.includes(slot))!;
    const other = word.find((place) => tiles[place] === letter && !kept.includes(place))!;
    tiles[other] = tiles[slot]!;
    tiles[slot] = letter;
  }
  return { ...board, shuffledLetters: tiles, revealed: board.revealed + 1 };
}

export function revealWords(board: LetterBoard, words: readonly number[]): LetterBoard {
  const slots = words.flatMap((word) => letterIndexesByWord(board.answer)[word]!);
  const shown = board.revealOrder.slice(0, board.revealed);
  const next = slots.filter((slot) => !shown.includes(slot));
  if (next.length === 0) return board;
  const later = board.revealOrder.filter((slot) => !shown.includes(slot) && !next.includes(slot));
  const known = [...board.known, ...slots];
  return next.reduce(revealLetter, { ...board, revealOrder: [...shown, ...next, ...later], known });
}

function letterIndexesByWord(answer: string): number[][] {
  let next = 0;
  return answer.split(" ").map((word) => lettersOf(word).map(() => next++));
}

export function showShuffledLetters(board: LetterBoard): LetterBoard {
  return { ...board, showsShuffledLetters: true };
}

/**
 * The characters to display. `shown` is null while the learner can still answer. After that, it lists the letters to
 * mark.
 */
export function boardCells(board: LetterBoard, shown: { marked: readonly number[] } | null): BoardCell[] {
  const revealed = board.revealOrder.slice(0, board.revealed);
  let next = 0;
  return [...board.answer].map((character): BoardCell => {
    if (character === " ") return { kind: "gap" };
    if (isPunctuation(character)) return { kind: "sign", text: character };
    const slot = next++;
    const known = board.known.includes(slot);
    if (shown) return { kind: "letter", text: character, marked: shown.marked.includes(slot), known };
    if (revealed.includes(slot))
      return { kind: "letter", text: character, marked: board.showsShuffledLetters && !known, known };
    // Shows the shuffled letters in lower case, because a capital would give the first letter away.
    const text = board.showsShuffledLetters ? board.shuffledLetters[slot]!.toLowerCase() : "";
    return { kind: "letter", text, marked: false, known };
  });
}

/** Describes the board for screen readers, for example "a, 3 blanks, s". */
export function boardForScreenReader(cells: readonly BoardCell[]): string {
  const shown = cells.map((cell) => (cell.kind === "gap" ? "" : cell.text || "_")).join("");
  const parts = shown.match(/_+|[^_]/g) ?? [];
  return parts.map((part) => (part[0] === "_" ? blanks(part.length) : part)).join(", ");
}

const blanks = (count: number) => (count === 1 ? "1 blank" : `${count} blanks`);
