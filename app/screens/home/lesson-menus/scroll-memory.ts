import { courseLanguageBasics } from "../../../../course/course-language.ts";
import type { Platform } from "../../../platform/platform.ts";
import type { Learner } from "../../../progress/learner.ts";
import { menuScrollFractions, withMenuScrolled } from "../../../progress/resume-state.ts";
import { changeStored, readStored } from "../../../progress/stored-list.ts";
import type { LessonMenu } from "./lesson-menus.ts";

type Scroller = Pick<HTMLElement, "scrollTop" | "scrollHeight" | "clientHeight">;

const tilesKey = "menuTavloPos2";
const menuKey = "scrollTemp";
const nextKey = "nextTemp";

/** Menus open a little above the stored position, because their height differs between devices. */
const fractionOfHeight = 0.94;

/**
 * Stores scroll positions: those of tiles and rows on the device, those of menus in the account, as fractions of the
 * menu's height.
 */
export class ScrollMemory {
  scroller: Scroller | null = null;

  constructor(
    private readonly platform: Pick<Platform, "store" | "session">,
    private readonly learner: Learner,
  ) {}

  saveTiles(): void {
    if (this.scroller) this.platform.store.set(tilesKey, String(Math.round(this.scroller.scrollTop)));
  }

  /**
   * Deletes the scroll position of the tiles. They then open at their top, where the learner finds the next lesson.
   * Called at the first visit after a login.
   */
  forgetTiles(): void {
    this.platform.store.remove(tilesKey);
  }

  saveMenu({ number }: LessonMenu, next = ""): void {
    if (!this.scroller) return;
    const { scrollTop, scrollHeight, clientHeight } = this.scroller;
    const range = scrollHeight - clientHeight;
    this.platform.session.set(this.learner.storeKeyPrefix + menuKey, String(Math.round(scrollTop)));
    this.platform.session.set(this.learner.storeKeyPrefix + nextKey, next);
    changeStored(this.learner, menuScrollFractions, (fractions) =>
      withMenuScrolled(fractions, number, range > 0 ? scrollTop / range : 0),
    );
  }

  /**
   * Deletes the exact scroll position of the last menu. Learning paths then open at the next lesson, and other menus
   * roughly where the learner left them.
   */
  forgetMenu(): void {
    this.platform.session.remove(this.learner.storeKeyPrefix + menuKey);
    this.platform.session.remove(this.learner.storeKeyPrefix + nextKey);
  }

  /**
   * Whether the menu opens at the next lesson of the path: only if this lesson has changed since the learner
   * left the menu.
   */
  opensAtNextLesson(next: string): boolean {
    return this.platform.session.get(this.learner.storeKeyPrefix + nextKey) !== next;
  }

  get tilesTop(): number {
    return Number(this.platform.store.get(tilesKey)) || 0;
  }

  /** Calls `scrollHeight` only if it is needed, because reading the height forces a layout. */
  menuTop({ number }: LessonMenu, scrollHeight: () => number): number {
    const exact = this.platform.session.get(this.learner.storeKeyPrefix + menuKey);
    if (exact !== null) return Number.parseInt(exact, 10) || 0;
    const fraction = readStored(this.learner, menuScrollFractions)[number - 1]!;
    return fraction && fraction * scrollHeight() * fractionOfHeight;
  }

  wasLeftAtTop(menu: LessonMenu): boolean {
    return this.menuTop(menu, () => 1) === 0;
  }

  toTop(): void {
    if (this.scroller) this.scroller.scrollTop = 0;
  }

  saveRow(scrollKey: number, left: number): void {
    this.platform.store.set(`${courseLanguageBasics.langShort}eS_${scrollKey}`, String(Math.round(left)));
  }

  rowScrollLeft(scrollKey: number): number {
    return Number(this.platform.store.get(`${courseLanguageBasics.langShort}eS_${scrollKey}`)) || 0;
  }
}
