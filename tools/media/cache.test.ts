import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test, vi } from "vitest";
import type { PictureWish, SpeechWish, Wish } from "./wish.ts";

const folder = mkdtempSync(join(tmpdir(), "media-"));
vi.stubEnv("DATA_DIR", folder);
const { cachePath, storeFile } = await import("./cache.ts");
const { mediaFile } = await import("./media-file.ts");
const { isComplete } = await import("./file-integrity.ts");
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
  // An interrupted maker may leave only one of them.
  rmSync(slow);
  await mediaFile(hello);
  expect(existsSync(slow)).toBe(true);

  storeFile(hello, Buffer.from("kept"));
  expect(await mediaFile({ ...hello })).toBe(path);
  expect(readFileSync(path, "utf8")).toBe("kept");
});

const drawn: PictureWish = { kind: "picture", line: "diego:cook | kitchen", use: "lesson" };

test("files are named by what is heard and seen", () => {
  const [spoken, picture] = [cachePath(hello), cachePath(drawn)];
  // Luis is also the voice of the man who reads the lessons.
  expect(cachePath({ ...hello, text: "«Buenos  días.»", voice: "luis" })).toBe(spoken);
  const others: Wish[] = [
    { ...hello, text: "¿Buenos días?" },
    { ...hello, voice: "woman" },
    { ...hello, speed: "slow" },
    { ...hello, language: "en" },
    { ...drawn, line: "diego:cook | kitchen night" },
    { ...drawn, use: "thumbnail" },
  ];
  expect(new Set([spoken, picture, ...others.map(cachePath)]).size).toBe(2 + others.length);
});

test("a maker that fails leaves nothing behind", async () => {
  const wishes: [Wish, fault: string][] = [
    [{ ...hello, text: "..." }, "Nothing to speak"],
    [{ ...drawn, line: "diego:fly-to-the-moon" }, "fly-to-the-moon"],
  ];
  for (const [wish, fault] of wishes) {
    await expect(mediaFile(wish)).rejects.toThrow(fault);
    expect(existsSync(cachePath(wish))).toBe(false);
  }
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" });
  expect(files.filter((name) => name.endsWith(".part"))).toEqual([]);
});

test.each<[string, Wish]>([
  ["recording", { ...hello, text: "Buenas noches." }],
  ["effect", { kind: "effect", name: "blank" }],
  ["picture", drawn],
  ["cut-out picture", { ...drawn, use: "speaker1" }],
])("%s: a file that is empty, cut or blank from some place on is not whole", async (_, wish) => {
  const path = await mediaFile(wish);
  expect(isComplete(path)).toBe(true);
  const file = readFileSync(path);
  const half = file.subarray(0, file.length / 2);
  for (const damaged of [
    Buffer.alloc(0),
    half,
    Buffer.alloc(file.length),
    Buffer.concat([half], file.length),
  ]) {
    writeFileSync(path, damaged);
    expect(isComplete(path)).toBe(false);
  }
  rmSync(path);
  expect(isComplete(path)).toBe(false);
});
