import { beforeEach, describe, expect, test, vi } from "vitest";
import { FakeCaches } from "./platform/offline/fake-cache.ts";

type Handlers = Record<string, (event: object) => void>;
/** What the server replies: the text of a file, a status, or nothing at all. */
type Reply = string | number | "silence" | "broken once";

const lessonFiles = ["/block/1/content.json", "/block/1/a.mp3?00000a"];
const filesOf = (version: string) => [
  "/home",
  "/dict/words.json",
  "/block/1/index?for-all",
  `/assets/${version}.js`,
];

let stores: FakeCaches;
let server: Record<string, Reply>;
let requested: string[];
/** How many requests block a connection because their reply never comes. */
let hanging: number;
let progressMessages: (number | "failed")[];
let openPages: string[];
const unregister = vi.fn();

/** Puts a version on the server: each file contains the name of the version. */
function release(version: string): void {
  server = Object.fromEntries([...filesOf(version), ...lessonFiles].map((address) => [address, version]));
  server["/service-worker.js"] = `builtApp={version:"${version}"}`;
  server["/block/1/media.json"] = '{"/block/1/a.mp3?00000a":"00000a"}';
}

/** Starts the service worker of this version, and returns its event handlers. */
async function startWorker(version: string): Promise<Handlers> {
  const handlers: Handlers = {};
  vi.resetModules();
  vi.stubGlobal("COURSE_VERSION", version);
  vi.stubGlobal("builtApp", {
    version,
    files: filesOf(version),
    lessonPages: { block: [{ last: 9, page: "/block/1/index?for-all" }] },
    offlinePages: { lesson: "not on this device", other: "needs a connection" },
  });
  vi.stubGlobal("self", {
    addEventListener: (kind: string, handler: Handlers[string]) =>
      Object.assign(handlers, { [kind]: handler }),
    skipWaiting: () => {},
    registration: { waiting: null, active: {}, unregister },
    clients: { claim: async () => {}, matchAll: async () => openPages.map((url) => ({ url })) },
  });
  await import("./service-worker.ts");
  return handlers;
}

beforeEach(() => {
  vi.useFakeTimers();
  [stores, requested, progressMessages, openPages, hanging] = [new FakeCaches(), [], [], [], 0];
  vi.stubGlobal("location", new URL("http://x/service-worker.js"));
  vi.stubGlobal("caches", stores);
  vi.stubGlobal("navigator", {
    onLine: true,
    locks: { request: (_: string, work: () => Promise<unknown>) => work() },
  });
  vi.stubGlobal(
    "BroadcastChannel",
    class {
      postMessage = (message: number | "failed") => progressMessages.push(message);
    },
  );
  vi.stubGlobal("fetch", async (request: string | { url: string }, { signal, cache }: RequestInit = {}) => {
    const address = (typeof request === "string" ? request : request.url).replace("http://x", "");
    if (cache === "only-if-cached") return new Response("seen before");
    requested.push(address);
    const reply = server[address] ?? 404;
    if (reply === "silence" || server.all === "silence") {
      hanging++;
      return new Promise((_, fail) => {
        signal?.addEventListener("abort", () => {
          hanging--;
          fail(signal.reason);
        });
      });
    }
    if (reply === "broken once") {
      server[address] = "repaired";
      throw new TypeError("The connection broke.");
    }
    if (typeof reply === "number") return new Response("", { status: reply });
    return new Response(reply, reply.startsWith("<") ? { headers: { "Content-Type": "text/html" } } : {});
  });
});

/** Sends an event that the service worker extends with `waitUntil`, and lets the time pass until its work is over. */
async function dispatch(handlers: Handlers, kind: string, event: object = {}): Promise<void> {
  let result: PromiseSettledResult<void> | undefined;
  const waitUntil = async (work: Promise<void>) => {
    [result] = await Promise.allSettled([work]);
  };
  handlers[kind]!({ ...event, waitUntil });
  while (!result) await vi.advanceTimersByTimeAsync(1000);
  if (result.status === "rejected") throw result.reason;
}

async function install(version: string): Promise<Handlers> {
  const handlers = await startWorker(version);
  await dispatch(handlers, "install");
  await dispatch(handlers, "activate");
  return handlers;
}

