import { config } from "../../config.ts";
import { type CountedActivity, sentenceLengths } from "../../progress/extra-scores.ts";
import { goalNames } from "../../progress/goals.ts";
import type { IconName } from "../../ui/icon.tsx";
import { type Achievements, exercisesPassed, share, starsEarned } from "./achievements.ts";
import { outsideActivities } from "./activities.ts";

export interface Fact {
  id: string;
  icon: IconName;
  accent: `--${string}`;
  /** With the course's markup. */
  text: string;
  /** The calendar shows more about it. */
  ofCalendar: boolean;
}

/** With `advice` when the screen has just opened, and not again while the learner ticks goals. */
export function factsOf(achievements: Achievements, advice: boolean): Fact[] {
  const { days, extra, sounds } = achievements;
  const ofDays = (id: number, icon: IconName, text: string, accent: Fact["accent"] = "--goals"): Fact => ({
    id: `fact${id}`,
    icon,
    accent,
    text,
    ofCalendar: true,
  });
  const fact = (...given: Parameters<typeof ofDays>): Fact => ({ ...ofDays(...given), ofCalendar: false });
  const best = (activity: CountedActivity) =>
    Math.max(...sentenceLengths.map((length) => extra.counters[`${activity}${length}`]));
  const spoken = (["1.1", "1.2", "1.3"] as const)
    .flatMap((level) => sentenceLengths.map((length) => extra.counters[`${level}${length}`]))
    .reduce((total, count) => total + count, 0);

  return [
    ofDays(
      1,
      "flag",
      days.sinceFirstUse === 1
        ? "You have just started using TAVLO."
        : `It's been <strong>${days.sinceFirstUse}</strong> days since you've started using TAVLO.`,
    ),
    ofDays(
      12,
      "flame",
      days.streak === 1
        ? "You haven't studied yesterday, so today starts your new streak."
        : `You've used TAVLO or external sources for <strong>${days.streak}</strong> days in a row.`,
      "--vocab",
    ),
    ofDays(
      13,
      "trophy",
      days.longestStreak === 1
        ? `You have only been active for <strong>1</strong> day in a row.${advice ? " Try to improve!" : ""}`
        : `Your longest day streak is <strong>${days.longestStreak}</strong> days in a row.`,
      "--path",
    ),
    ofDays(2, "check", `You have used TAVLO for a total of ${counted(days.courseUsed, "day")}.`),
    ofDays(
      11,
      "music",
      `You've tagged external sources for a total of ${counted(days.outside, "day")}.`,
      "--extra",
    ),
    ofDays(
      3,
      "calendar",
      `You have been active on <strong>${share(days.active, days.sinceFirstUse)}%</strong> of days.`,
    ),
    fact(
      4,
      "practice",
      `You have completed <strong>${exercisesPassed(achievements)}%</strong> of the exercises in TAVLO.`,
      "--verb",
    ),
    fact(
      5,
      "star",
      `You have tagged <strong>${starsEarned(achievements)}%</strong> of the knowledge stars in the program.`,
      "--path",
    ),
    ...(sounds === null
      ? []
      : [
          fact(
            7,
            "microphone",
            `You have tagged <strong>${sounds}%</strong> of the sounds in the pronunciation module.`,
            "--pronun",
          ),
        ]),
    ...goalNames.map((name, index) =>
      ofDays(
        14 + index,
        outsideActivities[name].icon,
        `You've tagged external ${name} activities on <strong>${share(days.met[name], days.sinceFirstUse)}%</strong> of days.`,
        outsideActivities[name].accent,
      ),
    ),
    fact(8, "speech", `Extra Pronunciation Sentences Practiced: <strong>${spoken}</strong>`, "--extra"),
    fact(19, "clock", `Extra Reading Practice Time: ${timeInWords(extra.readingSeconds)}`, "--extra"),
    fact(
      9,
      "headphones",
      `Extra Listening Practice Streak: <strong>${best("3")}</strong> correct sentences`,
      "--extra",
    ),
    fact(
      10,
      "pencil",
      `Extra Writing Practice Streak: <strong>${best("4")}</strong> correct sentences`,
      "--extra",
    ),
    fact(6, "heart", `You are awesome for learning <strong>${config.lessonLanguage}</strong>!`, "--pronun"),
  ];
}

function counted(count: number, unit: string): string {
  return `<strong>${count}</strong> ${unit}${count === 1 ? "" : "s"}`;
}

function timeInWords(seconds: number): string {
  const hours = counted(Math.floor(seconds / 3600), "hour");
  const minutes = counted(Math.floor(seconds / 60) % 60, "minute");
  return `${hours}, ${minutes}, and  ${counted(seconds % 60, "second")}`;
}
