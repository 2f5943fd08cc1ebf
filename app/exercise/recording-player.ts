import { signal } from "@preact/signals";
import type { LessonPage } from "../lesson/lesson-definition.ts";
import type { TimerScope } from "../platform/timers.ts";

const speechDelayMs = 300;

export class RecordingPlayer {
  readonly isLoading = signal(false);
  private loadedAddress = "";
  /** Stays true while the page is paused, so that the recording can resume. */
  private isPlaying = false;

  constructor(
    private readonly page: Pick<LessonPage, "platform" | "paused" | "panels">,
    run: TimerScope,
  ) {
    run.onEnd(
      page.paused.subscribe((paused) => {
        if (!this.isPlaying) return;
        if (paused) this.channel.pause();
        else this.channel.play();
      }),
    );
  }

  private get channel() {
    return this.page.platform.sound.speech;
  }

  /** Plays a recording, which stops when its question ends. A recording that can't play counts as ended. */
  play(
    address: string,
    question: TimerScope,
    ended?: (wasHeard: boolean) => void,
    delayMs = speechDelayMs,
  ): void {
    this.stop(question);
    this.loadedAddress = address;
    this.channel.load(address, {
      ready: () => {
        question.cancel("loading notice");
        this.isLoading.value = false;
        question.after("speech", delayMs, () => {
          this.isPlaying = true;
          if (!this.page.paused.peek()) this.channel.play();
        });
      },
      ended: (wasHeard) => {
        this.isPlaying = false;
        ended?.(wasHeard);
      },
      interrupted: () => this.page.panels.toggle("pause"),
    });
    question.onEnd(() => this.stop(question));
  }

  showLoadingAfter(question: TimerScope, afterMs: number): void {
    question.after("loading notice", afterMs, () => {
      this.isLoading.value = true;
    });
  }

  stop(question: TimerScope): void {
    if (this.loadedAddress !== "" && this.channel.address === this.loadedAddress) this.channel.stop();
    this.loadedAddress = "";
    this.isPlaying = false;
    question.cancel("speech");
  }
}
