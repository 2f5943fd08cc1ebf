import type { FastifyInstance } from "fastify";
import { moduleKeys } from "../app/addresses.ts";
import { compiledLesson } from "../build/course.ts";
import { commonMedia } from "../build/media/common.ts";

/** Answers what a lesson consists of, compiled from its source as it stands now. */
export function serveLessons(server: FastifyInstance): void {
  // One address for each module: beside the media of its folder, a general one would never be asked.
  for (const module of moduleKeys) {
    const answer = (name: string, partOf: (lesson: Lesson) => unknown) =>
      server.get<{ Params: { number: string } }>(
        `/${module}/:number/${name}.json`,
        async (request, reply) => {
          const { number } = request.params;
          const lesson = /^\d+$/.test(number) ? await compiledLesson(module, Number(number)) : null;
          if (!lesson)
            return reply.code(404).type("text/plain").send(`${module}/${number} is not written yet.`);
          return reply.header("Cache-Control", "no-cache").send(partOf(lesson));
        },
      );

    answer("content", ({ content }) => content);
    // All that a device needs to go through the lesson without a network.
    answer("media", ({ media }) => [...media.keys(), ...commonMedia.keys()].map((path) => `/${path}`));
  }
}

type Lesson = NonNullable<Awaited<ReturnType<typeof compiledLesson>>>;
