import { expect, test } from "vitest";
import { nextRecording, playbackModeKeys, speedsInMode } from "./playback-modes.ts";

test("the recordings of an item in every playback mode", () => {
  expect(playbackModeKeys.map((mode) => [mode, speedsInMode(mode).join(" ")])).toEqual([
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
  ["the only recording that may play", "fastTwicePlus", { speed: "fast", repeats: 0 }, true, null],
  ["a mode chosen while an item played", "slowOnly", { speed: "fast", repeats: 0 }, false, null],
  [
    "a count of repeats without a rule in the new mode",
    "fastTwice",
    { speed: "slow", repeats: 2 },
    false,
    null,
  ],
  [
    "the slow recording tapped in between",
    "fastTwice",
    { speed: "slow", repeats: 0 },
    false,
    { speed: "fast", repeats: 1 },
  ],
] as const)("after %s", (_, mode, heard, saidOnce, next) => {
  expect(nextRecording(mode, heard, saidOnce)).toEqual(next);
});
