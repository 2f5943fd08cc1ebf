// Caches the app's pages and scripts, and the lessons that were opened, so that screens open offline. The network
// is asked first. If it doesn't answer, cached files do.
//
// Addresses of pictures and recordings contain a hash of their content. After an update, changed ones are
// downloaded beside the old ones, and the lesson's record is replaced last. Until then the lesson works as before.
//
// In the app that learners install from the browser, they choose which lessons to download. The page caches
// these, and this script only reads them.

import type { MediaHashes } from "../course/lesson-content.ts";

export interface DownloadedLessonsLocation {
  cacheName: string;
  webCopy: string;
  /** Lessons with the same player share a page. `last` is the last lesson of a range with the same page. */
  pages: Record<string, { last: number; page: string }[]>;
}

declare const self: ServiceWorkerGlobalScope;

/** Inserted by the build. Changes whenever a lesson, picture or recording may have changed. */
declare const COURSE_VERSION: string;

/** The app's pages, scripts and styles. The build inserts this list and the constants below. */
declare const precachedFiles: readonly string[];
/** Every address of the app also works inside this folder, such as "/Spanish/". */
declare const courseFolder: string;
/** Null in apps that cache every opened lesson instead of letting learners download some. */
declare const downloadedLessonsLocation: DownloadedLessonsLocation | null;
/** Address of the pictures and recordings. Null if they are part of the app. */
declare const mediaFrom: string | null;
declare const offlinePages: { lesson: string; other: string };
/** A connection counts as lost when no data has come for this long. */
declare const connectionTimeoutMs: number;

/**
 * The page uses this name too, in `service-worker-client.ts`. This script can't import it, because it must be
 * a single file.
 */
const filesCacheName = "files";
/**
 * Lists the opened lessons. An entry holds the course version whose media are cached for the lesson, or "" if
 * some are missing.
 */
const lessonsCacheName = "lessons";
/**
 * Half of the six connections that browsers open to a server, so that a login doesn't wait behind downloads.
 */
const parallelDownloads = 3;
/** Downloads of media wait this long, so that the opened page loads first. */
const headStartMs = 10_000;

self.addEventListener("install", (event) => {
  event.waitUntil(precache().then(() => self.skipWaiting()));
});

/** Downloads all files before it caches any, because files of two versions don't work together. */
async function precache(): Promise<void> {
  const listeners = new BroadcastChannel("files on board");
  const files = await caches.open(filesCacheName);
  await listOpenedLessons(files);
  const addresses = [...precachedFiles, ...(await openedLessons(files))];
  const loaded = new Map<string, Response>();
  const waiting = [...addresses];
  const controller = new AbortController();
  const load = async () => {
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      const reply = await fetch(address, { signal: controller.signal });
      const isLessonGone = reply.status === 404 && !precachedFiles.includes(address);
      if (!reply.ok && !isLessonGone) throw new Error(`${address}: ${reply.status}`);
      loaded.set(address, new Response(await reply.blob(), reply));
      listeners.postMessage(loaded.size / addresses.length);
    }
  };
  try {
    await Promise.all(Array.from({ length: parallelDownloads }, load));
    const isPage = (address: string) => !/\.\w+$/.test(address);
    const put = (address: string) => {
      const reply = loaded.get(address)!;
      return reply.ok ? files.put(address, reply) : files.delete(address);
    };
    // Stores pages last. If the device has no room for the scripts, the old pages stay with their old scripts.
    await Promise.all(addresses.filter((address) => !isPage(address)).map(put));
    await Promise.all(addresses.filter(isPage).map(put));
  } catch (error) {
    controller.abort();
    listeners.postMessage("failed");
    throw error;
  }
}

const lessonFiles = async (files: Cache): Promise<string[]> =>
  (await files.keys())
    .map(({ url }) => url.slice(location.origin.length))
    .filter((address) => /^\/[a-z]+\/\d+\/(index|content\.json)$/.test(address));

/** Returns the pages of all opened lessons, and the records of lessons whose media aren't cached. */
async function openedLessons(files: Cache): Promise<string[]> {
  const lessons = await caches.open(lessonsCacheName);
  const cached = new Set((await lessons.keys()).map(({ url }) => new URL(url).pathname));
  return (await lessonFiles(files)).filter((address) => !cached.has(address.replace("content.json", "")));
}

