import { once } from "node:events";
import { type AddressInfo, connect } from "node:net";
import { Readable } from "node:stream";
import Fastify, { type FastifyInstance } from "fastify";
import { expect, test } from "vitest";
import { limitOpenRequests, ResourceQuota } from "./open-request-limits.ts";

async function asking(server: FastifyInstance) {
  await server.listen({ port: 0, host: "127.0.0.1" });
  return (times: number) => {
    const connection = connect((server.server.address() as AddressInfo).port, "127.0.0.1").resume();
    connection.write("GET / HTTP/1.1\r\nHost: x\r\n\r\n".repeat(times));
    return connection;
  };
}

test("a connection with too many open requests is closed, and releases its quota", async () => {
  const room = new ResourceQuota(10);
  const asked: boolean[] = [];
  const server = Fastify({ forceCloseConnections: true });
  limitOpenRequests(server);
  server.get("/", (_, reply) => void asked.push(room.reserve("ana", 1, reply)));
  const ask = await asking(server);

  await once(ask(1000), "close");
  expect(asked.length).toBeLessThan(100);
  expect(asked.filter((hadRoom) => hadRoom)).toHaveLength(10);
  asked.length = 0;
  const connection = ask(12);
  await expect.poll(() => asked).toEqual([...Array(10).fill(true), false, false]);
  connection.destroy();
  await server.close();
});

test("when a connection ends, the files of all its replies are closed", async () => {
  const files: Readable[] = [];
  const server = Fastify({ forceCloseConnections: true });
  limitOpenRequests(server);
  server.get("/", (_, reply) => {
    const file = new Readable({ read() {} });
    files.push(file);
    return reply.send(file);
  });
  const connection = (await asking(server))(5);
  await expect.poll(() => files.length).toBe(5);
  connection.destroy();
  await expect.poll(() => files.filter(({ destroyed }) => destroyed).length).toBe(5);
  await server.close();
});
