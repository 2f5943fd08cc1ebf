import { signal } from "@preact/signals";
import type { SoundChannel } from "../../platform/sound/sound.ts";
import type { TimerScope } from "../../platform/timers.ts";
import {
  firstRecording,
  nextRecording,
  type PlaybackOrder,
  type PlayedRecording,
  type RecordingSpeed,
} from "../../progress/playback-order.ts";
import type { Step } from "../lesson-definition.ts";

interface StepPlaybackContext {
  steps: readonly Step[];
  speech: SoundChannel;
  scope: TimerScope;
  recordingDelayMs: number;
  /**
   * Returns the playback order that the learner chose. Called for every recording, so that a changed setting takes
   * effect at once.
   */
  playbackOrder(): PlaybackOrder;
  intervalMs(): number;
  onHeard(): void;
  onNext(): void;
  onSoundInterrupted(): void;
  hasOverlay(): boolean;
}

interface PlaybackWait {
  number: number;
  beginsInMs: number;
  fillsInMs: number;
  isLast: boolean;
}

/** Delay before the page's first recording. It is longer than usual, so that the lesson has appeared by then. */
const firstDelayMs = 1000;
/**
 * The progress bar takes this many times as long as the wait, so that it isn't full before the next recording starts.
 */
const barSlowness = 1.125;

/** Plays the recordings of a step in the order that the learner chose, with a wait after each. */
export class StepPlayback {
  readonly paused = signal(false);
  readonly wait = signal<PlaybackWait | null>(null);
  private waits = 0;
  private step: Step | null = null;
  private lastPlayed: PlayedRecording = firstRecording("fastFirst");
  private state: "silent" | "recording" | "waiting" = "silent";
  private isFirstSound = true;

  constructor(private readonly context: StepPlaybackContext) {}

  show(step: Step): void {
    this.step = step;
    this.playRecording(firstRecording(this.context.playbackOrder()), undefined, step.animationBeforeMs);
  }

  replay(speed: RecordingSpeed, instead?: string): void {
    if (this.step) this.playRecording({ ...this.lastPlayed, speed }, instead);
  }

  /** Plays a sound that belongs to no step, such as a spoken tip. */
  playSound(address: string, ended?: (wasHeard: boolean) => void): void {
    this.stopSound();
    this.load(address, ended);
  }

  /** Skips the long delay before the page's first recording. Conversations and resumed lessons begin sooner. */
  skipFirstDelay(): void {
    this.isFirstSound = false;
  }

  stopSound(): void {
    const { scope, speech } = this.context;
    scope.cancel("step");
    speech.stop();
    this.state = "silent";
    this.step = null;
    this.wait.value = null;
    this.paused.value = this.context.hasOverlay();
  }

  pause(): void {
    this.paused.value = true;
    this.context.scope.cancel("step");
    this.context.speech.pause();
  }

  /**
   * Continues after a pause. If the pause began during a wait, the next recording follows at once. Only in steps with
   * `playsOnce`, the wait begins again.
   */
  resume(): void {
    if (!this.paused.value) return;
    this.paused.value = false;
    if (this.state === "recording") this.context.speech.play();
    else if (this.state === "waiting" && this.step?.playsOnce) this.beginWait();
    else if (this.state === "waiting") this.playNext();
  }

  /** Restarts the wait between two recordings, for learners who are still reading. */
  restartWait(): void {
    if (this.state === "waiting" && !this.paused.value) this.beginWait();
  }

  private playRecording(heard: PlayedRecording, instead?: string, extraDelayMs = 0): void {
    const step = this.step!;
    this.lastPlayed = heard;
    this.paused.value = this.context.hasOverlay();
    const recording = instead ?? (heard.speed === "slow" && step.slow ? step.slow : step.fast);
    this.load(recording, (wasHeard) => this.recordingEnded(wasHeard), extraDelayMs);
  }

  private load(address: string, ended?: (wasHeard: boolean) => void, extraDelayMs = 0): void {
    const { scope, speech, recordingDelayMs } = this.context;
    const isFirst = this.isFirstSound;
    this.isFirstSound = false;
    this.state = "recording";
    this.wait.value = null;
    const startIn = (ms: number) => {
      if (!this.paused.value && !speech.playing) scope.after("step", ms, () => speech.play());
    };
    scope.cancel("step");
    speech.load(address, {
      ready: isFirst ? undefined : () => startIn(recordingDelayMs + extraDelayMs),
      ended: (wasHeard) => {
        this.state = "silent";
        ended?.(wasHeard);
      },
      interrupted: ended && this.context.onSoundInterrupted,
    });
    if (isFirst) startIn(firstDelayMs + extraDelayMs);
  }

  /**
   * The step's next recording, or null after its last one. Computed when needed, because the learner can change the
   * playback order during a pause.
   */
  private get upcoming(): PlayedRecording | null {
    const { playsOnce, slow } = this.step!;
    return nextRecording(this.context.playbackOrder(), this.lastPlayed, playsOnce || !slow);
  }

  private recordingEnded(wasHeard: boolean): void {
    if (wasHeard) this.context.onHeard();
    if (this.step!.waitMs === 0) this.context.onNext();
    else this.beginWait();
  }

  private beginWait(): void {
    const { waitMs: ms = this.context.intervalMs(), animationAfterMs: beginsInMs = 0 } = this.step!;
    this.state = "waiting";
    this.waits += 1;
    this.wait.value = {
      number: this.waits,
      beginsInMs,
      fillsInMs: ms * barSlowness,
      isLast: this.upcoming === null,
    };
    this.context.scope.after("step", beginsInMs + ms, () => this.playNext());
  }

  private playNext(): void {
    const { upcoming } = this;
    if (upcoming) this.playRecording(upcoming);
    else this.context.onNext();
  }
}
