// Stands in for the files that a phone has on board, so that the next screen opens without a network too. It
// keeps every page and script of the app, and of lessons and their media what has been opened. What the network
// has comes first: a kept file is the answer when the network gives none.
//
// A new version brings new pages and records of the lessons that were opened, since the old ones ask for scripts that
// are gone. Their media follow while the learner goes on.
//
// In the web app that learners install they choose themselves which lessons they take along. Those stand in a cache of
// their own, which the page fills and this script only reads; of other lessons nothing is kept.

import type { MediaList } from "../course/records.ts";

/** What learners take along, and what its pages are made from. */
export interface TakenAlong {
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
declare const filesOnBoard: readonly string[];
/** "/Spanish/": every address also stands there. */
declare const courseFolder: string;
/** Null where every lesson that was opened is kept. */
declare const takenAlong: TakenAlong | null;
/** Where the app has its media from, when not from its own host. */
declare const mediaFrom: string | null;
/** What stands in place of a page that is not there. */
declare const notOnBoard: { lesson: string; other: string };

// The app opens both, too, to make room. This script must be one file: what it shares with the app stands in both.

const keepName = "files";
/** Has the folder of each lesson whose media are kept, with the edition of the course that they are all there of. */
const lessonsName = "lessons";
/** Media that are kept for a lesson carry their mark from its list. */
const markHeader = "Mark";
/** Browsers open six connections to a server: the login must not queue behind the files of all screens. */
const atOnce = 3;
/** How long the network may take over something that is kept. */
const patienceMs = 4000;
/** An opened lesson has the network to itself for this long, before the rest of its media is fetched. */
const headStartMs = 10_000;

self.addEventListener("install", (event) => {
  event.waitUntil(takeOnBoard().then(() => self.skipWaiting()));
});

/** All or nothing: the files of two versions don't fit together. Pages hear how far it is. */
async function takeOnBoard(): Promise<void> {
  const listeners = new BroadcastChannel("files on board");
  const files = await caches.open(keepName);
  const addresses = [...filesOnBoard, ...(await openedLessons(files))];
  const loaded = new Map<string, Response>();
  const waiting = [...addresses];
  const load = async () => {
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      const reply = await fetch(address);
      const isLessonGone = reply.status === 404 && !filesOnBoard.includes(address);
      if (!reply.ok && !isLessonGone) throw new Error(`${address}: ${reply.status}`);
      loaded.set(address, new Response(await reply.blob(), reply));
      listeners.postMessage(loaded.size / addresses.length);
    }
  };
  try {
    await Promise.all(Array.from({ length: atOnce }, load));
    await Promise.all(
      [...loaded].map(([address, reply]) => (reply.ok ? files.put(address, reply) : files.delete(address))),
    );
    await noteLessons(addresses);
  } catch (fault) {
    listeners.postMessage("failed");
    throw fault;
  }
}

async function openedLessons(files: Cache): Promise<string[]> {
  const kept = (await files.keys()).map(({ url }) => url.slice(location.origin.length));
  return kept.filter((address) => /^\/[a-z]+\/\d+\/(index|content\.json)$/.test(address));
}

/** Earlier versions kept the media of every opened lesson, and made no note of it. */
async function noteLessons(opened: readonly string[]): Promise<void> {
  if (await caches.has(lessonsName)) return;
  const lessons = await caches.open(lessonsName);
  for (const address of opened)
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
  event.respondWith(answer(event, keptAddress(event.request)));
  if (event.request.mode === "navigate") event.waitUntil(bringMedia());
});

/** A page names the folder of a lesson that the learner has started: who only looks at its cover pays for no more. */
self.addEventListener("message", (event) => {
  const folder = String(event.data);
  if (mayKeep(folder)) event.waitUntil(keepMediaOf(folder));
});

/**
 * Changes only with the app itself, so that a kept file is the answer at once: scripts and styles, which carry their
 * content's mark in their names, and the dictionary's lists.
 */
const comesWithApp = (address: string) => /^\/(?:assets\/|dict\/.+\.json$)/.test(address);

const mayKeep = (address: string) => !takenAlong || !(address.split("/")[1]! in takenAlong.pages);

/** The page of an account is for who is logged in, not for whoever opens it next. */
const isPersonal = ({ headers }: Response) => headers.get("Cache-Control") === "no-store";

/** A page is one file, whatever parameters it is opened with. */
function keptAddress({ mode, url }: Request): string {
  const { origin, pathname, search } = new URL(url);
  if (origin !== location.origin) return url;
  if (mode !== "navigate") return pathname + search;
  const page = pathname.startsWith(courseFolder) ? pathname.slice(courseFolder.length - 1) : pathname;
  return page === "/" ? "/index" : page.replace(/\.html$/, "");
}

