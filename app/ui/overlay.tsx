import { signal } from "@preact/signals";
import { type ComponentChild, render } from "preact";
import { useEffect, useLayoutEffect, useRef } from "preact/hooks";
import { closeOnBack } from "../platform/back-navigation.ts";

/** How many overlays are open over the current screen. Lessons are paused until there are none. */
export const overlayCount = signal(0);

/** Shows a component over the current screen. `content` creates it, and gets a function that closes it. */
export function showOverlay(content: (close: () => void) => ComponentChild): void {
  const layer = document.body.appendChild(document.createElement("div"));
  overlayCount.value += 1;
  const close = () => {
    overlayCount.value -= 1;
    render(null, layer);
    layer.remove();
  };
  render(content(close), layer);
}

export const isExerciseRunning = signal(false);

/**
 * Shows a component over the current screen, but waits until no exercise runs. For notices that would interrupt the
 * learner.
 */
export function showOverlayAfterExercise(content: Parameters<typeof showOverlay>[0]): void {
  if (!isExerciseRunning.peek()) {
    showOverlay(content);
    return;
  }
  const stop = isExerciseRunning.subscribe((busy) => {
    if (busy) return;
    stop();
    showOverlay(content);
  });
}

/** Shows an element above open panels. Used as the `ref` of an element with `popover="manual"`. */
export const showAsPopover = (element: HTMLElement | null): void => element?.showPopover?.();

/** Lets the back button close a component instead of leaving the screen, while the component is shown. */
export function useCloseOnBack(close: (() => void) | undefined): void {
  const latest = useRef(close);
  latest.current = close;
  const closes = close !== undefined;
  useLayoutEffect(() => (closes ? closeOnBack(() => latest.current?.()) : undefined), [closes]);
}

/** Counts a component as an open overlay while `isOpen` is true, so that lessons pause. */
export function useCountAsOverlay(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    overlayCount.value += 1;
    return () => {
      overlayCount.value -= 1;
    };
  }, [isOpen]);
}
