import { enforceSessionTimeout } from "../account/session-timeout.ts";
import { buildFeatures } from "../config.ts";
import { addBackButtonHandler } from "../platform/navigation/back-button.ts";
import { readModuleSettings } from "../progress/module-settings.ts";
import type { LessonPageState } from "./lesson-page-state.ts";

/**
 * Keeps the display on, and handles the Back button. While the app is hidden, exercises pause, and in phone apps also
 * lessons.
 */
export function handleAppEvents(page: LessonPageState, returnToLogin: () => void): void {
  const { appEvents, device, sound } = page.platform;
  let endPause: (() => void) | undefined;
  device.keepDisplayOn(true);
  enforceSessionTimeout(page.platform, {
    returnToLogin,
    onHidden() {
      if (!buildFeatures.pausesInBackground && page.view.value !== "exercises") return;
      endPause ??= page.panels.addOverlay();
      sound.music.pause();
    },
    onReturn() {
      endPause?.();
      endPause = undefined;
      // Reads the setting again, because another window may have changed it.
      if (readModuleSettings(page.learner, page.lesson.module).music === "on") sound.music.play();
    },
  });
  addBackButtonHandler(page.platform, page);
  appEvents.on("menubutton", () => appEvents.leaveApp());
}
