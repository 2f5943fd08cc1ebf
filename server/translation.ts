import type { FastifyInstance } from "fastify";
import { TryLimit } from "./limits.ts";
import type { Settings } from "./settings.ts";

/** Long enough for a letter, too short for a book. */
const longestForm = 20_000;
const patienceMs = 10_000;

/**
 * Passes texts of the dictionary on to the translation service, whose key stays here. Without a service the answer
 * is "no content", and the dictionary helps itself.
 */
export function serveTranslation(
  server: FastifyInstance,
  { translationUrl, translationKey }: Pick<Settings, "translationUrl" | "translationKey">,
): void {
  // The dictionary asks for no login, and the service may cost money. A class may share one address.
  const texts = new TryLimit(1000, 60);

  server.post("/translation", { bodyLimit: longestForm }, async (request, reply) => {
    reply.headers({ "Cache-Control": "no-store", "Access-Control-Allow-Origin": "*" });
    reply.type("text/plain; charset=utf-8");
    if (!translationUrl) return reply.code(204).send();
    const form = request.body instanceof URLSearchParams ? request.body : new URLSearchParams();
    const text = form.get("text") ?? "";
    const source = form.get("from") ?? "";
    const target = form.get("to") ?? "";
    if (![source, target].every((code) => /^[a-z]{2}$/.test(code)))
      return reply.code(400).send("Unknown language.");
    if (!text.trim()) return "";
    if (texts.isReached(request.ip)) return reply.code(429).send("Too many texts.");
    texts.count(request.ip, `${source} ${target} ${text}`);
    try {
      return await translated({ q: text, source, target });
    } catch (fault) {
      console.error(`Translation: ${(fault as Error).message}`);
      return reply.code(502).send("The translation service did not answer.");
    }
  });

  async function translated(question: { q: string; source: string; target: string }): Promise<string> {
    const answer = await fetch(translationUrl, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify({ ...question, format: "text", api_key: translationKey || undefined }),
      signal: AbortSignal.timeout(patienceMs),
    });
    if (!answer.ok) throw new Error(`the service answered ${answer.status}`);
    const { translatedText } = (await answer.json()) as { translatedText?: unknown };
    if (typeof translatedText !== "string") throw new Error("the service sent no text");
    return translatedText;
  }
}
