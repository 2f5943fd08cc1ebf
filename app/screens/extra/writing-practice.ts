import { computed, signal } from "@preact/signals";
import type { PlainSentence } from "../../../course/records.ts";
import type { PracticeSession } from "./practice-session.ts";
import {
  checkWrittenAnswer,
  isNearlyRight,
  sentenceWithBlanks,
  type WrittenResult,
  wordsLeft,
} from "./written-answer.ts";

const hearAgainAfterMs = 400;

/** Writing practice: the learner types the sentence that was played. */
export class WritingPractice {
  readonly field = signal("");
  readonly result = signal<WrittenResult | null>(null);
  private wasSentenceShown = false;
  readonly wordsLeft = computed(() => wordsLeft(this.sentence.foreign, this.field.value));
  readonly guide = computed(() => sentenceWithBlanks(this.sentence.foreign, this.field.value));

  constructor(
    readonly practice: PracticeSession,
    readonly sentence: PlainSentence,
  ) {
    practice.playSentence();
  }

  /** Checks the typed text when Enter is pressed. Does nothing while the text field is empty. */
  submit = (): void => {
    if (this.field.value.trim()) this.checkText();
  };

  /**
   * Checks the typed text when the button is pressed. If the text field is empty, the learner has given up
   * and sees the sentence.
   */
  checkText = (): void => {
    if (this.result.value) return;
    const result = checkWrittenAnswer(this.sentence.foreign, this.field.value);
    const isGood = result.wrong === 0 || isNearlyRight(result);
    this.result.value = result;
    this.practice.playEffect(isGood ? "quizGood" : "quizBad");
    // Whether this is the first check. After it the learner has seen the sentence, so further tries don't
    // count.
    const isFirst = !this.wasSentenceShown;
    this.wasSentenceShown = true;
    if (isFirst && !isNearlyRight(result)) {
      this.practice.saveStreak(result.wrong ? 0 : this.practice.streak.value + 1);
    }
  };

  retry = (): void => {
    this.field.value = "";
    this.result.value = null;
    this.practice.sentenceScope.after("hear again", hearAgainAfterMs, () => this.practice.playSentence());
  };
}
