import type { FastifyInstance } from "fastify";
import { serveTexts } from "./built-texts.ts";
import { serveFiles } from "./files.ts";
import { senderOf } from "./limits.ts";
import { Room, refuseForNow } from "./underway.ts";

/** For one address, which a whole school may share. Each that is not read keeps a file open, and a part in memory. */
const mostFilesAtOnce = 1000;

/** Answers with the app as `npm run build` has written it into a folder. */
export async function serveRelease(server: FastifyInstance, folder: string): Promise<void> {
  await serveFiles(server, folder, { index: false, serve: false });
  const files = new Room(mostFilesAtOnce);
  serveTexts(server, folder, (path, reply) =>
    files.take(senderOf(reply.request), 1, reply) ? reply.sendFile(path) : refuseForNow(reply),
  );
}
