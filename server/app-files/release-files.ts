import { readFileSync, statSync } from "node:fs";
import { join } from "node:path";
import type { FastifyInstance, FastifyReply } from "fastify";
import { buildFeatures } from "../../app/config.ts";
import { courseBasePath } from "../../course/course-language.ts";
import { sendNotFound } from "../pages/not-found.ts";
import { serveTextFiles } from "./release-text-files.ts";
import { contentHashesFile } from "./server-only-file-names.ts";
import { immutableCacheControl, isMediaFile, requestedContentHash, serveFiles } from "./static-files.ts";

export const mediaFolderInRelease = buildFeatures.loadsMediaFromWeb ? courseBasePath : "/";

export async function serveRelease(server: FastifyInstance, folder: string): Promise<void> {
  await serveFiles(server, folder, { index: false, serve: false });
  const contentHashOf = contentHashReader(folder);
  const sendMedium = (path: string, reply: FastifyReply) => {
    const contentHash = requestedContentHash(reply.request.url);
    // Lets apps on other hosts read the reply, even status 404. Without this header they would see a
    // connection error.
    reply.header("Access-Control-Allow-Origin", "*");
    // A page of an earlier version may still be open, and request an old recording. "Not found" is better than the
    // wrong recording.
    if (contentHash && contentHash !== contentHashOf(path)) return sendNotFound(reply.request, reply);
    if (contentHash) reply.header("Cache-Control", immutableCacheControl);
    return reply.sendFile(join(mediaFolderInRelease, path));
  };
  serveTextFiles(server, folder, (path, reply) => {
    if (isServerOnly(path)) return sendNotFound(reply.request, reply);
    return isMediaFile(path) ? sendMedium(path, reply) : reply.sendFile(path);
  });
}

/** True for names without an ending. Only files that the server reads for itself have such names. */
const isServerOnly = (path: string) => !/\.\w+$/.test(path);

function contentHashReader(folder: string): (path: string) => string | undefined {
  const file = join(folder, contentHashesFile);
  let hashes = new Map<string, string>();
  let readVersion = 0;
  return (path) => {
    const { mtimeMs = 0 } = statSync(file, { throwIfNoEntry: false }) ?? {};
    if (mtimeMs !== readVersion) hashes = new Map(Object.entries(JSON.parse(readFileSync(file, "utf8"))));
    readVersion = mtimeMs;
    return hashes.get(path);
  };
}
