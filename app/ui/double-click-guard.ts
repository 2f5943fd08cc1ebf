/**
 * If the first click of a double click has replaced the button, the second one would press the new button.
 */
export function ignoreSecondClick(): void {
  let pressed: Element | null = null;
  const check = (event: MouseEvent) => {
    if (event.detail > 1 && !pressed?.isConnected) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      // An icon may be redrawn while its button stays, so this compares buttons.
      const target = event.target as Element;
      pressed = target.closest("button") ?? target;
    }
  };
  document.addEventListener("click", check, true);
}
