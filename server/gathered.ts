import type { FastifyInstance } from "fastify";
import { gathered } from "../build/gathered.ts";

/**
 * Answers the files that are made from the whole course. To gather one takes a moment: it is done once, or while
 * lessons are `edited` each time.
 */
export function serveGathered(server: FastifyInstance, edited: boolean): void {
  for (const { address, gather } of gathered) {
    let content: Promise<object | null> | undefined;
    server.get(address, async (_request, reply) => {
      if (!content || edited) content = gather();
      try {
        const found = await content;
        return found ? reply.header("Cache-Control", "no-cache").send(found) : reply.callNotFound();
      } catch (fault) {
        content = undefined;
        throw fault;
      }
    });
  }
}
