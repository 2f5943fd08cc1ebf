import { quietVoices } from "./cache.ts";
import type { Mix } from "./tones/mix.ts";
import type { Wish } from "./wish.ts";

const speechRate = 24_000;

/**
 * Makes the requested media file, and others that are made in the same step: the slow recording with the fast one.
 * Loads the code for each kind of file when it is first needed.
 */
export async function makeFiles(wish: Wish): Promise<[Wish, Buffer][]> {
  switch (wish.kind) {
    case "speech": {
      const { makeRecordings } = await import("./speech/recording.ts");
      const { fast, slow } = await makeRecordings(wish, quietVoices);
      return [
        [{ ...wish, speed: "fast" }, fast],
        [{ ...wish, speed: "slow" }, slow],
      ];
    }
    case "effect": {
      const { amongSpeech, effect } = await import("./tones/effects.ts");
      const inFormat = amongSpeech.includes(wish.name) ? inSpeechFormat : stereoMp3;
      return [[wish, await inFormat(effect(wish.name))]];
    }
    case "music": {
      const { music } = await import("./tones/music.ts");
      return [[wish, await stereoMp3(music(wish.name))]];
    }
    case "picture": {
      const { drawPicture } = await import("./pictures/draw-picture.ts");
      return [[wish, await drawPicture(wish.line, wish.use)]];
    }
  }
}

async function stereoMp3({ left, right }: Mix): Promise<Buffer> {
  const { mp3 } = await import("./mp3.ts");
  return mp3([left, right], { sampleRate: 44_100, bitrate: 96 });
}

/** Converts an effect to the format of recordings, because it is played among them. */
async function inSpeechFormat({ left, right }: Mix): Promise<Buffer> {
  const [{ mp3 }, { resampled }, { toneRate }] = await Promise.all([
    import("./mp3.ts"),
    import("./audio-samples.ts"),
    import("./tones/mix.ts"),
  ]);
  const middle = left.map((value, index) => (value + right[index]!) / 2);
  return mp3([resampled(middle, speechRate / toneRate)], { sampleRate: speechRate, bitrate: 48 });
}
