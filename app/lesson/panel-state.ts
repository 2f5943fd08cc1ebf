import { signal } from "@preact/signals";
import type { TimerScope } from "../platform/timers.ts";
import type { DictionaryQuery } from "../ui/dictionary-frame.tsx";
import type { LessonSettings } from "./lesson-settings.ts";
import type { StepPlayback } from "./slides/step-playback.ts";

type PanelName = "none" | "pause" | "menu" | "settings" | "dictionary";

const menuDebounceMs = 200;

/** The panels of a lesson page. The lesson is paused while a panel or an overlay is open. */
export class PanelState {
  readonly openPanel = signal<PanelName>("none");
  readonly dictionaryQuery = signal<DictionaryQuery | null>(null);
  readonly isKnowledgePanelOpen = signal(false);
  /** The number of open overlays, such as notices. The lesson page's own panels don't count. */
  private overlays = 0;
  private resumesAfterOverlays = false;

  constructor(
    private readonly playback: StepPlayback,
    private readonly settings: LessonSettings,
    private readonly scope: TimerScope,
  ) {}

  /** Pauses the lesson until the returned function is called. A lesson that the learner had paused stays paused. */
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

  resume(): void {
    if (this.hasOverlay) this.resumesAfterOverlays = true;
    else this.playback.resume();
  }

  get hasOverlay(): boolean {
    return this.overlays > 0;
  }

  toggleSettings = (): void => this.toggle("settings");
  toggleMenu = (): void => {
    if (this.scope.pending("menu debounce")) return;
    this.scope.after("menu debounce", menuDebounceMs, () => {});
    this.toggle("menu");
  };

  /** Opens or closes the dictionary. The lesson stays paused, because the learner may want to look up another word. */
  toggleDictionary = (): void => this.openDictionary(null);

  /**
   * Opens the dictionary with a word: `forSearch` with one of the course language, `engSearch` with an English one. If
   * the dictionary is already open, closes it.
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
      this.replaceOpenPanel(panel);
      this.pause();
    }
  }

  close = (): void => {
    this.replaceOpenPanel("none");
    this.resume();
  };

  /** Removes the pause sign when the learner goes on in another way, such as with the "Next" button. */
  endPause(): void {
    if (this.openPanel.peek() === "pause") this.replaceOpenPanel("none");
  }

  closeWithoutResuming(): void {
    this.openPanel.value = "none";
    this.isKnowledgePanelOpen.value = false;
  }

  private replaceOpenPanel(panel: PanelName): void {
    if (this.openPanel.value === "pause") this.settings.playMusic();
    this.closeWithoutResuming();
    this.openPanel.value = panel;
  }
}
