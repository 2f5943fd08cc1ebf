const swipeThreshold = 60;
/**
 * Taps this close to the page's side edges don't count as taps on the picture: they are meant for the controls there.
 */
const sideMargin = 60;
const tapTolerance = 5;

export function allowedDragOffset(offset: number, arrows: { previous: boolean; next: boolean }): number {
  if (offset < 0 && !arrows.next) return 0;
  return offset > 0 && !arrows.previous ? 0 : offset;
}

export function swipeDirection(offset: number): "next" | "previous" | null {
  if (Math.abs(offset) < swipeThreshold) return null;
  return offset > 0 ? "previous" : "next";
}

export function isPictureTap(moved: number, x: number, pageWidth: number): boolean {
  return Math.abs(moved) <= tapTolerance && x > sideMargin && x < pageWidth - sideMargin;
}
