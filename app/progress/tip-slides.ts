import { entriesOf, type SyncedList } from "./stored-list.ts";

const numberOfSlides = 20;

/** Whether the learner has seen each slide with tips. Item 0 is slide 1. */
export const seenTipSlides: SyncedList<readonly boolean[]> = {
  key: "slideInfo",
  field: "slides",
  parse(text) {
    const flags = entriesOf(text);
    return Array.from({ length: numberOfSlides }, (_, slide) => flags[slide] === "1");
  },
  format: (seen) => seen.map((one) => (one ? "1" : "0")).join(":"),
};

/** Returns the first of a lesson's slides that the learner hasn't seen, or null. */
export function nextSlide(seen: readonly boolean[], ofLesson: readonly number[]): number | null {
  return ofLesson.find((slide) => !seen[slide - 1]) ?? null;
}

export function withSlideSeen(seen: readonly boolean[], slide: number): readonly boolean[] {
  return seen.map((one, index) => one || index === slide - 1);
}

export function withAllSlidesSeen(seen: readonly boolean[]): readonly boolean[] {
  return seen.map(() => true);
}
