/*
 * Tests the numbers behind the progress screen: streaks, the calendar month, trophies and facts.
 * The helpers write days and results in their stored text form and send them through the real
 * parsers, so a change of a storage format shows up here as well. resultsOn then joins both into
 * the results from which trophies and facts are made. Dates are fixed, and "today" is passed in,
 * so the outcome doesn't depend on the clock.
 */
import { describe, expect, it } from "vitest";
import {
  type ActivityDay,
  activityCalendar,
  dateOfDayKey,
  dayKey,
} from "../../progress/activity-calendar.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { countActiveDays } from "./active-days.ts";
import { calendarMonth, firstDayOfMonth, relativeDayText } from "./calendar.ts";
import { learnerResults, readStoredResults } from "./learner-results.ts";
import { progressFacts } from "./progress-facts.ts";
import { trophyStates } from "./trophies.ts";

/**
 * setHours returns a timestamp, hence the Date around it. Noon is the default, so "today" normally
 * has a time of day, as it does in real use.
 */
const at = (key: string, hour = 12) => new Date(dateOfDayKey(key)!.setHours(hour));

/**
 * Parses stored days, such as "5March2027:0:0:1:0:0:0". The last flag is for the course, the others for activities
 * outside. Default: only the course.
 */
const days = (...keys: string[]): readonly ActivityDay[] =>
  activityCalendar.parse(keys.map((key) => (key.includes(":") ? key : `${key}:0:0:0:0:0:1`)).join(":"));

/**
 * Makes stored days for `count` dates in a row. The flags are written out, so `days` adds no
 * default to them.
 */
const inARow = (from: string, count: number, flags = "0:0:0:0:0:1") =>
  Array.from({ length: count }, (_, index) => {
    const first = dateOfDayKey(from)!;
    // A day number beyond the end of the month runs on into the next one, so a row may cross
    // months and years.
    return `${dayKey(new Date(first.getFullYear(), first.getMonth(), first.getDate() + index))}:${flags}`;
  });

/**
 * Puts the stored texts into a new fake learner before reading, because readStoredResults takes
 * its values at that moment. A text that isn't given stays absent, which matters for the
 * pronunciation percentage.
 */
function resultsOn(list: readonly ActivityDay[], today: string, storedTexts: Record<string, string> = {}) {
  const learner = fakeLearner();
  for (const [key, value] of Object.entries(storedTexts)) learner.storedTexts.set(key, value);
  return learnerResults(readStoredResults(learner), list, at(today));
}

describe("streaks", () => {
  // The three numbers are the days since the first use, the streak and the longest streak, all
  // seen from March 5, 2027. Across the year, December 31 to March 5 makes 1 + 31 + 28 + 5 = 65
  // days. After the night with the screen open, the three stored days and the still unused today
  // make a streak of 4.
  it.each([
    ["the first day", ["5March2027"], [1, 1, 1]],
    ["today after three days", inARow("2March2027", 4), [4, 4, 4]],
    ["a screen left open past midnight", inARow("2March2027", 3), [4, 4, 4]],
    ["a gap two days ago", ["1March2027", "2March2027", "4March2027", "5March2027"], [5, 2, 2]],
    ["across a year", ["31December2026", "1January2027", "5March2027"], [65, 1, 2]],
    ["days in any order", ["5March2027", "11February2027", "2March2027", "10February2027"], [24, 1, 2]],
    ["a day without any activity", ["3March2027", "4March2027:0:0:0:0:0:0", "5March2027"], [3, 1, 1]],
    ["practice outside the course", ["4March2027:0:0:1:0:0:0", "5March2027"], [2, 2, 2]],
    ["a date that doesn't exist", ["31February2027", "5March2027"], [1, 1, 1]],
  ])("%s", (_, keys, [sinceFirstUse, streak, longestStreak]) => {
    // The first and the last hour of the day must give the same counts, since days are compared
    // and not times.
    for (const hour of [0, 23]) {
      expect(countActiveDays(days(...keys), at("5March2027", hour))).toMatchObject({
        sinceFirstUse,
        streak,
        longestStreak,
      });
    }
  });
});

