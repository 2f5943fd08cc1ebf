import { existsSync } from "node:fs";
import { cachePath, makesSilentRecordings, recipeOfFastRecording, storeFile } from "./cache.ts";
import type { MediaRecipe } from "./media-recipe.ts";
import type { Mix } from "./tones/mix.ts";

/**
 * Returns the path of the cached file, and makes it in this process if it is missing. `MakerPool` does the same in
 * child processes.
 */
export async function findOrMakeFile(recipe: MediaRecipe): Promise<string> {
  // Check both speeds of a recording: an interrupted process may have stored only one.
  const madeTogether: MediaRecipe[] =
    recipe.kind === "speech" ? [recipeOfFastRecording(recipe), { ...recipe, speed: "slow" }] : [recipe];
  if (!madeTogether.every((one) => existsSync(cachePath(one))))
    for (const [made, bytes] of await makeFromRecipe(recipe)) storeFile(made, bytes);
  return cachePath(recipe);
}

/**
 * Makes the file of a recipe and returns its bytes, without storing them. For speech, makes two files: the fast and the
 * slow recording.
 */
export async function makeFromRecipe(recipe: MediaRecipe): Promise<[MediaRecipe, Buffer][]> {
  switch (recipe.kind) {
    case "speech": {
      const { recordBothSpeeds } = await import("./speech/recording.ts");
      const { fast, slow } = await recordBothSpeeds(recipe, makesSilentRecordings);
      return [
        [{ ...recipe, speed: "fast" }, fast],
        [{ ...recipe, speed: "slow" }, slow],
      ];
    }
    case "effect": {
      const { monoEffectNames, mixEffect } = await import("./tones/effects.ts");
      const encode = monoEffectNames.includes(recipe.name) ? encodeLikeSpeech : encodeStereo;
      return [[recipe, await encode(mixEffect(recipe.name))]];
    }
    case "music": {
      const { mixMusic } = await import("./tones/music.ts");
      return [[recipe, await encodeStereo(mixMusic(recipe.name))]];
    }
    case "picture": {
      const { drawImageFile } = await import("./pictures/image-file.ts");
      return [[recipe, await drawImageFile(recipe.line, recipe.use)]];
    }
  }
}

async function encodeStereo({ left, right }: Mix): Promise<Buffer> {
  const { encodeMp3 } = await import("./mp3.ts");
  return encodeMp3([left, right], { sampleRate: 44_100, bitrate: 96 });
}

async function encodeLikeSpeech({ left, right }: Mix): Promise<Buffer> {
  const [{ encodeMp3 }, { resample }, { speechSampleRate }, { toneSampleRate }] = await Promise.all([
    import("./mp3.ts"),
    import("./audio-processing.ts"),
    import("./speech/voice-model.ts"),
    import("./tones/mix.ts"),
  ]);
  const middle = left.map((value, index) => (value + right[index]!) / 2);
  return encodeMp3([resample(middle, speechSampleRate / toneSampleRate)], {
    sampleRate: speechSampleRate,
    bitrate: 48,
  });
}
