import { EventEmitter } from "node:events";
import type { FastifyReply } from "fastify";
import { expect, test } from "vitest";
import { SerialQueues } from "./request-queues.ts";

test("after a job that blocks the server, others get as much time before the queue goes on", async () => {
  const queues = new SerialQueues();
  const block = async () => {
    const began = performance.now();
    while (performance.now() - began < 50);
    return [began, performance.now()];
  };
  const reply = { request: { raw: { socket: {} } }, raw: new EventEmitter() } as unknown as FastifyReply;
  const turns = [1, 2].map(() => queues.run("a teacher", reply, block));
  const [[, ended], [next]] = (await Promise.all(turns)) as [number[], number[]];
  expect(next! - ended!).toBeGreaterThan(45);
});

test("other requests are answered between two jobs of a queue, and jobs of closed connections are dropped", async () => {
  const queues = new SerialQueues();
  const answered: string[] = [];
  const turns = ["first", "second", "third", "fourth"].map((turn) => {
    const reply = { request: { raw: { socket: {} } }, raw: new EventEmitter() } as unknown as FastifyReply;
    const result = queues.run("one pupil", reply, async () => {
      answered.push(turn);
      if (turn === "first") throw new Error("A turn that fails keeps nobody waiting.");
    });
    if (turn === "third") reply.raw.emit("close");
    return result;
  });
  setImmediate(() => answered.push("somebody else"));
  expect((await Promise.allSettled(turns)).map(({ status }) => status)).toEqual([
    "rejected",
    "fulfilled",
    "rejected",
    "fulfilled",
  ]);
  expect(answered).toEqual(["first", "somebody else", "second", "fourth"]);
});
