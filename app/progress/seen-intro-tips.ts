import { entriesOf, type SyncedList } from "./stored-list.ts";

const numberOfTips = 20;

export const seenIntroTips: SyncedList<readonly boolean[]> = {
  key: "slideInfo",
  field: "slides",
  parse(text) {
    const flags = entriesOf(text);
    return Array.from({ length: numberOfTips }, (_, tip) => flags[tip] === "1");
  },
  format: (seen) => seen.map((one) => (one ? "1" : "0")).join(":"),
};

export function nextUnseenTip(seen: readonly boolean[], ofLesson: readonly number[]): number | null {
  return ofLesson.find((tip) => !seen[tip - 1]) ?? null;
}

export function withTipSeen(seen: readonly boolean[], tip: number): readonly boolean[] {
  return seen.map((one, index) => one || index === tip - 1);
}

export function withAllTipsSeen(seen: readonly boolean[]): readonly boolean[] {
  return seen.map(() => true);
}
