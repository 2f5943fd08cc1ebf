import type { LessonScreen } from "./page.ts";

/** The keys of a lesson page. Keys that a field or a button uses itself stay with it. */
export function handleKey(page: LessonScreen, event: KeyboardEvent): void {
  const target = event.target instanceof HTMLElement ? event.target : null;
  if (target?.closest("input, select, textarea, dialog")) return;
  const isOnButton = target?.closest("button, a") != null;
  const answer = document.querySelector<HTMLInputElement>("#writeAnswerField");
  const panel = page.over.panel.value;
  const isPresenting = page.view.value === "lesson" && panel === "none";
  if (event.key === " " && page.view.value !== "exercises" && !isOnButton) {
    page.togglePause();
  } else if (event.key === "Escape" && (panel === "pause" || panel === "dictionary")) {
    page.over.close();
  } else if (event.key === "ArrowLeft" && isPresenting && page.arrows.value.previous) {
    page.previousStep("key");
  } else if (event.key === "ArrowRight" && isPresenting && page.arrows.value.next) {
    page.nextStep("key");
  } else if (event.key === "Enter" && answer?.value === "" && !isOnButton) {
    answer.focus();
  } else if (event.key === "Backspace" && !answer) {
    // Whoever corrects an answer must not leave the exercise.
    page.backAction();
  }
}

/** A click leaves the focus on its button, where Space would press that again instead of pausing. */
export function letGoOfButton({ detail, target }: MouseEvent): void {
  // Keys click too, and those who use them need to know where they are.
  if (detail > 0) (target as Element).closest<HTMLElement>(".lesson-screen button")?.blur();
}
