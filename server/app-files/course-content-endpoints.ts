import { createHash } from "node:crypto";
import type { FastifyInstance, FastifyReply } from "fastify";
import { placeFromPath } from "../../app/screen-addresses.ts";
import { moduleKeys } from "../../course/modules.ts";
import { courseWideFileCompilers } from "../../tools/course-wide-files.ts";
import {
  jsonWithMediaHashes,
  lessonContent,
  lessonMediaForOffline,
} from "../../tools/lesson-content-and-media.ts";
import { CourseWideFileCompiler } from "./course-wide-file-compiler.ts";

interface SerializedFile {
  /**
   * All replies send this same buffer. If each slow connection had its own copy, the copies would fill the
   * memory.
   */
  bytes: Buffer;
  etag: string;
}

const serializedFiles = new WeakMap<object, SerializedFile>();

function serializedText(text: string): SerializedFile {
  const bytes = Buffer.from(text);
  return { bytes, etag: `W/"${createHash("sha1").update(bytes).digest("base64url")}"` };
}

async function serialize(content: object | null): Promise<SerializedFile | null> {
  if (!content) return null;
  const known = serializedFiles.get(content) ?? serializedText(await jsonWithMediaHashes(content));
  serializedFiles.set(content, known);
  return known;
}

function send(reply: FastifyReply, file: SerializedFile | null): unknown {
  if (!file) return reply.callNotFound();
  const { bytes, etag } = file;
  reply.headers({ "Cache-Control": "no-cache", ETag: etag });
  if (reply.request.headers["if-none-match"] === etag) return reply.code(304).send();
  return reply.type("application/json; charset=utf-8").send(bytes);
}

export function serveCourseContent(server: FastifyInstance, lessonsMayChange: boolean): void {
  // Each module needs its own route. One route for all modules would never be reached, because the media
  // routes, such as "/block/*", take precedence.
  for (const module of moduleKeys) {
    const answer = (name: string, contentOf: (number: number) => Promise<object | null>) =>
      server.get<{ Params: { number: string } }>(
        `/${module}/:number(^\\d+$)/${name}.json`,
        async ({ params }, reply) => send(reply, await serialize(await contentOf(Number(params.number)))),
      );
    answer("content", (number) => lessonContent(module, number));
    answer("media", (number) => lessonMediaForOffline(module, number));
  }

  if (lessonsMayChange) {
    for (const { address, compile } of courseWideFileCompilers)
      server.get(address, async (_request, reply) => send(reply, await serialize(await compile())));
  } else serveCourseWideFiles(server);
}

function serveCourseWideFiles(server: FastifyInstance): void {
  const compiler = new CourseWideFileCompiler();
  server.addHook("onClose", () => compiler.end());
  const files = new Map<string, Promise<SerializedFile | null>>();
  const fileAt = (address: string) => {
    const known = files.get(address);
    if (known) return known;
    const file = compiler.text(address).then((text) => (text === null ? null : serializedText(text)));
    files.set(address, file);
    file.catch(() => files.delete(address));
    return file;
  };
  for (const { address } of courseWideFileCompilers)
    server.get(address, async (_request, reply) => send(reply, await fileAt(address)));
  // Compiles all files with content from the whole course as soon as the first page was opened. The dictionary
  // comes first, because learners may need it soon.
  server.addHook("onResponse", async ({ url }) => {
    if (files.size > 0 || !placeFromPath(url.split("?")[0]!)) return;
    const addresses = courseWideFileCompilers.map(({ address }) => address);
    await Promise.allSettled(addresses.filter((address) => address.startsWith("/dict/")).map(fileAt));
    await Promise.allSettled(addresses.map(fileAt));
  });
}