/** Returns the text of the reply, and the seconds until it came. */
async function open(handlers: Handlers, address: string, mode = "no-cors"): Promise<[string, number]> {
  const start = performance.now();
  let seconds = 0;
  const reply = new Promise<Response>((respondWith) => {
    const request = { method: "GET", mode, url: `http://x${address}`, headers: new Headers() };
    handlers.fetch!({ request, respondWith, waitUntil: () => {} });
  }).then((response) => {
    seconds = Math.round((performance.now() - start) / 1000);
    return response.text();
  });
  await vi.advanceTimersByTimeAsync(60_000);
  return [await reply, seconds];
}
const openPage = (handlers: Handlers, address: string) => open(handlers, address, "navigate");

test("wherever an update is interrupted, pages open with scripts and lists of their own version", async () => {
  const requests = filesOf("new").length + 1;
  for (let interruptedAt = 0; interruptedAt < requests; interruptedAt++) {
    stores = new FakeCaches();
    vi.stubGlobal("caches", stores);
    release("old");
    const old = await install("old");
    release("new");
    const failing = [...filesOf("new"), "/service-worker.js"].slice(interruptedAt);
    const complete = { ...server };
    for (const address of failing) server[address] = 502;
    await expect(install("new")).rejects.toThrow("502");
    server = { all: "silence" };
    for (const address of ["/home", "/Spanish/home.html"])
      expect(await openPage(old, address)).toEqual(["old", 0]);
    for (const address of ["/assets/old.js", "/dict/words.json"])
      expect(await open(old, address)).toEqual(["old", 0]);

    server = complete;
    requested = [];
    const updated = await install("new");
    expect(requested.sort()).toEqual([...new Set([...failing, "/service-worker.js"])].sort());
    server = { all: "silence" };
    expect(await openPage(updated, "/home")).toEqual(["new", 0]);
    // A page that was open during the update still loads its own scripts.
    for (const version of ["old", "new"])
      expect(await open(updated, `/assets/${version}.js`)).toEqual([version, 0]);
  }
});

test("a broken reply costs one retry", async () => {
  release("new");
  for (const address of filesOf("new").slice(0, 3)) server[address] = "broken once";
  const worker = await install("new");
  expect(await openPage(worker, "/home")).toEqual(["repaired", 0]);
  expect(requested).toHaveLength(filesOf("new").length + 3 + 1);
  expect(progressMessages.at(-1)).toBe(1);
});

test("a network's login page is never stored in place of the app's files", async () => {
  release("new");
  const complete = { ...server, "/home": '<script src="/assets/new.js">' };
  server = { ...complete, "/home": "<h1>Welcome", "/dict/words.json": "<h1>Welcome" };
  await expect(install("new")).rejects.toThrow();
  server = complete;
  const worker = await install("new");
  expect(await openPage(worker, "/home")).toEqual([complete["/home"], 0]);
  expect(await open(worker, "/dict/words.json")).toEqual(["new", 0]);
});

test("files that come from two versions, because the server was updated meanwhile, are not used", async () => {
  release("new");
  server["/service-worker.js"] = 'builtApp={version:"next"}';
  await expect(install("new")).rejects.toThrow("newer version");
  expect(await stores.keys()).toEqual([]);
  expect(progressMessages.at(-1)).toBe("failed");
});

test("a complete version stays complete if its service worker is installed again during an update of the server", async () => {
  release("old");
  await install("old");
  release("new");
  await install("old");
  server = { all: "silence" };
  expect(await openPage(await startWorker("old"), "/home")).toEqual(["old", 0]);
});

test("if the browser has lost the app's files, the next page installs them again", async () => {
  release("old");
  const worker = await install("old");
  await dispatch(worker, "message", { data: "update lessons" });
  expect(unregister).not.toHaveBeenCalled();
  await stores.delete("app old");
  await dispatch(worker, "message", { data: "update lessons" });
  expect(unregister).toHaveBeenCalledOnce();
});

test("the caches of this version and the one before it are kept, but none of an interrupted version", async () => {
  for (const version of ["1", "2", "3", "4"]) {
    release(version);
    if (version === "3") server["/home"] = 502;
    await install(version).catch(() => {});
  }
  expect(await stores.keys()).toEqual(["app 2", "app 4"]);
});

