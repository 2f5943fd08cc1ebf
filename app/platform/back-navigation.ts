import { signal } from "@preact/signals";
import type { LifeCycle } from "./life-cycle.ts";
import type { Navigation } from "./navigation.ts";

/** What a screen's back button does. The Back keys of phones and browsers do the same. */
export interface BackNavigation {
  /**
   * How many steps back stay inside the page, such as closing a panel. The step after them leaves the page.
   */
  readonly stepsInside: number;
  goBack(): void;
}

/**
 * Functions that close the open overlays, such as dialogs and menus. The overlay opened last is the last in
 * the list, and closes first.
 */
const closers = signal<readonly (() => void)[]>([]);

declare global {
  interface Window {
    /** Registers an overlay of a screen that is shown in a frame of this window. */
    closeOnBack?: typeof closeOnBack;
  }
}

/**
 * While an overlay is open, Back calls `close` instead of leaving the screen. Call the returned function once
 * the overlay is closed.
 */
export function closeOnBack(close: () => void): () => void {
  // Registers with the parent window if this screen is in a frame: the parent handles the Back key, and can't
  // see what is open in the frame.
  const closeOnBackOfParent = globalThis.frameElement?.ownerDocument.defaultView?.closeOnBack;
  if (closeOnBackOfParent) {
    const unregister = closeOnBackOfParent(close);
    addEventListener("pagehide", unregister, { once: true });
    return unregister;
  }
  closers.value = [...closers.peek(), close];
  return () => {
    closers.value = closers.peek().filter((other) => other !== close);
  };
}

if (globalThis.window) window.closeOnBack = closeOnBack;

/**
 * Makes the Back keys of phones and browsers work like the screen's back button. Open overlays close first.
 */
export function followBackKeys(
  { lifeCycle, pages }: { lifeCycle: LifeCycle; pages: Navigation },
  screen: BackNavigation,
): void {
  const backNavigation: BackNavigation = {
    get stepsInside() {
      return closers.value.length + screen.stepsInside;
    },
    goBack() {
      const close = closers.peek().at(-1);
      if (close) close();
      else screen.goBack();
    },
  };
  lifeCycle.on("backbutton", backNavigation.goBack);
  pages.follow(backNavigation);
}
