import type { Platform } from "../platform/platform.ts";
import type { PageParameters, Place } from "../screen-addresses.ts";

/** Some kinds of builds replace these functions before a screen starts. */
interface BuildKindHooks {
  /** Returns false if this device gets another page instead of the login or home screen. */
  showsScreen(): boolean;
  onScreenReady(platform: Platform): void;
  /** Whether a screen can open offline. If not, this function tells the learner why. */
  checkPageIsAvailable(platform: Platform, place: Place, parameters?: PageParameters): Promise<boolean>;
  openInBrowser(platform: Platform, address: string): void;
}

export const buildKindHooks: BuildKindHooks = {
  showsScreen: () => true,
  onScreenReady() {},
  checkPageIsAvailable: async () => true,
  openInBrowser: ({ device }, address) => device.openInBrowser(address),
};
