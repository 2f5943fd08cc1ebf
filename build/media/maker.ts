import type { Mix } from "./tones/mix.ts";
import type { Wish } from "./wish.ts";

/** Makes the bytes of a media file. What one kind of file needs is loaded with the first of its kind. */
export async function make(wish: Wish): Promise<Buffer> {
  switch (wish.kind) {
    case "speech": {
      const { recording } = await import("./speech/recording.ts");
      return recording(wish);
    }
    case "effect": {
      const { effect } = await import("./tones/effects.ts");
      return stereo(effect(wish.name));
    }
    case "music": {
      const { music } = await import("./tones/music.ts");
      return stereo(music(wish.name));
    }
    case "picture": {
      const { drawPicture } = await import("./pictures/pictures.ts");
      return drawPicture(wish.line, wish.use);
    }
  }
}

/** Loads voices and drawings ahead of the first wish. */
export async function warmUp(): Promise<void> {
  await make({ kind: "speech", language: "es", text: "Hola", voice: "woman", speed: "fast" });
  await make({ kind: "picture", line: "cat", use: "thumbnail" });
}

async function stereo({ left, right }: Mix): Promise<Buffer> {
  const { mp3 } = await import("./mp3.ts");
  return mp3([left, right], { sampleRate: 44_100, bitrate: 96 });
}
