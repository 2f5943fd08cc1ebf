import { useEffect } from "preact/hooks";
import { ignoreHeldEnter } from "../../ui/held-enter-guard.ts";
import type { LanguagePractice } from "./language-practice.ts";

/**
 * Handles the keys of the language practice. Backspace goes back, except on the writing page, where it
 * deletes letters. On the writing page, Enter focuses the text field if it is empty. Arrow keys turn the
 * pages of a story.
 */
export function listenToKeys(screen: LanguagePractice): void {
  ignoreHeldEnter();
  document.addEventListener("keyup", ({ key }) => {
    const field = document.querySelector<HTMLInputElement>("#writeAnswerField");
    if (key === "Backspace" && !field) screen.goBack();
    if (key === "ArrowLeft") screen.reading.open.value?.previous();
    if (key === "ArrowRight") screen.reading.open.value?.next();
    if (key === "Enter" && field?.value === "") field.focus({ preventScroll: true });
  });
}

/**
 * Calls `goOn` when Enter is pressed, as long as the component is mounted. If a button has the focus, Enter
 * presses that button instead.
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
