import { relative } from "node:path";
import fastifyStatic, { type FastifyStaticOptions } from "@fastify/static";
import type { FastifyInstance } from "fastify";

/**
 * The `Cache-Control` of recordings and pictures whose address has no content hash. For a week, browsers show their
 * copy at once, and load the new file in the background.
 */
export const mediaCacheControl = "public, max-age=300, stale-while-revalidate=604800";
export const immutableCacheControl = "public, max-age=31536000, immutable";

export function cacheControlOf(path: string): string {
  // Built scripts and styles never change, because their names contain a hash of their content.
  if (path.startsWith("assets")) return immutableCacheControl;
  return isMediaFile(path) ? mediaCacheControl : "no-cache";
}

export const isMediaFile = (path: string) => /\.(mp3|jpg|png)$/.test(path);

/** Finds "4f2a81" in "/block/12/sounds/sound5.mp3?4f2a81". */
export const requestedContentHash = (url: string): string | undefined => /\?([0-9a-f]{6})$/.exec(url)?.[1];

/**
 * Serves the files of a folder. With `serve: false`, browsers can't request them directly, but other routes can
 * send them by `reply.sendFile`.
 */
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
      // Lets phone apps load media from this server. Their pages have another origin.
      if (isMediaFile(path)) reply.setHeader("Access-Control-Allow-Origin", "*");
    },
  });
}
