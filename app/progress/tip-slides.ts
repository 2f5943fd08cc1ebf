import { entriesOf, type SyncedList } from "./stored-list.ts";

const numberOfSlides = 20;

export const seenTipSlides: SyncedList<readonly boolean[]> = {
  key: "slideInfo",
  field: "slides",
  parse(text) {
    const flags = entriesOf(text);
    return Array.from({ length: numberOfSlides }, (_, slide) => flags[slide] === "1");
  },
  format: (seen) => seen.map((one) => (one ? "1" : "0")).join(":"),
};

export function nextUnseenSlide(seen: readonly boolean[], ofLesson: readonly number[]): number | null {
  return ofLesson.find((slide) => !seen[slide - 1]) ?? null;
}

export function withSlideSeen(seen: readonly boolean[], slide: number): readonly boolean[] {
  return seen.map((one, index) => one || index === slide - 1);
}

export function withAllSlidesSeen(seen: readonly boolean[]): readonly boolean[] {
  return seen.map(() => true);
}
