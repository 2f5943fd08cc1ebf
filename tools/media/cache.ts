import { createHash } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { basename, dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import type { MediaRecipe, PictureRecipe } from "./media-recipe.ts";
import { PICTURE_FORMATS } from "./pictures/picture-formats.ts";
import { drawScene } from "./pictures/scene.ts";
import { toPhonemes } from "./speech/text-to-phonemes.ts";
import { voiceSettings } from "./speech/voices.ts";

const root = fileURLToPath(new URL("../..", import.meta.url));
/** In tests, recordings are silent, because speech takes long to make. */
export const makesSilentRecordings = Boolean(process.env.QUIET_VOICES);
export const cacheFolder = join(process.env.DATA_DIR || join(root, "data"), "media");

/** Increase these numbers after changes to how drawings become image files or phonemes become sound. */
const makerVersions = { picture: 1, speech: 2 };

const pathsByRecipeText = new Map<string, string>();

/**
 * Returns the path of a recipe's file, whether the file exists or not. Its name is a hash of what it is made from, so
 * lessons can share files.
 */
export function cachePath(recipe: MediaRecipe): string {
  const recipeText = JSON.stringify(recipe);
  const known = pathsByRecipeText.get(recipeText);
  if (known) return known;
  const key = createHash("sha1")
    .update(JSON.stringify(keyContentOf(recipe)))
    .digest("hex");
  const fileType = recipe.kind === "picture" ? PICTURE_FORMATS[recipe.use].fileType : "mp3";
  const path = join(cacheFolder, key.slice(0, 2), `${key.slice(2)}.${fileType}`);
  pathsByRecipeText.set(recipeText, path);
  return path;
}

/**
 * For a slow recording, returns the recipe of the fast one, which is made together with it. Returns other recipes
 * unchanged.
 */
export const recipeOfFastRecording = (recipe: MediaRecipe): MediaRecipe =>
  recipe.kind === "speech" && recipe.speed === "slow" ? { ...recipe, speed: "fast" } : recipe;

/**
 * Returns the six characters that end a file's address, as in "sound5.mp3?4f2a81". They change with the file, so that
 * devices never use an outdated copy.
 */
export const mediaHash = (recipe: MediaRecipe): string =>
  // Both speeds of a recording get the same characters, so that lessons, which list both addresses, compress better.
  basename(cachePath(recipeOfFastRecording(recipe))).slice(0, 6);

function keyContentOf(recipe: MediaRecipe): unknown[] {
  switch (recipe.kind) {
    case "picture": {
      const { fileType, quality } = PICTURE_FORMATS[recipe.use];
      return [makerVersions.picture, fileType, quality, svgOf(recipe)];
    }
    case "speech": {
      const { text, language, voice, speed } = recipe;
      return [
        makerVersions.speech,
        makesSilentRecordings,
        toPhonemes(text, language),
        language,
        voiceSettings(voice, language),
        speed,
      ];
    }
    default:
      return [hashOfToneSources(), recipe];
  }
}

function svgOf({ line, use }: PictureRecipe): string {
  try {
    return drawScene(line, PICTURE_FORMATS[use]);
  } catch {
    // This picture line can't be drawn, so hash its text instead of its SVG. The error is reported when the picture is
    // made.
    return line;
  }
}

export function storeFile(recipe: MediaRecipe, bytes: Uint8Array): void {
  const path = cachePath(recipe);
  mkdirSync(dirname(path), { recursive: true });
  // Write to a temporary file and rename it, so that nobody reads half a file. Flush it before, or a power cut could
  // leave an empty file under the final name.
  const unfinished = `${path}.${process.pid}.part`;
  try {
    writeFileSync(unfinished, bytes, { flush: true });
    renameSync(unfinished, path);
  } finally {
    rmSync(unfinished, { force: true });
  }
}

let toneHash: string | undefined;

/**
 * Returns a hash of the source code of effects and music. After any change there, all of them are made again,
 * which takes only seconds.
 */
function hashOfToneSources(): string {
  if (!toneHash) {
    const hash = createHash("sha1");
    const folder = fileURLToPath(new URL("tones/", import.meta.url));
    for (const name of ["../mp3.ts", "../audio-processing.ts", ...readdirSync(folder).sort()])
      hash.update(readFileSync(folder + name));
    toneHash = hash.digest("hex");
  }
  return toneHash;
}
