// Answers the requests of the app's pages, so that screens and lessons also open without a connection. It caches:
//
// - all screens, whenever there is a new version of the app
// - a lesson's page and its texts (`content.json`), when the learner opens the lesson
// - a lesson's pictures and recordings, when the learner starts the lesson
//
// If a file may have changed, this script requests it from the server, and uses the cached file only if the server
// doesn't reply. All other files come from the cache at once.
//
// A cached lesson also works while it is updated: changed pictures and recordings have new addresses, and
// `content.json`, which contains these addresses, is replaced last.
//
// In the web app for computers, learners choose which lessons to download. The home screen caches these lessons, and
// this script only reads them.

import type { MediaHashes } from "../course/lesson-content.ts";

export interface DownloadedLessonsLocation {
  cacheName: string;
  /**
   * The HTML page of each lesson, by module. If the first entry has `last: 4` and the second `last: 9`, the second is
   * for lessons 5 to 9.
   */
  pages: Record<string, { last: number; page: string }[]>;
}

declare const self: ServiceWorkerGlobalScope;

/** Inserted by the build. Changes whenever a lesson, picture or recording may have changed. */
declare const COURSE_VERSION: string;

/** The app's pages, scripts and styles. The build inserts this list and the constants below. */
declare const precachedFiles: readonly string[];
/** Folder of the course, such as "/Spanish/". "/Spanish/home" shows the same page as "/home". */
declare const courseBasePath: string;
/**
 * Where the web app caches the lessons that learners have downloaded. Null in other builds, which cache every started
 * lesson instead.
 */
declare const downloadedLessonsLocation: DownloadedLessonsLocation | null;
/** Folder of downloadable lessons, and of pictures and recordings that aren't part of the app. */
declare const courseFilesAddress: string;
/** True if the app contains no pictures and recordings, and loads them from `courseFilesAddress`. */
declare const loadsMediaFromWeb: boolean;
declare const offlinePages: { lesson: string; other: string };
/** The connection counts as lost when the server hasn't replied to any request for this long. */
declare const connectionTimeoutMs: number;

/** Change this name also in `service-worker-client.ts`. It can't be shared, because this script must be one file. */
const filesCacheName = "files";
/**
 * Lists the started lessons, each with the course version of its cached pictures and recordings, or "" if some are
 * missing. Change this name also in `service-worker-client.ts`.
 */
const startedLessonsCacheName = "lessons";
/** Browsers open only six connections to a server. Downloads use half of them, so that a login needn't wait. */
const parallelDownloads = 3;
/**
 * The download of a new version of the app is given up when no file has arrived for this long. The browser tries
 * again when a page opens.
 */
const precacheTimeoutMs = 60_000;
/** Pictures and recordings are downloaded after this time, so that the opened page loads first. */
const downloadDelayMs = 10_000;

self.addEventListener("install", (event) => {
  event.waitUntil(precache().then(() => self.skipWaiting()));
});

/** Downloads all files before it caches any, because files of two versions don't work together. */
async function precache(): Promise<void> {
  const listeners = new BroadcastChannel("files on board");
  const files = await caches.open(filesCacheName);
  await createStartedLessonsList(files);
  const addresses = [...precachedFiles, ...(await filesOfOpenedLessons(files))];
  const loaded = new Map<string, Response>();
  const waiting = [...addresses];
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const restartTimer = () => {
    clearTimeout(timer);
    timer = setTimeout(() => controller.abort(), precacheTimeoutMs);
  };
  const load = async () => {
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      restartTimer();
      const reply = await fetch(address, { signal: controller.signal });
      const isLessonGone = reply.status === 404 && !precachedFiles.includes(address);
      if (!reply.ok && !isLessonGone) throw new Error(`${address}: ${reply.status}`);
      loaded.set(address, await readWhole(reply));
      listeners.postMessage(loaded.size / addresses.length);
    }
  };
  try {
    await Promise.all(Array.from({ length: parallelDownloads }, load));
    clearTimeout(timer);
    const isPage = (address: string) => !/\.\w+$/.test(address);
    const put = (address: string) => {
      const reply = loaded.get(address)!;
      return reply.ok ? files.put(address, reply) : files.delete(address);
    };
    // Stores pages last. If the device is full before that, the old pages stay and still work with their old scripts.
    await Promise.all(addresses.filter((address) => !isPage(address)).map(put));
    await Promise.all(addresses.filter(isPage).map(put));
  } catch (error) {
    controller.abort();
    listeners.postMessage("failed");
    throw error;
  }
}

