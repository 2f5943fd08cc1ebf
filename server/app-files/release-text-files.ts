// Serves the built app's pages, scripts, styles and lists from memory, so that thousands of requests at once
// cost the server little.

import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { extname, join } from "node:path";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { courseBasePath } from "../../course/course-language.ts";
import { cacheControlOf } from "./static-files.ts";

const contentTypes: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".svg": "image/svg+xml",
};

export const isTextFile = (path: string) => extname(path) in contentTypes;

export const fileEndingsByCompression = { br: ".br", gzip: ".gz" };

interface TextFile {
  type: string;
  cacheControl: string;
  etag: string;
  plain: Buffer;
  compressed: [encoding: string, content: Buffer][];
}

function readTextFile(folder: string, path: string): TextFile {
  const file = join(folder, path);
  const plain = readFileSync(file);
  return {
    type: contentTypes[extname(path)]!,
    cacheControl: cacheControlOf(path),
    etag: `W/"${createHash("sha256").update(plain).digest("base64url")}"`,
    plain,
    compressed: Object.entries(fileEndingsByCompression)
      .filter(([, ending]) => existsSync(file + ending))
      .map(([encoding, ending]) => [encoding, readFileSync(file + ending)]),
  };
}

/** Maps addresses to files. "home" and "home.html" are the same page, as are "goals/" and "goals/index". */
function readTextFiles(folder: string): Map<string, TextFile> {
  const texts = new Map<string, TextFile>();
  for (const path of readdirSync(folder, { recursive: true, encoding: "utf8" })) {
    // Skips the second copy of a file, "/Spanish/home.html": the server removes "/Spanish" from addresses.
    if (!isTextFile(path) || `/${path}`.startsWith(courseBasePath)) continue;
    const text = readTextFile(folder, path);
    const page = path.replace(/\.html$/, "");
    for (const address of [path, page, page.replace(/(?<=^|\/)index$/, "")]) texts.set(address, text);
  }
  return texts;
}

/** Reads the files once, at the start. `answerOther` handles requests for all other addresses. */
export function serveTextFiles(
  server: FastifyInstance,
  folder: string,
  answerOther: (path: string, reply: FastifyReply) => FastifyReply,
): void {
  const texts = readTextFiles(folder);
  server.route<{ Params: { "*": string } }>({
    method: ["GET", "HEAD"],
    url: "/*",
    handler(request, reply) {
      const text = texts.get(request.params["*"]);
      return text ? sendTextFile(request, reply, text) : answerOther(request.params["*"], reply);
    },
  });
}

function sendTextFile({ headers }: FastifyRequest, reply: FastifyReply, text: TextFile): FastifyReply {
  reply.headers({ "Cache-Control": text.cacheControl, ETag: text.etag, Vary: "Accept-Encoding" });
  if (headers["if-none-match"]?.includes(text.etag)) return reply.code(304).send();
  const accepted = String(headers["accept-encoding"] ?? "")
    .split(",")
    .filter((encoding) => !/;\s*q=0(\.0*)?\s*$/.test(encoding))
    .map((encoding) => encoding.split(";")[0]!.trim());
  const [encoding, content] = text.compressed.find(([name]) => accepted.includes(name)) ?? [];
  if (encoding) reply.header("Content-Encoding", encoding);
  return reply.type(text.type).send(content ?? text.plain);
}
