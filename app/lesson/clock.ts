import type { PlaybackMode } from "../progress/options.ts";

// What follows when a recording of an item has ended.

export type Speed = "fast" | "slow";

/** The recording that ended, and how many repeats of the mode the item has had. */
export interface Heard {
  speed: Speed;
  soundRepeated: number;
}

type Row = [ended: Speed | "any", repeats: number | "any", next: Speed, repeatsThen?: number];

/** The first row that fits names the next recording. No row fits: the next item. */
const recordings: Record<PlaybackMode, Row[]> = {
  fastFirst: [["fast", "any", "slow"]],
  slowFirst: [["slow", "any", "fast"]],
  fastOnly: [],
  slowOnly: [],
  fastTwice: [["any", 0, "fast", 1]],
  fastTwicePlus: [
    ["any", 0, "fast", 1],
    ["any", 1, "slow", 2],
  ],
  fastSlowFast: [
    ["fast", 0, "slow"],
    ["slow", "any", "fast", 1],
  ],
};

/** The recording to play next, or null for the next item. */
export function nextRecording(mode: PlaybackMode, heard: Heard, fastOverwrite: boolean): Heard | null {
  if (fastOverwrite) return null;
  const row = recordings[mode].find(
    ([ended, repeats]) =>
      (ended === "any" || ended === heard.speed) && (repeats === "any" || repeats === heard.soundRepeated),
  );
  if (!row) return null;
  const [, , speed, soundRepeated = heard.soundRepeated] = row;
  return { speed, soundRepeated };
}

export function firstRecording(mode: PlaybackMode): Heard {
  return { speed: mode.startsWith("f") ? "fast" : "slow", soundRepeated: 0 };
}
