import { enforceSessionTimeout } from "../account/session-timeout.ts";
import { buildFeatures } from "../config.ts";
import { addBackButtonHandler } from "../platform/navigation/back-button.ts";
import type { LessonPageState } from "./lesson-page-state.ts";

/**
 * Keeps the display on, and handles the Back button. While the app is hidden, exercises pause, and in phone apps also
 * lessons.
 */
export function handleAppEvents(page: LessonPageState, returnToLogin: () => void): void {
  const { appEvents, device, sound } = page.platform;
  let wasPlaying = false;
  device.keepDisplayOn(true);
  enforceSessionTimeout(page.platform, {
    returnToLogin,
    onHidden() {
      const pauses = buildFeatures.pausesInBackground || page.view.value === "exercises";
      wasPlaying = pauses && !page.paused.value;
      if (wasPlaying) page.panels.pause();
      if (pauses) sound.music.pause();
    },
    onReturn() {
      if (wasPlaying) page.panels.resume();
      if (page.moduleSettings.value.music === "on") sound.music.play();
    },
  });
  addBackButtonHandler(page.platform, page);
  appEvents.on("menubutton", () => appEvents.leaveApp());
}
