import { signal } from "@preact/signals";
import type { ScreenNavigation } from "../../../account/login/screen-navigation.ts";
import { languagePracticeScores } from "../../../progress/language-practice-scores.ts";
import { changeAndSend } from "../../../progress/stored-list.ts";

const second = 1000;
/** The clock stops if no page is turned for this long: the learner is probably no longer reading. */
const maxIdleSeconds = 240;

export class ReadingClock {
  readonly totalSeconds = signal(0);
  readonly isIdle = signal(false);
  private idleSeconds = 0;
  private isRunning = false;
  private unsavedSeconds = 0;
  private readonly scope;

  constructor(private readonly context: Pick<ScreenNavigation, "platform" | "learner">) {
    const { scope, appEvents } = context.platform;
    this.scope = scope;
    // Saves the reading time when the app goes to the background, because the learner may not return.
    appEvents.on("pause", () => this.pause());
    appEvents.on("resume", () => this.isRunning && this.count());
  }

  start(storedSeconds: number): void {
    this.totalSeconds.value = storedSeconds + this.unsavedSeconds;
    this.isRunning = true;
    this.resetIdleTime();
    this.count();
  }

  stop(): void {
    this.isRunning = false;
    this.pause();
  }

  private pause(): void {
    this.scope.cancel("reading clock");
    changeAndSend(this.context.learner, languagePracticeScores, (scores) => {
      const unsaved = this.takeUnsaved();
      return unsaved ? { ...scores, readingSeconds: scores.readingSeconds + unsaved } : scores;
    });
  }

  resetIdleTime(): void {
    this.idleSeconds = 0;
    this.isIdle.value = false;
  }

  /** Returns for how many seconds the learner has read since the last call. The caller must store them. */
  takeUnsaved(): number {
    const { unsavedSeconds } = this;
    this.unsavedSeconds = 0;
    return unsavedSeconds;
  }

  private count(): void {
    this.scope.after("reading clock", second, () => {
      this.idleSeconds += 1;
      this.isIdle.value = this.idleSeconds >= maxIdleSeconds;
      if (!this.isIdle.value) {
        this.unsavedSeconds += 1;
        this.totalSeconds.value += 1;
      }
      this.count();
    });
  }
}

export function timeParts(seconds: number): [id: string, text: string][] {
  const twoDigits = (number: number) => String(number).padStart(2, "0");
  return [
    ["stoHour", String(Math.floor(seconds / 3600))],
    ["stoMin", twoDigits(Math.floor(seconds / 60) % 60)],
    ["stoSec", twoDigits(seconds % 60)],
  ];
}
