import { expect, test } from "vitest";
import { logInAsNewLearner, newPage } from "./test-browser.ts";

declare global {
  var started: AudioBufferSourceNode[];
  var ended: number;
}

test("music starts with the lesson, repeats without a gap, and goes on with another tune in the exercises", async () => {
  const page = await newPage();
  await page.addInitScript(() => {
    Object.assign(globalThis, { started: [], ended: 0 });
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) {
      globalThis.started.push(this);
      this.addEventListener("ended", () => globalThis.ended++);
      return start.apply(this, when);
    };
  });
  await logInAsNewLearner(page);
  await page.goto("vocab/10/index");
  await page.getByText("START LESSON").click();
  await page.waitForFunction(() => globalThis.started.length > 0);
  const music = await page.evaluate(() => {
    const { loop, buffer, context } = globalThis.started[0]!;
    return { loop, seconds: buffer!.duration, state: context.state };
  });
  expect(music).toMatchObject({ loop: true, state: "running" });
  // Checks that the file has no gap at its end. The tune has 8 bars of 4 beats, at a whole number of beats per
  // minute. With a gap, the number wouldn't be whole.
  const beatsPerMinute = (8 * 4 * 60) / music.seconds;
  expect(beatsPerMinute).toBeCloseTo(Math.round(beatsPerMinute), 2);

  await page.click("#menuBtn");
  await page.click("#menuQuiz");
  await page.waitForFunction(
    () => globalThis.ended > 0 && globalThis.started[1]?.context.state === "running",
  );
});
