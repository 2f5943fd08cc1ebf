import { type ReadonlySignal, signal } from "@preact/signals";
import type { Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import { type AfterLoginPrompts, createAfterLoginPrompts } from "./after-login-prompts.ts";
import { moveUnsentProgress } from "./former-email-progress.ts";
import {
  copyRecordToDevice,
  forgetFormerLearner,
  type LearnerRecord,
  loginCountInRecord,
  mergeRecordAfterOfflineUse,
  nameInRecord,
} from "./learner-record.ts";
import { learnerInSession } from "./logged-in-learner.ts";
import { createLoginFormState, type LoginFormState } from "./login-form-state.ts";
import type { LoginPlace } from "./login-variants.ts";
import type { OfflineNoticeProps } from "./offline-notice.tsx";
import { wasUsedOffline } from "./offline-state.ts";
import { createPasswordReset, type PasswordReset } from "./password-reset.ts";

type LoginFlowView =
  | { stage: "forms" }
  | { stage: "offline notice"; notice: OfflineNoticeProps }
  | { stage: "prompts"; prompts: AfterLoginPrompts }
  | { stage: "nothing" };

export interface LoginFlow {
  readonly view: ReadonlySignal<LoginFlowView>;
  readonly login: LoginFormState;
  readonly reset: PasswordReset;
  start(): void;
}

/** After a login the screen stays this long, so that the merged progress can be sent. */
const mergeSendMs = 2600;

/** `onLoggedIn` gets the delay until the login screen opens home, in milliseconds. */
export function createLoginFlow(
  platform: Platform,
  place: LoginPlace,
  onLoggedIn: (learner: Learner, homeDelay: number) => void,
): LoginFlow {
  const view = signal<LoginFlowView>({ stage: "nothing" });

  const finish = (learner: Learner, homeDelay: number, waitMs = 0) => {
    view.value = { stage: "nothing" };
    platform.scope.after("go on", waitMs, () => onLoggedIn(learner, homeDelay));
  };

  const enterOnline = (record: LearnerRecord) => {
    const learner = learnerInSession(platform)!;
    const hadFormerLearner = forgetFormerLearner(learner.storedTexts, record);
    const isMerged = wasUsedOffline(learner.storedTexts);
    if (isMerged) mergeRecordAfterOfflineUse(learner, record, place);
    else copyRecordToDevice(learner, record, hadFormerLearner ? "home" : place);
    moveUnsentProgress(platform, learner, record);
    if (place === "lesson") return finish(learner, 0);
    if (isMerged) return finish(learner, 2000, mergeSendMs);
    const visitor = { name: nameInRecord(record), loginCount: loginCountInRecord(record) };
    const prompts = createAfterLoginPrompts(platform, learner, visitor, (homeDelay) =>
      finish(learner, homeDelay),
    );
    view.value = { stage: "prompts", prompts };
  };

  const enterOffline = (showsNotice: boolean) => {
    const learner = learnerInSession(platform)!;
    if (!showsNotice) return finish(learner, 2000);
    const notice: OfflineNoticeProps = {
      storedTexts: learner.storedTexts,
      button: place === "home" ? "Continue" : "Start Lesson",
      onContinue: () => finish(learner, 100, place === "home" ? 500 : 0),
    };
    view.value = { stage: "offline notice", notice };
  };

  const login = createLoginFormState(platform, place, { onOnline: enterOnline, onOffline: enterOffline });
  return {
    view,
    login,
    reset: createPasswordReset(platform),
    start() {
      login.logInRemembered();
      view.value = { stage: "forms" };
    },
  };
}
