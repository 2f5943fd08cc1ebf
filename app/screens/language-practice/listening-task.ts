import { signal } from "@preact/signals";
import type { PlainSentence } from "../../../course/lesson-content.ts";
import type { PracticeSession } from "./practice-session.ts";
import {
  isInOrder,
  isRowFull,
  newWordOrder,
  withTileAdded,
  withTileMoved,
  withTileTakenBack,
} from "./word-order.ts";

const checkAfterMs = 300;
const nextAfterMs = 2000;
const showWrongMs = 1000;
const triesBeforeSentence = 3;

/** The learner puts the words of a sentence in order. */
export class ListeningTask {
  readonly order;
  readonly verdict = signal<"right" | "wrong" | null>(null);
  readonly wrongTries = signal(0);

  constructor(
    readonly practice: PracticeSession,
    readonly sentence: PlainSentence,
  ) {
    this.order = signal(newWordOrder(sentence.foreign, practice.context.platform.random));
    practice.playSentence();
  }

  get showsSentence(): boolean {
    return this.wrongTries.value >= triesBeforeSentence;
  }

  place = (tile: number): void => {
    this.order.value = withTileAdded(this.order.value, tile);
    if (isRowFull(this.order.value))
      this.practice.sentenceScope.after("check", checkAfterMs, this.checkOrder);
  };

  takeBack = (index: number): void => {
    if (this.verdict.value !== "right") this.order.value = withTileTakenBack(this.order.value, index);
  };

  move = (from: number, to: number): void => {
    if (this.verdict.value !== "right") this.order.value = withTileMoved(this.order.value, from, to);
  };

  checkOrder = (): void => {
    const { practice } = this;
    if (!isRowFull(this.order.value) || this.verdict.value) return;
    if (isInOrder(this.order.value, this.sentence.foreign)) {
      this.verdict.value = "right";
      practice.playSoundEffect("quizGood");
      practice.saveStreak(practice.streak.value + 1);
      practice.showNextAfter(nextAfterMs);
      return;
    }
    this.verdict.value = "wrong";
    this.wrongTries.value += 1;
    practice.playSoundEffect("quizBad");
    practice.saveStreak(0);
    practice.sentenceScope.after("hear again", showWrongMs, () => {
      this.verdict.value = null;
      practice.playSentence();
    });
  };
}