test("on a device without room for a new version, the old one stays", async () => {
  release("old");
  const old = await install("old");
  release("new");
  stores.room = 2;
  await expect(install("new")).rejects.toThrow("full");
  expect(await openPage(old, "/home")).toEqual(["old", 0]);
});

describe("lessons", () => {
  const [text, recording] = lessonFiles as [string, string];
  let worker: Handlers;

  beforeEach(async () => {
    release("old");
    worker = await install("old");
  });

  test("a started lesson opens without the server, even before all its recordings have arrived", async () => {
    server[recording] = 502;
    await dispatch(worker, "message", { data: "block1" });
    const online = { ...server, [recording]: "old" };
    server = { all: "silence" };
    expect(await openPage(worker, "/block/1/index")).toEqual(["old", 0]);
    expect(await open(worker, text)).toEqual(["old", 0]);
    server = online;
    await dispatch(worker, "message", { data: "update lessons" });
    // The server has a new version now, but not yet its recordings. So starting again must not change the lesson.
    server = { [text]: "new" };
    await dispatch(worker, "message", { data: "block1" });
    server = { all: "silence" };
    for (const address of [text, recording]) expect(await open(worker, address)).toEqual(["old", 0]);
  });

  test("a lesson that was wanted without a connection is downloaded later", async () => {
    const online = server;
    server = { all: "silence" };
    await dispatch(worker, "message", { data: "block1" });
    server = online;
    await dispatch(worker, "message", { data: "update lessons" });
    server = { all: "silence" };
    expect(await openPage(worker, "/block/1/index")).toEqual(["old", 0]);
    for (const address of [text, recording]) expect(await open(worker, address)).toEqual(["old", 0]);
  });

  test("recordings that a new version has replaced stay while a page is open that may play them", async () => {
    await dispatch(worker, "message", { data: "block1" });
    await dispatch(worker, "message", { data: "update lessons" });
    const newRecording = "/block/1/a.mp3?00000b";
    release("new");
    Object.assign(server, { [newRecording]: "new", "/block/1/media.json": `{"${newRecording}":"00000b"}` });
    const updated = await install("new");
    const cachedRecordings = async () =>
      Promise.all([recording, newRecording].map(async (address) => (await stores.match(address))?.text()));
    for (const page of ["block/1/index", "flash/index"]) {
      openPages = [`http://x/${page}`];
      await dispatch(updated, "message", { data: "update lessons" });
      expect(await cachedRecordings(), page).toEqual(["old", "new"]);
    }
    // The browser ends a service worker that has nothing to do, and starts it again later.
    const restarted = await startWorker("new");
    openPages = ["http://x/home"];
    await dispatch(restarted, "message", { data: "update lessons" });
    expect(await cachedRecordings()).toEqual([undefined, "new"]);
  });

  test("a lesson that isn't on the device comes from the server, and its page says so if there is no reply", async () => {
    server["/block/1/index"] = "page of a newer version";
    expect(await openPage(worker, "/block/1/index")).toEqual(["page of a newer version", 0]);
    for (const [reply, seconds] of [
      ["silence", 10],
      [502, 0],
      [503, 0],
      [504, 0],
    ] as const) {
      server = { "/block/1/index": reply, "/teach/": reply };
      expect(await openPage(worker, "/block/1/index")).toEqual(["not on this device", seconds]);
      expect(await openPage(worker, "/teach/")).toEqual(["needs a connection", seconds]);
    }
  });
});

test("on a dead connection, files that aren't on the device come from the browser's own cache, and no request hangs", async () => {
  release("old");
  const worker = await install("old");
  server = { all: "silence" };
  expect(await open(worker, "/screens/block1.jpg")).toEqual(["seen before", 10]);
  expect(hanging).toBe(0);
});

test("pages come from the server if the browser can't open its cache", async () => {
  release("old");
  const worker = await install("old");
  stores.open = () => Promise.reject(new Error("damaged"));
  server["/home"] = "home";
  expect(await openPage(worker, "/home")).toEqual(["home", 0]);
});
