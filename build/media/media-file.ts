import { existsSync } from "node:fs";
import { cachePath, keep } from "./cache.ts";
import { make } from "./maker.ts";
import type { Wish } from "./wish.ts";

/** The wish that a file is made by: both speeds of a recording are made at once. */
export const firstWish = (wish: Wish): Wish => (wish.kind === "speech" ? { ...wish, speed: "fast" } : wish);

/** The file that holds what is wished; made here and now when it isn't there yet. `Makers` does it aside. */
export async function mediaFile(wish: Wish): Promise<string> {
  const path = cachePath(wish);
  if (!existsSync(path)) for (const [made, bytes] of await make(wish)) keep(made, bytes);
  return path;
}
