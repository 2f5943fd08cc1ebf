import { type MergeLists, mergeByPosition } from "./list-merge.ts";
import { changeAndSend, entriesOf, type ProgressSender, type SyncedList } from "./stored-list.ts";

export const goalNames = ["listening", "reading", "watching", "writing", "speaking"] as const;
export type GoalName = (typeof goalNames)[number];

/** A day on which the learner used the course or practiced elsewhere. */
export interface GoalDay {
  /** The date in the form "5December2026". */
  key: string;
  met: Record<GoalName, boolean>;
  /**
   * Whether the learner used the course on this day. False if they only ticked goals for it in the calendar.
   */
  courseUsed: boolean;
}

const dayLength = goalNames.length + 2;

/** Maps the key of each day to its marks: one mark for each goal, and one for using the course. */
function marksByDay(calendar: string): Map<string, string> {
  const items = entriesOf(calendar);
  const days = new Map<string, string>();
  for (let start = 0; start + dayLength <= items.length; start += dayLength) {
    days.set(items[start]!, items.slice(start + 1, start + dayLength).join(":"));
  }
  return days;
}

/** Merges two calendars mark by mark. Days are never removed. */
export const mergeDays: MergeLists = (ours, theirs, base, mergeEntry) => {
  const [now, others, before] = [marksByDay(ours), marksByDay(theirs), marksByDay(base)];
  return [...new Map([...now, ...others]).keys()]
    .map((key) => {
      const marks = (days: Map<string, string>) => days.get(key) ?? "";
      return `${key}:${mergeByPosition(marks(now), marks(others), marks(before), mergeEntry)}`;
    })
    .join(":");
};

/** The learner's days in the order in which they were added. The first is the day of first use. */
export const goalCalendar: SyncedList<readonly GoalDay[]> = {
  key: "goalsSTORE",
  field: "goals",
  parse: (text) =>
    [...marksByDay(text)]
      .filter(([key]) => !isBeforeCourse(dateOfKey(key)))
      .map(([key, marks]) => {
        const flags = entriesOf(marks);
        return { key, met: goalsWhere((_, index) => flags[index] === "1"), courseUsed: flags.at(-1) === "1" };
      }),
  format: (days) =>
    days
      .flatMap(({ key, met, courseUsed }) => [
        key,
        ...goalNames.map((name) => flag(met[name])),
        flag(courseUsed),
      ])
      .join(":"),
};

/** The year in which the course began. */
const firstYear = 2018;

/**
 * Whether a day is before the course existed. Devices with a wrong clock record such days, which are ignored.
 */
const isBeforeCourse = (date: Date | null) => date !== null && date.getFullYear() < firstYear;

const flag = (on: boolean) => (on ? "1" : "0");

function goalsWhere(isMet: (name: GoalName, index: number) => boolean): Record<GoalName, boolean> {
  return Object.fromEntries(goalNames.map((name, index) => [name, isMet(name, index)])) as never;
}

export const monthNames = [
  "January",
  "February",
  "March",
  "April",
  "May",
  "June",
  "July",
  "August",
  "September",
  "October",
  "November",
  "December",
] as const;

/** Formats a date in the device's time zone: "5December2026". */
export function dayKey(date: Date): string {
  return `${date.getDate()}${monthNames[date.getMonth()]}${date.getFullYear()}`;
}

/** The start of the day with this key. Null if the key is invalid. */
export function dateOfKey(key: string): Date | null {
  const [, day, name, year] = /^(\d{1,2})([A-Za-z]+)(\d{4})$/.exec(key) ?? [];
  const month = (monthNames as readonly string[]).indexOf(name ?? "");
  const date = new Date(Number(year), month, Number(day));
  return month >= 0 && dayKey(date) === key ? date : null;
}

/** Adds a day on which the course was used, unless the calendar already has it. */
export function withDayOfUse(days: readonly GoalDay[], date: Date): readonly GoalDay[] {
  const key = dayKey(date);
  if (isBeforeCourse(date) || days.some((day) => day.key === key)) return days;
  return [...days, { key, met: goalsWhere(() => false), courseUsed: true }];
}

export function recordDayOfUse(learner: ProgressSender, now: number): void {
  changeAndSend(learner, goalCalendar, (days) => withDayOfUse(days, new Date(now)));
}

/** Sets a goal of a day. Adds the day if the calendar doesn't have it. */
export function withGoal(days: readonly GoalDay[], key: string, name: GoalName, isMet: boolean) {
  const known = days.some((day) => day.key === key);
  const all = known ? days : [...days, { key, met: goalsWhere(() => false), courseUsed: false }];
  return all.map((day) => (day.key === key ? { ...day, met: { ...day.met, [name]: isMet } } : day));
}
