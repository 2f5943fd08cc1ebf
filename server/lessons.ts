import type { FastifyInstance } from "fastify";
import { type ModuleKey, moduleKeys } from "../app/addresses.ts";
import { lessonContent } from "../build/course.ts";

/** Answers a lesson's record, compiled from its source as it stands now. */
export function serveLessons(server: FastifyInstance): void {
  server.get<{ Params: { module: string; number: string } }>(
    "/:module/:number/content.json",
    async (request, reply) => {
      const { module, number } = request.params;
      const isLesson = moduleKeys.includes(module as ModuleKey) && /^\d+$/.test(number);
      const content = isLesson ? await lessonContent(module as ModuleKey, Number(number)) : null;
      if (!content) return reply.code(404).type("text/plain").send(`${module}/${number} is not written yet.`);
      return reply.header("Cache-Control", "no-cache").send(content);
    },
  );
}
