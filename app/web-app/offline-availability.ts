import { syncWithServer } from "../account/sync/sync-with-server.ts";
import { downloadedLessonsCache } from "../platform/offline/downloaded-lessons-cache.ts";
import type { Platform } from "../platform/platform.ts";
import type { PageParameters, Place } from "../screen-addresses.ts";
import { showNotDownloadedNotice } from "./download-notices.tsx";
import { lessonsNeededForPage } from "./lessons-needed-offline.ts";

/**
 * Returns true if all lessons that the page needs are downloaded, or if the server can be reached again. Otherwise
 * tells the learner to download them.
 */
export async function checkPageIsAvailable(
  platform: Platform,
  place: Place,
  parameters?: PageParameters,
): Promise<boolean> {
  const needed = lessonsNeededForPage(place, parameters);
  if (needed.length === 0) return true;
  const downloaded = await downloadedLessonsCache.lessons();
  const opens =
    needed.every((lesson) => downloaded.has(lesson)) || (await syncWithServer(platform)) === "done";
  if (!opens) showNotDownloadedNotice(needed.length > 1);
  return opens;
}
