import { abilities } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { isOfflineSession } from "./offline-use.ts";

const leaveFullScreenMs = 1000;

/** Opens a web page beside the app, or says why it can't be had. */
export async function openOutside(platform: Platform, address: string): Promise<void> {
  const { device, scope } = platform;
  if (isOfflineSession(platform)) {
    const { tellNoPage } = await import("../web-app/notices.tsx");
    tellNoPage();
  } else if (abilities.window === "own") {
    // Behind a window in full screen nobody would see it.
    const { appWindow } = await import("../platform/app-window.ts");
    const isHidden = appWindow.isFullScreen.peek();
    if (isHidden) appWindow.leaveFullScreen();
    scope.after("open outside", isHidden ? leaveFullScreenMs : 0, () => device.openOutside(address));
  } else device.openOutside(address);
}
