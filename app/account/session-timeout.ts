import { courseLanguage } from "../../course/course-language.ts";
import { buildFeatures } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { isLoggedOutElsewhere } from "./session.ts";

const backgroundStartKey = `${courseLanguage}timeClosed`;
const longestBackgroundMs = 60 * 60 * 1000;

export function storeHiddenSince({ store, scope }: Pick<Platform, "store" | "scope">): void {
  store.set(backgroundStartKey, String(scope.clock.now()));
}

/**
 * Deletes the time at which the app was hidden. Called at a login: if the app was hidden for more than an hour
 * before, the new session would otherwise end at once.
 */
export function forgetHiddenSince({ store }: Pick<Platform, "store">): void {
  store.remove(backgroundStartKey);
}

interface BackgroundHandlers {
  returnToLogin(): void;
  needsLogin?: boolean;
  onHidden?(): void;
  onReturn?(): void;
}

/**
 * Whenever the app is shown again, returns to the login if a phone has hidden it for more than an hour, or if the
 * learner has logged out in another window.
 */
export function enforceSessionTimeout(
  platform: Platform,
  { returnToLogin, needsLogin = true, onHidden, onReturn }: BackgroundHandlers,
): void {
  const { appEvents, scope } = platform;
  const listeners = [
    appEvents.on("pause", () => {
      storeHiddenSince(platform);
      onHidden?.();
    }),
    appEvents.on("resume", () => {
      const userEmail = platform.session.get("userEmailSTORE");
      const isOver = userEmail ? isLoggedOutElsewhere(platform, userEmail) : needsLogin;
      if (wasHiddenTooLong(platform) || isOver) returnToLogin();
      else onReturn?.();
    }),
  ];
  scope.onEnd(() => {
    for (const stop of listeners) stop();
  });
}

function wasHiddenTooLong({ store, scope }: Pick<Platform, "store" | "scope">): boolean {
  const hiddenAt = Number(store.get(backgroundStartKey) ?? scope.clock.now());
  forgetHiddenSince({ store });
  return buildFeatures.pausesInBackground && scope.clock.now() - hiddenAt > longestBackgroundMs;
}
