import { existsSync } from "node:fs";
import { basename } from "node:path";
import { cachePath, storeFile } from "./cache.ts";
import { makeFiles } from "./file-maker.ts";
import type { MediaRecipe } from "./media-recipe.ts";

/** A slow recording is made together with the fast one, by the recipe of the fast one. */
export const recipeToMake = (recipe: MediaRecipe): MediaRecipe =>
  recipe.kind === "speech" && recipe.speed === "slow" ? { ...recipe, speed: "fast" } : recipe;

/**
 * Returns a hash for the file's address, so that devices never use an outdated cached file. Both speeds of a
 * recording share it, which makes lesson records compress better.
 */
export const contentHash = (recipe: MediaRecipe): string =>
  basename(cachePath(recipeToMake(recipe))).slice(0, 6);

const madeTogether = (recipe: MediaRecipe): MediaRecipe[] =>
  recipe.kind === "speech" ? [recipeToMake(recipe), { ...recipe, speed: "slow" }] : [recipe];

/**
 * Makes the file in this process if it is missing; `MakerPool` uses other processes. Checks both speeds of a
 * recording, because an interrupted process may have left only one.
 */
export async function findOrMakeFile(recipe: MediaRecipe): Promise<string> {
  const isThere = madeTogether(recipe).every((one) => existsSync(cachePath(one)));
  if (!isThere) for (const [made, bytes] of await makeFiles(recipe)) storeFile(made, bytes);
  return cachePath(recipe);
}
