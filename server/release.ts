import { readFileSync, statSync } from "node:fs";
import { join } from "node:path";
import type { FastifyInstance, FastifyReply } from "fastify";
import { abilities } from "../app/config.ts";
import { courseFolder } from "../course/config.ts";
import { serveTextFiles } from "./in-memory-files.ts";
import { answerNotFound } from "./not-found.ts";
import { Quota, sendOverloaded } from "./open-requests.ts";
import { senderOf } from "./rate-limits.ts";
import { marksFile } from "./release-files.ts";
import { contentHashIn, immutableCacheControl, isMediaFile, serveFiles } from "./static-files.ts";

/** For one address, which a whole school may share. Each that is not read keeps a file open, and a part in memory. */
const mostFilesAtOnce = 1000;

/** Where the media of an app stand that has them from the web copy. */
export const mediaFolder = abilities.mediaFromWebCopy ? courseFolder : "/";

/** Answers with the app as `npm run build` has written it into a folder. */
export async function serveRelease(server: FastifyInstance, folder: string): Promise<void> {
  await serveFiles(server, folder, { index: false, serve: false });
  const files = new Quota(mostFilesAtOnce);
  const markOf = marksIn(folder);
  const sendMedium = (path: string, reply: FastifyReply) => {
    const mark = contentHashIn(reply.request.url);
    // Apps on other hosts hear, too, that there is no such file: they would take it for a lost connection.
    reply.header("Access-Control-Allow-Origin", "*");
    // A page that stayed open during an update asks for the old version's file. No sound is better than a wrong one.
    if (mark && mark !== markOf(path)) return answerNotFound(reply.request, reply);
    if (mark) reply.header("Cache-Control", immutableCacheControl);
    return reply.sendFile(join(mediaFolder, path));
  };
  serveTextFiles(server, folder, (path, reply) => {
    if (!files.reserve(senderOf(reply.request), 1, reply)) return sendOverloaded(reply);
    return isMediaFile(path) ? sendMedium(path, reply) : reply.sendFile(path);
  });
}

/** The marks of the media that lie in the folder now: a new version is copied there before its server starts. */
function marksIn(folder: string): (path: string) => string | undefined {
  const file = join(folder, marksFile);
  let marks = new Map<string, string>();
  let written = 0;
  return (path) => {
    const { mtimeMs = 0 } = statSync(file, { throwIfNoEntry: false }) ?? {};
    if (mtimeMs !== written) marks = new Map(Object.entries(JSON.parse(readFileSync(file, "utf8"))));
    written = mtimeMs;
    return marks.get(path);
  };
}
