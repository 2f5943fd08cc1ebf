const doubleClickMs = 500;
const doubleClickPixels = 10;

/** Ignores the second press of a double click if the first one has replaced the element under the pointer. */
export function ignoreSecondClick(): void {
  let pressed: Element | null = null;
  let last = { at: -doubleClickMs, x: 0, y: 0 };
  const check = (event: MouseEvent) => {
    if (event.detail > 1 && !pressed?.isConnected) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      // Compares buttons, because the icon inside may be redrawn.
      const target = event.target as Element;
      pressed = target.closest("button") ?? target;
      last = { at: event.timeStamp, x: event.clientX, y: event.clientY };
    }
  };
  document.addEventListener("click", check, true);
  // Pictures and flash cards react to presses instead of clicks.
  const checkPress = (event: PointerEvent) => {
    const isSecond =
      event.timeStamp - last.at < doubleClickMs &&
      Math.hypot(event.clientX - last.x, event.clientY - last.y) < doubleClickPixels;
    if (isSecond && pressed && !pressed.isConnected) event.stopPropagation();
  };
  document.addEventListener("pointerdown", checkPress, true);
}
