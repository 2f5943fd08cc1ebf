import { readFileSync } from "node:fs";
import { basename } from "node:path";
import type { FastifyInstance } from "fastify";

/** Answers an address with the script of its name from "page-scripts": pages run no script that stands inside them. */
export function serveScript(server: FastifyInstance, address: string): void {
  const script = readFileSync(new URL(`page-scripts/${basename(address)}`, import.meta.url));
  server.get(address, (_request, reply) =>
    reply.type("text/javascript; charset=utf-8").header("Cache-Control", "no-cache").send(script),
  );
}
