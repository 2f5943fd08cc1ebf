/** Ignores the repeated events of a held Enter key. They would press buttons that the first event has shown. */
export function ignoreHeldEnter(): void {
  document.addEventListener("keydown", (event) => {
    if (event.key === "Enter" && event.repeat) event.preventDefault();
  });
}
