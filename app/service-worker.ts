// Caches every page and script of the app, and the lessons that were opened with their media, so that screens open
// without a network. The network comes first: a cached file is the answer when none comes from there.
//
// A new version brings new pages of the lessons that were opened, since the old ones ask for scripts that are gone.
// Records name each picture and recording with the mark of its content, so that a cached file of an older version is never
// taken for the new one. Changed files are fetched in the background. The new record replaces the cached one after them:
// until then the lesson opens without a network as it was.
//
// In the web app that learners install they choose themselves which lessons they take along. Those stand in a cache of
// their own, which the page fills and this script only reads; of other lessons nothing is kept.

import type { MediaList } from "../course/records.ts";

/** What learners take along, and what its pages are made from. */
export interface DownloadedLessons {
  cacheName: string;
  webCopy: string;
  /** Pages of lessons with the same player are alike: one is on board for each run of them in a module. */
  pages: Record<string, { last: number; page: string }[]>;
}

declare const self: ServiceWorkerGlobalScope;

/** Another one whenever lessons or their media may have changed. The build puts the text in this name's place. */
declare const COURSE_EDITION: string;

// The build puts these in front of the script.

/** Addresses of the app's pages and built files. */
declare const precachedFiles: readonly string[];
/** "/Spanish/": every address also stands there. */
declare const courseFolder: string;
/** Null where every lesson that was opened is kept. */
declare const downloadedLessons: DownloadedLessons | null;
/** Where the app has its media from, when not from its own host. */
declare const mediaFrom: string | null;
/** What stands in place of a page that is not there. */
declare const offlinePages: { lesson: string; other: string };
/** A connection over which nothing comes for so long counts as none. */
declare const connectionTimeoutMs: number;

// The app opens both, too, to make room. This script must be one file: what it shares with the app stands in both.

const keepName = "files";
/** Has the folder of each lesson whose media are kept, with the edition of the course that they are all there of. */
const lessonsName = "lessons";
/** Browsers open six connections to a server: the login must not queue behind the files of all screens. */
const atOnce = 3;
/** An opened lesson has the network to itself for this long, before the rest of its media is fetched. */
const headStartMs = 10_000;

self.addEventListener("install", (event) => {
  event.waitUntil(takeOnBoard().then(() => self.skipWaiting()));
});

