import { beforeEach, expect, test, vi } from "vitest";
import { downloadedLessonsCache } from "./downloaded-lessons-cache.ts";
import { FakeCache } from "./fake-cache.ts";

const versions = {
  old: ["el perro", "la casa", "el gato", "la mesa", "el sol", "la luna"],
  new: ["el perro", "el árbol", "la casa", "el gato", "la mesa", "el sol", "la luna"],
};
const folder = "/block/10/";
const soundOf = (word: string, at: number) =>
  `${folder}sounds/sound${at + 1}.mp3?${Buffer.from(word).toString("hex").slice(-6)}`;

let cache: FakeCache;
let version: keyof typeof versions;
/** Files that fail: the end of each address, and the HTTP status it gets. */
let failures: Record<string, number>;
let asked: string[];

beforeEach(() => {
  cache = new FakeCache();
  version = "old";
  failures = {};
  asked = [];
  vi.stubGlobal("location", { href: "http://x/" });
  vi.stubGlobal("caches", { open: async () => cache });
  vi.stubGlobal("COURSE_VERSION", "old");
  vi.stubGlobal("fetch", async (address: string) => {
    asked.push(address);
    const status = Object.entries(failures).find(([end]) => address.endsWith(end))?.[1];
    if (status) return new Response("", { status });
    const words = versions[version];
    const sounds = words.map(soundOf);
    if (address.endsWith("content.json")) return Response.json(words.map((word, at) => [word, sounds[at]]));
    if (address.endsWith("media.json")) {
      const pictures = [[`${folder}images/background.png`, "b"]];
      return Response.json(
        Object.fromEntries([...pictures, ...sounds.map((sound) => [sound, sound.slice(-6)])]),
      );
    }
    return new Response(words.find((word, at) => address.endsWith(soundOf(word, at))) ?? "picture");
  });
});

const add = () =>
  downloadedLessonsCache.add(
    "block10",
    () => {},
    () => true,
  );

/** Returns each word of the cached lesson with the content of its recording. */
async function wordsAndSounds() {
  const content: [string, string][] = await (await cache.match("/Spanish/block/10/content.json"))!.json();
  return Promise.all(
    content.map(async ([word, sound]) => [word, await (await cache.match(`/Spanish${sound}`))?.text()]),
  );
}
const together = (words: readonly string[]) => words.map((word) => [word, word]);

test("an interrupted update leaves the old lesson complete; the next one downloads only new files", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  await add();
  expect(await downloadedLessonsCache.lessons()).toEqual(new Set(["block10"]));
  version = "new";
  vi.stubGlobal("COURSE_VERSION", "new");
  for (const end of [soundOf("la luna", 6), "background.png", "content.json"]) {
    failures = { [end]: 502 };
    const renewed = expect(add()).rejects.toThrow("can't be downloaded");
    await vi.runAllTimersAsync();
    await renewed;
    expect(await wordsAndSounds(), end).toEqual(together(versions.old));
    await downloadedLessonsCache.deleteUnneededFiles();
    expect(await wordsAndSounds(), end).toEqual(together(versions.old));
  }
  vi.useRealTimers();
  failures = {};
  expect(await downloadedLessonsCache.outdated()).toEqual(["block10"]);
  await add();
  expect(await wordsAndSounds()).toEqual(together(versions.new));
  expect(await downloadedLessonsCache.outdated()).toEqual([]);
  asked = [];
  await add();
  expect(asked.filter((address) => address.includes(".mp3"))).toEqual([]);
});

test("a lesson is downloaded even if one of its files doesn't exist", async () => {
  failures = { [soundOf("el gato", 2)]: 404 };
  await add();
  expect((await wordsAndSounds()).map(([, said]) => said)).toEqual(
    versions.old.map((word) => (word === "el gato" ? undefined : word)),
  );
});

test("recordings that an earlier version cached under addresses without a hash aren't downloaded again", async () => {
  const older = "/Spanish/block/10/sounds/sound2.mp3";
  const headers = { Mark: `${soundOf("la casa", 1).slice(-6)}0a1b`, "Content-Length": "7" };
  await cache.put(older, new Response("la casa", { headers }));
  await add();
  expect(asked.filter((address) => address.startsWith(older))).toEqual([]);
  await downloadedLessonsCache.deleteUnneededFiles();
  expect(await cache.match(older)).toBeUndefined();
  expect(await wordsAndSounds()).toEqual(together(versions.old));
});
