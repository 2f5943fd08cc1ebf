import type { FastifyInstance } from "fastify";
import { learnersGuidePage } from "./learners-guide-page.ts";
import { learningTipsPage } from "./learning-tips-page.ts";
import { redirectToFolder, sendPage } from "./server-page-layout.ts";

export function serveHelpPages(server: FastifyInstance): void {
  for (const page of [
    { address: "/tips/", title: "Tips", content: learningTipsPage },
    { address: "/guide/", title: "Guide", content: learnersGuidePage },
  ]) {
    server.get(page.address, (_request, reply) => sendPage(reply, page));
    redirectToFolder(server, page.address);
  }
}
