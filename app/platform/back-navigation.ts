import { signal } from "@preact/signals";
import type { LifeCycle } from "./lifecycle.ts";
import type { Pages } from "./navigation.ts";

/** What the arrow in a screen's bar does. The back key of phones and browsers does the same. */
export interface BackNavigation {
  /** How many steps lead back inside of the page; the next one leaves it. */
  readonly stepsInside: number;
  /** Takes one step. */
  goBack(): void;
}

/** What lies over the screen closes first: the last one opened stands last. */
const closers = signal<readonly (() => void)[]>([]);

declare global {
  interface Window {
    /** Screens in a frame of this window note here what lies over them. */
    closeOnBack?: typeof closeOnBack;
  }
}

/** While something lies over the screen, one step back calls `close`. The answer is called when it is gone. */
export function closeOnBack(close: () => void): () => void {
  // The window around a frame has the back key. It can't see what is open inside.
  const noteAround = globalThis.frameElement?.ownerDocument.defaultView?.closeOnBack;
  if (noteAround) {
    const gone = noteAround(close);
    addEventListener("pagehide", gone, { once: true });
    return gone;
  }
  closers.value = [...closers.peek(), close];
  return () => {
    closers.value = closers.peek().filter((other) => other !== close);
  };
}

if (globalThis.window) window.closeOnBack = closeOnBack;

/** Every screen names its way back here, for the keys of phones and browsers. */
export function followBackKeys(
  { lifeCycle, pages }: { lifeCycle: LifeCycle; pages: Pages },
  screen: BackNavigation,
): void {
  const wayBack: BackNavigation = {
    get stepsInside() {
      return closers.value.length + screen.stepsInside;
    },
    goBack() {
      const close = closers.peek().at(-1);
      if (close) close();
      else screen.goBack();
    },
  };
  lifeCycle.on("backbutton", wayBack.goBack);
  pages.follow(wayBack);
}
