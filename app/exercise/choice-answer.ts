import { signal } from "@preact/signals";
import type { Run } from "./run.ts";

/** The learner's answer to a multiple-choice question. */
export class ChoiceAnswer<Choice> {
  /** The learner's wrong choices so far. They stay in place, marked as wrong. */
  readonly tried = signal<readonly Choice[]>([]);
  /** The right choice, once the learner has found it. */
  readonly found = signal<Choice | null>(null);

  constructor(
    readonly run: Run,
    readonly choices: readonly Choice[],
    private readonly isRight: (choice: Choice) => boolean,
    /** An extra reaction to a wrong choice, such as repeating the recording. */
    private readonly onWrong?: () => void,
  ) {}

  choose(choice: Choice): void {
    if (!this.run.acceptsTaps) return;
    if (this.isRight(choice)) {
      this.found.value = choice;
      this.run.acceptAnswer();
      return;
    }
    this.tried.value = [...this.tried.peek(), choice];
    this.run.countError();
    this.onWrong?.();
  }
}
