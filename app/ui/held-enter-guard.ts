/** Ignores the repeated key events while Enter is held down. They would press the button that the first one opened. */
export function ignoreHeldEnter(): void {
  document.addEventListener("keydown", (event) => {
    if (event.key === "Enter" && event.repeat) event.preventDefault();
  });
}
