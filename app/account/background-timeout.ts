// Restarts the app when it comes back after more than an hour in the background, so that the learner has to
// log in again.

import { lessonLanguage } from "../../course/config.ts";
import { abilities } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { isLoggedOutElsewhere } from "./session.ts";

const backgroundStartKey = `${lessonLanguage}timeClosed`;
const longestBackgroundMs = 60 * 60 * 1000;

export function recordBackgroundStart({ store, scope }: Pick<Platform, "store" | "scope">): void {
  store.set(backgroundStartKey, String(scope.clock.now()));
}

/**
 * Deletes the time when the app went to the background. Called at a login, so that the new session doesn't
 * time out at once.
 */
export function clearBackgroundStart({ store }: Pick<Platform, "store">): void {
  store.remove(backgroundStartKey);
}

/** What a screen does when the app goes to the background, and when it comes back. */
interface BackgroundHandlers {
  restart(): void;
  /** Whether the screen needs a logged-in learner. Some screens also work without one. */
  needsLogin?: boolean;
  onHidden?(): void;
  onReturn?(): void;
}

/**
 * Calls the handlers while the screen is open. After a timeout or a log-out it restarts the app instead of calling
 * `onReturn`.
 */
export function watchBackground(
  platform: Platform,
  { restart, needsLogin = true, onHidden, onReturn }: BackgroundHandlers,
): void {
  const { lifeCycle, scope } = platform;
  const listeners = [
    lifeCycle.on("pause", () => {
      recordBackgroundStart(platform);
      onHidden?.();
    }),
    lifeCycle.on("resume", () => {
      const userEmail = platform.session.get("userEmailSTORE");
      const isOver = userEmail ? isLoggedOutElsewhere(platform, userEmail) : needsLogin;
      if (wasTooLong(platform) || isOver) restart();
      else onReturn?.();
    }),
  ];
  scope.onEnd(() => {
    for (const stop of listeners) stop();
  });
}

/** Whether the app was in the background for so long that it has to restart. Clears the stored time. */
function wasTooLong({ store, scope }: Pick<Platform, "store" | "scope">): boolean {
  const closedAt = Number(store.get(backgroundStartKey) ?? scope.clock.now());
  clearBackgroundStart({ store });
  return abilities.pausesInBackground && scope.clock.now() - closedAt > longestBackgroundMs;
}
