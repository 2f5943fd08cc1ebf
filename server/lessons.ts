import { createHash } from "node:crypto";
import type { FastifyInstance, FastifyReply } from "fastify";
import { lessonContent, lessonMedia, recordText } from "../build/course.ts";
import { gathered } from "../build/gathered.ts";
import { moduleKeys } from "../course/modules.ts";

interface Written {
  /** Connections that are slow to read it share these: of a text each would have a copy of its own. */
  bytes: Buffer;
  /** Changes with the content. */
  mark: string;
}

const written = new WeakMap<object, Written>();

async function write(record: object): Promise<Written> {
  const bytes = Buffer.from(await recordText(record));
  const mark = `W/"${createHash("sha1").update(bytes).digest("base64url")}"`;
  written.set(record, { bytes, mark });
  return { bytes, mark };
}

/** Browsers that have a record already are told so. */
async function send(reply: FastifyReply, record: object | null): Promise<unknown> {
  if (!record) return reply.callNotFound();
  const { bytes, mark } = written.get(record) ?? (await write(record));
  reply.headers({ "Cache-Control": "no-cache", ETag: mark });
  if (reply.request.headers["if-none-match"] === mark) return reply.code(304).send();
  return reply.type("application/json; charset=utf-8").send(bytes);
}

/**
 * Answers the records of lessons, compiled from their sources as they stand now, and those that are gathered from the
 * whole course. To gather one takes a moment: it is done once, or while lessons are `edited` each time.
 */
export function serveLessons(server: FastifyInstance, edited: boolean): void {
  // One address for each module: beside the media of its folder, a general one would never be asked.
  for (const module of moduleKeys) {
    const answer = (name: string, recordOf: (number: number) => Promise<object | null>) =>
      server.get<{ Params: { number: string } }>(
        `/${module}/:number(^\\d+$)/${name}.json`,
        async ({ params }, reply) => send(reply, await recordOf(Number(params.number))),
      );
    answer("content", (number) => lessonContent(module, number));
    answer("media", (number) => lessonMedia(module, number));
  }

  for (const { address, gather } of gathered) {
    let record: Promise<object | null> | undefined;
    server.get(address, async (_request, reply) => {
      if (!record || edited) {
        record = gather();
        record.catch(() => {
          record = undefined;
        });
      }
      return send(reply, await record);
    });
  }
}
