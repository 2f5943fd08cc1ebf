import { useRef } from "preact/hooks";
import type { StoryReader } from "./story-reader.ts";

/** How many pixels a finger must move for a swipe. */
const minSwipe = 25;
/** How many pixels a finger may move while it holds the picture. */
const holdTolerance = 5;

/** Turns the page after a swipe, or a tap at the side of the screen. */
export function usePageTurning(story: StoryReader) {
  const start = useRef<{ x: number; side: string } | null>(null);
  const forget = () => {
    start.current = null;
  };
  return {
    onPointerDown({ target, clientX }: PointerEvent) {
      const pressed = target as HTMLElement;
      start.current = pressed.closest("button") ? null : { x: clientX, side: pressed.id };
    },
    // Runs in the capture phase, before the picture's own handler resets `isHeld`.
    onPointerUpCapture({ clientX }: PointerEvent) {
      if (!start.current || story.isHeld.value) return forget();
      const { x, side } = start.current;
      const moved = clientX - x;
      forget();
      const isSwipe = Math.abs(moved) >= minSwipe;
      if (isSwipe ? moved < 0 : side === "bigRight") story.next();
      else if (isSwipe || side === "bigLeft") story.previous();
    },
    onPointerCancel: forget,
  };
}

/** Shows the English translation while the learner holds the picture. */
export function useHoldToTranslate(story: StoryReader) {
  const start = useRef(0);
  return {
    onPointerDown(event: PointerEvent) {
      (event.currentTarget as HTMLElement).setPointerCapture(event.pointerId);
      start.current = event.clientX;
      story.hold();
    },
    onPointerMove({ clientX }: PointerEvent) {
      if (!story.isHeld.value && Math.abs(clientX - start.current) > holdTolerance) story.release();
    },
    onPointerUp: story.release,
    onPointerCancel: story.release,
    onContextMenu: (event: Event) => event.preventDefault(),
  };
}
