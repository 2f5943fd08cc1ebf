import { readFileSync } from "node:fs";

/** A row of zeros that is longer than any in an intact recording, and so shows that a file is damaged. */
const zeros = Buffer.alloc(512);

/**
 * Checks for each file type whether the end of a file is missing. Recordings store their length near the beginning.
 */
const hasEnding: Record<string, (file: Buffer) => boolean> = {
  jpg: (file) => file.subarray(-2).equals(Buffer.from([0xff, 0xd9])),
  png: (file) => file.subarray(-8, -4).equals(Buffer.from("IEND")),
  mp3: (file) => file.readUInt32BE(file.indexOf("Info") + 12) === file.length && !file.includes(zeros),
};

/**
 * Whether a media file exists and is undamaged. A power cut or a full disk can leave files that are empty, cut off or
 * filled with zeros. Browsers show and play such files without an error.
 */
export function isComplete(path: string): boolean {
  try {
    return hasEnding[path.split(".").at(-1)!]!(readFileSync(path));
  } catch {
    return false;
  }
}
