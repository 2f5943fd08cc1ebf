import type { Platform } from "../platform/platform.ts";
import { isOfflineSession } from "./offline-use.ts";

/** Opens a web page beside the app, or says why it can't be had. */
export async function openOutside(platform: Platform, address: string): Promise<void> {
  if (!isOfflineSession(platform)) return platform.device.openOutside(address);
  const { tellNoPage } = await import("../web-app/notices.tsx");
  tellNoPage();
}
