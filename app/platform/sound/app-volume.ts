import { signal } from "@preact/signals";
import type { TextStore } from "../storage/text-store.ts";

/** The volume of everything that the course plays, from 0 to 1. Only computers show a slider for it. */
export const appVolume = signal(1);

const key = "programVolume";

export function restoreAppVolume(store: Pick<TextStore, "get">): void {
  appVolume.value = storedVolume(store, key, 1);
}

export function setAppVolume(store: Pick<TextStore, "set">, volume: number): void {
  appVolume.value = volume;
  store.set(key, String(volume));
}

export function storedVolume(store: Pick<TextStore, "get">, key: string, fallback: number): number {
  const volume = Number.parseFloat(store.get(key) ?? "");
  return volume >= 0 && volume <= 1 ? volume : fallback;
}
