// Stands in for the files that a phone has on board, so that the next screen opens without a network too. It
// keeps every page and script of the app, and of lessons and their media what has been opened. What the network
// has comes first: a kept file is the answer when the network gives none.

export {};

declare const self: ServiceWorkerGlobalScope;

/** Addresses of the app's pages and built files. The build puts the list in front of this script. */
declare const filesOnBoard: readonly string[];

const keepName = "files";
/** How long the network may take over something that is kept. */
const patienceMs = 4000;
/** An opened lesson has the network to itself for this long, before the rest of its media is fetched. */
const headStartMs = 10_000;

self.addEventListener("install", (event) => {
  event.waitUntil(
    caches
      .open(keepName)
      .then((kept) => kept.addAll(filesOnBoard))
      .then(() => self.skipWaiting()),
  );
});

self.addEventListener("activate", (event) => {
  event.waitUntil(
    Promise.all([forgetOldScripts(), self.registration.navigationPreload?.enable(), self.clients.claim()]),
  );
});

self.addEventListener("fetch", (event) => {
  const { method, url } = event.request;
  const { origin, pathname } = new URL(url);
  const isFile = method === "GET" && origin === location.origin && !/^\/(php|development)\//.test(pathname);
  if (!isFile) return;
  event.respondWith(answer(event, keptAddress(event.request)));
  // The pronunciation trainer is one lesson too, and has its texts on board.
  const [, folder] = /^(\/[a-z]+\/\d+\/(?=content\.json$)|\/pronun\/(?=index))/.exec(pathname) ?? [];
  // The practice screen looks into many lessons for a sentence each: that opens none of them.
  const isOpened = !event.request.referrer.startsWith(`${origin}/extra/`);
  if (folder && isOpened) event.waitUntil(keepMediaOf(folder));
});

/** Built scripts and styles carry their content's mark in their names: they never change, only go out of use. */
const isMarked = (address: string) => address.startsWith("/assets/");

/** A page is one file, whatever parameters it is opened with. */
function keptAddress({ mode, url }: Request): string {
  const { pathname, search } = new URL(url);
  if (mode !== "navigate") return pathname + search;
  return pathname === "/" ? "/index" : pathname.replace(/\.html$/, "");
}

async function answer(event: FetchEvent, address: string): Promise<Response> {
  const range = event.request.headers.get("Range");
  const files = await caches.open(keepName);
  const kept = await files.match(address);
  if (kept && isMarked(address)) return kept;
  try {
    const fresh = fromNetwork(event);
    const reply = await (kept ? inTime(fresh) : fresh);
    if (kept && reply.status >= 500) return partOf(kept, range);
    // A full device keeps no more files; the screen has its answer all the same.
    if (reply.status === 200) event.waitUntil(files.put(address, reply.clone()).catch(() => {}));
    return partOf(reply, range);
  } catch {
    if (kept) return partOf(kept, range);
    return event.request.mode === "navigate" ? notOnBoard() : Response.error();
  }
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

function notOnBoard(): Response {
  const page = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Offline</title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body { max-width: 24rem; margin: 20vh auto; padding: 1rem; font: 1.125rem/1.5 system-ui, sans-serif; text-align: center; }
a { display: inline-block; padding: .75rem 1.5rem; }</style>
<h1>Not on this device yet</h1><p>Open this lesson once with a connection. From then on it opens without one.</p>
<a href="/home">Home</a></html>`;
  return new Response(page, { status: 503, headers: { "Content-Type": "text/html; charset=utf-8" } });
}

async function forgetOldScripts(): Promise<void> {
  const files = await caches.open(keepName);
  const addresses = (await files.keys()).map((request) => new URL(request.url).pathname);
  const old = addresses.filter((address) => isMarked(address) && !filesOnBoard.includes(address));
  await Promise.all(old.map((address) => files.delete(address)));
}
