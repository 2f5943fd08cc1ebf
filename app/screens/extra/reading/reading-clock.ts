import { signal } from "@preact/signals";
import type { Screen } from "../../../account/base-screen.ts";
import { extraScores } from "../../../progress/language-practice-scores.ts";
import { changeAndSend } from "../../../progress/stored-list.ts";

const second = 1000;
/** After so long without a turn of a page no more time is counted. */
const maxIdleSeconds = 240;

/** Counts the seconds spent reading. */
export class ReadingClock {
  /** The reading time of all stories together. */
  readonly seconds = signal(0);
  readonly isIdle = signal(false);
  private idleSeconds = 0;
  private isRunning = false;
  /** Seconds that are not stored yet. */
  private unsaved = 0;
  private readonly scope;

  constructor(private readonly side: Pick<Screen, "platform" | "learner">) {
    const { scope, lifeCycle } = side.platform;
    this.scope = scope;
    // The learner may not come back to the page.
    lifeCycle.on("pause", () => this.pause());
    lifeCycle.on("resume", () => this.isRunning && this.count());
  }

  start(storedSeconds: number): void {
    this.seconds.value = storedSeconds + this.unsaved;
    this.isRunning = true;
    this.resetIdle();
    this.count();
  }

  stop(): void {
    this.isRunning = false;
    this.pause();
  }

  /** Stops counting, and stores the seconds since the last turn of a page. */
  private pause(): void {
    this.scope.cancel("reading clock");
    changeAndSend(this.side.learner, extraScores, (scores) => {
      const unsaved = this.takeUnsaved();
      return unsaved ? { ...scores, readingSeconds: scores.readingSeconds + unsaved } : scores;
    });
  }

  /** Called when the reader turns a page. */
  resetIdle(): void {
    this.idleSeconds = 0;
    this.isIdle.value = false;
  }

  /** Returns the seconds that are not stored yet, for the caller to store. */
  takeUnsaved(): number {
    const { unsaved } = this;
    this.unsaved = 0;
    return unsaved;
  }

  private count(): void {
    this.scope.after("reading clock", second, () => {
      this.idleSeconds += 1;
      this.isIdle.value = this.idleSeconds >= maxIdleSeconds;
      if (!this.isIdle.value) {
        this.unsaved += 1;
        this.seconds.value += 1;
      }
      this.count();
    });
  }
}

/** Hours, minutes and seconds as they are shown, 1:02:05, each with the id of its element. */
export function partsOfTime(seconds: number): [id: string, text: string][] {
  const twoDigits = (number: number) => String(number).padStart(2, "0");
  return [
    ["stoHour", String(Math.floor(seconds / 3600))],
    ["stoMin", twoDigits(Math.floor(seconds / 60) % 60)],
    ["stoSec", twoDigits(seconds % 60)],
  ];
}