const cachedPagesAndContents = async (files: Cache): Promise<string[]> =>
  (await files.keys())
    .map(({ url }) => url.slice(location.origin.length))
    .filter((address) => /^\/[a-z]+\/\d+\/(index|content\.json)$/.test(address));

/**
 * Returns the cached lesson files that are loaded again with a new version of the app. The content of started lessons
 * is replaced later, together with their pictures and recordings.
 */
async function filesOfOpenedLessons(files: Cache): Promise<string[]> {
  const startedLessons = await caches.open(startedLessonsCacheName);
  const started = new Set((await startedLessons.keys()).map(({ url }) => new URL(url).pathname));
  return (await cachedPagesAndContents(files)).filter(
    (address) => !started.has(address.replace("content.json", "")),
  );
}

/** Creates the list of started lessons if an earlier version had none. All cached lessons count as started. */
async function createStartedLessonsList(files: Cache): Promise<void> {
  if (await caches.has(startedLessonsCacheName)) return;
  const startedLessons = await caches.open(startedLessonsCacheName);
  for (const address of await cachedPagesAndContents(files))
    if (address.endsWith("/content.json"))
      await startedLessons.put(address.replace("content.json", ""), new Response());
}

self.addEventListener("activate", (event) => {
  event.waitUntil(Promise.all([deleteOldFiles(), setUpPreload(), self.clients.claim()]));
  // Not passed to `waitUntil`, or pages would wait for this download.
  updateStartedLessons();
});

/**
 * Lets the browser request a page while this script is still starting. Not in Firefox, where a failed early request
 * would show an error page.
 */
function setUpPreload() {
  const { navigationPreload } = self.registration;
  return /Firefox/.test(navigator.userAgent) ? navigationPreload?.disable() : navigationPreload?.enable();
}

self.addEventListener("fetch", (event) => {
  const { method, url } = event.request;
  const { origin, pathname } = new URL(url);
  const isOwn = origin === location.origin && !/^\/(php|development)\//.test(pathname);
  // The home screen downloads lessons and caches them itself, so this script leaves these requests to the browser.
  const isLessonDownload = pathname.startsWith(courseBasePath) && event.request.mode !== "navigate";
  const isRemoteMedia = loadsMediaFromWeb && url.startsWith(new URL(courseFilesAddress, location.href).href);
  if (method !== "GET" || !(isRemoteMedia || (isOwn && !isLessonDownload))) return;
  event.respondWith(replyTo(event, cacheAddress(event.request)).catch(() => fetch(event.request)));
  if (event.request.mode === "navigate") event.waitUntil(updateStartedLessons());
});

/**
 * Caches the pictures and recordings of a lesson that the learner has started. The page sends the lesson's folder, such
 * as "/block/12/".
 */
self.addEventListener("message", (event) => {
  const folder = String(event.data);
  if (mayCache(folder)) event.waitUntil(addStartedLesson(folder));
});

/** True for files that change only with a new version of the app. They come from the cache at once. */
const changesOnlyWithApp = (address: string) => /^\/(?:assets\/|dict\/.+\.json$)/.test(address);

/** Returns "4f2a81" for "/block/12/sounds/sound5.mp3?4f2a81". */
const hashIn = (address: string) => /\.(?:mp3|jpg|png)\?([0-9a-f]{6})$/.exec(address)?.[1];

const mayCache = (address: string) =>
  !downloadedLessonsLocation || !(address.split("/")[1]! in downloadedLessonsLocation.pages);

/** True for replies about an account. They aren't cached, because another person may use the browser next. */
const isPersonal = ({ headers }: Response) => headers.get("Cache-Control") === "no-store";

function cacheAddress({ mode, url }: Request): string {
  const { origin, pathname, search } = new URL(url);
  if (origin !== location.origin) return url;
  if (mode !== "navigate") return pathname + search;
  const page = pathname.startsWith(courseBasePath) ? pathname.slice(courseBasePath.length - 1) : pathname;
  return page.replace(/\/$/, "/index").replace(/\.html$/, "");
}

