import { computed, type Signal, signal } from "@preact/signals";
import {
  type ActivityDay,
  activityCalendar,
  dayKey,
  type ExternalActivity,
  withActivityTicked,
} from "../../progress/activity-calendar.ts";
import { changeAndSend, readStored } from "../../progress/stored-list.ts";
import type { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import { calendarMonth, firstDayOfMonth } from "./calendar.ts";
import { learnerResults, readStoredResults } from "./learner-results.ts";
import { progressFacts } from "./progress-facts.ts";
import { trophyStates } from "./trophies.ts";

export type ProgressViewName = "choices" | "progress" | "calendar" | "trophies";
export type TabName = "meters" | "facts";

/** A date opens the list of activities for this day. */
type OpenPanel = "none" | "explanation" | Date;

export class ProgressScreen {
  /** The opened views, one above the other. Only the last one is visible. */
  readonly openViews = signal<readonly ProgressViewName[]>(["choices"]);
  readonly tab = signal<TabName>("facts");
  readonly panel = signal<OpenPanel>("none");
  readonly today: Signal<Date>;
  readonly month: Signal<Date>;
  readonly days: Signal<readonly ActivityDay[]>;
  private readonly storedResults;
  private readonly hasTicked = signal(false);

  readonly results = computed(() => learnerResults(this.storedResults, this.days.value, this.today.value));
  readonly facts = computed(() => progressFacts(this.results.value, !this.hasTicked.value));
  readonly trophies = computed(() => trophyStates(this.results.value));
  readonly calendar = computed(() => calendarMonth(this.days.value, this.month.value, this.today.value));

  constructor(readonly context: SecondaryScreenContext) {
    const { learner, platform } = context;
    const today = new Date(platform.scope.clock.now());
    this.today = signal(today);
    this.month = signal(firstDayOfMonth(today));
    context.recordDayOfUse();
    this.days = signal(readStored(learner, activityCalendar));
    this.storedResults = readStoredResults(learner);
    this.followDate();
  }

  private followDate(): void {
    const { scope } = this.context.platform;
    // Looks at the clock every second. A timer set to midnight would be late, because timers rest while a computer sleeps.
    scope.after("follow the date", 1000, () => {
      const [now, before] = [new Date(scope.clock.now()), this.today.peek()];
      if (dayKey(now) !== dayKey(before)) {
        this.today.value = now;
        // Goes on to a new month, unless the learner is looking at an earlier one.
        if (this.month.peek() >= firstDayOfMonth(before)) this.month.value = firstDayOfMonth(now);
      }
      this.followDate();
    });
  }

  open = (view: ProgressViewName): void => {
    this.openViews.value = [...this.openViews.value, view];
  };

  showChoices = (): void => {
    this.openViews.value = ["choices"];
  };

  get backStepsInPage(): number {
    return this.openViews.value.length - 1;
  }

  goBack = (): void => {
    if (this.panel.value !== "none") this.closePanel();
    else if (this.openViews.value.length > 1) this.openViews.value = this.openViews.value.slice(0, -1);
    else this.context.openHome();
  };

  /**
   * Called by the Backspace key. Returns from any view to the start of the progress screen, by reloading it. From the
   * start, leaves the screen.
   */
  leaveView = (): void => {
    const isInView = this.panel.value === "none" && this.openViews.value.length > 1;
    if (isInView) this.context.platform.navigation.open({ screen: "goals" });
    else this.goBack();
  };

  closePanel = (): void => {
    this.panel.value = "none";
  };

  changeMonth = (months: 1 | -1): void => {
    this.month.value = firstDayOfMonth(this.month.value, months);
  };

  isTicked(date: Date, name: ExternalActivity): boolean {
    const key = dayKey(date);
    return this.days.value.some((day) => day.key === key && day.ticked[name]);
  }

  toggleActivity = (date: Date, name: ExternalActivity): void => {
    const isTicked = !this.isTicked(date, name);
    this.hasTicked.value = true;
    // Counts today as a day of learning, because the screen may have stayed open overnight.
    this.context.recordDayOfUse();
    this.days.value = changeAndSend(this.context.learner, activityCalendar, (days) =>
      withActivityTicked(days, dayKey(date), name, isTicked),
    );
  };
}
