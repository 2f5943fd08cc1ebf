import { signal } from "@preact/signals";

export const laterParts = signal<typeof import("./later-parts.ts") | null>(null);

/**
 * Follows the first touch: what a button opens is there before the finger has left it. Without a connection the next
 * touch tries again.
 */
export function fetchLaterParts(): void {
  if (laterParts.value) return;
  import("./later-parts.ts").then(
    (parts) => {
      laterParts.value = parts;
    },
    (fault) => console.error(fault),
  );
}
