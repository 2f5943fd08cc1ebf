import type { MediaHashes } from "../../course/lesson-content.ts";
import type { LessonKey } from "../../course/map/menu-rows.ts";
import { courseFilesAddress, downloadedLessonsCacheName } from "../config.ts";
import { connectionTimeoutMs } from "./connection-timeout.ts";
import { loadFileOrMissing } from "./file-loader.ts";

/** Inserted by the build. Changes whenever a lesson, picture or recording may have changed. */
declare const COURSE_VERSION: string;

export interface DownloadedLessonsCache {
  lessons(): Promise<Set<LessonKey>>;
  totalBytes(): Promise<number>;
  outdated(): Promise<LessonKey[]>;
  /** `onProgress` gets the finished share, from 0 to 1. The download stops when `isWanted` returns false. */
  add(lesson: LessonKey, onProgress: (part: number) => void, isWanted: () => boolean): Promise<void>;
  remove(lessons: Iterable<LessonKey>): Promise<void>;
  withLock<Result>(work: () => Promise<Result>): Promise<Result>;
  deleteUnneededFiles(): Promise<void>;
}

/**
 * Sizes in bytes of a lesson's files, by address. Lessons share files, so a file is deleted only when no lesson lists
 * it any more.
 */
type FileSizes = Record<string, number>;

const hashHeader = "Mark";
const parallelDownloads = 4;
const attempts = 3;
const retryDelayMs = 1500;

const folderOf = (lesson: LessonKey) => `${courseFilesAddress}${lesson.replace(/\d+/, "/$&/")}`;
/** Returns the address of the file that is stored last and deleted first. If it is cached, the whole lesson is. */
const markerOf = (lesson: LessonKey) => `${folderOf(lesson)}images/background.png`;
const sizesFileOf = (lesson: LessonKey) => `${folderOf(lesson)}files.json`;

export const downloadedLessonsCache: DownloadedLessonsCache = {
  async lessons() {
    const cache = await caches.open(downloadedLessonsCacheName);
    const keys = (await cache.keys()).map(({ url }) => /([a-z]+)\/(\d+)\/images\/background\.png$/.exec(url));
    return new Set(keys.flatMap((found) => (found ? [`${found[1]}${found[2]}` as LessonKey] : [])));
  },

  async totalBytes() {
    const sizes = Object.values(await sizesOfNeededFiles());
    return sizes.reduce((sum, size) => sum + size, 0);
  },

  async outdated() {
    const cache = await caches.open(downloadedLessonsCacheName);
    const lessons = [...(await this.lessons())];
    const versions = await Promise.all(
      lessons.map(async (lesson) => (await cache.match(sizesFileOf(lesson)))?.headers.get(hashHeader)),
    );
    return lessons.filter((_, index) => versions[index] !== COURSE_VERSION);
  },

  /**
   * Downloads a lesson, or only its changed files. Replaces `content.json` last, so that the old lesson still works if
   * an update is interrupted.
   */
  async add(lesson, onProgress, isWanted) {
    const cache = await caches.open(downloadedLessonsCacheName);
    const contentAddress = `${folderOf(lesson)}content.json`;
    const content = await downloadRequired(contentAddress);
    const media: MediaHashes = JSON.parse(
      await (await downloadRequired(`${folderOf(lesson)}media.json`)).text(),
    );
    const marker = markerOf(lesson);
    const files = Object.entries(media)
      .map(([address, hash]) => ({ address: courseFilesAddress + address.slice(1), hash }))
      .filter(({ address }) => address !== marker);
    const sizes: FileSizes = {};
    const waiting = [...files];
    const work = async () => {
      for (let file = waiting.shift(); file; file = waiting.shift()) {
        if (!isWanted()) throw new Error(`${lesson} is not wanted any more`);
        sizes[file.address] = await cacheFile(cache, file.address, file.hash);
        onProgress(1 - waiting.length / files.length);
      }
    };
    await Promise.all(Array.from({ length: parallelDownloads }, work));
    const background = (await download(marker)) ?? new Blob();
    Object.assign(sizes, { [contentAddress]: content.size, [marker]: background.size });
    const sizesFile = new Blob([JSON.stringify(sizes)], { type: "application/json" });
    await put(cache, contentAddress, content);
    await put(cache, sizesFileOf(lesson), sizesFile, COURSE_VERSION);
    await put(cache, marker, background);
  },

  async remove(lessons) {
    const cache = await caches.open(downloadedLessonsCacheName);
    for (const lesson of lessons) {
      await cache.delete(markerOf(lesson));
      await cache.delete(sizesFileOf(lesson));
    }
    await this.deleteUnneededFiles();
  },

  withLock: (work) => navigator.locks.request(downloadedLessonsCacheName, work),

  async deleteUnneededFiles() {
    const cache = await caches.open(downloadedLessonsCacheName);
    const needed = new Set(
      Object.keys(await sizesOfNeededFiles()).map((address) => new URL(address, location.href).href),
    );
    for (const lesson of await this.lessons()) needed.add(new URL(sizesFileOf(lesson), location.href).href);
    for (const request of await cache.keys()) if (!needed.has(request.url)) await cache.delete(request);
  },
};

async function sizesOfNeededFiles(): Promise<FileSizes> {
  const cache = await caches.open(downloadedLessonsCacheName);
  const lessons = [...(await downloadedLessonsCache.lessons())];
  const sizesOfLessons = await Promise.all(
    lessons.map(async (lesson) => (await cache.match(sizesFileOf(lesson)))?.json()),
  );
  return Object.assign({}, ...sizesOfLessons);
}

/** Returns the file's size. Downloads the file only if the cache doesn't have the same content already. */
async function cacheFile(cache: Cache, address: string, hash: string): Promise<number> {
  // Also looks for the address without its hash, under which earlier versions cached pictures and recordings.
  for (const possibleAddress of new Set([address, address.split("?")[0]!])) {
    const cached = await cache.match(possibleAddress);
    if (!cached?.headers.get(hashHeader)?.startsWith(hash)) continue;
    if (possibleAddress !== address) await put(cache, address, await cached.blob(), hash);
    return Number(cached.headers.get("Content-Length"));
  }
  const file = await download(address);
  if (file) await put(cache, address, file, hash);
  return file?.size ?? 0;
}

function put(cache: Cache, address: string, file: Blob, hash = ""): Promise<void> {
  const headers = { "Content-Type": file.type, "Content-Length": String(file.size), [hashHeader]: hash };
  return cache.put(address, new Response(file, { headers }));
}

async function downloadRequired(address: string): Promise<Blob> {
  const file = await download(address);
  if (!file) throw new Error(`${address} is missing`);
  return file;
}

/** Returns null if the server has no such file. Skips the browser's own cache, which may be outdated. */
async function download(address: string): Promise<Blob | null> {
  for (let attempt = 1; attempt <= attempts; attempt++) {
    const file = await loadFileOrMissing(address, { cache: "no-cache", timeoutMs: connectionTimeoutMs });
    if (file) return file === "missing" ? null : file;
    if (attempt < attempts) await new Promise((done) => setTimeout(done, retryDelayMs));
  }
  throw new Error(`${address} can't be downloaded`);
}
