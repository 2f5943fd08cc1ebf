/**
 * Ignores the second click of a double click if the first one has replaced the button. Otherwise the second click would
 * press the new button in the same place.
 */
export function ignoreSecondClick(): void {
  let pressed: Element | null = null;
  const check = (event: MouseEvent) => {
    if (event.detail > 1 && !pressed?.isConnected) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      // Compares the clicked buttons, not the elements inside them: an icon may be redrawn while its button stays.
      const target = event.target as Element;
      pressed = target.closest("button") ?? target;
    }
  };
  document.addEventListener("click", check, true);
}
