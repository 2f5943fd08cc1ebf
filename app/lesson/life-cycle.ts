import { endAbsence, noteAbsence } from "../account/absence.ts";
import type { LessonScreen } from "./page.ts";

/**
 * The app goes to the background and comes back: what played goes on, a pause of the learner's own stays one.
 * After an hour away, or without a learner, the app starts again.
 */
export function followLifeCycle(page: LessonScreen, startAgain: () => void): void {
  const { lifeCycle, device, scope, sound } = page.platform;
  let wasPlaying = false;
  device.keepAwake(true);

  const listeners = [
    lifeCycle.on("pause", () => {
      device.keepAwake(false);
      noteAbsence(page.platform);
      wasPlaying = !page.paused.value;
      if (wasPlaying) page.pausePres();
      sound.music.pause();
    }),
    lifeCycle.on("resume", () => {
      device.keepAwake(true);
      if (endAbsence(page.platform)) return startAgain();
      if (wasPlaying) page.playPres();
      if (page.options.value.music === "on") sound.music.play();
    }),
    lifeCycle.on("backbutton", () => page.platform.pages.back()),
    lifeCycle.on("menubutton", () => lifeCycle.leaveApp()),
  ];
  scope.onEnd(() => {
    for (const stop of listeners) stop();
  });
}
