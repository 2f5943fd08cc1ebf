import { relative } from "node:path";
import fastifyStatic, { type FastifyStaticOptions } from "@fastify/static";
import type { FastifyInstance } from "fastify";

/** Media change rarely, and a moment too late does no harm. */
export const mediaCacheControl = "public, max-age=300, stale-while-revalidate=604800";
/** What has another address when it has another content: a browser never needs to ask again. */
export const immutableCacheControl = "public, max-age=31536000, immutable";

/** How long browsers keep a file of the built app, named by its path there. */
export function cacheControlOf(path: string): string {
  // Built scripts and styles carry their content's mark in their names.
  if (path.startsWith("assets")) return immutableCacheControl;
  return isMediaFile(path) ? mediaCacheControl : "no-cache";
}

export const isMediaFile = (path: string) => /\.(mp3|jpg|png)$/.test(path);

/** The content that a record promises at an address: "/block/12/sounds/sound5.mp3?4f2a81". */
export const contentHashIn = (url: string): string | undefined => /\?([0-9a-f]{6})$/.exec(url)?.[1];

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
      reply.setHeader("Cache-Control", cacheControlOf(relative(root, path)));
      // Phone apps take them from here.
      if (isMediaFile(path)) reply.setHeader("Access-Control-Allow-Origin", "*");
    },
  });
}
