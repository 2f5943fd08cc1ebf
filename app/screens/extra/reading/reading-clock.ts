import { signal } from "@preact/signals";
import type { BaseScreen } from "../../../account/base-screen.ts";
import { extraScores } from "../../../progress/language-practice-scores.ts";
import { changeAndSend } from "../../../progress/stored-list.ts";

const second = 1000;
/**
 * How long the clock goes on without a turned page. After this time the learner is probably no longer
 * reading.
 */
const maxIdleSeconds = 240;

/** Counts the seconds spent reading. */
export class ReadingClock {
  /** The reading time of all stories together. */
  readonly seconds = signal(0);
  readonly isIdle = signal(false);
  private idleSeconds = 0;
  private isRunning = false;
  /** Seconds that aren't stored yet. */
  private unsaved = 0;
  private readonly scope;

  constructor(private readonly side: Pick<BaseScreen, "platform" | "learner">) {
    const { scope, lifeCycle } = side.platform;
    this.scope = scope;
    // Stores the reading time when the app goes to the background, because the learner may not return to
    // the page.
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

  private pause(): void {
    this.scope.cancel("reading clock");
    changeAndSend(this.side.learner, extraScores, (scores) => {
      const unsaved = this.takeUnsaved();
      return unsaved ? { ...scores, readingSeconds: scores.readingSeconds + unsaved } : scores;
    });
  }

  /** Restarts the timeout after which the clock stops. Called when the reader turns a page. */
  resetIdle(): void {
    this.idleSeconds = 0;
    this.isIdle.value = false;
  }

  /** Returns the seconds that aren't stored yet, and resets them to 0. The caller must store them. */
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

/** Splits a time such as 1:02:05 into its parts. Each part has the id of the element that shows it. */
export function partsOfTime(seconds: number): [id: string, text: string][] {
  const twoDigits = (number: number) => String(number).padStart(2, "0");
  return [
    ["stoHour", String(Math.floor(seconds / 3600))],
    ["stoMin", twoDigits(Math.floor(seconds / 60) % 60)],
    ["stoSec", twoDigits(seconds % 60)],
  ];
}
