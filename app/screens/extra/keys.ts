import type { ExtraScreen } from "./extra-screen.ts";

/** Without a field to type into, Backspace goes back. With an empty one, Enter begins to type. */
export function listenToKeys(screen: ExtraScreen): void {
  document.addEventListener("keyup", ({ key }) => {
    const field = document.querySelector<HTMLInputElement>("#writeAnswerField");
    if (key === "Backspace" && !field) screen.backAction();
    if (key === "Enter" && field?.value === "") field.focus({ preventScroll: true });
  });
}
