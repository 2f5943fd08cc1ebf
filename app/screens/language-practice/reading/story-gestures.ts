import { useRef } from "preact/hooks";
import type { CurrentStory } from "./current-story.ts";

const minSwipePixels = 25;
const holdTolerancePixels = 5;

export function usePageTurning(story: CurrentStory) {
  const start = useRef<{ x: number; side: string } | null>(null);
  const forget = () => {
    start.current = null;
  };
  return {
    onPointerDown({ target, clientX, button }: PointerEvent) {
      if (button !== 0) return;
      const pressed = target as HTMLElement;
      start.current = pressed.closest("button") ? null : { x: clientX, side: pressed.id };
    },
    // Lifting the finger turns the page, unless it held the picture to see the translation. Runs before the
    // picture's own handler, which resets `isHeld`.
    onPointerUpCapture({ clientX }: PointerEvent) {
      if (!start.current || story.isHeld.value) return forget();
      const { x, side } = start.current;
      const moved = clientX - x;
      forget();
      const isSwipe = Math.abs(moved) >= minSwipePixels;
      if (isSwipe ? moved < 0 : side === "bigRight") story.next();
      else if (isSwipe || side === "bigLeft") story.previous();
    },
    onPointerCancel: forget,
  };
}

export function useHoldToTranslate(story: CurrentStory) {
  const start = useRef(0);
  return {
    onPointerDown(event: PointerEvent) {
      (event.currentTarget as HTMLElement).setPointerCapture(event.pointerId);
      start.current = event.clientX;
      story.hold();
    },
    onPointerMove({ clientX }: PointerEvent) {
      if (!story.isHeld.value && Math.abs(clientX - start.current) > holdTolerancePixels) story.release();
    },
    onPointerUp: story.release,
    onPointerCancel: story.release,
    onContextMenu: (event: Event) => event.preventDefault(),
  };
}
