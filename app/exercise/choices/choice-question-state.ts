import { signal } from "@preact/signals";
import type { ExerciseRun } from "../exercise-run.ts";

export class ChoiceQuestionState<Choice> {
  readonly wrongChoices = signal<readonly Choice[]>([]);
  readonly rightChoice = signal<Choice | null>(null);

  constructor(
    readonly run: ExerciseRun,
    readonly choices: readonly Choice[],
    private readonly isRight: (choice: Choice) => boolean,
    private readonly onWrong?: () => void,
  ) {}

  choose(choice: Choice): void {
    if (!this.run.acceptsTaps) return;
    if (this.isRight(choice)) {
      this.rightChoice.value = choice;
      this.run.handleRightAnswer();
      return;
    }
    this.wrongChoices.value = [...this.wrongChoices.peek(), choice];
    this.run.countError();
    this.onWrong?.();
  }
}
