// Writes the content hashes of the recordings for tips and pronunciation into `tip-recording-hashes.ts` and
// `pronunciation-recording-hashes.ts`.

import { realpathSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";
import { lessonIntroTips } from "../../course/tips.ts";
import { mediaHash } from "../media/cache.ts";
import { commonMedia } from "../media/common-media.ts";
import type { MediaRecipe } from "../media/media-recipe.ts";
import { pronunciationRecordings } from "../media/pronunciation-recordings.ts";

const course = fileURLToPath(new URL("../../course/", import.meta.url));
/**
 * Tip "7" takes the recipe of "common/tips7.mp3". Each tip needs such an entry in `commonMedia`,
 * because the `!` only quiets the type check.
 */
const tips = Object.keys(lessonIntroTips).map((tip): [string, MediaRecipe] => [
  tip,
  commonMedia.get(`common/tips${tip}.mp3`)!,
]);
/**
 * The keys must equal the module ids that Vite passes to `load`, in which symbolic links are
 * resolved. `realpathSync` also throws if a file was moved.
 */
const files = new Map([
  [realpathSync(`${course}tip-recording-hashes.ts`), tableOf("tipRecordingHashes", tips)],
  [
    realpathSync(`${course}pronunciation-recording-hashes.ts`),
    tableOf("pronunciationRecordingHashes", pronunciationRecordings),
  ],
]);

/**
 * A recording "7" with the hash "ab12" gives the entry "7":"?ab12", ready to be appended to an
 * address as its query.
 */
function tableOf(name: string, recordings: Iterable<[string, MediaRecipe]>): string {
  const hashes = [...recordings].map(([recording, recipe]) => [recording, `?${mediaHash(recipe)}`]);
  return `export const ${name} = ${JSON.stringify(Object.fromEntries(hashes))};`;
}

export const recordingHashesPlugin: Plugin = {
  name: "recording-hashes",
  enforce: "pre",
  // Returns undefined for all other modules, which Vite then loads as usual.
  load: (id) => files.get(id),
};
