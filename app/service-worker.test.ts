import { beforeEach, expect, test, vi } from "vitest";
import { FakeCache } from "./platform/fake-cache.ts";

type Handler = (event: object) => void;
let handlers: Record<string, Handler>;
let stores: Record<string, FakeCache>;
let server: Record<string, string | number | "silence" | "breaks off">;
let asked: string[];
let openPages: string[];
let progressMessages: (number | "failed")[];
const half = new TextEncoder().encode("<html>");
/** How many requests block a connection because their reply, or the rest of it, never comes. */
let hanging: number;

const open = (name: string) => (stores[name] ??= new FakeCache());
const isSilent = () => Object.values(server).includes("silence");

beforeEach(async () => {
  vi.useFakeTimers();
  vi.resetModules();
  [handlers, stores, server, asked, hanging, openPages] = [{}, {}, {}, [], 0, []];
  progressMessages = [];
  const given = {
    COURSE_VERSION: "new",
    precachedFiles: ["/home", "/assets/home.js"],
    courseBasePath: "/Spanish/",
    downloadedLessonsLocation: null,
    courseFilesAddress: "/Spanish/",
    loadsMediaFromWeb: false,
    offlinePages: { lesson: "not on this device", other: "needs a connection" },
    connectionTimeoutMs: 5000,
    navigator: {},
    location: new URL("http://x/service-worker.js"),
    BroadcastChannel: class {
      postMessage = (message: number | "failed") => progressMessages.push(message);
    },
    caches: { open: async (name: string) => open(name), has: async (name: string) => name in stores },
    self: {
      addEventListener: (kind: string, handler: Handler) => Object.assign(handlers, { [kind]: handler }),
      skipWaiting: () => {},
      clients: { matchAll: async () => openPages.map((url) => ({ url })) },
    },
    fetch: async (request: string | { url: string }, { signal, cache }: RequestInit = {}) => {
      const address = (typeof request === "string" ? request : request.url).replace("http://x", "");
      asked.push(address);
      const reply = server[address] ?? 404;
      if (reply === "silence" || isSilent()) {
        hanging++;
        signal?.addEventListener("abort", () => hanging--);
        return new Promise(() => {});
      }
      if (reply === "breaks off" && cache !== "reload") {
        hanging++;
        const start = (body: ReadableStreamDefaultController) => {
          body.enqueue(half);
          signal?.addEventListener("abort", () => {
            hanging--;
            body.error(signal.reason);
          });
        };
        return new Response(new ReadableStream({ start }));
      }
      return typeof reply === "number" ? new Response("", { status: reply }) : new Response(reply);
    },
  };
  for (const [name, value] of Object.entries(given)) vi.stubGlobal(name, value);
  await import("./service-worker.ts");
});

const request = (address: string, mode: RequestMode) =>
  new Promise<Response>((respondWith) => {
    const request = { method: "GET", mode, url: `http://x${address}`, headers: new Headers() };
    handlers.fetch!({ request, preloadResponse: undefined, respondWith, waitUntil: () => {} });
  });

/** Returns the text of the page, and the seconds until it came. */
async function opened(address: string): Promise<[text: string, seconds: number]> {
  const start = performance.now();
  const response = request(address, "navigate");
  let seconds = 0;
  const text = response.then(async (reply) => {
    seconds = Math.round((performance.now() - start) / 1000);
    return reply.text();
  });
  await vi.advanceTimersByTimeAsync(30_000);
  return [await text, seconds];
}

async function start(lesson: string): Promise<void> {
  let isOver = false;
  const waitUntil = (work: Promise<void>) =>
    work.finally(() => {
      isOver = true;
    });
  handlers.message!({ data: lesson, waitUntil });
  while (!isOver) await vi.advanceTimersByTimeAsync(1000);
}
const versionOf = async (lesson: string) => (await open("lessons").match(lesson))?.text();

const install = () =>
  new Promise<void>((done, fail) =>
    handlers.install!({ waitUntil: (work: Promise<void>) => work.then(done, fail) }),
  );
const cachedAddresses = async () =>
  (await open("files").keys()).map(({ url }) => url.replace("http://x", ""));

test("a lesson is up to date when all its existing files are cached; a failed file delays no other lesson", async () => {
  const [sound, picture, missing] = [
    "/block/1/a.mp3?000001",
    "/block/2/b.jpg?000002",
    "/block/2/c.jpg?000003",
  ];
  server = {
    "/block/1/content.json": "content",
    "/block/1/media.json": JSON.stringify({ [sound]: "000001" }),
    [sound]: 502,
    "/block/2/content.json": "content",
    "/block/2/media.json": JSON.stringify({ [picture]: "000002", [missing]: "000003" }),
    [picture]: "picture",
  };
  await open("lessons").put("/block/2/", new Response("old"));
  await start("/block/1/");
  expect([await versionOf("/block/1/"), await versionOf("/block/2/")]).toEqual(["", "new"]);
  server[sound] = "sound";
  await start("/block/1/");
  expect(await versionOf("/block/1/")).toBe("new");
  expect(asked.filter((address) => address === picture)).toHaveLength(1);
});

