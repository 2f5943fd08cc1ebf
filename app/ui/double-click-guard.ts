/**
 * Treats a double click as one click if the first click replaced the button. Otherwise the second click would press
 * the new button in its place.
 */
export function ignoreSecondClick(): void {
  let pressed: Element | null = null;
  const check = (event: MouseEvent) => {
    if (event.detail > 1 && !pressed?.isConnected) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      // The icon inside a button may be redrawn while the button stays, so compare buttons.
      const target = event.target as Element;
      pressed = target.closest("button") ?? target;
    }
  };
  document.addEventListener("click", check, true);
}
