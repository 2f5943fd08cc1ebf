import { expect, test } from "vitest";
import { FairQueue } from "./fair-queue.ts";

test("senders take turns, mostly with their newest job, and what nobody waits for is not done", async () => {
  const queue = new FairQueue(1);
  const done: string[] = [];
  const hungUp = new Set<string>();
  const ask = (sender: string, number: number, isLast = false) => {
    const job = `${sender} ${number}`;
    return queue.run({ sender, isLast, isNeeded: () => !hungUp.has(job) }, async () => {
      done.push(job);
      if (job === "school 1") throw new Error("A job that fails keeps nobody waiting.");
    });
  };
  const jobs = [1, 2, 3, 4, 5].map((number) => ask("school", number));
  jobs.push(ask("school", 6, true), ask("home", 1));
  hungUp.add("school 2");
  const outcomes = (await Promise.allSettled(jobs)).map(({ status }) => status === "fulfilled");
  expect(done).toEqual(["school 1", "school 5", "home 1", "school 4", "school 3", "school 6"]);
  expect(outcomes).toEqual([false, false, true, true, true, true, true]);
});