test("after an update, the cached lesson stays as it was until all its new files are cached", async () => {
  const [page, content, list] = ["/block/1/index", "/block/1/content.json", "/block/1/media.json"];
  const [changed, same] = ["/block/1/sound1.mp3", "/block/1/sound2.mp3"];
  const files = open("files");
  for (const address of [page, content, `${changed}?00000a`]) await files.put(address, new Response("old"));
  await files.put(same, new Response("same", { headers: { Mark: "0000020a1b" } }));
  await open("lessons").put("/block/1/", new Response("old"));
  server = {
    "/home": "new",
    "/assets/home.js": "new",
    [page]: "new",
    [content]: "new",
    [list]: JSON.stringify({ [`${changed}?000001`]: "000001", [`${same}?000002`]: "000002" }),
    [`${changed}?000001`]: 502,
  };
  const textOf = async (address: string) => (await files.match(address))?.text();
  await install();
  await start("/block/1/");
  expect([await textOf(page), await textOf(content), await textOf(`${changed}?00000a`)]).toEqual([
    "new",
    "old",
    "old",
  ]);
  server[`${changed}?000001`] = "new";
  openPages = [`http://x${page}`];
  await start("/block/1/");
  expect([await textOf(content), await textOf(`${changed}?00000a`)]).toEqual(["new", "old"]);
  openPages = [];
  await open("lessons").put("/block/1/", new Response("old"));
  await start("/block/1/");
  expect((await cachedAddresses()).sort()).toEqual(
    ["/assets/home.js", content, page, `${changed}?000001`, same, "/home"].sort(),
  );
});

test("a lesson that was opened before this script ran opens offline once it is cached", async () => {
  server = { "/block/1/index": "page", "/block/1/content.json": "content", "/block/1/media.json": "{}" };
  await start("/block/1/");
  server = { "/any": "silence" };
  expect(await opened("/block/1/index")).toEqual(["page", 5]);
});

test("on a device without room for a new version, cached pages stay with their scripts", async () => {
  const files = open("files");
  await files.put("/home", new Response("old"));
  server = { "/home": "new", "/assets/home.js": "new" };
  const { put } = files;
  files.put = async (address, file) => {
    if (address === "/assets/home.js") throw new Error("full");
    await put(address, file);
  };
  await expect(install()).rejects.toThrow("full");
  expect(await (await files.match("/home"))!.text()).toBe("old");
});

test("after a failed download of the app's files, pages get no more progress messages", async () => {
  vi.stubGlobal("fetch", async (address: string, { signal }: RequestInit = {}) => {
    if (address === "/home") return new Response("", { status: 502 });
    await new Promise((done, fail) => {
      setTimeout(done, 1000);
      signal?.addEventListener("abort", fail);
    });
    return new Response("script");
  });
  await expect(install()).rejects.toThrow("502");
  await vi.advanceTimersByTimeAsync(2000);
  expect(progressMessages).toEqual(["failed"]);
});

test("cached pages open after 5 seconds without an answer, and after 1 second once the connection is known to be lost", async () => {
  const files = open("files");
  for (const page of ["/home", "/goals/index", "/block/1/index"]) await files.put(page, new Response(page));
  server = { "/any": "silence" };
  expect(await opened("/home")).toEqual(["/home", 5]);
  expect(await opened("/goals/")).toEqual(["/goals/index", 1]);
  expect(await opened("/block/2/index")).toEqual(["not on this device", 5]);
  // The page is cached, but useless without the lesson's content (`content.json`).
  expect(await opened("/block/1/index")).toEqual(["not on this device", 5]);
  expect(hanging).toBe(0);
  server = { "/home": "new home" };
  expect(await opened("/home")).toEqual(["new home", 0]);
});

test("pages open as without a connection if a proxy can't reach the server", async () => {
  await open("files").put("/home", new Response("cached home"));
  server = { "/home": 502, "/block/2/index": 502, "/teach/": 504 };
  expect(await opened("/home")).toEqual(["cached home", 0]);
  expect(await opened("/block/2/index")).toEqual(["not on this device", 0]);
  expect(await opened("/teach/")).toEqual(["needs a connection", 0]);
});

test("a connection that breaks in the middle of a file delays pages for 5 seconds, and is closed", async () => {
  await open("files").put("/home", new Response("cached home"));
  server = { "/home": "breaks off", "/block/1/sound.mp3": "breaks off" };
  request("/block/1/sound.mp3", "no-cors");
  expect(await opened("/home")).toEqual(["cached home", 5]);
  expect(hanging).toBe(0);
});

test("a script of a new version is requested again if the connection breaks in the middle", async () => {
  server = { "/assets/new.js": "breaks off" };
  const script = request("/assets/new.js", "no-cors");
  await vi.advanceTimersByTimeAsync(5000);
  expect(await (await script).text()).toBe("breaks off");
});

test("an update is aborted when no file has arrived for a minute", async () => {
  server = { "/home": "new", "/assets/home.js": "breaks off" };
  const installed = expect(install()).rejects.toThrow("abort");
  await vi.advanceTimersByTimeAsync(60_000);
  await installed;
});

test("a cached page opens after 15 seconds without a reply, even if other requests get replies", async () => {
  await open("files").put("/home", new Response("cached home"));
  server = { "/home": "breaks off", "/block/1/sound.mp3": "sound" };
  const download = setInterval(() => request("/block/1/sound.mp3", "no-cors"), 1000);
  expect(await opened("/home")).toEqual(["cached home", 15]);
  clearInterval(download);
});

test("pages come from the network if the browser can't open its cache", async () => {
  vi.stubGlobal("caches", { open: () => Promise.reject(new Error("damaged")) });
  server = { "/home": "home" };
  expect(await opened("/home")).toEqual(["home", 0]);
});
