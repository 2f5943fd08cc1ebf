import { computed, signal } from "@preact/signals";
import { dayKey, type GoalDay, type GoalName, goals, withDayOfUse, withGoal } from "../../progress/goals.ts";
import { changeAndSend } from "../../progress/list.ts";
import type { SideScreen } from "../side-screen.ts";
import { achievementsOf, readResults } from "./achievements.ts";
import { awardStandings } from "./awards.ts";
import { calendarMonth, monthOf } from "./calendar.ts";
import { factsOf } from "./facts.ts";

export type View = "choices" | "progress" | "calendar" | "trophies";
export type Tab = "meters" | "facts";

/** What lies over the view; a date opens the goals of that day. */
export type Panel = "none" | "explanation" | Date;

export class ProgressScreen {
  /** The views that were opened one from the other; the last one shows. */
  readonly trail = signal<readonly View[]>(["choices"]);
  readonly tab = signal<Tab>("facts");
  readonly panel = signal<Panel>("none");
  /** The day on which the screen was opened stays today, however long it is open. */
  readonly today = signal(new Date(0));
  readonly month = signal(new Date(0));
  readonly days = signal<readonly GoalDay[]>([]);
  private readonly hasTicked = signal(false);
  private readonly results;

  readonly achievements = computed(() =>
    achievementsOf(this.results.value, this.days.value, this.today.value),
  );
  readonly facts = computed(() => factsOf(this.achievements.value, !this.hasTicked.value));
  readonly awards = computed(() => awardStandings(this.achievements.value));
  readonly calendar = computed(() => calendarMonth(this.days.value, this.month.value, this.today.value));

  constructor(readonly side: SideScreen) {
    this.results = signal(readResults(side.learner));
    this.begin();
  }

  /** Reads everything anew and shows the choice of views. */
  begin = (): void => {
    const { learner, platform } = this.side;
    const today = new Date(platform.scope.clock.now());
    this.today.value = today;
    this.month.value = monthOf(today);
    this.days.value = changeAndSend(learner, goals, (days) => withDayOfUse(days, today));
    this.results.value = readResults(learner);
    this.hasTicked.value = false;
    this.panel.value = "none";
    this.trail.value = ["choices"];
  };

  open = (view: View): void => {
    this.trail.value = [...this.trail.value, view];
  };

  /** The back button. A calendar that was opened from a fact leads back to the facts. */
  goBack = (): void => {
    if (this.panel.value === "none" && this.trail.value.length > 2) {
      this.trail.value = this.trail.value.slice(0, -1);
    } else {
      this.backAction();
    }
  };

  /** Out of a panel, to the choices, to the home screen. */
  backAction = (): void => {
    if (this.panel.value !== "none") this.panel.value = "none";
    else if (this.trail.value.length > 1) this.begin();
    else this.side.homeMenu();
  };

  turnMonths = (months: 1 | -1): void => {
    this.month.value = monthOf(this.month.value, months);
  };

  isMet(date: Date, name: GoalName): boolean {
    const key = dayKey(date);
    return this.days.value.some((day) => day.key === key && day.met[name]);
  }

  toggleGoal = (date: Date, name: GoalName): void => {
    const isMet = !this.isMet(date, name);
    this.hasTicked.value = true;
    this.days.value = changeAndSend(this.side.learner, goals, (days) =>
      withGoal(days, dayKey(date), name, isMet),
    );
  };
}
