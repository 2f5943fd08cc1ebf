import { effectNames } from "./tones/effects.ts";
import { musicNames } from "./tones/music.ts";
import type { Wish } from "./wish.ts";

// Media that belong to no lesson: what lesson pages and the home screen share.

/** What each file holds, by its address. */
export const commonMedia: ReadonlyMap<string, Wish> = new Map<string, Wish>([
  ...effectNames.map((name) => [`common/${name}.mp3`, { kind: "effect", name }] as const),
  ...musicNames.map((name) => [`common/${name}.mp3`, { kind: "music", name }] as const),
]);
