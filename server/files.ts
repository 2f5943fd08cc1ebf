import { relative } from "node:path";
import fastifyStatic, { type FastifyStaticOptions } from "@fastify/static";
import type { FastifyInstance } from "fastify";

/** Media change rarely, and a moment too late does no harm. */
export const keepsMedia = "public, max-age=300, stale-while-revalidate=604800";

/** Answers addresses with the files of a folder, and tells browsers how long to keep them. */
export async function serveFiles(
  server: FastifyInstance,
  root: string,
  options: Pick<FastifyStaticOptions, "index" | "extensions">,
): Promise<void> {
  await server.register(fastifyStatic, {
    root,
    ...options,
    cacheControl: false,
    setHeaders(reply, path) {
      const isMedium = /\.(mp3|jpg|png)$/.test(path);
      // Built scripts and styles carry their content's mark in their names: a browser never needs to ask again.
      const isMarked = relative(root, path).startsWith("assets");
      const keeping = isMarked ? "public, max-age=31536000, immutable" : isMedium ? keepsMedia : "no-cache";
      reply.setHeader("Cache-Control", keeping);
      // Phone apps take them from here.
      if (isMedium) reply.setHeader("Access-Control-Allow-Origin", "*");
    },
  });
}
