// Joins mp3 recordings into one file. This is possible without decoding, because all recordings of the
// course have the same format (24 kHz, mono, 48 kbit/s) and consist of frames of equal size and duration.

import type { Passage } from "./conversation-passages.ts";

const frameBytes = 144;
const frameSeconds = 0.024;
const frameStart = [0xff, 0xf3, 0x64, 0xc4];
/**
 * Identifies a first frame that is silent and only states the length of the file: such a frame contains
 * this text at this byte.
 */
const lengthMark = { at: 13, text: "Info" };

const beforeRecordingMs = 500;

/**
 * The frames of a recording that contain sound. Leaves out the frame that states the length, because
 * players would take it for the length of the whole joined file.
 */
export function framesOf(recording: Uint8Array): Uint8Array {
  const { at, text } = lengthMark;
  const isLength = String.fromCharCode(...recording.subarray(at, at + text.length)) === text;
  return recording.subarray(isLength ? frameBytes : 0);
}

export function silence(ms: number): Uint8Array {
  const frames = new Uint8Array(Math.round(ms / 1000 / frameSeconds) * frameBytes);
  for (let at = 0; at < frames.length; at += frameBytes) frames.set(frameStart, at);
  return frames;
}

export interface JoinedSound {
  pieces: Uint8Array[];
  /** For each passage, the seconds at which it begins and at which its last recording ends. */
  passages: { startsAt: number; speechEndsAt: number }[];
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
  const marks = passages.map((passage) => {
    const startsAt = seconds;
    let speechEndsAt = seconds;
    for (const { path, pauseMs } of passage) {
      add(silence(beforeRecordingMs));
      add(recordings.get(path)!);
      speechEndsAt = seconds;
      add(silence(pauseMs));
    }
    return { startsAt, speechEndsAt };
  });
  return { pieces, passages: marks };
}
