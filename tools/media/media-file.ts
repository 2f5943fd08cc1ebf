import { existsSync } from "node:fs";
import { basename } from "node:path";
import { cachePath, storeFile } from "./cache.ts";
import { makeFiles } from "./file-maker.ts";
import type { Wish } from "./wish.ts";

/** The wish to make for a file. For a slow recording it is the fast one, because both are made together. */
export const wishToMake = (wish: Wish): Wish =>
  wish.kind === "speech" && wish.speed === "slow" ? { ...wish, speed: "fast" } : wish;

/**
 * Identifies the content of a file, so that devices never use an older cached file from the same address. Both speeds
 * of a recording have the same mark: records list them side by side, and compress better.
 */
export const contentHash = (wish: Wish): string => basename(cachePath(wishToMake(wish))).slice(0, 6);

const madeTogether = (wish: Wish): Wish[] =>
  wish.kind === "speech" ? [wishToMake(wish), { ...wish, speed: "slow" }] : [wish];

/**
 * Returns the path of the wish's file. Makes the file in this process if it is missing; `MakerPool` uses other
 * processes. Both speeds of a recording are checked, because an interrupted maker may have left only one of them.
 */
export async function mediaFile(wish: Wish): Promise<string> {
  const isThere = madeTogether(wish).every((one) => existsSync(cachePath(one)));
  if (!isThere) for (const [made, bytes] of await makeFiles(wish)) storeFile(made, bytes);
  return cachePath(wish);
}
