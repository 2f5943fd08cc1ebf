/*
 * Works out what the calendar shows for one month. calendarMonth makes a cell for each date, looks
 * up the stored day, gives it a state and marks, and derives the counts and the two month buttons
 * from these cells. The dates are local ones, and days are matched by dayKey, not by time.
 */
import { type ActivityDay, dayKey, monthNames } from "../../progress/activity-calendar.ts";
import { firstDayOfUse } from "./active-days.ts";
import { type ActivityName, activityNames, hasActivity } from "./calendar-activities.ts";

type DayState = "after today" | "before first use" | "today" | "ordinary";

export interface CalendarDay {
  date: Date;
  state: DayState;
  marks: readonly ActivityName[];
}

interface CalendarMonth {
  /** Weeks begin on Sunday. Null stands for a day of a neighboring month. */
  weeks: (CalendarDay | null)[][];
  counts: Record<ActivityName, number>;
  hasPrevious: boolean;
  hasNext: boolean;
}

/**
 * Going to day 1 avoids overflow: one month back from March 31 gives February 1.
 */
export function firstDayOfMonth(date: Date, monthsLater = 0): Date {
  return new Date(date.getFullYear(), date.getMonth() + monthsLater, 1);
}

/**
 * `month` must be the first day of its month, because its weekday decides how many blank cells
 * come first.
 */
export function calendarMonth(days: readonly ActivityDay[], month: Date, today: Date): CalendarMonth {
  // If a key occurs twice, the later entry wins.
  const known = new Map(days.map((day) => [day.key, day]));
  const first = firstDayOfUse(days, today);
  // Day 0 of the next month is the last day of this one, for example 28 in February 2027.
  const length = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
  const cells = Array.from({ length }, (_, index): CalendarDay => {
    const date = new Date(month.getFullYear(), month.getMonth(), index + 1);
    const day = known.get(dayKey(date));
    return {
      date,
      state: stateOf(date, first, today),
      marks: day ? activityNames.filter((name) => hasActivity(day, name)) : [],
    };
  });
  return {
    weeks: inWeeks(cells, month.getDay()),
    counts: Object.fromEntries(
      activityNames.map((name) => [name, cells.filter(({ marks }) => marks.includes(name)).length]),
    ) as CalendarMonth["counts"],
    hasPrevious: cells.every(({ state }) => state !== "before first use"),
    hasNext: cells.every(({ state }) => state !== "after today"),
  };
}

/**
 * The check for today must precede the one for the first use. Without stored days, `first` is the
 * present moment, and today's midnight would lie before it.
 */
function stateOf(date: Date, first: Date, today: Date): DayState {
  if (date > today) return "after today";
  if (dayKey(date) === dayKey(today)) return "today";
  return date < first ? "before first use" : "ordinary";
}

function inWeeks(cells: readonly CalendarDay[], weekdayOfFirst: number): (CalendarDay | null)[][] {
  // April 2027 begins on a Thursday: (4 + 30) / 7 is rounded up to 5 weeks. Indexes outside the
  // month, from -4 on, become null.
  const weeks = Math.ceil((weekdayOfFirst + cells.length) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => cells[week * 7 + weekday - weekdayOfFirst] ?? null),
  );
}

/** Returns "today", "yesterday" or for example "on November 5". */
export function relativeDayText(date: Date, today: Date): string {
  // On the 1st this is day 0, which Date turns into the last day of the month before.
  const yesterday = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 1);
  if (dayKey(date) === dayKey(today)) return "today";
  if (dayKey(date) === dayKey(yesterday)) return "yesterday";
  return `on ${monthNames[date.getMonth()]} ${date.getDate()}`;
}
