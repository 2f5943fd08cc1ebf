import { config } from "../config.ts";

/** Services of the device itself. A device that lacks one stays silent. */
export interface Device {
  /** Typing opens a keyboard that takes part of the screen. */
  readonly onScreenKeyboard: boolean;
  /** After a week without a visit the browser clears away what the app keeps, unless it stands on the home screen. */
  readonly forgetsInAWeek: boolean;
  keepAwake(on: boolean): void;
  /** Whether the device has a network connection; the server may still be out of reach. */
  isOnline(): boolean;
  /** Asks the browser not to clear away what the app keeps when room gets short. */
  keepData(): void;
  /** From now on all that is shown and said in a folder is at hand without a network, too. */
  keepMediaOf(folder: string): void;
  /** Opens an outside web page beside the app. */
  /** A form's fields are posted to the page, so that its address doesn't tell them. */
  openOutside(address: string, form?: Record<string, string>): void;
}

export function browserDevice(): Device {
  let wake: WakeLockSentinel | null = null;
  let wanted = false;
  return {
    onScreenKeyboard: config.currentDevice === "mobile" && matchMedia("(pointer: coarse)").matches,
    forgetsInAWeek: forgetsInAWeek(navigator),
    keepAwake(on) {
      wanted = on;
      if (!on) {
        void wake?.release().catch(() => {});
        wake = null;
      } else if (!wake && "wakeLock" in navigator) {
        navigator.wakeLock.request("screen").then(
          (lock) => {
            if (!wanted) return void lock.release().catch(() => {});
            wake = lock;
            // The system takes the lock back whenever the page is hidden.
            lock.addEventListener("release", () => {
              if (wake === lock) wake = null;
            });
          },
          () => {},
        );
      }
    },
    isOnline: () => navigator.onLine,
    keepData: () => void navigator.storage?.persist?.().catch(() => {}),
    keepMediaOf: (folder) =>
      void navigator.serviceWorker?.ready.then(({ active }) => active?.postMessage(folder)),
    openOutside(address, form) {
      if (form) postOutside(address, form);
      else window.open(address, "_blank", "noopener");
    },
  };
}

function postOutside(address: string, fields: Record<string, string>): void {
  const form = document.createElement("form");
  Object.assign(form, { method: "post", action: address, target: "_blank", rel: "noopener" });
  for (const [name, value] of Object.entries(fields))
    form.append(Object.assign(document.createElement("input"), { type: "hidden", name, value }));
  document.body.append(form);
  form.submit();
  form.remove();
}

/** Safari does so. On an iPad it passes for a Mac's, and other browsers of these devices for Safari with a name of theirs. */
export function forgetsInAWeek(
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
  forgetsInAWeek = false;
  awake = false;
  online = true;
  readonly opened: string[] = [];
  keepAwake(on: boolean): void {
    this.awake = on;
  }
  isOnline(): boolean {
    return this.online;
  }
  keepData(): void {}
  keepMediaOf(): void {}
  openOutside(address: string): void {
    this.opened.push(address);
  }
}
