/** Ignores the second click of a double click if the first one has replaced the button by another one. */
export function ignoreSecondClick(): void {
  let pressed: Element | null = null;
  const check = (event: MouseEvent) => {
    if (event.detail > 1 && !pressed?.isConnected) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      // Compares buttons, because the icon inside may be redrawn.
      const target = event.target as Element;
      pressed = target.closest("button") ?? target;
    }
  };
  document.addEventListener("click", check, true);
}
