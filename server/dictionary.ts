import type { FastifyInstance } from "fastify";
import { type LookUp, lookingUpIn } from "../app/screens/dict/look-up.ts";
import { dictionaryAnswers, gatheredFiles } from "../course/gathered-files.ts";
import type { PhrasesContent } from "../course/records.ts";
import { senderOf, TryLimit } from "./limits.ts";
import { Queues } from "./queues.ts";
import { Room, refuseForNow } from "./underway.ts";

/** Enough for a school behind one address. */
const mostTexts = 2000;
/** To look one up can take some 20 ms. Devices that are refused do it themselves. */
const mostAtOnce = 50;

/**
 * Looks texts up in what the course translates. Devices can do so themselves, but on a slow line the first answer would
 * have to wait until they have it all.
 */
export function serveDictionary(server: FastifyInstance): void {
  const texts = new TryLimit(mostTexts, 60);
  const waiting = new Room(mostAtOnce);
  const queues = new Queues();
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
      if (!waiting.take(sender, 1, reply)) return refuseForNow(reply);
      texts.count(sender);
      reading ??= read();
      const lookUp = await reading;
      if (lookUp) return queues.run(sender, async () => lookUp(text, from));
      reading = undefined;
      return reply.callNotFound();
    },
  );
}
