import { signal } from "@preact/signals";
import type { Run } from "./run.ts";

interface ListeningTimes {
  /** Delay before the recording loads: `firstAfterMs` in the first question of a run, `laterAfterMs` in all others. */
  firstAfterMs: number;
  laterAfterMs: number;
  /** Delay between the recording being loaded and its start. */
  delayMs: number;
  /** When the points start to fall, counted from the end of the recording, and how long they fall. */
  pointsAfterMs: number;
  pointsMs: number;
}

/** The default times for a question that plays a word or a short sentence. */
export const listeningTimes: ListeningTimes = {
  firstAfterMs: 1000,
  laterAfterMs: 700,
  delayMs: 400,
  pointsAfterMs: 100,
  pointsMs: 6000,
};

/** Delay between attempts to load a missing recording. */
const retryMs = 3000;

/** A question asked by a recording. When the recording ends, the points for a right answer start to fall. */
export class ListeningQuestion {
  /** Whether the recording has played to its end at least once. */
  readonly heard = signal(false);
  /** Whether the recording couldn't be loaded so far. Points don't fall until it has played. */
  readonly missing = signal(false);
  private startsPoints = true;
  /**
   * Holds the timers of this question. `run.questionScope` can't be used, because it changes with the next question,
   * and a recording may arrive later.
   */
  private readonly scope;

  constructor(
    private readonly run: Run,
    private readonly recording: string,
    private readonly times = listeningTimes,
  ) {
    const { firstAfterMs, laterAfterMs } = times;
    this.scope = run.questionScope;
    this.playAfter(run.questionNumber.peek() === 1 ? firstAfterMs : laterAfterMs);
  }

  /** Plays the question's recording again. This neither starts nor stops the countdown of points. */
  repeat(afterMs = 0): void {
    this.startsPoints = false;
    this.playAfter(afterMs);
  }

  private playAfter(ms: number): void {
    const { run, recording, times } = this;
    this.scope.after("question", ms, () => {
      if (run.answered.peek()) return;
      this.missing.value = false;
      run.showLoadingIfSlow();
      run.playRecording(
        recording,
        (wasHeard) => (wasHeard ? this.onEnded() : void this.retryMissing()),
        times.delayMs,
      );
    });
  }

  /** Waits until the recording can be loaded, then plays it. */
  private async retryMissing(): Promise<void> {
    this.missing.value = true;
    const isThere = await this.run.page.platform.sound.prepare([this.recording]);
    if (!this.missing.peek()) return;
    if (isThere) this.playAfter(0);
    else this.scope.after("question", retryMs, () => void this.retryMissing());
  }

  private onEnded(): void {
    this.heard.value = true;
    if (this.startsPoints) this.run.startPointsCountdown(this.times.pointsMs, this.times.pointsAfterMs);
  }
}
