import type { FastifyInstance } from "fastify";
import { moduleKeys } from "../app/addresses.ts";
import { coursePhrases, englishSounds, searchIndex } from "../build/course.ts";
import { englishSoundsFile, phrasesFile, searchFile } from "../course/gathered-files.ts";

/**
 * Answers what the search, the dictionary and the audio course know of the whole course. To gather it takes a moment: it is done once,
 * or while lessons are `edited` each time.
 */
export function serveSearch(server: FastifyInstance, edited: boolean): void {
  const answer = (address: string, gather: () => Promise<object>) => {
    let gathered: Promise<object> | undefined;
    server.get(address, async (_request, reply) => {
      if (!gathered || edited) gathered = gather();
      try {
        return reply.header("Cache-Control", "no-cache").send(await gathered);
      } catch (fault) {
        gathered = undefined;
        throw fault;
      }
    });
  };

  for (const module of moduleKeys) answer(searchFile(module), () => searchIndex(module));
  answer(phrasesFile, coursePhrases);
  answer(englishSoundsFile, async () => englishSounds());
}
