/*
 * Draws an exercise's sign as inline SVG from a table of two paths per icon name. The `Record`
 * type demands an entry for every name, so the lookup needs no fallback.
 */
import type { ExerciseIconName } from "./exercise-definition.ts";

/**
 * Coordinates are those of the 48 by 48 `viewBox` below; a path that goes beyond it would be cut
 * off.
 */
const drawings: Record<ExerciseIconName, { shape: string; lines: string }> = {
  choose: {
    shape: "M8 10h32v12H8z",
    lines: "M8 10h32v12H8zM8 27h32v12H8zM13.5 16l2.5 2.5 5-5M26 16h9M14 33h21",
  },
  write: {
    shape: "M30 8l10 10-20 20-12 2 2-12z",
    lines: "M30 8l10 10-20 20-12 2 2-12zM25.5 12.5l10 10M26 41h14",
  },
  sprint: {
    shape: "M27 13a14 14 0 1 0 0 28 14 14 0 1 0 0-28",
    lines:
      "M27 13a14 14 0 1 0 0 28 14 14 0 1 0 0-28M27 19v8l5 4M23 7h8M27 7v6M38 14l2.5-2.5M4 20h6M3 27h5M4 34h6",
  },
  listen: {
    shape: "M8 29h7v11h-3a4 4 0 0 1-4-4zM40 29h-7v11h3a4 4 0 0 0 4-4z",
    lines: "M8 33v-7a16 16 0 0 1 32 0v7M8 29h7v11h-3a4 4 0 0 1-4-4zM40 29h-7v11h3a4 4 0 0 0 4-4z",
  },
  match: {
    shape: "M9 15h9a4 4 0 1 1 7 0h9v9a4 4 0 1 0 0 7v9H9z",
    lines: "M9 15h9a4 4 0 1 1 7 0h9v9a4 4 0 1 0 0 7v9H9z",
  },
  book: {
    shape: "M7 12c6-1 12 0 17 4v24c-5-4-11-5-17-4z",
    lines: "M24 16c5-4 11-5 17-4v24c-6-1-12 0-17 4-5-4-11-5-17-4V12c6-1 12 0 17 4zM24 16v24",
  },
  reply: {
    shape: "M6 9h24v15H17l-6 6v-6H6z",
    lines: "M6 9h24v15H17l-6 6v-6H6zM35 18h7v15h-5v6l-6-6H20v-4",
  },
};

/**
 * `size` scales the drawing without changing its paths. The sign is hidden from screen readers, so
 * the caller must provide any words.
 */
export function ExerciseIcon({ name, size = 56 }: { name: ExerciseIconName; size?: number }) {
  // `shape` is drawn first, so that `lines` lie on top of it.
  const { shape, lines } = drawings[name];
  return (
    <svg class="exercise-sign" viewBox="0 0 48 48" width={size} height={size} aria-hidden="true">
      <path class="shape" d={shape} />
      <path class="lines" d={lines} />
    </svg>
  );
}
