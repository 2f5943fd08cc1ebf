/*
 * Tests the media cache with real files in a temporary folder: which recipes share a path, when
 * files are made again, and how damage is noticed. The tests share that folder and the recipes
 * below, so a file that one test stores or overwrites is still there for the next.
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import type { MediaRecipe, PictureRecipe, SpeechRecipe } from "./media-recipe.ts";

const folder = mkdtempSync(join(tmpdir(), "media-"));
vi.stubEnv("DATA_DIR", folder);
/**
 * Imported only after DATA_DIR is set, because cache.ts computes its folder while it loads. Static
 * imports would run before the stub and use the real media folder.
 */
const { cachePath, storeFile } = await import("./cache.ts");
const { findOrMakeFile } = await import("./file-maker.ts");
const { isIntact } = await import("./file-integrity.ts");
afterAll(() => rmSync(folder, { recursive: true }));

const hello: SpeechRecipe = {
  kind: "speech",
  language: "es",
  text: "Buenos días.",
  voice: "man",
  speed: "fast",
};

test("a file is made once and then found in the cache; a recording is made at both speeds", async () => {
  const path = await findOrMakeFile(hello);
  const slow = cachePath({ ...hello, speed: "slow" });
  expect(readFileSync(slow).length).toBeGreaterThan(1.3 * readFileSync(path).length);
  // Delete the slow recording, as if the process that makes both had been interrupted.
  rmSync(slow);
  // The fast recording is still there, so this passes only if the other speed is checked too.
  await findOrMakeFile(hello);
  expect(existsSync(slow)).toBe(true);

  // Overwrites the recording with a marker. If the next call made the file again, the marker would
  // be gone. The copied recipe shows that content counts, not the object.
  storeFile(hello, Buffer.from("kept"));
  expect(await findOrMakeFile({ ...hello })).toBe(path);
  expect(readFileSync(path, "utf8")).toBe("kept");
});

const drawn: PictureRecipe = { kind: "picture", line: "diego:cook | kitchen", use: "lesson" };

test("recipes share a file if they sound or look the same", () => {
  const [spoken, picture] = [cachePath(hello), cachePath(drawn)];
  // "man" speaks with the voice of "luis", and quotation marks and extra blanks aren't heard.
  expect(cachePath({ ...hello, text: "«Buenos  días.»", voice: "luis" })).toBe(spoken);
  const others: MediaRecipe[] = [
    { ...hello, text: "¿Buenos días?" },
    { ...hello, voice: "woman" },
    { ...hello, speed: "slow" },
    { ...hello, language: "en" },
    { ...drawn, line: "diego:cook | kitchen night" },
    { ...drawn, use: "thumbnail" },
  ];
  // Each path must be unique: 2 + 6 recipes give a set of 8.
  expect(new Set([spoken, picture, ...others.map(cachePath)]).size).toBe(2 + others.length);
});

test("a file that can't be made leaves nothing in the cache", async () => {
  const recipes: [MediaRecipe, error: string][] = [
    [{ ...hello, text: "..." }, "Nothing to speak"],
    [{ ...drawn, line: "diego:fly-to-the-moon" }, "fly-to-the-moon"],
  ];
  for (const [recipe, error] of recipes) {
    await expect(findOrMakeFile(recipe)).rejects.toThrow(error);
    // A path exists even for a line that can't be drawn, because the key then uses the line's
    // text.
    expect(existsSync(cachePath(recipe))).toBe(false);
  }
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" });
  expect(files.filter((name) => name.endsWith(".part"))).toEqual([]);
});

// The recording has its own text, because the file of `hello` holds only "kept" since the first
// test and would never count as intact.
test.each<[string, MediaRecipe]>([
  ["recording", { ...hello, text: "Buenas noches." }],
  ["effect", { kind: "effect", name: "blank" }],
  ["picture", drawn],
  ["cut-out picture", { ...drawn, use: "speaker1" }],
])("%s: a file that is empty, cut off or filled with zeros counts as damaged", async (_, recipe) => {
  const path = await findOrMakeFile(recipe);
  expect(isIntact(path)).toBe(true);
  const file = readFileSync(path);
  const half = file.subarray(0, file.length / 2);
  // In order: empty, cut off, only zeros, and the first half filled up with zeros to the full
  // length. The last one has the right size, so a check of the length alone would miss it.
  for (const damaged of [
    Buffer.alloc(0),
    half,
    Buffer.alloc(file.length),
    Buffer.concat([half], file.length),
  ]) {
    writeFileSync(path, damaged);
    expect(isIntact(path)).toBe(false);
  }
  rmSync(path);
  expect(isIntact(path)).toBe(false);
});
