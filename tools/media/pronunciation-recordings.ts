import { recordingPaths, spokenEntries } from "../../course/pronunciation.ts";
import type { Voice, Wish } from "./wish.ts";

const recordingWish = (text: string, voice: Voice): Wish => ({
  kind: "speech",
  language: "es",
  text,
  voice,
  speed: "fast",
});

/** The recordings of the pronunciation trainer, by their addresses. */
export const pronunciationMedia: ReadonlyMap<string, Wish> = new Map(
  spokenEntries.flatMap((text, index): [string, Wish][] => {
    const { male, female } = recordingPaths(index + 1);
    return [
      [male, recordingWish(text, "man")],
      [female, recordingWish(text, "woman")],
    ];
  }),
);
