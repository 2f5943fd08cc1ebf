import { lessonLanguage } from "../../course/config.ts";
import { abilities } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { isLoggedOutElsewhere } from "./session.ts";

// The app went to the background and comes back. After an hour away the learner logs in again.

const backgroundStartKey = `${lessonLanguage}timeClosed`;
const longestBackgroundMs = 60 * 60 * 1000;

export function recordBackgroundStart({ store, scope }: Pick<Platform, "store" | "scope">): void {
  store.set(backgroundStartKey, String(scope.clock.now()));
}

/** A login begins a use of the app: a page that opened in a background tab isn't back from an earlier one. */
export function clearBackgroundStart({ store }: Pick<Platform, "store">): void {
  store.remove(backgroundStartKey);
}

/** Something else that a screen does when the app goes to the background, and when it comes back. */
interface BackgroundHandlers {
  restart(): void;
  /** False: the screen is also for people who are not logged in. */
  needsLogin?: boolean;
  onHidden?(): void;
  onReturn?(): void;
}

/** Follows the app to the background and back, for as long as the screen stands. */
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

/** Whether it was so long that the app has to start again. */
function wasTooLong({ store, scope }: Pick<Platform, "store" | "scope">): boolean {
  const closedAt = Number(store.get(backgroundStartKey) ?? scope.clock.now());
  clearBackgroundStart({ store });
  return abilities.pausesInBackground && scope.clock.now() - closedAt > longestBackgroundMs;
}
