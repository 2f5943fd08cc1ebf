import type { FastifyInstance } from "fastify";
import { type ModuleKey, moduleKeys } from "../app/addresses.ts";
import { compiledLesson, lessonContent } from "../build/course.ts";
import { commonMedia } from "../build/media/common.ts";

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

  // All that a device needs for going through the lesson without a network.
  server.get<{ Params: { module: ModuleKey; number: string } }>(
    "/:module/:number/media.json",
    async ({ params: { module, number } }, reply) => {
      const isLesson = moduleKeys.includes(module) && /^\d+$/.test(number);
      const lesson = isLesson ? await compiledLesson(module, Number(number)) : null;
      if (!lesson) return reply.callNotFound();
      return [...commonMedia.keys(), ...lesson.media.keys()].map((path) => `/${path}`);
    },
  );
}
