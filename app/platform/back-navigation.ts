import { signal } from "@preact/signals";
import type { LifeCycle } from "./life-cycle.ts";
import type { Navigation } from "./navigation.ts";

/** What the back button of a screen does. The Back keys of phones and browsers do the same. */
export interface BackNavigation {
  /** How many steps back stay on the page, such as closing a panel. The next step leaves the page. */
  readonly stepsInside: number;
  goBack(): void;
}

/** Functions that close the open dialogs and menus. The one opened last closes first. */
const closers = signal<readonly (() => void)[]>([]);

declare global {
  interface Window {
    /** Screens in a frame call this function of the window around them. */
    closeOnBack?: typeof closeOnBack;
  }
}

/** Makes Back call `close` instead of leaving the screen. Returns a function that ends this. */
export function closeOnBack(close: () => void): () => void {
  // In a frame, the Back key is handled by the window around it.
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
