import { isWritten } from "../../../course/map/written.ts";
import { findLesson, type Lesson, type LessonKey, lessonAt, slotsOf } from "../../../course/map.ts";
import { bestScores } from "../../progress/scores.ts";
import { wayOnFrom } from "../../progress/way-on.ts";
import type { Standing } from "./standing.ts";

/**
 * The lesson that comes next on a path: after the one that the learner finished last there. On another device only
 * the scores tell how far that is. Null: they have not begun.
 */
export function nextOnPath(
  path: readonly string[],
  lastStop: string | null,
  { scores }: Pick<Standing, "scores">,
  written = isWritten,
): LessonKey | null {
  const best = ({ module, number }: Lesson) => bestScores(scores[module], number);
  const stops = path.flatMap((key) => findLesson(key)?.key ?? []).filter((key) => written(key));
  const known = lastStop === null ? undefined : findLesson(lastStop);
  const isScored = (key: LessonKey) => best(lessonAt(key)).some((score) => score > 0);
  const here = known && stops.includes(known.key) ? known.key : stops.findLast(isScored);
  if (!here) return null;
  const lesson = lessonAt(here);
  if (wayOnFrom(slotsOf(lesson), best(lesson)) === "exercises") return here;
  return stops[stops.indexOf(here) + 1] ?? stops[0]!;
}
