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

function serializedText(text: string): SerializedFile {
  const bytes = Buffer.from(text);
  return { bytes, etag: `W/"${createHash("sha1").update(bytes).digest("base64url")}"` };
}

/** Returns a function that makes each file once. With `lessonsMayChange`, it makes the file again at each request. */
function fileMaker(lessonsMayChange: boolean) {
  const files = new Map<string, Promise<SerializedFile | null>>();
  return (address: string, makeText: () => Promise<string | null>): Promise<SerializedFile | null> => {
    const known = files.get(address);
    if (known) return known;
    const file = makeText().then((text) => (text === null ? null : serializedText(text)));
    files.set(address, file);
    const forget = () => files.delete(address);
    file.then((made) => (made && !lessonsMayChange) || forget(), forget);
    return file;
  };
}

function send(reply: FastifyReply, file: SerializedFile | null): unknown {
  if (!file) return reply.callNotFound();
  const { bytes, etag } = file;
  reply.headers({ "Cache-Control": "no-cache", ETag: etag });
  if (reply.request.headers["if-none-match"] === etag) return reply.code(304).send();
  return reply.type("application/json; charset=utf-8").send(bytes);
}

export function serveCourseContent(server: FastifyInstance, lessonsMayChange: boolean): void {
  const fileAt = fileMaker(lessonsMayChange);
  const textOf = async (content: object | null) => content && jsonWithMediaHashes(content);
  // Each module needs its own route. One route for all modules would never be reached, because the media
  // routes, such as "/block/*", take precedence.
  for (const module of moduleKeys) {
    const answer = (name: string, contentOf: (number: number) => Promise<object | null>) =>
      server.get<{ Params: { number: string } }>(
        `/${module}/:number(^\\d+$)/${name}.json`,
        async ({ params }, reply) => {
          const number = Number(params.number);
          return send(
            reply,
            await fileAt(`/${module}/${number}/${name}`, async () => textOf(await contentOf(number))),
          );
        },
      );
    answer("content", (number) => lessonContent(module, number));
    answer("media", (number) => lessonMediaForOffline(module, number));
  }

  if (lessonsMayChange) {
    for (const { address, compile } of courseWideFileCompilers)
      server.get(address, async (_request, reply) =>
        send(reply, await fileAt(address, async () => textOf(await compile()))),
      );
    return;
  }
  const compiler = new CourseWideFileCompiler();
  server.addHook("onClose", () => compiler.end());
  const courseWideFile = (address: string) => fileAt(address, () => compiler.text(address));
  for (const { address } of courseWideFileCompilers)
    server.get(address, async (_request, reply) => send(reply, await courseWideFile(address)));
  let hasBegun = false;
  // Compiles all files with content from the whole course as soon as the first page was opened. The dictionary
  // comes first, because learners may need it soon.
  server.addHook("onResponse", async ({ url }) => {
    if (hasBegun || !placeFromPath(url.split("?")[0]!)) return;
    hasBegun = true;
    const addresses = courseWideFileCompilers.map(({ address }) => address);
    await Promise.allSettled(addresses.filter((address) => address.startsWith("/dict/")).map(courseWideFile));
    await Promise.allSettled(addresses.map(courseWideFile));
  });
}