describe("calendar", () => {
  // The first use is on March 10, and the list ends on the day taken as today. April 19 has
  // listening, reading and the course.
  const known = days("10March2027", "11March2027:0:1:0:0:0:0", "19April2027:1:1:0:0:0:1");
  const today = at("19April2027");
  const month = (monthsLater: number, list = known) =>
    calendarMonth(list, firstDayOfMonth(today, monthsLater), today);

  it("shows the days between the first use and today", () => {
    const april = month(0);
    // April 1, 2027 is a Thursday, so four blank cells stand before it.
    expect(april.weeks[0]!.map((day) => day?.date.getDate())).toEqual([...Array(4).fill(undefined), 1, 2, 3]);
    // The cells add up to five full weeks: 4 blank, 18 before today, today, 11 after it and 1
    // blank make 35.
    expect(april.weeks.flat().map((day) => day?.state)).toEqual([
      ...Array(4).fill(undefined),
      ...Array(18).fill("ordinary"),
      "today",
      ...Array(11).fill("after today"),
      undefined,
    ]);
    expect(april.counts).toMatchObject({ listening: 1, reading: 1, watching: 0, course: 1 });
    const states = month(-1)
      .weeks.flat()
      .map((day) => day?.state);
    // March 1 to 9 lie before the first use. Taking the difference cancels out the blank cell at
    // the start of March.
    expect(states.indexOf("ordinary") - states.indexOf("before first use")).toBe(9);
  });

  it.each([
    ["this month", 0, { hasPrevious: true, hasNext: false }],
    ["the month of first use", -1, { hasPrevious: false, hasNext: true }],
  ])("knows which months can be opened from %s", (_, monthsLater, ways) => {
    // In April some days are still to come, which blocks the way forward; in March some lie before
    // the first use, which blocks the way back.
    expect(month(monthsLater)).toMatchObject(ways);
  });

  it("finds the neighboring months, even from the 31st", () => {
    // Simply lowering the month of March 31 would give February 31, which Date moves into March.
    const names = [-1, 0, 1].map((later) => dayKey(firstDayOfMonth(at("31March2027"), later)));
    expect(names).toEqual(["1February2027", "1March2027", "1April2027"]);
  });

  it.each([
    ["19April2027", "today"],
    ["18April2027", "yesterday"],
    ["5March2027", "on March 5"],
  ])("calls %s %s", (key, words) => {
    expect(relativeDayText(dateOfDayKey(key)!, today)).toBe(words);
  });
});

describe("trophies", () => {
  // Finds a trophy by its label and returns its value, the number shown and its rim, in the order
  // the tables below use. An unknown label makes the test fail with an error.
  const trophy = (label: string, ...given: Parameters<typeof resultsOn>) => {
    const { value, shown, rim } = trophyStates(resultsOn(...given)).find((one) => one.label === label)!;
    return [value, shown, rim];
  };

  // The rows lie at and around the limits: the number shown changes between 24 and 25 days, and
  // the bronze rim appears between 129 and 130.
  it.each([
    [9, 0, null],
    [24, 25, null],
    [25, 50, null],
    [100, 100, null],
    [129, 100, null],
    [130, 100, "bronze"],
    [200, 100, "gold"],
  ])("Tavlo Days after %i days", (count, shown, rim) => {
    // Even 200 days from January 1, 2026 end in July, long before the day taken as today. The
    // trophy therefore depends on the number of days, not on a current streak.
    const list = days(...inARow("1January2026", count));
    expect(trophy("Tavlo Days", list, "1January2027")).toEqual([String(count), shown, rim]);
  });

  // The number shown moves in steps and isn't the percentage itself: 21% gives 25 and 22% gives
  // 35. At 85% the full 100 is reached together with the first rim.
  it.each([
    [9, 0, null],
    [21, 25, null],
    [22, 35, null],
    [84, 85, null],
    [85, 100, "bronze"],
    [95, 100, "gold"],
  ])("Vocabulary at %i %%", (percentage, shown, rim) => {
    // The percentage is the fifth number after the name of its group, and the number of exercises
    // is the sixth.
    const scoreGoalSTORE = `Block:0:0:0:0:0:75:Vocab:0:0:0:0:${percentage}:428`;
    expect(trophy("Vocabulary", [], "1January2027", { scoreGoalSTORE })).toEqual([
      `${percentage}%`,
      shown,
      rim,
    ]);
  });

  it.each([
    ["Extra Pronunciation", ["50/25/0", 25, null]],
    ["Extra Listening", ["4/1/10", 75, null]],
    ["Extra Writing", ["1/0/16", 100, "gold"]],
    ["Pronunciation", ["21%", 25, null]],
    ["First Use", ["", 100, "gold"]],
  ])("%s shows the practice results", (label, standing) => {
    // The first nine numbers are three sets of three that are added up by position: 20 + 30 + 0,
    // 25 + 0 + 0 and 0 + 0 + 0 make "50/25/0". The listening and writing results follow as 4, 1,
    // 10 and 1, 0, 16.
    const storedTexts = {
      extraScoresSTORE: "20:25:0:30:0:0:0:0:0:4:1:10:1:0:16:0",
      starSTOREpronun: `2:${Array(10).fill("1").join(":")}:0:0`,
    };
    expect(trophy(label, [], "1January2027", storedTexts)).toEqual(standing);
  });
});

