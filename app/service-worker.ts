// Caches the app's pages and scripts, and the lessons that were opened with their media, so that screens open
// offline. The network is asked first; cached files answer when it doesn't.
//
// A new version of the app also brings new pages for the opened lessons, because the old pages need scripts
// that are gone. Lesson records name each picture and recording with a hash of its content, so that a file of
// an older version is never taken for the new one. Changed files are downloaded in the background, and the
// new record replaces the cached one after them: until then, the lesson works offline as before.
//
// In the web app that learners install, they choose which lessons to download. The page stores these in a
// cache of their own, which this script only reads. Other lessons are not cached there.

import type { MediaList } from "../course/records.ts";

/** Where to find the lessons that learners downloaded, and the pages that show them. */
export interface DownloadedLessons {
  cacheName: string;
  webCopy: string;
  /**
   * The page for each range of lessons in a module. Lessons with the same player have the same page, so it is
   * cached once for all of them. `last` is the last lesson of the range.
   */
  pages: Record<string, { last: number; page: string }[]>;
}

declare const self: ServiceWorkerGlobalScope;

/**
 * Version of the lessons and their media, inserted by the build. Changes whenever a lesson, picture or
 * recording may have changed.
 */
declare const COURSE_VERSION: string;

/**
 * Addresses of the app's pages and built files, which are all cached at installation. The build inserts this
 * list and the constants below.
 */
declare const precachedFiles: readonly string[];
/** The course's folder, such as "/Spanish/". Every address of the app also works inside it. */
declare const courseFolder: string;
/**
 * Where to find downloaded lessons. Null in builds where learners can't download any: these builds cache
 * every lesson that is opened.
 */
declare const downloadedLessons: DownloadedLessons | null;
/** Address of the host with the pictures and recordings. Null if the app's own host has them. */
declare const mediaFrom: string | null;
/** Pages to show when the requested page is not cached and there is no connection. */
declare const offlinePages: { lesson: string; other: string };
/** A connection counts as lost when no data has come for this many milliseconds. */
declare const connectionTimeoutMs: number;

/**
 * Name of the cache with the app's files and the opened lessons. `service-worker-client.ts` uses the names of this
 * cache and the next one, too; this script must be a single file, so it can't import them.
 */
const filesCacheName = "files";
/**
 * Name of the cache that lists the opened lessons, by folder. An entry contains the version of the course for
 * which all media of the lesson are cached. It is empty until they are.
 */
const lessonsCacheName = "lessons";
/**
 * How many files are downloaded at the same time. It is half of the six connections that browsers open to a
 * server, so that a login need not wait behind the files of all screens.
 */
const parallelDownloads = 3;
/** How long the download of a lesson's media waits, so that the opened page can load first. */
const headStartMs = 10_000;

self.addEventListener("install", (event) => {
  event.waitUntil(precache().then(() => self.skipWaiting()));
});

/**
 * Downloads all files of the app before it caches any, because files of two versions don't work together.
 * Pages get the progress as messages.
 */
async function precache(): Promise<void> {
  const listeners = new BroadcastChannel("files on board");
  const files = await caches.open(filesCacheName);
  await listOpenedLessons(files);
  const addresses = [...precachedFiles, ...(await openedLessons(files))];
  const loaded = new Map<string, Response>();
  const waiting = [...addresses];
  const load = async () => {
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      const reply = await fetch(address);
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
    // Stores new pages last. Storing fails on a full device, and the cached pages still need their old
    // scripts then.
    await Promise.all(addresses.filter((address) => !isPage(address)).map(put));
    await Promise.all(addresses.filter(isPage).map(put));
  } catch (fault) {
    listeners.postMessage("failed");
    throw fault;
  }
}

const lessonFiles = async (files: Cache): Promise<string[]> =>
  (await files.keys())
    .map(({ url }) => url.slice(location.origin.length))
    .filter((address) => /^\/[a-z]+\/\d+\/(index|content\.json)$/.test(address));

/** Returns the pages of the opened lessons, and the records of those lessons whose media aren't cached. */
async function openedLessons(files: Cache): Promise<string[]> {
  const lessons = await caches.open(lessonsCacheName);
  const cached = new Set((await lessons.keys()).map(({ url }) => new URL(url).pathname));
  return (await lessonFiles(files)).filter((address) => !cached.has(address.replace("content.json", "")));
}

/**
 * Creates the list of opened lessons from the cache. Earlier versions cached the media of every opened
 * lesson, but had no such list.
 */
async function listOpenedLessons(files: Cache): Promise<void> {
  if (await caches.has(lessonsCacheName)) return;
  const lessons = await caches.open(lessonsCacheName);
  for (const address of await lessonFiles(files))
    if (address.endsWith("/content.json"))
      await lessons.put(address.replace("content.json", ""), new Response());
}