async function replyTo(event: FetchEvent, address: string): Promise<Response> {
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
  // New recordings have no time limit, because the server may first have to make them.
  const needsWhole = cached || isPage || changesOnlyWithApp(address);
  const file = needsWhole ? fresh.then(readWhole) : fresh;
  try {
    const hasTimeLimit = needsWhole || connection.isLost;
    const reply = await (hasTimeLimit ? failIfConnectionLost(file, cached !== undefined) : file);
    if (!cached && isPage && isFromProxyWithoutServer(reply)) return offlinePageFor(address);
    return rangeOf(cached && reply.status >= 500 ? cached : reply, range);
  } catch {
    if (cached) return rangeOf(cached, range);
    // Tries once more to load the file. Without "reload", the browser may wait for its earlier request, whose
    // connection has broken.
    if (changesOnlyWithApp(address)) return send(event.request.url, { cache: "reload" });
    return isPage ? offlinePageFor(address) : Response.error();
  }
}

/** True if a proxy replied because it can't reach the server, for example while the server restarts. */
const isFromProxyWithoutServer = ({ status }: Response) => status === 502 || status === 504;

async function cachedFile(files: Cache, address: string): Promise<Response | undefined> {
  const cached = await files.match(address);
  // Ignores the cached page of a lesson whose content isn't cached, because the page would show nothing.
  const content = address.replace(/^(\/[a-z]+\/)0*(\d+\/)index$/, "$1$2content.json");
  if (cached && content !== address && !(await files.match(content))) return undefined;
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
  { cacheName, pages }: DownloadedLessonsLocation,
  address: string,
  files: Cache,
) {
  const lessons = await caches.open(cacheName);
  const [, module, number] = /^\/([a-z]+)\/(\d+)\/index$/.exec(address) ?? [];
  const page = module && pages[module]?.find(({ last }) => Number(number) <= last)?.page;
  if (!page) return lessons.match(courseFilesAddress + address.slice(1));
  // A downloaded lesson is complete if this picture is cached, because it is cached last.
  const isDownloaded = await lessons.match(`${courseFilesAddress}${module}/${number}/images/background.png`);
  return isDownloaded && files.match(page);
}

/** Requests the whole file even if the page wants only a part, so that it can be cached. */
function fromNetwork({ request, preloadResponse }: FetchEvent): Promise<Response> {
  if (request.mode !== "navigate") return send(request.url, { cache: request.cache });
  return send(request, {}, preloadResponse);
}

const connection = { lastDataAt: 0, isLost: false };

const inFlight = new Set<AbortController>();

/**
 * Sends a request, and keeps it in `inFlight` until the whole file has arrived. `preload` is the reply to the request
 * that the browser itself has already sent for a page.
 */
async function send(
  request: Request | string,
  options: RequestInit,
  preload?: Promise<Response | undefined>,
): Promise<Response> {
  const controller = new AbortController();
  const { signal } = controller;
  inFlight.add(controller);
  const aborted = new Promise<never>((_, reject) => {
    signal.addEventListener("abort", () => reject(signal.reason));
  });
  const load = async () => (await preload) ?? fetch(request, { ...options, signal });
  let wholeBody: Promise<void> | undefined;
  try {
    const reply = await Promise.race([load(), aborted]);
    noteData();
    const { readable, writable } = new TransformStream<Uint8Array, Uint8Array>({
      transform(part, output) {
        noteData();
        output.enqueue(part);
      },
    });
    wholeBody = reply.body?.pipeTo(writable, { signal });
    return wholeBody ? new Response(readable, reply) : reply;
  } finally {
    const end = () => inFlight.delete(controller);
    Promise.resolve(wholeBody).then(end, end);
  }
}

function noteData(): void {
  connection.lastDataAt = performance.now();
  connection.isLost = false;
}

/** Waits until the whole file has arrived. Browsers would wait forever for the rest if the connection broke. */
const readWhole = async (reply: Response) => (reply.body ? new Response(await reply.blob(), reply) : reply);

/**
 * Returns the reply, or fails if the server has sent nothing for `connectionTimeoutMs`. After a lost connection, cached
 * files only get a fifth of that time.
 */
