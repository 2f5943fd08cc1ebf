import { keptFile } from "./cache.ts";
import { make } from "./maker.ts";
import type { Wish } from "./wish.ts";

/** The file that holds what is wished; made here and now when it isn't there yet. `Makers` does it aside. */
export function mediaFile(wish: Wish): Promise<string> {
  return keptFile(wish, make);
}
