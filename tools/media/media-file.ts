import { existsSync } from "node:fs";
import { basename } from "node:path";
import { cachePath, storeFile } from "./cache.ts";
import { make } from "./file-maker.ts";
import type { Wish } from "./wish.ts";

/** The wish that a file is made by: a recording's slow speed comes with the fast one. */
export const wishToMake = (wish: Wish): Wish =>
  wish.kind === "speech" && wish.speed === "slow" ? { ...wish, speed: "fast" } : wish;

/**
 * Tells the content of a file from what stood at its address before. Both speeds of a recording have one mark: records
 * name them side by side, and compress better.
 */
export const contentMark = (wish: Wish): string => basename(cachePath(wishToMake(wish))).slice(0, 6);

const madeTogether = (wish: Wish): Wish[] =>
  wish.kind === "speech" ? [wishToMake(wish), { ...wish, speed: "slow" }] : [wish];

/**
 * The file that holds what is wished; made here and now when it isn't there yet. `Makers` does it aside.
 * An interrupted maker may have left one speed of a recording without the other.
 */
export async function mediaFile(wish: Wish): Promise<string> {
  const isThere = madeTogether(wish).every((one) => existsSync(cachePath(one)));
  if (!isThere) for (const [made, bytes] of await make(wish)) storeFile(made, bytes);
  return cachePath(wish);
}
