import { followAbsence } from "../../account/absence.ts";
import type { Home } from "./home.ts";

/** The app goes to the background and comes back, and the keys of the device. */
export function followLifeCycle(home: Home): void {
  const { lifeCycle, sound } = home.platform;
  followAbsence(home.platform, {
    startAgain: home.waysOut.startAgain,
    away: () => sound.music.pause(),
    back: () => home.music.start(),
  });
  lifeCycle.on("backbutton", () => (home.waysOut.isLeaving.value ? home.homeMenu() : lifeCycle.leaveApp()));
  lifeCycle.on("menubutton", () => lifeCycle.leaveApp());
}

/** Backspace leads back to the tiles, unless it deletes a letter. */
export function handleKey(home: Home, event: KeyboardEvent): void {
  const isTyping = event.target instanceof Element && event.target.closest("input, textarea, select");
  if (event.key === "Backspace" && !isTyping) home.homeMenu();
}
