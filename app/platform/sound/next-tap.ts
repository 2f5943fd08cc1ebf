/** Calls `callback` once, at the next tap or key press. Browsers allow some things, such as sound, only then. */
export function onNextTap(callback: () => void): void {
  const events = ["pointerup", "keydown"] as const;
  const once = () => {
    for (const name of events) removeEventListener(name, once, true);
    callback();
  };
  for (const name of events) addEventListener(name, once, true);
}
