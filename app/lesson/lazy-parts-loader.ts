import { signal } from "@preact/signals";

export const laterParts = signal<typeof import("./lazy-parts.ts") | null>(null);

export const lacksLaterParts = signal(false);

/**
 * Follows the first touch: what a button opens is there before the finger has left it. Without a connection the next
 * touch tries again.
 */
export function fetchLaterParts(): void {
  if (laterParts.value) return;
  lacksLaterParts.value = false;
  import("./lazy-parts.ts").then(
    (parts) => {
      // Several touches may have asked for them.
      if (!laterParts.value) parts.keepFocus();
      laterParts.value = parts;
    },
    (fault) => {
      console.error(fault);
      lacksLaterParts.value = true;
    },
  );
}
