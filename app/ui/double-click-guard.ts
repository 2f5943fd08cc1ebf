const doubleClickMs = 500;
const doubleClickPixels = 10;

/** Buttons that switch something on and off. Those without a state for screen readers have the attribute `data-switch`. */
const switches = "[aria-pressed], [aria-expanded], [role=switch], [data-switch]";

/**
 * Ignores the second press of a double click or double tap if it would hit something that the first one has shown, or
 * switch off what the first one has switched on.
 */
export function ignoreSecondClick(): void {
  let pressed: Element | null = null;
  let last = { at: -doubleClickMs, x: 0, y: 0 };
  let isTouched = false;
  const isSoonAndNear = (event: MouseEvent) =>
    event.timeStamp - last.at < doubleClickMs &&
    Math.hypot(event.clientX - last.x, event.clientY - last.y) < doubleClickPixels;
  const checkClick = (event: MouseEvent) => {
    // Compares buttons, because the icon inside may be redrawn.
    const target = event.target as Element;
    const button = target.closest("button, label") ?? target;
    // Many phones don't count taps, so `detail` is always 1 there.
    const isSecond = event.detail > 1 || (isTouched && isSoonAndNear(event));
    if (isSecond && (button !== pressed || button.matches(switches))) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      pressed = button;
      last = { at: event.timeStamp, x: event.clientX, y: event.clientY };
    }
  };
  document.addEventListener("click", checkClick, true);
  // Pictures and flash cards react to presses instead of clicks.
  const checkPress = (event: PointerEvent) => {
    isTouched = event.pointerType === "touch";
    if (pressed && !pressed.isConnected && isSoonAndNear(event)) event.stopPropagation();
  };
  document.addEventListener("pointerdown", checkPress, true);
}
