import type { FastifyInstance } from "fastify";
import { type LookUp, lookingUpIn } from "../app/screens/dict/look-up.ts";
import { dictionaryAnswers, gatheredFiles } from "../course/gathered-files.ts";
import type { PhrasesContent } from "../course/records.ts";
import { senderOf, TryLimit } from "./limits.ts";

/** Enough for a school behind one address. */
const mostTexts = 2000;

/**
 * Looks texts up in what the course translates. Devices can do so themselves, but on a slow line the first answer would
 * have to wait until they have it all.
 */
export function serveDictionary(server: FastifyInstance): void {
  const texts = new TryLimit(mostTexts, 60);
  let reading: Promise<LookUp | null> | undefined;

  async function read(): Promise<LookUp | null> {
    const file = await server.inject(gatheredFiles.phrases);
    return file.statusCode === 200 ? lookingUpIn(file.json<PhrasesContent>()) : null;
  }

  server.get<{ Querystring: { text?: unknown; from?: unknown } }>(
    dictionaryAnswers,
    async (request, reply) => {
      reply.header("Cache-Control", "no-store");
      const { text, from } = request.query;
      if (typeof text !== "string" || (from !== "foreign" && from !== "english"))
        return reply.code(400).send();
      const sender = senderOf(request);
      if (texts.isReached(sender)) return reply.code(429).send();
      texts.count(sender);
      reading ??= read();
      const lookUp = await reading;
      if (lookUp) return lookUp(text, from);
      reading = undefined;
      return reply.callNotFound();
    },
  );
}
