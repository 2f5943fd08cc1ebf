import { type Lesson, lessons, scoreSlotsOfLesson } from "../../../course/lessons.ts";
import { isLessonAvailable } from "../../../course/map/available-lessons.ts";
import type { ModuleKey } from "../../../course/modules.ts";
import { knowledgeLevelOfLesson } from "../../progress/lesson-knowledge-levels.ts";
import {
  type MedalTotals,
  type StarTotals,
  type TotalsByGroup,
  type TotalsGroup,
  totalsGroups,
} from "../../progress/medal-and-star-totals.ts";
import { bestScoresOfLesson, exerciseMedalLimits, type LessonScores } from "../../progress/scores.ts";
import type { MedalKind } from "../../ui/medal.tsx";

export interface ProgressByModule {
  scores: Record<ModuleKey, readonly LessonScores[]>;
  knowledgeLevels: Record<ModuleKey, readonly number[]>;
}

function exerciseScores({ scores }: Pick<ProgressByModule, "scores">, lesson: Lesson): number[] {
  const best = bestScoresOfLesson(scores[lesson.module], lesson.number);
  return scoreSlotsOfLesson(lesson).map((slot) => best[slot - 1]!);
}

/** The average of the best exercise scores. An exercise that was never taken counts as 0. */
export function averageScoreOfLesson(progress: Pick<ProgressByModule, "scores">, lesson: Lesson): number {
  const best = exerciseScores(progress, lesson);
  return Math.round(sum(best) / (best.length || 1));
}

export function medalTotals(progress: ProgressByModule): TotalsByGroup<MedalTotals> {
  return totals((group) => {
    const members = lessonsIn(group);
    const exercises = sum(members.map((lesson) => scoreSlotsOfLesson(lesson).length));
    const best = members.flatMap((lesson) => exerciseScores(progress, lesson));
    const atLeast = (medal: MedalKind) =>
      best.filter((score) => score >= exerciseMedalLimits[medal] && score <= 100).length;
    const bronze = atLeast("bronze");
    return {
      bronze,
      silver: atLeast("silver"),
      gold: atLeast("gold"),
      perfect: atLeast("fluency"),
      // Usually the average score. For the group of all verbs, the share of exercises with a medal.
      percentage: group === "AllVerb" ? percent(bronze, exercises) : percent(sum(best), 100 * exercises),
      exercises,
    };
  });
}

export function starTotals({ knowledgeLevels }: ProgressByModule): TotalsByGroup<StarTotals> {
  return totals((group) => {
    // Leaves out pages that consist only of exercises, because menus offer no stars for them.
    const rated = lessonsIn(group).filter(({ parts }) => parts !== "quizOnly");
    const given = sum(
      rated.map(({ module, number }) => knowledgeLevelOfLesson(knowledgeLevels[module], number)),
    );
    const highest = 4 * rated.length;
    return { sum: given, highest, percentage: percent(given, highest) };
  });
}

function totals<Totals>(of: (group: TotalsGroup) => Totals): TotalsByGroup<Totals> {
  return Object.fromEntries(totalsGroups.map((group) => [group, of(group)])) as TotalsByGroup<Totals>;
}

function lessonsIn(group: TotalsGroup): Lesson[] {
  const isMember = (lesson: Lesson) =>
    group === "All" || (group === "AllVerb" ? lesson.module === "verb" : lesson.group === group);
  return lessons.filter((lesson) => isMember(lesson) && isLessonAvailable(lesson.key));
}

function sum(numbers: readonly number[]): number {
  return numbers.reduce((total, number) => total + number, 0);
}

function percent(part: number, whole: number): number {
  return whole && Math.round((100 * part) / whole);
}
