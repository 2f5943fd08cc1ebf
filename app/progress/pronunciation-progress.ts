import { entriesOf, type SyncedList, withItemAt } from "./stored-list.ts";

export const voiceChoices = ["both", "male", "female"] as const;
export type VoiceChoice = (typeof voiceChoices)[number];

/** Item 0 is the chosen voice. Item 5 is "1" if the learner has completed sound 5. */
export const pronunciationProgress: SyncedList<readonly string[], "pronun"> = {
  key: "starSTOREpronun",
  field: "pronun",
  parse: (text) => (text === "" || text === "null" ? Array(78).fill("0") : entriesOf(text)),
  format: (items) => items.join(":"),
};

export function chosenVoice(items: readonly string[]): VoiceChoice {
  return voiceChoices[Number(items[0])] ?? "both";
}

export function withChosenVoice(items: readonly string[], voice: VoiceChoice): readonly string[] {
  return withItemAt(items, 0, String(voiceChoices.indexOf(voice)), "");
}

export function isSoundCompleted(items: readonly string[], sound: number): boolean {
  return items[sound] === "1";
}

export function withSoundCompleted(
  items: readonly string[],
  sound: number,
  completed: boolean,
): readonly string[] {
  return withItemAt(items, sound, completed ? "1" : "0", "");
}
