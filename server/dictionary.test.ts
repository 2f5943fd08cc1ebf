/*
 * Asks the dictionary's endpoint for answers without a network: each test has a server of its own
 * and sends requests with `inject`. The endpoint fetches its phrases from that same server, so a
 * small route there decides what it finds.
 */
import Fastify from "fastify";
import { expect, test } from "vitest";
import type { PhrasesContent } from "../course/records.ts";
import { serveDictionary } from "./dictionary.ts";

const phrases: PhrasesContent = {
  asked: { english: [["dog", "el perro"]], foreign: [] },
  words: [],
  forms: { forms: [], sayings: [], verbs: [] },
  sentences: [],
};

// A `text` given twice arrives as an array, not a string, and is refused like a missing one.
test.each([
  ["a word", "text=the+dog&from=english", 200, { typedIn: "english", found: { answers: ["el perro"] } }],
  ["one of the other language", "text=perro&from=english", 200, { typedIn: "foreign" }],
  ["no word", "from=english", 400, null],
  ["a strange language", "text=dog&from=klingon", 400, null],
  ["two texts", "text=dog&text=cat&from=english", 400, null],
])("answers %s", async (_, query, status, answer) => {
  const server = Fastify();
  serveDictionary(server);
  server.get("/dict/phrases.json", () => phrases);
  const reply = await server.inject(`/dict/answers?${query}`);
  expect([reply.statusCode, reply.headers["cache-control"]]).toEqual([status, "no-store"]);
  if (answer) expect(reply.json()).toMatchObject(answer);
});

test("says that it can't where the phrases are not at hand, and looks for them again", async () => {
  const server = Fastify();
  serveDictionary(server);
  let isThere = false;
  server.get("/dict/phrases.json", (_, reply) => (isThere ? phrases : reply.callNotFound()));
  const ask = async () => (await server.inject("/dict/answers?text=dog&from=english")).statusCode;
  expect(await ask()).toBe(404);
  // The failed read was dropped, so the next request reads anew. Had it been kept, the answer
  // would stay 404.
  isThere = true;
  expect(await ask()).toBe(200);
});
