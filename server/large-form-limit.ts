import type { FastifyReply, FastifyRequest } from "fastify";
import { Room, refuseForNow } from "./open-requests.ts";
import { senderOf } from "./rate-limits.ts";

/** Up to this size a form always finds room. */
const usualForm = 32 * 1024;
const roomForAll = 64 * 2 ** 20;

/**
 * Forms arrive before anybody knows whose they are: strangers could fill the memory with halves of them. Large ones
 * share one room, of which a single sender gets a part.
 */
export function roomForLargeForms(largest: number) {
  const room = new Room(roomForAll / 8, roomForAll);
  return async (request: FastifyRequest, reply: FastifyReply): Promise<unknown> => {
    const size = Number(request.headers["content-length"]);
    if (!(size > usualForm) || size > largest) return;
    if (!room.take(senderOf(request), size, reply)) return refuseForNow(reply);
  };
}
