import { type ReadonlySignal, signal } from "@preact/signals";
import type { Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import { openAccount } from "./logged-in-learner.ts";
import { createLogin, type Login } from "./login.ts";
import type { NoticeProps } from "./offline-notice.tsx";
import { wasOffline } from "./offline-use.ts";
import { createReset, type Reset } from "./password-reset.ts";
import { createPrompts, type Prompts } from "./prompts.ts";
import {
  copyRecord,
  type LoginPlace,
  mergeRecord,
  nameIn,
  type UserRecord,
  useCountIn,
} from "./user-record.ts";

// The way into the course on any screen: the login, then what the learner should hear or answer first.

/** "nothing": the entrance works, or the learner is through. */
type EntranceView =
  | { stage: "forms" }
  | { stage: "offline notice"; notice: NoticeProps }
  | { stage: "prompts"; prompts: Prompts }
  | { stage: "nothing" };

export interface Entrance {
  readonly view: ReadonlySignal<EntranceView>;
  readonly login: Login;
  readonly reset: Reset;
  /** Logs in the remembered learner, or shows the form. */
  start(): void;
}

/** Time that the last sends of a merge get before the screen may change. */
const mergeMs = 2600;

/** `goOn` takes the learner further, on the login screen after a delay. */
export function createEntrance(
  platform: Platform,
  place: LoginPlace,
  goOn: (learner: Learner, homeDelay: number) => void,
): Entrance {
  const view = signal<EntranceView>({ stage: "nothing" });

  const leave = (learner: Learner, homeDelay: number, waitMs = 0) => {
    view.value = { stage: "nothing" };
    platform.scope.after("go on", waitMs, () => goOn(learner, homeDelay));
  };

  const enterOnline = (record: UserRecord) => {
    const learner = openAccount(platform)!;
    const isMerged = wasOffline(learner.kept);
    if (isMerged) mergeRecord(learner, record, place);
    else copyRecord(learner, record, place);
    if (place === "lesson") return leave(learner, 0);
    if (isMerged) return leave(learner, 2000, mergeMs);
    const greeted = { name: nameIn(record), useCount: useCountIn(record) };
    const prompts = createPrompts(platform, learner, greeted, (homeDelay) => leave(learner, homeDelay));
    view.value = { stage: "prompts", prompts };
  };

  const enterOffline = (isNews: boolean) => {
    const learner = openAccount(platform)!;
    if (!isNews) return leave(learner, 2000);
    const notice: NoticeProps = {
      kept: learner.kept,
      button: place === "home" ? "Continue" : "Start Lesson",
      onContinue: () => leave(learner, 100, place === "home" ? 500 : 0),
    };
    view.value = { stage: "offline notice", notice };
  };

  const login = createLogin(platform, place, { onOnline: enterOnline, onOffline: enterOffline });
  return {
    view,
    login,
    reset: createReset(platform),
    start() {
      login.resume();
      view.value = { stage: "forms" };
    },
  };
}
