import { signal } from "@preact/signals";
import type { ExerciseRun } from "../exercise-run.ts";
import { shuffle } from "../shuffle.ts";

/** A field of the board where one piece belongs. Pieces with the same text are interchangeable. */
export interface MatchTarget {
  label: string;
  /** The start of a word that the piece completes. */
  stem?: string;
  accepts: string;
}

/**
 * A board where each piece belongs on a target: a verb form beside its pronoun, for example. Each piece counts as one
 * question.
 */
export class MatchBoard {
  readonly pieces: readonly string[];
  /** Maps each filled target to the piece on it, by their indexes. */
  readonly placed = signal<ReadonlyMap<number, number>>(new Map());
  /** The piece that the learner selected by a tap or key. The target chosen next gets it. */
  readonly held = signal<number | null>(null);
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

  drop(run: ExerciseRun, piece: number, target: number): void {
    this.held.value = null;
    if (run.answered.peek() || this.placed.peek().has(target) || this.isPlaced(piece)) return;
    if (withoutBlanks(this.pieces[piece]!) === withoutBlanks(this.targets[target]!.accepts)) {
      this.placed.value = new Map(this.placed.peek()).set(target, piece);
      run.handleRightAnswer();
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
