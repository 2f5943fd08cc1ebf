/*
 * Tests how a release folder is served: which recordings browsers may cache for good, and which
 * files stay private. Each test gets a new temporary folder whose hash list knows one recording,
 * then writes the files it needs and starts a server there. Requests go through `inject`, so no
 * port is opened. The last test uses just the handler for unknown addresses, without a release.
 */
import { mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import Fastify from "fastify";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { sendNotFound } from "../pages/not-found.ts";
import { builtSettingsFile, contentHashesFile } from "./server-only-file-names.ts";

const sound = "block/1/sounds/sound1.mp3";
let folder: string;

function write(path: string, content: string): void {
  mkdirSync(dirname(join(folder, path)), { recursive: true });
  writeFileSync(join(folder, path), content);
}
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), "release-"));
  write(contentHashesFile, JSON.stringify({ [sound]: "4f2a81" }));
});
afterEach(() => rmSync(folder, { recursive: true }));

async function startServer(kind: string) {
  // The order matters: the release module chooses its media folder while it loads, so the variable
  // must be set and the module cache emptied before the import.
  vi.stubEnv("TAVLO_OS_TYPE", kind);
  vi.resetModules();
  const { serveRelease } = await import("./release-files.ts");
  const server = Fastify();
  await serveRelease(server, folder);
  server.setNotFoundHandler(sendNotFound);
  return server;
}

/**
 * Returns a function that sums up a reply as status and `Cache-Control`. It also expects the
 * header for other origins on each reply, including 404.
 */
async function started(kind: string) {
  const server = await startServer(kind);
  return async (address: string) => {
    const { statusCode, headers } = await server.inject(`/${address}`);
    expect(headers["access-control-allow-origin"]).toBe("*");
    return `${statusCode} ${headers["cache-control"]}`;
  };
}

const forGood = "200 public, max-age=31536000, immutable";

test("a recording is cached forever under its content hash, and isn't found under another hash", async () => {
  write(sound, "el perro");
  const answerTo = await started("androidOFFLINE");
  expect(await answerTo(sound)).toMatch(/^200 public, max-age=300/);
  expect(await answerTo(`${sound}?4f2a81`)).toBe(forGood);
  expect(await answerTo(`${sound}?000000`)).toBe("404 no-cache");
  expect(await answerTo("block/1/sounds/sound2.mp3")).toBe("404 no-cache");

  // Replaces the release while the old server is still running, as the installation of a new version does.
  write(contentHashesFile, JSON.stringify({ [sound]: "000000" }));
  // The server reads the list again only if the file's time differs from the last one it saw. Two
  // writes can fall within the same instant, so the time is set explicitly.
  utimesSync(join(folder, contentHashesFile), 1, 1);
  expect(await answerTo(`${sound}?4f2a81`)).toBe("404 no-cache");
  expect(await answerTo(`${sound}?000000`)).toBe(forGood);
});

test("an app that loads pictures and recordings from the web finds them in the course folder", async () => {
  // The file lies below the course folder, but the address and the key in the hash list don't
  // contain that folder.
  write(`Spanish/${sound}`, "el perro");
  expect(await (await started("androidSTORE"))(`${sound}?4f2a81`)).toBe(forGood);
});

test("files that only the server reads are not sent", async () => {
  write(builtSettingsFile, "{}");
  const server = await startServer("androidOFFLINE");
  // An encoded "?" or "#" makes the decoded name end in ".js", so it passes the check for an
  // ending.
  for (const file of [contentHashesFile, builtSettingsFile])
    for (const address of [file, `block/%2e%2e/${file}`, `${file}%3F.js`, `${file}%23.js`])
      expect((await server.inject(`/${address}`)).statusCode, address).toBe(404);
});

test('an address without the "/" at its end is redirected', async () => {
  const server = Fastify();
  server.setNotFoundHandler(sendNotFound);
  const ledTo = async (url: string) =>
    (await server.inject({ url, headers: { accept: "text/html" } })).headers.location;
  expect(await ledTo("/block/12?lessons=4")).toBe("/block/12/?lessons=4");
  expect(await ledTo("/goals")).toBe("/goals/");
  expect(await ledTo("/block/999")).toBeUndefined();
});
