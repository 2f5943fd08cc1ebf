/*
 * Runs the media maker on a temporary folder and checks which files the cache holds afterwards.
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import type { SpeechWish } from "./wish.ts";

const folder = mkdtempSync(join(tmpdir(), "media-"));
// cache.ts reads DATA_DIR once, while it loads. The variable must be set before these dynamic
// imports, or the tests would write into the real media folder.
vi.stubEnv("DATA_DIR", folder);
const { cachePath, keep } = await import("./cache.ts");
const { mediaFile } = await import("./media-file.ts");
afterAll(() => rmSync(folder, { recursive: true }));

const hello: SpeechWish = {
  kind: "speech",
  language: "es",
  text: "Buenos días.",
  voice: "man",
  speed: "fast",
};

test("a wish is made once and kept, a recording at both speeds", async () => {
  const path = await mediaFile(hello);
  const slow = cachePath({ ...hello, speed: "slow" });
  expect(readFileSync(slow).length).toBeGreaterThan(1.3 * readFileSync(path).length);
  // Who interrupts a maker may leave one of them.
  rmSync(slow);
  // The fast file still exists, yet the missing slow one has to be made again.
  await mediaFile(hello);
  expect(existsSync(slow)).toBe(true);

  // Replaces the recording with marker bytes, so reading them back later proves that nothing was
  // made anew.
  keep(hello, Buffer.from("kept"));
  // cachePath sorts the fields, so their order must not change the path.
  const reordered: SpeechWish = {
    speed: "fast",
    voice: "man",
    text: "Buenos días.",
    language: "es",
    kind: "speech",
  };
  expect(await mediaFile(reordered)).toBe(path);
  expect(readFileSync(path, "utf8")).toBe("kept");
  expect(cachePath({ ...hello, voice: "woman" })).not.toBe(path);
});

test("a maker that fails leaves nothing behind", async () => {
  const wish: SpeechWish = { ...hello, text: "..." };
  await expect(mediaFile(wish)).rejects.toThrow("Nothing to speak");
  expect(existsSync(cachePath(wish))).toBe(false);
  // Unfinished files end in .part and may lie in subfolders, hence the recursive search.
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" });
  expect(files.filter((name) => name.endsWith(".part"))).toEqual([]);
});
