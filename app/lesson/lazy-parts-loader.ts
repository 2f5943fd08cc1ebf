import { signal } from "@preact/signals";

export const lazyParts = signal<typeof import("./lazy-parts.ts") | null>(null);

export const lazyPartsFailed = signal(false);

/**
 * Loads the parts of the page that aren't needed at the start. Runs at the first touch, so that a panel is usually
 * loaded by the time the button is released. After a failure, the next touch tries again.
 */
export function loadLazyParts(): void {
  if (lazyParts.value) return;
  lazyPartsFailed.value = false;
  import("./lazy-parts.ts").then(
    (parts) => {
      // Several touches may have started the import; the focus handling must be set up only once.
      if (!lazyParts.value) parts.restoreLostFocus();
      lazyParts.value = parts;
    },
    (fault) => {
      console.error(fault);
      lazyPartsFailed.value = true;
    },
  );
}
