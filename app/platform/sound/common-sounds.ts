// Sounds that several screens use, such as effects and spoken tips.

import type { Platform } from "../platform.ts";

export function commonSoundAddress(name: string): string {
  return `/common/${name}.mp3`;
}

export function playSoundEffect({ sound }: Pick<Platform, "sound">, name: string): void {
  sound.effects.load(commonSoundAddress(name));
  sound.effects.play();
}
