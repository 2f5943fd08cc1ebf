import { lessonLanguage } from "../../course/config.ts";
import { abilities } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { hasEnded } from "./session.ts";

// The app went to the background and comes back. After an hour away the learner logs in again.

const timeClosed = `${lessonLanguage}timeClosed`;
const longestAbsenceMs = 60 * 60 * 1000;

export function noteAbsence({ store, scope }: Pick<Platform, "store" | "scope">): void {
  store.set(timeClosed, String(scope.clock.now()));
}

/** A login begins a use of the app: a page that opened in a background tab isn't back from an earlier one. */
export function forgetAbsence({ store }: Pick<Platform, "store">): void {
  store.remove(timeClosed);
}

/** Something else that a screen does when the app goes to the background, and when it comes back. */
interface Absence {
  startAgain(): void;
  /** False: the screen is also for people who are not logged in. */
  needsLearner?: boolean;
  away?(): void;
  back?(): void;
}

/** Follows the app to the background and back, for as long as the screen stands. */
export function followAbsence(
  platform: Platform,
  { startAgain, needsLearner = true, away, back }: Absence,
): void {
  const { lifeCycle, scope } = platform;
  const listeners = [
    lifeCycle.on("pause", () => {
      noteAbsence(platform);
      away?.();
    }),
    lifeCycle.on("resume", () => {
      const userEmail = platform.session.get("userEmailSTORE");
      const isOver = userEmail ? hasEnded(platform, userEmail) : needsLearner;
      if (endAbsence(platform) || isOver) startAgain();
      else back?.();
    }),
  ];
  scope.onEnd(() => {
    for (const stop of listeners) stop();
  });
}

/** Whether it was so long that the app has to start again. */
function endAbsence({ store, scope }: Pick<Platform, "store" | "scope">): boolean {
  const closedAt = Number(store.get(timeClosed) ?? scope.clock.now());
  forgetAbsence({ store });
  return abilities.pausesInBackground && scope.clock.now() - closedAt > longestAbsenceMs;
}
