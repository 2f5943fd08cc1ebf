import { relative } from "node:path";
import type { FastifyInstance } from "fastify";
import { moduleKeys } from "../app/addresses.ts";
import { wishOf } from "../build/course.ts";
import { cacheFolder } from "../build/media/cache.ts";
import { Makers } from "../build/media/makers.ts";

/** More would make the answers of the server itself slow. */
const makersAtOnce = 3;

/**
 * Answers the addresses of recordings, pictures, effects and music. A file is made when it is first asked for.
 * While lessons are `edited`, browsers ask each time whether a file is still the same.
 */
export function serveMedia(server: FastifyInstance, edited: boolean): void {
  const makers = new Makers(makersAtOnce);
  server.addHook("onListen", () => makers.warmUp());
  server.addHook("onClose", () => makers.end());
  const keeping = edited ? "no-cache" : "public, max-age=300, stale-while-revalidate=604800";

  for (const folder of ["common", "screens", "pronun", ...moduleKeys]) {
    server.get<{ Params: { "*": string } }>(`/${folder}/*`, async (request, reply) => {
      const path = `${folder}/${request.params["*"]}`;
      const wish = await wishOf(path);
      if (!wish) return reply.callNotFound();
      try {
        const file = await makers.file(wish);
        reply.header("Cache-Control", keeping);
        return reply.sendFile(relative(cacheFolder, file), cacheFolder, { cacheControl: false });
      } catch (fault) {
        console.error(`${path}: ${(fault as Error).message}`);
        return reply.code(500).type("text/plain").send("This file could not be made.");
      }
    });
  }
}
