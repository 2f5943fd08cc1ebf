import { expect, test, vi } from "vitest";
import { FairQueue } from "./fair-queue.ts";

test("senders take turns, usually with a new job and sometimes with their oldest", async () => {
  vi.spyOn(Math, "random").mockReturnValue(0);
  const queue = new FairQueue(1);
  const done: string[] = [];
  const ask = (sender: string, number: number) =>
    queue.run({ sender, isRefused: () => number === 5 }, async () => {
      done.push(`${sender} ${number}`);
      if (number === 1) throw new Error("A job that fails keeps nobody waiting.");
    });
  const jobs = Array.from({ length: 30 }, (_, at) => ask("school", at + 1));
  jobs.push(ask("home", 31));
  const outcomes = (await Promise.allSettled(jobs)).map(({ status }) => status);
  expect(done.slice(0, 5)).toEqual(["school 1", "school 30", "home 31", "school 29", "school 28"]);
  expect(done.indexOf("school 2")).toBeLessThan(done.indexOf("school 10"));
  expect(done).toHaveLength(30);
  expect(outcomes.flatMap((outcome, at) => (outcome === "rejected" ? at + 1 : []))).toEqual([1, 5]);
  vi.restoreAllMocks();
});

test("a login isn't blocked by hundreds of endless guesses from the same school", async () => {
  const queue = new FairQueue(2);
  let done = 0;
  let isOver = false;
  const work = async () => {
    await new Promise(setImmediate);
    done++;
  };
  const guess = async (): Promise<void> => {
    while (!isOver) await queue.run({ sender: "school" }, work);
  };
  const guesses = Array.from({ length: 250 }, guess);
  const waited = [];
  for (let learner = 0; learner < 100; learner++) {
    const before = done;
    const login = queue.run({ sender: "school" }, work);
    // An attacker in the same school sends two guesses after each learner's login.
    for (let other = 0; other < 2; other++) guesses.push(queue.run({ sender: "school" }, work));
    await login;
    waited.push(done - before);
  }
  isOver = true;
  await Promise.all(guesses);
  expect(waited.filter((turns) => turns < 100).length).toBeGreaterThan(80);
});
