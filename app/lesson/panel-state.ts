import { signal } from "@preact/signals";
import type { Scope } from "../platform/timers.ts";
import type { LookedUp } from "../ui/dictionary-frame.tsx";
import type { Presentation } from "./presentation.ts";
import type { Settings } from "./settings.ts";

/** Panels over the page: one at a time. */
type PanelName = "none" | "pause" | "menu" | "options" | "dictionary";

const menuRestMs = 200;

/** What lies over the lesson, which waits until that is gone. */
export class OverLesson {
  readonly panel = signal<PanelName>("none");
  /** What the dictionary translates as it opens. */
  readonly lookedUp = signal<LookedUp | null>(null);
  readonly choosingStars = signal(false);
  /** How many things lie over the lesson that are no panels of its own. */
  private covers = 0;
  private goesOnUncovered = false;

  constructor(
    private readonly presentation: Presentation,
    private readonly settings: Settings,
    private readonly scope: Scope,
  ) {}

  /** Something else lies over the lesson until the answer is called. A pause of the learner's own outlasts it. */
  cover = (): (() => void) => {
    if (this.covers === 0) {
      this.goesOnUncovered = !this.presentation.paused.value;
      this.pause();
    }
    this.covers += 1;
    return () => {
      this.covers -= 1;
      if (this.goesOnUncovered && this.panel.peek() === "none") this.resume();
    };
  };

  pause(): void {
    this.presentation.pause();
  }

  /** Under a cover this waits until that is gone. */
  resume(): void {
    if (this.isCovered) this.goesOnUncovered = true;
    else this.presentation.resume();
  }

  get isCovered(): boolean {
    return this.covers > 0;
  }

  toggleOptions = (): void => this.toggle("options");
  toggleMenu = (): void => {
    if (this.scope.pending("menu rests")) return;
    this.scope.after("menu rests", menuRestMs, () => {});
    this.toggle("menu");
  };

  /** The dictionary closed by its own button leaves the presentation paused: the learner may look again. */
  toggleDictionary = (): void => this.openDictionary(null);

  /** Looks up a word of the course language, the other an English one. */
  forSearch = (word: string): void => this.openDictionary({ word, translate: "forTrans" });
  engSearch = (word: string): void => this.openDictionary({ word, translate: "engTrans" });

  private openDictionary(lookedUp: LookedUp | null): void {
    if (lookedUp?.word === "") return;
    this.lookedUp.value = lookedUp;
    if (this.panel.value === "dictionary") this.panel.value = "none";
    else this.toggle("dictionary");
  }

  toggle(panel: PanelName): void {
    if (this.panel.value === panel) {
      this.close();
    } else {
      if (this.panel.value === "pause") this.settings.playMusic();
      this.choosingStars.value = false;
      this.panel.value = panel;
      this.pause();
    }
  }

  /** Closes what is open; the presentation goes on. */
  close = (): void => {
    if (this.panel.value === "pause") this.settings.playMusic();
    this.clear();
    this.resume();
  };

  /** Closes what is open, because something else begins. */
  clear(): void {
    this.panel.value = "none";
    this.choosingStars.value = false;
  }
}
