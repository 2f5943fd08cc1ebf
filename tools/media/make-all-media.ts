import { existsSync, readdirSync, rmSync, statSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
import { allMedia } from "../course-content.ts";
import { cacheFolder, cachePath } from "./cache.ts";
import { isComplete } from "./file-integrity.ts";
import { MakerPool, makersThatFitInMemory } from "./maker-pool.ts";
import { wishToMake } from "./media-file.ts";
import { Progress } from "./progress-line.ts";
import type { Wish } from "./wish.ts";

// Makes every media file of the course that isn't there yet or is damaged, with all processors, and clears away old
// ones.

/** Lessons share recordings and pictures: each is made once, and named by its first address. */
const wished = new Map<string, { address: string; wish: Wish }>();
for (const [address, wish] of await allMedia()) {
  const path = cachePath(wish);
  if (!wished.has(path)) wished.set(path, { address, wish });
}
const missing = [...wished].filter(([path]) => !isComplete(path));
const damaged = missing.filter(([path]) => existsSync(path));
for (const [path] of damaged) rmSync(path);
/** Files that are made together. By name, recordings and pictures come mixed, so the time left is a fair guess. */
const together = new Map<string, typeof missing>();
for (const file of missing) {
  const first = cachePath(wishToMake(file[1].wish));
  together.set(first, [...(together.get(first) ?? []), file]);
}

const makers = new MakerPool(Math.min(availableParallelism(), makersThatFitInMemory()));
const progress = new Progress(missing.length, process.stdout);
const faults: string[] = [];
await Promise.all(
  [...together.keys()].sort().map(async (name) => {
    const files = together.get(name)!;
    for (const [, { address, wish }] of files)
      await makers.file(wish).catch((fault: Error) => faults.push(`${address}: ${fault.message}`));
    progress.step(files.length);
  }),
);
makers.end();
progress.end();

removeOldFiles();
const bytes = [...wished.keys()].reduce(
  (sum, path) => sum + (statSync(path, { throwIfNoEntry: false })?.size ?? 0),
  0,
);
console.log(
  `${wished.size - faults.length} files, ${(bytes / 1e6).toFixed(1)} MB; ${missing.length} were made now${damaged.length ? `, ${damaged.length} in place of damaged ones` : ""}.`,
);
if (faults.length > 0) {
  console.error(`\n${faults.length} could not be made:\n${faults.sort().join("\n")}`);
  process.exitCode = 1;
}

/**
 * Files that no lesson wishes any more stay for a day: an author may go back to what was there before. The day begins when
 * the file was made or a release last took it in or left it out: its links change its ctime.
 */
function removeOldFiles(): void {
  const yesterday = Date.now() - 24 * 60 * 60 * 1000;
  if (!existsSync(cacheFolder)) return;
  for (const name of readdirSync(cacheFolder, { recursive: true, encoding: "utf8" })) {
    const path = join(cacheFolder, name);
    // A server beside this may just have given a new file its name.
    const file = statSync(path, { throwIfNoEntry: false });
    if (file?.isFile() && !wished.has(path) && file.ctimeMs < yesterday) rmSync(path, { force: true });
  }
}
