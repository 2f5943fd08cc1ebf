import { type LessonGroupName, lessonGroups } from "../../../course/modules.ts";
import type { ExternalActivity } from "../../progress/activity-calendar.ts";
import {
  type CountedSkill,
  type SentenceLength,
  sentenceLengths,
} from "../../progress/language-practice-scores.ts";
import type { TotalsGroup } from "../../progress/medal-and-star-totals.ts";
import type { IconName } from "../../ui/icon.tsx";
import { type LearnerResults, percentOfStarsGiven } from "./learner-results.ts";

const rims = ["bronze", "silver", "gold"] as const;
type Rim = (typeof rims)[number];

/** How the picture of a trophy changes as the learner's result grows. */
interface Scale {
  /**
   * `[10, 25]` shows 25 percent of the picture from a result of 10 on. Below the first result, the trophy is
   * locked.
   */
  shown: readonly (readonly [from: number, percent: number])[];
  rims: readonly [bronze: number, silver: number, gold: number];
}

const quarterScale = (from: readonly [number, number, number, number], rims: Scale["rims"]): Scale => ({
  shown: from.map((measure, quarter) => [measure, 25 * (quarter + 1)]),
  rims,
});

const externalDays = quarterScale([10, 25, 65, 100], [120, 160, 200]);

const percentage: Scale = {
  shown: [
    [10, 25],
    [22, 35],
    [35, 45],
    [45, 55],
    [55, 65],
    [65, 75],
    [75, 85],
    [85, 100],
  ],
  rims: [85, 90, 95],
};

interface TrophyProgress {
  measure: number;
  value: string;
}

interface Trophy {
  label: string;
  icon: IconName;
  accent: `--${string}`;
  scale: Scale;
  progressIn(results: LearnerResults): TrophyProgress;
}

const count = (measure: number): TrophyProgress => ({ measure, value: String(measure) });
const percent = (measure: number): TrophyProgress => ({ measure, value: `${measure}%` });

const resultsIn = (group: TotalsGroup) => ({
  scale: percentage,
  progressIn: ({ medalTotals }: LearnerResults) => percent(medalTotals[group].percentage),
});

function groupTrophy(group: LessonGroupName): Trophy {
  const { title, icon, accent } = lessonGroups[group];
  return { label: title, icon, accent, ...resultsIn(group) };
}

const activityProgress = (name: ExternalActivity) => ({
  scale: externalDays,
  progressIn: ({ days }: LearnerResults) => count(days.ticked[name]),
});

const weights: Record<SentenceLength, number> = { easy: 1, medium: 2, hard: 4 };

const practiceProgress =
  (...skills: CountedSkill[]) =>
  ({ practiceScores }: LearnerResults): TrophyProgress => {
    const counts = sentenceLengths.map((length) =>
      skills.reduce((total, skill) => total + practiceScores.counters[`${skill}${length}`], 0),
    );
    const measure = sentenceLengths.reduce(
      (total, length, index) => total + weights[length] * counts[index]!,
      0,
    );
    return { measure, value: counts.join("/") };
  };

const trophies: readonly Trophy[] = [
  {
    label: "First Use",
    icon: "flag",
    accent: "--goals",
    scale: { shown: [[0, 100]], rims: [0, 0, 0] },
    progressIn: () => ({ measure: 0, value: "" }),
  },
  {
    label: "Day Streak",
    icon: "flame",
    accent: "--vocab",
    scale: quarterScale([5, 10, 20, 30], [40, 60, 80]),
    progressIn: ({ days }) => count(days.longestStreak),
  },
  {
    label: "Tavlo Days",
    icon: "calendar",
    accent: "--goals",
    scale: quarterScale([10, 25, 65, 100], [130, 160, 200]),
    progressIn: ({ days }) => count(days.courseUsed),
  },
  groupTrophy("Block"),
  groupTrophy("Vocab"),
  groupTrophy("Convo"),
  groupTrophy("Indi"),
  groupTrophy("Key"),
  groupTrophy("Endings"),
  {
    label: "Pronunciation",
    icon: "microphone",
    accent: "--pronun",
    scale: percentage,
    progressIn: ({ percentOfSounds }) => percent(Math.round(percentOfSounds ?? 0)),
  },
  { label: "Listening Days", icon: "headphones", accent: "--pronun", ...activityProgress("listening") },
  { label: "Reading Days", icon: "book", accent: "--block", ...activityProgress("reading") },
  { label: "Watching Days", icon: "film", accent: "--verb", ...activityProgress("watching") },
  { label: "Writing Days", icon: "pencil", accent: "--vocab", ...activityProgress("writing") },
  { label: "Speaking Days", icon: "speech", accent: "--convo", ...activityProgress("speaking") },
  { label: "Program Progress", icon: "path", accent: "--path", ...resultsIn("All") },
  {
    label: "Knowledge Stars",
    icon: "star",
    accent: "--path",
    scale: percentage,
    progressIn: (results) => percent(Math.round(percentOfStarsGiven(results))),
  },
  {
    label: "Extra Pronunciation",
    icon: "microphone",
    accent: "--extra",
    scale: quarterScale([100, 200, 300, 400], [500, 600, 700]),
    progressIn: practiceProgress("1.1", "1.2", "1.3"),
  },
  {
    label: "Extra Listening",
    icon: "headphones",
    accent: "--extra",
    scale: quarterScale([5, 20, 30, 50], [65, 80, 95]),
    progressIn: practiceProgress("3"),
  },
  {
    label: "Extra Writing",
    icon: "pencil",
    accent: "--extra",
    scale: quarterScale([5, 15, 25, 35], [45, 55, 65]),
    progressIn: practiceProgress("4"),
  },
];

export interface TrophyState extends Pick<Trophy, "label" | "icon" | "accent"> {
  id: string;
  value: string;
  /** Visible percentage of the picture. 0 while the trophy is locked. */
  shown: number;
  rim: Rim | null;
}

export function trophyStates(results: LearnerResults): TrophyState[] {
  return trophies.map(({ label, icon, accent, scale, progressIn }, index) => {
    const { measure, value } = progressIn(results);
    return {
      id: `award${index + 1}`,
      label,
      icon,
      accent,
      value,
      shown: scale.shown.findLast(([from]) => measure >= from)?.[1] ?? 0,
      rim: rims.findLast((_, rim) => measure >= scale.rims[rim]!) ?? null,
    };
  });
}
