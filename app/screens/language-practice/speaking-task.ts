import { signal } from "@preact/signals";
import type { PlainSentence } from "../../../course/lesson-content.ts";
import { storedVolume } from "../../platform/sound/app-volume.ts";
import type { CountedSkill } from "../../progress/language-practice-scores.ts";
import type { RecordingError, TimerBarAnimation } from "../voice-recorder-controls.tsx";
import { playRecording, recordLearner } from "../voice-recording.ts";
import type { PracticeSession } from "./practice-session.ts";

export type SpeakingState = "idle" | "native" | "asking" | "recording" | "you" | RecordingError;

const usualNativeVolume = 0.7;
const nativeVolumeKey = "pronunVol";

export function estimatedSpeakingMs(sentence: string): number {
  return 1000 + 60 * sentence.replace(/[.!?:¿¡;,]/g, "").length;
}

export class SpeakingTask {
  readonly recorderState = signal<SpeakingState>("idle");
  readonly canRecord = signal(false);
  /** True from the start of a recording until the learner has heard both voices, or the recording has failed. */
  readonly isComparing = signal(false);
  readonly isCompared = signal(false);
  readonly timerBar = signal<TimerBarAnimation | null>(null);
  private readonly nativeMs;
  /**
   * How long the learner is recorded. Learners get more time on the level that doesn't play the sentence
   * first.
   */
  private readonly learnerMs;
  private recordingPath = "";
  private timerBarCount = 0;
  private stepScope;

  constructor(
    readonly practice: PracticeSession,
    readonly sentence: PlainSentence,
    level: CountedSkill,
  ) {
    const { platform } = practice.context;
    const hearsFirst = level !== "1.2";
    this.nativeMs = estimatedSpeakingMs(sentence.foreign);
    this.learnerMs = this.nativeMs * (hearsFirst ? 1.7 : 2);
    this.stepScope = practice.sentenceScope.child();
    practice.sentenceScope.onEnd(platform.appEvents.on("pause", this.becomeIdle));
    if (hearsFirst) this.hearNative();
    else this.becomeIdle();
  }

  get nativeVolume(): number {
    return storedVolume(this.practice.context.platform.store, nativeVolumeKey, usualNativeVolume);
  }

  setNativeVolume = (volume: number): void => {
    const { store, sound } = this.practice.context.platform;
    store.set(nativeVolumeKey, String(volume));
    if (this.recorderState.value === "native") sound.speech.volume = volume;
  };

  hearNative = (): void => {
    this.begin("native");
    this.practice.playSentence("fast", this.becomeIdle, this.nativeVolume);
  };

  recordSound = (): Promise<void> => {
    const stepScope = this.begin("asking");
    this.canRecord.value = false;
    this.isCompared.value = false;
    this.isComparing.value = true;
    return recordLearner(this.practice.context.platform, stepScope, this.learnerMs, {
      started: () => {
        this.recorderState.value = "recording";
        this.startTimerBar(this.learnerMs);
      },
      finished: (path) => {
        this.recordingPath = path;
        this.practice.countSentence();
        this.playAgain();
      },
      failed: (error) => {
        this.becomeIdle();
        this.recorderState.value = error;
      },
    });
  };

  playAgain = (): void => {
    this.begin("you");
    this.startTimerBar(this.learnerMs);
    playRecording(this.practice.context.platform.sound.speech, this.recordingPath, 1, () => {
      this.recorderState.value = "native";
      this.startTimerBar(this.nativeMs + 200);
      this.practice.playSentence("fast", this.comparisonEnded, this.nativeVolume);
    });
  };

  private comparisonEnded = (): void => {
    this.isCompared.value = true;
    this.becomeIdle();
  };

  private begin(state: SpeakingState) {
    this.stepScope.end();
    this.practice.stopPlaying();
    this.stepScope = this.practice.sentenceScope.child();
    this.timerBar.value = null;
    this.recorderState.value = state;
    return this.stepScope;
  }

  private becomeIdle = (): void => {
    this.begin("idle");
    this.canRecord.value = true;
    this.isComparing.value = false;
  };

  private startTimerBar(ms: number): void {
    this.timerBar.value = { count: ++this.timerBarCount, ms };
  }
}
