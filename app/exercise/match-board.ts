import { signal } from "@preact/signals";
import type { Run } from "./run.ts";
import { shuffle } from "./shuffle.ts";

/** A place on the board for one piece. Pieces with the same text are interchangeable. */
export interface MatchTarget {
  label: string;
  /** The start of a word that the piece completes. */
  stem?: string;
  /** Text of the piece that belongs in this place. May contain course markup. */
  accepts: string;
}

/**
 * A board where each piece belongs to a place, such as verb forms to pronouns or books to shelves. Every piece is a
 * question of the run. The board stays until all pieces are placed.
 */
export class MatchBoard {
  /** Texts of the pieces, in the order in which they are shown. */
  readonly pieces: readonly string[];
  /** Maps each filled place to the piece on it. */
  readonly placed = signal<ReadonlyMap<number, number>>(new Map());
  /** The piece that the learner has selected by a tap or key. The next place that the learner chooses gets it. */
  readonly held = signal<number | null>(null);
  /** The piece that the learner just tried to put in a wrong place. Reset after a moment. */
  readonly refused = signal<number | null>(null);

  constructor(
    readonly targets: readonly MatchTarget[],
    random: () => number,
  ) {
    this.pieces = shuffle(
      targets.map(({ accepts }) => accepts),
      random,
    );
  }

  isPlaced(piece: number): boolean {
    return [...this.placed.value.values()].includes(piece);
  }

  pickUp(piece: number): void {
    this.held.value = this.held.peek() === piece ? null : piece;
  }

  /** Puts a piece in a place. Does nothing if the place is filled already, and doesn't count this as an error. */
  drop(run: Run, piece: number, target: number): void {
    this.held.value = null;
    if (run.answered.peek() || this.placed.peek().has(target) || this.isPlaced(piece)) return;
    if (withoutBlanks(this.pieces[piece]!) === withoutBlanks(this.targets[target]!.accepts)) {
      this.placed.value = new Map(this.placed.peek()).set(target, piece);
      run.acceptAnswer();
      return;
    }
    this.refused.value = piece;
    run.scope.after("refused piece", refusalShownMs, () => {
      this.refused.value = null;
    });
    run.countError();
  }
}

const refusalShownMs = 500;
const withoutBlanks = (text: string) => text.replace(/\s/g, "");
