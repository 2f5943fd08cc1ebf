import { watchBackground } from "../account/background-timeout.ts";
import { buildFeatures } from "../config.ts";
import { handleBackButton } from "../platform/back-navigation.ts";
import type { LessonPageState } from "./page-state.ts";

/**
 * Keeps the display on, handles the Back button, and opens the login if the learner returns to the app and is no longer
 * logged in. In phone apps, the lesson and its music also pause in the background.
 */
export function handleAppEvents(page: LessonPageState, returnToLogin: () => void): void {
  const { appEvents, device, sound } = page.platform;
  let wasPlaying = false;
  device.keepDisplayOn(true);
  const rest = {
    onHidden() {
      wasPlaying = !page.paused.value;
      if (wasPlaying) page.panels.pause();
      sound.music.pause();
    },
    onReturn() {
      if (wasPlaying) page.panels.resume();
      if (page.options.value.music === "on") sound.music.play();
    },
  };
  watchBackground(page.platform, { returnToLogin, ...(buildFeatures.pausesInBackground && rest) });
  handleBackButton(page.platform, page);
  appEvents.on("menubutton", () => appEvents.leaveApp());
}
