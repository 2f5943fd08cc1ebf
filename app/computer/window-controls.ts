import { buildFeatures } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { createBrowserStore } from "../platform/storage/text-store.ts";
import { appWindow } from "../platform/window-commands.ts";

const store = createBrowserStore(() => localStorage);

const leaveFullScreenMs = 1000;

function storeWindowSize(): void {
  store.set("winHeight", String(outerHeight));
  store.set("winWidth", String(outerWidth));
}

export function toggleFullScreen(): void {
  if (appWindow.isFullScreen.peek()) appWindow.leaveFullScreen();
  else {
    storeWindowSize();
    appWindow.enterFullScreen();
  }
}

export function closeWindow(): void {
  if (!appWindow.isFullScreen.peek()) storeWindowSize();
  appWindow.close();
}

/** Opens a web page in the browser. Leaves full screen first, because the page would open behind the app. */
export function openInBrowser({ device, scope }: Platform, address: string): void {
  const isFullScreen = appWindow.isFullScreen.peek();
  if (isFullScreen) appWindow.leaveFullScreen();
  scope.after("open outside", isFullScreen ? leaveFullScreenMs : 0, () => device.openInBrowser(address));
}

export function addWindowShortcuts(): void {
  document.addEventListener("keydown", (event) => {
    const isFullScreen = appWindow.isFullScreen.peek();
    const target = event.target instanceof Element ? event.target : null;
    const escapeClosesPanel = parent !== window || document.querySelector("dialog[open]") !== null;
    if (event.key === "Escape" && isFullScreen && !escapeClosesPanel) {
      appWindow.leaveFullScreen();
    } else if (event.key === " " && buildFeatures.fullScreenKey === "spacebar" && isHomeOrLogin()) {
      if (target?.closest("input, textarea, select, button, a")) return;
      event.preventDefault();
      toggleFullScreen();
    }
  });
  const corner = document.documentElement.appendChild(document.createElement("div"));
  corner.id = "consoleLoad";
  corner.addEventListener("dblclick", appWindow.toggleDeveloperTools);
}

const isHomeOrLogin = () => /^\/(home|init)/.test(location.pathname);
