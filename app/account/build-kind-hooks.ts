import type { Platform } from "../platform/platform.ts";
import type { Parameters, Place } from "../screen-addresses.ts";

/** What some kinds of the app do otherwise around their screens. Their rooms fill this in before a screen starts. */
interface BuildKindHooks {
  /** False: this device is shown something else in place of the login and home screens. */
  showsScreen(): boolean;
  /** The login or home screen stands, and something may be laid over it. */
  onScreenReady(platform: Platform): void;
  /** In a session without a connection. False: the place can't be had, and the learner has heard why. */
  opensWithoutConnection(platform: Platform, place: Place, parameters?: Parameters): Promise<boolean>;
  /** Opens a web page beside the app. */
  openOutside(platform: Platform, address: string): void;
}

export const buildKindHooks: BuildKindHooks = {
  showsScreen: () => true,
  onScreenReady() {},
  opensWithoutConnection: async () => true,
  openOutside: ({ device }, address) => device.openOutside(address),
};
