import { language, lessonLanguage } from "../../course/config.ts";
import { isAvailable } from "../../course/map/available-lessons.ts";
import { lastLesson } from "../../course/map/constants.ts";
import type { Screen } from "../account/base-screen.ts";
import { menuLeft } from "../progress/last-menu.ts";
import { noteLeft, noteTaken, placeOfLesson, stopsOf, walkedOn } from "../progress/learning-path-position.ts";
import {
  legacyPath,
  recommendedPath,
  recommendedVerbPath,
  teachersPath,
} from "../progress/learning-paths.ts";
import { readKept } from "../progress/stored-list.ts";
import type { LessonPlace } from "../screen-addresses.ts";

export type Direction = "next" | "previous";

const keyOf = ({ module, lesson }: LessonPlace) => `${module}${lesson}` as const;

/** The next or previous lesson by number, without those that aren't written yet. */
export function lessonByNumber(here: LessonPlace, direction: Direction, written = isAvailable): LessonPlace {
  let found = neighbor(here, direction);
  while (!written(keyOf(found)) && found.lesson !== here.lesson) found = neighbor(found, direction);
  return found;
}

function neighbor({ module, lesson }: LessonPlace, direction: Direction): LessonPlace {
  const jumps = module === "verb" ? language.verbJumps : [];
  const jump = jumps.find((pair) => pair[direction === "next" ? 0 : 1] === lesson);
  if (jump) return { module, lesson: jump[direction === "next" ? 1 : 0] };
  const last = lastLesson[module];
  const number = lesson + (direction === "next" ? 1 : -1);
  return { module, lesson: number > last ? 1 : number < 1 ? last : number };
}

/**
 * The next or previous lesson on a path, which goes round: the first lesson follows the last. From a lesson that isn't on
 * the path it is the first or the last one. Null for a path without lessons.
 */
export function lessonOnPath(
  path: readonly string[],
  here: LessonPlace,
  direction: Direction,
  written = isAvailable,
  /** The learner's place on the path. */
  place?: string,
): LessonPlace | null {
  const own = keyOf(here);
  const first = path.indexOf(own);
  // Of a lesson that stands twice, the second counts once the learner has reached it.
  const second = path.findIndex((key, at) => at > first && key === own && path[at - 1] === place);
  const from = Math.max(0, second);
  const stops = stopsOf([...path.slice(from), ...path.slice(0, from)], written);
  const at = stops.indexOf(own);
  const key = direction === "next" ? (stops[at + 1] ?? stops[0]) : (stops[at - 1] ?? stops.at(-1));
  return key ? placeOfLesson(key) : null;
}

type Session = Pick<Screen, "platform" | "learner">;

/** The path of the menu that the lesson was opened from. Undefined for menus without an order. */
export function currentPath({ platform, learner }: Session) {
  const menu = menuLeft(platform);
  if (menu !== "guidedSection" && menu !== "verbSection") return undefined;
  const isLegacy = platform.store.get(`${lessonLanguage}legacyPath`) !== null;
  const candidates = [
    // A teacher's plan may hold only notes. The recommended path is followed then.
    ...(menu === "guidedSection" ? [teachersPath] : []),
    ...(isLegacy ? [legacyPath] : []),
    ...(menu === "verbSection" ? [recommendedVerbPath] : []),
    recommendedPath,
  ];
  return candidates.find((path) => readKept(learner, path).length > 0);
}

/** Stores that a lesson was taken, and moves the learner's place on the path that they follow. */
export function saveLessonTaken(session: Session, here: LessonPlace): void {
  noteTaken(session.learner, here, currentPath(session));
}

/** The lesson to open next: along the path that the learner follows, else by the numbers of the module. */
export function lessonToOpen(session: Session, here: LessonPlace, direction: Direction): LessonPlace {
  const { learner } = session;
  const path = currentPath(session);
  if (direction === "next") noteLeft(learner, here, path);
  if (!path) return lessonByNumber(here, direction);
  const lessons = readKept(learner, path);
  const { place } = walkedOn(learner, path, stopsOf(lessons));
  return lessonOnPath(lessons, here, direction, isAvailable, place) ?? lessonByNumber(here, direction);
}
