import { signal } from "@preact/signals";
import type { Platform } from "../../platform/platform.ts";
import { dayKey, recordDayOfUse } from "../../progress/activity-calendar.ts";
import type { Learner } from "../../progress/learner.ts";
import { readResumeState } from "../../progress/resume-state.ts";
import { type PageParameters, type Place, storedAddressOf } from "../../screen-addresses.ts";
import { buildSpecificFunctions } from "../build-specific-functions.ts";
import { isInOfflineMode } from "../sync/offline-state.ts";

/** Gives the loading notice time to appear before the page changes. */
const leaveDelayMs = 100;
const sendDelayMs = 3000;

export class ScreenNavigation {
  readonly isLeaving = signal(false);
  private recordedDay = "";

  constructor(
    readonly platform: Platform,
    readonly learner: Learner,
  ) {
    const { scope, appEvents } = platform;
    const sendBeforeClosing = () => {
      if (!scope.pending("send position") || this.isLeaving.value) return;
      this.cancelSend();
      this.sendPositionNow();
    };
    scope.onEnd(appEvents.on("pause", sendBeforeClosing));
  }

  leaveFor(place: Place, parameters?: PageParameters): void {
    const { scope, navigation } = this.platform;
    this.isLeaving.value = true;
    scope.after("leave", leaveDelayMs, async () => {
      const isAvailable =
        !isInOfflineMode(this.platform) ||
        (await buildSpecificFunctions.checkPageIsAvailable(this.platform, place, parameters));
      // Doesn't open the page if the learner has gone back meanwhile. The check above can take some seconds.
      if (isAvailable && this.isLeaving.value) navigation.open(place, parameters);
      else this.isLeaving.value = false;
    });
  }

  /** Counts today as a day of learning. Lessons call this at every step, because a page may stay open overnight. */
  recordDayOfUse(): void {
    const now = this.platform.scope.clock.now();
    const today = dayKey(new Date(now));
    if (today === this.recordedDay) return;
    recordDayOfUse(this.learner, now);
    this.recordedDay = today;
  }

  /** Stores the address of this page. The next login then offers to open it again. */
  savePage(): void {
    const { navigation } = this.platform;
    this.learner.storedTexts.set("saved", storedAddressOf(navigation.place, navigation.parameters));
    this.sendPosition();
  }

  get isSavedPage(): boolean {
    const { navigation } = this.platform;
    return this.learner.storedTexts.get("saved") === storedAddressOf(navigation.place, navigation.parameters);
  }

  clearSavedPage(): void {
    this.learner.storedTexts.remove("saved");
  }

  cancelSend(): void {
    this.platform.scope.cancel("send position");
  }

  sendPosition(): void {
    this.platform.scope.after("send position", sendDelayMs, this.sendPositionNow);
  }

  private sendPositionNow = (): void =>
    this.learner.sendField("leftoff", readResumeState(this.learner.storedTexts));
}
