import { render } from "preact";
import { courseLanguage } from "../../course/course-language.ts";
import { isAnyLessonAvailable } from "../../course/map/available-lessons.ts";
import { learnerWhilePasswordLoads } from "../account/login/learner-while-password-loads.ts";
import { returnToLogin } from "../account/login/return-to-login.tsx";
import { ScreenNavigation } from "../account/login/screen-navigation.ts";
import { enforceSessionTimeout } from "../account/session-timeout.ts";
import { addBackButtonHandler, type BackButtonHandler } from "../platform/navigation/back-button.ts";
import { createBrowserPlatform } from "../platform/platform.ts";
import { type MenuOrHome, setLastMenu } from "../progress/last-menu.ts";
import { ignoreSecondClick } from "../ui/double-click-guard.ts";
import { restoreLostFocus } from "../ui/lost-focus-guard.ts";
import { UnavailableScreen } from "../ui/unavailable-screen.tsx";

/**
 * What flash cards, language practice, pronunciation, audio course and progress get when they start: the
 * learner, the platform, and the ways to other screens.
 */
export class SecondaryScreenContext extends ScreenNavigation {
  openHome = (): void => this.openMenu("home");
  openPath = (): void => this.openMenu("guidedSection");

  private openMenu(menu: MenuOrHome): void {
    this.clearSavedPage();
    setLastMenu(this.platform, menu);
    this.leaveFor({ screen: "home" });
  }
}

interface SecondaryScreenOptions {
  /** By default, a screen returns to the login after an hour in the background. */
  staysOpenInBackground?: boolean;
  /** Whether the time at which this screen was hidden is stored for each learner, and not once for the device. */
  storesHiddenSincePerLearner?: boolean;
  /** Shows "Coming soon" while the course has no lessons. */
  needsLessons?: boolean;
}

/** Starts a screen for the logged-in learner, or returns to the login if there is none. `show` renders it. */
export function startSecondaryScreen(
  show: (context: SecondaryScreenContext) => BackButtonHandler,
  { staysOpenInBackground, storesHiddenSincePerLearner, needsLessons }: SecondaryScreenOptions = {},
): void {
  if (needsLessons && !isAnyLessonAvailable()) {
    render(
      <UnavailableScreen title="Coming soon">{`The ${courseLanguage} course is still being written.`}</UnavailableScreen>,
      document.body,
    );
    return;
  }
  const platform = createBrowserPlatform();
  const learner = learnerWhilePasswordLoads(platform, () => returnToLogin(platform));
  if (!learner) {
    returnToLogin(platform);
    return;
  }
  const { appEvents } = platform;
  if (!staysOpenInBackground)
    enforceSessionTimeout(platform, {
      returnToLogin: () => returnToLogin(platform),
      keyPrefix: storesHiddenSincePerLearner ? learner.storeKeyPrefix : undefined,
    });
  appEvents.on("menubutton", () => appEvents.leaveApp());
  ignoreSecondClick();
  restoreLostFocus();
  addBackButtonHandler(platform, show(new SecondaryScreenContext(platform, learner)));
}
