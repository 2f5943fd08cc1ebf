import { enforceSessionTimeout } from "../../account/session-timeout.ts";
import { wasUsedOffline } from "../../account/sync/offline-state.ts";
import { addBackButtonHandler } from "../../platform/navigation/back-button.ts";
import type { HomeState } from "./home-state.ts";

export function handleAppEvents(home: HomeState): void {
  const { appEvents, sound } = home.platform;
  enforceSessionTimeout(home.platform, {
    returnToLogin: home.opener.returnToLogin,
    onHidden: () => sound.music.pause(),
    onReturn: () => {
      showStoredProgress(home);
      home.music.resume();
      void syncAccount(home);
    },
  });
  void syncAccount(home);
  appEvents.on("online", () => void syncAccount(home));
  addBackButtonHandler(home.platform, {
    get backStepsInPage() {
      return home.backStepsInPage;
    },
    goBack() {
      if (home.opener.isLeaving.value) home.homeMenu();
      else if (home.backStepsInPage > 0) home.goBack();
      else appEvents.leaveApp();
    },
  });
  appEvents.on("menubutton", () => appEvents.leaveApp());
}

/** Shows progress and settings that a sync or another window has stored meanwhile. */
function showStoredProgress({ progress, paths, music }: HomeState): void {
  progress.reload();
  paths.loadTeacherPlan();
  music.updateFromSetting();
}

const syncIntervalMs = 60 * 1000;

/**
 * Sends and loads progress while the home screen stays open: at most once a minute, but always after offline
 * use.
 */
async function syncAccount(home: HomeState): Promise<void> {
  const { platform, learner, webApp } = home;
  const { session, scope } = platform;
  const now = scope.clock.now();
  // The clock may have been set back, so that the last sync seems to be still to come. Then a sync is due, too.
  const sinceLastSync = Math.abs(now - Number(session.get("metAccountAt")));
  if (!wasUsedOffline(learner.storedTexts) && sinceLastSync < syncIntervalMs) return;
  session.set("metAccountAt", String(now));
  const { syncWithServer } = await import("../../account/sync/sync-with-server.ts");
  const outcome = await syncWithServer(platform);
  // After waking up, a device is often offline for a moment. The sync is then due again when the connection returns.
  if (outcome === "no answer" && !platform.device.isOnline()) session.remove("metAccountAt");
  // The password was changed on another device. Without a new login, no progress would be sent.
  if (outcome === "wrong password") home.opener.returnToLogin();
  if (outcome !== "done") return;
  showStoredProgress(home);
  webApp?.goOnline();
}

export function goHomeOnBackspace(home: HomeState, event: KeyboardEvent): void {
  const isTyping = event.target instanceof Element && event.target.closest("input, textarea, select");
  if (event.key === "Backspace" && !isTyping) home.homeMenu();
}
