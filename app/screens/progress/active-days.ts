import {
  type ActivityDay,
  dateOfDayKey,
  type ExternalActivity,
  externalActivities,
} from "../../progress/activity-calendar.ts";

export interface ActiveDayCounts {
  /** Days since the first use of the course. The first day counts as 1. */
  sinceFirstUse: number;
  active: number;
  courseUsed: number;
  external: number;
  ticked: Record<ExternalActivity, number>;
  /** Active days in a row, up to today. Today counts even if the learner hasn't done anything yet. */
  streak: number;
  longestStreak: number;
}

export function countActiveDays(days: readonly ActivityDay[], today: Date): ActiveDayCounts {
  const hasExternalActivity = ({ ticked }: ActivityDay) => externalActivities.some((name) => ticked[name]);
  const active = days.filter((day) => day.courseUsed || hasExternalActivity(day));
  const activeDates = new Set(
    active.map(({ key }) => dateOfDayKey(key)).map((date) => date && dayNumber(date)),
  );
  const count = (isCounted: (day: ActivityDay) => boolean) => days.filter(isCounted).length;
  const now = dayNumber(today);
  const streak = 1 + daysInARow(activeDates, now - 1, -1);
  return {
    sinceFirstUse: now - dayNumber(firstDayOfUse(days, today)) + 1,
    active: active.length,
    courseUsed: count((day) => day.courseUsed),
    external: count(hasExternalActivity),
    ticked: Object.fromEntries(
      externalActivities.map((name) => [name, count(({ ticked }) => ticked[name])]),
    ) as never,
    streak,
    longestStreak: Math.max(
      streak,
      ...[...activeDates].map((date) =>
        date === null || activeDates.has(date - 1) ? 0 : daysInARow(activeDates, date, 1),
      ),
    ),
  };
}

/** Returns the earliest day. It may stand anywhere in the list, because days of other devices are added at its end. */
export function firstDayOfUse(days: readonly ActivityDay[], today: Date): Date {
  return days
    .map(({ key }) => dateOfDayKey(key))
    .reduce<Date>((first, date) => (date && date < first ? date : first), today);
}

function daysInARow(dates: ReadonlySet<number | null>, from: number, step: 1 | -1): number {
  let length = 0;
  while (dates.has(from + length * step)) length += 1;
  return length;
}

const dayMs = 24 * 60 * 60 * 1000;

/** Numbers the days. Using UTC, neighboring days differ by 1 even when daylight saving time begins or ends. */
function dayNumber(date: Date): number {
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / dayMs;
}
