import { signal } from "@preact/signals";
import { endAbsence, noteAbsence } from "../account/absence.ts";
import { earlyLearner } from "../account/early-learner.ts";
import type { Learner } from "../account/learner.ts";
import { startAgain } from "../account/start-again.tsx";
import { type Parameters, type Place, storedAddressOf } from "../addresses.ts";
import { browserPlatform, type Platform } from "../platform/platform.ts";
import { resumeRecord } from "../progress/resume.ts";

/** The loading box gets time to appear. */
const leaveDelayMs = 100;
const sendDelayMs = 3000;
const narrowestLandscape = 590;

/** What the screens beside the lessons have in common: their learner, and the ways to other screens. */
export class SideScreen {
  /** Another screen is about to open. */
  readonly isLeaving = signal(false);

  constructor(
    readonly platform: Platform,
    readonly learner: Learner,
  ) {}

  leaveFor = (place: Place, parameters?: Parameters): void => {
    const { scope, pages } = this.platform;
    this.isLeaving.value = true;
    scope.after("leave", leaveDelayMs, () => pages.open(place, parameters));
  };

  /** The next login offers to come back to this screen. */
  offerReturn(): void {
    const { pages, scope } = this.platform;
    this.learner.kept.set("saved", storedAddressOf(pages.place, pages.parameters));
    scope.after("offer return", sendDelayMs, () =>
      this.learner.updateDatabase("leftoff", resumeRecord(this.learner)),
    );
  }

  /** To the tiles of the home screen. */
  homeMenu = (): void => {
    this.learner.kept.remove("saved");
    this.platform.session.set("menuType", "home");
    this.leaveFor({ screen: "home" });
  };
}

/**
 * Shows a side screen to the learner of this session. Without one the app starts again, and so it does after a long
 * absence, unless the screen `outlastsAbsence`.
 */
export function openSideScreen(show: (side: SideScreen) => void, { outlastsAbsence = false } = {}): void {
  const platform = browserPlatform();
  const learner = earlyLearner(platform, () => startAgain(platform));
  if (!learner) {
    startAgain(platform);
    return;
  }
  if (Math.min(innerWidth, innerHeight) < narrowestLandscape) platform.device.lockPortrait();
  const { lifeCycle } = platform;
  if (!outlastsAbsence) {
    lifeCycle.on("pause", () => noteAbsence(platform));
    lifeCycle.on("resume", () => endAbsence(platform) && startAgain(platform));
  }
  lifeCycle.on("menubutton", () => lifeCycle.leaveApp());
  show(new SideScreen(platform, learner));
}
