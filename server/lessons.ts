import type { FastifyInstance } from "fastify";
import { moduleKeys } from "../app/addresses.ts";
import { lessonContent } from "../build/course.ts";

/** Answers a lesson's record, compiled from its source as it stands now. */
export function serveLessons(server: FastifyInstance): void {
  // One address for each module: beside the media of its folder, a general one would never be asked.
  for (const module of moduleKeys) {
    server.get<{ Params: { number: string } }>(`/${module}/:number/content.json`, async (request, reply) => {
      const { number } = request.params;
      const content = /^\d+$/.test(number) ? await lessonContent(module, Number(number)) : null;
      if (!content) return reply.code(404).type("text/plain").send(`${module}/${number} is not written yet.`);
      return reply.header("Cache-Control", "no-cache").send(content);
    });
  }
}
