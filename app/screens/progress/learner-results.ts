/*
 * Gathers the learner's results for trophies, facts and meters. readStoredResults reads what is in
 * storage, and learnerResults adds the day counts, which depend on the list of days and on today.
 * Because the two steps are separate, the days can be counted again without reading storage a
 * second time. The percentages below work on the finished results.
 */
import { courseLanguageBasics } from "../../../course/course-language.ts";
import type { ActivityDay } from "../../progress/activity-calendar.ts";
import {
  type LanguagePracticeScores,
  languagePracticeScores,
} from "../../progress/language-practice-scores.ts";
import type { Learner } from "../../progress/learner.ts";
import {
  type MedalTotals,
  type StarTotals,
  storedMedalTotals,
  storedStarTotals,
  type TotalsByGroup,
} from "../../progress/medal-and-star-totals.ts";
import { isSoundCompleted, pronunciationProgress } from "../../progress/pronunciation-progress.ts";
import { readStored } from "../../progress/stored-list.ts";
import { type ActiveDayCounts, countActiveDays } from "./active-days.ts";

export interface LearnerResults {
  days: ActiveDayCounts;
  practiceScores: LanguagePracticeScores;
  medalTotals: TotalsByGroup<MedalTotals>;
  starTotals: TotalsByGroup<StarTotals>;
  /** Percentage of completed sounds. Null if this device has stored nothing about pronunciation. */
  percentOfSounds: number | null;
}

type StoredResults = Omit<LearnerResults, "days">;

/**
 * The raw pronunciation text is checked first, to tell "nothing stored", which gives null, from
 * "no sound completed", which gives 0.
 */
export function readStoredResults(learner: Learner): StoredResults {
  return {
    practiceScores: readStored(learner, languagePracticeScores),
    medalTotals: readStored(learner, storedMedalTotals),
    starTotals: readStored(learner, storedStarTotals),
    percentOfSounds:
      learner.storedTexts.get(pronunciationProgress.key) === null
        ? null
        : soundsLearned(readStored(learner, pronunciationProgress)),
  };
}

export function learnerResults(
  results: StoredResults,
  days: readonly ActivityDay[],
  today: Date,
): LearnerResults {
  return { ...results, days: countActiveDays(days, today) };
}

function soundsLearned(items: readonly string[]): number {
  // Index 0 of the list isn't a sound and is left out.
  const learned = items.filter((_, sound) => sound > 0 && isSoundCompleted(items, sound)).length;
  return percentOf(learned, courseLanguageBasics.soundCount);
}

/** Returns a percentage with one decimal, and 0 if `whole` is 0. */
export function percentOf(part: number, whole: number): number {
  // For 401 of 2000, 200.5 is rounded to 201 and then divided by 10: 20.1. More than the whole
  // still gives 100.
  return whole === 0 ? 0 : Math.min(100, Math.round((part * 1000) / whole) / 10);
}

/**
 * The bronze count stands for the exercises passed: 100 of 400 make 25.
 */
export const percentOfExercisesPassed = ({ medalTotals }: LearnerResults) =>
  percentOf(medalTotals.All.bronze, medalTotals.All.exercises);
export const percentOfStarsGiven = ({ starTotals }: LearnerResults) =>
  percentOf(starTotals.All.sum, starTotals.All.highest);
