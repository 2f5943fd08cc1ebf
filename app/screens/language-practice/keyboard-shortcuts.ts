import { useEffect } from "preact/hooks";
import type { LanguagePracticeScreen } from "./language-practice-screen.ts";

/**
 * Backspace goes back, except on the writing page, where it deletes letters. The left and right arrow keys
 * turn the pages of a story.
 */
export function addKeyboardShortcuts(screen: LanguagePracticeScreen): void {
  document.addEventListener("keyup", ({ key, altKey, ctrlKey, metaKey }) => {
    // Combinations such as Alt with an arrow key are shortcuts of the browser.
    if (altKey || ctrlKey || metaKey) return;
    const field = document.querySelector<HTMLInputElement>("#writeAnswerField");
    if (key === "Backspace" && !field) screen.goBack();
    if (key === "ArrowLeft") screen.reading.currentStory.value?.previous();
    if (key === "ArrowRight") screen.reading.currentStory.value?.next();
    if (key === "Enter" && field?.value === "") field.focus({ preventScroll: true });
  });
}

/**
 * Calls `goOn` when Enter is pressed, unless a button, text field or link has the focus: these react to the
 * key themselves.
 */
export function useEnterKey(goOn: () => void): void {
  useEffect(() => {
    const listen = (event: KeyboardEvent) => {
      if (event.key !== "Enter" || event.repeat || (event.target as Element).closest("button, input, a"))
        return;
      event.preventDefault();
      goOn();
    };
    document.addEventListener("keydown", listen);
    return () => document.removeEventListener("keydown", listen);
  }, [goOn]);
}
