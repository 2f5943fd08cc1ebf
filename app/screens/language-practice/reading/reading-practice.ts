import { signal } from "@preact/signals";
import { courseWideFiles, storyFile } from "../../../../course/course-wide-file-paths.ts";
import type { StoryContent, StoryLevel, StoryListEntry } from "../../../../course/lesson-content.ts";
import { languagePracticeScores } from "../../../progress/language-practice-scores.ts";
import { readStored } from "../../../progress/stored-list.ts";
import type { SecondaryScreenContext } from "../../secondary-screen-startup.tsx";
import { CurrentStory } from "./current-story.ts";
import { ReadingClock } from "./reading-clock.ts";

export interface StoryWithProgress extends StoryListEntry {
  /** Where the learner left the story. 0 if it was never opened. */
  step: number;
  percent: number;
  isRead: boolean;
}

export class ReadingPractice {
  readonly level = signal<StoryLevel | null>(null);
  readonly stories = signal<readonly StoryListEntry[]>([]);
  readonly currentStory = signal<CurrentStory | null>(null);
  readonly retry = signal<(() => void) | null>(null);
  readonly clock;
  private lastOpenedNumber = 0;
  /**
   * The story that opens as soon as it has loaded. On a slow connection, the learner may choose another one
   * before.
   */
  private storyToOpen: StoryListEntry | null = null;

  constructor(private readonly context: SecondaryScreenContext) {
    this.clock = new ReadingClock(context);
  }

  chooseLevel = async (level: StoryLevel): Promise<void> => {
    this.level.value = level;
    if (this.stories.value.length) return;
    const stories = await this.context.platform.requests.read<StoryListEntry[]>(courseWideFiles.stories);
    // Ignores an outdated reply. On a slow connection, the learner may have gone back and chosen a level again.
    if (this.level.value !== level || this.stories.value.length) return;
    this.stories.value = stories ?? [];
    this.retry.value = stories ? null : () => void this.chooseLevel(level);
  };

  storiesOfLevel(): StoryWithProgress[] {
    const { storySteps } = readStored(this.context.learner, languagePracticeScores);
    return this.stories.value
      .filter(({ level }) => level === this.level.value)
      .map((entry) => {
        const step = Math.min(storySteps[entry.number - 1] ?? 0, entry.steps);
        const percent = Math.round((step / entry.steps) * 100);
        return { ...entry, step, percent, isRead: step === entry.steps };
      });
  }

  /**
   * Returns the story to which the list scrolls: the one opened last, or the first one left after those read. Returns
   * undefined if the list begins with it.
   */
  storyToScrollTo(stories: readonly StoryWithProgress[]): StoryWithProgress | undefined {
    const lastOpened = stories.find(({ number }) => number === this.lastOpenedNumber);
    const next = stories.findIndex(({ isRead }) => !isRead);
    return lastOpened ?? (next > 0 ? stories[next] : undefined);
  }

  openStory = async (entry: StoryListEntry): Promise<void> => {
    this.storyToOpen = entry;
    const steps = await this.context.platform.requests.read<StoryContent>(storyFile(entry.number));
    if (this.storyToOpen !== entry) return;
    this.retry.value = steps ? null : () => void this.openStory(entry);
    if (!steps) return;
    this.storyToOpen = null;
    this.level.value = entry.level;
    this.lastOpenedNumber = entry.number;
    this.currentStory.value = new CurrentStory(entry, steps, this.context, this.clock);
  };

  nextStory(): StoryListEntry | undefined {
    const stories = this.stories.value;
    const index = stories.findIndex(({ number }) => number === this.currentStory.value?.entry.number);
    return stories[index + 1];
  }

  get backStepsInPage(): number {
    const { level, currentStory, retry, stories } = this;
    if (!level.value) return 0;
    return currentStory.value || (retry.value && stories.value.length) ? 2 : 1;
  }

  goBack(): boolean {
    const { level, currentStory, retry, backStepsInPage } = this;
    if (backStepsInPage === 0) return false;
    if (backStepsInPage === 1) level.value = null;
    currentStory.value = null;
    retry.value = null;
    this.storyToOpen = null;
    this.clock.stop();
    return true;
  }

  leave(): void {
    while (this.goBack());
  }
}
