import { createHash } from "node:crypto";
import type { FastifyInstance } from "fastify";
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
        return reply.type("application/json; charset=utf-8").send(found.text);
      } catch (fault) {
        content = undefined;
        throw fault;
      }
    });
  }
}

interface Marked {
  text: string;
  /** Changes with the text. */
  mark: string;
}

async function markedFile(gather: Gathered["gather"]): Promise<Marked | null> {
  const found = await gather();
  if (!found) return null;
  const text = JSON.stringify(found);
  return { text, mark: `W/"${createHash("sha1").update(text).digest("base64url")}"` };
}
