import { signal } from "@preact/signals";
import { type ComponentChild, render } from "preact";
import { useEffect, useLayoutEffect, useRef } from "preact/hooks";
import { closeOnBack } from "../platform/back-navigation.ts";

/** How many things lie over the screen that is open. What plays there waits until they are gone. */
export const overlayCount = signal(0);

/** Lays something over whatever screen is open, until it closes itself. */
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

/** True while an exercise runs, which may be timed. */
export const isExerciseRunning = signal(false);

/** As `showOverlay`, for notices that the learner didn't ask for: they wait until no exercise runs. */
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

/** The `ref` of an element with `popover="manual"` that has to be seen over an open panel, too. */
export const showAsPopover = (element: HTMLElement | null): void => element?.showPopover?.();

/** While the caller shows, one step back closes it. */
export function useCloseOnBack(close: (() => void) | undefined): void {
  const latest = useRef(close);
  latest.current = close;
  const closes = close !== undefined;
  useLayoutEffect(() => (closes ? closeOnBack(() => latest.current?.()) : undefined), [closes]);
}

export function useAsOverlay(lies: boolean): void {
  useEffect(() => {
    if (!lies) return;
    overlayCount.value += 1;
    return () => {
      overlayCount.value -= 1;
    };
  }, [lies]);
}
