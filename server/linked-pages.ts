import type { FastifyInstance } from "fastify";
import { allLearningTips } from "../app/lesson/learning-tip.ts";
import { guide } from "./guide.ts";
import { type Html, html, page } from "./html.ts";

// Pages that the app opens in a browser window of their own.

const pages: Record<string, [title: string, content: Html]> = {
  "/tips/": ["Tips", html`<ul>${allLearningTips().map((tip) => html`<li>${tip}</li>`)}</ul>`],
  "/guide/": ["Guide", guide],
  "/phone/": [
    "The App for Phones",
    html`<p>The whole course on your phone, with and without a connection.</p>`,
  ],
  "/review/": ["Write a Review", html`<p>Tell other learners what you think of the course.</p>`],
};

export function serveLinkedPages(server: FastifyInstance): void {
  for (const [address, [title, content]] of Object.entries(pages)) {
    server.get(address, (_request, reply) =>
      reply.type("text/html; charset=utf-8").send(page(title, content)),
    );
  }
}
