import type { ModuleKey } from "../../course/modules.ts";
import { entriesOf, numberInRange, type SyncedList, withItem } from "./stored-list.ts";

/** How well the learner thinks they know each lesson, from 1 to 4 stars. 0 if they haven't rated it. */
export function starRatings(module: ModuleKey): SyncedList<readonly number[]> {
  return {
    key: `starSTORE${module}`,
    field: `${module}Stars`,
    parse: (text) => entriesOf(text).map((entry) => numberInRange(entry, 4)),
    format: (ratings) => ratings.join(":"),
  };
}

export function starsOf(ratings: readonly number[], lesson: number): number {
  return ratings[lesson - 1] ?? 0;
}

export function withStars(ratings: readonly number[], lesson: number, rating: number): readonly number[] {
  return withItem(ratings, lesson - 1, rating, 0);
}
