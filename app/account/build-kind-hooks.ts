import type { Platform } from "../platform/platform.ts";
import type { Parameters, Place } from "../screen-addresses.ts";

/** Functions that some kinds of builds replace before a screen starts, to change what happens around it. */
interface BuildKindHooks {
  /** Whether the login or home screen may open. False if this kind of build shows another page on this device. */
  showsScreen(): boolean;
  /** Called when the login or home screen is ready. May show a notice over that screen. */
  onScreenReady(platform: Platform): void;
  /** Whether a screen can open while the session is offline. If not, the function tells the learner why. */
  opensWithoutConnection(platform: Platform, place: Place, parameters?: Parameters): Promise<boolean>;
  openOutside(platform: Platform, address: string): void;
}

export const buildKindHooks: BuildKindHooks = {
  showsScreen: () => true,
  onScreenReady() {},
  opensWithoutConnection: async () => true,
  openOutside: ({ device }, address) => device.openOutside(address),
};
