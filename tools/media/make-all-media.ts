// Makes all media files of the course that are missing or damaged. Then deletes files that the course no longer uses.

import { existsSync, readdirSync, rmSync, statSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
import { allMediaRecipes } from "../lesson-content-and-media.ts";
import { cacheFolder, cachePath, recipeOfFastRecording } from "./cache.ts";
import { isIntact } from "./file-integrity.ts";
import { MakerPool, makersThatFitInMemory } from "./maker-pool.ts";
import type { MediaRecipe } from "./media-recipe.ts";
import { ProgressLine } from "./progress-line.ts";

const courseFiles = new Map<string, { addressPath: string; recipe: MediaRecipe }>();
for (const [addressPath, recipe] of await allMediaRecipes()) {
  const path = cachePath(recipe);
  if (!courseFiles.has(path)) courseFiles.set(path, { addressPath, recipe });
}
const missing = [...courseFiles].filter(([path]) => !isIntact(path));
const damaged = missing.filter(([path]) => existsSync(path));
for (const [path] of damaged) rmSync(path);
const filesMadeTogether = new Map<string, typeof missing>();
for (const entry of missing) {
  const first = cachePath(recipeOfFastRecording(entry[1].recipe));
  filesMadeTogether.set(first, [...(filesMadeTogether.get(first) ?? []), entry]);
}

const makers = new MakerPool(Math.min(availableParallelism(), makersThatFitInMemory()));
const progress = new ProgressLine(missing.length, process.stdout);
const errors: string[] = [];
// Sort by file name, which is a hash. This mixes recordings and pictures, so the estimate of the time left is fair.
await Promise.all(
  [...filesMadeTogether.keys()].sort().map(async (name) => {
    const files = filesMadeTogether.get(name)!;
    for (const [, { addressPath, recipe }] of files)
      await makers.findOrMakeFile(recipe).catch(({ message }: Error) => {
        if (/^(ENOSPC|EDQUOT|EACCES|EROFS)\b/.test(message)) stop(message);
        errors.push(`${addressPath}: ${message}`);
      });
    progress.step(files.length);
  }),
);
makers.end();
progress.end();

removeUnusedFiles();
const bytes = [...courseFiles.keys()].reduce(
  (sum, path) => sum + (statSync(path, { throwIfNoEntry: false })?.size ?? 0),
  0,
);
console.log(
  `${courseFiles.size - errors.length} files, ${(bytes / 1e6).toFixed(1)} MB; ${missing.length} were made now${damaged.length ? `, ${damaged.length} in place of damaged ones` : ""}.`,
);
if (errors.length > 0) {
  console.error(`\n${errors.length} could not be made:\n${errors.sort().join("\n")}`);
  process.exitCode = 1;
}

function stop(reason: string): never {
  makers.end();
  progress.end();
  console.error(
    `Nothing can be stored in ${cacheFolder}: ${reason}. Remove the cause, and start again. Finished files are kept.`,
  );
  process.exit(1);
}

/** Deletes files that the course no longer uses, unless they changed within the last day. */
function removeUnusedFiles(): void {
  const yesterday = Date.now() - 24 * 60 * 60 * 1000;
  if (!existsSync(cacheFolder)) return;
  for (const name of readdirSync(cacheFolder, { recursive: true, encoding: "utf8" })) {
    const path = join(cacheFolder, name);
    // The file may be gone: a running server renames its temporary files.
    const stats = statSync(path, { throwIfNoEntry: false });
    if (stats?.isFile() && !courseFiles.has(path) && stats.ctimeMs < yesterday) rmSync(path, { force: true });
  }
}
