import { expect, test } from "vitest";
import { nextRecording, playbackOrderKeys, speedsInOrder } from "./playback-order.ts";

test("each playback order plays the right recordings", () => {
  expect(playbackOrderKeys.map((mode) => [mode, speedsInOrder(mode).join(" ")])).toEqual([
    ["fastFirst", "fast slow"],
    ["slowFirst", "slow fast"],
    ["fastOnly", "fast"],
    ["slowOnly", "slow"],
    ["fastTwice", "fast fast"],
    ["fastTwicePlus", "fast fast slow"],
    ["fastSlowFast", "fast slow fast"],
  ]);
});

test.each([
  [
    "the recording of an item that plays only once",
    "fastTwicePlus",
    { speed: "fast", repeats: 0 },
    true,
    null,
  ],
  [
    "a fast recording if the mode has changed to slow only",
    "slowOnly",
    { speed: "fast", repeats: 0 },
    false,
    null,
  ],
  ["more repeats than the new mode has", "fastTwice", { speed: "slow", repeats: 2 }, false, null],
  [
    "a slow recording that the learner tapped",
    "fastTwice",
    { speed: "slow", repeats: 0 },
    false,
    { speed: "fast", repeats: 1 },
  ],
] as const)("chooses the next recording after %s", (_, mode, heard, playsOnce, next) => {
  expect(nextRecording(mode, heard, playsOnce)).toEqual(next);
});
