import type { FastifyInstance } from "fastify";
import { html, page } from "./html.ts";

// Pages that the app opens in a browser window of their own.

const pages = {
  "/tips/": ["Tips", "Short advice for learning a language with the course."],
  "/guide/": ["Guide", "How the course is built and where to begin."],
  "/phone/": ["The App for Phones", "The whole course on your phone, with and without a connection."],
  "/review/": ["Write a Review", "Tell other learners what you think of the course."],
} as const;

export function serveLinkedPages(server: FastifyInstance): void {
  for (const [address, [title, about]] of Object.entries(pages)) {
    server.get(address, (_request, reply) =>
      reply.type("text/html; charset=utf-8").send(page(title, html`<p>${about}</p>`)),
    );
  }
}
