import { entriesOf, type SentList } from "./stored-list.ts";

const numberOfSlides = 20;

/** Which tip slides the learner has seen. Item 0 belongs to slide 1. */
export const slides: SentList<readonly boolean[]> = {
  key: "slideInfo",
  field: "slides",
  parse(text) {
    const flags = entriesOf(text);
    return Array.from({ length: numberOfSlides }, (_, slide) => flags[slide] === "1");
  },
  format: (seen) => seen.map((one) => (one ? "1" : "0")).join(":"),
};

/** The first of a lesson's slides that is still to be shown. */
export function nextSlide(seen: readonly boolean[], ofLesson: readonly number[]): number | null {
  return ofLesson.find((slide) => !seen[slide - 1]) ?? null;
}

export function withSlideSeen(seen: readonly boolean[], slide: number): readonly boolean[] {
  return seen.map((one, index) => one || index === slide - 1);
}

export function withAllSlidesSeen(seen: readonly boolean[]): readonly boolean[] {
  return seen.map(() => true);
}
