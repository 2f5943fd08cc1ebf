import { signal } from "@preact/signals";
import type { LessonPage } from "../lesson/player.ts";
import type { Scope } from "../platform/timers.ts";

const speechDelayMs = 300;

/** The recordings of a run: one at a time, and none while the page is paused. */
export class RunSpeech {
  /** The learner has waited a while for a recording. */
  readonly loads = signal(false);
  /** The recording loaded last, and whether it plays or would, were the page not paused. */
  private spoken = "";
  private speaking = false;

  constructor(
    private readonly page: Pick<LessonPage, "platform" | "paused">,
    run: Scope,
  ) {
    run.onEnd(
      page.paused.subscribe((paused) => {
        if (!this.speaking) return;
        if (paused) this.channel.pause();
        else this.channel.play();
      }),
    );
  }

  private get channel() {
    return this.page.platform.sound.speech;
  }

  /** Plays a recording for as long as the scope of its question lasts. One that can't play counts as ended. */
  say(path: string, question: Scope, ended?: (wasHeard: boolean) => void, delayMs = speechDelayMs): void {
    this.silence(question);
    this.spoken = path;
    this.channel.load(path, {
      ready: () => {
        question.cancel("loading notice");
        this.loads.value = false;
        question.after("speech", delayMs, () => {
          this.speaking = true;
          if (!this.page.paused.peek()) this.channel.play();
        });
      },
      ended: (wasHeard) => {
        this.speaking = false;
        ended?.(wasHeard);
      },
    });
    question.onEnd(() => this.silence(question));
  }

  /** From now on a recording that isn't ready is said to be loading. */
  noticeLoading(question: Scope, afterMs: number): void {
    question.after("loading notice", afterMs, () => {
      this.loads.value = true;
    });
  }

  silence(question: Scope): void {
    if (this.spoken !== "" && this.channel.path === this.spoken) this.channel.stop();
    this.spoken = "";
    this.speaking = false;
    question.cancel("speech");
  }
}
