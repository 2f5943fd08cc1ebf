import { createHash } from "node:crypto";
import type { FastifyInstance, FastifyReply } from "fastify";
import { placeFromPath } from "../app/screen-addresses.ts";
import { moduleKeys } from "../course/modules.ts";
import { compiledCourseWideFiles } from "../tools/course-wide-files.ts";
import {
  jsonWithMediaHashes,
  lessonContent,
  lessonMediaForOffline,
} from "../tools/lesson-records-and-media.ts";
import { CourseWideFileCompiler } from "./course-wide-file-compiler.ts";

interface SerializedFile {
  /** Shared by all answers. A copy for each slow connection would fill the memory. */
  bytes: Buffer;
  etag: string;
}

const serializedFiles = new WeakMap<object, SerializedFile>();

function serializedText(text: string): SerializedFile {
  const bytes = Buffer.from(text);
  return { bytes, etag: `W/"${createHash("sha1").update(bytes).digest("base64url")}"` };
}

async function serialize(record: object | null): Promise<SerializedFile | null> {
  if (!record) return null;
  const known = serializedFiles.get(record) ?? serializedText(await jsonWithMediaHashes(record));
  serializedFiles.set(record, known);
  return known;
}

function send(reply: FastifyReply, record: SerializedFile | null): unknown {
  if (!record) return reply.callNotFound();
  const { bytes, etag } = record;
  reply.headers({ "Cache-Control": "no-cache", ETag: etag });
  if (reply.request.headers["if-none-match"] === etag) return reply.code(304).send();
  return reply.type("application/json; charset=utf-8").send(bytes);
}

export function serveLessonContent(server: FastifyInstance, lessonsMayChange: boolean): void {
  // Adds routes for each module. The media routes, such as "/block/*", would take precedence over a route for
  // all modules.
  for (const module of moduleKeys) {
    const answer = (name: string, recordOf: (number: number) => Promise<object | null>) =>
      server.get<{ Params: { number: string } }>(
        `/${module}/:number(^\\d+$)/${name}.json`,
        async ({ params }, reply) => send(reply, await serialize(await recordOf(Number(params.number)))),
      );
    answer("content", (number) => lessonContent(module, number));
    answer("media", (number) => lessonMediaForOffline(module, number));
  }

  if (lessonsMayChange) {
    for (const { address, compile } of compiledCourseWideFiles)
      server.get(address, async (_request, reply) => send(reply, await serialize(await compile())));
  } else serveCourseWideFiles(server);
}

function serveCourseWideFiles(server: FastifyInstance): void {
  const compiler = new CourseWideFileCompiler();
  server.addHook("onClose", () => compiler.end());
  const records = new Map<string, Promise<SerializedFile | null>>();
  const recordAt = (address: string) => {
    const known = records.get(address);
    if (known) return known;
    const record = compiler.text(address).then((text) => (text === null ? null : serializedText(text)));
    records.set(address, record);
    record.catch(() => records.delete(address));
    return record;
  };
  for (const { address } of compiledCourseWideFiles)
    server.get(address, async (_request, reply) => send(reply, await recordAt(address)));
  // Compiles everything after the first page was opened. The dictionary comes first, because learners may
  // need it soon.
  server.addHook("onResponse", async ({ url }) => {
    if (records.size > 0 || !placeFromPath(url.split("?")[0]!)) return;
    const addresses = compiledCourseWideFiles.map(({ address }) => address);
    await Promise.allSettled(addresses.filter((address) => address.startsWith("/dict/")).map(recordAt));
    await Promise.allSettled(addresses.map(recordAt));
  });
}
