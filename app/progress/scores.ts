import { type ModuleKey, moduleKeys, scoreSlotsOfModule } from "../../course/modules.ts";
import type { MedalKind } from "../ui/medal.tsx";
import type { Learner } from "./learner.ts";
import { entriesOf, parseNumberIfAtMost, readStored, type SyncedList, withItemAt } from "./stored-list.ts";

/**
 * The best percentage of each exercise of a lesson. All are 0 if the lesson was only heard. The list is empty
 * if the lesson was never taken.
 */
export type LessonScores = readonly number[];

export function moduleScores(module: ModuleKey): SyncedList<readonly LessonScores[]> {
  return {
    key: `scoreSTORE${module}`,
    field: `${module}Scores`,
    parse: (text) => entriesOf(text).map(parseLesson),
    format: (lessons) => lessons.map((best) => best.join("|") || "0").join(":"),
  };
}

/**
 * True for an entry such as "90|80|0|0", which has the scores of a lesson that was taken. Other lessons have the
 * entry "0".
 */
export const isEntryOfTakenLesson = (entry = "") => entry.includes("|");

export function isScoredEntryWithoutMedal(entry = ""): boolean {
  const best = Math.max(0, ...parseLesson(entry));
  return best > 0 && !medalForScore(best);
}

function parseLesson(entry: string): LessonScores {
  return isEntryOfTakenLesson(entry) ? entry.split("|").map((score) => parseNumberIfAtMost(score, 100)) : [];
}

const minScoresPerLesson = 4;
const scoresPerLesson = (module: ModuleKey) => Math.max(minScoresPerLesson, ...scoreSlotsOfModule(module));
const maxScoresPerLesson = Math.max(...moduleKeys.map(scoresPerLesson));

export function bestScoresOfLesson(
  lessons: readonly LessonScores[],
  lesson: number,
  length = maxScoresPerLesson,
): number[] {
  const best = lessons[lesson - 1] ?? [];
  return Array.from({ length: Math.max(length, best.length) }, (_, slot) => best[slot] ?? 0);
}

export const hasAnyScore = (best: LessonScores | undefined) => best?.some((score) => score > 0) ?? false;

/** True if the learner heard the lesson to its end, or finished an exercise. */
export const isLessonTaken = (best: LessonScores | undefined) => (best?.length ?? 0) > 0;

export function withLessonTaken(lessons: readonly LessonScores[], lesson: number): readonly LessonScores[] {
  return isLessonTaken(lessons[lesson - 1])
    ? lessons
    : withItemAt(lessons, lesson - 1, Array(minScoresPerLesson).fill(0), []);
}

export function takenLessonKeys(learner: Learner): ReadonlySet<string> {
  const taken = moduleKeys.flatMap((module) =>
    readStored(learner, moduleScores(module)).flatMap((best, index) =>
      isLessonTaken(best) ? `${module}${index + 1}` : [],
    ),
  );
  return new Set(taken);
}

/**
 * Returns the exercises for which `percentage` is a new best result: this one, and all easier ones whose best
 * result was lower.
 */
export function exercisesWithNewBestScore(
  fromEasyToHard: readonly number[],
  best: readonly number[],
  exercise: number,
  percentage: number,
): number[] {
  const raises = (slot: number) => percentage > (best[slot - 1] ?? 0);
  if (!raises(exercise)) return [];
  return fromEasyToHard.slice(0, fromEasyToHard.indexOf(exercise) + 1).filter(raises);
}

export function withExerciseResult(
  module: ModuleKey,
  lessons: readonly LessonScores[],
  lesson: number,
  exercise: number,
  percentage: number,
): readonly LessonScores[] {
  const best = bestScoresOfLesson(lessons, lesson, scoresPerLesson(module));
  const raised = exercisesWithNewBestScore(scoreSlotsOfModule(module), best, exercise, percentage);
  if (raised.length === 0) return lessons;
  for (const slot of raised) best[slot - 1] = percentage;
  return withItemAt(lessons, lesson - 1, best, []);
}

type MedalLimits = Readonly<Record<MedalKind, number>>;

export const exerciseMedalLimits: MedalLimits = { fluency: 100, gold: 90, silver: 80, bronze: 70 };
/** The lowest average of a lesson's exercises for each medal. */
export const lessonMedalLimits: MedalLimits = { fluency: 100, gold: 85, silver: 70, bronze: 55 };

export function medalForScore(percentage: number, limits = exerciseMedalLimits): MedalKind | null {
  const kinds = Object.keys(limits) as MedalKind[];
  return kinds.find((kind) => percentage >= limits[kind]) ?? null;
}
