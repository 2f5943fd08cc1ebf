import type { Platform } from "../platform/platform.ts";
import type { Parameters, Place } from "../screen-addresses.ts";

/** Functions that some kinds of builds replace before a screen starts, to change what happens around it. */
interface BuildKindHooks {
  /** False if this device is shown something else instead of the login and home screens. */
  showsScreen(): boolean;
  /** Called when the login or home screen is ready. May show something over it. */
  onScreenReady(platform: Platform): void;
  /** Whether a screen can open in an offline session. If it can't, this function has told the learner why. */
  opensWithoutConnection(platform: Platform, place: Place, parameters?: Parameters): Promise<boolean>;
  openOutside(platform: Platform, address: string): void;
}

export const buildKindHooks: BuildKindHooks = {
  showsScreen: () => true,
  onScreenReady() {},
  opensWithoutConnection: async () => true,
  openOutside: ({ device }, address) => device.openOutside(address),
};
