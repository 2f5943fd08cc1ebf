/*
 * Tests the routes for media and course content on Fastify servers that work with a temporary
 * folder. Most tests share one server and that folder, so what one test has made is still there
 * for the next. A test that expects a file to be missing therefore needs an address that nothing
 * before it has requested. Where a finished file matters, requests go through `made`, which hides
 * the 202 replies.
 */
import { existsSync, mkdtempSync, readdirSync, rmSync } from "node:fs";
import { type AddressInfo, connect } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import fastifyStatic from "@fastify/static";
import Fastify from "fastify";
import { afterAll, beforeAll, expect, test, vi } from "vitest";

const folder = mkdtempSync(join(tmpdir(), "served-media-"));
// Must come before the dynamic imports below. Static imports would be evaluated before this line,
// and a module that reads DATA_DIR while it loads would miss the temporary folder.
vi.stubEnv("DATA_DIR", folder);
const { serveMediaOnDemand } = await import("./media-on-demand.ts");
const { cachePath } = await import("../../tools/media/cache.ts");
const { mediaRecipeAt } = await import("../../tools/lesson-content-and-media.ts");
const { serveCourseContent } = await import("./course-content-endpoints.ts");
const server = Fastify();

beforeAll(async () => {
  // With `serve: false` the plugin adds no routes of its own, only the reply's methods for sending
  // files.
  await server.register(fastifyStatic, { root: folder, serve: false });
  serveCourseContent(server, false);
  serveMediaOnDemand(server, false);
});
afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

/** The server makes a file when it is first requested, so pages request it again until it is ready. */
async function made(address: string): Promise<Awaited<ReturnType<typeof server.inject>>> {
  const answer = await server.inject(address);
  // Has no limit of its own. If a file never gets ready, the test's timeout ends the wait.
  return answer.statusCode === 202 ? made(address) : answer;
}

test("a request gets status 202 until the file is made", async () => {
  const address = "/common/programMusic.mp3";
  // Uses `inject` itself, because `made` would swallow the 202. With "no-store", no cache can keep
  // this interim reply and show it in place of the finished file.
  expect(await server.inject(address)).toMatchObject({
    statusCode: 202,
    headers: { "cache-control": "no-store" },
  });
  expect(await made(address)).toMatchObject({ statusCode: 200, headers: { "content-type": "audio/mpeg" } });
});

test("a recording is made when it is first requested, and can be loaded in parts", async () => {
  const address = "/common/pause.mp3";
  // Both requests start before either is answered, so the second one arrives while the recording
  // is still missing.
  const [whole, atOnce] = await Promise.all([made(address), made(address)]);
  expect(whole).toMatchObject({ statusCode: 200, headers: { "content-type": "audio/mpeg" } });
  expect(atOnce.rawPayload.equals(whole.rawPayload)).toBe(true);

  const piece = await server.inject({ url: address, headers: { range: "bytes=100-199" } });
  expect(piece.statusCode).toBe(206);
  expect(piece.headers["content-range"]).toBe(`bytes 100-199/${whole.rawPayload.length}`);
  // A byte range includes its last byte, but `subarray` leaves out its end. So 100-199 means 100
  // bytes, and the end here is 200.
  expect(piece.rawPayload.equals(whole.rawPayload.subarray(100, 200))).toBe(true);

  const kept = await server.inject({ url: address, headers: { "if-none-match": whole.headers.etag } });
  expect(kept.statusCode).toBe(304);
});

test("a new server makes the first lessons' recordings before anybody requests them", async () => {
  const first = cachePath((await mediaRecipeAt("vocab/1/sounds/sound1.mp3"))!);
  // If an earlier test had already made this recording, the wait below would succeed without any
  // work by the new server.
  expect(existsSync(first)).toBe(false);
  const fresh = Fastify();
  await fresh.register(fastifyStatic, { root: folder, serve: false });
  serveMediaOnDemand(fresh, false);
  await fresh.listen({ port: 0, host: "127.0.0.1" });
  await vi.waitFor(() => expect(existsSync(first)).toBe(true), 20_000);
  await fresh.close();
});

