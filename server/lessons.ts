import type { FastifyInstance } from "fastify";
import { lessonContent, lessonMedia, recordText } from "../build/course.ts";
import { moduleKeys } from "../course/modules.ts";

const written = new WeakMap<object, Promise<Buffer>>();

/**
 * Practices are large. Connections that are slow to read one share these: of a text each would have a copy of its own,
 * and a few hundred of them all the memory.
 */
function bytesOf(part: object): Promise<Buffer> {
  const known = written.get(part) ?? recordText(part).then((text) => Buffer.from(text));
  written.set(part, known);
  return known;
}

/** Answers what a lesson consists of, compiled from its source as it stands now. */
export function serveLessons(server: FastifyInstance): void {
  // One address for each module: beside the media of its folder, a general one would never be asked.
  for (const module of moduleKeys) {
    const answer = (name: string, partOf: (number: number) => Promise<object | null>) =>
      server.get<{ Params: { number: string } }>(
        `/${module}/:number/${name}.json`,
        async (request, reply) => {
          const { number } = request.params;
          const part = /^\d+$/.test(number) ? await partOf(Number(number)) : null;
          if (!part)
            return reply.code(404).type("text/plain").send(`${module}/${number} is not written yet.`);
          reply.type("application/json; charset=utf-8").header("Cache-Control", "no-cache");
          return reply.send(await bytesOf(part));
        },
      );

    answer("content", (number) => lessonContent(module, number));
    answer("media", (number) => lessonMedia(module, number));
  }
}
