/*
 * Starts the home screen: it creates the platform, finds or logs in the learner, builds the state
 * and renders the view into the page's body. Nothing is rendered here on a device that isn't
 * supported. A failure at any awaited step ends in a screen that offers to try again.
 */
import { render } from "preact";
import { buildSpecificFunctions } from "../../account/build-specific-functions.ts";
import { continueSession } from "../../account/logged-in-learner.ts";
import { buildFeatures } from "../../config.ts";
import { createBrowserPlatform, type Platform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { ignoreSecondClick } from "../../ui/double-click-guard.ts";
import { connectionAdvice } from "../../ui/load-error.tsx";
import { restoreLostFocus } from "../../ui/lost-focus-guard.ts";
import { UnavailableScreen } from "../../ui/unavailable-screen.tsx";
import { goHomeOnBackspace, handleAppEvents } from "./app-event-handlers.ts";
import { HomeState } from "./home-state.ts";
import { HomeView } from "./home-view.tsx";

const platform = createBrowserPlatform();
if (buildSpecificFunctions.checkDeviceIsSupported()) {
  ignoreSecondClick();
  // `start` is async, so this also catches failed imports and errors thrown while the state is
  // built. The error screen goes into the same body and takes the place of whatever was rendered
  // there.
  start().catch((error) => {
    console.error("Error loading the script.", error);
    render(
      <UnavailableScreen title="The home screen can't be loaded" canRetry>
        {connectionAdvice}
      </UnavailableScreen>,
      document.body,
    );
  });
}

async function start(): Promise<void> {
  // Deletes a setting that the app no longer has.
  platform.store.remove("layoutSTORE");
  // Created first, because it listens for the browser's offer to install the app, which comes soon after the
  // page has loaded.
  const webApp = buildFeatures.canDownloadLessons
    ? new (await import("../../web-app/download-and-install-buttons.tsx")).DownloadAndInstallButtons(platform)
    : null;
  // Waits here for as long as a login takes. The state can't exist without a learner.
  const home = new HomeState(platform, await loadLearner(platform), webApp);
  // Comes before the first render, so that the view doesn't have to change right after it appears.
  home.restoreView();
  handleAppEvents(home);
  document.addEventListener("keyup", (event) => goHomeOnBackspace(home, event));
  restoreLostFocus();
  render(<HomeView home={home} />, document.body);
  // Preact's first render is synchronous, so the elements are in the page by now.
  buildSpecificFunctions.onScreenReady(platform);
}

async function loadLearner(platform: Platform) {
  // Has to finish before the session is continued in the next step.
  await platform.credentials.load();
  const learner = continueSession(platform);
  // The usual way for a returning learner, which spares the download of the login code.
  if (learner) return learner;
  const { logInIfNeeded } = await import("../../account/login/login-if-needed.tsx");
  const newlyLoggedIn = await logInIfNeeded(platform, "home");
  // Set only after the login step, not when a session is continued.
  platform.session.set("wasInit", "true");
  return newlyLoggedIn;
}
