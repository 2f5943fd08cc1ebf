import { shell } from "../account/app-kind-hooks.ts";
import { isOfflineSession } from "../account/offline-use.ts";
import { config } from "../config.ts";
import { showFirstDownload } from "./first-download.tsx";
import { showPageNeedsConnectionNotice } from "./notices.tsx";
import { showPhonePage } from "./phone-page.tsx";

// Runs before every screen of the web app. What it adds to the home screen is in home-features.tsx.

shell.startsScreen = () => {
  const isPhone = config.currentDevice === "mobile";
  if (isPhone) showPhonePage();
  return !isPhone;
};
shell.screenStands = showFirstDownload;
// Imported only when needed, because it contains the map of the whole course.
shell.opensOffline = async (platform, place, parameters) =>
  (await import("./offline-availability.ts")).opensOffline(platform, place, parameters);
shell.openOutside = (platform, address) => {
  if (isOfflineSession(platform)) showPageNeedsConnectionNotice();
  else platform.device.openOutside(address);
};