/** All or nothing: the files of two versions don't fit together. Pages hear how far it is. */
async function takeOnBoard(): Promise<void> {
  const listeners = new BroadcastChannel("files on board");
  const files = await caches.open(keepName);
  await noteLessons(files);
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
    await Promise.all(Array.from({ length: atOnce }, load));
    const isPage = (address: string) => !/\.\w+$/.test(address);
    const put = (address: string) => {
      const reply = loaded.get(address)!;
      return reply.ok ? files.put(address, reply) : files.delete(address);
    };
    // On a full device this fails, and cached pages still need their own scripts: new pages come last.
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

/** Pages of opened lessons, and the records of those whose media are not kept. */
async function openedLessons(files: Cache): Promise<string[]> {
  const lessons = await caches.open(lessonsName);
  const kept = new Set((await lessons.keys()).map(({ url }) => new URL(url).pathname));
  return (await lessonFiles(files)).filter((address) => !kept.has(address.replace("content.json", "")));
}

/** Earlier versions kept the media of every opened lesson, and made no note of it. */
async function noteLessons(files: Cache): Promise<void> {
  if (await caches.has(lessonsName)) return;
  const lessons = await caches.open(lessonsName);
  for (const address of await lessonFiles(files))
    if (address.endsWith("/content.json"))
      await lessons.put(address.replace("content.json", ""), new Response());
}

self.addEventListener("activate", (event) => {
  event.waitUntil(Promise.all([forgetOldFiles(), usePreload(), self.clients.claim()]));
  // No page waits for this.
  bringMedia();
});

/** Firefox shows its own error page when a preload fails, whatever this script answers. */
function usePreload() {
  const { navigationPreload } = self.registration;
  return /Firefox/.test(navigator.userAgent) ? navigationPreload?.disable() : navigationPreload?.enable();
}

self.addEventListener("fetch", (event) => {
  const { method, url } = event.request;
  const { origin, pathname } = new URL(url);
  const isOwn = origin === location.origin && !/^\/(php|development)\//.test(pathname);
  // What a page fetches from the course's folder it keeps itself.
  const isForPage = pathname.startsWith(courseFolder) && event.request.mode !== "navigate";
  const isMedia = mediaFrom !== null && url.startsWith(new URL(mediaFrom, location.href).href);
  if (method !== "GET" || !(isMedia || (isOwn && !isForPage))) return;
  // A browser that can't open its store of kept files still has the network.
  event.respondWith(answer(event, keptAddress(event.request)).catch(() => fetch(event.request)));
  if (event.request.mode === "navigate") event.waitUntil(bringMedia());
});

/** A page names the folder of a lesson when the learner starts it. Its cover alone fetches no media ahead. */
self.addEventListener("message", (event) => {
  const folder = String(event.data);
  if (mayKeep(folder)) event.waitUntil(cacheMediaOf(folder));
});

/**
 * Changes only with the app itself, so that a kept file is the answer at once: scripts and styles, which carry their
 * content's mark in their names, and the dictionary's lists.
 */
const comesWithApp = (address: string) => /^\/(?:assets\/|dict\/.+\.json$)/.test(address);

/** The mark of a picture or recording, in its address: "/block/12/sounds/sound5.mp3?4f2a81". */
const markIn = (address: string) => /\.(?:mp3|jpg|png)\?([0-9a-f]{6})$/.exec(address)?.[1];

const mayKeep = (address: string) =>
  !downloadedLessons || !(address.split("/")[1]! in downloadedLessons.pages);

/** Pages of an account are not cached: somebody else may open the browser next. */
const isPersonal = ({ headers }: Response) => headers.get("Cache-Control") === "no-store";

/** A page is one file, whatever parameters it is opened with. */
function keptAddress({ mode, url }: Request): string {
  const { origin, pathname, search } = new URL(url);
  if (origin !== location.origin) return url;
  if (mode !== "navigate") return pathname + search;
  const page = pathname.startsWith(courseFolder) ? pathname.slice(courseFolder.length - 1) : pathname;
  return page.replace(/\/$/, "/index").replace(/\.html$/, "");
}

async function answer(event: FetchEvent, address: string): Promise<Response> {
  const range = event.request.headers.get("Range");
  const files = await caches.open(keepName);
  const kept =
    (await keptFile(files, address)) ??
    (downloadedLessons ? await fromLesson(downloadedLessons, address, files) : undefined);
  if (kept && (comesWithApp(address) || markIn(address))) return partOf(kept, range);
  const fresh = fromNetwork(event);
  event.waitUntil(fresh.then((reply) => keep(files, address, reply)).catch(() => {}));
  const isPage = event.request.mode === "navigate";
  try {
    // Other files may wait behind many, or for a server that makes them: only a line that is known to be silent ends that.
    const isLimited = kept || isPage || line.isSilent;
    const reply = await (isLimited ? unlessSilent(fresh, kept !== undefined) : fresh);
    return partOf(kept && reply.status >= 500 ? kept : reply, range);
  } catch {
    if (kept) return partOf(kept, range);
    return isPage ? insteadOf(address) : Response.error();
  }
}

/** Earlier versions kept a lesson's media without their marks in the address, but in a header. */
async function keptFile(files: Cache, address: string): Promise<Response | undefined> {
  const kept = await files.match(address);
  // The connection may have gone between a lesson's page and its record: the page alone has nothing to show.
  const record = address.replace(/^(\/[a-z]+\/)0*(\d+\/)index$/, "$1$2content.json");
  if (kept && record !== address && !(await files.match(record))) return undefined;
  const mark = markIn(address);
  if (kept || !mark) return kept;
  const older = await files.match(address.split("?")[0]!);
  return older?.headers.get("Mark")?.startsWith(mark) ? older : undefined;
}

/** A full device keeps no more files; the screen has its answer all the same. */
async function keep(files: Cache, address: string, reply: Response): Promise<void> {
  if (reply.status !== 200 || !mayKeep(address) || isPersonal(reply)) return;
  const copy = reply.clone();
  // Another version's file at the same place.
  if (markIn(address)) await files.delete(address, { ignoreSearch: true });
  await files.put(address, copy);
}

async function fromLesson({ cacheName, webCopy, pages }: DownloadedLessons, address: string, files: Cache) {
  const lessons = await caches.open(cacheName);
  const [, module, number] = /^\/([a-z]+)\/(\d+)\/index$/.exec(address) ?? [];
  const page = module && pages[module]?.find(({ last }) => Number(number) <= last)?.page;
  if (!page) return lessons.match(webCopy + address.slice(1));
  const isThere = await lessons.match(`${webCopy}${module}/${number}/images/background.png`);
  return isThere && files.match(page);
}

/** Always the whole file, so that it can be kept. */
function fromNetwork({ request, preloadResponse }: FetchEvent): Promise<Response> {
  if (request.mode !== "navigate") return answered(request.url, { cache: request.cache });
  return answered(request, {}, preloadResponse);
}

/** When the network last answered, and whether it has fallen silent since. */
const line = { heardAt: 0, isSilent: false };

/** Requests that have no answer yet. */
const unanswered = new Set<AbortController>();

/** `preload`: what the browser may have asked for already. */
async function answered(
  request: Request | string,
  options: RequestInit,
  preload?: Promise<Response | undefined>,
): Promise<Response> {
  const patience = new AbortController();
  const { signal } = patience;
  unanswered.add(patience);
  const ended = new Promise<never>((_, reject) => {
    signal.addEventListener("abort", () => reject(signal.reason));
  });
  const reply = async () => (await preload) ?? fetch(request, { ...options, signal });
  try {
    return heard(await Promise.race([reply(), ended]));
  } finally {
    unanswered.delete(patience);
  }
}

function heard(reply: Response): Response {
  line.heardAt = performance.now();
  line.isSilent = false;
  return reply;
}

/**
 * Fails when nothing at all comes over the line for a while. A line that is known to be silent gets only a moment for what
 * is kept: a start opens several pages one after the other.
 */
async function unlessSilent(reply: Promise<Response>, isKept: boolean): Promise<Response> {
  let hasCome = false;
  const silence = async () => {
    const since = performance.now();
    while (!hasCome) {
      const patienceMs = isKept && line.isSilent ? connectionTimeoutMs / 5 : connectionTimeoutMs;
      const restMs = Math.max(since, line.heardAt) + patienceMs - performance.now();
      if (restMs <= 0) break;
      await new Promise((done) => setTimeout(done, restMs));
    }
    if (!hasCome) {
      line.isSilent = true;
      // Browsers open six connections to a server. Silent ones would take them all, also when the line is back.
      for (const patience of unanswered) patience.abort();
    }
    throw new Error("Nothing comes over the line.");
  };
  return Promise.race([reply, silence()]).finally(() => {
    hasCome = true;
  });
}

/** Sound players ask for parts of a file, and some play nothing else. */
async function partOf(reply: Response, range: string | null): Promise<Response> {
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

/** Keeps all that a lesson shows and says. */
async function cacheMediaOf(folder: string): Promise<void> {
  const lessons = await caches.open(lessonsName);
  if (!(await isWhole(lessons, folder))) await lessons.put(folder, new Response());
  await bringMedia();
}

const isWhole = async (lessons: Cache, folder: string) =>
  (await (await lessons.match(folder))?.text()) === COURSE_EDITION;

let bringing: Promise<void> | undefined;

/** Learners who pay for every byte say so in their browser. They keep what they have seen and heard. */
const savesData = () => (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;

/** What lessons lack, or have of an older edition. What can't be had now is tried again at the next visit. */
function bringMedia(): Promise<void> {
  const bringAll = async () => {
    await new Promise((done) => setTimeout(done, headStartMs));
    if (savesData()) return;
    const lessons = await caches.open(lessonsName);
    const tried = new Set<string>();
    for (let folder = await unfinished(tried); folder; folder = await unfinished(tried)) {
      tried.add(folder);
      if (await bringMediaOf(folder)) await lessons.put(folder, new Response(COURSE_EDITION));
    }
  };
  bringing ??= bringAll()
    .catch(() => {}) // without a connection
    .finally(() => {
      bringing = undefined;
    });
  return bringing;
}

/** The lesson that was opened last comes first. */
async function unfinished(tried: ReadonlySet<string>): Promise<string | null> {
  const lessons = await caches.open(lessonsName);
  for (const { url } of [...(await lessons.keys())].reverse()) {
    const folder = new URL(url).pathname;
    if (!tried.has(folder) && !(await isWhole(lessons, folder))) return folder;
  }
  return null;
}

/**
 * False when the server can't give all of it now. The record comes last, so that the cached one has its media until then.
 * A full device keeps the lesson as it was.
 */
async function bringMediaOf(folder: string): Promise<boolean> {
  const record = await wholeFile(`${folder}content.json`);
  if (!record.ok) return isMissing(record);
  const content = await record.blob();
  const list = await wholeFile(`${folder}media.json`);
  if (!list.ok) return isMissing(list);
  const media = Object.keys((await list.json()) as MediaList).map((path) =>
    mediaFrom === null ? path : mediaFrom + path.slice(1),
  );
  const files = await caches.open(keepName);
  let isThere = true;
  for (const address of media) {
    if (await keptFile(files, address)) continue;
    const reply = await wholeFile(address);
    if (reply.ok) await files.put(address, reply);
    else isThere &&= isMissing(reply);
  }
  if (!isThere) return false;
  await files.put(`${folder}content.json`, new Response(content, record));
  // A page that was opened before the update still asks for the old files. The next version deletes them then.
  const pages = await self.clients.matchAll();
  if (!pages.some(({ url }) => url.includes(folder))) await forgetReplaced(files, media);
  return true;
}

/** Deletes what other versions had at the addresses of these media. */
async function forgetReplaced(files: Cache, media: readonly string[]): Promise<void> {
  const placeOf = (url: string) => url.split("?")[0]!;
  const kept = new Set((await files.keys()).map(({ url }) => url));
  const urls = media.map((address) => new URL(address, location.href).href).filter((url) => kept.has(url));
  const current = new Map(urls.map((url) => [placeOf(url), url]));
  for (const url of kept) if ((current.get(placeOf(url)) ?? url) !== url) await files.delete(url);
}

/** There is no such file. All other errors pass: a server that starts again, or has too much to do. */
const isMissing = ({ status }: Response) => status === 404;

/** The server answers 202 while it is still making a file. What the browser itself has kept may be of another version. */
async function wholeFile(address: string): Promise<Response> {
  const reply = await unlessSilent(answered(address, { cache: "no-cache" }), false);
  return reply.status === 202 ? wholeFile(address) : reply;
}

function insteadOf(address: string): Response {
  const page = /^\/[a-z]+\/\d+\//.test(address) ? offlinePages.lesson : offlinePages.other;
  return new Response(page, { status: 503, headers: { "Content-Type": "text/html; charset=utf-8" } });
}

async function forgetOldFiles(): Promise<void> {
  const files = await caches.open(keepName);
  const addresses = (await files.keys()).map((request) => new URL(request.url).pathname);
  const old = addresses.filter((address) => comesWithApp(address) && !precachedFiles.includes(address));
  await Promise.all(old.map((address) => files.delete(address)));
}
