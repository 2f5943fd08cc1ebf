import { signal } from "@preact/signals";
import type { ExerciseRun } from "./exercise-run.ts";

interface PlaybackTimings {
  firstQuestionDelayMs: number;
  laterQuestionDelayMs: number;
  delayAfterLoadingMs: number;
  pointsDelayMs: number;
  pointsCountdownMs: number;
}

export const defaultPlaybackTimings: PlaybackTimings = {
  firstQuestionDelayMs: 1000,
  laterQuestionDelayMs: 700,
  delayAfterLoadingMs: 400,
  pointsDelayMs: 100,
  pointsCountdownMs: 6000,
};

const retryMs = 3000;

/** Plays the recording that asks a question. When it ends, the points for a right answer start to fall. */
export class QuestionPlayback {
  readonly heard = signal(false);
  /** True while the recording can't be loaded. */
  readonly failed = signal(false);
  private startsPoints = true;
  /**
   * The timers of this question. They are kept here because a recording may end late, when `run.questionScope` already
   * belongs to the next question.
   */
  private readonly scope;

  constructor(
    private readonly run: ExerciseRun,
    private readonly recording: string,
    private readonly times = defaultPlaybackTimings,
  ) {
    const { firstQuestionDelayMs, laterQuestionDelayMs } = times;
    this.scope = run.questionScope;
    this.playAfter(run.questionNumber.peek() === 1 ? firstQuestionDelayMs : laterQuestionDelayMs);
  }

  /** Plays the question's recording again. This neither starts nor stops the points countdown. */
  repeat(afterMs = 0): void {
    this.startsPoints = false;
    this.playAfter(afterMs);
  }

  private playAfter(ms: number): void {
    const { run, recording, times } = this;
    this.scope.after("question", ms, () => {
      if (run.answered.peek()) return;
      this.failed.value = false;
      run.showLoadingIfSlow();
      run.playRecording(
        recording,
        (wasHeard) => (wasHeard ? this.onEnded() : void this.retryFailed()),
        times.delayAfterLoadingMs,
      );
    });
  }

  private async retryFailed(): Promise<void> {
    this.failed.value = true;
    const isThere = await this.run.page.platform.sound.prepare([this.recording]);
    if (!this.failed.peek()) return;
    if (isThere) this.playAfter(0);
    else this.scope.after("question", retryMs, () => void this.retryFailed());
  }

  private onEnded(): void {
    this.heard.value = true;
    if (this.startsPoints)
      this.run.startPointsCountdown(this.times.pointsCountdownMs, this.times.pointsDelayMs);
  }
}
