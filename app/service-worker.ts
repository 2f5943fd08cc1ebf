// Opens the app at once, with and without a connection.
//
// - Each version of the app has a cache of its own, with all pages, scripts and lists. The browser fills it in the
//   background, while the previous version still answers. When it is complete, the new version takes over.
// - Lessons that learners have started or downloaded are cached as a whole, and replaced as a whole:
//   `platform/offline/downloaded-lessons-cache.ts`.
// - Everything else comes from the server.
//
// So a page on the device never waits for the server, and never meets files of another version.

import { courseBasePath } from "../course/course-language.ts";
import { buildFeatures, courseFilesAddress } from "./config.ts";
import { connectionTimeoutMs } from "./platform/connection-timeout.ts";
import { download, inParallel } from "./platform/offline/download.ts";
import {
  downloadedLessonsCache,
  findDownloadedFile,
  startDownload,
  updateLessons,
} from "./platform/offline/downloaded-lessons-cache.ts";
import type { ServiceWorkerMessage } from "./platform/offline/service-worker-client.ts";

declare const self: ServiceWorkerGlobalScope;

export interface BuiltApp {
  /** Changes with every file of the app and the course. */
  version: string;
  /** The addresses of the pages, scripts, styles and lists. */
  files: readonly string[];
  /**
   * The HTML page of each lesson, by module. If the first entry has `last: 4` and the second `last: 9`, the second is
   * for lessons 5 to 9.
   */
  lessonPages: Record<string, { last: number; page: string }[]>;
  offlinePages: { lesson: string; other: string };
}

/** Inserted by the build. */
declare const builtApp: BuiltApp;

const appCacheName = `app ${builtApp.version}`;
/** Stored last. A cache without it belongs to a version whose download was interrupted. */
const completeMark = "/complete";
/** Browsers open only six connections to a server. Downloads use half of them, so that a login needn't wait. */
const parallelDownloads = 3;
/** Phones may need several seconds to connect. */
const replyTimeoutMs = 2 * connectionTimeoutMs;
/** Long, because a development server makes texts and lists when they are first requested. */
const textTimeoutMs = 30_000;

self.addEventListener("install", (event) => {
  event.waitUntil(downloadApp().then(() => self.skipWaiting()));
});

const isAppCached = async () => Boolean(await (await caches.open(appCacheName)).match(completeMark));

/** Fills the cache of this version. After a failure, the browser calls this again when a page opens. */
async function downloadApp(): Promise<void> {
  // The device may have this version already: if only the service worker has changed, or if the server has gone back to
  // the previous version.
  if (await isAppCached()) return;
  const listeners = new BroadcastChannel("files on board");
  const cache = await caches.open(appCacheName);
  const cached = new Set((await cache.keys()).map(({ url }) => url.slice(location.origin.length)));
  const missing = builtApp.files.filter((address) => !cached.has(address));
  try {
    await inParallel(parallelDownloads, missing, async (address) => {
      await cache.put(address, await downloadAppFile(address));
      cached.add(address);
      listeners.postMessage(cached.size / builtApp.files.length);
    });
    await checkServerVersion();
    await cache.put(completeMark, new Response());
  } catch (error) {
    listeners.postMessage("failed");
    if ((error as Error).name === "QuotaExceededError") await caches.delete(appCacheName);
    throw error;
  }
}

/** Scripts may also come from the cache of another version, because their names change with their content. */
async function downloadAppFile(address: string): Promise<Response> {
  const reply = await download(address, textTimeoutMs);
  if (!reply) throw new Error(`${address} is missing`);
  return reply;
}

/** If the server was updated during the download, the cache may have files of both versions. So it is deleted. */
async function checkServerVersion(): Promise<void> {
  const currentScript = await downloadAppFile(location.pathname);
  if ((await currentScript.text()).includes(builtApp.version)) return;
  await caches.delete(appCacheName);
  throw new Error("The server has a newer version.");
}

self.addEventListener("activate", (event) => {
  event.waitUntil(Promise.all([deleteOldVersions(), self.clients.claim()]));
});

/** Keeps the previous version, because open pages may still need some of its scripts. */
async function deleteOldVersions(): Promise<void> {
  const others = (await caches.keys()).filter((name) => name.startsWith("app ") && name !== appCacheName);
  const marks = await Promise.all(others.map(async (name) => (await caches.open(name)).match(completeMark)));
  const previous = others.findLast((_, index) => marks[index]);
  await Promise.all(others.filter((name) => name !== previous).map((name) => caches.delete(name)));
}

self.addEventListener("fetch", (event) => {
  const address = addressInApp(event.request);
  if (address !== null) event.respondWith(replyTo(event.request, address));
});

/**
 * Returns the address without the course's folder: "/Spanish/home" is the same page as "/home". Returns null if the
 * browser alone handles the request.
 */
