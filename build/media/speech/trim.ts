import { joined } from "../samples.ts";

const framesPerSecond = 100;
const quietLevel = 0.0015;
/** Shorter sounds are clicks of the engine, not speech. */
const shortestSound = 4;
const fadeSeconds = 0.02;

/** Cuts the silence at both ends, and pauses inside to at most `longestPause` seconds. */
export function trimmed(sound: Float32Array, rate: number, longestPause: number): Float32Array {
  const frame = rate / framesPerSecond;
  const loud = loudFrames(sound, frame);
  const first = loud.indexOf(true);
  const last = loud.lastIndexOf(true);
  if (first < 0) return sound;

  const halfPause = (longestPause * framesPerSecond) / 2;
  const kept: Float32Array[] = [];
  let quietSoFar = 0;
  for (let at = Math.max(0, first - 3); at <= last; at++) {
    quietSoFar = loud[at] ? 0 : quietSoFar + 1;
    // A long pause loses its middle, where the signal is still.
    if (quietSoFar <= halfPause || loud.indexOf(true, at) - at <= halfPause) {
      kept.push(sound.subarray(at * frame, (at + 1) * frame));
    }
  }
  const speech = joined(kept);
  const fade = Math.round(fadeSeconds * rate);
  for (let i = 0; i < fade; i++) {
    speech[speech.length - 1 - i]! *= i / fade;
  }
  return speech;
}

function loudFrames(sound: Float32Array, frame: number): boolean[] {
  const loud = Array.from({ length: Math.floor(sound.length / frame) }, (_, at) => {
    let energy = 0;
    for (let i = at * frame; i < (at + 1) * frame; i++) energy += sound[i]! ** 2;
    return Math.sqrt(energy / frame) > quietLevel;
  });
  for (let at = 0; at < loud.length; at++) {
    let length = 0;
    while (loud[at + length]) length++;
    if (length > 0 && length < shortestSound) loud.fill(false, at, at + length);
    at += length;
  }
  return loud;
}
