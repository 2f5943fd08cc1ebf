import { isPunctuation } from "../../course/punctuation.ts";
import { shuffle } from "./shuffle.ts";

// The board under an answer field: a slot for every letter of the answer, filled by hints and at the end.

/** One place of the board, as it is shown. */
export type Cell =
  | { kind: "gap" }
  /** Stands there from the start and need not be typed. */
  | { kind: "sign"; text: string }
  /** `text` is "" while the letter is hidden. `known` are the letters of words that the learner had right. */
  | { kind: "letter"; text: string; marked: boolean; known: boolean };

export interface LetterBoard {
  readonly answer: string;
  /** The letter of each slot. */
  readonly letters: readonly string[];
  /** The slots in the order in which hints reveal them. */
  readonly revealOrder: readonly number[];
  readonly revealed: number;
  /** The same letters shuffled within each word; a revealed one lies in its own slot. */
  readonly tiles: readonly string[];
  readonly tilesShown: boolean;
  /** Slots of the words that were right in a wrong answer. */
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
    tiles: answer.split(" ").flatMap((word) => shuffle(lettersOf(word), random)),
    tilesShown: false,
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
  const tiles = [...board.tiles];
  if (tiles[slot] !== letter) {
    // Another tile of its word bears the letter: the two change places, so that each word keeps its own letters.
    const kept = board.revealOrder.slice(0, board.revealed);
    const word = slotsByWord(board.answer).find((slots) => slots.includes(slot))!;
    const other = word.find((place) => tiles[place] === letter && !kept.includes(place))!;
    tiles[other] = tiles[slot]!;
    tiles[slot] = letter;
  }
  return { ...board, tiles, revealed: board.revealed + 1 };
}

/** Fills in whole words, counted from 0. Of words that already show nothing changes. */
export function revealWords(board: LetterBoard, words: readonly number[]): LetterBoard {
  const slots = words.flatMap((word) => slotsByWord(board.answer)[word]!);
  const shown = board.revealOrder.slice(0, board.revealed);
  const next = slots.filter((slot) => !shown.includes(slot));
  if (next.length === 0) return board;
  const later = board.revealOrder.filter((slot) => !shown.includes(slot) && !next.includes(slot));
  const known = [...board.known, ...slots];
  return next.reduce(revealLetter, { ...board, revealOrder: [...shown, ...next, ...later], known });
}

function slotsByWord(answer: string): number[][] {
  let next = 0;
  return answer.split(" ").map((word) => lettersOf(word).map(() => next++));
}

export function showTiles(board: LetterBoard): LetterBoard {
  return { ...board, tilesShown: true };
}

/** What the board shows: the whole answer with some letters marked, or the letters that hints have shown. */
export function cellsOf(board: LetterBoard, shown: { marked: readonly number[] } | null): Cell[] {
  const revealed = board.revealOrder.slice(0, board.revealed);
  let next = 0;
  return [...board.answer].map((character): Cell => {
    if (character === " ") return { kind: "gap" };
    if (isPunctuation(character)) return { kind: "sign", text: character };
    const slot = next++;
    const known = board.known.includes(slot);
    if (shown) return { kind: "letter", text: character, marked: shown.marked.includes(slot), known };
    if (revealed.includes(slot))
      return { kind: "letter", text: character, marked: board.tilesShown && !known, known };
    // A capital would tell which letter is the first.
    const text = board.tilesShown ? board.tiles[slot]!.toLowerCase() : "";
    return { kind: "letter", text, marked: false, known };
  });
}

/** What the board shows, for the ear: "a, 3 blanks, s". */
export function boardForScreenReader(cells: readonly Cell[]): string {
  const shown = cells.map((cell) => (cell.kind === "gap" ? "" : cell.text || "_")).join("");
  const parts = shown.match(/_+|[^_]/g) ?? [];
  return parts.map((part) => (part[0] === "_" ? blanks(part.length) : part)).join(", ");
}

const blanks = (count: number) => (count === 1 ? "1 blank" : `${count} blanks`);
