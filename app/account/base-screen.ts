import { signal } from "@preact/signals";
import type { Platform } from "../platform/platform.ts";
import { dayKey, recordDayOfUse } from "../progress/goal-calendar.ts";
import type { Learner } from "../progress/learner.ts";
import { resumeText } from "../progress/resume-positions.ts";
import { type Parameters, type Place, storedAddressOf } from "../screen-addresses.ts";
import { buildKindHooks } from "./build-kind-hooks.ts";
import { isOfflineSession } from "./offline-state.ts";

/** How long the loading notice shows before the page changes, in milliseconds. */
const leaveDelayMs = 100;
const sendDelayMs = 3000;

/**
 * Base class of the screens for logged-in learners. Opens other screens, and stores the page that the next login offers
 * to reopen.
 */
export class BaseScreen {
  readonly isLeaving = signal(false);
  /**
   * The last day that was recorded in the calendar, so that the calendar isn't read at every step of a
   * lesson.
   */
  private recordedDay = "";

  constructor(
    readonly platform: Platform,
    readonly learner: Learner,
  ) {}

  leaveFor(place: Place, parameters?: Parameters): void {
    const { scope, pages } = this.platform;
    this.isLeaving.value = true;
    scope.after("leave", leaveDelayMs, async () => {
      if (
        isOfflineSession(this.platform) &&
        !(await buildKindHooks.opensWithoutConnection(this.platform, place, parameters))
      ) {
        this.isLeaving.value = false;
      } else pages.open(place, parameters);
    });
  }

  /** Records today in the calendar. Called at every step of learning, because a page may stay open overnight. */
  recordDayOfUse(): void {
    const now = this.platform.scope.clock.now();
    const today = dayKey(new Date(now));
    if (today !== this.recordedDay) recordDayOfUse(this.learner, now);
    this.recordedDay = today;
  }

  /** Stores this page, so that the next login offers to reopen it. */
  savePage(): void {
    const { pages } = this.platform;
    this.learner.kept.set("saved", storedAddressOf(pages.place, pages.parameters));
    this.sendPosition();
  }

  protected get isSavedPage(): boolean {
    const { pages } = this.platform;
    return this.learner.kept.get("saved") === storedAddressOf(pages.place, pages.parameters);
  }

  clearSavedPage(): void {
    this.learner.kept.remove("saved");
  }

  cancelSend(): void {
    this.platform.scope.cancel("send position");
  }

  /** Sends the learner's position to the server. Debounced: several quick changes cause one request. */
  sendPosition(): void {
    this.platform.scope.after("send position", sendDelayMs, () =>
      this.learner.updateDatabase("leftoff", resumeText(this.learner)),
    );
  }
}
