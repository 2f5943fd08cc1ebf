/**
 * Ignores the repeated key events while Enter is held down. They would press a button that the first event has just
 * opened.
 */
export function ignoreHeldEnter(): void {
  document.addEventListener("keydown", (event) => {
    if (event.key === "Enter" && event.repeat) event.preventDefault();
  });
}
