import type { Screen } from "../account/base-screen.ts";
import { saveMenuLeft } from "../progress/last-menu.ts";
import type { Learner } from "../progress/learner.ts";
import { itemLeftOff, leftOff, withLeftOff } from "../progress/resume-positions.ts";
import { changeKept, readKept } from "../progress/stored-list.ts";
import type { Player } from "./player.ts";
import { lastItemOf } from "./step-navigation.ts";

/** Where the learner stands in the lesson, for the next visit and for other devices. */
export class ResumePosition {
  private readonly lesson;
  private readonly lastItem: number;
  private readonly learner: Learner;

  constructor(
    private readonly screen: Screen,
    player: Player,
  ) {
    this.learner = screen.learner;
    this.lesson = { module: player.module, lesson: player.lessonNumber };
    this.lastItem = player.lastItem ?? lastItemOf(player.steps);
  }

  /** The item to go on at; null when the lesson starts from its beginning. */
  get itemLeftOff(): number | null {
    return itemLeftOff(readKept(this.learner, leftOff), this.lesson);
  }

  saveLeftOff(item: number): void {
    this.screen.noteUse();
    changeKept(this.learner, leftOff, (lessons) =>
      withLeftOff(lessons, { ...this.lesson, item }, this.lastItem),
    );
    this.screen.sendPosition();
  }

  /** Whether a lesson left at this item starts from its beginning. */
  isAtEnd(item: number): boolean {
    return item >= this.lastItem;
  }

  /** Also when its last items were passed over: a finished lesson has nothing to continue. */
  recordEnd(): void {
    this.saveLeftOff(this.lastItem);
  }

  /** A lesson or an exercise begins: the page is the one to come back to, and today a day of use. */
  recordStart(): void {
    const { module, lesson } = this.lesson;
    if (lesson > 0) this.screen.platform.device.cacheMediaOf(`/${module}/${lesson}/`);
    this.screen.keepPage();
    saveMenuLeft(this.screen.platform, this.learner);
    this.screen.noteUse();
  }
}
