import type { AudioOptions } from "./options.ts";

export type Speed = "fast" | "slow";

/** One recording of a line, and the silence after it. */
export interface LineStep {
  recording: Speed | "inEnglish";
  pauseMs: number;
}

const spanish: Record<AudioOptions["playback"], readonly Speed[]> = {
  "Fast first": ["fast", "slow"],
  "Slow first": ["slow", "fast"],
  "Fast only": ["fast"],
  "Slow only": ["slow"],
  "Fast twice": ["fast", "fast"],
  "Fast 2x + Slow": ["fast", "fast", "slow"],
};

/** All that is heard of a line, in its order. */
export function lineSteps({ interval, playback, english }: Omit<AudioOptions, "whenDone">): LineStep[] {
  const pauseMs = Number.parseInt(interval, 10) * 1000;
  const steps = spanish[playback].map((recording): LineStep => ({ recording, pauseMs }));
  if (english === "Play before") return [{ recording: "inEnglish", pauseMs: 500 }, ...steps];
  if (english === "Play after") return [...steps, { recording: "inEnglish", pauseMs: 1000 }];
  return steps;
}
