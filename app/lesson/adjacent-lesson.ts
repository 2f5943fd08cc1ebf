import { courseLanguage, courseLanguageBasics } from "../../course/course-language.ts";
import { isLessonAvailable } from "../../course/map/available-lessons.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import type { ScreenNavigation } from "../account/login/screen-navigation.ts";
import { lastMenu } from "../progress/last-menu.ts";
import {
  availableLessonsOnPath,
  parseLessonKey,
  progressOnPath,
  recordLessonSkipped,
  recordLessonTaken,
} from "../progress/learning-path-position.ts";
import {
  storedFormerRecommendedPath,
  storedRecommendedPath,
  storedTeachersPath,
  storedVerbPath,
} from "../progress/stored-learning-paths.ts";
import { readStored } from "../progress/stored-list.ts";
import type { LessonPlace } from "../screen-addresses.ts";

export type Direction = "next" | "previous";

const keyOf = ({ module, lesson }: LessonPlace) => `${module}${lesson}` as const;

/** Returns the next or previous lesson by number. Skips lessons that aren't available yet. */
export function adjacentLessonByNumber(here: LessonPlace, direction: Direction): LessonPlace {
  let found = adjacentPlace(here, direction);
  while (!isLessonAvailable(keyOf(found)) && found.lesson !== here.lesson)
    found = adjacentPlace(found, direction);
  return found;
}

function adjacentPlace({ module, lesson }: LessonPlace, direction: Direction): LessonPlace {
  const jumps = module === "verb" ? courseLanguageBasics.verbJumps : [];
  const jump = jumps.find((pair) => pair[direction === "next" ? 0 : 1] === lesson);
  if (jump) return { module, lesson: jump[direction === "next" ? 1 : 0] };
  const last = lastLessonNumberByModule[module];
  const number = lesson + (direction === "next" ? 1 : -1);
  return { module, lesson: number > last ? 1 : number < 1 ? last : number };
}

/**
 * Returns the next or previous lesson on a learning path. After the path's last lesson comes its first. If the
 * current lesson isn't on the path, returns the path's first or last one.
 */
export function adjacentLessonOnPath(
  path: readonly string[],
  here: LessonPlace,
  direction: Direction,
  lastReached?: string,
): LessonPlace | null {
  const own = keyOf(here);
  const first = path.indexOf(own);
  // A path may contain a lesson twice. The learner is at the second place if they have just reached the lesson before
  // it.
  const second = path.findIndex((key, at) => at > first && key === own && path[at - 1] === lastReached);
  const from = Math.max(0, second);
  const stops = availableLessonsOnPath([...path.slice(from), ...path.slice(0, from)]);
  const at = stops.indexOf(own);
  const key = direction === "next" ? (stops[at + 1] ?? stops[0]) : (stops[at - 1] ?? stops.at(-1));
  return key ? parseLessonKey(key) : null;
}

type Session = Pick<ScreenNavigation, "platform" | "learner">;

/** Returns the stored learning path that belongs to the menu opened last. Undefined if that menu has no path. */
export function currentStoredLearningPath({ platform, learner }: Session) {
  const menu = lastMenu(platform);
  if (menu !== "guidedSection" && menu !== "verbSection") return undefined;
  const isLegacy = platform.store.get(`${courseLanguage}legacyPath`) !== null;
  const candidates = [
    // A teacher's plan comes first. If it has only notes and no lessons, the recommended path is used.
    ...(menu === "guidedSection" ? [storedTeachersPath] : []),
    ...(isLegacy ? [storedFormerRecommendedPath] : []),
    ...(menu === "verbSection" ? [storedVerbPath] : []),
    storedRecommendedPath,
  ];
  return candidates.find((path) => readStored(learner, path).length > 0);
}

export function markLessonTaken(session: Session, here: LessonPlace): void {
  recordLessonTaken(session.learner, here, currentStoredLearningPath(session));
}

/** Records that the learner skipped a lesson. The home screen offers it only until they take a later one. */
export function markLessonSkipped(session: Session, here: LessonPlace): void {
  recordLessonSkipped(session.learner, here, currentStoredLearningPath(session));
}

/** Returns the next or previous lesson on the current learning path, or by number if there is no path. */
export function adjacentLesson(session: Session, here: LessonPlace, direction: Direction): LessonPlace {
  const { learner } = session;
  const path = currentStoredLearningPath(session);
  if (!path) return adjacentLessonByNumber(here, direction);
  const lessons = readStored(learner, path);
  const { position: lastReached } = progressOnPath(learner, path, availableLessonsOnPath(lessons));
  return (
    adjacentLessonOnPath(lessons, here, direction, lastReached) ?? adjacentLessonByNumber(here, direction)
  );
}
