import { createHash } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { FRAMES } from "./pictures/frame.ts";
import { scene } from "./pictures/scene.ts";
import { toPhonemes } from "./speech/text-to-phonemes.ts";
import { voiceSettings } from "./speech/voices.ts";
import type { PictureWish, Wish } from "./wish.ts";

// Made media files, kept by what they hold and not by where a lesson shows them.

const root = fileURLToPath(new URL("../..", import.meta.url));
/** Tests need recordings of the right length, not speech. */
export const quietVoices = Boolean(process.env.QUIET_VOICES);
export const cacheFolder = join(process.env.DATA_DIR || join(root, "data"), "media");

/**
 * Raise one when its makers turn the same drawings, or the same sounds and voices, into other files: all are made anew
 * then.
 */
const makerVersions = { picture: 1, speech: 1 };

const paths = new WeakMap<Wish, string>();

/**
 * Where the file of a wish is kept, made or not. Its name tells what it is made from, so that it changes with the
 * file, and a line of code that changes no file changes no name.
 */
export function cachePath(wish: Wish): string {
  const known = paths.get(wish);
  if (known) return known;
  const key = createHash("sha1")
    .update(JSON.stringify(keyContentOf(wish)))
    .digest("hex");
  const ending = wish.kind === "picture" ? FRAMES[wish.use].format : "mp3";
  const path = join(cacheFolder, key.slice(0, 2), `${key.slice(2)}.${ending}`);
  paths.set(wish, path);
  return path;
}

function keyContentOf(wish: Wish): unknown[] {
  switch (wish.kind) {
    case "picture": {
      const { format, quality } = FRAMES[wish.use];
      return [makerVersions.picture, format, quality, drawingOf(wish)];
    }
    case "speech": {
      const { text, language, voice, speed } = wish;
      return [
        makerVersions.speech,
        quietVoices,
        toPhonemes(text, language),
        language,
        voiceSettings(voice, language),
        speed,
      ];
    }
    default:
      return [toneSources(), wish];
  }
}

function drawingOf({ line, use }: PictureWish): string {
  try {
    return scene(line, FRAMES[use]);
  } catch {
    // Who has it made hears what is wrong with the line.
    return line;
  }
}

/** Keeps the file of a wish. */
export function storeFile(wish: Wish, bytes: Uint8Array): void {
  const path = cachePath(wish);
  mkdirSync(dirname(path), { recursive: true });
  // Written aside and then renamed: nobody ever reads half a file, also when two processes make the same one.
  const unfinished = `${path}.${process.pid}.part`;
  try {
    writeFileSync(unfinished, bytes);
    renameSync(unfinished, path);
  } finally {
    rmSync(unfinished, { force: true });
  }
}

let toneHash: string | undefined;

/** A fingerprint of the code that makes effects and music: these few take seconds, however little was changed. */
function toneSources(): string {
  if (!toneHash) {
    const hash = createHash("sha1");
    const folder = fileURLToPath(new URL("tones/", import.meta.url));
    for (const name of ["../mp3.ts", ...readdirSync(folder).sort()]) hash.update(readFileSync(folder + name));
    toneHash = hash.digest("hex");
  }
  return toneHash;
}
