import { signal } from "@preact/signals";
import type { PlainSentence } from "../../../course/lesson-content.ts";
import { playSoundEffect } from "../../platform/sound/common-sounds.ts";
import {
  languagePracticeScores,
  type PracticeCounterName,
  withPracticeCounter,
} from "../../progress/language-practice-scores.ts";
import { changeAndSend, readStored } from "../../progress/stored-list.ts";
import type { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import { playRecording } from "../voice-recording.ts";
import type { FindNextSentence, NoSentenceReason } from "./sentence-picker.ts";

const openingEffect = "opening effect";

export class PracticeSession {
  readonly sentence = signal<PlainSentence | null>(null);
  readonly noSentenceReason = signal<NoSentenceReason | null>(null);
  /** Right answers in a row. For speaking, the number of sentences practiced. */
  readonly streak = signal(0);
  readonly best = signal(0);
  sentenceScope;
  /** Plays the first sentence. Called when the opening sound effect has ended. */
  private playFirstSentence: (() => void) | null = null;

  constructor(
    readonly context: SecondaryScreenContext,
    private readonly findNextSentence: FindNextSentence,
    /**
     * Where results are stored. Null if they aren't counted: for the lines of a conversation, and for typed
     * sentences from flash cards.
     */
    readonly counter: PracticeCounterName | null,
    /** How long the sound effect at the beginning lasts. The first sentence waits for its end. */
    openingEffectMs = 0,
  ) {
    const { scope } = context.platform;
    this.sentenceScope = scope.child();
    scope.after(openingEffect, openingEffectMs, () => this.playFirstSentence?.());
    const reached = counter ? readStored(context.learner, languagePracticeScores).counters[counter] : 0;
    if (this.isSpeaking) this.streak.value = reached;
    else this.best.value = reached;
    void this.next();
  }

  get isSpeaking(): boolean {
    return this.counter?.startsWith("1.") ?? false;
  }

  /**
   * Shows the next sentence after a while, so that the learner can look at the right answer. If the app is hidden
   * meanwhile, the sentence waits for the learner's return, or it would be heard from a locked phone.
   */
  showNextAfter(ms: number): void {
    const { sentenceScope } = this;
    const { appEvents } = this.context.platform;
    sentenceScope.after("next", ms, this.next);
    sentenceScope.onEnd(appEvents.on("pause", () => sentenceScope.cancel("next")));
    sentenceScope.onEnd(appEvents.on("resume", this.next));
  }

  get isNextDue(): boolean {
    return this.sentenceScope.pending("next");
  }

  next = async (): Promise<void> => {
    this.end();
    this.context.recordDayOfUse();
    const sentenceScope = this.context.platform.scope.child();
    this.sentenceScope = sentenceScope;
    this.sentence.value = null;
    this.noSentenceReason.value = null;
    const found = await this.findNextSentence();
    if (sentenceScope.ended) return;
    if (typeof found === "string") this.noSentenceReason.value = found;
    else this.sentence.value = found;
  };

  end(): void {
    this.sentenceScope.end();
    this.stopPlaying();
  }

  stopPlaying(): void {
    this.playFirstSentence = null;
    this.context.platform.sound.speech.stop();
  }

  playSentence = (speed: "fast" | "slow" = "fast", ended?: () => void, volume = 1): void => {
    const sentence = this.sentence.value;
    if (!sentence) return;
    const play = () => playRecording(this.context.platform.sound.speech, sentence[speed], volume, ended);
    if (this.context.platform.scope.pending(openingEffect)) this.playFirstSentence = play;
    else play();
  };

  playSoundEffect = (name: string): void => playSoundEffect(this.context.platform, name);

  saveStreak(streak: number): void {
    const { counter } = this;
    if (!counter) return;
    this.streak.value = streak;
    const { counters } = changeAndSend(this.context.learner, languagePracticeScores, (scores) =>
      streak > scores.counters[counter] ? withPracticeCounter(scores, counter, streak) : scores,
    );
    this.best.value = counters[counter];
  }

  countSentence(): void {
    const { counter } = this;
    if (!counter) return;
    const { counters } = changeAndSend(this.context.learner, languagePracticeScores, (scores) =>
      withPracticeCounter(scores, counter, scores.counters[counter] + 1),
    );
    this.streak.value = counters[counter];
  }
}
