import { signal } from "@preact/signals";

export const lazyParts = signal<typeof import("./lazy-parts.ts") | null>(null);

export const lazyPartsFailed = signal(false);

/** The control that had the focus, and its ancestors. If it disappears, the focus moves to another one nearby. */
let focusPath: HTMLElement[] = [];

/**
 * Loads panels and other parts that the page doesn't need at its start. Called at the first touch, so that a panel
 * opens without delay.
 */
export function loadLazyParts(event?: Event): void {
  if (lazyParts.value) return;
  if (event?.target instanceof Element && event.target.matches(":focus-visible"))
    // Leaves out the last two entries, which are the document and the window.
    focusPath = event.composedPath().slice(0, -2) as HTMLElement[];
  lazyPartsFailed.value = false;
  import("./lazy-parts.ts").then(
    (parts) => {
      // Sets up the focus handling only once, even if several touches have started the import.
      if (!lazyParts.value) parts.restoreLostFocus(focusPath);
      lazyParts.value = parts;
    },
    (error) => {
      console.error(error);
      lazyPartsFailed.value = true;
    },
  );
}
