import { config } from "../config.ts";

/** Features of the device that shows the app. If the device lacks a feature, its function does nothing. */
export interface Device {
  /** Whether typing opens an on-screen keyboard, which takes part of the screen. */
  readonly onScreenKeyboard: boolean;
  /**
   * Whether the browser deletes the app's data after a week without a visit. It doesn't if the app is on the
   * home screen.
   */
  readonly deletesDataAfterAWeek: boolean;
  /** Keeps the display on while the page is visible, until it is called with false. */
  keepAwake(on: boolean): void;
  /** Whether the device has a network connection; the server may still be out of reach. */
  isOnline(): boolean;
  /** Asks the browser not to delete the app's data when storage gets short. */
  persistData(): void;
  /**
   * Lets the service worker cache all pictures and recordings of a lesson, so that the lesson works offline.
   * `folder` is the lesson's path.
   */
  cacheMediaOf(folder: string): void;
  /** Opens an external web page in a new tab. */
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
 * Controls the lock that keeps the display on. Browsers release it when the page is hidden, so it is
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
 * Whether this is Safari on an iPhone or iPad, which deletes the data of pages after a week without a visit.
 * On an iPad it names itself like on a Mac, so touch points tell them apart. Other browsers on these devices
 * add a name of their own after Safari's.
 */
export function deletesDataAfterAWeek(
  browser: Pick<Navigator, "userAgent" | "maxTouchPoints"> & { standalone?: boolean },
): boolean {
  const isSafari = /Version\/[\d.]+ (Mobile\/\w+ )?Safari\/[\d.]+$/.test(browser.userAgent);
  return isSafari && browser.maxTouchPoints > 0 && browser.standalone === false;
}

/** Devices whose shorter side is below this number of CSS pixels are phones. */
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
