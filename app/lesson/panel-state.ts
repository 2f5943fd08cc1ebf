import { signal } from "@preact/signals";
import type { Scope } from "../platform/timers.ts";
import type { DictionaryQuery } from "../ui/dictionary-frame.tsx";
import type { Presentation } from "./presentation.ts";
import type { Settings } from "./settings.ts";

/** Panels over the page: one at a time. */
type PanelName = "none" | "pause" | "menu" | "options" | "dictionary";

const menuDebounceMs = 200;

/** What lies over the lesson, which waits until that is gone. */
export class PanelState {
  readonly openPanel = signal<PanelName>("none");
  /** What the dictionary translates as it opens. */
  readonly dictionaryQuery = signal<DictionaryQuery | null>(null);
  readonly choosingStars = signal(false);
  /** How many things lie over the lesson that are no panels of its own. */
  private overlays = 0;
  private resumesAfterOverlays = false;

  constructor(
    private readonly presentation: Presentation,
    private readonly settings: Settings,
    private readonly scope: Scope,
  ) {}

  /** Something else lies over the lesson until the answer is called. A pause of the learner's own outlasts it. */
  addOverlay = (): (() => void) => {
    if (this.overlays === 0) {
      this.resumesAfterOverlays = !this.presentation.paused.value;
      this.pause();
    }
    this.overlays += 1;
    return () => {
      this.overlays -= 1;
      if (this.resumesAfterOverlays && this.openPanel.peek() === "none") this.resume();
    };
  };

  pause(): void {
    this.presentation.pause();
  }

  /** Under a cover this waits until that is gone. */
  resume(): void {
    if (this.hasOverlay) this.resumesAfterOverlays = true;
    else this.presentation.resume();
  }

  get hasOverlay(): boolean {
    return this.overlays > 0;
  }

  toggleOptions = (): void => this.toggle("options");
  toggleMenu = (): void => {
    if (this.scope.pending("menu debounce")) return;
    this.scope.after("menu debounce", menuDebounceMs, () => {});
    this.toggle("menu");
  };

  /** The dictionary closed by its own button leaves the presentation paused: the learner may look again. */
  toggleDictionary = (): void => this.openDictionary(null);

  /** Looks up a word of the course language, the other an English one. */
  forSearch = (word: string): void => this.openDictionary({ word, translate: "forTrans" });
  engSearch = (word: string): void => this.openDictionary({ word, translate: "engTrans" });

  private openDictionary(dictionaryQuery: DictionaryQuery | null): void {
    if (dictionaryQuery?.word === "") return;
    this.dictionaryQuery.value = dictionaryQuery;
    if (this.openPanel.value === "dictionary") this.openPanel.value = "none";
    else this.toggle("dictionary");
  }

  toggle(panel: PanelName): void {
    if (this.openPanel.value === panel) {
      this.close();
    } else {
      if (this.openPanel.value === "pause") this.settings.playMusic();
      this.choosingStars.value = false;
      this.openPanel.value = panel;
      this.pause();
    }
  }

  /** Closes what is open; the presentation goes on. */
  close = (): void => {
    if (this.openPanel.value === "pause") this.settings.playMusic();
    this.closeWithoutResuming();
    this.resume();
  };

  /** Closes what is open, because something else begins. */
  closeWithoutResuming(): void {
    this.openPanel.value = "none";
    this.choosingStars.value = false;
  }
}
