import { expect, test } from "vitest";
import { optionValues, type PlaybackMode } from "../progress/options.ts";
import { firstRecording, type Heard, nextRecording } from "./clock.ts";

function recordingsOfOneItem(mode: PlaybackMode, fastOverwrite = false): string {
  const heard: string[] = [];
  for (let now: Heard | null = firstRecording(mode); now; now = nextRecording(mode, now, fastOverwrite)) {
    heard.push(now.speed);
  }
  return heard.join(" ");
}

test("the recordings of an item in every playback mode", () => {
  expect(optionValues.playback.map((mode) => [mode, recordingsOfOneItem(mode)])).toEqual([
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
  ["one recording only", "fastTwicePlus", { speed: "fast", soundRepeated: 0 }, true, null],
  ["a mode chosen while an item played", "slowOnly", { speed: "fast", soundRepeated: 0 }, false, null],
  ["repeats that the new mode does not know", "fastTwice", { speed: "slow", soundRepeated: 2 }, false, null],
  [
    "the slow recording tapped in between",
    "fastTwice",
    { speed: "slow", soundRepeated: 0 },
    false,
    { speed: "fast", soundRepeated: 1 },
  ],
] as const)("after %s", (_, mode, heard, fastOverwrite, next) => {
  expect(nextRecording(mode, heard, fastOverwrite)).toEqual(next);
});
