import type { ScreenNavigation } from "../account/login/screen-navigation.ts";
import { saveMenuOfSavedPage } from "../progress/last-menu.ts";
import type { Learner } from "../progress/learner.ts";
import { itemToResume, resumePositions, withResumePosition } from "../progress/resume-state.ts";
import { changeStored, readStored } from "../progress/stored-list.ts";
import type { LessonDefinition } from "./lesson-definition.ts";
import { highestItemOfSteps } from "./slides/step-navigation.ts";

export class ResumePosition {
  private readonly lesson;
  private readonly lastItem: number;
  private readonly learner: Learner;

  constructor(
    private readonly screen: ScreenNavigation,
    lesson: LessonDefinition,
  ) {
    this.learner = screen.learner;
    this.lesson = { module: lesson.module, lesson: lesson.lessonNumber };
    this.lastItem = lesson.lastItem ?? highestItemOfSteps(lesson.steps);
  }

  get itemToResume(): number | null {
    return itemToResume(readStored(this.learner, resumePositions), this.lesson);
  }

  saveItem(item: number): void {
    this.screen.recordDayOfUse();
    changeStored(this.learner, resumePositions, (lessons) =>
      withResumePosition(lessons, { ...this.lesson, item }, this.lastItem),
    );
    this.screen.sendPosition();
  }

  isAtEnd(item: number): boolean {
    return item >= this.lastItem;
  }

  markFinished(): void {
    this.saveItem(this.lastItem);
  }

  markStarted(): void {
    const { module, lesson } = this.lesson;
    this.screen.platform.device.downloadLesson(`${module}${lesson}`);
    this.screen.savePage();
    saveMenuOfSavedPage(this.screen.platform, this.learner);
    this.screen.recordDayOfUse();
  }
}
