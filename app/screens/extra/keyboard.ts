import { useEffect } from "preact/hooks";
import { ignoreHeldEnter } from "../../ui/held-enter-guard.ts";
import type { LanguagePractice } from "./language-practice.ts";

/**
 * Backspace goes back, except on the writing page. There, Enter focuses the empty field. Arrows turn a
 * story's pages.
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

/** Calls `goOn` on the Enter key while the component is mounted. A focused button handles the key itself. */
export function useEnter(goOn: () => void): void {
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
