import { relative } from "node:path";
import fastifyStatic, { type FastifyStaticOptions } from "@fastify/static";
import type { FastifyInstance } from "fastify";

/** Media change rarely, and a moment too late does no harm. */
export const keepsMedia = "public, max-age=300, stale-while-revalidate=604800";

/** How long browsers keep a file of the built app, named by its path there. */
export function keepingOf(path: string): string {
  // Built scripts and styles carry their content's mark in their names: a browser never needs to ask again.
  if (path.startsWith("assets")) return "public, max-age=31536000, immutable";
  return isMedium(path) ? keepsMedia : "no-cache";
}

const isMedium = (path: string) => /\.(mp3|jpg|png)$/.test(path);

/** Answers addresses with the files of a folder; with `serve: false` where `reply.sendFile` names them. */
export async function serveFiles(
  server: FastifyInstance,
  root: string,
  options: Pick<FastifyStaticOptions, "index" | "serve">,
): Promise<void> {
  await server.register(fastifyStatic, {
    root,
    ...options,
    cacheControl: false,
    setHeaders(reply, path) {
      reply.setHeader("Cache-Control", keepingOf(relative(root, path)));
      // Phone apps take them from here.
      if (isMedium(path)) reply.setHeader("Access-Control-Allow-Origin", "*");
    },
  });
}
