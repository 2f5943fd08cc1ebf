import type { FastifyReply, FastifyRequest } from "fastify";
import { ResourceQuota, sendOverloaded } from "./open-request-limits.ts";
import { networkOf } from "./rate-limits.ts";

const longestUncountedForm = 32 * 1024;
const maxTotalSize = 64 * 2 ** 20;

/**
 * Limits the memory for forms that are still arriving. It counts by network address, because the server
 * doesn't know the learner yet.
 */
export function limitLargeForms(largest: number) {
  const quota = new ResourceQuota(maxTotalSize / 8, maxTotalSize);
  return async (request: FastifyRequest, reply: FastifyReply): Promise<unknown> => {
    const size = Number(request.headers["content-length"]);
    if (!(size > longestUncountedForm) || size > largest) return;
    if (!quota.reserve(networkOf(request), size, reply)) return sendOverloaded(reply);
  };
}