/** Creates the list of opened lessons if an earlier version cached lessons without one. */
async function listOpenedLessons(files: Cache): Promise<void> {
  if (await caches.has(lessonsCacheName)) return;
  const lessons = await caches.open(lessonsCacheName);
  for (const address of await lessonFiles(files))
    if (address.endsWith("/content.json"))
      await lessons.put(address.replace("content.json", ""), new Response());
}

self.addEventListener("activate", (event) => {
  event.waitUntil(Promise.all([deleteOldFiles(), setUpPreload(), self.clients.claim()]));
  // Runs outside `waitUntil`, because pages must not wait for this download.
  downloadMedia();
});

/**
 * Lets the browser request a page while this script is still starting. In Firefox, failed requests would show
 * an error page.
 */
function setUpPreload() {
  const { navigationPreload } = self.registration;
  return /Firefox/.test(navigator.userAgent) ? navigationPreload?.disable() : navigationPreload?.enable();
}

self.addEventListener("fetch", (event) => {
  const { method, url } = event.request;
  const { origin, pathname } = new URL(url);
  const isOwn = origin === location.origin && !/^\/(php|development)\//.test(pathname);
  // The page caches the lessons that it downloads from this folder.
  const isLessonDownload = pathname.startsWith(courseFolder) && event.request.mode !== "navigate";
  const isRemoteMedia = mediaFrom !== null && url.startsWith(new URL(mediaFrom, location.href).href);
  if (method !== "GET" || !(isRemoteMedia || (isOwn && !isLessonDownload))) return;
  event.respondWith(answer(event, cacheAddress(event.request)).catch(() => fetch(event.request)));
  if (event.request.mode === "navigate") event.waitUntil(downloadMedia());
});

/** The page sends a lesson's folder when the learner starts the lesson. */
self.addEventListener("message", (event) => {
  const folder = String(event.data);
  if (mayCache(folder)) event.waitUntil(cacheMediaOf(folder));
});

/**
 * True for files that change only with a new version of the app. A cached one is used without asking the
 * network.
 */
const changesOnlyWithApp = (address: string) => /^\/(?:assets\/|dict\/.+\.json$)/.test(address);

/** Returns "4f2a81" for "/block/12/sounds/sound5.mp3?4f2a81". */
const hashIn = (address: string) => /\.(?:mp3|jpg|png)\?([0-9a-f]{6})$/.exec(address)?.[1];

const mayCache = (address: string) =>
  !downloadedLessonsLocation || !(address.split("/")[1]! in downloadedLessonsLocation.pages);

/** True for answers about an account. They aren't cached, because another person may use the browser next. */
const isPersonal = ({ headers }: Response) => headers.get("Cache-Control") === "no-store";

function cacheAddress({ mode, url }: Request): string {
  const { origin, pathname, search } = new URL(url);
  if (origin !== location.origin) return url;
  if (mode !== "navigate") return pathname + search;
  const page = pathname.startsWith(courseFolder) ? pathname.slice(courseFolder.length - 1) : pathname;
  return page.replace(/\/$/, "/index").replace(/\.html$/, "");
}

async function answer(event: FetchEvent, address: string): Promise<Response> {
  const range = event.request.headers.get("Range");
  const files = await caches.open(filesCacheName);
  const cached =
    (await cachedFile(files, address)) ??
    (downloadedLessonsLocation
      ? await fromDownloadedLesson(downloadedLessonsLocation, address, files)
      : undefined);
  if (cached && (changesOnlyWithApp(address) || hashIn(address))) return rangeOf(cached, range);
  const fresh = fromNetwork(event);
  event.waitUntil(fresh.then((reply) => cacheReply(files, address, reply)).catch(() => {}));
  const isPage = event.request.mode === "navigate";
  try {
    // A picture or recording has no time limit, because the server may still have to make it.
    const hasTimeLimit = cached || isPage || connection.isLost;
    const reply = await (hasTimeLimit ? failIfConnectionLost(fresh, cached !== undefined) : fresh);
    return rangeOf(cached && reply.status >= 500 ? cached : reply, range);
  } catch {
    if (cached) return rangeOf(cached, range);
    return isPage ? offlinePageFor(address) : Response.error();
  }
}

