import { computed, signal } from "@preact/signals";
import { language } from "../../../../course/config.ts";
import type { StoryContent, StoryEntry, Translated } from "../../../../course/records.ts";
import { practiceScores } from "../../../progress/language-practice-scores.ts";
import { changeAndSend, readStored, withItem } from "../../../progress/stored-list.ts";
import type { SecondaryScreen } from "../../secondary-screen.tsx";
import type { ReadingClock } from "./reading-clock.ts";
import {
  alternatingMode,
  bilingualMode,
  courseLanguageMode,
  nextPage,
  numberOfModes,
  openingPosition,
  type PageTurn,
  previousPage,
  startOfStory,
} from "./story-position.ts";

const theEnd: Translated = [language.theEnd, "The End"];
const holdDelayMs = 100;
/**
 * The device stores the step under this key while a finished story is read again. The account stores only
 * that the story is finished.
 */
const rereadKey = (story: number) => `storyAgain${story}`;

export class CurrentStory {
  readonly position;
  readonly mode;
  readonly isHeld = signal(false);
  /** The texts of the current step. Null for a language that is hidden. */
  readonly lines;

  constructor(
    readonly entry: StoryEntry,
    private readonly steps: StoryContent,
    private readonly base: SecondaryScreen,
    private readonly clock: ReadingClock,
  ) {
    const { storySteps, storyMode, readingSeconds } = readStored(base.learner, practiceScores);
    const left = storySteps[entry.number - 1] ?? 0;
    const rereadStep = left >= steps.length && Number(base.learner.kept.get(rereadKey(entry.number)));
    this.position = signal(openingPosition(rereadStep || left, steps.length));
    this.mode = signal(storyMode < numberOfModes ? storyMode : bilingualMode);
    this.lines = computed(() => {
      const { step, isOver, isSecondHalf } = this.position.value;
      const [foreign, english] = isOver ? theEnd : steps[step - 1]!;
      const mode = this.mode.value;
      return {
        foreign: mode === alternatingMode && !isSecondHalf ? null : foreign,
        english: mode === courseLanguageMode || (mode === alternatingMode && isSecondHalf) ? null : english,
        held: mode === courseLanguageMode && this.isHeld.value && !isOver ? english : null,
      };
    });
    clock.start(readingSeconds);
    base.recordDayOfUse();
  }

  next = (): void => {
    const { hasNext } = this.position.value;
    if (hasNext) this.move(nextPage(this.position.value, this.steps.length, this.mode.value));
  };

  previous = (): void => {
    const { hasPrevious } = this.position.value;
    if (hasPrevious) this.move(previousPage(this.position.value, this.mode.value));
  };

  start = (): void => this.move(startOfStory());

  changeMode = (): void => {
    this.mode.value = (this.mode.value + 1) % numberOfModes;
    this.position.value = { ...this.position.value, isSecondHalf: false };
    this.store();
  };

  hold = (): void => {
    this.base.platform.scope.after("hold", holdDelayMs, () => {
      this.isHeld.value = true;
    });
  };

  release = (): void => {
    this.base.platform.scope.cancel("hold");
    this.isHeld.value = false;
  };

  private move({ to, isStored }: PageTurn): void {
    this.clock.resetIdleTime();
    this.base.recordDayOfUse();
    this.position.value = to;
    if (isStored) this.store();
  }

  private store(): void {
    const place = this.entry.number - 1;
    changeAndSend(this.base.learner, practiceScores, (scores) => {
      // A finished story stays finished in the account while it is read again.
      const isRead = (scores.storySteps[place] ?? 0) >= this.steps.length;
      const step = isRead ? this.steps.length : this.position.value.step;
      if (isRead) this.base.learner.kept.set(rereadKey(this.entry.number), `${this.position.value.step}`);
      return {
        ...scores,
        readingSeconds: scores.readingSeconds + this.clock.takeUnsaved(),
        storySteps: withItem(scores.storySteps, place, step, 0),
        storyMode: this.mode.value,
      };
    });
  }
}
