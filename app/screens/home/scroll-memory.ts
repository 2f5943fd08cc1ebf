import { language } from "../../../course/config.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { scrollFractions, withMenuScrolled } from "../../progress/resume-positions.ts";
import { changeStored, readStored } from "../../progress/stored-list.ts";
import type { LessonMenu } from "./lesson-menus.ts";

type Scroller = Pick<HTMLElement, "scrollTop" | "scrollHeight" | "clientHeight">;

const tilesKey = "menuTavloPos2";
const menuKey = "scrollTemp";
const nextKey = "nextTemp";

/** Restored positions are a little higher up, because menus are slightly taller on some devices. */
const fractionOfHeight = 0.94;

/** Positions are restored exactly within a session, and roughly on another day or device. */
export class ScrollMemory {
  scroller: Scroller | null = null;

  constructor(
    private readonly platform: Pick<Platform, "store" | "session">,
    private readonly learner: Learner,
  ) {}

  saveTiles(): void {
    if (this.scroller) this.platform.store.set(tilesKey, String(Math.round(this.scroller.scrollTop)));
  }

  /** A new visit starts at the top of the tiles, where the next lesson is. */
  forgetTiles(): void {
    this.platform.store.remove(tilesKey);
  }

  saveMenu({ number }: LessonMenu, next = ""): void {
    if (!this.scroller) return;
    const { scrollTop, scrollHeight, clientHeight } = this.scroller;
    const range = scrollHeight - clientHeight;
    this.platform.session.set(this.learner.storeKeyPrefix + menuKey, String(Math.round(scrollTop)));
    this.platform.session.set(this.learner.storeKeyPrefix + nextKey, next);
    changeStored(this.learner, scrollFractions, (fractions) =>
      withMenuScrolled(fractions, number, range > 0 ? scrollTop / range : 0),
    );
  }

  /** The menu then opens roughly where the learner left it. */
  forgetMenu(): void {
    this.platform.session.remove(this.learner.storeKeyPrefix + menuKey);
    this.platform.session.remove(this.learner.storeKeyPrefix + nextKey);
  }

  /** If the next lesson is the same as at the last visit, the menu restores its scroll position instead. */
  shouldScrollTo(next: string): boolean {
    return this.platform.session.get(this.learner.storeKeyPrefix + nextKey) !== next;
  }

  get tilesTop(): number {
    return Number(this.platform.store.get(tilesKey)) || 0;
  }

  /** `scrollHeight` is a function, because reading the height forces a layout. */
  menuTop({ number }: LessonMenu, scrollHeight: () => number): number {
    const exact = this.platform.session.get(this.learner.storeKeyPrefix + menuKey);
    if (exact !== null) return Number.parseInt(exact, 10) || 0;
    const fraction = readStored(this.learner, scrollFractions)[number - 1]!;
    return fraction && fraction * scrollHeight() * fractionOfHeight;
  }

  wasLeftAtTop(menu: LessonMenu): boolean {
    return this.menuTop(menu, () => 1) === 0;
  }

  toTop(): void {
    if (this.scroller) this.scroller.scrollTop = 0;
  }

  /** Rows are counted through all menus. */
  saveRow(row: number, left: number): void {
    this.platform.store.set(`${language.langShort}eS_${row}`, String(Math.round(left)));
  }

  rowScrollLeft(row: number): number {
    return Number(this.platform.store.get(`${language.langShort}eS_${row}`)) || 0;
  }
}
