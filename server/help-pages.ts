import type { FastifyInstance } from "fastify";
import { learnersGuide } from "./learners-guide.ts";
import { learningTips } from "./learning-tips.ts";
import { redirectToFolder, sendPage } from "./server-page-layout.ts";

export function serveHelpPages(server: FastifyInstance): void {
  for (const page of [
    { address: "/tips/", title: "Tips", content: learningTips },
    { address: "/guide/", title: "Guide", content: learnersGuide },
  ]) {
    server.get(page.address, (_request, reply) => sendPage(reply, page));
    redirectToFolder(server, page.address);
  }
}
