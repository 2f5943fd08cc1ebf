import type { CardAction, FlashScreen } from "./flash-screen.ts";

const actions: Record<string, CardAction> = {
  ArrowUp: "repeat",
  ArrowDown: "know",
  ArrowRight: "next",
  ArrowLeft: "previous",
};

/** How long a key may be held. After this time, releasing it does nothing. */
const holdMs = 1500;

/** Pressing an arrow key highlights an action, and releasing the key triggers it. */
export function addKeyboardShortcuts(screen: FlashScreen): void {
  const { scope } = screen.context.platform;
  let isHeld = false;
  window.addEventListener("keydown", (event) => {
    const target = event.target instanceof HTMLElement ? event.target : null;
    // Ignores combinations such as Alt with an arrow key, because they are shortcuts of the browser.
    const isAlone = !event.altKey && !event.ctrlKey && !event.metaKey;
    if (isHeld || !isAlone || screen.panel.value !== "none") return;
    const action = actions[event.key];
    if (!action && (event.key !== " " || target?.closest("button"))) return;
    if (screen.showsInstructions.value) {
      screen.closeInstructions();
    } else if (!screen.shown.value) {
      return;
    } else if (action) {
      screen.pendingAction.value = action;
      scope.after("held key", holdMs, () => {
        screen.pendingAction.value = null;
      });
    } else {
      screen.flipCard();
    }
    event.preventDefault();
    isHeld = true;
  });
  window.addEventListener("keyup", () => {
    isHeld = false;
    scope.cancel("held key");
    const action = screen.pendingAction.value;
    screen.pendingAction.value = null;
    if (action) screen.runAction(action);
  });
}
