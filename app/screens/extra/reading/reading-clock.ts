import { signal } from "@preact/signals";
import type { Screen } from "../../../account/base-screen.ts";
import { extraScores } from "../../../progress/language-practice-scores.ts";
import { changeAndSend } from "../../../progress/stored-list.ts";

const second = 1000;
/** After so long without a turn of a page no more time is counted. */
const longestSeconds = 240;

/** Counts the seconds spent reading. */
export class ReadingClock {
  /** The reading time of all stories together. */
  readonly seconds = signal(0);
  readonly isResting = signal(false);
  private sinceMove = 0;
  private isRunning = false;
  /** Seconds that are not stored yet. */
  private fresh = 0;
  private readonly scope;

  constructor(private readonly side: Pick<Screen, "platform" | "learner">) {
    const { scope, lifeCycle } = side.platform;
    this.scope = scope;
    // The learner may not come back to the page.
    lifeCycle.on("pause", () => this.rest());
    lifeCycle.on("resume", () => this.isRunning && this.count());
  }

  start(storedSeconds: number): void {
    this.seconds.value = storedSeconds + this.fresh;
    this.isRunning = true;
    this.wake();
    this.count();
  }

  stop(): void {
    this.isRunning = false;
    this.rest();
  }

  /** Stops counting, and stores the seconds since the last turn of a page. */
  private rest(): void {
    this.scope.cancel("reading clock");
    changeAndSend(this.side.learner, extraScores, (scores) => {
      const fresh = this.takeFresh();
      return fresh ? { ...scores, readingSeconds: scores.readingSeconds + fresh } : scores;
    });
  }

  /** Called when the reader turns a page. */
  wake(): void {
    this.sinceMove = 0;
    this.isResting.value = false;
  }

  /** Returns the seconds that are not stored yet, for the caller to store. */
  takeFresh(): number {
    const { fresh } = this;
    this.fresh = 0;
    return fresh;
  }

  private count(): void {
    this.scope.after("reading clock", second, () => {
      this.sinceMove += 1;
      this.isResting.value = this.sinceMove >= longestSeconds;
      if (!this.isResting.value) {
        this.fresh += 1;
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
