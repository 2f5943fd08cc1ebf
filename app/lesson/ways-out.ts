import type { Learner } from "../account/learner.ts";
import { Screen } from "../account/screen.ts";
import type { Platform } from "../platform/platform.ts";
import { changeKept } from "../progress/list.ts";
import { leaveMenu, type MenuLeft, menuLeft, menuOfSavedPage } from "../progress/menu-left.ts";
import { lessonsPassed } from "../progress/paths.ts";
import { type Direction, lessonBeside, pathFollowed } from "./next-lesson.ts";
import type { Player } from "./player.ts";

/** The ways from a lesson page to other screens. */
export class WaysOut extends Screen {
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

  /** The menu of the path shows that the lesson is finished, and marks the way on. */
  notePassed(): void {
    const { module, lessonNumber } = this.player;
    if (lessonNumber === 0 || pathFollowed(this.platform, this.learner).length === 0) return;
    const lesson = `${module}${lessonNumber}`;
    changeKept(this.learner, lessonsPassed(menuLeft(this.platform)!), (passed) =>
      passed.includes(lesson) ? passed : [...passed, lesson],
    );
  }

  private openNeighbor(direction: Direction): void {
    const here = { module: this.player.module, lesson: this.player.lessonNumber };
    this.leaveFor(lessonBeside(this, here, direction));
  }

  /** To the lesson menu that the lesson was opened from. */
  mainMenu = (): void => {
    if (this.player.ofFlashCards) this.leaveFor({ screen: "flash" });
    else this.goHome(this.menuOfLesson);
  };

  /** The session names the menu, or, where a login came straight back to the page, what was kept with it. */
  private get menuOfLesson(): MenuLeft | null {
    const menu = menuLeft(this.platform);
    return menu === "home" && this.isKeptPage ? menuOfSavedPage(this.learner) : menu;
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