async function cachedFile(files: Cache, address: string): Promise<Response | undefined> {
  const cached = await files.match(address);
  // A lesson's page is useless without its record, which may be missing if the connection broke.
  const record = address.replace(/^(\/[a-z]+\/)0*(\d+\/)index$/, "$1$2content.json");
  if (cached && record !== address && !(await files.match(record))) return undefined;
  const hash = hashIn(address);
  if (cached || !hash) return cached;
  const older = await files.match(address.split("?")[0]!);
  return older?.headers.get("Mark")?.startsWith(hash) ? older : undefined;
}

async function cacheReply(files: Cache, address: string, reply: Response): Promise<void> {
  if (reply.status !== 200 || !mayCache(address) || isPersonal(reply)) return;
  const copy = reply.clone();
  if (hashIn(address)) await files.delete(address, { ignoreSearch: true });
  await files.put(address, copy);
}

async function fromDownloadedLesson(
  { cacheName, webCopy, pages }: DownloadedLessonsLocation,
  address: string,
  files: Cache,
) {
  const lessons = await caches.open(cacheName);
  const [, module, number] = /^\/([a-z]+)\/(\d+)\/index$/.exec(address) ?? [];
  const page = module && pages[module]?.find(({ last }) => Number(number) <= last)?.page;
  if (!page) return lessons.match(webCopy + address.slice(1));
  const isThere = await lessons.match(`${webCopy}${module}/${number}/images/background.png`);
  return isThere && files.match(page);
}

/** Requests the whole file even if the page wants only a part, so that it can be cached. */
function fromNetwork({ request, preloadResponse }: FetchEvent): Promise<Response> {
  if (request.mode !== "navigate") return send(request.url, { cache: request.cache });
  return send(request, {}, preloadResponse);
}

const connection = { answeredAt: 0, isLost: false };

const unanswered = new Set<AbortController>();

/** `preload` is the browser's own early request for a page, if it made one. */
async function send(
  request: Request | string,
  options: RequestInit,
  preload?: Promise<Response | undefined>,
): Promise<Response> {
  const controller = new AbortController();
  const { signal } = controller;
  unanswered.add(controller);
  const ended = new Promise<never>((_, reject) => {
    signal.addEventListener("abort", () => reject(signal.reason));
  });
  const reply = async () => (await preload) ?? fetch(request, { ...options, signal });
  try {
    return noteAnswer(await Promise.race([reply(), ended]));
  } finally {
    unanswered.delete(controller);
  }
}

function noteAnswer(reply: Response): Response {
  connection.answeredAt = performance.now();
  connection.isLost = false;
  return reply;
}

/**
 * Returns the reply, or fails when the server has answered no request for a while. It fails sooner for cached
 * files if the connection is known to be lost.
 */
async function failIfConnectionLost(reply: Promise<Response>, isCached: boolean): Promise<Response> {
  let hasAnswered = false;
  const timeout = async () => {
    const since = performance.now();
    while (!hasAnswered) {
      const timeoutMs = isCached && connection.isLost ? connectionTimeoutMs / 5 : connectionTimeoutMs;
      const restMs = Math.max(since, connection.answeredAt) + timeoutMs - performance.now();
      if (restMs <= 0) break;
      await new Promise((done) => setTimeout(done, restMs));
    }
    if (!hasAnswered) {
      connection.isLost = true;
      // Frees the browser's six connections, which these requests would block even when the network is back.
      for (const controller of unanswered) controller.abort();
    }
    throw new Error("Nothing comes over the connection.");
  };
  return Promise.race([reply, timeout()]).finally(() => {
    hasAnswered = true;
  });
}

/** Returns the part of a file that a request asks for. Some browsers play sound only in parts. */
async function rangeOf(reply: Response, range: string | null): Promise<Response> {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? "") ?? [];
  if (from === undefined || reply.status !== 200) return reply;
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

async function cacheMediaOf(folder: string): Promise<void> {
  const lessons = await caches.open(lessonsCacheName);
  if (!(await isComplete(lessons, folder))) await lessons.put(folder, new Response());
  await downloadMedia();
}

