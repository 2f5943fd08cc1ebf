import type { LessonPageState } from "./lesson-page-state.ts";

export function handleKey(page: LessonPageState, event: KeyboardEvent): void {
  // Keys act when they are released, except Escape. Escape may close a dialog when it is pressed, and its release would
  // then act on the page behind.
  if ((event.key === "Escape") !== (event.type === "keydown")) return;
  // Combinations such as Alt with an arrow key are shortcuts of the browser.
  if (event.altKey || event.ctrlKey || event.metaKey) return;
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
  } else if (event.key === "Backspace" && !document.querySelector("#writeAnswerField, #noForm")) {
    // Backspace goes back, except where the learner may correct an answer with it.
    page.goBack();
  }
}

/**
 * Removes the focus from a clicked button or volume slider. Otherwise they would react to the next key, for example to
 * Space, which should pause the lesson.
 */
export function blurClickedControl({ detail, target }: MouseEvent): void {
  // `detail` is 0 if the keyboard made the click. Keyboard users need to keep the focus.
  if (detail > 0) (target as Element).closest<HTMLElement>(".lesson-page :is(button, [type=range])")?.blur();
}
