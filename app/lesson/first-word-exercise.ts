import { signal } from "@preact/signals";
import type { Scope } from "../platform/timers.ts";
import type { Presentation } from "./presentation.ts";

/** A word that a lesson begins with. */
export interface WordToTry {
  foreign: string;
  english: string;
  fast: string;
  picture?: string;
}

export interface FirstWordContext {
  presentation: Presentation;
  scope: Scope;
  random(): number;
  playEffect(name: string): void;
}

/** Time to say the word, and a little to be proud of it. */
const sayMs = 3500;

/**
 * The first tip is not only read: the learner hears the lesson's first word, says it, and finds it again. So the first
 * right answer comes within the first minutes, and a lesson's way to learn is known before it begins.
 */
export class FirstWord {
  readonly phase = signal<"to come" | "hear" | "say" | "choose" | "known">("to come");
  readonly hasChosenWrong = signal(false);
  /** The word and the one after it, in either order. */
  readonly choices: readonly WordToTry[];

  constructor(
    readonly word: WordToTry,
    other: WordToTry,
    private readonly context: FirstWordContext,
  ) {
    this.choices = context.random() < 0.5 ? [word, other] : [other, word];
  }

  begin(): void {
    this.phase.value = "hear";
    this.context.presentation.say(this.word.fast, () => {
      this.phase.value = "say";
      // Not the presentation's own timer, which a panel over the page would end for good.
      this.context.scope.after("first word", sayMs, () => {
        this.phase.value = "choose";
      });
    });
  }

  choose = (choice: WordToTry): void => {
    const { presentation, playEffect } = this.context;
    if (choice === this.word) {
      playEffect("quizGood");
      this.phase.value = "known";
    } else {
      playEffect("quizBad");
      this.hasChosenWrong.value = true;
    }
    presentation.say(choice.fast);
  };
}
