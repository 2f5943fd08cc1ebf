const controls = ":is(button, input, select, textarea):enabled, a[href]";

/**
 * When what has the focus goes away or can't be pressed any more, the focus goes to what stands there now. Browsers drop
 * it: a screen reader then begins at the top of the page.
 */
export function restoreLostFocus(): void {
  /** What had the focus last, and everything around it, from the inside. */
  let path: HTMLElement[] = [];
  const note = (target: Element | null) => {
    path = [];
    // A tap needs no focus to go on from, and the next key is not meant for a button beside.
    if (!target?.matches(":focus-visible")) return;
    for (let element = target as HTMLElement | null; element; element = element.parentElement) {
      path.push(element);
    }
  };
  note(document.activeElement);
  document.addEventListener("focusin", ({ target }) => note(target as Element));
  document.addEventListener("focusout", async ({ target }) => {
    const [focused] = path;
    // What goes away loses the focus while it is still there.
    await null;
    // Let go on purpose, by a tap for example.
    if (focused === target && path[0] === focused && focused?.isConnected && !focused.matches(":disabled"))
      path = [];
  });
  const follow = () => {
    const [focused, ...around] = path;
    if (!focused || !isDropped(focused)) return;
    const place = around.find(({ isConnected }) => isConnected)!;
    const drawnAnew = focused.id && document.getElementById(focused.id);
    const next = focused.isConnected ? neighborOf(focused, around) : drawnAnew || viewAround(place);
    next?.focus({ preventScroll: true });
  };
  new MutationObserver(follow).observe(document.body, {
    attributeFilter: ["disabled"],
    childList: true,
    subtree: true,
  });
}

function isDropped(focused: HTMLElement): boolean {
  const { activeElement, body } = document;
  return focused.isConnected
    ? focused.matches(":disabled") && [focused, body].includes(activeElement as HTMLElement)
    : activeElement === body;
}

/** The next control that can be pressed, or the last one before. */
function neighborOf(focused: HTMLElement, around: readonly HTMLElement[]): HTMLElement | undefined {
  const group = around.find((element) => element.querySelector(controls));
  const all = [...(group?.querySelectorAll<HTMLElement>(controls) ?? [])];
  const isBehind = (element: HTMLElement) =>
    focused.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING;
  return all.find(isBehind) ?? all.at(-1);
}

/** What is left around it, or the view that came instead. Null: that is still to come. */
function viewAround(left: HTMLElement): HTMLElement | null {
  const place = left.closest<HTMLElement>("main, dialog") ?? left.querySelector("main");
  if (!place || place.hasAttribute("tabindex")) return place;
  place.tabIndex = -1;
  place.addEventListener("blur", () => place.removeAttribute("tabindex"), { once: true });
  return place;
}
