// The server of `npm start`. It builds the app, compiles lessons when they are requested, and makes recordings
// and pictures when they are first needed.

import "./check-settings.ts";
import { existsSync } from "node:fs";
import { fileURLToPath } from "node:url";
import fastifyCompress from "@fastify/compress";
import type { FastifyInstance } from "fastify";
import { serveAppHtmlPages } from "./app-files/app-html-pages.ts";
import { serveCourseContent } from "./app-files/course-content-endpoints.ts";
import { serveMediaOnDemand } from "./app-files/media-on-demand.ts";
import { serveFiles } from "./app-files/static-files.ts";
import { OperatorError } from "./operator-errors.ts";
import { startServer } from "./start-server.ts";

const root = fileURLToPath(new URL("..", import.meta.url));
const watching = process.argv.includes("--watch");

export const { server, address } = await startServer(async (server, { builtApp, forAuthors }) => {
  if (!process.argv.includes("--built")) {
    const { build } = await import("vite");
    await build({ root, logLevel: "warn", build: { outDir: builtApp, watch: watching ? {} : null } });
  } else if (!existsSync(builtApp))
    throw new OperatorError('Nothing is built yet: leave out "--built" once.');
  await server.register(fastifyCompress);
  if (watching) serveSelfRemovingServiceWorker(server);
  await serveFiles(server, builtApp, { index: false });
  serveCourseContent(server, watching);
  serveMediaOnDemand(server, watching);
  // Imports the authors' pages only when they are served, because they need development packages.
  if (forAuthors) (await import("./authors/lesson-preview-pages.ts")).serveLessonPreviewsForAuthors(server);
  serveAppHtmlPages(server, builtApp);
});

/** Pages would otherwise come from the browser's cache, and show a change only when they are opened again. */
function serveSelfRemovingServiceWorker(server: FastifyInstance): void {
  const script = `addEventListener("install", () => skipWaiting());
    addEventListener("activate", () => registration.unregister());`;
  server.get("/service-worker.js", (_request, reply) => reply.type("text/javascript").send(script));
}
