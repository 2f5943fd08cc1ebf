import type { FastifyInstance } from "fastify";
import { guide } from "./guide.ts";
import { tips } from "./tips.ts";
import { sendPage } from "./web-page.ts";

/** Pages that the app opens in a browser window of their own. */
export function serveLinkedPages(server: FastifyInstance): void {
  server.get("/tips/", (_request, reply) => sendPage(reply, { title: "Tips", content: tips }));
  server.get("/guide/", (_request, reply) => sendPage(reply, { title: "Guide", content: guide }));
}
