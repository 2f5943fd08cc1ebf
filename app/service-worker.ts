// Stands in for the files that a phone has on board, so that the next screen opens without a network too. It
// keeps every page and script of the app, and of lessons and their media what has been opened. What the network
// has comes first: a kept file is the answer when the network gives none.
//
// In the web app that learners install they choose themselves which lessons they take along. Those stand in a cache of
// their own, which the page fills and this script only reads; of other lessons nothing is kept.

/** What learners take along, and what its pages are made from. */
export interface TakenAlong {
  cacheName: string;
  webCopy: string;
  /** Pages of lessons with the same player are alike: one is on board for each run of them in a module. */
  pages: Record<string, { last: number; page: string }[]>;
}

declare const self: ServiceWorkerGlobalScope;

// The build puts these in front of the script.

/** Addresses of the app's pages and built files. */
declare const filesOnBoard: readonly string[];
/** "/Spanish/": every address also stands there. */
declare const courseFolder: string;
/** Null where every lesson that was opened is kept. */
declare const takenAlong: TakenAlong | null;
/** What stands in place of a page that is not there. */
declare const notOnBoard: { lesson: string; other: string };

const keepName = "files";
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
  const loaded = new Map<string, Response>();
  const waiting = [...filesOnBoard];
  const load = async () => {
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      const reply = await fetch(address);
      if (!reply.ok) throw new Error(`${address}: ${reply.status}`);
      loaded.set(address, new Response(await reply.blob(), reply));
      listeners.postMessage(loaded.size / filesOnBoard.length);
    }
  };
  try {
    await Promise.all(Array.from({ length: atOnce }, load));
    const files = await caches.open(keepName);
    await Promise.all([...loaded].map(([address, reply]) => files.put(address, reply)));
  } catch (fault) {
    listeners.postMessage("failed");
    throw fault;
  }
}

self.addEventListener("activate", (event) => {
  event.waitUntil(Promise.all([forgetOldScripts(), usePreload(), self.clients.claim()]));
});

/** Firefox shows its own error page when a preload fails, whatever this script answers. */
function usePreload() {
  const { navigationPreload } = self.registration;
  return /Firefox/.test(navigator.userAgent) ? navigationPreload?.disable() : navigationPreload?.enable();
}

self.addEventListener("fetch", (event) => {
  const { method, url } = event.request;
  const { origin, pathname } = new URL(url);
  const isFile = method === "GET" && origin === location.origin && !/^\/(php|development)\//.test(pathname);
  // What a page fetches from the course's folder it keeps itself.
  const isForPage = pathname.startsWith(courseFolder) && event.request.mode !== "navigate";
  if (!isFile || isForPage) return;
  event.respondWith(answer(event, keptAddress(event.request)));
  // The pronunciation trainer is one lesson too, and has its texts on board.
  const [, folder] = /^(\/[a-z]+\/\d+\/(?=content\.json$)|\/pronun\/(?=index))/.exec(pathname) ?? [];
  // The practice screen looks into many lessons for a sentence each: that opens none of them.
  const isOpened = !event.request.referrer.startsWith(`${origin}/extra/`);
  if (folder && isOpened && mayKeep(folder)) event.waitUntil(keepMediaOf(folder));
});

/** Built scripts and styles carry their content's mark in their names: they never change, only go out of use. */
const isMarked = (address: string) => address.startsWith("/assets/");

const mayKeep = (address: string) => !takenAlong || !(address.split("/")[1]! in takenAlong.pages);

/** The page of an account is for who is logged in, not for whoever opens it next. */
const isPersonal = ({ headers }: Response) => headers.get("Cache-Control") === "no-store";

/** A page is one file, whatever parameters it is opened with. */
function keptAddress({ mode, url }: Request): string {
  const { pathname, search } = new URL(url);
  if (mode !== "navigate") return pathname + search;
  const page = pathname.startsWith(courseFolder) ? pathname.slice(courseFolder.length - 1) : pathname;
  return page === "/" ? "/index" : page.replace(/\.html$/, "");
}

async function answer(event: FetchEvent, address: string): Promise<Response> {
  const range = event.request.headers.get("Range");
  const files = await caches.open(keepName);
  const kept = (await files.match(address)) ?? (takenAlong && (await fromLesson(takenAlong, address, files)));
  if (kept && isMarked(address)) return kept;
  try {
    const fresh = fromNetwork(event);
    const reply = await (kept ? inTime(fresh) : fresh);
    if (kept && reply.status >= 500) return partOf(kept, range);
    // A full device keeps no more files; the screen has its answer all the same.
    if (reply.status === 200 && mayKeep(address) && !isPersonal(reply))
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

async function keepMediaOf(folder: string): Promise<void> {
  await new Promise((done) => setTimeout(done, headStartMs));
  const list = await fetch(`${folder}media.json`).catch(() => null);
  if (!list?.ok) return;
  const files = await caches.open(keepName);
  for (const address of (await list.json()) as string[]) {
    if (await files.match(address)) continue;
    const reply = await wholeFile(address).catch(() => null);
    if (reply?.ok) await files.put(address, reply).catch(() => {});
  }
}

/** The server answers 202 while it is still making a file. */
async function wholeFile(address: string): Promise<Response> {
  const reply = await fetch(address);
  return reply.status === 202 ? wholeFile(address) : reply;
}

function insteadOf(address: string): Response {
  const page = /^\/[a-z]+\/\d+\//.test(address) ? notOnBoard.lesson : notOnBoard.other;
  return new Response(page, { status: 503, headers: { "Content-Type": "text/html; charset=utf-8" } });
}

async function forgetOldScripts(): Promise<void> {
  const files = await caches.open(keepName);
  const addresses = (await files.keys()).map((request) => new URL(request.url).pathname);
  const old = addresses.filter((address) => isMarked(address) && !filesOnBoard.includes(address));
  await Promise.all(old.map((address) => files.delete(address)));
}
