import { signal } from "@preact/signals";
import type { SoundChannel } from "../platform/sound.ts";
import type { Scope } from "../platform/timers.ts";
import {
  firstRecording,
  type Heard,
  nextRecording,
  type PlaybackMode,
  type Speed,
} from "../progress/playback-order.ts";
import type { Step } from "./player.ts";

interface PresentationContext {
  steps: readonly Step[];
  speech: SoundChannel;
  scope: Scope;
  recordingDelayMs: number;
  /** Asked at every step: a change applies from the next one on. */
  mode(): PlaybackMode;
  intervalMs(): number;
  /** A recording of the current step was heard to its end. */
  onHeard(): void;
  /** The clock moves on from the current step. */
  onNext(): void;
  /** The device took a step's recording away. */
  onSoundInterrupted(): void;
  /** Something lies over the page: what begins now waits in a pause. */
  isCovered(): boolean;
}

/** A wait between two recordings, as the progress bar shows it. */
export interface Wait {
  number: number;
  beginsInMs: number;
  fillsInMs: number;
  /** The next step follows. */
  isLast: boolean;
}

/** The very first sound leaves the screen time to appear. */
const firstDelayMs = 1000;
/** The bar is a little slower than the wait, so that it never stands full before the next recording. */
const barSlowness = 1.125;

/**
 * Plays a step's recordings in the order of the learner's mode, with a wait after each, and asks for the next
 * step after the last. There is one pause: whatever falls due in it is held, and the resume does it.
 */
export class Presentation {
  readonly paused = signal(false);
  /** Null while a recording plays: the bar stands full. */
  readonly wait = signal<Wait | null>(null);
  private waits = 0;
  private step: Step | null = null;
  private lastPlayed: Heard = firstRecording("fastFirst");
  private state: "silent" | "recording" | "waiting" = "silent";
  private isFirstSound = true;

  constructor(private readonly context: PresentationContext) {}

  /** Begins a step with its first recording. */
  show(step: Step): void {
    this.step = step;
    this.playRecording(firstRecording(this.context.mode()), undefined, step.delayBeforeMs);
  }

  /** Plays the step again at one speed, or another recording in its place. */
  replay(speed: Speed, instead?: string): void {
    if (this.step) this.playRecording({ ...this.lastPlayed, speed }, instead);
  }

  /** Plays a sound outside the steps: a spoken tip, the end of the lesson. Nothing follows it. */
  say(path: string, ended?: (wasHeard: boolean) => void): void {
    this.silence();
    this.load(path, ended);
  }

  /** Going on with a lesson starts its first recording without the long delay. */
  skipFirstDelay(): void {
    this.isFirstSound = false;
  }

  silence(): void {
    const { scope, speech } = this.context;
    scope.cancel("step");
    speech.stop();
    this.state = "silent";
    this.step = null;
    this.wait.value = null;
    this.paused.value = this.context.isCovered();
  }

  pause(): void {
    this.paused.value = true;
    this.context.scope.cancel("step");
    this.context.speech.pause();
  }

  resume(): void {
    if (!this.paused.value) return;
    this.paused.value = false;
    if (this.state === "recording") this.context.speech.play();
    else if (this.state === "waiting" && this.step?.playsOnce) this.beginWait();
    else if (this.state === "waiting") this.playNext();
  }

  /** Begins the running wait anew: somebody is still reading. */
  waitAgain(): void {
    if (this.state === "waiting" && !this.paused.value) this.beginWait();
  }

  private playRecording(heard: Heard, instead?: string, delayBeforeMs = 0): void {
    const step = this.step!;
    this.lastPlayed = heard;
    this.paused.value = this.context.isCovered();
    const recording = instead ?? (heard.speed === "slow" && step.slow ? step.slow : step.fast);
    this.load(recording, (wasHeard) => this.recordingEnded(wasHeard), delayBeforeMs);
  }

  private load(path: string, ended?: (wasHeard: boolean) => void, delayBeforeMs = 0): void {
    const { scope, speech, recordingDelayMs } = this.context;
    const isFirst = this.isFirstSound;
    this.isFirstSound = false;
    this.state = "recording";
    this.wait.value = null;
    const startIn = (ms: number) => {
      if (!this.paused.value && !speech.playing) scope.after("step", ms, () => speech.play());
    };
    scope.cancel("step");
    speech.load(path, {
      ready: isFirst ? undefined : () => startIn(recordingDelayMs + delayBeforeMs),
      ended: (wasHeard) => {
        this.state = "silent";
        ended?.(wasHeard);
      },
      interrupted: this.step ? this.context.onSoundInterrupted : undefined,
    });
    if (isFirst) startIn(firstDelayMs + delayBeforeMs);
  }

  /** What follows the recording that was heard last. In a pause the learner may have chosen another mode. */
  private get upcoming(): Heard | null {
    const { playsOnce, slow } = this.step!;
    return nextRecording(this.context.mode(), this.lastPlayed, playsOnce || !slow);
  }

  private recordingEnded(wasHeard: boolean): void {
    if (wasHeard) this.context.onHeard();
    if (this.step!.waitMs === 0) this.context.onNext();
    else this.beginWait();
  }

  private beginWait(): void {
    const { waitMs: ms = this.context.intervalMs(), delayAfterMs: beginsInMs = 0 } = this.step!;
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
