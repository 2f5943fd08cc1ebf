/*
 * Tests the serving of pages and scripts from memory: the mapping of addresses, the choice of
 * compression, and the check whether a browser's copy is current. The tests share one folder, and
 * `started` reads it anew at each call, so a changed file counts from the next call on. The last
 * test overwrites the home page, so it must stay behind those that expect the old content.
 */
import { mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import Fastify from "fastify";
import { afterAll, expect, test } from "vitest";
import { serveTextFiles } from "./release-text-files.ts";

const folder = mkdtempSync(join(tmpdir(), "built-"));
afterAll(() => rmSync(folder, { recursive: true }));

function write(path: string, content: string): void {
  mkdirSync(dirname(join(folder, path)), { recursive: true });
  writeFileSync(join(folder, path), content);
}
// Each file contains its own path, so a reply shows which file was sent.
for (const path of ["index.html", "home.html", "goals/index.html", "assets/home-1.js"]) write(path, path);
// These aren't really compressed. Their content is their ending, which shows the chosen variant.
for (const ending of [".br", ".gz"]) write(`home.html${ending}`, ending);

function started() {
  const server = Fastify();
  serveTextFiles(server, folder, (path, reply) => reply.code(404).send(`no ${path}`));
  return async (url: string, sentHeaders = {}) => {
    const { statusCode, payload, headers } = await server.inject({ url, headers: sentHeaders });
    return { status: statusCode, text: payload, headers };
  };
}

// "goals/index.html" is also stored as "goals/index" and "goals/", but not as "goals", so that
// address goes to the fallback.
test.each([
  ["/", "index.html"],
  ["/home", "home.html"],
  ["/home.html?from=mail", "home.html"],
  ["/goals/", "goals/index.html"],
  ["/goals/index", "goals/index.html"],
  ["/goals", "no goals"],
  ["/assets/home-1.js", "assets/home-1.js"],
  ["/common/a.jpg", "no common/a.jpg"],
])("%s is answered with %s", async (address, text) => {
  expect((await started()(address)).text).toBe(text);
});

test.each([
  ["gzip, deflate, br", "br", ".br"],
  ["gzip, br;q=0", "gzip", ".gz"],
  ["identity", undefined, "home.html"],
])("a browser that accepts %s gets the encoding %s", async (accepted, form, text) => {
  const answer = await started()("/home", { "accept-encoding": accepted });
  expect(answer).toMatchObject({ text, headers: { vary: "Accept-Encoding" } });
  expect(answer.headers["content-encoding"]).toBe(form);
});

test("after an update, browsers load only files whose content has changed", async () => {
  const { headers } = await started()("/home");
  const askAgain = async () => (await started()("/home", { "if-none-match": headers.etag })).status;
  utimesSync(join(folder, "home.html"), 1, 1);
  expect(await askAgain()).toBe(304);
  // The new text has nine characters, like the old one, so a comparison of sizes wouldn't notice
  // the change.
  write("home.html", "home.new!");
  expect(await askAgain()).toBe(200);
});