async function failIfConnectionLost(reply: Promise<Response>, isCached: boolean): Promise<Response> {
  let hasReplied = false;
  const timeout = async () => {
    const since = performance.now();
    while (!hasReplied) {
      // Gives up after this time and uses the cached file, even if other requests still get replies.
      if (isCached && performance.now() - since >= 3 * connectionTimeoutMs) throw new Error("Too late.");
      const timeoutMs = isCached && connection.isLost ? connectionTimeoutMs / 5 : connectionTimeoutMs;
      const restMs = Math.max(since, connection.lastDataAt) + timeoutMs - performance.now();
      if (restMs <= 0) break;
      await new Promise((done) => setTimeout(done, restMs));
    }
    if (!hasReplied) {
      connection.isLost = true;
      // Ends all requests, or they would block the browser's six connections even when the network is back.
      for (const controller of inFlight) controller.abort();
    }
    throw new Error("Nothing comes over the connection.");
  };
  return Promise.race([reply, timeout()]).finally(() => {
    hasReplied = true;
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

async function addStartedLesson(folder: string): Promise<void> {
  const startedLessons = await caches.open(startedLessonsCacheName);
  if (!(await isUpToDate(startedLessons, folder))) await startedLessons.put(folder, new Response());
  await updateStartedLessons();
}

const isUpToDate = async (startedLessons: Cache, folder: string) =>
  (await (await startedLessons.match(folder))?.text()) === COURSE_VERSION;

let runningUpdate: Promise<void> | undefined;

const isDataSaverOn = () =>
  (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;

/**
 * Downloads missing or outdated pictures and recordings of started lessons. What fails is tried again when the next
 * page opens.
 */
function updateStartedLessons(): Promise<void> {
  const downloadAll = async () => {
    await new Promise((done) => setTimeout(done, downloadDelayMs));
    if (isDataSaverOn()) return;
    const startedLessons = await caches.open(startedLessonsCacheName);
    const tried = new Set<string>();
    const nextLesson = () => nextOutdatedLesson(startedLessons, tried);
    for (let folder = await nextLesson(); folder; folder = await nextLesson()) {
      tried.add(folder);
      if (await downloadMediaOf(folder)) await startedLessons.put(folder, new Response(COURSE_VERSION));
    }
  };
  runningUpdate ??= downloadAll()
    .catch(() => {})
    .finally(() => {
      runningUpdate = undefined;
    });
  return runningUpdate;
}

/**
 * Returns a started lesson whose pictures or recordings are missing or outdated. The one that was started last comes
 * first.
 */
async function nextOutdatedLesson(startedLessons: Cache, tried: ReadonlySet<string>): Promise<string | null> {
  for (const { url } of [...(await startedLessons.keys())].reverse()) {
    const folder = new URL(url).pathname;
    if (!tried.has(folder) && !(await isUpToDate(startedLessons, folder))) return folder;
  }
  return null;
}

/**
 * Caches the lesson's page, pictures and recordings, and its content last, so that the lesson always works offline.
 * Returns false if it must be tried again later.
 */
async function downloadMediaOf(folder: string): Promise<boolean> {
  const contentReply = await downloadFile(`${folder}content.json`);
  if (!contentReply.ok) return isMissing(contentReply);
  const content = await contentReply.blob();
  const list = await downloadFile(`${folder}media.json`);
  if (!list.ok) return isMissing(list);
  const media = Object.keys((await list.json()) as MediaHashes).map((path) =>
    loadsMediaFromWeb ? courseFilesAddress + path.slice(1) : path,
  );
  const files = await caches.open(filesCacheName);
  let isWhole = true;
  // On the learner's first day, the lesson's page may have opened before this script could cache it.
  for (const address of [`${folder}index`, ...media]) {
    if (await cachedFile(files, address)) continue;
    const reply = await downloadFile(address);
    if (reply.ok) await files.put(address, reply);
    else isWhole &&= isMissing(reply);
  }
  if (!isWhole) return false;
  await files.put(`${folder}content.json`, new Response(content, contentReply));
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

/** Only status 404 means that the file doesn't exist. Other errors may pass, such as those of a restarting server. */
const isMissing = ({ status }: Response) => status === 404;

/**
 * Requests the file again while the server still makes it (status 202). Uses the browser's cached copy only if the
 * server confirms that it is current.
 */
async function downloadFile(address: string): Promise<Response> {
  const reply = await failIfConnectionLost(send(address, { cache: "no-cache" }).then(readWhole), false);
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
