import { beforeEach, describe, expect, test, vi } from "vitest";
import {
  downloadedLessonsCache,
  findDownloadedFile,
  startDownload,
  updateLessons,
} from "./downloaded-lessons-cache.ts";
import { FakeCaches } from "./fake-cache.ts";

const versions = {
  old: ["el perro", "la casa", "el gato", "la mesa", "el sol", "la luna"],
  new: ["el perro", "el árbol", "la casa", "el gato", "la mesa", "el sol", "la luna"],
};
const folder = "/block/10/";
const soundOf = (word: string, at: number) =>
  `${folder}sounds/sound${at + 1}.mp3?${Buffer.from(word).toString("hex").slice(-6)}`;

let stores: FakeCaches;
let version: keyof typeof versions;
/** Files that fail: the end of each address, and the HTTP status it gets. */
let failures: Record<string, number>;
let asked: string[];

beforeEach(() => {
  stores = new FakeCaches();
  version = "old";
  failures = {};
  asked = [];
  vi.stubGlobal("location", { href: "http://x/" });
  vi.stubGlobal("caches", stores);
  vi.stubGlobal("navigator", { locks: { request: (_: string, work: () => Promise<unknown>) => work() } });
  vi.stubGlobal("COURSE_VERSION", "old");
  vi.stubGlobal("fetch", async (address: string) => {
    asked.push(address);
    const status = Object.entries(failures).find(([end]) => address.endsWith(end))?.[1];
    if (status) return new Response("<html>", { status, headers: { "Content-Type": "text/html" } });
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
  const content: [string, string][] = await (await findDownloadedFile(`${folder}content.json`))!.json();
  return Promise.all(
    content.map(async ([word, sound]) => [word, await (await findDownloadedFile(sound))?.text()]),
  );
}
const together = (words: readonly string[]) => words.map((word) => [word, word]);

/** Makes the server and the app those of the next version. */
function update(): void {
  version = "new";
  vi.stubGlobal("COURSE_VERSION", "new");
}

/** `updateLessons` waits before it repeats failed requests. */
async function withoutWaiting<Result>(work: Promise<Result>): Promise<Result> {
  const settled = work.finally(() => vi.useRealTimers());
  await Promise.all([settled, vi.runAllTimersAsync()]);
  return settled;
}

describe("an interrupted update leaves the old lesson complete; the next one downloads only new files", () => {
  test.each([
    ["content.json", 502],
    ["media.json", 502],
    [soundOf("la luna", 6), 502],
    ["background.png", 502],
    // A network may reply with its login page to all requests.
    ["content.json", 200],
    [soundOf("la luna", 6), 200],
  ])("%s", async (end, status) => {
    await add();
    expect(await downloadedLessonsCache.lessons()).toEqual(new Set(["block10"]));
    update();
    failures = { [end]: status };
    vi.useFakeTimers({ toFake: ["setTimeout"] });
    expect(await withoutWaiting(updateLessons(() => true))).toBe("unfinished");
    expect(await wordsAndSounds()).toEqual(together(versions.old));
    await downloadedLessonsCache.deleteUnneededFiles();
    expect(await wordsAndSounds()).toEqual(together(versions.old));

    failures = {};
    expect(await updateLessons(() => true)).toBe("all updated");
    await downloadedLessonsCache.deleteUnneededFiles();
    expect(await wordsAndSounds()).toEqual(together(versions.new));
    asked = [];
    await add();
    expect(asked.filter((address) => address.includes(".mp3"))).toEqual([]);
  });
});

test("a lesson counts as downloaded only once all its files are there", async () => {
  failures = { [soundOf("la luna", 5)]: 502 };
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  await expect(withoutWaiting(add())).rejects.toThrow();
  expect(await downloadedLessonsCache.lessons()).toEqual(new Set());
  failures = {};
  await add();
  expect(await downloadedLessonsCache.lessons()).toEqual(new Set(["block10"]));
});

test("wherever a device gets full during an update, the lesson stays complete", async () => {
  const newRecordings = 6;
  const cachedFiles = async () =>
    Promise.all((await stores.keys()).map(async (name) => (await stores.open(name)).keys()));
  await add();
  const before = await cachedFiles();
  update();
  for (let room = 0; ; room++) {
    stores.room = room;
    const result = await updateLessons(() => true);
    const found = await wordsAndSounds();
    expect(found, `room for ${room} files`).toEqual(together(found.map(([word]) => word!)));
    if (result === "all updated") break;
    // If the new recordings don't fit, those that did must not take the learner's last room.
    if (room < newRecordings) expect(await cachedFiles()).toEqual(before);
  }
  expect(await wordsAndSounds()).toEqual(together(versions.new));
});

test("on a full device, an update tries one lesson, not all", async () => {
  for (const lesson of ["block10", "block11"] as const) await startDownload(lesson);
  stores.room = 0;
  asked = [];
  expect(await updateLessons(() => true)).toBe("unfinished");
  expect(asked.filter((address) => address.endsWith("content.json"))).toEqual(["/block/11/content.json"]);
});

test("a lesson is downloaded even if one of its files doesn't exist", async () => {
  failures = { [soundOf("el gato", 2)]: 404 };
  await add();
  expect((await wordsAndSounds()).map(([, said]) => said)).toEqual(
    versions.old.map((word) => (word === "el gato" ? undefined : word)),
  );
});

test("a lesson that the course no longer has stays, and no longer counts as unfinished", async () => {
  await add();
  update();
  failures = { "content.json": 404 };
  await updateLessons(() => true);
  expect(await updateLessons(() => true)).toBe("nothing to do");
  expect(await wordsAndSounds()).toEqual(together(versions.old));
});

test("lessons of another kind of build, which have other addresses, don't count and are deleted", async () => {
  const lessons = await stores.open("SpanishLessonCache");
  const sizes = JSON.stringify({ "/Spanish/block/2/images/background.png": 7 });
  await lessons.put("/Spanish/block/2/files.json", new Response(sizes));
  await lessons.put("/Spanish/block/2/images/background.png", new Response("picture"));
  await add();
  expect(await downloadedLessonsCache.lessons()).toEqual(new Set(["block10"]));
  await downloadedLessonsCache.deleteUnneededFiles();
  expect((await lessons.keys()).filter(({ url }) => url.includes("Spanish"))).toEqual([]);
  expect(await wordsAndSounds()).toEqual(together(versions.old));
});

test("a lesson that the learner removes during an update isn't downloaded again", async () => {
  await add();
  update();
  asked = [];
  const request = async (_: string, work: () => Promise<unknown>) => {
    await downloadedLessonsCache.remove(["block10"]);
    return work();
  };
  vi.stubGlobal("navigator", { locks: { request } });
  await updateLessons(() => true);
  expect(asked).toEqual([]);
});
