import type { LessonPageState } from "./page-state.ts";

/**
 * The keys of a lesson page. Keys that a field or a button uses itself stay with it. They count when they are let go;
 * the Escape key counts as it goes down, while the dialog that it closes is still there to have it.
 */
export function handleKey(page: LessonPageState, event: KeyboardEvent): void {
  if ((event.key === "Escape") !== (event.type === "keydown")) return;
  const target = event.target instanceof HTMLElement ? event.target : null;
  if (target?.closest("input, select, textarea, dialog")) return;
  const isOnButton = target?.closest("button, a") != null;
  const panel = page.panels.openPanel.value;
  const isPresenting = page.view.value === "lesson" && panel === "none";
  if (event.key === " " && page.view.value !== "exercises" && !isOnButton) {
    page.togglePause();
  } else if (event.key === "Escape" && (panel === "pause" || panel === "dictionary")) {
    page.panels.close();
  } else if (event.key === "ArrowLeft" && isPresenting && page.arrows.value.previous) {
    page.previousStep("key");
  } else if (event.key === "ArrowRight" && isPresenting && page.arrows.value.next) {
    page.nextStep("key");
  } else if (event.key === "Backspace" && !document.querySelector("#writeAnswerField")) {
    // Whoever corrects an answer must not leave the exercise.
    page.goBack();
  }
}

/** A click leaves the focus on its button, where Space would press that again instead of pausing. */
export function blurClickedButton({ detail, target }: MouseEvent): void {
  // Keys click too, and those who use them need to know where they are.
  if (detail > 0) (target as Element).closest<HTMLElement>(".lesson-page button")?.blur();
}
