import type { RefObject } from "preact";
import { useEffect } from "preact/hooks";

/** Focuses the answer field when the learner types anywhere on the page. The field also gets the key just pressed. */
export function useFocusOnTyping(field: RefObject<HTMLInputElement | null>): void {
  useEffect(() => {
    const type = ({ target, key, ctrlKey, altKey, metaKey }: KeyboardEvent) => {
      const isTyped = key.length === 1 || key === "Backspace" || key === "Enter";
      if (!isTyped || ctrlKey || altKey || metaKey || !(target instanceof HTMLElement)) return;
      const isPressed = (key === " " || key === "Enter") && target.closest("button, a");
      if (isPressed || target.closest("input, select, textarea, dialog")) return;
      field.current?.focus({ preventScroll: true });
    };
    document.addEventListener("keydown", type);
    return () => document.removeEventListener("keydown", type);
  }, [field]);
}
