import type { LessonScreen } from "./page.ts";

/** The keys of a lesson page. Keys that a field or a button uses itself stay with it. */
export function handleKey(page: LessonScreen, event: KeyboardEvent): void {
  const target = event.target instanceof HTMLElement ? event.target : null;
  if (target?.closest("input, select, textarea, [role=dialog]")) return;
  const isPresenting = page.view.value === "lesson" && page.panel.value === "none";
  if (event.key === " " && page.view.value !== "exercises" && !target?.closest("button, a")) {
    page.togglePause();
  } else if (event.key === "ArrowLeft" && isPresenting && page.arrows.value.previous) {
    page.prevImage("key");
  } else if (event.key === "ArrowRight" && isPresenting && page.arrows.value.next) {
    page.nextImage("key");
  } else if (event.key === "Backspace") {
    page.backAction();
  }
}
