import { signal } from "@preact/signals";

export const lazyParts = signal<typeof import("./lazy-parts.ts") | null>(null);

export const lazyPartsFailed = signal(false);

/**
 * Follows the first touch: what a button opens is there before the finger has left it. Without a connection the next
 * touch tries again.
 */
export function loadLazyParts(): void {
  if (lazyParts.value) return;
  lazyPartsFailed.value = false;
  import("./lazy-parts.ts").then(
    (parts) => {
      // Several touches may have asked for them.
      if (!lazyParts.value) parts.restoreLostFocus();
      lazyParts.value = parts;
    },
    (fault) => {
      console.error(fault);
      lazyPartsFailed.value = true;
    },
  );
}
