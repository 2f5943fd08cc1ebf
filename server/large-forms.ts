import type { FastifyReply, FastifyRequest } from "fastify";
import { senderOf } from "./limits.ts";

/** Up to this size a form always finds room. */
const usualForm = 32 * 1024;
const roomForAll = 64 * 2 ** 20;
const roomForOne = roomForAll / 8;

/**
 * Forms arrive before anybody knows whose they are: strangers could fill the memory with halves of them. Large ones
 * share one room, of which a single sender gets a part.
 */
export function roomForLargeForms(largest: number) {
  let taken = 0;
  const takenBy = new Map<string, number>();
  const take = (sender: string, size: number) => {
    taken += size;
    const now = (takenBy.get(sender) ?? 0) + size;
    if (now > 0) takenBy.set(sender, now);
    else takenBy.delete(sender);
  };

  return async (request: FastifyRequest, reply: FastifyReply): Promise<unknown> => {
    // Without a length it may become as large as any.
    const size = Number(request.headers["content-length"] ?? largest);
    if (!(size > usualForm) || size > largest) return;
    const sender = senderOf(request);
    if (taken + size > roomForAll || (takenBy.get(sender) ?? 0) + size > roomForOne)
      return reply.code(503).send("Too much at a time.");
    take(sender, size);
    reply.raw.once("close", () => take(sender, -size));
  };
}