self.addEventListener("activate", (event) => {
  event.waitUntil(Promise.all([deleteOldFiles(), setUpPreload(), self.clients.claim()]));
  // Starts the download without `waitUntil`, because pages must not wait for it.
  downloadMedia();
});

/**
 * Turns on navigation preload: the browser requests a page while this script is still starting. Not in
 * Firefox, which shows its own error page when a preload fails, whatever this script answers.
 */
function setUpPreload() {
  const { navigationPreload } = self.registration;
  return /Firefox/.test(navigator.userAgent) ? navigationPreload?.disable() : navigationPreload?.enable();
}

self.addEventListener("fetch", (event) => {
  const { method, url } = event.request;
  const { origin, pathname } = new URL(url);
  const isOwn = origin === location.origin && !/^\/(php|development)\//.test(pathname);
  // Whether the request is left to the page, which stores files from the course's folder itself.
  const isForPage = pathname.startsWith(courseFolder) && event.request.mode !== "navigate";
  const isMedia = mediaFrom !== null && url.startsWith(new URL(mediaFrom, location.href).href);
  if (method !== "GET" || !(isMedia || (isOwn && !isForPage))) return;
  // Uses the network if the browser can't open its caches.
  event.respondWith(answer(event, cacheAddress(event.request)).catch(() => fetch(event.request)));
  if (event.request.mode === "navigate") event.waitUntil(downloadMedia());
});

/**
 * Caches the media of a lesson when the learner starts it: the page sends the lesson's folder then. Just
 * opening the cover must not download them.
 */
self.addEventListener("message", (event) => {
  const folder = String(event.data);
  if (mayCache(folder)) event.waitUntil(cacheMediaOf(folder));
});

/**
 * Whether a file changes only with a new version of the app, so that a cached one is used without asking the
 * network: scripts and styles, which have a hash in their names, and the dictionary's word lists.
 */
const changesOnlyWithApp = (address: string) => /^\/(?:assets\/|dict\/.+\.json$)/.test(address);

/**
 * Returns the hash in the address of a picture or recording: "4f2a81" in
 * "/block/12/sounds/sound5.mp3?4f2a81".
 */
const hashIn = (address: string) => /\.(?:mp3|jpg|png)\?([0-9a-f]{6})$/.exec(address)?.[1];

const mayCache = (address: string) =>
  !downloadedLessons || !(address.split("/")[1]! in downloadedLessons.pages);

/**
 * Whether an answer belongs to one account. It must not be cached, because another person may use the browser
 * next.
 */
const isPersonal = ({ headers }: Response) => headers.get("Cache-Control") === "no-store";

/**
 * Returns the address under which a file is cached. Pages are cached once, without the parameters they were
 * opened with.
 */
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
    (downloadedLessons ? await fromDownloadedLesson(downloadedLessons, address, files) : undefined);
  if (cached && (changesOnlyWithApp(address) || hashIn(address))) return rangeOf(cached, range);
  const fresh = fromNetwork(event);
  event.waitUntil(fresh.then((reply) => cacheReply(files, address, reply)).catch(() => {}));
  const isPage = event.request.mode === "navigate";
  try {
    // Whether to give up on the file after a while. Files that are neither pages nor cached may wait behind
    // many others, or for the server to generate them, so they are given up only if the connection is known
    // to be lost.
    const isLimited = cached || isPage || connection.isLost;
    const reply = await (isLimited ? failIfConnectionLost(fresh, cached !== undefined) : fresh);
    return rangeOf(cached && reply.status >= 500 ? cached : reply, range);
  } catch {
    if (cached) return rangeOf(cached, range);
    return isPage ? offlinePageFor(address) : Response.error();
  }
}

/**
 * Returns a file from the cache. Earlier versions had the hash of a lesson's media in a header instead of the
 * address.
 */
async function cachedFile(files: Cache, address: string): Promise<Response | undefined> {
  const cached = await files.match(address);
  // Looks for the lesson's record as well, because the lesson's page doesn't work without it. One of them is
  // missing if the connection was lost between the two downloads.
  const record = address.replace(/^(\/[a-z]+\/)0*(\d+\/)index$/, "$1$2content.json");
  if (cached && record !== address && !(await files.match(record))) return undefined;
  const hash = hashIn(address);
  if (cached || !hash) return cached;
  const older = await files.match(address.split("?")[0]!);
  return older?.headers.get("Mark")?.startsWith(hash) ? older : undefined;
}

