import { computed, signal } from "@preact/signals";
import { courseLanguageBasics } from "../../../../course/course-language.ts";
import type { StoryContent, StoryListEntry, TranslationPair } from "../../../../course/lesson-content.ts";
import { languagePracticeScores } from "../../../progress/language-practice-scores.ts";
import { changeAndSend, parseNumber, readStored, withItemAt } from "../../../progress/stored-list.ts";
import type { SecondaryScreenContext } from "../../secondary-screen-startup.tsx";
import type { ReadingClock } from "./reading-clock.ts";
import {
  alternatingMode,
  bilingualMode,
  courseLanguageMode,
  nextPage,
  numberOfModes,
  openingPosition,
  type PageTurnResult,
  previousPage,
  startOfStory,
} from "./story-position.ts";

const theEnd: TranslationPair = [courseLanguageBasics.theEnd, "The End"];
const holdDelayMs = 100;
/**
 * Key for a story in which the learner has gone back: "2|17" means that they are at step 2, and had reached step 17.
 */
const rereadKey = (story: number) => `storyAgain${story}`;

export class CurrentStory {
  readonly position;
  readonly mode;
  readonly isHeld = signal(false);
  /** The texts of the current step. Null for a language that is hidden. */
  readonly lines;

  constructor(
    readonly entry: StoryListEntry,
    private readonly steps: StoryContent,
    private readonly context: SecondaryScreenContext,
    private readonly clock: ReadingClock,
  ) {
    const { storySteps, storyMode, readingSeconds } = readStored(context.learner, languagePracticeScores);
    const left = Math.min(storySteps[entry.number - 1] ?? 0, steps.length);
    const { step, furthest } = this.rereadPosition();
    this.position = signal(openingPosition(furthest === left ? step : left, steps.length));
    this.mode = signal(storyMode < numberOfModes ? storyMode : bilingualMode);
    this.lines = computed(() => {
      const { step, isOver, isSecondPage } = this.position.value;
      const [foreign, english] = isOver ? theEnd : steps[step - 1]!;
      const mode = this.mode.value;
      return {
        foreign: mode === alternatingMode && !isSecondPage ? null : foreign,
        english: mode === courseLanguageMode || (mode === alternatingMode && isSecondPage) ? null : english,
        held: mode === courseLanguageMode && this.isHeld.value && !isOver ? english : null,
      };
    });
    clock.start(readingSeconds);
    context.recordDayOfUse();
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
    this.position.value = { ...this.position.value, isSecondPage: false };
    this.store();
  };

  hold = (): void => {
    this.context.platform.scope.after("hold", holdDelayMs, () => {
      this.isHeld.value = true;
    });
  };

  release = (): void => {
    this.context.platform.scope.cancel("hold");
    this.isHeld.value = false;
  };

  private move({ to, isStored }: PageTurnResult): void {
    this.clock.resetIdleTime();
    this.context.recordDayOfUse();
    this.position.value = to;
    if (isStored) this.store();
  }

  private rereadPosition(): { step: number; furthest: number } {
    const text = this.context.learner.storedTexts.get(rereadKey(this.entry.number));
    const [step = 0, furthest = 0] = text?.split("|").map(parseNumber) ?? [];
    return { step, furthest };
  }

  private storeRereadPosition(lastStep: number): void {
    const { storedTexts } = this.context.learner;
    const { step } = this.position.value;
    const furthest = Math.min(Math.max(lastStep, this.rereadPosition().furthest), this.steps.length);
    if (step < furthest) storedTexts.set(rereadKey(this.entry.number), `${step}|${furthest}`);
    else storedTexts.remove(rereadKey(this.entry.number));
  }

  private store(): void {
    const index = this.entry.number - 1;
    changeAndSend(this.context.learner, languagePracticeScores, (scores) => {
      const lastStep = scores.storySteps[index] ?? 0;
      this.storeRereadPosition(lastStep);
      // A finished story stays finished in the account while it is read again.
      const step = lastStep >= this.steps.length ? this.steps.length : this.position.value.step;
      return {
        ...scores,
        readingSeconds: scores.readingSeconds + this.clock.takeUnsaved(),
        storySteps: withItemAt(scores.storySteps, index, step, 0),
        storyMode: this.mode.value,
      };
    });
  }
}
