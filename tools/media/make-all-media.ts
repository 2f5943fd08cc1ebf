// Makes all media files of the course that are missing or damaged. Then deletes files that the course no longer uses.

import { existsSync, readdirSync, rmSync, statSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
import { allMediaRecipes } from "../lesson-content-and-media.ts";
import { cacheFolder, cachePath, withFastSpeed } from "./cache.ts";
import { isIntact } from "./file-integrity.ts";
import { MakerPool, makersThatFitInMemory } from "./maker-pool.ts";
import type { MediaRecipe } from "./media-recipe.ts";
import { ProgressLine } from "./progress-line.ts";

/** The media files of the course, by their place in the cache. A file that several lessons share is listed once. */
const courseFiles = new Map<string, { path: string; recipe: MediaRecipe }>();
for (const [path, recipe] of await allMediaRecipes()) {
  const file = cachePath(recipe);
  if (!courseFiles.has(file)) courseFiles.set(file, { path, recipe });
}
const missing = [...courseFiles].filter(([file]) => !isIntact(file));
const damaged = missing.filter(([file]) => existsSync(file));
for (const [file] of damaged) rmSync(file);
/** The fast and the slow recording of a text are made together, so they are one entry. */
const filesMadeTogether = new Map<string, typeof missing>();
for (const entry of missing) {
  const first = cachePath(withFastSpeed(entry[1].recipe));
  filesMadeTogether.set(first, [...(filesMadeTogether.get(first) ?? []), entry]);
}

const makers = new MakerPool(Math.min(availableParallelism(), makersThatFitInMemory()));
const progress = new ProgressLine(missing.length, process.stdout);
const errors: string[] = [];
// Sort by file name, which is a hash. This mixes recordings and pictures, so the estimate of the time left is fair.
await Promise.all(
  [...filesMadeTogether.keys()].sort().map(async (name) => {
    const files = filesMadeTogether.get(name)!;
    for (const [, { path, recipe }] of files)
      await makers.findOrMakeFile(recipe).catch((error: Error) => errors.push(`${path}: ${error.message}`));
    progress.step(files.length);
  }),
);
makers.end();
progress.end();

removeOldFiles();
const bytes = [...courseFiles.keys()].reduce(
  (sum, file) => sum + (statSync(file, { throwIfNoEntry: false })?.size ?? 0),
  0,
);
console.log(
  `${courseFiles.size - errors.length} files, ${(bytes / 1e6).toFixed(1)} MB; ${missing.length} were made now${damaged.length ? `, ${damaged.length} in place of damaged ones` : ""}.`,
);
if (errors.length > 0) {
  console.error(`\n${errors.length} could not be made:\n${errors.sort().join("\n")}`);
  process.exitCode = 1;
}

/**
 * Deletes files that the course no longer uses, but not those that changed within a day. Adding a file to a release or
 * removing it there counts as a change, because both set its ctime.
 */
function removeOldFiles(): void {
  const yesterday = Date.now() - 24 * 60 * 60 * 1000;
  if (!existsSync(cacheFolder)) return;
  for (const name of readdirSync(cacheFolder, { recursive: true, encoding: "utf8" })) {
    const file = join(cacheFolder, name);
    // The file may be gone: a running server renames its temporary files.
    const stats = statSync(file, { throwIfNoEntry: false });
    if (stats?.isFile() && !courseFiles.has(file) && stats.ctimeMs < yesterday) rmSync(file, { force: true });
  }
}
