import { signal } from "@preact/signals";
import { courseWideFiles, storyFile } from "../../../../course/data-file-paths.ts";
import type { StoryContent, StoryEntry, StoryLevel } from "../../../../course/records.ts";
import { extraScores } from "../../../progress/language-practice-scores.ts";
import { readKept } from "../../../progress/stored-list.ts";
import type { SideScreen } from "../../side-screen.tsx";
import { ReadingClock } from "./reading-clock.ts";
import { StoryReader } from "./story-reader.ts";

export interface StoryRow extends StoryEntry {
  /** The step at which it was left; 0 when it was never read. */
  step: number;
  percent: number;
  isRead: boolean;
}

/** The reading practice: first a level, then its stories, then one of them. */
export class Reading {
  readonly level = signal<StoryLevel | null>(null);
  readonly stories = signal<readonly StoryEntry[]>([]);
  readonly open = signal<StoryReader | null>(null);
  /** Tries again to show what could not be loaded. */
  readonly retry = signal<(() => void) | null>(null);
  readonly clock;
  /** Its number. */
  lastOpened = 0;
  /** On a slow line another one may be chosen meanwhile. */
  private chosen: StoryEntry | null = null;

  constructor(private readonly side: SideScreen) {
    this.clock = new ReadingClock(side);
  }

  chooseLevel = async (level: StoryLevel): Promise<void> => {
    this.level.value = level;
    if (this.stories.value.length) return;
    const stories = await this.side.platform.requests.read<StoryEntry[]>(courseWideFiles.stories);
    // On a slow line another level may be chosen meanwhile, which reads them anew.
    if (this.level.value !== level) return;
    this.stories.value = stories ?? [];
    this.retry.value = stories ? null : () => void this.chooseLevel(level);
  };

  /** The stories of the chosen level, with what the learner has read. */
  rows(): StoryRow[] {
    const { storySteps } = readKept(this.side.learner, extraScores);
    return this.stories.value
      .filter(({ level }) => level === this.level.value)
      .map((entry) => {
        const step = Math.min(storySteps[entry.number - 1] ?? 0, entry.steps);
        const percent = Math.round((step / entry.steps) * 100);
        return { ...entry, step, percent, isRead: step === entry.steps };
      });
  }

  openStory = async (entry: StoryEntry): Promise<void> => {
    this.chosen = entry;
    const steps = await this.side.platform.requests.read<StoryContent>(storyFile(entry.number));
    if (this.chosen !== entry) return;
    this.retry.value = steps ? null : () => void this.openStory(entry);
    if (!steps) return;
    this.level.value = entry.level;
    this.lastOpened = entry.number;
    this.open.value = new StoryReader(entry, steps, this.side, this.clock);
  };

  /** The one after the open story. */
  nextStory(): StoryEntry | undefined {
    const stories = this.stories.value;
    const place = stories.findIndex(({ number }) => number === this.open.value?.entry.number);
    return stories[place + 1];
  }

  /** Below a story, or one that could not be loaded, lies the list, and below that the levels. */
  get stepsInside(): number {
    const { level, open, retry, stories } = this;
    if (!level.value) return 0;
    return open.value || (retry.value && stories.value.length) ? 2 : 1;
  }

  /** False when there is nothing to leave. */
  goBack(): boolean {
    const { level, open, retry, stepsInside } = this;
    if (stepsInside === 0) return false;
    if (stepsInside === 1) level.value = null;
    open.value = null;
    retry.value = null;
    this.chosen = null;
    this.clock.stop();
    return true;
  }

  leave(): void {
    while (this.goBack());
  }
}
