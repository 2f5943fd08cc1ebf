import { signal } from "@preact/signals";
import type { TimerScope } from "../../platform/timers.ts";
import type { StepPlayback } from "../slides/step-playback.ts";

interface WordWithRecording {
  foreign: string;
  english: string;
  fast: string;
  picture?: string;
}

export interface WelcomeExerciseContext {
  playback: StepPlayback;
  scope: TimerScope;
  random(): number;
  playSoundEffect(name: string): void;
}

const sayMs = 3500;

/** After the first intro tip, beginners hear the lesson's first word, say it, and pick it from two words. */
export class WelcomeExercise {
  readonly phase = signal<"to come" | "hear" | "say" | "choose" | "known">("to come");
  readonly hasChosenWrong = signal(false);
  readonly choices: readonly WordWithRecording[];

  constructor(
    readonly word: WordWithRecording,
    other: WordWithRecording,
    private readonly context: WelcomeExerciseContext,
  ) {
    this.choices = context.random() < 0.5 ? [word, other] : [other, word];
  }

  begin(): void {
    this.phase.value = "hear";
    this.context.playback.playSound(this.word.fast, () => {
      this.phase.value = "say";
      // Uses the page's timers, because an opened panel cancels those of the lesson's playback.
      this.context.scope.after("first word", sayMs, () => {
        this.phase.value = "choose";
      });
    });
  }

  choose = (choice: WordWithRecording): void => {
    const { playback, playSoundEffect } = this.context;
    if (choice === this.word) {
      playSoundEffect("quizGood");
      this.phase.value = "known";
    } else {
      playSoundEffect("quizBad");
      this.hasChosenWrong.value = true;
    }
    playback.playSound(choice.fast);
  };
}
