export type Speed = "fast" | "slow";

/**
 * A rule that chooses the next recording of an item. It applies after a recording of speed `ended` with this
 * number of repeats. `repeatsThen` is the new number of repeats.
 */
type Rule = [ended: Speed | "any", repeats: number | "any", next: Speed, repeatsThen?: number];

interface Order {
  label: string;
  /**
   * The rules for the recordings after the first. The first rule that applies decides; if none applies, the
   * item is finished.
   */
  rules: Rule[];
}

/** The orders in which an item's recordings can be played. Each name begins with the first recording's speed. */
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
} satisfies Record<string, Order>;

export type PlaybackMode = keyof typeof playbackOrders;
export const playbackModes = Object.keys(playbackOrders) as PlaybackMode[];

/** The recording that is playing or has just ended, and the number of repeats so far. */
export interface PlayedRecording {
  speed: Speed;
  repeats: number;
}

/** Returns the recording to play next, or null if the item is finished. */
export function nextRecording(
  mode: PlaybackMode,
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

export function firstRecording(mode: PlaybackMode): PlayedRecording {
  return { speed: mode.startsWith("f") ? "fast" : "slow", repeats: 0 };
}

/** Returns all recordings that play for an item if the learner doesn't intervene. */
export function allRecordings(mode: PlaybackMode): Speed[] {
  const heard: Speed[] = [];
  for (let now: PlayedRecording | null = firstRecording(mode); now; now = nextRecording(mode, now, false))
    heard.push(now.speed);
  return heard;
}
