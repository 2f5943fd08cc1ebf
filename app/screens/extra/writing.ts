import { computed, signal } from "@preact/signals";
import type { Practice } from "./practice.ts";
import type { Sentence } from "./sentences.ts";
import { checkWritten, guideLine, isClose, type WrittenResult, wordsLeft } from "./written-answer.ts";

const hearAgainAfterMs = 400;

/** A heard sentence, to be typed. */
export class Writing {
  readonly field = signal("");
  readonly result = signal<WrittenResult | null>(null);
  readonly wordsLeft = computed(() => wordsLeft(this.sentence.foreign, this.field.value));
  readonly guide = computed(() => guideLine(this.sentence.foreign, this.field.value));

  constructor(
    readonly practice: Practice,
    readonly sentence: Sentence,
  ) {
    practice.hear();
  }

  /** The Enter key; an empty field is no answer. */
  submit = (): void => {
    if (this.field.value.trim()) this.checkAnswer4();
  };

  /** The button: who types nothing gives up, and sees the sentence. */
  checkAnswer4 = (): void => {
    if (this.result.value) return;
    const result = checkWritten(this.sentence.foreign, this.field.value);
    const isGood = !result.miscount && (result.wrong === 0 || isClose(result));
    this.result.value = result;
    this.practice.playEffect(isGood ? "quizGood" : "quizBad");
    if (!isClose(result)) this.practice.keepStreak(result.wrong ? 0 : this.practice.streak.value + 1);
  };

  retry = (): void => {
    this.field.value = "";
    this.result.value = null;
    this.practice.run.after("hear again", hearAgainAfterMs, () => this.practice.hear());
  };
}
