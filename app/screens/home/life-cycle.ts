import { followAbsence } from "../../account/absence.ts";
import { wasOffline } from "../../account/offline-use.ts";
import { followWayBack } from "../../platform/way-back.ts";
import type { Home } from "./home.ts";

/** The app goes to the background and comes back, and the keys of the device. */
export function followLifeCycle(home: Home): void {
  const { lifeCycle, sound } = home.platform;
  followAbsence(home.platform, {
    startAgain: home.waysOut.startAgain,
    away: () => sound.music.pause(),
    back: () => home.music.start(),
  });
  void returnOnline(home);
  lifeCycle.on("online", () => void returnOnline(home));
  followWayBack(home.platform, {
    get stepsInside() {
      return home.stepsInside;
    },
    goBack() {
      if (home.waysOut.isLeaving.value) home.homeMenu();
      else if (home.stepsInside > 0) home.goBack();
      else lifeCycle.leaveApp();
    },
  });
  lifeCycle.on("menubutton", () => lifeCycle.leaveApp());
}

/** What was learned without a connection needn't wait for the next login. */
async function returnOnline({ platform, learner, progress, webApp }: Home): Promise<void> {
  if (!wasOffline(learner.kept)) return;
  const { goOnline } = await import("../../account/back-online.ts");
  if (!(await goOnline(platform))) return;
  progress.readAgain();
  webApp?.goOnline();
}

/** Backspace leads back to the tiles, unless it deletes a letter. */
export function handleKey(home: Home, event: KeyboardEvent): void {
  const isTyping = event.target instanceof Element && event.target.closest("input, textarea, select");
  if (event.key === "Backspace" && !isTyping) home.homeMenu();
}
