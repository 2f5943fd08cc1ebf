import type { TextStore } from "./stores.ts";

// Desktops have a volume of their own for the whole course. Phones have buttons for that.

const key = "programVolume";

export function keptVolume(store: Pick<TextStore, "get">, name = key, usual = 1): number {
  const kept = Number.parseFloat(store.get(name) ?? "");
  return kept >= 0 && kept <= 1 ? kept : usual;
}

export function keepVolume(store: Pick<TextStore, "set">, volume: number, name = key): void {
  store.set(name, String(volume));
}
