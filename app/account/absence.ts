import { lessonLanguage } from "../../course/config.ts";
import { abilities } from "../config.ts";
import type { Platform } from "../platform/platform.ts";

// The app went to the background and comes back. After an hour away the learner logs in again.

const timeClosed = `${lessonLanguage}timeClosed`;
const longestAbsenceMs = 60 * 60 * 1000;

export function noteAbsence({ store, scope }: Pick<Platform, "store" | "scope">): void {
  store.set(timeClosed, String(scope.clock.now()));
}

/** Something else that a screen does when the app goes to the background, and when it comes back. */
interface Absence {
  startAgain(): void;
  away?(): void;
  back?(): void;
}

/** Follows the app to the background and back, for as long as the screen stands. */
export function followAbsence(platform: Platform, { startAgain, away, back }: Absence): void {
  const { lifeCycle, scope } = platform;
  const listeners = [
    lifeCycle.on("pause", () => {
      noteAbsence(platform);
      away?.();
    }),
    lifeCycle.on("resume", () => (endAbsence(platform) ? startAgain() : back?.())),
  ];
  scope.onEnd(() => {
    for (const stop of listeners) stop();
  });
}

/** Whether the app has to start again, because the learner was away too long or is logged in no more. */
function endAbsence({ store, session, scope }: Pick<Platform, "store" | "session" | "scope">): boolean {
  const closedAt = Number(store.get(timeClosed) ?? scope.clock.now());
  store.remove(timeClosed);
  const isLong = abilities.restsInBackground && scope.clock.now() - closedAt > longestAbsenceMs;
  return isLong || !session.get("userEmailSTORE");
}
