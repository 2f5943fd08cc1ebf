import { signal } from "@preact/signals";
import type { Run } from "./run.ts";

interface ListeningTimes {
  /** From the appearance of a run's first question, and of a later one, until its recording loads. */
  firstAfterMs: number;
  laterAfterMs: number;
  /** From a recording that is ready until it starts. */
  delayMs: number;
  /** The points begin to fall this long after the recording has ended, and take this long. */
  pointsAfterMs: number;
  pointsMs: number;
}

/** Of a word or a short sentence. */
export const listeningTimes: ListeningTimes = {
  firstAfterMs: 1000,
  laterAfterMs: 700,
  delayMs: 400,
  pointsAfterMs: 100,
  pointsMs: 6000,
};

/** Between two tries to have a recording that is missing. */
const retryMs = 3000;

/** A question that is heard. Once its recording has ended the points on offer begin to fall. */
export class ListeningQuestion {
  /** The recording has ended once. */
  readonly heard = signal(false);
  /** It could not be had so far. What nobody heard costs nothing. */
  readonly missing = signal(false);
  private startsPoints = true;
  /** A recording may come when the next question stands. */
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

  /** Plays it again. That never starts the countdown, and one that runs goes on. */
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

  /** It may come after all. */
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
