import { signal } from "@preact/signals";
import type { Hint } from "../../exercise/answers/hint-buttons.tsx";
import { ChoiceQuestionState } from "../../exercise/choices/choice-question-state.ts";
import type { ExerciseRun } from "../../exercise/exercise-run.ts";
import { QuestionPlayback } from "../../exercise/question-playback.ts";
import { hintCosts } from "../../exercise/results/scoring-rules.ts";

export type ConversationLineHintName = "repeat" | "read" | "half";

const times = {
  firstQuestionDelayMs: 1000,
  laterQuestionDelayMs: 0,
  delayAfterLoadingMs: 1000,
  pointsDelayMs: 100,
};

export class ConversationLineQuestion {
  readonly answer: ChoiceQuestionState<number>;
  readonly used = signal<readonly ConversationLineHintName[]>([]);
  private readonly playback: QuestionPlayback;

  constructor(
    private readonly run: ExerciseRun,
    readonly line: number,
    recording: string,
    choices: readonly number[],
    answerMs: number,
  ) {
    this.answer = new ChoiceQuestionState(run, choices, (choice) => choice === line);
    this.playback = new QuestionPlayback(run, recording, { ...times, pointsCountdownMs: answerMs });
  }

  stateOf(hint: ConversationLineHintName): Hint["state"] {
    if (this.isFree(hint)) return "offered";
    if (this.run.answered.value || this.used.value.includes(hint)) return "used";
    return hint === "repeat" && !this.playback.heard.value ? "later" : "offered";
  }

  /** Whether a hint costs no points. Playing the line again is free if its recording couldn't be loaded. */
  isFree(hint: ConversationLineHintName): boolean {
    return hint === "repeat" && this.playback.failed.value && !this.run.answered.value;
  }

  showHint(hint: ConversationLineHintName): void {
    if (this.stateOf(hint) !== "offered") return;
    if (!this.isFree(hint)) {
      this.used.value = [...this.used.peek(), hint];
      this.run.deductPoints(hintCosts[hint]);
    }
    this.run.page.playSoundEffect("shimmer");
    if (hint === "repeat") this.playback.repeat();
  }

  /**
   * The two wrong choices whose text the "half" hint hides. Their buttons stay, and choosing one counts as an error.
   */
  get hiddenChoices(): readonly number[] {
    if (!this.used.value.includes("half")) return [];
    return this.answer.choices.filter((choice) => choice !== this.line).slice(0, 2);
  }
}
