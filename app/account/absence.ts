import { config } from "../config.ts";
import type { Platform } from "../platform/platform.ts";

// The app went to the background and comes back. After an hour away the learner logs in again.

const timeClosed = `${config.lessonLanguage}timeClosed`;
const longestAbsenceMs = 60 * 60 * 1000;

export function noteAbsence({ store, scope }: Pick<Platform, "store" | "scope">): void {
  store.set(timeClosed, String(scope.clock.now()));
}

/** Whether the app has to start again, because the learner was away too long or is logged in no more. */
export function endAbsence({
  store,
  session,
  scope,
}: Pick<Platform, "store" | "session" | "scope">): boolean {
  const closedAt = Number(store.get(timeClosed) ?? scope.clock.now());
  store.remove(timeClosed);
  return scope.clock.now() - closedAt > longestAbsenceMs || !session.get("userEmailSTORE");
}
