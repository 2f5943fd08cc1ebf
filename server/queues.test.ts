import { expect, test } from "vitest";
import { Queues } from "./queues.ts";

test("everybody else is answered between two turns of whoever asks for much at once", async () => {
  const queues = new Queues();
  const answered: string[] = [];
  const turns = ["first", "second", "third"].map((turn) =>
    queues.run("one pupil", async () => {
      answered.push(turn);
      if (turn === "first") throw new Error("A turn that fails keeps nobody waiting.");
    }),
  );
  setImmediate(() => answered.push("somebody else"));
  expect((await Promise.allSettled(turns)).map(({ status }) => status)).toEqual([
    "rejected",
    "fulfilled",
    "fulfilled",
  ]);
  expect(answered).toEqual(["first", "somebody else", "second", "third"]);
});
