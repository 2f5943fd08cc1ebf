import { signal } from "@preact/signals";
import type { Run } from "./exercise-run.ts";

export class ChoiceAnswer<Choice> {
  readonly tried = signal<readonly Choice[]>([]);
  readonly found = signal<Choice | null>(null);

  constructor(
    readonly run: Run,
    readonly choices: readonly Choice[],
    private readonly isRight: (choice: Choice) => boolean,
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
