import type { Learner } from "../account/learner.ts";
import { storedAddressOf } from "../addresses.ts";
import type { Platform } from "../platform/platform.ts";
import { noteDayOfUse } from "../progress/goals.ts";
import { changeKept, readKept } from "../progress/list.ts";
import { itemLeftOff, leftOff, resumeRecord, withLeftOff } from "../progress/resume.ts";
import type { Player } from "./player.ts";
import { lastItemOf } from "./steps.ts";

const sendDelayMs = 3000;

/** Where the learner stands in the lesson, for the next visit and for other devices. */
export class Position {
  private readonly lesson;
  private readonly lastItem: number;

  constructor(
    private readonly platform: Platform,
    private readonly learner: Learner,
    player: Player,
  ) {
    this.lesson = { module: player.module, lesson: player.lessonNumber };
    this.lastItem = player.lastItem ?? lastItemOf(player.steps);
  }

  /** The item to go on at; null when the lesson starts from its beginning. */
  get itemLeftOff(): number | null {
    return itemLeftOff(readKept(this.learner, leftOff), this.lesson);
  }

  saveLeftOff(item: number): void {
    changeKept(this.learner, leftOff, (lessons) =>
      withLeftOff(lessons, { ...this.lesson, item }, this.lastItem),
    );
    this.sendSoon();
  }

  /** Also when its last items were passed over: a finished lesson has nothing to continue. */
  recordEnd(): void {
    this.saveLeftOff(this.lastItem);
  }

  /** A lesson or an exercise begins: the page is the one to come back to, and today a day of use. */
  recordStart(): void {
    const { pages, session, scope } = this.platform;
    this.learner.kept.set("saved", storedAddressOf(pages.place, pages.parameters));
    this.learner.kept.set("savedMenu", session.get("menuType") ?? "home");
    noteDayOfUse(this.learner, scope.clock.now());
    this.sendSoon();
  }

  forgetPage(): void {
    this.learner.kept.remove("saved");
  }

  /** One send after the last of several changes. */
  sendSoon(): void {
    this.platform.scope.after("saveTime", sendDelayMs, () =>
      this.learner.updateDatabase("leftoff", resumeRecord(this.learner)),
    );
  }

  cancelSend(): void {
    this.platform.scope.cancel("saveTime");
  }
}
