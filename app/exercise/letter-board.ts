import { shuffle } from "./shuffle.ts";

// The board under an answer field: a slot for every letter of the answer, filled by hints and at the end.

/** One place of the board, as it is shown. */
export type Cell =
  | { kind: "gap" }
  /** Stands there from the start and need not be typed. */
  | { kind: "sign"; text: string }
  /** `text` is "" while the letter is hidden. */
  | { kind: "letter"; text: string; marked: boolean };

export interface LetterBoard {
  readonly answer: string;
  /** The letter of each slot. */
  readonly letters: readonly string[];
  /** The slots in the order in which hints reveal them. */
  readonly order: readonly number[];
  readonly revealed: number;
  /** The same letters shuffled within each word; a revealed one lies in its own slot. */
  readonly tiles: readonly string[];
  readonly tilesShown: boolean;
}

const isSign = (character: string) => /[.?!,¡¿_\-–—]/.test(character);
const lettersOf = (text: string) => [...text].filter((character) => character !== " " && !isSign(character));

export function letterBoard(answer: string, random: () => number): LetterBoard {
  const letters = lettersOf(answer);
  return {
    answer,
    letters,
    order: shuffle([...letters.keys()], random),
    revealed: 0,
    tiles: answer.split(" ").flatMap((word) => shuffle(lettersOf(word), random)),
    tilesShown: false,
  };
}

export function hasHiddenLetters(board: LetterBoard): boolean {
  return board.revealed < board.letters.length;
}

export function revealLetter(board: LetterBoard): LetterBoard {
  const slot = board.order[board.revealed];
  if (slot === undefined) return board;
  const letter = board.letters[slot]!;
  const tiles = [...board.tiles];
  if (tiles[slot] !== letter) {
    // Another tile bears the letter: the two change places, so that the tiles stay the answer's letters.
    const kept = board.order.slice(0, board.revealed);
    const other = tiles.findIndex((tile, place) => tile === letter && !kept.includes(place));
    tiles[other] = tiles[slot]!;
    tiles[slot] = letter;
  }
  return { ...board, tiles, revealed: board.revealed + 1 };
}

export function showTiles(board: LetterBoard): LetterBoard {
  return { ...board, tilesShown: true };
}

/** What the board shows: the whole answer with some letters marked, or the letters that hints have shown. */
export function cellsOf(board: LetterBoard, shown: { marked: readonly number[] } | null): Cell[] {
  const revealed = board.order.slice(0, board.revealed);
  let next = 0;
  return [...board.answer].map((character): Cell => {
    if (character === " ") return { kind: "gap" };
    if (isSign(character)) return { kind: "sign", text: character };
    const slot = next++;
    if (shown) return { kind: "letter", text: character, marked: shown.marked.includes(slot) };
    if (revealed.includes(slot)) return { kind: "letter", text: character, marked: board.tilesShown };
    // A capital would tell which letter is the first.
    return { kind: "letter", text: board.tilesShown ? board.tiles[slot]!.toLowerCase() : "", marked: false };
  });
}

/** What the board shows, for the ear: "a, 3 blanks, s". */
export function heardBoard(cells: readonly Cell[]): string {
  const shown = cells.map((cell) => (cell.kind === "gap" ? "" : cell.text || "_")).join("");
  const parts = shown.match(/_+|[^_]/g) ?? [];
  return parts.map((part) => (part[0] === "_" ? blanks(part.length) : part)).join(", ");
}

const blanks = (count: number) => (count === 1 ? "1 blank" : `${count} blanks`);
