import type { ModuleKey } from "../../course/modules.ts";
import { entriesOf, numberUpTo, type SyncedList, withItem } from "./stored-list.ts";

/** How well the learner thinks they know each lesson, from 1 to 4 stars. 0 if they haven't rated it. */
export function stars(module: ModuleKey): SyncedList<readonly number[]> {
  return {
    key: `starSTORE${module}`,
    field: `${module}Stars`,
    parse: (text) => entriesOf(text).map((entry) => numberUpTo(4, entry)),
    format: (levels) => levels.join(":"),
  };
}

export function starsOf(levels: readonly number[], lesson: number): number {
  return levels[lesson - 1] ?? 0;
}

export function withStars(levels: readonly number[], lesson: number, level: number): readonly number[] {
  return withItem(levels, lesson - 1, level, 0);
}
