import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import type { SpeechWish } from "./wish.ts";

const folder = mkdtempSync(join(tmpdir(), "media-"));
vi.stubEnv("DATA_DIR", folder);
const { cachePath, keptFile } = await import("./cache.ts");
const { make } = await import("./maker.ts");
afterAll(() => rmSync(folder, { recursive: true }));

const hello: SpeechWish = {
  kind: "speech",
  language: "es",
  text: "Buenos días.",
  voice: "man",
  speed: "fast",
};

test("a wish is made once and kept; the same wish gives the same bytes whatever was spoken before", async () => {
  const first = await make(hello);
  await make({ ...hello, text: "¿Dónde está la estación de trenes?", speed: "slow" });
  expect((await make(hello)).equals(first)).toBe(true);

  const path = await keptFile(hello, make);
  expect(readFileSync(path).equals(first)).toBe(true);
  const reordered: SpeechWish = {
    speed: "fast",
    voice: "man",
    text: "Buenos días.",
    language: "es",
    kind: "speech",
  };
  const again = keptFile(reordered, () => Promise.reject(new Error("made twice")));
  expect(await again).toBe(path);
  expect(cachePath({ ...hello, voice: "woman" })).not.toBe(path);
});

test("a maker that fails leaves nothing behind", async () => {
  const wish: SpeechWish = { ...hello, text: "..." };
  await expect(keptFile(wish, make)).rejects.toThrow("Nothing to speak");
  expect(existsSync(cachePath(wish))).toBe(false);
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" });
  expect(files.filter((name) => name.endsWith(".part"))).toEqual([]);
});
