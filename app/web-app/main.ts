import { buildKindHooks } from "../account/build-kind-hooks.ts";
import { isOfflineSession } from "../account/offline-state.ts";
import { config } from "../config.ts";
import { showAppDownloadNotice } from "./app-download-notice.tsx";
import { showPageNeedsConnectionNotice } from "./download-notices.tsx";
import { showPhonePage } from "./phone-page.tsx";

buildKindHooks.showsScreen = () => {
  const isPhone = config.currentDevice === "mobile";
  if (isPhone) showPhonePage();
  return !isPhone;
};
buildKindHooks.onScreenReady = showAppDownloadNotice;
// Loaded only when needed, because it contains the map of the whole course.
buildKindHooks.opensWithoutConnection = async (platform, place, parameters) =>
  (await import("./offline-availability.ts")).opensOffline(platform, place, parameters);
buildKindHooks.openOutside = (platform, address) => {
  if (isOfflineSession(platform)) showPageNeedsConnectionNotice();
  else platform.device.openOutside(address);
};