/** Caches an answer of the server. On a full device this may fail, and the page gets its answer anyway. */
async function cacheReply(files: Cache, address: string, reply: Response): Promise<void> {
  if (reply.status !== 200 || !mayCache(address) || isPersonal(reply)) return;
  const copy = reply.clone();
  // Deletes other versions of the same file.
  if (hashIn(address)) await files.delete(address, { ignoreSearch: true });
  await files.put(address, copy);
}

async function fromDownloadedLesson(
  { cacheName, webCopy, pages }: DownloadedLessons,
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

/** Requests the whole file even when the page wants a part of it, so that it can be cached. */
function fromNetwork({ request, preloadResponse }: FetchEvent): Promise<Response> {
  if (request.mode !== "navigate") return send(request.url, { cache: request.cache });
  return send(request, {}, preloadResponse);
}

/** When the last answer came, and whether the connection counts as lost since. */
const connection = { answeredAt: 0, isLost: false };

/** Requests that are still waiting for an answer. */
const unanswered = new Set<AbortController>();

/**
 * Sends a request, which can be cancelled when the connection is lost. `preload` is the answer to the
 * browser's own early request for the page, if it made one.
 */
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
 * Waits for an answer, and fails when the connection is lost: no answer to any request has come for a while.
 * If it is already known to be lost and the file is cached, the wait is short, because starting the app opens
 * several pages in a row.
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
      // Cancels all waiting requests. They would block the six connections that browsers open to a server,
      // even when the network is back.
      for (const controller of unanswered) controller.abort();
    }
    throw new Error("Nothing comes over the connection.");
  };
  return Promise.race([reply, timeout()]).finally(() => {
    hasAnswered = true;
  });
}

/** Returns the requested part of a file. Sound players ask for parts, and some browsers play nothing else. */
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

/** Notes that a lesson's media are to be cached, and starts the download. */
async function cacheMediaOf(folder: string): Promise<void> {
  const lessons = await caches.open(lessonsCacheName);
  if (!(await isComplete(lessons, folder))) await lessons.put(folder, new Response());
  await downloadMedia();
}

const isComplete = async (lessons: Cache, folder: string) =>
  (await (await lessons.match(folder))?.text()) === COURSE_VERSION;

let mediaDownload: Promise<void> | undefined;

/**
 * Whether the browser's data saver is on. Nothing is downloaded ahead then, but files that the learner opens
 * are cached anyway.
 */
const isDataSaverOn = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;

/**
 * Downloads the media that opened lessons lack or have in an older version. Failed downloads are tried again
 * at the next visit.
 */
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

/** Returns the folder of the next lesson whose media are incomplete, starting with the lesson opened last. */
async function nextIncompleteLesson(tried: ReadonlySet<string>): Promise<string | null> {
  const lessons = await caches.open(lessonsCacheName);
  for (const { url } of [...(await lessons.keys())].reverse()) {
    const folder = new URL(url).pathname;
    if (!tried.has(folder) && !(await isComplete(lessons, folder))) return folder;
  }
  return null;
}

/**
 * Downloads the media of a lesson, then its record, so that the cached record has its files until the end.
 * Returns false if a file failed for now. Throws on a full device, which keeps the lesson as it was.
 */
async function downloadMediaOf(folder: string): Promise<boolean> {
  const record = await downloadFile(`${folder}content.json`);
  if (!record.ok) return isMissing(record);
  const content = await record.blob();
  const list = await downloadFile(`${folder}media.json`);
  if (!list.ok) return isMissing(list);
  const media = Object.keys((await list.json()) as MediaList).map((path) =>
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
  // Keeps the old files while a page from before the update is open, because it still needs them. They are
  // deleted by the download after the next update.
  const pages = await self.clients.matchAll();
  if (!pages.some(({ url }) => url.includes(folder))) await deleteReplaced(files, media);
  return true;
}

/** Deletes the older versions of these pictures and recordings. */
async function deleteReplaced(files: Cache, media: readonly string[]): Promise<void> {
  const placeOf = (url: string) => url.split("?")[0]!;
  const cached = new Set((await files.keys()).map(({ url }) => url));
  const urls = media.map((address) => new URL(address, location.href).href).filter((url) => cached.has(url));
  const current = new Map(urls.map((url) => [placeOf(url), url]));
  for (const url of cached) if ((current.get(placeOf(url)) ?? url) !== url) await files.delete(url);
}

/**
 * Whether the server says that the file does not exist. Any other error is temporary, such as a server that
 * restarts or is overloaded.
 */
const isMissing = ({ status }: Response) => status === 404;

/**
 * Downloads a whole file, and asks again while the server generates it (status 202). Skips the browser's own
 * cache, which may hold an older version.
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
