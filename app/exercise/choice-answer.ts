import { signal } from "@preact/signals";
import type { Run } from "./run.ts";

/** Choosing the answer to a question among several. */
export class ChoiceAnswer<Choice> {
  /** Choices that were wrong: they show it, and stay where they are. */
  readonly tried = signal<readonly Choice[]>([]);
  /** The right choice, once it is made. */
  readonly found = signal<Choice | null>(null);

  constructor(
    readonly run: Run,
    readonly choices: readonly Choice[],
    private readonly isRight: (choice: Choice) => boolean,
    /** What the player adds to a wrong choice: the recording again, say. */
    private readonly onWrong?: () => void,
  ) {}

  choose(choice: Choice): void {
    if (!this.run.acceptsTaps) return;
    if (this.isRight(choice)) {
      this.found.value = choice;
      this.run.solve();
      return;
    }
    this.tried.value = [...this.tried.peek(), choice];
    this.run.countError();
    this.onWrong?.();
  }
}
