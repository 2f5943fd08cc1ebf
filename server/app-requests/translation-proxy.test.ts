/*
 * Tests serveTranslation against a small HTTP server on this machine that plays the translation
 * service. That server records each request in `asked` and answers with whatever `reply` holds,
 * and both are reset before each test. Forms enter through Fastify's inject, so tests can compare
 * what the app receives with what the service was sent.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import Fastify, { type FastifyInstance } from "fastify";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { acceptOnlyForms } from "../pages/form-parser.ts";
import { serveTranslation, type TranslationServiceFormat } from "./translation-proxy.ts";

let asked: Record<string, string>[] = [];
/**
 * Read when a request arrives, so a test has to replace it before it calls `ask`.
 */
let reply = { status: 200, text: "" };
const service = createServer(async (request, response) => {
  let body = "";
  for await (const part of request) body += part;
  // Merges the query and the JSON body, so tests see the key wherever it travels. The base address
  // only makes the relative `request.url` parseable.
  asked.push({ ...Object.fromEntries(new URL(request.url!, "http://x").searchParams), ...JSON.parse(body) });
  response.writeHead(reply.status).end(reply.text);
});
let translationUrl = "";

beforeAll(async () => {
  // Port 0 lets the system pick a free port. It is known only once the server listens, so the
  // address is built afterwards.
  await new Promise<void>((done) => service.listen(0, "127.0.0.1", done));
  translationUrl = `http://127.0.0.1:${(service.address() as AddressInfo).port}/translate`;
});
afterAll(() => void service.close());
beforeEach(() => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  asked = [];
  reply = { status: 200, text: JSON.stringify({ translatedText: "el <perro>" }) };
});

/**
 * Each call builds a new server. A test that needs several requests to reach the same one must
 * keep it, as the test of the limit does.
 */
function serverFor(translationUrl: string, translationFormat: TranslationServiceFormat = "flat") {
  const server = Fastify();
  acceptOnlyForms(server);
  serveTranslation(server, { translationUrl, translationKey: "secret", translationFormat });
  return server;
}

const send = (server: FastifyInstance, payload: string) =>
  server.inject({
    method: "POST",
    url: "/translation",
    headers: { "content-type": "application/x-www-form-urlencoded" },
    payload,
  });

/**
 * The default `url` is evaluated at each call, after beforeAll has filled it in. The local `reply`
 * is the proxy's answer and hides the service's.
 */
async function ask(form: Record<string, string>, url = translationUrl, how?: TranslationServiceFormat) {
  const reply = await send(serverFor(url, how), new URLSearchParams(form).toString());
  const { statusCode, payload, headers } = reply;
  return { status: statusCode, text: payload, type: headers["content-type"] };
}

/**
 * The "&" here and the angle brackets in the answer would reveal escaping or lost characters on
 * either way.
 */
const dog = { text: "the dog & I", from: "en", to: "es" };

test.each([
  ["flat", { api_key: "secret" }, { translatedText: "el <perro>" }],
  ["nested", { key: "secret" }, { data: { translations: [{ translatedText: "el <perro>" }] } }],
] as const)(
  "sends the text and the key in the %s format, and returns plain text",
  async (form, key, answer) => {
    reply = { status: 200, text: JSON.stringify(answer) };
    const answered = await ask(dog, translationUrl, form);
    expect(answered).toEqual({ status: 200, text: "el <perro>", type: "text/plain; charset=utf-8" });
    expect(asked).toEqual([{ q: "the dog & I", source: "en", target: "es", format: "text", ...key }]);
  },
);

// Two of these answers contain the key, so passing the service's text on would fail the test.
test.each([
  ["a refusal", { status: 403, text: "secret is not a valid key" }],
  ["an answer without a translation", { status: 200, text: "{}" }],
  ["a page instead of data", { status: 200, text: "<html>secret" }],
])("turns %s into an error that doesn't contain the key", async (_, answer) => {
  reply = answer;
  const { status, text } = await ask(dog);
  expect(status).toBe(502);
  expect(text).not.toContain("secret");
});

// A blank text isn't an error: it gets status 200, though the service is never asked.
test.each([
  ["an empty text", { ...dog, text: " " }, 200],
  ["an unknown language", { ...dog, to: "../es" }, 400],
  ["a whole book", { ...dog, text: "a".repeat(30_000) }, 413],
])("doesn't send the service %s", async (_, form, status) => {
  expect((await ask(form)).status).toBe(status);
  expect(asked).toEqual([]);
});

// Ten texts of 10,000 letters pass, and the eleventh gets 429 without reaching the service. Each
// request waits for the one before, which fixes the order of the statuses.
test("limits how much text one network can have translated", async () => {
  const server = serverFor(translationUrl);
  const page = new URLSearchParams({ ...dog, text: "a".repeat(10_000) }).toString();
  const replies = [];
  for (let time = 0; time < 11; time++) replies.push((await send(server, page)).statusCode);
  expect(replies).toEqual([...Array(10).fill(200), 429]);
  expect(asked).toHaveLength(10);
});

test("returns an empty reply if there is no service", async () => {
  expect(await ask(dog, "")).toMatchObject({ status: 204, text: "" });
});
