// Each sound has six entries: its label, then five words. So entry 7 is the label of sound 2.

import {
  englishPronunciationEntries,
  foreignPronunciationEntries,
  pronunciationEntriesPerSound,
  soundDescriptions,
} from "../../../course/pronunciation.ts";

const numberOfEntries = foreignPronunciationEntries.length;

export const soundNumberOf = (entry: number) => Math.ceil(entry / pronunciationEntriesPerSound);
export const positionInSound = (entry: number) => (entry - 1) % pronunciationEntriesPerSound;
export const labelEntryOf = (sound: number) => (sound - 1) * pronunciationEntriesPerSound + 1;

export const entryAfter = (entry: number, steps: number) => wrapAround(entry + steps, numberOfEntries);
export const soundAfter = (sound: number, steps: number) =>
  wrapAround(sound + steps, numberOfEntries / pronunciationEntriesPerSound);

const wrapAround = (number: number, count: number) => ((number - 1 + count) % count) + 1;

export const foreignTextOf = (entry: number) => foreignPronunciationEntries[entry - 1]!;
export const englishTextOf = (entry: number) => englishPronunciationEntries[entry - 1]!;
export const soundDescription = (sound: number) => soundDescriptions[sound - 1]!;

/**
 * Returns how long the learner is recorded: 30 percent longer than the native speaker took, and two seconds for short
 * words.
 */
export const learnerRecordingMs = (nativeMs: number) => (nativeMs > 1300 ? nativeMs * 1.3 : 2000);
