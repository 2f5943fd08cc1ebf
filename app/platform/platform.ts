import { config } from "../config.ts";
import { type AppEvents, browserAppEvents } from "./app-events.ts";
import { createBrowserDeviceServices, type DeviceServices, keepPhoneUpright } from "./device-services.ts";
import { retryFailedPictures } from "./file-loader.ts";
import { reloadOnMissingScript } from "./missing-script-reload.ts";
import { createBrowserNavigation, type Navigation } from "./navigation/navigation.ts";
import { registerServiceWorker } from "./offline/service-worker-client.ts";
import { phoneAppBridge } from "./phone-app-bridge.ts";
import { browserRequests, type Requests } from "./requests.ts";
import { restoreAppVolume } from "./sound/app-volume.ts";
import type { Microphone } from "./sound/microphone.ts";
import { createBrowserSoundChannels, type SoundChannels } from "./sound/sound.ts";
import { checkHttpsAndStorage } from "./startup-error.ts";
import { browserCookies, type Cookies } from "./storage/cookies.ts";
import type { CredentialStore } from "./storage/credential-store.ts";
import { createEncryptedCredentialStore } from "./storage/encrypted-credential-store.ts";
import { shareSession } from "./storage/session-sharing.ts";
import { createBrowserStore, type TextStore } from "./storage/text-store.ts";
import { browserClock, TimerScope } from "./timers.ts";

export interface Platform {
  device: DeviceServices;
  /** Texts that stay on the device. */
  store: TextStore;
  /** Texts that last until the app restarts or the learner logs out. */
  session: TextStore;
  credentials: CredentialStore;
  cookies: Cookies;
  requests: Requests;
  sound: SoundChannels;
  /** Screens that record set this to `createBrowserMicrophone()`. On all others it reports "noMicrophone". */
  microphone: Microphone;
  appEvents: AppEvents;
  navigation: Navigation;
  scope: TimerScope;
  random(): number;
}

export function createBrowserPlatform(): Platform {
  checkHttpsAndStorage();
  registerServiceWorker();
  retryFailedPictures();
  reloadOnMissingScript();
  shareSession();
  const session = createBrowserStore(() => sessionStorage);
  const store = createBrowserStore(() => localStorage);
  if (config.deviceKind === "computer") restoreAppVolume(store);
  phoneAppBridge.takeWholeScreen?.();
  if (parent === window) keepPhoneUpright();
  return {
    device: createBrowserDeviceServices(),
    store,
    session,
    credentials: createEncryptedCredentialStore(session, store),
    cookies: browserCookies,
    requests: browserRequests,
    sound: createBrowserSoundChannels(),
    microphone: { record: async () => "noMicrophone" },
    appEvents: browserAppEvents,
    navigation: createBrowserNavigation(session),
    scope: new TimerScope(browserClock),
    random: Math.random,
  };
}
