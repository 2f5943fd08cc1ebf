/*
 * Checks over a real socket that a connection flooding the server is cut off, and that the room it
 * held is given back.
 */
import { once } from "node:events";
import { type AddressInfo, connect } from "node:net";
import type { FastifyReply } from "fastify";
import { expect, test } from "vitest";
import { connectionServer, Room } from "./underway.ts";

test("a connection that asks on and on is closed, and its room is free again", async () => {
  const room = new Room(10);
  const asked: boolean[] = [];
  // Nothing is ever answered.
  const server = connectionServer(
    (_, reply) => void asked.push(room.take("ana", 1, { raw: reply } as FastifyReply)),
    { requestTimeout: 0, connectionTimeout: 0, keepAliveTimeout: 0 },
  );
  await once(server.listen(0, "127.0.0.1"), "listening");
  const ask = (times: number) => {
    const connection = connect((server.address() as AddressInfo).port, "127.0.0.1").resume();
    connection.write("GET / HTTP/1.1\r\nHost: x\r\n\r\n".repeat(times));
    return connection;
  };

  // Nothing on this side hangs up, so the wait ends only when the server closes the connection.
  await once(ask(1000), "close");
  expect(asked.length).toBeLessThan(100);
  expect(asked.filter((hadRoom) => hadRoom)).toHaveLength(10);
  asked.length = 0;
  const connection = ask(12);
  // Ten fit and two don't. Had the closed connection kept its room, all twelve would be false.
  await expect.poll(() => asked).toEqual([...Array(10).fill(true), false, false]);
  connection.destroy();
  server.close();
});
