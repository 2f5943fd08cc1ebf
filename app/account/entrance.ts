import { type ReadonlySignal, signal } from "@preact/signals";
import type { Platform } from "../platform/platform.ts";
import type { Learner } from "./learner.ts";
import { createLogin, type Login } from "./login.ts";
import type { NoticeProps } from "./offline-notice.tsx";
import { openAccount } from "./open-learner.ts";
import { copyRecord, type LoginPlace, mergeRecord } from "./user-record.ts";

// The way into the course on any screen: the login, then what the learner should hear or answer first.

/** What the entrance shows; "nothing" while it works, and once the learner is through. */
export type EntranceView = "login" | "offline notice" | "nothing";

export interface Entrance {
  readonly view: ReadonlySignal<EntranceView>;
  readonly login: Login;
  /** Logs in the remembered learner, or shows the form. */
  start(): void;
  /** What the offline notice needs. */
  notice(): NoticeProps;
}

/** Time that the last sends of a merge get before the screen may change. */
const mergeMs = 2600;

/** `goOn` takes the learner further, on the login screen after a delay. */
export function createEntrance(
  platform: Platform,
  place: LoginPlace,
  goOn: (learner: Learner, delayMs: number) => void,
): Entrance {
  const view = signal<EntranceView>("nothing");
  const atHome = place === "home";

  const leave = (delayMs: number, waitMs = 0) => {
    view.value = "nothing";
    const learner = openAccount(platform)!;
    if (atHome) platform.scope.after("go on", waitMs, () => goOn(learner, delayMs));
    else goOn(learner, 0);
  };

  const login = createLogin(platform, place, {
    onOnline(record) {
      const learner = openAccount(platform)!;
      const isMerge = learner.kept.get("wasOfflineSTORE") !== null;
      if (isMerge) {
        mergeRecord(learner, record, place);
        leave(2000, mergeMs);
      } else {
        copyRecord(learner, record, place);
        leave(1500, 100);
      }
    },
    onOffline(isNews) {
      if (isNews) view.value = "offline notice";
      else leave(2000);
    },
  });

  return {
    view,
    login,
    start() {
      login.resume();
      view.value = "login";
    },
    notice: () => ({
      kept: openAccount(platform)!.kept,
      button: atHome ? "Continue" : "Start Lesson",
      onContinue: () => leave(100, 500),
    }),
  };
}
