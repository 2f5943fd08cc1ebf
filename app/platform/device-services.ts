import { config } from "../config.ts";
import type { DownloadableKey } from "./offline/downloaded-lessons-cache.ts";
import { requestLessonDownload } from "./offline/service-worker-client.ts";

export interface DeviceServices {
  readonly onScreenKeyboard: boolean;
  readonly deletesDataAfterAWeek: boolean;
  keepDisplayOn(on: boolean): void;
  /** True if the device has a network. The server may still be out of reach. */
  isOnline(): boolean;
  persistData(): void;
  /** Downloads a started lesson in the background, so that it opens without a connection. */
  downloadLesson(lesson: DownloadableKey): void;
  openInBrowser(address: string): void;
}

export function createBrowserDeviceServices(): DeviceServices {
  return {
    onScreenKeyboard: config.deviceKind === "phone" && matchMedia("(pointer: coarse)").matches,
    deletesDataAfterAWeek: deletesDataAfterAWeek(navigator),
    keepDisplayOn: createWakeLockSwitch(),
    isOnline: () => navigator.onLine,
    persistData: () => void navigator.storage?.persist?.().catch(() => {}),
    downloadLesson: requestLessonDownload,
    openInBrowser: (address) => void window.open(address, "_blank", "noopener"),
  };
}

/**
 * Returns a function that keeps the display on, or lets it turn off. Browsers forget this when the page is hidden, so
 * it is requested again.
 */
export function createWakeLockSwitch(): DeviceServices["keepDisplayOn"] {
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
 * Whether the browser deletes the app's data after a week without a visit. Safari does so on iPhones and iPads,
 * unless the app was opened from the home screen.
 */
export function deletesDataAfterAWeek(
  browser: Pick<Navigator, "userAgent" | "maxTouchPoints"> & { standalone?: boolean },
): boolean {
  const isSafari = /Version\/[\d.]+ (Mobile\/\w+ )?Safari\/[\d.]+$/.test(browser.userAgent);
  // An iPad calls itself a Mac, but only the iPad has touch points.
  return isSafari && browser.maxTouchPoints > 0 && browser.standalone === false;
}

/** Screens whose shorter side has fewer CSS pixels are phones. */
const minTabletSide = 590;

export function keepPhoneUpright(): void {
  if (Math.min(innerWidth, innerHeight) >= minTabletSide) return;
  const orientation = screen.orientation as { lock?(kind: string): Promise<void> } | undefined;
  orientation?.lock?.("portrait").catch(() => {});
}

export class FakeDeviceServices implements DeviceServices {
  onScreenKeyboard = false;
  deletesDataAfterAWeek = false;
  awake = false;
  online = true;
  readonly opened: string[] = [];
  readonly downloadedLessons: DownloadableKey[] = [];
  keepDisplayOn(on: boolean): void {
    this.awake = on;
  }
  isOnline(): boolean {
    return this.online;
  }
  persistData(): void {}
  downloadLesson(lesson: DownloadableKey): void {
    this.downloadedLessons.push(lesson);
  }
  openInBrowser(address: string): void {
    this.opened.push(address);
  }
}
