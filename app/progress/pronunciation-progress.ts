import { entriesOf, type SyncedList, withItem } from "./stored-list.ts";

export const voices = ["both", "male", "female"] as const;
export type Voice = (typeof voices)[number];

/**
 * Item 0 is the chosen voice. Item N is "1" if sound N is completed. Other texts come from other apps, and
 * must not be lost.
 */
export const pronunciationProgress: SyncedList<readonly string[], "pronun"> = {
  key: "starSTOREpronun",
  field: "pronun",
  parse: (text) => (text === "" || text === "null" ? Array(78).fill("0") : entriesOf(text)),
  format: (items) => items.join(":"),
};

export function chosenVoice(items: readonly string[]): Voice {
  return voices[Number(items[0])] ?? "both";
}

export function withChosenVoice(items: readonly string[], voice: Voice): readonly string[] {
  return withItem(items, 0, String(voices.indexOf(voice)), "");
}

export function isSoundCompleted(items: readonly string[], sound: number): boolean {
  return items[sound] === "1";
}

export function withSoundCompleted(
  items: readonly string[],
  sound: number,
  completed: boolean,
): readonly string[] {
  return withItem(items, sound, completed ? "1" : "0", "");
}
