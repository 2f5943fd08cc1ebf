export type RecordingSpeed = "fast" | "slow";

/** ["fast", 0, "slow", 1]: after a fast recording, if `repeats` is 0, play the slow one and set `repeats` to 1. */
type Rule = [
  ended: RecordingSpeed | "any",
  repeats: number | "any",
  next: RecordingSpeed,
  repeatsThen?: number,
];

interface PlaybackOrderRules {
  label: string;
  /** The first rule that applies chooses the next recording. If none applies, the item is finished. */
  rules: Rule[];
}

/** Each key must begin with the speed of the first recording, because `firstRecording` reads it from there. */
export const playbackOrders = {
  fastFirst: { label: "Fast first", rules: [["fast", "any", "slow"]] },
  slowFirst: { label: "Slow first", rules: [["slow", "any", "fast"]] },
  fastOnly: { label: "Fast only", rules: [] },
  slowOnly: { label: "Slow only", rules: [] },
  fastTwice: { label: "Fast Twice", rules: [["any", 0, "fast", 1]] },
  fastTwicePlus: {
    label: "Fast 2x + Slow",
    rules: [
      ["any", 0, "fast", 1],
      ["any", 1, "slow", 2],
    ],
  },
  fastSlowFast: {
    label: "Fast+Slow+Fast",
    rules: [
      ["fast", 0, "slow"],
      ["slow", "any", "fast", 1],
    ],
  },
} satisfies Record<string, PlaybackOrderRules>;

export type PlaybackOrder = keyof typeof playbackOrders;
export const playbackOrderKeys = Object.keys(playbackOrders) as PlaybackOrder[];

export interface PlayedRecording {
  speed: RecordingSpeed;
  repeats: number;
}

export function nextRecording(
  mode: PlaybackOrder,
  played: PlayedRecording,
  playsOnce: boolean,
): PlayedRecording | null {
  if (playsOnce) return null;
  const rules: Rule[] = playbackOrders[mode].rules;
  const rule = rules.find(
    ([ended, repeats]) =>
      (ended === "any" || ended === played.speed) && (repeats === "any" || repeats === played.repeats),
  );
  if (!rule) return null;
  const [, , speed, repeats = played.repeats] = rule;
  return { speed, repeats };
}

export function firstRecording(mode: PlaybackOrder): PlayedRecording {
  return { speed: mode.startsWith("f") ? "fast" : "slow", repeats: 0 };
}

export function speedsInOrder(mode: PlaybackOrder): RecordingSpeed[] {
  const heard: RecordingSpeed[] = [];
  for (let now: PlayedRecording | null = firstRecording(mode); now; now = nextRecording(mode, now, false))
    heard.push(now.speed);
  return heard;
}
