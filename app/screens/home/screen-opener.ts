import type { Lesson } from "../../../course/lessons.ts";
import { ScreenNavigation } from "../../account/login/screen-navigation.ts";
import { logOutAllWindows } from "../../account/remembered-login.ts";
import { endSession } from "../../account/session.ts";
import type { Platform } from "../../platform/platform.ts";
import { setLastMenu } from "../../progress/last-menu.ts";
import type { Learner } from "../../progress/learner.ts";
import type { PageParameters, Place } from "../../screen-addresses.ts";
import type { DownloadAndInstallButtons } from "../../web-app/download-and-install-buttons.tsx";

const leaveAfterMs = 100;

export class ScreenOpener extends ScreenNavigation {
  /** `saveScroll` is called before another screen opens, so that the home screen can restore its scroll position. */
  constructor(
    platform: Platform,
    learner: Learner,
    private readonly saveScroll: () => void,
    private readonly webApp: DownloadAndInstallButtons | null,
  ) {
    super(platform, learner);
  }

  override leaveFor(place: Place, parameters?: PageParameters): void {
    this.saveScroll();
    super.leaveFor(place, parameters);
  }

  /**
   * Cancels the change to another screen. Called when the learner taps a menu of the home screen while the other
   * screen is still loading.
   */
  cancelLeaving(): void {
    this.isLeaving.value = false;
    this.platform.scope.cancel("leave");
  }

  openLesson({ module, number }: Pick<Lesson, "module" | "number">): void {
    const open = () => this.leaveFor({ module, lesson: number });
    if (this.webApp) this.webApp.openLesson(open);
    else open();
  }

  openPronunciation(): void {
    const { session, random } = this.platform;
    setLastMenu(this.platform, "home");
    session.set("pronunTheme", String(1 + Math.floor(random() * 4)));
    this.leaveFor({ screen: "pronun" });
  }

  logOut = (): void => {
    logOutAllWindows(this.platform);
    this.leaveSession("init");
  };

  returnToLogin = (): void => {
    endSession(this.platform);
    this.leaveSession("index");
  };

  private leaveSession(screen: "init" | "index"): void {
    const { scope, credentials, navigation, sound } = this.platform;
    sound.music.stop();
    this.isLeaving.value = true;
    scope.after("leave", leaveAfterMs, async () => {
      await credentials.settled();
      navigation.open({ screen });
    });
  }
}
