import { signal } from "@preact/signals";
import type { PlainSentence } from "../../../course/records.ts";
import { storedVolume } from "../../platform/program-volume.ts";
import type { CountedActivity } from "../../progress/language-practice-scores.ts";
import type { RecordingFault, TimerBar } from "../voice-recorder.tsx";
import { recordLearner } from "../voice-recording.ts";
import type { Practice } from "./practice.ts";

/** Who is heard, or listened to, at the moment. */
export type Step = "still" | "native" | "asking" | "recording" | "you" | RecordingFault;

const usualNativeVolume = 0.7;
const nativeVolumeKey = "pronunVol";

/** How long a sentence takes to say. */
export function speakingTime(sentence: string): number {
  return 1000 + 60 * sentence.replace(/[.!?:¿¡;,]/g, "").length;
}

/** A sentence to say: the learner is recorded, then heard beside the native speaker. */
export class Speaking {
  readonly step = signal<Step>("still");
  readonly canRecord = signal(false);
  readonly isCompared = signal(false);
  readonly timerBar = signal<TimerBar | null>(null);
  private readonly nativeTime;
  /** Who has not heard the sentence before takes longer. */
  private readonly ownTime;
  private recordingPath = "";
  private timerBarCount = 0;
  /** The time of what is heard or recorded now. */
  private stepScope;

  constructor(
    readonly practice: Practice,
    readonly sentence: PlainSentence,
    level: CountedActivity,
  ) {
    const { platform } = practice.side;
    const hearsFirst = level !== "1.2";
    this.nativeTime = speakingTime(sentence.foreign);
    this.ownTime = this.nativeTime * (hearsFirst ? 1.7 : 2);
    this.stepScope = practice.sentenceScope.child();
    practice.sentenceScope.onEnd(platform.lifeCycle.on("pause", this.becomeIdle));
    if (hearsFirst) this.hearNative();
    else this.becomeIdle();
  }

  /** Against the learner's own recording. Desktops let them choose it. */
  get nativeVolume(): number {
    return storedVolume(this.practice.side.platform.store, nativeVolumeKey, usualNativeVolume);
  }

  setNativeVolume = (volume: number): void => {
    const { store, sound } = this.practice.side.platform;
    store.set(nativeVolumeKey, String(volume));
    if (this.step.value === "native") sound.speech.volume = volume;
  };

  hearNative = (): void => {
    this.begin("native");
    this.practice.hear("fast", this.becomeIdle, this.nativeVolume);
  };

  recordSound = (): Promise<void> => {
    const stepScope = this.begin("asking");
    this.canRecord.value = false;
    this.isCompared.value = false;
    return recordLearner(this.practice.side.platform, stepScope, this.ownTime, {
      begun: () => {
        this.step.value = "recording";
        this.startTimerBar(this.ownTime);
      },
      done: (path) => {
        this.recordingPath = path;
        this.practice.countSentence();
        this.playAgain();
      },
      failed: (fault) => {
        this.becomeIdle();
        this.step.value = fault;
      },
    });
  };

  /** The learner, then the native speaker. */
  playAgain = (): void => {
    this.begin("you");
    this.startTimerBar(this.ownTime);
    this.practice.play(this.recordingPath, () => {
      this.step.value = "native";
      this.startTimerBar(this.nativeTime + 200);
      this.practice.hear("fast", this.comparisonEnded, this.nativeVolume);
    });
  };

  private comparisonEnded = (): void => {
    this.isCompared.value = true;
    this.becomeIdle();
  };

  private begin(step: Step) {
    this.stepScope.end();
    this.practice.side.platform.sound.speech.stop();
    this.stepScope = this.practice.sentenceScope.child();
    this.timerBar.value = null;
    this.step.value = step;
    return this.stepScope;
  }

  private becomeIdle = (): void => {
    this.begin("still");
    this.canRecord.value = true;
  };

  private startTimerBar(ms: number): void {
    this.timerBar.value = { count: ++this.timerBarCount, ms };
  }
}