function addressInApp({ method, mode, url }: Request): string | null {
  const { origin, pathname, search } = new URL(url);
  const mediaFolder = new URL(courseFilesAddress, location.href).href;
  if (method !== "GET") return null;
  if (buildFeatures.loadsMediaFromWeb && url.startsWith(mediaFolder))
    return url.slice(mediaFolder.length - 1);
  if (origin !== location.origin || /^\/(php|development)\//.test(pathname)) return null;
  if (!pathname.startsWith(courseBasePath)) return pathname + search;
  // The web app's home screen downloads lessons from this folder.
  return mode === "navigate" ? pathname.slice(courseBasePath.length - 1) : null;
}

async function replyTo(request: Request, address: string): Promise<Response> {
  const isPage = request.mode === "navigate";
  // If the browser's cache is damaged, the app still works with a connection.
  const cached = await (isPage ? findPage(address) : findFile(address)).catch(() => undefined);
  if (cached) return rangeOf(cached, request.headers.get("Range"));
  return isPage ? loadPage(request) : loadFile(request, address);
}

async function findPage(address: string): Promise<Response | undefined> {
  // "/goals/" and "/goals/index.html" are the same page as "/goals/index".
  const page = address
    .replace(/\?.*/, "")
    .replace(/\/$/, "/index")
    .replace(/\.html$/, "");
  const app = await caches.open(appCacheName);
  // The practice of individual verbs ("/verb/00/") has the page and the text of "/verb/0/".
  const [, module, number] = /^\/([a-z]+)\/0*(\d+)\/index$/.exec(page) ?? [];
  if (!module) return app.match(page);
  // A lesson that isn't on the device comes from the server as a whole: its page, scripts and text.
  if (!(await findDownloadedFile(`/${module}/${number}/content.json`))) return undefined;
  return app.match(builtApp.lessonPages[module]!.find(({ last }) => Number(number) <= last)!.page);
}

async function findFile(address: string): Promise<Response | undefined> {
  const app = await caches.open(appCacheName);
  return (await app.match(address)) ?? findDownloadedFile(address);
}

async function loadPage(request: Request): Promise<Response> {
  const reply = await fetchInTime(request, replyTimeoutMs).catch(() => null);
  // Proxies reply with one of these if they can't reach the server. While it restarts, it replies with 503 itself.
  if (reply && ![502, 503, 504].includes(reply.status)) return reply;
  const { lesson, other } = builtApp.offlinePages;
  return new Response(isLesson(request.url) ? lesson : other, {
    status: 503,
    headers: { "Content-Type": "text/html; charset=utf-8" },
  });
}

const isLesson = (url: string) => /\/\d+\//.test(url);
const playsRecordings = (url: string) => isLesson(url) || /\/(audio|extra|flash|pronun)\//.test(url);

async function loadFile(request: Request, address: string): Promise<Response> {
  // The page is of another version, or this is the learner's first visit.
  if (address.startsWith("/assets/")) return downloadAppFile(address).catch(() => Response.error());
  // Without a connection, an outdated copy in the browser's own cache is better than nothing.
  const findOutdated = () => fetch(request.url, { cache: "only-if-cached", mode: "same-origin" });
  return fetchInTime(request, address.endsWith(".json") ? textTimeoutMs : replyTimeoutMs)
    .catch(findOutdated)
    .catch(() => Response.error());
}

/**
 * Fails if the server doesn't begin to reply in time. Otherwise requests on a dead connection would block the browser's
 * six connections to the server, even when the network is back.
 */
async function fetchInTime(request: Request, timeoutMs: number): Promise<Response> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    return await fetch(request, { signal: controller.signal });
  } finally {
    clearTimeout(timer);
  }
}

/** Returns the part of a file that a request asks for. Some browsers play sound only in parts. */
async function rangeOf(reply: Response, range: string | null): Promise<Response> {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? "") ?? [];
  if (from === undefined) return reply;
  const whole = await reply.blob();
  const start = Number(from);
  const end = to ? Math.min(Number(to) + 1, whole.size) : whole.size;
  if (start >= end)
    return new Response(null, { status: 416, headers: { "Content-Range": `bytes */${whole.size}` } });
  return new Response(whole.slice(start, end, whole.type), {
    status: 206,
    headers: { "Accept-Ranges": "bytes", "Content-Range": `bytes ${start}-${end - 1}/${whole.size}` },
  });
}

self.addEventListener("message", (event) => {
  const message: ServiceWorkerMessage = event.data;
  event.waitUntil(message === "update lessons" ? updateAllLessons() : startDownload(message));
});

/**
 * True when the cache may have files that no lesson needs any more. So it is at the start, because the browser may have
 * ended the service worker before it deleted them.
 */
let mayHaveUnneededFiles = true;

async function updateAllLessons(): Promise<void> {
  // The browser has lost the app's files, for example in a crash. The next page installs them again.
  if (self.registration.active && !(await isAppCached())) await self.registration.unregister();
  // The app's next version waits until this one has no work left.
  const isWanted = () => navigator.onLine && !self.registration.waiting;
  const result = await updateLessons(isWanted);
  if (result === "unfinished") return;
  mayHaveUnneededFiles ||= result === "all updated";
  // An open page may still need the recordings of a lesson's old version.
  const pages = await self.clients.matchAll();
  if (!mayHaveUnneededFiles || pages.some(({ url }) => playsRecordings(url))) return;
  await downloadedLessonsCache.withLock(() => downloadedLessonsCache.deleteUnneededFiles());
  mayHaveUnneededFiles = false;
}
