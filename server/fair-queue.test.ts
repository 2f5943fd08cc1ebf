/*
 * Sends seven jobs of two senders through a queue that does one at a time, and notes in a shared
 * list whose work was begun.
 */
import { expect, test } from "vitest";
import { FairQueue } from "./fair-queue.ts";

test("senders take turns, mostly with their newest job", async () => {
  const queue = new FairQueue(1);
  const done: string[] = [];
  const ask = (sender: string, number: number) =>
    queue.run({ sender, isRefused: () => number === 5 }, async () => {
      done.push(`${sender} ${number}`);
      if (number === 1) throw new Error("A job that fails keeps nobody waiting.");
    });
  const jobs = [1, 2, 3, 4, 5, 6].map((number) => ask("school", number));
  jobs.push(ask("home", 7));
  const outcomes = (await Promise.allSettled(jobs)).map(({ status }) => status === "fulfilled");
  expect(done).toEqual(["school 1", "school 6", "home 7", "school 2", "school 4", "school 3"]);
  // Job 1 fails by its own error, job 5 because it is refused before its work begins.
  expect(outcomes).toEqual([false, true, true, true, false, true, true]);
});
