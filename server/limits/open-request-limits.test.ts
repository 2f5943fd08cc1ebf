import { once } from "node:events";
import { type AddressInfo, connect } from "node:net";
import { Readable } from "node:stream";
import Fastify, { type FastifyInstance, type FastifyReply } from "fastify";
import { afterEach, beforeEach, expect, test } from "vitest";
import { limitOpenRequests } from "./open-request-limits.ts";

let server: FastifyInstance;

beforeEach(() => {
  server = Fastify({ forceCloseConnections: true, trustProxy: true, bodyLimit: 2 ** 23 });
  limitOpenRequests(server);
});
afterEach(() => server.close());

async function open(requests: string) {
  if (!server.server.listening) await server.listen({ port: 0, host: "127.0.0.1" });
  const connection = connect((server.server.address() as AddressInfo).port, "127.0.0.1");
  connection.on("error", () => {}).write(requests);
  return connection;
}

test("a second request before the first reply ends the connection, and no file stays open", async () => {
  const files: Readable[] = [];
  server.get("/", async (_, reply) => {
    // Finding the file takes longer than the connection lasts.
    await once(reply.raw, "close");
    files.push(new Readable({ read() {} }));
    return reply.send(files.at(-1));
  });
  await once((await open("GET / HTTP/1.1\r\nHost: x\r\n\r\n".repeat(5))).resume(), "close");
  await expect.poll(() => files.map(({ destroyed }) => destroyed)).toEqual([true]);
});

test.each([
  ["forms that never end", "POST", 2 ** 21],
  ["replies that nobody reads", "GET", 0],
])(
  "a network with too many %s loses the oldest, but no files that are in memory anyway",
  async (_, method, sent) => {
    const ended: string[] = [];
    const noteEnd = async ({ url }: { url: string }, reply: FastifyReply) =>
      void reply.raw.once("close", () => ended.push(url));
    server.addHook("onRequest", noteEnd);
    server.post("/*", () => "");
    server.get("/*", () => "x".repeat(2 ** 23));
    const file = Buffer.alloc(2 ** 23);
    server.get("/file", () => file);
    const ask = (method: string, name: string, from: string, sent = 0) =>
      open(
        `${method} /${name} HTTP/1.1\r\nHost: x\r\nX-Forwarded-For: ${from}\r\nContent-Type: text/plain\r\nContent-Length: ${sent && sent + 1}\r\n\r\n${"x".repeat(sent)}`,
      );
    for (let number = 0; number < 50; number++) await ask("GET", "file", "203.0.113.1");
    for (let number = 0; number < 50; number++) await ask(method, String(number), "203.0.113.2", sent);
    await expect.poll(() => ended).toContain("/0");
    expect(ended).not.toContain("/file");
    expect(ended).not.toContain("/49");
  },
);
