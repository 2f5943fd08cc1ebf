import { beforeEach, describe, expect, test, vi } from "vitest";
import { fakePlatform } from "../platform/fake-platform.ts";
import type {
  DownloadableKey,
  DownloadedLessonsCache,
} from "../platform/offline/downloaded-lessons-cache.ts";
import { Downloads } from "./downloads.ts";

const downloaded = new Set<DownloadableKey>();
let broken: DownloadableKey | null;
const cache: DownloadedLessonsCache = {
  lessons: async () => new Set(downloaded),
  totalBytes: async () => downloaded.size,
  async add(lesson, tell, isWanted) {
    tell(0.5);
    await Promise.resolve();
    if (!isWanted() || lesson === broken) throw new Error(lesson);
    downloaded.add(lesson);
  },
  async remove(lessons) {
    for (const lesson of lessons) downloaded.delete(lesson);
  },
  withLock: (work) => work(),
  deleteUnneededFiles: async () => {},
};

const category: DownloadableKey[] = ["block4", "block5", "block6", "block7"];
const failed = vi.fn();
let platform: ReturnType<typeof fakePlatform>;
let downloads: Downloads;

beforeEach(() => {
  downloaded.clear();
  broken = null;
  failed.mockClear();
  platform = fakePlatform();
  downloads = new Downloads(platform, cache, failed);
});

test("lessons are downloaded and removed together with their exercise page", async () => {
  await downloads.tap("tile", category);
  expect([...downloaded]).toEqual([...category, "block8", "block0"]);
  expect(downloads.lessons.value).toEqual(category);
  expect(downloads.buttonState("tile", category)).toBe("downloaded");
  await downloads.tap("block5", ["block5"]);
  expect([...downloaded]).toEqual(["block4", "block6", "block7", "block0"]);
  await downloads.remove(downloads.lessons.value);
  expect([...downloaded]).toEqual([]);
});

test("only one download runs at a time, and a second tap stops it", async () => {
  const running = downloads.tap("tile", category);
  const states = [downloads.buttonState("tile", category), downloads.buttonState("block2", ["block2"])];
  expect(states).toEqual(["downloading", "downloadDisabled"]);
  await downloads.tap("block2", ["block2"]);
  await downloads.tap("tile", category);
  await running;
  expect(downloaded.size).toBeLessThan(category.length);
  expect(failed).not.toHaveBeenCalled();
  expect(downloads.buttonState("tile", category)).toBe("");
});

test("a failed download is reported, keeps its complete lessons, and can be tried again", async () => {
  broken = "block6";
  await downloads.tap("tile", category);
  expect(downloads.buttonState("tile", category)).toBe("downloadError");
  expect([[...downloaded], failed.mock.calls]).toEqual([["block4", "block5"], [[false]]]);
  broken = null;
  await downloads.tap("tile", category);
  expect(downloads.buttonState("tile", category)).toBe("downloaded");
});

test("an unfinished download continues when the learner returns to the home screen", async () => {
  const lessons: DownloadableKey[] = [...category, "pronun"];
  void downloads.tap("tile", lessons);
  downloaded.add("block4");
  const later = new Downloads(platform, cache, failed);
  await later.open();
  expect(later.buttonState("tile", lessons)).toBe("downloaded");
  downloaded.clear();
  await later.open();
  expect(downloaded.size).toBe(0);
});

test("an unfinished download continues when offline mode ends", async () => {
  void downloads.tap("tile", category);
  const later = new Downloads(platform, cache, failed);
  later.isOffline.value = true;
  await later.open();
  expect(later.buttonState("tile", category)).toBe("downloadOffline");
  await later.goOnline();
  expect(later.buttonState("tile", category)).toBe("downloaded");
});

test("an unfinished download continues when the network returns", async () => {
  void downloads.tap("tile", category);
  const later = new Downloads(platform, cache, failed);
  platform.device.online = false;
  await later.open();
  expect(later.buttonState("tile", category)).toBe("");
  platform.device.online = true;
  platform.appEvents.raise("online");
  await vi.waitFor(() => expect(later.buttonState("tile", category)).toBe("downloaded"));
});

describe("with two windows", () => {
  let other: Downloads;

  beforeEach(() => {
    let last: Promise<unknown> = Promise.resolve();
    const lockedCache: DownloadedLessonsCache = {
      ...cache,
      withLock: (work) => {
        const result = last.then(work, work);
        last = result.catch(() => {});
        return result;
      },
    };
    downloads = new Downloads(platform, lockedCache, failed);
    other = new Downloads(platform, lockedCache, failed);
  });

  test("a download that is stopped in one doesn't go on in the other", async () => {
    const running = downloads.tap("tile", category);
    const opened = other.open();
    await downloads.tap("tile", category);
    await Promise.all([running, opened]);
    expect(downloaded.size).toBeLessThan(category.length);
    expect(failed).not.toHaveBeenCalled();
  });

  test.each([
    ["the same", () => downloads],
    ["the other", () => other],
  ])("a removal in %s window doesn't wait for the whole download", async (_, window) => {
    downloaded.add("vocab2");
    const running = downloads.tap("tile", category);
    await window().remove(["vocab2"]);
    expect([downloaded.has("vocab2"), downloaded.has("block7")]).toEqual([false, false]);
    await running;
    expect(downloads.buttonState("tile", category)).toBe("downloaded");
  });

  test("a removal in one leaves the practice for lessons that the other has downloaded", async () => {
    await other.tap("vocab2", ["vocab2"]);
    await downloads.tap("vocab3", ["vocab3"]);
    await other.remove(["vocab2"]);
    expect([...downloaded]).toEqual(["vocab0", "vocab3"]);
  });
});
