import type { FastifyInstance } from "fastify";
import { networkOf, RateLimit } from "../limits/rate-limits.ts";
import { formInRequest } from "../pages/form-parser.ts";
import type { Settings } from "../settings.ts";

interface ServiceFormat {
  withKey(key: string): { body?: Record<string, string>; search?: string };
  translationIn(reply: Reply): unknown;
}

interface Reply {
  translatedText?: unknown;
  data?: { translations?: { translatedText?: unknown }[] };
}

/** Translation services expect the key in different places, and their replies differ. */
const serviceFormats = {
  flat: {
    withKey: (key) => ({ body: { api_key: key } }),
    translationIn: ({ translatedText }) => translatedText,
  },
  nested: {
    withKey: (key) => ({ search: new URLSearchParams({ key }).toString() }),
    translationIn: ({ data }) => data?.translations?.[0]?.translatedText,
  },
} satisfies Record<string, ServiceFormat>;

export type TranslationServiceFormat = keyof typeof serviceFormats;
export const isTranslationServiceFormat = (name: string): name is TranslationServiceFormat =>
  Object.hasOwn(serviceFormats, name);

const longestForm = 20_000;
const serviceTimeoutMs = 10_000;
/** A text with more characters counts several times towards the limit. */
const charactersPerCount = 100;

/** Forwards look-ups to a translation service, so that its key stays on the server. */
export function serveTranslation(
  server: FastifyInstance,
  settings: Pick<Settings, "translationUrl" | "translationKey" | "translationFormat">,
): void {
  const { translationUrl, translationKey } = settings;
  const format: ServiceFormat = serviceFormats[settings.translationFormat];
  // Limits how much text each network can have translated in an hour, because the service may cost money. A whole class
  // may share a network.
  const textLimit = new RateLimit(1000, 60);

  server.post("/translation", { bodyLimit: longestForm }, async (request, reply) => {
    reply.headers({ "Cache-Control": "no-store", "Access-Control-Allow-Origin": "*" });
    reply.type("text/plain; charset=utf-8");
    if (!translationUrl) return reply.code(204).send();
    const form = formInRequest(request);
    const text = form.get("text") ?? "";
    const source = form.get("from") ?? "";
    const target = form.get("to") ?? "";
    if (![source, target].every((code) => /^[a-z]{2}$/.test(code)))
      return reply.code(400).send("Unknown language.");
    if (!text.trim()) return "";
    const sender = networkOf(request);
    if (textLimit.isReached(sender)) return reply.code(429).send("Too many texts.");
    for (let at = 0; at < text.length; at += charactersPerCount) textLimit.count(sender);
    try {
      return await translated({ q: text, source, target });
    } catch (error) {
      console.error(`Translation: ${(error as Error).message}`);
      return reply.code(502).send("The translation service did not answer.");
    }
  });

  async function translated(question: { q: string; source: string; target: string }): Promise<string> {
    const { body = {}, search } = translationKey ? format.withKey(translationKey) : {};
    const address = new URL(translationUrl);
    if (search) address.search += `${address.search && "&"}${search}`;
    const answer = await fetch(address, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify({ ...question, format: "text", ...body }),
      signal: AbortSignal.timeout(serviceTimeoutMs),
    });
    if (!answer.ok) throw new Error(`the service answered ${answer.status}`);
    const translation = format.translationIn((await answer.json()) as Reply);
    if (typeof translation !== "string") throw new Error("the service sent no text");
    return translation;
  }
}
