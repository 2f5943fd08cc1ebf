import { ScreenNavigation } from "../account/login/screen-navigation.ts";
import type { Platform } from "../platform/platform.ts";
import { lastMenu, type MenuOrHome, menuOfSavedPage, setLastMenu } from "../progress/last-menu.ts";
import type { Learner } from "../progress/learner.ts";
import { adjacentLesson, type Direction, markLessonSkipped, markLessonTaken } from "./adjacent-lesson.ts";
import type { LessonDefinition } from "./lesson-definition.ts";

export class LessonPageNavigation extends ScreenNavigation {
  constructor(
    platform: Platform,
    learner: Learner,
    private readonly lesson: LessonDefinition,
  ) {
    super(platform, learner);
  }

  nextLesson = (): void => this.openAdjacentLesson("next");

  previousLesson = (): void => {
    if (this.lesson.ofFlashCards) this.leaveFor({ screen: "flash" });
    else this.openAdjacentLesson("previous");
  };

  markTaken(): void {
    if (this.here.lesson === 0) return;
    markLessonTaken(this, this.here);
    // Learners often go on without a connection, for example on a train.
    const { module, lesson } = adjacentLesson(this, this.here, "next");
    this.platform.device.downloadLesson(`${module}${lesson}`);
  }

  private get here() {
    return { module: this.lesson.module, lesson: this.lesson.lessonNumber };
  }

  private openAdjacentLesson(direction: Direction): void {
    if (direction === "next") markLessonSkipped(this, this.here);
    this.leaveFor(adjacentLesson(this, this.here, direction));
  }

  openLastMenu = (): void => {
    if (this.lesson.ofFlashCards) this.leaveFor({ screen: "flash" });
    else this.goHome(lastMenu(this.platform));
  };

  /**
   * If the learner has opened no menu since the login, chooses where the back arrow leads: to the menu from which
   * they had opened this page before, or to the home screen.
   */
  restoreLastMenu(): void {
    if (lastMenu(this.platform)) return;
    const menu = this.isSavedPage ? menuOfSavedPage(this.learner) : null;
    setLastMenu(this.platform, menu ?? "home");
  }

  openHome = (): void => this.goHome("home");

  private goHome(menu: MenuOrHome | null): void {
    this.cancelSend();
    this.clearSavedPage();
    if (menu) setLastMenu(this.platform, menu);
    this.leaveFor({ screen: "home" });
  }

  /**
   * Opens this page again, at its start cover. Leaves out the parameter `refer`, which would start the lesson or its
   * exercises at once.
   */
  reopenAtCover(): void {
    const { place, parameters } = this.platform.navigation;
    const { refer: _, ...others } = parameters;
    this.leaveFor(place, others);
  }
}
