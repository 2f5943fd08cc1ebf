import { language } from "../../../course/config.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { scrollFractions, withScrollFraction } from "../../progress/resume-positions.ts";
import { changeKept, readKept } from "../../progress/stored-list.ts";
import type { LessonMenu } from "./lesson-menus.ts";

/** The element that scrolls the view on show. */
type Scroller = Pick<HTMLElement, "scrollTop" | "scrollHeight" | "clientHeight">;

const tilesKey = "menuTavloPos2";
const menuKey = "scrollTemp";
const nextKey = "nextTemp";

/** The page grows a little between devices: slightly less than the fraction finds the place again. */
const fractionOfHeight = 0.94;

/**
 * Brings learners back to the spot they left: to the pixel within a session, about there on another day or
 * device.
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

  /** A new visit begins at the top, where the next lesson stands. */
  forgetTiles(): void {
    this.platform.store.remove(tilesKey);
  }

  /** `next`: the lesson that comes next on the menu's path. */
  saveMenu({ number }: LessonMenu, next = ""): void {
    if (!this.scroller) return;
    const { scrollTop, scrollHeight, clientHeight } = this.scroller;
    const range = scrollHeight - clientHeight;
    this.platform.session.set(this.learner.storeInfo + menuKey, String(Math.round(scrollTop)));
    this.platform.session.set(this.learner.storeInfo + nextKey, next);
    changeKept(this.learner, scrollFractions, (fractions) =>
      withScrollFraction(fractions, number, range > 0 ? scrollTop / range : 0),
    );
  }

  /** Forgets the exact place: a menu that is opened by hand begins about where it was left. */
  forgetMenu(): void {
    this.platform.session.remove(this.learner.storeInfo + menuKey);
    this.platform.session.remove(this.learner.storeInfo + nextKey);
  }

  /** A path opens at the lesson that comes next, unless the learner only looked at something meanwhile. */
  shouldScrollTo(next: string): boolean {
    return this.platform.session.get(this.learner.storeInfo + nextKey) !== next;
  }

  get tilesTop(): number {
    return Number(this.platform.store.get(tilesKey)) || 0;
  }

  /** Where a menu begins. Its height is only asked for when it matters: the whole menu is laid out for it. */
  menuTop({ number }: LessonMenu, scrollHeight: () => number): number {
    const exact = this.platform.session.get(this.learner.storeInfo + menuKey);
    if (exact !== null) return Number.parseInt(exact, 10) || 0;
    const fraction = readKept(this.learner, scrollFractions)[number - 1]!;
    return fraction && fraction * scrollHeight() * fractionOfHeight;
  }

  wasLeftAtTop(menu: LessonMenu): boolean {
    return this.menuTop(menu, () => 1) === 0;
  }

  toTop(): void {
    if (this.scroller) this.scroller.scrollTop = 0;
  }

  // Rows of lessons scroll sideways on narrow screens. They are counted through all menus.

  saveRow(row: number, left: number): void {
    this.platform.store.set(`${language.langShort}eS_${row}`, String(Math.round(left)));
  }

  rowScrollLeft(row: number): number {
    return Number(this.platform.store.get(`${language.langShort}eS_${row}`)) || 0;
  }
}
