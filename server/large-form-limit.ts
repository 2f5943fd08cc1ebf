import type { FastifyReply, FastifyRequest } from "fastify";
import { Quota, sendOverloaded } from "./open-requests.ts";
import { senderOf } from "./rate-limits.ts";

/** Shorter forms don't count towards the quota. */
const longestUncountedForm = 32 * 1024;
const maxTotalSize = 64 * 2 ** 20;

/**
 * Limits the memory for large forms that are still arriving, in total and for each sender. At that point the server
 * doesn't know yet who sends them.
 */
export function limitLargeForms(largest: number) {
  const room = new Quota(maxTotalSize / 8, maxTotalSize);
  return async (request: FastifyRequest, reply: FastifyReply): Promise<unknown> => {
    const size = Number(request.headers["content-length"]);
    if (!(size > longestUncountedForm) || size > largest) return;
    if (!room.reserve(senderOf(request), size, reply)) return sendOverloaded(reply);
  };
}
