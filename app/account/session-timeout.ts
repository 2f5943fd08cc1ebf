import { courseLanguage } from "../../course/course-language.ts";
import { buildFeatures } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { isLoggedOutElsewhere, storeKeyPrefixOf } from "./session.ts";

const hiddenSinceKey = (keyPrefix: string) => `${keyPrefix}timeClosed`;
const longestBackgroundMs = 60 * 60 * 1000;

/**
 * Stores the current time as the time at which the app was hidden. Flash cards and the audio course pass the prefix of
 * the learner's keys, all other screens share one key.
 */
export function storeHiddenSince(
  { store, scope }: Pick<Platform, "store" | "scope">,
  keyPrefix: string = courseLanguage,
): void {
  store.set(hiddenSinceKey(keyPrefix), String(scope.clock.now()));
}

/**
 * Deletes the time at which the app was hidden. Called at a login: if the app was hidden for more than an hour
 * before, the new session would otherwise end at once.
 */
export function forgetHiddenSince({ store }: Pick<Platform, "store">, userEmail: string): void {
  for (const prefix of [courseLanguage, storeKeyPrefixOf(userEmail)]) store.remove(hiddenSinceKey(prefix));
}

interface BackgroundHandlers {
  returnToLogin(): void;
  needsLogin?: boolean;
  onHidden?(): void;
  onReturn?(): void;
  /** See `storeHiddenSince`. */
  keyPrefix?: string | undefined;
}

/**
 * Whenever the app is shown again, returns to the login if a phone has hidden it for more than an hour, or if the
 * learner has logged out in another window.
 */
export function enforceSessionTimeout(
  platform: Platform,
  { returnToLogin, needsLogin = true, onHidden, onReturn, keyPrefix = courseLanguage }: BackgroundHandlers,
): void {
  const { appEvents, scope } = platform;
  const listeners = [
    appEvents.on("pause", () => {
      storeHiddenSince(platform, keyPrefix);
      onHidden?.();
    }),
    appEvents.on("resume", () => {
      const userEmail = platform.session.get("userEmailSTORE");
      const isOver = userEmail ? isLoggedOutElsewhere(platform, userEmail) : needsLogin;
      if (wasHiddenTooLong(platform, keyPrefix) || isOver) returnToLogin();
      else onReturn?.();
    }),
  ];
  scope.onEnd(() => {
    for (const stop of listeners) stop();
  });
}

function wasHiddenTooLong({ store, scope }: Pick<Platform, "store" | "scope">, keyPrefix: string): boolean {
  const hiddenAt = Number(store.get(hiddenSinceKey(keyPrefix)) ?? scope.clock.now());
  store.remove(hiddenSinceKey(keyPrefix));
  return buildFeatures.pausesInBackground && scope.clock.now() - hiddenAt > longestBackgroundMs;
}
