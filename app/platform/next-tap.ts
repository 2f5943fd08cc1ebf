/** Runs a step at the next tap or key: what browsers forbid before a page was touched is allowed in it. */
export function onNextTap(step: () => void): void {
  const events = ["pointerup", "keydown"] as const;
  const once = () => {
    for (const name of events) removeEventListener(name, once, true);
    step();
  };
  for (const name of events) addEventListener(name, once, true);
}
