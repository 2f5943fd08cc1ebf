import { signal } from "@preact/signals";
import { type ComponentChild, render } from "preact";
import { useEffect, useLayoutEffect, useRef } from "preact/hooks";
import { closeOnBack } from "../platform/back-navigation.ts";

/** How many overlays are open over the current screen. Lessons are paused until there are none. */
export const overlayCount = signal(0);

/** Shows something over the current screen. `content` gets a function that closes it. */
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

/** Like `showOverlay`, but waits until no exercise runs. For notices that would interrupt the learner. */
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

/** Use as `ref` of an element with `popover="manual"`, to show it above open panels. */
export const showAsPopover = (element: HTMLElement | null): void => element?.showPopover?.();

/** While the component is shown, the back button closes it instead of leaving the screen. */
export function useCloseOnBack(close: (() => void) | undefined): void {
  const latest = useRef(close);
  latest.current = close;
  const closes = close !== undefined;
  useLayoutEffect(() => (closes ? closeOnBack(() => latest.current?.()) : undefined), [closes]);
}

/** While `isOpen` is true, the component counts as an open overlay, so that lessons pause. */
export function useOverlay(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    overlayCount.value += 1;
    return () => {
      overlayCount.value -= 1;
    };
  }, [isOpen]);
}
