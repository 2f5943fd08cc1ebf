// Stores made recordings and pictures in the cache folder. A file is named after what it is made from and not after
// its address, so lessons can share files.

import { createHash } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import type { MediaRecipe, PictureRecipe } from "./media-recipe.ts";
import { PICTURE_FORMATS } from "./pictures/picture-formats.ts";
import { drawScene } from "./pictures/scene.ts";
import { toPhonemes } from "./speech/text-to-phonemes.ts";
import { voiceSettings } from "./speech/voices.ts";

const root = fileURLToPath(new URL("../..", import.meta.url));
/** Whether to make silent recordings, for tests. They are as long as speech. */
export const isSpeechSilent = Boolean(process.env.QUIET_VOICES);
export const cacheFolder = join(process.env.DATA_DIR || join(root, "data"), "media");

/**
 * The versions of the code that makes pictures and speech. They are part of every file's name. Increase a version
 * after a change that turns the same drawing, or the same phonemes and voice, into a different file. All files of
 * that kind are then made again.
 */
const makerVersions = { picture: 1, speech: 1 };

const paths = new WeakMap<MediaRecipe, string>();

/**
 * Returns the path of a recipe's file, whether the file exists or not. The file's name is a hash of what the file is
 * made from: it changes with the content, but not with unrelated changes to the code.
 */
export function cachePath(recipe: MediaRecipe): string {
  const known = paths.get(recipe);
  if (known) return known;
  const key = createHash("sha1")
    .update(JSON.stringify(keyContentOf(recipe)))
    .digest("hex");
  const ending = recipe.kind === "picture" ? PICTURE_FORMATS[recipe.use].format : "mp3";
  const path = join(cacheFolder, key.slice(0, 2), `${key.slice(2)}.${ending}`);
  paths.set(recipe, path);
  return path;
}

function keyContentOf(recipe: MediaRecipe): unknown[] {
  switch (recipe.kind) {
    case "picture": {
      const { format, quality } = PICTURE_FORMATS[recipe.use];
      return [makerVersions.picture, format, quality, svgOf(recipe)];
    }
    case "speech": {
      const { text, language, voice, speed } = recipe;
      return [
        makerVersions.speech,
        isSpeechSilent,
        toPhonemes(text, language),
        language,
        voiceSettings(voice, language),
        speed,
      ];
    }
    default:
      return [toneSources(), recipe];
  }
}

function svgOf({ line, use }: PictureRecipe): string {
  try {
    return drawScene(line, PICTURE_FORMATS[use]);
  } catch {
    // Use the line itself if it has an error. The error is reported when the picture is made.
    return line;
  }
}

export function storeFile(recipe: MediaRecipe, bytes: Uint8Array): void {
  const path = cachePath(recipe);
  mkdirSync(dirname(path), { recursive: true });
  // Write to a temporary file and rename it. So nobody ever reads half a file, even when two processes make the same
  // file.
  const unfinished = `${path}.${process.pid}.part`;
  try {
    writeFileSync(unfinished, bytes);
    renameSync(unfinished, path);
  } finally {
    rmSync(unfinished, { force: true });
  }
}

let toneHash: string | undefined;

/**
 * Returns a hash of the source code for sound effects and music. After any change to that code they are all made
 * again, which takes only seconds.
 */
function toneSources(): string {
  if (!toneHash) {
    const hash = createHash("sha1");
    const folder = fileURLToPath(new URL("tones/", import.meta.url));
    for (const name of ["../mp3.ts", ...readdirSync(folder).sort()]) hash.update(readFileSync(folder + name));
    toneHash = hash.digest("hex");
  }
  return toneHash;
}
