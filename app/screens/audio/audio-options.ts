// The learner's options for the audio course. Each is stored as the text that the learner sees: "4 seconds".

import type { Learner } from "../../progress/learner.ts";
import { type PlaybackOrder, playbackOrderKeys, playbackOrders } from "../../progress/playback-order.ts";

/**
 * Returns the label of a playback order, such as "Fast twice". It has a small "t", unlike the label in
 * `playbackOrders`, because devices have stored it this way.
 */
const playbackLabel = (order: PlaybackOrder) => playbackOrders[order].label.replace("Twice", "twice");
export const playbackOrderOfLabel = (label: string) =>
  playbackOrderKeys.find((order) => playbackLabel(order) === label)!;

const audioOptionValues = {
  interval: [
    "1 second",
    "2 seconds",
    "3 seconds",
    "4 seconds",
    "5 seconds",
    "6 seconds",
    "7 seconds",
    "8 seconds",
    "9 seconds",
  ],
  playback: playbackOrderKeys.filter((order) => order !== "fastSlowFast").map(playbackLabel),
  english: ["Play before", "Play after", "Do not play"],
  whenDone: ["Play again", "Play next", "Stop"],
} as const;

export type AudioOptionName = keyof typeof audioOptionValues;
export type AudioOptions = { [Name in AudioOptionName]: (typeof audioOptionValues)[Name][number] };

export const audioOptionNames = Object.keys(audioOptionValues) as AudioOptionName[];

const defaults: AudioOptions = {
  interval: "4 seconds",
  playback: "Fast first",
  english: "Play before",
  whenDone: "Play again",
};

export function readAudioOptions({ storedTexts }: Learner): AudioOptions {
  const chosen = audioOptionNames.map((name) => {
    const text = storedTexts.get(name);
    return [name, audioOptionValues[name].find((value) => value === text) ?? defaults[name]];
  });
  return Object.fromEntries(chosen);
}

export function withOptionStepped(options: AudioOptions, name: AudioOptionName, step: 1 | -1): AudioOptions {
  const values: readonly string[] = audioOptionValues[name];
  const index = values.indexOf(options[name]) + step + values.length;
  return { ...options, [name]: values[index % values.length] };
}
