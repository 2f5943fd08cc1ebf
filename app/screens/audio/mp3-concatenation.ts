// Joins mp3 recordings into one file without decoding them. All recordings of the course have the same format, with
// frames of equal size and duration.

import type { Passage } from "./conversation-passages.ts";

const frameBytes = 144;
const frameSeconds = 0.024;
const frameStart = [0xff, 0xf3, 0x64, 0xc4];
/**
 * Some recordings begin with a silent frame that only states their length. Such a frame contains `text`,
 * beginning at byte `at`.
 */
const lengthMark = { at: 13, text: "Info" };

const beforeRecordingMs = 500;

/**
 * Removes the first frame if it only states the length of the recording. Players would take this for the
 * length of the whole joined sound.
 */
export function withoutLengthFrame(recording: Uint8Array): Uint8Array {
  const { at, text } = lengthMark;
  const hasLengthFrame = String.fromCharCode(...recording.subarray(at, at + text.length)) === text;
  return recording.subarray(hasLengthFrame ? frameBytes : 0);
}

export function silence(ms: number): Uint8Array {
  const frames = new Uint8Array(Math.round(ms / 1000 / frameSeconds) * frameBytes);
  for (let at = 0; at < frames.length; at += frameBytes) frames.set(frameStart, at);
  return frames;
}

export interface JoinedSound {
  pieces: Uint8Array[];
  passageTimes: { startSeconds: number; speechEndSeconds: number }[];
}

export function joinRecordings(
  passages: readonly Passage[],
  recordings: ReadonlyMap<string, Uint8Array>,
): JoinedSound {
  const pieces: Uint8Array[] = [];
  let seconds = 0;
  const add = (piece: Uint8Array) => {
    pieces.push(piece);
    seconds += (piece.length / frameBytes) * frameSeconds;
  };
  const passageTimes = passages.map((passage) => {
    const startSeconds = seconds;
    let speechEndSeconds = seconds;
    for (const { path, pauseMs } of passage) {
      add(silence(beforeRecordingMs));
      add(recordings.get(path)!);
      speechEndSeconds = seconds;
      add(silence(pauseMs));
    }
    return { startSeconds, speechEndSeconds };
  });
  return { pieces, passageTimes };
}
