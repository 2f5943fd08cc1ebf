import { courseLanguage } from "../../../course/course-language.ts";
import { externalActivities } from "../../progress/activity-calendar.ts";
import { type CountedSkill, sentenceLengths } from "../../progress/language-practice-scores.ts";
import type { IconName } from "../../ui/icon.tsx";
import { externalActivityStyles } from "./calendar-activities.ts";
import {
  type LearnerResults,
  percentOf,
  percentOfExercisesPassed,
  percentOfStarsGiven,
} from "./learner-results.ts";

export interface ProgressFact {
  id: string;
  icon: IconName;
  accent: `--${string}`;
  text: string;
  linksToCalendar: boolean;
  isAllZero: boolean;
}

type Row = [number: number, icon: IconName, accent: ProgressFact["accent"], text: string];

const linksToCalendar = [1, 12, 13, 2, 11, 3, 14, 15, 16, 17, 18];

export function progressFacts(results: LearnerResults, encourages: boolean): ProgressFact[] {
  const { days, practiceScores, percentOfSounds } = results;
  const countsOf = (skill: CountedSkill) =>
    sentenceLengths.map((length) => practiceScores.counters[`${skill}${length}`]);
  const spoken = (["1.1", "1.2", "1.3"] as const).flatMap(countsOf).reduce((sum, count) => sum + count, 0);
  const shareOfDays = (count: number) => `<strong>${percentOf(count, days.sinceFirstUse)}%</strong> of days`;

  const start =
    days.sinceFirstUse === 1
      ? "You have just started using TAVLO."
      : `It's been <strong>${days.sinceFirstUse}</strong> days since you've started using TAVLO.`;
  const streak =
    days.streak === 1
      ? "You didn't study yesterday, so today starts your new streak."
      : `You've used TAVLO or external sources for <strong>${days.streak}</strong> days in a row.`;
  const longestStreak =
    days.longestStreak === 1
      ? `You have only been active for <strong>1</strong> day in a row.${encourages ? " Try to improve!" : ""}`
      : `Your longest day streak is <strong>${days.longestStreak}</strong> days in a row.`;
  const courseUsed = `You have used TAVLO for a total of ${boldCount(days.courseUsed, "day")}.`;
  const external = `You've tagged external sources for a total of ${boldCount(days.external, "day")}.`;
  const exercises = `You have completed <strong>${percentOfExercisesPassed(results)}%</strong> of the exercises in TAVLO.`;
  const stars = `You have tagged <strong>${percentOfStarsGiven(results)}%</strong> of the knowledge stars in the program.`;
  const pronunciation = `You have tagged <strong>${percentOfSounds}%</strong> of the sounds in the pronunciation module.`;
  const listened = `Extra Listening Practice Streak: <strong>${Math.max(...countsOf("3"))}</strong> correct sentences`;
  const written = `Extra Writing Practice Streak: <strong>${Math.max(...countsOf("4"))}</strong> correct sentences`;

  const rows: Row[] = [
    [1, "flag", "--goals", start],
    [12, "flame", "--convo", streak],
    [13, "trophy", "--path", longestStreak],
    [2, "check", "--goals", courseUsed],
    [11, "music", "--extra", external],
    [3, "calendar", "--goals", `You have been active on ${shareOfDays(days.active)}.`],
    [4, "practice", "--verb", exercises],
    [5, "star", "--path", stars],
    ...(percentOfSounds === null ? [] : [[7, "microphone", "--pronun", pronunciation] satisfies Row]),
    ...externalActivities.map((name, index): Row => {
      const { icon, accent } = externalActivityStyles[name];
      const text = `You've tagged external ${name} activities on ${shareOfDays(days.ticked[name])}.`;
      return [14 + index, icon, accent, text];
    }),
    [8, "speech", "--extra", `Extra Pronunciation Sentences Practiced: <strong>${spoken}</strong>`],
    [19, "clock", "--extra", `Extra Reading Practice Time: ${timeInWords(practiceScores.readingSeconds)}`],
    [9, "headphones", "--extra", listened],
    [10, "pencil", "--extra", written],
    [6, "heart", "--vocab", `You are awesome for learning <strong>${courseLanguage}</strong>!`],
  ];
  return rows.map(([number, icon, accent, text]) => ({
    id: `fact${number}`,
    icon,
    accent,
    text,
    linksToCalendar: linksToCalendar.includes(number),
    isAllZero: isAllZero(text),
  }));
}

function isAllZero(text: string): boolean {
  const counts = [...text.matchAll(/<strong>([\d.]+)/g)].map(([, count]) => Number(count));
  return counts.length > 0 && counts.every((count) => count === 0);
}

function boldCount(count: number, unit: string): string {
  return `<strong>${count}</strong> ${unit}${count === 1 ? "" : "s"}`;
}

function timeInWords(seconds: number): string {
  const hours = boldCount(Math.floor(seconds / 3600), "hour");
  const minutes = boldCount(Math.floor(seconds / 60) % 60, "minute");
  return `${hours}, ${minutes}, and  ${boldCount(seconds % 60, "second")}`;
}
