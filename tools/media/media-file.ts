import { existsSync } from "node:fs";
import { basename } from "node:path";
import { cachePath, storeFile } from "./cache.ts";
import { makeFiles } from "./file-maker.ts";
import type { MediaRecipe } from "./media-recipe.ts";

/** The recipe to make for a file. For a slow recording it is the fast one, because both are made together. */
export const recipeToMake = (recipe: MediaRecipe): MediaRecipe =>
  recipe.kind === "speech" && recipe.speed === "slow" ? { ...recipe, speed: "fast" } : recipe;

/**
 * Identifies the content of a file, so that devices never use an older cached file from the same address. Both speeds
 * of a recording have the same mark: records list them side by side, and compress better.
 */
export const contentHash = (recipe: MediaRecipe): string =>
  basename(cachePath(recipeToMake(recipe))).slice(0, 6);

const madeTogether = (recipe: MediaRecipe): MediaRecipe[] =>
  recipe.kind === "speech" ? [recipeToMake(recipe), { ...recipe, speed: "slow" }] : [recipe];

/**
 * Returns the path of the recipe's file. Makes the file in this process if it is missing; `MakerPool` uses other
 * processes. Both speeds of a recording are checked, because an interrupted maker may have left only one of them.
 */
export async function mediaFile(recipe: MediaRecipe): Promise<string> {
  const isThere = madeTogether(recipe).every((one) => existsSync(cachePath(one)));
  if (!isThere) for (const [made, bytes] of await makeFiles(recipe)) storeFile(made, bytes);
  return cachePath(recipe);
}
