import { config } from "../config.ts";

/** Services of the device itself. A device that lacks one stays silent. */
export interface Device {
  /** Typing opens a keyboard that takes part of the screen. */
  readonly onScreenKeyboard: boolean;
  /** After a week without a visit the browser clears away what the app keeps, unless it stands on the home screen. */
  readonly deletesDataAfterAWeek: boolean;
  /** Keeps the display on while the page shows, until it is switched off. */
  keepAwake(on: boolean): void;
  /** Whether the device has a network connection; the server may still be out of reach. */
  isOnline(): boolean;
  /** Asks the browser not to clear away what the app keeps when room gets short. */
  persistData(): void;
  /** From now on all that is shown and said in a folder is at hand without a network, too. */
  cacheMediaOf(folder: string): void;
  /** Opens an outside web page beside the app. */
  openOutside(address: string): void;
}

export function browserDevice(): Device {
  return {
    onScreenKeyboard: config.currentDevice === "mobile" && matchMedia("(pointer: coarse)").matches,
    deletesDataAfterAWeek: deletesDataAfterAWeek(navigator),
    keepAwake: displayLock(),
    isOnline: () => navigator.onLine,
    persistData: () => void navigator.storage?.persist?.().catch(() => {}),
    cacheMediaOf: (folder) =>
      void navigator.serviceWorker?.ready.then(({ active }) => active?.postMessage(folder)),
    openOutside: (address) => void window.open(address, "_blank", "noopener"),
  };
}

/** Switches the lock that keeps the display on. The browser releases it from a hidden page, which then asks again. */
export function displayLock(): Device["keepAwake"] {
  let lock: Promise<WakeLockSentinel> | null = null;
  let isWanted = false;
  const update = () => {
    if (!isWanted) {
      lock?.then((granted) => granted.release()).catch(() => {});
      lock = null;
    } else if (!lock && !document.hidden && "wakeLock" in navigator) {
      const request = navigator.wakeLock.request("screen");
      const forget = () => {
        if (lock === request) lock = null;
      };
      lock = request;
      request.then((granted) => granted.addEventListener("release", forget), forget);
    }
  };
  document.addEventListener("visibilitychange", update);
  return (on) => {
    isWanted = on;
    update();
  };
}

/** Safari does so. On an iPad it passes for a Mac's, and other browsers of these devices for Safari with a name of theirs. */
export function deletesDataAfterAWeek(
  browser: Pick<Navigator, "userAgent" | "maxTouchPoints"> & { standalone?: boolean },
): boolean {
  const isSafari = /Version\/[\d.]+ (Mobile\/\w+ )?Safari\/[\d.]+$/.test(browser.userAgent);
  return isSafari && browser.maxTouchPoints > 0 && browser.standalone === false;
}

/** A shorter side than this belongs to a phone. */
const phoneSide = 590;

export function keepPhoneUpright(): void {
  if (Math.min(innerWidth, innerHeight) >= phoneSide) return;
  const orientation = screen.orientation as { lock?(kind: string): Promise<void> } | undefined;
  orientation?.lock?.("portrait").catch(() => {});
}

export class FakeDevice implements Device {
  onScreenKeyboard = false;
  deletesDataAfterAWeek = false;
  awake = false;
  online = true;
  readonly opened: string[] = [];
  keepAwake(on: boolean): void {
    this.awake = on;
  }
  isOnline(): boolean {
    return this.online;
  }
  persistData(): void {}
  cacheMediaOf(): void {}
  openOutside(address: string): void {
    this.opened.push(address);
  }
}
