// Sounds that several screens use, such as effects and spoken tips.

import type { Platform } from "../platform.ts";

export function commonSoundAddress(name: string): string {
  return `/common/${name}.mp3`;
}

const maxDelayMs = 1000;

/** Plays a sound effect. If it loads too slowly, it stays silent, because it would sound over what follows. */
export function playSoundEffect(
  { sound: { effects }, scope: { clock } }: Pick<Platform, "sound" | "scope">,
  name: string,
): void {
  const askedAt = clock.elapsed();
  effects.load(commonSoundAddress(name), {
    ready: () => clock.elapsed() - askedAt > maxDelayMs && effects.stop(),
  });
  effects.play();
}
