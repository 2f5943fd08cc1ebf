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

/**
 * The orders in which a lesson can play the fast and the slow recording of a text. Each key must begin with the speed
 * of the first recording, because `firstRecording` reads it from there.
 */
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
  order: PlaybackOrder,
  played: PlayedRecording,
  playsOnce: boolean,
): PlayedRecording | null {
  if (playsOnce) return null;
  const rules: Rule[] = playbackOrders[order].rules;
  const rule = rules.find(
    ([ended, repeats]) =>
      (ended === "any" || ended === played.speed) && (repeats === "any" || repeats === played.repeats),
  );
  if (!rule) return null;
  const [, , speed, repeats = played.repeats] = rule;
  return { speed, repeats };
}

export function firstRecording(order: PlaybackOrder): PlayedRecording {
  return { speed: order.startsWith("f") ? "fast" : "slow", repeats: 0 };
}

export function speedsInOrder(order: PlaybackOrder): RecordingSpeed[] {
  const heard: RecordingSpeed[] = [];
  for (let now: PlayedRecording | null = firstRecording(order); now; now = nextRecording(order, now, false))
    heard.push(now.speed);
  return heard;
}
