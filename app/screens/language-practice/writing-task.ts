import { computed, signal } from "@preact/signals";
import type { PlainSentence } from "../../../course/lesson-content.ts";
import type { PracticeSession } from "./practice-session.ts";
import {
  checkWrittenAnswer,
  countWordsLeftToType,
  isNearlyRight,
  sentenceWithBlanks,
  type WrittenResult,
} from "./written-answer-check.ts";

const hearAgainAfterMs = 400;

export class WritingTask {
  readonly field = signal("");
  readonly result = signal<WrittenResult | null>(null);
  private wasSentenceShown = false;
  readonly wordsLeft = computed(() => countWordsLeftToType(this.sentence.foreign, this.field.value));
  readonly guide = computed(() => sentenceWithBlanks(this.sentence.foreign, this.field.value));

  constructor(
    readonly practice: PracticeSession,
    readonly sentence: PlainSentence,
  ) {
    practice.playSentence();
  }

  submit = (): void => {
    if (this.field.value.trim()) this.checkText();
  };

  /**
   * Compares the typed text with the sentence. If the text field is empty, the learner gives up, and the
   * result only shows the sentence.
   */
  checkText = (): void => {
    if (this.result.value) return;
    const result = checkWrittenAnswer(this.sentence.foreign, this.field.value);
    const isGood = result.wrongWords === 0 || isNearlyRight(result);
    this.result.value = result;
    this.practice.playSoundEffect(isGood ? "quizGood" : "quizBad");
    // Only the first try counts, because each result shows the sentence.
    const isFirst = !this.wasSentenceShown;
    this.wasSentenceShown = true;
    if (isFirst && !isNearlyRight(result)) {
      this.practice.saveStreak(result.wrongWords ? 0 : this.practice.streak.value + 1);
    }
  };

  retry = (): void => {
    this.field.value = "";
    this.result.value = null;
    this.practice.sentenceScope.after("hear again", hearAgainAfterMs, () => this.practice.playSentence());
  };
}
