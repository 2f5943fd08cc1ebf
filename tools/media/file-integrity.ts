import { readFileSync } from "node:fs";

/** An intact recording never has so many zeros in a row. */
const zeros = Buffer.alloc(512);

/**
 * Returns, for each file type, whether a file is complete. An mp3 file has no end mark, so its length is
 * compared with the length that is stored near its beginning.
 */
const hasEnding: Record<string, (file: Buffer) => boolean> = {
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
    return hasEnding[path.split(".").at(-1)!]!(readFileSync(path));
  } catch {
    return false;
  }
}
