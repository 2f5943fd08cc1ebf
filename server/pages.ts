import { createReadStream, existsSync } from "node:fs";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { placeOf } from "../app/addresses.ts";
import { templateOf } from "../app/pages.ts";

/** Answers every screen's address with its document, made from the template of its kind. */
export function servePages(server: FastifyInstance, builtApp: string): void {
  const answer = (request: FastifyRequest, reply: FastifyReply) => {
    const place = ["GET", "HEAD"].includes(request.method) ? placeOf(request.url.split("?")[0]!) : null;
    const template = place && `${builtApp}/app/pages/${templateOf(place)}.html`;
    if (!template || !existsSync(template)) return reply.code(404).type("text/plain").send("Not found");
    reply.type("text/html; charset=utf-8").header("Cache-Control", "no-cache");
    return reply.send(createReadStream(template));
  };
  server.get("/", answer);
  server.setNotFoundHandler(answer);
}
