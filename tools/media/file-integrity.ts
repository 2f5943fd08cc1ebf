import { readFileSync } from "node:fs";

/** A recording that contains this many zeros in a row is damaged. */
const zeros = Buffer.alloc(512);

/** An mp3 file has no end mark, so its length is compared with the one stored near its beginning. */
const isCompleteByType: Record<string, (file: Buffer) => boolean> = {
  jpg: (file) => file.subarray(-2).equals(Buffer.from([0xff, 0xd9])),
  png: (file) => file.subarray(-8, -4).equals(Buffer.from("IEND")),
  mp3: (file) => file.readUInt32BE(file.indexOf("Info") + 12) === file.length && !file.includes(zeros),
};

/**
 * Whether a media file exists and is undamaged. After a power cut or on a full disk, files can be empty, cut off or
 * filled with zeros.
 */
export function isIntact(path: string): boolean {
  try {
    return isCompleteByType[path.split(".").at(-1)!]!(readFileSync(path));
  } catch {
    return false;
  }
}
