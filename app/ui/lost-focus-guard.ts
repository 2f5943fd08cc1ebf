const controls = ":is(button, input, select, textarea):enabled, a[href]";
const inHiddenView = "[hidden] *";

/**
 * Moves the focus to a control nearby if the focused one is removed, hidden or disabled. Otherwise screen readers
 * would start again at the top of the page.
 */
export function restoreLostFocus(focusPath: HTMLElement[] = []): void {
  const rememberFocus = (target: Element | null) => {
    focusPath = [];
    // Remembers only keyboard focus. After a tap, nobody expects that Space presses a focused button.
    if (!target?.matches(":focus-visible")) return;
    for (let element = target as HTMLElement | null; element; element = element.parentElement) {
      focusPath.push(element);
    }
  };
  if (focusPath.length === 0) rememberFocus(document.activeElement);
  document.addEventListener("focusin", ({ target }) => rememberFocus(target as Element));
  document.addEventListener("focusout", async ({ target }) => {
    const [focused] = focusPath;
    // Waits until the element is really removed. `focusout` fires just before.
    await null;
    // If the element is still there, the focus was moved on purpose and must not be restored.
    if (
      focused === target &&
      focusPath[0] === focused &&
      focused?.isConnected &&
      !focused.matches(":disabled")
    )
      focusPath = [];
  });
  const restoreFocus = () => {
    const [focused, ...around] = focusPath;
    if (!focused || !hasLostFocus(focused)) return;
    const place = around.find(({ isConnected }) => isConnected)!;
    const drawnAnew = focused.id && document.getElementById(focused.id);
    const next = focused.matches(inHiddenView)
      ? viewAround(place)
      : focused.isConnected
        ? nearestControl(focused, around)
        : drawnAnew || viewAround(place);
    next?.focus({ preventScroll: true });
  };
  restoreFocus();
  new MutationObserver(restoreFocus).observe(document.body, {
    attributeFilter: ["disabled", "hidden"],
    childList: true,
    subtree: true,
  });
}

function hasLostFocus(focused: HTMLElement): boolean {
  const { activeElement, body } = document;
  return focused.isConnected
    ? focused.matches(`:disabled, ${inHiddenView}`) && [focused, body].includes(activeElement as HTMLElement)
    : activeElement === body;
}

function nearestControl(focused: HTMLElement, around: readonly HTMLElement[]): HTMLElement | undefined {
  const group = around.find((element) => element.querySelector(controls));
  const all = [...(group?.querySelectorAll<HTMLElement>(controls) ?? [])];
  const isBehind = (element: HTMLElement) =>
    focused.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING;
  return all.find(isBehind) ?? all.at(-1);
}

/**
 * Opens another view for a button in the menu bar, and moves the keyboard focus there. If it stayed on the button,
 * screen readers would say nothing about the view.
 */
export const openAndFocusView = (open: () => void) => () => {
  open();
  // Waits until the new view is on the page, or the notice that another page is loading.
  requestAnimationFrame(() => {
    const button = document.querySelector<HTMLElement>(":focus-visible");
    const isLeaving = document.querySelector("#loadLogo") !== null;
    if (button && !isLeaving) viewAround(button)?.focus({ preventScroll: true });
  });
};

function viewAround(left: HTMLElement): HTMLElement | null {
  const place = left.closest<HTMLElement>("main, dialog") ?? document.querySelector("main");
  if (!place || place.hasAttribute("tabindex")) return place;
  place.tabIndex = -1;
  place.addEventListener("blur", () => place.removeAttribute("tabindex"), { once: true });
  return place;
}
