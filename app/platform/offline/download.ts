// Downloads files for use without a connection, over connections that may break at any moment.

import { fetchWhole } from "../fetch-whole.ts";

const attempts = 3;
const retryDelayMs = 1500;

/** True for addresses with a hash of the file's content: "/assets/home-BHfVwUJj.js", "/block/12/sounds/a.mp3?4f2a81". */
const neverChanges = (address: string) => /^\/assets\/|\?[0-9a-f]{6}$/.test(address);

/**
 * True for a page without the app's scripts. Networks that ask for a login reply to all requests with their own page,
 * and with status 200.
 */
async function isPageOfNetwork(reply: Response): Promise<boolean> {
  const isPage = reply.headers.get("Content-Type")?.startsWith("text/html") ?? false;
  return isPage && !(await reply.clone().text()).includes("/assets/");
}

/**
 * Returns the current version of a file, or null if the server doesn't have it. Tries three times, because one broken
 * reply must not end the download of many files.
 */
export async function download(address: string, timeoutMs: number): Promise<Response | null> {
  const cached = neverChanges(address) ? await caches.match(address) : undefined;
  if (cached) return cached;
  // The copy in the browser's own cache may be outdated.
  const cache = neverChanges(address) ? "default" : "no-cache";
  for (let attempt = 1; ; attempt++) {
    try {
      const reply = await fetchWhole(address, { timeoutMs, cache });
      if (reply.ok && !(await isPageOfNetwork(reply))) return reply;
      if (reply.status === 404) return null;
      throw new Error(`${address}: ${reply.status}`);
    } catch (error) {
      if (attempt === attempts) throw error;
      await new Promise((done) => setTimeout(done, retryDelayMs));
    }
  }
}

/** Handles `count` items at a time. If one fails, the others go on, so that the next try has less to do. */
export async function inParallel<Item>(
  count: number,
  items: readonly Item[],
  handle: (item: Item) => Promise<void>,
): Promise<void> {
  const waiting = [...items];
  const handleNext = async () => {
    for (let item = waiting.shift(); item; item = waiting.shift()) await handle(item);
  };
  const results = await Promise.allSettled(Array.from({ length: count }, handleNext));
  for (const result of results) if (result.status === "rejected") throw result.reason;
}
