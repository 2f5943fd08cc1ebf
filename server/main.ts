import { fileURLToPath } from "node:url";
import fastifyCompress from "@fastify/compress";
import { serveLessons } from "./lesson-records.ts";
import { serveMedia } from "./media.ts";
import { servePages } from "./screen-documents.ts";
import { start } from "./start-server.ts";
import { serveFiles } from "./static-files.ts";

// The app while it is worked on: built at the start, with lessons as their sources stand now, and media made when they
// are asked for. `serve.ts` is for learners.

const root = fileURLToPath(new URL("..", import.meta.url));
const watching = process.argv.includes("--watch");

export const { server, address } = await start(async (server, { builtApp, forAuthors }) => {
  if (!process.argv.includes("--built")) {
    const { build } = await import("vite");
    await build({ root, logLevel: "warn", build: { outDir: builtApp, watch: watching ? {} : null } });
  }
  await server.register(fastifyCompress);
  await serveFiles(server, builtApp, { index: false });
  // Lessons and media register here, each with a function of its own.
  serveLessons(server, watching);
  serveMedia(server, watching);
  // Authors' pages need the packages of development.
  if (forAuthors) (await import("./lesson-preview-page.ts")).serveWorkshop(server);
  servePages(server, builtApp);
});
