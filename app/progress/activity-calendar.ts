import type { Learner } from "./learner.ts";
import { type ListMerger, mergeByPosition } from "./list-merge.ts";
import { changeAndSend, entriesOf, type SyncedList } from "./stored-list.ts";

export const externalActivities = ["listening", "reading", "watching", "writing", "speaking"] as const;
export type ExternalActivity = (typeof externalActivities)[number];

export interface ActivityDay {
  /** The date in the form "5December2026". */
  key: string;
  ticked: Record<ExternalActivity, boolean>;
  /**
   * False if the learner didn't use the course on this day, and only ticked other activities in the calendar.
   */
  courseUsed: boolean;
}

const itemsPerDay = externalActivities.length + 2;

/**
 * Maps each day, such as "5December2026", to its marks, such as "0:1:0:0:0:1": one for each of the
 * `externalActivities`, and one for using the course.
 */
function marksByDay(calendar: string): Map<string, string> {
  const items = entriesOf(calendar);
  const days = new Map<string, string>();
  for (let start = 0; start + itemsPerDay <= items.length; start += itemsPerDay) {
    days.set(items[start]!, items.slice(start + 1, start + itemsPerDay).join(":"));
  }
  return days;
}

export const mergeActivityDays: ListMerger = (ours, theirs, base, mergeEntry) => {
  const [ourDays, theirDays, baseDays] = [marksByDay(ours), marksByDay(theirs), marksByDay(base)];
  return [...new Map([...ourDays, ...theirDays]).keys()]
    .map((key) => {
      const marksIn = (days: Map<string, string>) => days.get(key) ?? "";
      return `${key}:${mergeByPosition(marksIn(ourDays), marksIn(theirDays), marksIn(baseDays), mergeEntry)}`;
    })
    .join(":");
};

/** The days on which the learner used the course or ticked an activity, in the order in which they were added. */
export const activityCalendar: SyncedList<readonly ActivityDay[]> = {
  key: "goalsSTORE",
  field: "goals",
  parse: (text) =>
    [...marksByDay(text)]
      .filter(([key]) => !isBeforeCourse(dateOfDayKey(key)))
      .map(([key, marks]) => {
        const flags = entriesOf(marks);
        return {
          key,
          ticked: activitiesWhere((_, index) => flags[index] === "1"),
          courseUsed: flags.at(-1) === "1",
        };
      }),
  format: (days) =>
    days
      .flatMap(({ key, ticked, courseUsed }) => [
        key,
        ...externalActivities.map((name) => flag(ticked[name])),
        flag(courseUsed),
      ])
      .join(":"),
};

const firstYear = 2018;

/** True for days before the course existed. They come from devices with a wrong clock, and are left out. */
const isBeforeCourse = (date: Date | null) => date !== null && date.getFullYear() < firstYear;

const flag = (on: boolean) => (on ? "1" : "0");

function activitiesWhere(
  isTicked: (name: ExternalActivity, index: number) => boolean,
): Record<ExternalActivity, boolean> {
  return Object.fromEntries(externalActivities.map((name, index) => [name, isTicked(name, index)])) as never;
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

/** Returns the date in the device's time zone: "5December2026". */
export function dayKey(date: Date): string {
  return `${date.getDate()}${monthNames[date.getMonth()]}${date.getFullYear()}`;
}

export function dateOfDayKey(key: string): Date | null {
  const [, day, name, year] = /^(\d{1,2})([A-Za-z]+)(\d{4})$/.exec(key) ?? [];
  const month = (monthNames as readonly string[]).indexOf(name ?? "");
  const date = new Date(Number(year), month, Number(day));
  return month >= 0 && dayKey(date) === key ? date : null;
}

const yearMs = 365 * 24 * 60 * 60 * 1000;

/**
 * True for dates more than a year before all known days. An empty battery can set a device's clock back by years, and
 * such a day would spoil all counts of days for good.
 */
const isLongBeforeAll = (days: readonly ActivityDay[], date: Date) =>
  days.length > 0 && days.every(({ key }) => Number(dateOfDayKey(key)) - date.getTime() > yearMs);

export function withDayOfUse(days: readonly ActivityDay[], date: Date): readonly ActivityDay[] {
  const key = dayKey(date);
  const known = days.find((day) => day.key === key);
  if (isBeforeCourse(date) || isLongBeforeAll(days, date) || known?.courseUsed) return days;
  // The learner may have ticked an activity of this day before they used the course.
  if (known) return days.map((day) => (day === known ? { ...day, courseUsed: true } : day));
  return [...days, { key, ticked: activitiesWhere(() => false), courseUsed: true }];
}

export function recordDayOfUse(learner: Learner, now: number): void {
  changeAndSend(learner, activityCalendar, (days) => withDayOfUse(days, new Date(now)));
}

export function withActivityTicked(
  days: readonly ActivityDay[],
  key: string,
  name: ExternalActivity,
  isTicked: boolean,
) {
  const known = days.some((day) => day.key === key);
  const all = known ? days : [...days, { key, ticked: activitiesWhere(() => false), courseUsed: false }];
  return all.map((day) => (day.key === key ? { ...day, ticked: { ...day.ticked, [name]: isTicked } } : day));
}
