const swipeThreshold = 60;
/** Near the sides of the page a tap is meant for what lies there. */
const sideMargin = 60;
/** A finger never lies quite still. */
const tapTolerance = 5;

/** How far a picture follows the finger: not toward a side where no step leads. */
export function limitedOffset(offset: number, arrows: { previous: boolean; next: boolean }): number {
  if (offset < 0 && !arrows.next) return 0;
  return offset > 0 && !arrows.previous ? 0 : offset;
}

export function swipeOf(offset: number): "next" | "previous" | null {
  if (Math.abs(offset) < swipeThreshold) return null;
  return offset > 0 ? "previous" : "next";
}

export function isPauseTap(moved: number, x: number, pageWidth: number): boolean {
  return Math.abs(moved) <= tapTolerance && x > sideMargin && x < pageWidth - sideMargin;
}
