import { existsSync } from "node:fs";
import { cachePath, keep } from "./cache.ts";
import { make } from "./maker.ts";
import type { Wish } from "./wish.ts";

/** What is made at once: both speeds of a recording. */
const madeTogether = (wish: Wish): [first: Wish, ...Wish[]] =>
  wish.kind === "speech"
    ? [
        { ...wish, speed: "fast" },
        { ...wish, speed: "slow" },
      ]
    : [wish];

/** The wish that a file is made by. */
export const firstWish = (wish: Wish): Wish => madeTogether(wish)[0];

/**
 * The file that holds what is wished; made here and now when it isn't there yet. `Makers` does it aside.
 * An interrupted maker may have left one speed of a recording without the other.
 */
export async function mediaFile(wish: Wish): Promise<string> {
  const isThere = madeTogether(wish).every((one) => existsSync(cachePath(one)));
  if (!isThere) for (const [made, bytes] of await make(wish)) keep(made, bytes);
  return cachePath(wish);
}
