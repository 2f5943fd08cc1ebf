/** While Enter is held down, repeated events would press the button that the first one has just opened. */
export function ignoreHeldEnter(): void {
  document.addEventListener("keydown", (event) => {
    if (event.key === "Enter" && event.repeat) event.preventDefault();
  });
}
