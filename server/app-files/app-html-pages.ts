/*
 * Answers the addresses of the app's screens with built HTML files. One handler serves "/" and the
 * requests that no other route takes, so it also decides what is not found.
 */
import { createReadStream, existsSync } from "node:fs";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { htmlFileOfPlace } from "../../app/html-pages.ts";
import { placeFromPath } from "../../app/screen-addresses.ts";
import { sendNotFound } from "../pages/not-found.ts";

export function serveAppHtmlPages(server: FastifyInstance, builtApp: string): void {
  const answer = (request: FastifyRequest, reply: FastifyReply) => {
    // The query is cut off first: "/x?y=1" is looked up as "/x". Other methods than GET and HEAD
    // end in the not-found reply.
    const place = ["GET", "HEAD"].includes(request.method) ? placeFromPath(request.url.split("?")[0]!) : null;
    const document = place && `${builtApp}/${htmlFileOfPlace(place)}`;
    if (!document || !existsSync(document)) return sendNotFound(request, reply);
    reply.type("text/html; charset=utf-8").header("Cache-Control", "no-cache");
    return reply.send(createReadStream(document));
  };
  server.get("/", answer);
  server.setNotFoundHandler(answer);
}
