import { signal } from "@preact/signals";
import { type ComponentChild, render } from "preact";
import { useLayoutEffect, useRef } from "preact/hooks";
import { closeOnBack } from "../platform/navigation/back-button.ts";

/**
 * Number of open notices and panels that pause the lesson: those opened with `showOverlay`, and those that call
 * `usePauseLessonWhile`.
 */
export const pausingOverlayCount = signal(0);

export function showOverlay(content: (close: () => void) => ComponentChild): void {
  const layer = document.body.appendChild(document.createElement("div"));
  pausingOverlayCount.value += 1;
  const close = () => {
    pausingOverlayCount.value -= 1;
    render(null, layer);
    layer.remove();
  };
  render(content(close), layer);
}

export const isExerciseRunning = signal(false);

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

/** Shows an element above open panels. Use it as the `ref` of an element with `popover="manual"`. */
export const showAsPopover = (element: HTMLElement | null): void => element?.showPopover?.();

/** While the component is shown, the browser's or phone's Back calls `close` instead of leaving the screen. */
export function useCloseOnBack(close: (() => void) | undefined): void {
  const latest = useRef(close);
  latest.current = close;
  const closes = close !== undefined;
  useLayoutEffect(() => (closes ? closeOnBack(() => latest.current?.()) : undefined), [closes]);
}

/**
 * Pauses the lesson while `isOpen` is true. This is a layout effect, because the lesson must resume at once, before
 * the learner's next key press.
 */
export function usePauseLessonWhile(isOpen: boolean): void {
  useLayoutEffect(() => {
    if (!isOpen) return;
    pausingOverlayCount.value += 1;
    return () => {
      pausingOverlayCount.value -= 1;
    };
  }, [isOpen]);
}
