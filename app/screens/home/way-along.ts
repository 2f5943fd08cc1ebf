import { isWritten } from "../../../course/map/written.ts";
import { findLesson, type Lesson, type LessonKey, lessonAt, slotsOf } from "../../../course/map.ts";
import { bestScores } from "../../progress/scores.ts";
import { wayOnFrom } from "../../progress/way-on.ts";
import type { Standing } from "./standing.ts";

/** How far a learner has come on a path. */
export interface WayAlong {
  hasBegun: boolean;
  /** Undefined on a path without lessons. */
  next: LessonKey | undefined;
  /** The lessons behind them. */
  passed: ReadonlySet<LessonKey>;
  /** How many lessons the path has. */
  length: number;
}

/**
 * A path never goes back: what comes next is the first lesson not taken behind the furthest that the learner has
 * finished there. `finished` is only known on the device where they did; elsewhere the scores tell.
 */
export function wayAlong(
  path: readonly string[],
  finished: readonly string[],
  { scores }: Pick<Standing, "scores">,
  written = isWritten,
): WayAlong {
  const best = ({ module, number }: Lesson) => bestScores(scores[module], number);
  const isScored = (lesson: Lesson) => best(lesson).some((score) => score > 0);
  const leadsOn = (lesson: Lesson) =>
    wayOnFrom(lesson.kind === "noQuiz" ? null : lesson.group, best(lesson)) === "next";

  // A lesson that comes twice is taken where it comes first.
  const keys = new Set(path.flatMap((key) => findLesson(key)?.key ?? []).filter((key) => written(key)));
  const stops = [...keys].map(lessonAt);
  const scoredUpTo = furthestScored(stops, isScored);
  const reached = Math.max(
    scoredUpTo,
    stops.findLastIndex(({ key }) => finished.includes(key)),
  );
  const passed = stops.filter(({ key }, place) => place <= scoredUpTo || finished.includes(key));
  const furthest = stops[reached];
  const isOpen = (lesson: Lesson) => !isScored(lesson) || !leadsOn(lesson);
  const after = () => stops.slice(reached + 1).find(isOpen) ?? stops[0];
  return {
    hasBegun: furthest !== undefined,
    next: (furthest && !leadsOn(furthest) ? furthest : after())?.key,
    passed: new Set(passed.map(({ key }) => key)),
    length: stops.length,
  };
}

/**
 * The last place up to which most exercises were taken, or -1. Single lessons further on, which a learner opened from
 * another menu, don't lead there.
 */
function furthestScored(stops: readonly Lesson[], isScored: (lesson: Lesson) => boolean): number {
  let [withExercises, scored, furthest] = [0, 0, -1];
  for (const [place, lesson] of stops.entries()) {
    if (slotsOf(lesson).length === 0) continue;
    withExercises += 1;
    if (!isScored(lesson)) continue;
    scored += 1;
    if (2 * scored > withExercises) furthest = place;
  }
  return furthest;
}
