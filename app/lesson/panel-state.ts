import { signal } from "@preact/signals";
import type { Scope } from "../platform/timers.ts";
import type { DictionaryQuery } from "../ui/dictionary-frame.tsx";
import type { LessonSettings } from "./settings.ts";
import type { StepPlayback } from "./step-playback.ts";

type PanelName = "none" | "pause" | "menu" | "options" | "dictionary";

const menuDebounceMs = 200;

/** Which panel is open over the lesson. The lesson is paused while a panel or an overlay is open. */
export class PanelState {
  readonly openPanel = signal<PanelName>("none");
  /** The word that the dictionary translates when it opens. */
  readonly dictionaryQuery = signal<DictionaryQuery | null>(null);
  readonly isKnowledgePanelOpen = signal(false);
  /** How many overlays from outside the page are open, such as notices. The page's own panels don't count. */
  private overlays = 0;
  private resumesAfterOverlays = false;

  constructor(
    private readonly playback: StepPlayback,
    private readonly settings: LessonSettings,
    private readonly scope: Scope,
  ) {}

  /**
   * Pauses the lesson until the returned function is called. If the learner had already paused the lesson, it stays
   * paused after that.
   */
  addOverlay = (): (() => void) => {
    if (this.overlays === 0) {
      this.resumesAfterOverlays = !this.playback.paused.value;
      this.pause();
    }
    this.overlays += 1;
    return () => {
      this.overlays -= 1;
      if (this.resumesAfterOverlays && this.openPanel.peek() === "none") this.resume();
    };
  };

  pause(): void {
    this.playback.pause();
  }

  /** Resumes the lesson, or does so later if an overlay is still open. */
  resume(): void {
    if (this.hasOverlay) this.resumesAfterOverlays = true;
    else this.playback.resume();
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

  /**
   * Opens or closes the dictionary. Closing it here leaves the lesson paused, because the learner may want to look up
   * another word.
   */
  toggleDictionary = (): void => this.openDictionary(null);

  /**
   * Translates a word in the dictionary panel: `forSearch` a word of the course's language, `engSearch` an English one.
   */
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
      this.isKnowledgePanelOpen.value = false;
      this.openPanel.value = panel;
      this.pause();
    }
  }

  close = (): void => {
    if (this.openPanel.value === "pause") this.settings.playMusic();
    this.closeWithoutResuming();
    this.resume();
  };

  /** Closes the open panel without resuming the lesson, because something else is about to start. */
  closeWithoutResuming(): void {
    this.openPanel.value = "none";
    this.isKnowledgePanelOpen.value = false;
  }
}
