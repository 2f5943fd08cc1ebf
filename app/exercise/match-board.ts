import { signal } from "@preact/signals";
import type { Run } from "./run.ts";
import { shuffle } from "./shuffle.ts";

/** A place that takes one piece. Pieces of the same text are as good as each other. */
export interface MatchTarget {
  label: string;
  /** Beginning of the word that the piece completes. */
  stem?: string;
  /** Text of its piece. May hold course markup. */
  accepts: string;
}

/**
 * Pieces to be put where they belong: conjugated forms beside their persons, books on their shelves. Every piece is a
 * question of the run, and the board stays until all have found their place.
 */
export class MatchBoard {
  /** Texts in the order in which they lie there. */
  readonly pieces: readonly string[];
  /** By target, the piece that lies on it. */
  readonly placed = signal<ReadonlyMap<number, number>>(new Map());
  /** Taken up by a tap or a key: the next target gets it. */
  readonly held = signal<number | null>(null);
  /** Refused last, for a moment. */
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

  /** A filled target takes nothing more; that is no answer. */
  drop(run: Run, piece: number, target: number): void {
    this.held.value = null;
    if (run.answered.peek() || this.placed.peek().has(target) || this.isPlaced(piece)) return;
    if (withoutBlanks(this.pieces[piece]!) === withoutBlanks(this.targets[target]!.accepts)) {
      this.placed.value = new Map(this.placed.peek()).set(target, piece);
      run.solve();
      return;
    }
    this.refused.value = piece;
    run.scope.after("refused piece", refusedMs, () => {
      this.refused.value = null;
    });
    run.countError();
  }
}

const refusedMs = 500;
const withoutBlanks = (text: string) => text.replace(/\s/g, "");
