import { followAbsence } from "../account/background-timeout.ts";
import { abilities } from "../config.ts";
import { followBackKeys } from "../platform/back-navigation.ts";
import type { LessonPageState } from "./page-state.ts";

/**
 * A phone's app goes to the background and comes back: what played goes on, a pause of the learner's own stays one.
 * After an hour away, or without a learner, the app starts again.
 */
export function followLifeCycle(page: LessonPageState, startAgain: () => void): void {
  const { lifeCycle, device, sound } = page.platform;
  let wasPlaying = false;
  device.keepAwake(true);
  const rest = {
    away() {
      wasPlaying = !page.paused.value;
      if (wasPlaying) page.panels.pause();
      sound.music.pause();
    },
    back() {
      if (wasPlaying) page.panels.resume();
      if (page.options.value.music === "on") sound.music.play();
    },
  };
  followAbsence(page.platform, { startAgain, ...(abilities.pausesInBackground && rest) });
  followBackKeys(page.platform, page);
  lifeCycle.on("menubutton", () => lifeCycle.leaveApp());
}