async function answer(event: FetchEvent, address: string): Promise<Response> {
  const range = event.request.headers.get("Range");
  const files = await caches.open(keepName);
  const kept = (await files.match(address)) ?? (takenAlong && (await fromLesson(takenAlong, address, files)));
  if (kept && comesWithApp(address)) return kept;
  try {
    const fresh = fromNetwork(event);
    const reply = await (kept ? inTime(fresh) : fresh);
    if (kept && reply.status >= 500) return partOf(kept, range);
    const isKeptOnPurpose = kept?.headers.has(markHeader);
    // A full device keeps no more files; the screen has its answer all the same.
    if (reply.status === 200 && mayKeep(address) && !isPersonal(reply) && !isKeptOnPurpose)
      event.waitUntil(files.put(address, reply.clone()).catch(() => {}));
    return partOf(reply, range);
  } catch {
    if (kept) return partOf(kept, range);
    return event.request.mode === "navigate" ? insteadOf(address) : Response.error();
  }
}

async function fromLesson({ cacheName, webCopy, pages }: TakenAlong, address: string, files: Cache) {
  const lessons = await caches.open(cacheName);
  const [, module, number] = /^\/([a-z]+)\/(\d+)\/index$/.exec(address) ?? [];
  const page = module && pages[module]?.find(({ last }) => Number(number) <= last)?.page;
  if (!page) return lessons.match(webCopy + address.slice(1));
  const isThere = await lessons.match(`${webCopy}${module}/${number}/images/background.png`);
  return isThere && files.match(page);
}

/** Always the whole file, so that it can be kept. */
async function fromNetwork({ request, preloadResponse }: FetchEvent): Promise<Response> {
  if (request.mode === "navigate") return (await preloadResponse) ?? fetch(request);
  return fetch(request.url, { cache: request.cache });
}

function inTime(reply: Promise<Response>): Promise<Response> {
  return Promise.race([reply, new Promise<never>((_, reject) => setTimeout(reject, patienceMs))]);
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
async function keepMediaOf(folder: string): Promise<void> {
  const lessons = await caches.open(lessonsName);
  if (!(await isWhole(lessons, folder))) await lessons.put(folder, new Response());
  await bringMedia();
}

const isWhole = async (lessons: Cache, folder: string) =>
  (await (await lessons.match(folder))?.text()) === COURSE_EDITION;

let bringing: Promise<void> | undefined;

/** Learners who pay for every byte say so in their browser. They keep what they have seen and heard. */
const savesData = () => (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;

/** What lessons lack, or have of an older edition. Without a connection it goes on at the next visit. */
function bringMedia(): Promise<void> {
  const bringAll = async () => {
    await new Promise((done) => setTimeout(done, headStartMs));
    if (savesData()) return;
    for (let folder = await unfinished(); folder; folder = await unfinished()) {
      if (!(await bringMediaOf(folder))) return;
      await (await caches.open(lessonsName)).put(folder, new Response(COURSE_EDITION));
    }
  };
  bringing ??= bringAll().finally(() => {
    bringing = undefined;
  });
  return bringing;
}

/** The lesson that was opened last comes first. */
async function unfinished(): Promise<string | null> {
  const lessons = await caches.open(lessonsName);
  for (const { url } of [...(await lessons.keys())].reverse()) {
    const folder = new URL(url).pathname;
    if (!(await isWhole(lessons, folder))) return folder;
  }
  return null;
}

/** False when the connection is gone. */
async function bringMediaOf(folder: string): Promise<boolean> {
  try {
    const list = await fetch(`${folder}media.json`);
    const files = await caches.open(keepName);
    const media: MediaList = list.ok ? await list.json() : {};
    for (const [path, mark] of Object.entries(media)) {
      const address = mediaFrom === null ? path : mediaFrom + path.slice(1);
      if ((await files.match(address))?.headers.get(markHeader) === mark) continue;
      const reply = await wholeFile(address);
      const headers = { ...Object.fromEntries(reply.headers), [markHeader]: mark };
      // A full device keeps no more.
      if (reply.ok) await files.put(address, new Response(await reply.blob(), { headers })).catch(() => {});
    }
    return true;
  } catch {
    return false;
  }
}

/** The server answers 202 while it is still making a file. What the browser itself has kept may be of another version. */
async function wholeFile(address: string): Promise<Response> {
  const reply = await fetch(address, { cache: "no-cache" });
  return reply.status === 202 ? wholeFile(address) : reply;
}

function insteadOf(address: string): Response {
  const page = /^\/[a-z]+\/\d+\//.test(address) ? notOnBoard.lesson : notOnBoard.other;
  return new Response(page, { status: 503, headers: { "Content-Type": "text/html; charset=utf-8" } });
}

async function forgetOldFiles(): Promise<void> {
  const files = await caches.open(keepName);
  const addresses = (await files.keys()).map((request) => new URL(request.url).pathname);
  const old = addresses.filter((address) => comesWithApp(address) && !filesOnBoard.includes(address));
  await Promise.all(old.map((address) => files.delete(address)));
}
