import type { Platform } from "./platform.ts";

/** Address of a sound that all lessons share. */
export function commonSound(name: string): string {
  return `/common/${name}.mp3`;
}

export function playEffect({ sound }: Pick<Platform, "sound">, name: string): void {
  sound.effects.load(commonSound(name));
  sound.effects.play();
}
