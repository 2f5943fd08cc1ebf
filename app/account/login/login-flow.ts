import { type ReadonlySignal, signal } from "@preact/signals";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { type AfterLoginFlow, createAfterLoginFlow } from "../after-login/after-login-flow.ts";
import { learnerInSession } from "../logged-in-learner.ts";
import { moveProgressFromFormerEmail } from "../sync/former-email-progress.ts";
import {
  forgetFormerEmailOwner,
  type LearnerRecord,
  mergeRecordAfterOfflineUse,
  mergeRecordAfterOnlineUse,
  mergeRecordForLessonPage,
  nameInRecord,
  numberOfThisLogin,
} from "../sync/learner-record-merge.ts";
import type { OfflineNoticeProps } from "../sync/offline-notice.tsx";
import { wasUsedOffline } from "../sync/offline-state.ts";
import type { LoginPageKind } from "./login-texts-and-timeouts.ts";
import { createPasswordLogin, type PasswordLogin } from "./password-login.ts";
import { createPasswordReset, type PasswordReset } from "./password-reset.ts";

type LoginFlowView =
  | { stage: "forms" }
  | { stage: "offline notice"; notice: OfflineNoticeProps }
  | { stage: "after login"; afterLogin: AfterLoginFlow }
  | { stage: "nothing" };

export interface LoginFlow {
  readonly view: ReadonlySignal<LoginFlowView>;
  readonly login: PasswordLogin;
  readonly reset: PasswordReset;
  start(): void;
}

/**
 * If the app was used offline before, the login screen stays this long after the login, so that the merged progress can
 * be sent.
 */
const mergeSendMs = 2600;

export function createLoginFlow(
  platform: Platform,
  pageKind: LoginPageKind,
  onLoggedIn: (learner: Learner, delayBeforeHomeMs: number) => void,
): LoginFlow {
  const view = signal<LoginFlowView>({ stage: "nothing" });

  const finish = (learner: Learner, delayBeforeHomeMs: number, waitMs = 0) => {
    view.value = { stage: "nothing" };
    platform.scope.after("go on", waitMs, () => onLoggedIn(learner, delayBeforeHomeMs));
  };

  const enterOnline = (record: LearnerRecord) => {
    const learner = learnerInSession(platform)!;
    const hadFormerOwner = forgetFormerEmailOwner(learner.storedTexts, record);
    const wasOffline = wasUsedOffline(learner.storedTexts);
    if (wasOffline) mergeRecordAfterOfflineUse(learner, record, pageKind);
    else if (hadFormerOwner || pageKind === "home") mergeRecordAfterOnlineUse(learner, record);
    else mergeRecordForLessonPage(learner, record);
    // After a login on a lesson page, which merges only a part of the record, the home screen syncs when it opens.
    const isAllMerged = wasOffline || hadFormerOwner || pageKind === "home";
    if (isAllMerged) platform.session.set("metAccountAt", String(platform.scope.clock.now()));
    moveProgressFromFormerEmail(platform, learner, record);
    if (pageKind === "lesson") return finish(learner, 0);
    if (wasOffline) return finish(learner, 2000, mergeSendMs);
    const learnerAtLogin = { name: nameInRecord(record), loginCount: numberOfThisLogin(record) };
    const afterLogin = createAfterLoginFlow(platform, learner, learnerAtLogin, (delayBeforeHomeMs) =>
      finish(learner, delayBeforeHomeMs),
    );
    view.value = { stage: "after login", afterLogin };
  };

  const enterOffline = (showsNotice: boolean) => {
    const learner = learnerInSession(platform)!;
    if (!showsNotice) return finish(learner, 2000);
    const notice: OfflineNoticeProps = {
      storedTexts: learner.storedTexts,
      button: pageKind === "home" ? "Continue" : "Start Lesson",
      onContinue: () => finish(learner, 100, pageKind === "home" ? 500 : 0),
    };
    view.value = { stage: "offline notice", notice };
  };

  const login = createPasswordLogin(platform, pageKind, { onOnline: enterOnline, onOffline: enterOffline });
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
