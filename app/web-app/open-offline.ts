import type { Parameters, Place } from "../addresses.ts";
import { browserLessonCache } from "../platform/lesson-cache.ts";
import { neededFor } from "./belonging.ts";
import { tellNotOffline } from "./notices.tsx";

/** Whether a place opens without a network. If not, the learner hears what to download when they have one. */
export async function opensOffline(place: Place, parameters?: Parameters): Promise<boolean> {
  const needed = neededFor(place, parameters);
  if (needed.length === 0) return true;
  const taken = await browserLessonCache.lessons();
  const isThere = needed.every((lesson) => taken.has(lesson));
  if (!isThere) tellNotOffline(needed.length > 1);
  return isThere;
}
