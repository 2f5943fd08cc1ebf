// Makes all media files of the course that are missing or damaged. Then deletes old files.

import { existsSync, readdirSync, rmSync, statSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
import { allMediaRecipes } from "../lesson-content-and-media.ts";
import { cacheFolder, cachePath, withFastSpeed } from "./cache.ts";
import { isIntact } from "./file-integrity.ts";
import { MakerPool, makersThatFitInMemory } from "./maker-pool.ts";
import type { MediaRecipe } from "./media-recipe.ts";
import { ProgressLine } from "./progress-line.ts";

/** The media files of the course, by path. A file that several lessons share is listed once. */
const courseFiles = new Map<string, { address: string; recipe: MediaRecipe }>();
for (const [address, recipe] of await allMediaRecipes()) {
  const path = cachePath(recipe);
  if (!courseFiles.has(path)) courseFiles.set(path, { address, recipe });
}
const missing = [...courseFiles].filter(([path]) => !isIntact(path));
const damaged = missing.filter(([path]) => existsSync(path));
for (const [path] of damaged) rmSync(path);
const filesMadeTogether = new Map<string, typeof missing>();
for (const file of missing) {
  const first = cachePath(withFastSpeed(file[1].recipe));
  filesMadeTogether.set(first, [...(filesMadeTogether.get(first) ?? []), file]);
}

const makers = new MakerPool(Math.min(availableParallelism(), makersThatFitInMemory()));
const progress = new ProgressLine(missing.length, process.stdout);
const faults: string[] = [];
// Sort by path, which is a hash. This mixes recordings and pictures, so the estimate of the time left is fair.
await Promise.all(
  [...filesMadeTogether.keys()].sort().map(async (name) => {
    const files = filesMadeTogether.get(name)!;
    for (const [, { address, recipe }] of files)
      await makers
        .findOrMakeFile(recipe)
        .catch((error: Error) => faults.push(`${address}: ${error.message}`));
    progress.step(files.length);
  }),
);
makers.end();
progress.end();

removeOldFiles();
const bytes = [...courseFiles.keys()].reduce(
  (sum, path) => sum + (statSync(path, { throwIfNoEntry: false })?.size ?? 0),
  0,
);
console.log(
  `${courseFiles.size - faults.length} files, ${(bytes / 1e6).toFixed(1)} MB; ${missing.length} were made now${damaged.length ? `, ${damaged.length} in place of damaged ones` : ""}.`,
);
if (faults.length > 0) {
  console.error(`\n${faults.length} could not be made:\n${faults.sort().join("\n")}`);
  process.exitCode = 1;
}

/**
 * Deletes files that no lesson uses, unless they are less than a day old. Their age counts from the ctime, which also
 * changes when a release adds or removes a link to the file.
 */
function removeOldFiles(): void {
  const yesterday = Date.now() - 24 * 60 * 60 * 1000;
  if (!existsSync(cacheFolder)) return;
  for (const name of readdirSync(cacheFolder, { recursive: true, encoding: "utf8" })) {
    const path = join(cacheFolder, name);
    // The file may be gone: a running server renames its temporary files.
    const file = statSync(path, { throwIfNoEntry: false });
    if (file?.isFile() && !courseFiles.has(path) && file.ctimeMs < yesterday) rmSync(path, { force: true });
  }
}
