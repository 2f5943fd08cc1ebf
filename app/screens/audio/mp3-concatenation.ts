import type { Passage } from "./passages.ts";

// Every recording of the course is an mp3 file of one format: 24 kHz, one channel, 48 kbit/s. Such a file is a row of
// frames, each of the same size and length, and files put one after the other are a file again.

const frameBytes = 144;
const frameSeconds = 0.024;
const frameStart = [0xff, 0xf3, 0x64, 0xc4];
/** Where the first frame of a recording says that it holds nothing but its length. */
const lengthMark = { at: 13, text: "Info" };

const beforeRecordingMs = 500;

/** The sound in a recording. Its length must not come along: players would take it for that of the whole file. */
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
  /** When each passage begins, and when the last of its recordings ends, in seconds. */
  passages: { begins: number; speechEnds: number }[];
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
    const begins = seconds;
    let speechEnds = seconds;
    for (const { path, pauseMs } of passage) {
      add(silence(beforeRecordingMs));
      add(recordings.get(path)!);
      speechEnds = seconds;
      add(silence(pauseMs));
    }
    return { begins, speechEnds };
  });
  return { pieces, passages: marks };
}
