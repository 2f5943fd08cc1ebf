import type { FastifyError, FastifyReply, FastifyRequest } from "fastify";
import { TooManyTries } from "./doorkeeper.ts";
import { BadForm } from "./form.ts";

/** Tells who asked what was wrong with the request. What went wrong here stands in the log alone. */
export function answerFault(error: FastifyError, request: FastifyRequest, reply: FastifyReply): void {
  const status =
    error instanceof TooManyTries ? 429 : error instanceof BadForm ? 400 : (error.statusCode ?? 500);
  // The body stays out of every log: it holds a password.
  if (status >= 500) console.error(`${request.routeOptions.url}: ${error.stack}`);
  const text = status >= 500 ? "The server has a problem." : error.message || "Too many tries.";
  reply.code(status).type("text/plain; charset=utf-8").send(text);
}
