import { createMp3Encoder } from "wasm-media-encoders";

const encoder = createMp3Encoder();

/** One channel gives a mono file, two a stereo one. */
export async function mp3(
  channels: Float32Array[],
  format: { sampleRate: 16_000 | 44_100; bitrate: 32 | 96 },
): Promise<Buffer> {
  const lame = await encoder;
  lame.configure({ ...format, channels: channels.length === 1 ? 1 : 2 });
  // Both calls return a view that the next call overwrites, so each is copied.
  const body = Buffer.from(lame.encode(channels as [Float32Array, Float32Array]));
  return Buffer.concat([body, Buffer.from(lame.finalize())]);
}