test("lesson contents, stories and lists of media are served, and so are the files that they name", async () => {
  expect((await server.inject("/block/10/content.json")).json()).toMatchObject({ lessonNumber: 10 });
  const media = Object.keys((await server.inject("/block/2/media.json")).json());
  expect(media).toContain("/common/pause.mp3");
  const [{ fast, picture }] = (await server.inject("/block/2/content.json")).json().borrowed;
  const borrowed = [fast, picture];
  expect(media).toEqual(expect.arrayContaining(borrowed));
  for (const path of borrowed) {
    expect(await made(path), path).toMatchObject({
      statusCode: 200,
      headers: { "cache-control": expect.stringContaining("immutable") },
    });
    // A page requests an outdated address if the lesson was edited since the page was opened.
    expect((await server.inject(path.replace(/\?.*/, "?000000"))).statusCode).toBe(404);
    // Without the part after "?", the address stays the same when the content changes, so a
    // browser must not keep the file for good.
    expect((await made(path.replace(/\?.*/, ""))).headers["cache-control"]).not.toContain("immutable");
  }
  expect((await server.inject("/block/900/content.json")).statusCode).toBe(404);

  expect((await server.inject("/extra/story/1.json")).json()[0]).toEqual([
    "Una casa limpia",
    "A Clean House.",
  ]);
  expect((await made("/extra/story/thumb1.jpg")).headers["content-type"]).toBe("image/jpeg");

  const spoken = Object.keys((await server.inject("/pronun/media.json")).json());
  expect(spoken).toHaveLength(2 * 288);
  expect(media).not.toContain(spoken[0]);
  expect((await made(spoken[0]!)).headers["content-type"]).toBe("audio/mpeg");
});

test("a course-wide file is sent again only if it has changed", async () => {
  const address = "/extra/stories.json";
  const { headers } = await server.inject(address);
  expect(headers).toMatchObject({
    "content-type": "application/json; charset=utf-8",
    "cache-control": "no-cache",
  });
  const askedAgain = (mark: string) => server.inject({ url: address, headers: { "if-none-match": mark } });
  expect(await askedAgain(headers.etag as string)).toMatchObject({ statusCode: 304, body: "" });
  // A mark that doesn't match the present ETag must bring the whole file, not an empty 304.
  expect((await askedAgain('W/"older"')).statusCode).toBe(200);
});

test("replies that nobody reads don't fill the memory", async () => {
  const address = "/verb/0/content.json";
  const expected = (await server.inject(address)).json();
  // `inject` needs no port, but the raw sockets below do. Port 0 lets the system choose a free
  // one.
  await server.listen({ port: 0, host: "127.0.0.1" });
  const { port } = server.server.address() as AddressInfo;
  // Buffers lie outside the JavaScript heap and count as `external`, so both numbers are needed to
  // notice copies of a reply.
  const usedMB = () => (process.memoryUsage().heapUsed + process.memoryUsage().external) / 2 ** 20;
  const before = usedMB();
  const sockets = Array.from({ length: 20 }, () => {
    // A paused socket reads nothing, so replies pile up on the server's side. Each of the 20
    // sockets sends 20 requests at once, which makes 400 replies.
    const socket = connect(port, "127.0.0.1").pause();
    socket.write(`GET ${address} HTTP/1.1\r\nHost: x\r\n\r\n`.repeat(20));
    return socket;
  });
  // The server answers this request last. By then the 400 replies above are waiting to be read, and the memory
  // that they use can be measured.
  const reply = await fetch(`http://127.0.0.1:${port}${address}`);
  expect(await reply.json()).toEqual(expected);
  // Spread over 400 replies, 50 MB is 128 KB each. Separate copies of a larger file would go
  // beyond the limit, while one shared buffer counts once.
  expect(usedMB() - before).toBeLessThan(50);
  // Connections that are still open could hold up `server.close()` after the tests.
  for (const socket of sockets) socket.destroy();
});

test("pictures that authors try out are drawn, but only the catalogue's own are stored", async () => {
  const { servePictureCatalogue } = await import("../authors/picture-catalogue-page.ts");
  const { catalogue } = await import("../../tools/media/pictures/catalogue.ts");
  const authors = Fastify();
  servePictureCatalogue(authors);
  const keptAfter = async (line: string) => {
    const { headers } = await authors.inject(`/workshop/pictures/draw?line=${encodeURIComponent(line)}`);
    expect(headers["content-type"], line).toBe("image/jpeg");
    // Counts all JPEG files in the shared folder, including any from earlier tests. So only the
    // comparison of two counts tells whether a drawing was stored.
    const files = readdirSync(folder, { recursive: true, encoding: "utf8" });
    return files.filter((name) => name.endsWith(".jpg")).length;
  };
  const kept = await keptAfter(catalogue()[0]!.exampleLine);
  expect(await keptAfter("ana:wave+book sofia | home")).toBe(kept);
  expect(kept).toBeGreaterThan(0);
});

test.each(["/common/unknown.mp3", "/block/12/sounds/sound999.mp3", "/common/../../package.json"])(
  "%s is not found",
  async (address) => {
    // Uses `inject`, not `made`: the very first reply must be 404. A 202 would make pages ask
    // again for a file that never comes.
    expect((await server.inject(address)).statusCode).toBe(404);
  },
);
