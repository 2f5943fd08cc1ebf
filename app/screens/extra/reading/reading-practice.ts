import { signal } from "@preact/signals";
import { courseWideFiles, storyFile } from "../../../../course/data-file-paths.ts";
import type { StoryContent, StoryEntry, StoryLevel } from "../../../../course/records.ts";
import { extraScores } from "../../../progress/language-practice-scores.ts";
import { readStored } from "../../../progress/stored-list.ts";
import type { SideScreen } from "../../side-screen.tsx";
import { ReadingClock } from "./reading-clock.ts";
import { StoryReader } from "./story-reader.ts";

export interface StoryRow extends StoryEntry {
  /** The step at which the learner left the story; 0 if it was never opened. */
  step: number;
  percent: number;
  isRead: boolean;
}

/** The reading practice: the learner chooses a level, then one of its stories. */
export class ReadingPractice {
  readonly level = signal<StoryLevel | null>(null);
  readonly stories = signal<readonly StoryEntry[]>([]);
  readonly open = signal<StoryReader | null>(null);
  /** Repeats the request that failed; null if nothing failed. */
  readonly retry = signal<(() => void) | null>(null);
  readonly clock;
  /** Number of the story opened last. */
  lastOpened = 0;
  /**
   * The story that the learner chose last. On a slow connection the learner may choose another story before
   * the first one has loaded.
   */
  private chosen: StoryEntry | null = null;

  constructor(private readonly side: SideScreen) {
    this.clock = new ReadingClock(side);
  }

  chooseLevel = async (level: StoryLevel): Promise<void> => {
    this.level.value = level;
    if (this.stories.value.length) return;
    const stories = await this.side.platform.requests.read<StoryEntry[]>(courseWideFiles.stories);
    // Ignores the list if the learner has chosen another level meanwhile. The call for that level loads the
    // list too.
    if (this.level.value !== level) return;
    this.stories.value = stories ?? [];
    this.retry.value = stories ? null : () => void this.chooseLevel(level);
  };

  rows(): StoryRow[] {
    const { storySteps } = readStored(this.side.learner, extraScores);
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

  nextStory(): StoryEntry | undefined {
    const stories = this.stories.value;
    const place = stories.findIndex(({ number }) => number === this.open.value?.entry.number);
    return stories[place + 1];
  }

  /**
   * How many times the learner can go back within the reading practice: from a story to the list, and from
   * the list to the levels.
   */
  get stepsInside(): number {
    const { level, open, retry, stories } = this;
    if (!level.value) return 0;
    return open.value || (retry.value && stories.value.length) ? 2 : 1;
  }

  /**
   * Goes from a story to the list, or from the list to the levels. Returns false if the levels are shown
   * already.
   */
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
