import { signal } from "@preact/signals";
import type { Platform } from "../platform.ts";

export interface BackButtonHandler {
  /**
   * How many times Back only closes something on this page, such as a panel or an exercise, before it leaves the page.
   */
  readonly backStepsInPage: number;
  goBack(): void;
}

const overlayClosers = signal<readonly (() => void)[]>([]);

declare global {
  interface Window {
    /** Screens in a frame call this function of the window around them, because that window handles Back. */
    closeOnBack?: typeof closeOnBack;
  }
}

/** Makes Back call `close` instead of leaving the screen. Returns a function that ends this. */
export function closeOnBack(close: () => void): () => void {
  const closeOnBackOfParent = globalThis.frameElement?.ownerDocument.defaultView?.closeOnBack;
  if (closeOnBackOfParent) {
    const unregister = closeOnBackOfParent(close);
    addEventListener("pagehide", unregister, { once: true });
    return unregister;
  }
  overlayClosers.value = [...overlayClosers.peek(), close];
  return () => {
    overlayClosers.value = overlayClosers.peek().filter((other) => other !== close);
  };
}

if (globalThis.window) window.closeOnBack = closeOnBack;

export function addBackButtonHandler(
  { appEvents, navigation }: Pick<Platform, "appEvents" | "navigation">,
  screen: BackButtonHandler,
): void {
  const handler: BackButtonHandler = {
    get backStepsInPage() {
      return overlayClosers.value.length + screen.backStepsInPage;
    },
    goBack() {
      const close = overlayClosers.peek().at(-1);
      if (close) close();
      else screen.goBack();
    },
  };
  appEvents.on("backbutton", handler.goBack);
  navigation.follow(handler);
}
