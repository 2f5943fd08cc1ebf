// Keeps whole lessons on the device: their texts, pictures and recordings. In the web app, the home screen downloads the
// lessons that learners choose. In other builds, the service worker downloads those that they start, and the next one.

import type { MediaHashes } from "../../../course/lesson-content.ts";
import type { LessonKey } from "../../../course/map/lesson-keys-and-rows.ts";
import { buildFeatures, courseFilesAddress, downloadedLessonsCacheName } from "../../config.ts";
import { connectionTimeoutMs } from "../connection-timeout.ts";
import { mediaAddress } from "../file-loader.ts";
import { download, inParallel } from "./download.ts";

/**
 * The version of the course, which the build inserts here. It changes whenever a lesson, picture or recording may
 * have changed.
 */
declare const COURSE_VERSION: string;

/** The pronunciation trainer has recordings like a lesson, but no text. */
export type DownloadableKey = LessonKey | "pronun";

export interface DownloadedLessonsCache {
  lessons(): Promise<Set<DownloadableKey>>;
  totalBytes(): Promise<number>;
  /** `onProgress` gets the finished share, from 0 to 1. The download stops when `isWanted` returns false. */
  add(lesson: DownloadableKey, onProgress: (part: number) => void, isWanted: () => boolean): Promise<void>;
  remove(lessons: Iterable<DownloadableKey>): Promise<void>;
  withLock<Result>(work: () => Promise<Result>): Promise<Result>;
  deleteUnneededFiles(): Promise<void>;
}

/**
 * Sizes in bytes of a lesson's files, by address. Lessons share files, so a file is deleted only when no lesson lists
 * it any more.
 */
type FileSizes = Record<string, number>;

const hashHeader = "Mark";
/** In place of the course version, while some of a lesson's files are missing. */
const incomplete = "incomplete";
const parallelDownloads = 4;

/** The web app may get lessons from another server, so it keeps them under the addresses that they have there. */
const root = buildFeatures.canDownloadLessons ? courseFilesAddress : "/";
const addressInCache = (path: string) => root + path.slice(1);
const folderOf = (lesson: DownloadableKey) => `${root}${lesson.replace(/\d+/, "/$&")}/`;
const contentAddressOf = (lesson: DownloadableKey) => `${folderOf(lesson)}content.json`;
/** Returns the address of the file that is stored last and deleted first. If it is cached, the whole lesson is. */
const markerOf = (lesson: DownloadableKey) => `${folderOf(lesson)}images/background.png`;
const sizesFileOf = (lesson: DownloadableKey) => `${folderOf(lesson)}files.json`;

/**
 * Returns the part of an address after the root. It is empty for lessons that another kind of build has downloaded,
 * because this one can't open them.
 */
function pathInRoot(url: string): string {
  const { href } = new URL(root, location.href);
  return url.startsWith(href) ? url.slice(href.length) : "";
}
const isSizesFile = (url: string) => /^[a-z]+\/(?:\d+\/)?files\.json$/.test(pathInRoot(url));

const openCache = () => caches.open(downloadedLessonsCacheName);

/**
 * Each module's pictures and recordings have a cache of their own, because browsers can't list a cache with 20,000
 * files. The whole course has more.
 */
function cacheNameOf(address: string): string {
  const [, module] = /\/([a-z]+)\/(?:\d+\/)?\w+\/[^/]+\?[0-9a-f]{6}$/.exec(address) ?? [];
  return module ? `${downloadedLessonsCacheName} ${module}` : downloadedLessonsCacheName;
}

const find = async (address: string) => (await caches.open(cacheNameOf(address))).match(address);

/** `path` is the address that pages request: "/block/12/content.json". */
export const findDownloadedFile = (path: string) => find(addressInCache(path));

export const downloadedLessonsCache: DownloadedLessonsCache = {
  async lessons() {
    const keys = (await (await openCache()).keys()).map(({ url }) =>
      /^([a-z]+)\/(?:(\d+)\/)?images\/background\.png$/.exec(pathInRoot(url)),
    );
    return new Set(
      keys.flatMap((found) => (found ? [`${found[1]}${found[2] ?? ""}` as DownloadableKey] : [])),
    );
  },

  async totalBytes() {
    const sizes = Object.values(await sizesOfNeededFiles());
    return sizes.reduce((sum, size) => sum + size, 0);
  },

  add: downloadLesson,

  async remove(lessons) {
    const cache = await openCache();
    for (const lesson of lessons) {
      await cache.delete(markerOf(lesson));
      await cache.delete(sizesFileOf(lesson));
    }
    await this.deleteUnneededFiles();
  },

  withLock: (work) => navigator.locks.request(downloadedLessonsCacheName, work),

  async deleteUnneededFiles() {
    const needed = new Set(
      Object.keys(await sizesOfNeededFiles()).map((address) => new URL(address, location.href).href),
    );
    for (const name of await caches.keys()) {
      if (!name.startsWith(downloadedLessonsCacheName)) continue;
      const cache = await caches.open(name);
      for (const { url } of await cache.keys())
        if (!needed.has(url) && !isSizesFile(url)) await cache.delete(url);
    }
  },
};

/**
 * Downloads a lesson, or only its changed files. Replaces `content.json` last, so that the old lesson still works if
 * an update is interrupted.
 */
