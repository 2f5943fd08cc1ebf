import { isSpeechSilent } from "./cache.ts";
import type { MediaRecipe } from "./media-recipe.ts";
import type { Mix } from "./tones/mix.ts";

const speechRate = 24_000;

/**
 * Returns the file of a recipe. For speech, returns the fast and the slow recording, because they are made together.
 */
export async function makeFiles(recipe: MediaRecipe): Promise<[MediaRecipe, Buffer][]> {
  switch (recipe.kind) {
    case "speech": {
      const { makeRecordings } = await import("./speech/recording.ts");
      const { fast, slow } = await makeRecordings(recipe, isSpeechSilent);
      return [
        [{ ...recipe, speed: "fast" }, fast],
        [{ ...recipe, speed: "slow" }, slow],
      ];
    }
    case "effect": {
      const { effectsInSpeechFormat: amongSpeech, mixEffect: effect } = await import("./tones/effects.ts");
      const inFormat = amongSpeech.includes(recipe.name) ? inSpeechFormat : stereoMp3;
      return [[recipe, await inFormat(effect(recipe.name))]];
    }
    case "music": {
      const { mixMusic: music } = await import("./tones/music.ts");
      return [[recipe, await stereoMp3(music(recipe.name))]];
    }
    case "picture": {
      const { drawPicture } = await import("./pictures/draw-picture.ts");
      return [[recipe, await drawPicture(recipe.line, recipe.use)]];
    }
  }
}

async function stereoMp3({ left, right }: Mix): Promise<Buffer> {
  const { encodeMp3 } = await import("./mp3.ts");
  return encodeMp3([left, right], { sampleRate: 44_100, bitrate: 96 });
}

async function inSpeechFormat({ left, right }: Mix): Promise<Buffer> {
  const [{ encodeMp3 }, { resampled }, { toneSampleRate }] = await Promise.all([
    import("./mp3.ts"),
    import("./audio-processing.ts"),
    import("./tones/mix.ts"),
  ]);
  const middle = left.map((value, index) => (value + right[index]!) / 2);
  return encodeMp3([resampled(middle, speechRate / toneSampleRate)], { sampleRate: speechRate, bitrate: 48 });
}
