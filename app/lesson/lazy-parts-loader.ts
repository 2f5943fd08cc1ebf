import { signal } from "@preact/signals";

export const lazyParts = signal<typeof import("./lazy-parts.ts") | null>(null);

export const lazyPartsFailed = signal(false);

/**
 * Loads the parts of the lesson page that aren't needed at the start, such as panels. Runs at the learner's first
 * touch, so that a panel is usually loaded by the time the button is released. After a failure, the next touch tries
 * again.
 */
export function loadLazyParts(): void {
  if (lazyParts.value) return;
  lazyPartsFailed.value = false;
  import("./lazy-parts.ts").then(
    (parts) => {
      // Sets up the focus handling only once, even if several touches have started the import.
      if (!lazyParts.value) parts.restoreLostFocus();
      lazyParts.value = parts;
    },
    (fault) => {
      console.error(fault);
      lazyPartsFailed.value = true;
    },
  );
}
