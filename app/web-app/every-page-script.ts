// Runs on every page of the web app, which can download lessons and is only for computers.

import { buildSpecificFunctions } from "../account/build-specific-functions.ts";
import { isInOfflineMode } from "../account/sync/offline-state.ts";
import { config } from "../config.ts";
import { showAppFilesProgress } from "./app-files-progress.tsx";
import { showComputersOnlyPage } from "./computers-only-page.tsx";
import { showPageNeedsConnectionNotice } from "./download-notices.tsx";

buildSpecificFunctions.checkDeviceIsSupported = () => {
  const isPhone = config.deviceKind === "phone";
  if (isPhone) showComputersOnlyPage();
  return !isPhone;
};
buildSpecificFunctions.onScreenReady = showAppFilesProgress;
// Loaded only when needed, because it contains the map of the whole course.
buildSpecificFunctions.checkPageIsAvailable = async (platform, place, parameters) =>
  (await import("./offline-availability.ts")).checkPageIsAvailable(platform, place, parameters);
buildSpecificFunctions.openInBrowser = (platform, address) => {
  if (isInOfflineMode(platform)) showPageNeedsConnectionNotice();
  else platform.device.openInBrowser(address);
};
