import { readFileSync } from "node:fs";

/** More zeros in a row than any intact recording contains. */
const zeros = Buffer.alloc(512);

/** Whether the end of a file is there, by file type. Recordings store their length near the beginning. */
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
