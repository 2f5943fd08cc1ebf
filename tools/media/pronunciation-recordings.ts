/*
 * Maps the path of each pronunciation recording to the recipe for making it, with a man's and a
 * woman's voice for every text.
 */
import { pronunciationRecordingPaths, pronunciationRecordingTexts } from "../../course/pronunciation.ts";
import type { MediaRecipe, Voice } from "./media-recipe.ts";

const recordingRecipe = (text: string, voice: Voice): MediaRecipe => ({
  kind: "speech",
  language: "es",
  text,
  voice,
  speed: "fast",
});

export const pronunciationRecordings: ReadonlyMap<string, MediaRecipe> = new Map(
  pronunciationRecordingTexts.flatMap((text, index): [string, MediaRecipe][] => {
    // The paths are numbered from 1, but the index starts at 0.
    const { male, female } = pronunciationRecordingPaths(index + 1);
    return [
      [male, recordingRecipe(text, "man")],
      [female, recordingRecipe(text, "woman")],
    ];
  }),
);