const isComplete = async (lessons: Cache, folder: string) =>
  (await (await lessons.match(folder))?.text()) === COURSE_VERSION;

let mediaDownload: Promise<void> | undefined;

const isDataSaverOn = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;

/** Downloads missing or outdated media of opened lessons. What fails is tried again at the next visit. */
function downloadMedia(): Promise<void> {
  const downloadAll = async () => {
    await new Promise((done) => setTimeout(done, headStartMs));
    if (isDataSaverOn()) return;
    const lessons = await caches.open(lessonsCacheName);
    const tried = new Set<string>();
    for (let folder = await nextIncompleteLesson(tried); folder; folder = await nextIncompleteLesson(tried)) {
      tried.add(folder);
      if (await downloadMediaOf(folder)) await lessons.put(folder, new Response(COURSE_VERSION));
    }
  };
  mediaDownload ??= downloadAll()
    .catch(() => {}) // offline: the next visit tries again
    .finally(() => {
      mediaDownload = undefined;
    });
  return mediaDownload;
}

/** Returns a lesson whose media are missing or outdated. The lesson that was opened last comes first. */
async function nextIncompleteLesson(tried: ReadonlySet<string>): Promise<string | null> {
  const lessons = await caches.open(lessonsCacheName);
  for (const { url } of [...(await lessons.keys())].reverse()) {
    const folder = new URL(url).pathname;
    if (!tried.has(folder) && !(await isComplete(lessons, folder))) return folder;
  }
  return null;
}

/**
 * Replaces the lesson's record after its media, so that the lesson always works offline. Returns false if a
 * file failed for now.
 */
async function downloadMediaOf(folder: string): Promise<boolean> {
  const record = await downloadFile(`${folder}content.json`);
  if (!record.ok) return isMissing(record);
  const content = await record.blob();
  const list = await downloadFile(`${folder}media.json`);
  if (!list.ok) return isMissing(list);
  const media = Object.keys((await list.json()) as MediaHashes).map((path) =>
    mediaFrom === null ? path : mediaFrom + path.slice(1),
  );
  const files = await caches.open(filesCacheName);
  let isThere = true;
  for (const address of media) {
    if (await cachedFile(files, address)) continue;
    const reply = await downloadFile(address);
    if (reply.ok) await files.put(address, reply);
    else isThere &&= isMissing(reply);
  }
  if (!isThere) return false;
  await files.put(`${folder}content.json`, new Response(content, record));
  // Keeps the old files while a page from before the update is open, because it still needs them.
  const pages = await self.clients.matchAll();
  if (!pages.some(({ url }) => url.includes(folder))) await deleteReplacedMedia(files, media);
  return true;
}

async function deleteReplacedMedia(files: Cache, media: readonly string[]): Promise<void> {
  const pathOf = (url: string) => url.split("?")[0]!;
  const cached = new Set((await files.keys()).map(({ url }) => url));
  const urls = media.map((address) => new URL(address, location.href).href).filter((url) => cached.has(url));
  const currentUrls = new Map(urls.map((url) => [pathOf(url), url]));
  for (const url of cached) if ((currentUrls.get(pathOf(url)) ?? url) !== url) await files.delete(url);
}

/** Only status 404 is final. Other errors may pass, for example when the server restarts. */
const isMissing = ({ status }: Response) => status === 404;

/**
 * Asks again while the server still makes the file (status 202). Skips the browser's own cache, which may be
 * outdated.
 */
async function downloadFile(address: string): Promise<Response> {
  const reply = await failIfConnectionLost(send(address, { cache: "no-cache" }), false);
  return reply.status === 202 ? downloadFile(address) : reply;
}

function offlinePageFor(address: string): Response {
  const page = /^\/[a-z]+\/\d+\//.test(address) ? offlinePages.lesson : offlinePages.other;
  return new Response(page, { status: 503, headers: { "Content-Type": "text/html; charset=utf-8" } });
}

async function deleteOldFiles(): Promise<void> {
  const files = await caches.open(filesCacheName);
  const addresses = (await files.keys()).map((request) => new URL(request.url).pathname);
  const old = addresses.filter((address) => changesOnlyWithApp(address) && !precachedFiles.includes(address));
  await Promise.all(old.map((address) => files.delete(address)));
}
