import { createBrowserStore } from "../platform/storage/text-store.ts";

const doubleClickMs = 500;
const doubleClickPixels = 10;

/** Buttons that switch something on and off. Those without a state for screen readers have the attribute `data-switch`. */
const switches = "[aria-pressed], [aria-expanded], [role=switch], [data-switch]";

type Press = Pick<MouseEvent, "timeStamp" | "clientX" | "clientY">;

/** Each page stores under this key where it was pressed last: "24 30". */
const lastPressKey = "lastPress";
const session = createBrowserStore(() => sessionStorage);

/** Returns the press that has opened this page, as if it had happened now: learners press again while a page loads. */
function pressOnPageBefore(): Press {
  const [clientX = 0, clientY = 0] = (session.get(lastPressKey) ?? "").split(" ").map(Number);
  return { timeStamp: performance.now(), clientX, clientY };
}

/**
 * Ignores the second press of a double click or double tap if it would hit something that the first one has shown, or
 * switch off what the first one has switched on. For the same reason, ignores the repeated events of a held Enter key.
 */
export function ignoreSecondClick(): void {
  let pressed: Element | null = null;
  let last = pressOnPageBefore();
  let isTouched = false;
  const isSoonAndNear = (event: MouseEvent) =>
    event.timeStamp - last.timeStamp < doubleClickMs &&
    Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < doubleClickPixels;
  const checkClick = (event: MouseEvent) => {
    // Compares buttons, because the icon inside may be redrawn.
    const target = event.target as Element;
    const button = target.closest("button, label") ?? target;
    // `detail` is the number of quick clicks. For taps on many phones it is always 1, and for key presses 0.
    const isSecond = event.detail === 2 || (event.detail > (isTouched ? 0 : 1) && isSoonAndNear(event));
    if (isSecond && (button !== pressed || button.matches(switches))) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      pressed = button;
      last = event;
      session.set(lastPressKey, `${event.clientX} ${event.clientY}`);
    }
  };
  document.addEventListener("click", checkClick, true);
  // Pictures and flash cards react to presses instead of clicks.
  const checkPress = (event: PointerEvent) => {
    isTouched = event.pointerType === "touch";
    if (pressed && !pressed.isConnected && isSoonAndNear(event)) event.stopPropagation();
  };
  document.addEventListener("pointerdown", checkPress, true);
  document.addEventListener("keydown", (event) => {
    const isHeldEnter = event.key === "Enter" && event.repeat;
    if (isHeldEnter && !(event.target as Element).matches("textarea")) event.preventDefault();
  });
}