describe("facts", () => {
  // Maps the id of each fact to its text, so that a test can name the facts it means, whatever
  // their order.
  const textsOf = (given: ReturnType<typeof resultsOn>, encourages = true) =>
    Object.fromEntries(progressFacts(given, encourages).map(({ id, text }) => [id, text]));

  it("describe a new learner's first day", () => {
    const first = resultsOn(days("1March2027"), "1March2027");
    expect(textsOf(first)).toMatchObject({
      fact1: "You have just started using TAVLO.",
      fact2: "You have used TAVLO for a total of <strong>1</strong> day.",
      fact3: "You have been active on <strong>100%</strong> of days.",
      fact4: "You have completed <strong>0%</strong> of the exercises in TAVLO.",
      fact12: "You didn't study yesterday, so today starts your new streak.",
      fact13: "You have only been active for <strong>1</strong> day in a row. Try to improve!",
    });
    // Nothing about pronunciation is stored for this learner, so the percentage of sounds is null
    // and its fact is left out instead of showing 0%.
    expect(textsOf(first)).not.toHaveProperty("fact7");
    // Without encouragement the same fact stays, but loses its "Try to improve!".
    expect(textsOf(first, false).fact13).not.toContain("Try");
  });

  it("describe the learner's results", () => {
    // Listening is ticked on two of the six days since March 1, which gives 33.3%. March 2 has no
    // use of the course and counts as an external day all the same.
    const list = days("1March2027:1:0:0:0:0:1", "2March2027:1:0:0:0:0:0", "6March2027");
    // The expected texts follow from these numbers: 1 to 9 add up to 45 sentences, 3661 seconds
    // are 1 hour, 1 minute and 1 second, 100 of 400 exercises are 25%, and 401 of 2000 stars are
    // 20.05%, rounded to 20.1%.
    const storedTexts = {
      extraScoresSTORE: "1:2:3:4:5:6:7:8:9:3:7:2:1:0:0:3661",
      scoreGoalSTORE: `${"x:0:0:0:0:0:0:".repeat(6)}All:100:0:0:0:9:400`,
      starGoalSTORE: `${"x:0:0:0:".repeat(6)}All:401:2000:20`,
      starSTOREpronun: `0:${Array(78).fill("1").join(":")}`,
    };
    expect(textsOf(resultsOn(list, "6March2027", storedTexts))).toMatchObject({
      fact1: "It's been <strong>6</strong> days since you've started using TAVLO.",
      fact4: "You have completed <strong>25%</strong> of the exercises in TAVLO.",
      fact5: "You have tagged <strong>20.1%</strong> of the knowledge stars in the program.",
      fact7: "You have tagged <strong>100%</strong> of the sounds in the pronunciation module.",
      fact8: "Extra Pronunciation Sentences Practiced: <strong>45</strong>",
      fact9: "Extra Listening Practice Streak: <strong>7</strong> correct sentences",
      fact11: "You've tagged external sources for a total of <strong>2</strong> days.",
      fact14: "You've tagged external listening activities on <strong>33.3%</strong> of days.",
      fact19:
        "Extra Reading Practice Time: <strong>1</strong> hour, <strong>1</strong> minute, and  <strong>1</strong> second",
    });
  });

  it("mark results that are 0, but not a very small percentage", () => {
    // One of 1335 exercises is about 0.07%, which rounds to 0.1% and not to 0, so fact4 doesn't
    // count as zero. No stars are stored, so fact5 does.
    const scoreGoalSTORE = `${"x:0:0:0:0:0:0:".repeat(6)}All:1:0:0:0:0:1335`;
    const facts = progressFacts(resultsOn(days("1March2027"), "1March2027", { scoreGoalSTORE }), true);
    const notBegun = facts.filter(({ isAllZero }) => isAllZero).map(({ id }) => id);
    expect(notBegun).toContain("fact5");
    expect(notBegun).not.toContain("fact4");
  });
});
