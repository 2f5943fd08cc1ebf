import type { Platform } from "../platform/platform.ts";
import type { PageParameters, Place } from "../screen-addresses.ts";

/**
 * Functions that differ between the kinds of builds, which `app/build-kinds.ts` lists. The web app and the desktop app
 * replace some of the defaults before a screen starts.
 */
interface BuildKindHooks {
  /**
   * Returns whether the login or home screen may open. The web app returns false on phones, and shows a page that sends
   * learners to the phone app or to a computer.
   */
  checkDeviceIsSupported(): boolean;
  onScreenReady(platform: Platform): void;
  /**
   * Called in offline mode. Returns whether the page can open, because its lessons are downloaded or the server answers
   * again. Otherwise also tells the learner why it can't.
   */
  checkPageIsAvailable(platform: Platform, place: Place, parameters?: PageParameters): Promise<boolean>;
  openInBrowser(platform: Platform, address: string): void;
}

export const buildKindHooks: BuildKindHooks = {
  checkDeviceIsSupported: () => true,
  onScreenReady() {},
  checkPageIsAvailable: async () => true,
  openInBrowser: ({ device }, address) => device.openInBrowser(address),
};
