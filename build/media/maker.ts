import { mp3 } from "./mp3.ts";
import { engineRate } from "./speech/engine.ts";
import { speak } from "./speech/speak.ts";
import { effects } from "./tones/effects.ts";
import { type Mix, toneRate } from "./tones/mix.ts";
import { music } from "./tones/music.ts";
import type { Wish } from "./wish.ts";

/** Makes the bytes of a media file. */
export async function make(wish: Wish): Promise<Buffer> {
  switch (wish.kind) {
    case "speech":
      return mp3([await speak(wish)], { sampleRate: engineRate, bitrate: 32 });
    case "effect": {
      const effect = (effects as Record<string, () => Mix>)[wish.name];
      if (!effect) throw new Error(`There is no effect called "${wish.name}"`);
      return stereo(effect());
    }
    case "music":
      return stereo(music(wish.name));
    case "picture":
      throw new Error("Pictures can't be drawn yet");
  }
}

function stereo({ left, right }: Mix): Promise<Buffer> {
  return mp3([left, right], { sampleRate: toneRate, bitrate: 96 });
}
