import type { Platform } from "../platform/platform.ts";
import type { PageParameters, Place } from "../screen-addresses.ts";

/** Functions that differ between the kinds of builds. The web app and the desktop app replace some of the defaults. */
interface BuildSpecificFunctions {
  /**
   * Returns whether the login or home screen may open. The web app returns false on phones, and shows a page that sends
   * learners to the phone app or to a computer.
   */
  checkDeviceIsSupported(): boolean;
  onScreenReady(platform: Platform): void;
  /** In offline mode, returns whether the page can open. If not, also tells the learner why. */
  checkPageIsAvailable(platform: Platform, place: Place, parameters?: PageParameters): Promise<boolean>;
  openInBrowser(platform: Platform, address: string): void;
}

export const buildSpecificFunctions: BuildSpecificFunctions = {
  checkDeviceIsSupported: () => true,
  onScreenReady() {},
  checkPageIsAvailable: async () => true,
  openInBrowser: ({ device }, address) => device.openInBrowser(address),
};
