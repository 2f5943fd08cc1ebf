import { type PlaybackMode, playbackOrders, type Rule, type Speed } from "../progress/playback.ts";

// What follows when a recording of an item has ended.

/** The recording that ended, and how many repeats of the mode the item has had. */
export interface Heard {
  speed: Speed;
  repeats: number;
}

/** The recording to play next, or null for the next item. */
export function nextRecording(mode: PlaybackMode, heard: Heard, saidOnce: boolean): Heard | null {
  if (saidOnce) return null;
  const rules: Rule[] = playbackOrders[mode].rules;
  const rule = rules.find(
    ([ended, repeats]) =>
      (ended === "any" || ended === heard.speed) && (repeats === "any" || repeats === heard.repeats),
  );
  if (!rule) return null;
  const [, , speed, repeats = heard.repeats] = rule;
  return { speed, repeats };
}

export function firstRecording(mode: PlaybackMode): Heard {
  return { speed: mode.startsWith("f") ? "fast" : "slow", repeats: 0 };
}

/** All that is heard of an item, if nobody intervenes. */
export function recordingsOf(mode: PlaybackMode): Speed[] {
  const heard: Speed[] = [];
  for (let now: Heard | null = firstRecording(mode); now; now = nextRecording(mode, now, false))
    heard.push(now.speed);
  return heard;
}
