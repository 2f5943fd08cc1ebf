import { readFileSync } from "node:fs";
import { basename } from "node:path";
import type { FastifyInstance } from "fastify";

/** Serves a page's script as a file, because the security policy forbids scripts inside the page. */
export function servePageScript(server: FastifyInstance, address: string): void {
  const script = readFileSync(new URL(`page-scripts/${basename(address)}`, import.meta.url));
  server.get(address, (_request, reply) =>
    reply.type("text/javascript; charset=utf-8").header("Cache-Control", "no-cache").send(script),
  );
}
