import { readFileSync } from "node:fs";

/** Longer than any row of zeros in a recording. */
const blank = Buffer.alloc(512);

/** By the ending of their names, how files end. Recordings tell their length at their beginning. */
const hasEnding: Record<string, (file: Buffer) => boolean> = {
  jpg: (file) => file.subarray(-2).equals(Buffer.from([0xff, 0xd9])),
  png: (file) => file.subarray(-8, -4).equals(Buffer.from("IEND")),
  mp3: (file) => file.readUInt32BE(file.indexOf("Info") + 12) === file.length && !file.includes(blank),
};

/**
 * Whether a made file is there to its end. A machine that loses power, or a full disk, leaves files that are empty, cut
 * or blank from some place on, and browsers show and play what there is of them without a word.
 */
export function isComplete(path: string): boolean {
  try {
    return hasEnding[path.split(".").at(-1)!]!(readFileSync(path));
  } catch {
    return false;
  }
}
