import { expect, test } from "vitest";
import { logInAsNewLearner, newPage } from "./test-browser.ts";

declare global {
  var started: AudioBufferSourceNode[];
}

test("music starts with the lesson, and repeats without a gap", async () => {
  const page = await newPage();
  await page.addInitScript(() => {
    globalThis.started = [];
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) {
      globalThis.started.push(this);
      return start.apply(this, when);
    };
  });
  await logInAsNewLearner(page);
  await page.goto("block/10/index");
  await page.getByText("START LESSON").click();
  await page.waitForFunction(() => globalThis.started.length > 0);
  const music = await page.evaluate(() => {
    const { loop, buffer, context } = globalThis.started[0]!;
    return { loop, seconds: buffer!.duration, state: context.state };
  });
  expect(music).toMatchObject({ loop: true, state: "running" });
  // The tune has eight bars of four beats, and was composed with a whole number of beats per minute. A gap at its end
  // would make this number a fraction.
  const beatsPerMinute = (8 * 4 * 60) / music.seconds;
  expect(beatsPerMinute).toBeCloseTo(Math.round(beatsPerMinute), 2);
});