async function downloadLesson(
  lesson: DownloadableKey,
  onProgress: (part: number) => void,
  isWanted: () => boolean,
): Promise<void> {
  const content = lesson === "pronun" ? new Blob() : await downloadRequired(contentAddressOf(lesson));
  const media: MediaHashes = JSON.parse(
    await (await downloadRequired(`${folderOf(lesson)}media.json`)).text(),
  );
  const marker = markerOf(lesson);
  const files = Object.entries(media)
    .map(([path, hash]) => ({ address: addressInCache(path), hash }))
    .filter(({ address }) => address !== marker);
  const sizes: FileSizes = {};
  let finished = 0;
  await inParallel(parallelDownloads, files, async ({ address, hash }) => {
    if (!isWanted()) throw new Error(`${lesson} is not wanted any more`);
    sizes[address] = await cacheFile(address, hash);
    onProgress(++finished / files.length);
  });
  const background = (await downloadFile(marker)) ?? new Blob();
  Object.assign(sizes, { [contentAddressOf(lesson)]: content.size, [marker]: background.size });
  // Lists the files of both versions until the text is replaced. So neither loses files if the device is full.
  const oldSizes: FileSizes = await (await find(sizesFileOf(lesson)))?.json();
  await putSizes(lesson, { ...oldSizes, ...sizes }, incomplete);
  await put(contentAddressOf(lesson), content);
  await putSizes(lesson, sizes, COURSE_VERSION);
  await put(marker, background);
}

/**
 * Caches the text of a lesson, so that the lesson already opens without a connection. `updateLessons` then downloads
 * the rest, or all of it if there is no connection now.
 */
export async function startDownload(lesson: DownloadableKey): Promise<void> {
  if (await find(sizesFileOf(lesson))) return;
  const address = contentAddressOf(lesson);
  const content = lesson === "pronun" ? new Blob() : await downloadFile(address).catch(() => null);
  if (content) await put(address, content);
  await putSizes(lesson, content ? { [address]: content.size } : {}, incomplete);
}

/**
 * Completes the lessons whose download has started, and replaces outdated ones. Tries each only once, and none after the
 * device is full.
 */
export async function updateLessons(
  isWanted: () => boolean,
): Promise<"nothing to do" | "all updated" | "unfinished"> {
  const outdated = await outdatedLessons();
  let isFull = false;
  for (const lesson of outdated) {
    if (isFull || !isWanted()) break;
    // Locks the cache for one lesson only, so that pages can change lessons in between.
    await downloadedLessonsCache.withLock(async () => {
      if (await isOutdated(lesson))
        await downloadLesson(lesson, ignored, isWanted).catch((error) => {
          isFull = error.name === "QuotaExceededError";
          return handleFailure(lesson, error);
        });
    });
  }
  if ((await outdatedLessons()).length > 0) return "unfinished";
  return outdated.length > 0 ? "all updated" : "nothing to do";
}

const ignored = () => {};

async function handleFailure(lesson: DownloadableKey, error: Error): Promise<void> {
  if (error.name === "QuotaExceededError") await downloadedLessonsCache.deleteUnneededFiles();
  // The course no longer has this lesson. It stays as it is, and the others can still be completed.
  if (error.name === "NotFoundError")
    await putSizes(lesson, await (await find(sizesFileOf(lesson)))?.json(), COURSE_VERSION);
}

/** The lesson that was started last comes first. */
async function outdatedLessons(): Promise<DownloadableKey[]> {
  const outdated: DownloadableKey[] = [];
  for (const url of (await sizesFilesIn(await openCache())).reverse()) {
    const [, name, number = ""] = /([a-z]+)\/(?:(\d+)\/)?files\.json$/.exec(url)!;
    const lesson = (name! + number) as DownloadableKey;
    if (await isOutdated(lesson)) outdated.push(lesson);
  }
  return outdated;
}

/** Returns false for a lesson that isn't on the device, because the learner has removed it meanwhile. */
async function isOutdated(lesson: DownloadableKey): Promise<boolean> {
  const sizes = await find(sizesFileOf(lesson));
  return sizes !== undefined && sizes.headers.get(hashHeader) !== COURSE_VERSION;
}

const sizesFilesIn = async (cache: Cache) => (await cache.keys()).map(({ url }) => url).filter(isSizesFile);

async function sizesOfNeededFiles(): Promise<FileSizes> {
  const cache = await openCache();
  const sizesFiles = await sizesFilesIn(cache);
  return Object.assign(
    {},
    ...(await Promise.all(sizesFiles.map(async (url) => (await cache.match(url))?.json()))),
  );
}

const putSizes = (lesson: DownloadableKey, sizes: FileSizes, version: string) =>
  put(sizesFileOf(lesson), new Blob([JSON.stringify(sizes)], { type: "application/json" }), version);

/** Returns the file's size. Downloads the file only if the cache doesn't have the same content already. */
async function cacheFile(address: string, hash: string): Promise<number> {
  const cached = await find(address);
  if (cached?.headers.get(hashHeader) === hash) return Number(cached.headers.get("Content-Length"));
  const file = await downloadFile(address);
  if (file) await put(address, file, hash);
  return file?.size ?? 0;
}

async function put(address: string, file: Blob, hash = ""): Promise<void> {
  const headers = { "Content-Type": file.type, "Content-Length": String(file.size), [hashHeader]: hash };
  const cache = await caches.open(cacheNameOf(address));
  await cache.put(address, new Response(file, { headers }));
}

async function downloadRequired(address: string): Promise<Blob> {
  const file = await downloadFile(address);
  if (!file) throw new DOMException(`${address} is missing`, "NotFoundError");
  return file;
}

const downloadFile = async (address: string) =>
  (await download(mediaAddress(address), connectionTimeoutMs))?.blob();
