import { createHash } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { recordText } from "../build/course.ts";
import { type Gathered, gathered } from "../build/gathered.ts";

/**
 * Answers the files that are made from the whole course. To gather one takes a moment: it is done once, or while
 * lessons are `edited` each time. Browsers that have a file already are told so.
 */
export function serveGathered(server: FastifyInstance, edited: boolean): void {
  for (const { address, gather } of gathered) {
    let content: Promise<Marked | null> | undefined;
    server.get(address, async (request, reply) => {
      if (!content || edited) content = markedFile(gather);
      try {
        const found = await content;
        if (!found) return reply.callNotFound();
        reply.headers({ "Cache-Control": "no-cache", ETag: found.mark });
        if (request.headers["if-none-match"] === found.mark) return reply.code(304).send();
        return reply.type("application/json; charset=utf-8").send(found.bytes);
      } catch (fault) {
        content = undefined;
        throw fault;
      }
    });
  }
}

interface Marked {
  /** Connections that are slow to read it share these: of a text each would have a copy of its own. */
  bytes: Buffer;
  /** Changes with the content. */
  mark: string;
}

async function markedFile(gather: Gathered["gather"]): Promise<Marked | null> {
  const found = await gather();
  if (!found) return null;
  const bytes = Buffer.from(await recordText(found));
  return { bytes, mark: `W/"${createHash("sha1").update(bytes).digest("base64url")}"` };
}
