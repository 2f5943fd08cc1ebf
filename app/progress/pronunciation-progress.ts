import { entriesOf, type SyncedList, withItem } from "./stored-list.ts";

export const voices = ["both", "male", "female"] as const;
export type Voice = (typeof voices)[number];

/**
 * The learner's progress with the sounds of the language. Item 0 is the chosen voice, and item N tells
 * whether sound N is completed. Items stay texts, because other builds store values that must not be lost.
 */
export const pronunciationProgress: SyncedList<readonly string[], "pronun"> = {
  key: "starSTOREpronun",
  field: "pronun",
  parse: (text) => (text === "" || text === "null" ? Array(78).fill("0") : entriesOf(text)),
  format: (items) => items.join(":"),
};

export function voiceOf(items: readonly string[]): Voice {
  return voices[Number(items[0])] ?? "both";
}

export function withVoice(items: readonly string[], voice: Voice): readonly string[] {
  return withItem(items, 0, String(voices.indexOf(voice)), "");
}

export function isCompleted(items: readonly string[], sound: number): boolean {
  return items[sound] === "1";
}

export function withCompleted(
  items: readonly string[],
  sound: number,
  completed: boolean,
): readonly string[] {
  return withItem(items, sound, completed ? "1" : "0", "");
}
