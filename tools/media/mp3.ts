import { createMp3Encoder } from "wasm-media-encoders";

const encoder = createMp3Encoder();

interface Format {
  sampleRate: 24_000 | 44_100;
  bitrate: 48 | 96;
}

export async function encodeMp3(channels: Float32Array[], format: Format): Promise<Buffer> {
  const lame = await encoder;
  lame.configure({ ...format, outputSampleRate: format.sampleRate, channels: channels.length === 1 ? 1 : 2 });
  // Copy the results: the encoder reuses its buffer at the next call.
  const start = Buffer.from(lame.encode(channels as [Float32Array, Float32Array]));
  const frames = Buffer.concat([start, Buffer.from(lame.finalize())]);
  return Buffer.concat([lengthFrame(frames, channels, format), frames]);
}

/** The number of silent samples that the encoder puts before the sound. */
const encoderDelay = 576;

/**
 * Returns a first frame that tells players how much silence to cut off. An mp3 file has silence at both ends, which
 * would be heard when music repeats.
 */
function lengthFrame(frames: Buffer, channels: Float32Array[], { sampleRate, bitrate }: Format): Buffer {
  const isFullRate = sampleRate > 24_000;
  const samplesPerFrame = isFullRate ? 1152 : 576;
  const frameSize = Math.floor(((samplesPerFrame / 8) * bitrate * 1000) / sampleRate);
  const count = Math.round(frames.length / (((samplesPerFrame / 8) * bitrate * 1000) / sampleRate));
  const padding = count * samplesPerFrame - encoderDelay - channels[0]!.length;

  const frame = Buffer.alloc(frameSize);
  frames.copy(frame, 0, 0, 4);
  frame[2]! &= ~0b10; // no padding byte
  const sideInformation = channels.length === 1 ? (isFullRate ? 17 : 9) : isFullRate ? 32 : 17;
  let at = 4 + sideInformation;
  at += frame.write("Info", at);
  at = frame.writeUInt32BE(0b11, at); // the fields that follow: counts of frames and bytes
  at = frame.writeUInt32BE(count, at);
  at = frame.writeUInt32BE(frames.length + frameSize, at);
  frame.write("LAME3.100", at);
  frame.writeUIntBE(encoderDelay * 4096 + padding, at + 21, 3);
  return frame;
}
