import { Screen } from "../account/base-screen.ts";
import type { Platform } from "../platform/platform.ts";
import { leaveMenu, type MenuLeft, menuLeft, menuOfSavedPage } from "../progress/last-menu.ts";
import type { Learner } from "../progress/learner.ts";
import { type Direction, lessonToOpen, saveLessonTaken } from "./next-lesson.ts";
import type { Player } from "./player.ts";

/** The ways from a lesson page to other screens. */
export class LessonNavigation extends Screen {
  constructor(
    platform: Platform,
    learner: Learner,
    private readonly player: Player,
  ) {
    super(platform, learner);
  }

  nextLesson = (): void => this.openNeighbor("next");

  previousLesson = (): void => {
    if (this.player.ofFlashCards) this.leaveFor({ screen: "flash" });
    else this.openNeighbor("previous");
  };

  markTaken(): void {
    if (this.here.lesson > 0) saveLessonTaken(this, this.here);
  }

  private get here() {
    return { module: this.player.module, lesson: this.player.lessonNumber };
  }

  private openNeighbor(direction: Direction): void {
    this.leaveFor(lessonToOpen(this, this.here, direction));
  }

  /** To the lesson menu that the lesson was opened from. */
  mainMenu = (): void => {
    if (this.player.ofFlashCards) this.leaveFor({ screen: "flash" });
    else this.goHome(menuLeft(this.platform));
  };

  /** A login may come straight back to the page, which was kept with the menu that led to it. */
  restoreMenu(): void {
    if (menuLeft(this.platform)) return;
    const menu = this.isKeptPage ? menuOfSavedPage(this.learner) : null;
    leaveMenu(this.platform, menu ?? "home");
  }

  homeMenu = (): void => this.goHome("home");

  private goHome(menu: MenuLeft | null): void {
    this.cancelSend();
    this.forgetPage();
    if (menu) leaveMenu(this.platform, menu);
    this.leaveFor({ screen: "home" });
  }

  /** The page begins anew at its start cover, without what another screen handed over. */
  openAgain(): void {
    const { place, parameters } = this.platform.pages;
    const { refer: _, ...others } = parameters;
    this.leaveFor(place, others);
  }
}
