import { language, lessonLanguage } from "../../course/config.ts";
import { lastLesson } from "../../course/map/facts.ts";
import type { LessonKey } from "../../course/map/rows.ts";
import { isWritten } from "../../course/map/written.ts";
import { moduleKeys } from "../../course/modules.ts";
import type { Learner } from "../account/learner.ts";
import type { LessonPlace, Place } from "../addresses.ts";
import type { Platform } from "../platform/platform.ts";
import { readKept } from "../progress/list.ts";
import { menuLeft } from "../progress/menu-left.ts";
import { legacyPath, recommendedPath, recommendedVerbPath, teachersPath } from "../progress/paths.ts";

export type Direction = "next" | "previous";

const keyOf = ({ module, lesson }: LessonPlace) => `${module}${lesson}` as const;

/** The nearest lesson that is written already; the same one where it is the only one. */
export function lessonByNumber(here: LessonPlace, direction: Direction, written = isWritten): LessonPlace {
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
 * Follows a path round: after its last lesson comes the first. A lesson that is off the path leads to its ends. What is
 * not written yet is passed over.
 */
export function lessonOnPath(
  path: readonly string[],
  here: LessonPlace,
  direction: Direction,
  written = isWritten,
): Place | null {
  const stops = path.filter((key) => key === keyOf(here) || !isLessonKey(key) || written(key));
  const position = stops.indexOf(keyOf(here));
  const last = stops.length - 1;
  const target =
    direction === "next" ? (position < last ? position + 1 : 0) : position > 0 ? position - 1 : last;
  const [, folder, number] = /^([a-z]+)(\d*)$/.exec(stops[target] ?? "") ?? [];
  if (folder === "pronun") return { screen: "pronun" };
  const module = moduleKeys.find((key) => key === folder);
  return module && number ? { module, lesson: Number(number) } : null;
}

const isLessonKey = (key: string): key is LessonKey =>
  moduleKeys.some((module) => key.startsWith(module) && /^\d+$/.test(key.slice(module.length)));

/** The path that a learner follows who came from a menu of recommended lessons; undefined from other menus. */
export function pathFollowed(platform: Platform, learner: Learner) {
  const menu = menuLeft(platform);
  if (menu !== "guidedSection" && menu !== "verbSection") return undefined;
  const isLegacy = platform.store.get(`${lessonLanguage}legacyPath`) !== null;
  const candidates = [
    ...(menu === "guidedSection" ? [teachersPath] : []),
    ...(isLegacy ? [legacyPath] : []),
    ...(menu === "verbSection" ? [recommendedVerbPath] : []),
    recommendedPath,
  ];
  return candidates.find((path) => readKept(learner, path).length > 0);
}

/** Where a learner goes on: along their path, else by the numbers of the module. */
export function lessonBeside(
  { platform, learner }: { platform: Platform; learner: Learner },
  here: LessonPlace,
  direction: Direction,
): Place {
  const path = pathFollowed(platform, learner);
  return (path && lessonOnPath(readKept(learner, path), here, direction)) ?? lessonByNumber(here, direction);
}
