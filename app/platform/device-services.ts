import { config } from "../config.ts";

/** If the device lacks a feature, its function does nothing. */
export interface Device {
  readonly onScreenKeyboard: boolean;
  readonly deletesDataAfterAWeek: boolean;
  /** Keeps the display on while the page is visible, until it is called with false. */
  keepAwake(on: boolean): void;
  /** True if the device has a network. The server may still be out of reach. */
  isOnline(): boolean;
  /** Asks the browser not to delete the app's data when storage gets short. */
  persistData(): void;
  /** Lets the service worker cache the pictures and recordings of a lesson. `folder` is the lesson's path. */
  cacheMediaOf(folder: string): void;
  openOutside(address: string): void;
}

export function browserDevice(): Device {
  return {
    onScreenKeyboard: config.currentDevice === "mobile" && matchMedia("(pointer: coarse)").matches,
    deletesDataAfterAWeek: deletesDataAfterAWeek(navigator),
    keepAwake: createWakeLock(),
    isOnline: () => navigator.onLine,
    persistData: () => void navigator.storage?.persist?.().catch(() => {}),
    cacheMediaOf: (folder) =>
      void navigator.serviceWorker?.ready.then(({ active }) => active?.postMessage(folder)),
    openOutside: (address) => void window.open(address, "_blank", "noopener"),
  };
}

/**
 * Returns a function that keeps the display on. Browsers release the lock when the page is hidden, so it is
 * requested again when the page is back.
 */
export function createWakeLock(): Device["keepAwake"] {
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

/**
 * True for Safari on iPhones and iPads, unless the app was added to the home screen. An iPad calls itself a
 * Mac, but has touch points. Other browsers add their name after Safari's.
 */
export function deletesDataAfterAWeek(
  browser: Pick<Navigator, "userAgent" | "maxTouchPoints"> & { standalone?: boolean },
): boolean {
  const isSafari = /Version\/[\d.]+ (Mobile\/\w+ )?Safari\/[\d.]+$/.test(browser.userAgent);
  return isSafari && browser.maxTouchPoints > 0 && browser.standalone === false;
}

/** Smaller screens are phones. In CSS pixels, measured at the shorter side. */
const minTabletSide = 590;

export function keepPhoneUpright(): void {
  if (Math.min(innerWidth, innerHeight) >= minTabletSide) return;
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
