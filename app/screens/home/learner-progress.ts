import { computed, type Signal, signal } from "@preact/signals";
import { type Lesson, lessonWithKey } from "../../../course/lessons.ts";
import { valuesByModule } from "../../../course/modules.ts";
import type { Learner } from "../../progress/learner.ts";
import {
  knowledgeLevelOfLesson,
  lessonKnowledgeLevels,
  withKnowledgeLevel,
} from "../../progress/lesson-knowledge-levels.ts";
import { storedMedalTotals, storedStarTotals } from "../../progress/medal-and-star-totals.ts";
import { moduleScores } from "../../progress/scores.ts";
import { changeAndSend, changeStored, readStored } from "../../progress/stored-list.ts";
import { averageScoreOfLesson, medalTotals, type ProgressByModule, starTotals } from "./progress-totals.ts";

export class LearnerProgress {
  readonly progressByModule: Signal<ProgressByModule>;
  /**
   * The exercise scores without the stars. So what only shows scores isn't redrawn when the learner gives a lesson a
   * star.
   */
  readonly scores = computed(() => this.progressByModule.value.scores);
  readonly medalTotals = computed(() => medalTotals(this.progressByModule.value));
  readonly starTotals = computed(() => starTotals(this.progressByModule.value));
  /**
   * The knowledge level of a lesson is the 0 to 4 stars that the learner gave it. Each lesson has its own
   * signal, so that a new level redraws only this lesson.
   */
  private readonly knowledgeLevels = new Map<Lesson["key"], Signal<number>>();

  constructor(private readonly learner: Learner) {
    this.progressByModule = signal(this.readProgressByModule());
  }

  private readProgressByModule(): ProgressByModule {
    return {
      scores: valuesByModule((module) => readStored(this.learner, moduleScores(module))),
      knowledgeLevels: valuesByModule((module) => readStored(this.learner, lessonKnowledgeLevels(module))),
    };
  }

  reload(): void {
    const progressByModule = this.readProgressByModule();
    this.progressByModule.value = progressByModule;
    for (const [key, level] of this.knowledgeLevels) {
      const { module, number } = lessonWithKey(key);
      level.value = knowledgeLevelOfLesson(progressByModule.knowledgeLevels[module], number);
    }
    this.storeTotals();
  }

  /** Stores the totals for the progress screen, which doesn't compute them itself. */
  storeTotals(): void {
    changeStored(this.learner, storedMedalTotals, () => this.medalTotals.value);
    changeStored(this.learner, storedStarTotals, () => this.starTotals.value);
  }

  averageScoreOf(lesson: Lesson): number {
    return averageScoreOfLesson({ scores: this.scores.value }, lesson);
  }

  knowledgeLevelOf(lesson: Lesson): number {
    return this.shownLevelOf(lesson).value;
  }

  private shownLevelOf({ key, module, number }: Lesson): Signal<number> {
    const known = this.knowledgeLevels.get(key);
    if (known) return known;
    const level = signal(
      knowledgeLevelOfLesson(this.progressByModule.peek().knowledgeLevels[module], number),
    );
    this.knowledgeLevels.set(key, level);
    return level;
  }

  /** Gives a lesson a number of stars. If it has this number already, removes all of them. */
  changeKnowledgeLevel(lesson: Lesson, level: number): void {
    const { module, number } = lesson;
    const shown = this.shownLevelOf(lesson);
    const chosen = shown.value === level ? 0 : level;
    const levels = changeAndSend(this.learner, lessonKnowledgeLevels(module), (levels) =>
      withKnowledgeLevel(levels, number, chosen),
    );
    shown.value = knowledgeLevelOfLesson(levels, number);
    const { scores, knowledgeLevels: all } = this.progressByModule.value;
    this.progressByModule.value = { scores, knowledgeLevels: { ...all, [module]: levels } };
    this.storeTotals();
  }
}
