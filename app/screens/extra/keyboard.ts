import { useEffect } from "preact/hooks";
import { ignoreHeldEnter } from "../../ui/held-enter-guard.ts";
import type { ExtraScreen } from "./extra-screen.ts";

/** Without a field to type into, Backspace goes back. With an empty one, Enter begins to type. Arrows turn pages. */
export function listenToKeys(screen: ExtraScreen): void {
  ignoreHeldEnter();
  document.addEventListener("keyup", ({ key }) => {
    const field = document.querySelector<HTMLInputElement>("#writeAnswerField");
    if (key === "Backspace" && !field) screen.goBack();
    if (key === "ArrowLeft") screen.reading.open.value?.previous();
    if (key === "ArrowRight") screen.reading.open.value?.next();
    if (key === "Enter" && field?.value === "") field.focus({ preventScroll: true });
  });
}

/** While the caller shows, the Enter key goes on, wherever the focus is. On a button it presses that. */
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
