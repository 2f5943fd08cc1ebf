import { readFileSync } from "node:fs";
import { basename } from "node:path";
import type { FastifyInstance } from "fastify";

/**
 * Serves a script from the folder "page-scripts" that has the same name as the address. The security policy forbids
 * inline scripts.
 */
export function serveScript(server: FastifyInstance, address: string): void {
  const script = readFileSync(new URL(`page-scripts/${basename(address)}`, import.meta.url));
  server.get(address, (_request, reply) =>
    reply.type("text/javascript; charset=utf-8").header("Cache-Control", "no-cache").send(script),
  );
}
