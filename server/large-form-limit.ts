import type { FastifyReply, FastifyRequest } from "fastify";
import { Quota, sendOverloaded } from "./open-requests.ts";
import { senderOf } from "./rate-limits.ts";

/** Up to this size a form always finds room. */
const longestUncountedForm = 32 * 1024;
const totalSize = 64 * 2 ** 20;

/**
 * Forms arrive before anybody knows whose they are: strangers could fill the memory with halves of them. Large ones
 * share one room, of which a single sender gets a part.
 */
export function limitLargeForms(largest: number) {
  const room = new Quota(totalSize / 8, totalSize);
  return async (request: FastifyRequest, reply: FastifyReply): Promise<unknown> => {
    const size = Number(request.headers["content-length"]);
    if (!(size > longestUncountedForm) || size > largest) return;
    if (!room.reserve(senderOf(request), size, reply)) return sendOverloaded(reply);
  };
}
