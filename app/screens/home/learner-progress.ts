import { computed, type Signal, signal } from "@preact/signals";
import { type Lesson, lessonOfKey } from "../../../course/lessons.ts";
import { valuesByModule } from "../../../course/modules.ts";
import { knowledgeLevelOf, knowledgeLevels, withKnowledgeLevel } from "../../progress/knowledge-levels.ts";
import type { Learner } from "../../progress/learner.ts";
import { moduleScores } from "../../progress/scores.ts";
import { changeAndSend, changeStored, readStored } from "../../progress/stored-list.ts";
import { storedMedalTotals, storedStarTotals } from "../../progress/stored-totals.ts";
import { averageScore, medalTotals, type ScoresAndStars, starTotals } from "./progress-totals.ts";

export class LearnerProgress {
  readonly scoresAndStars: Signal<ScoresAndStars>;
  /** Changes only at a sync. A rating, which changes only stars, doesn't redraw what depends on scores. */
  readonly scores = computed(() => this.scoresAndStars.value.scores);
  readonly medalTotals = computed(() => medalTotals(this.scoresAndStars.value));
  readonly starTotals = computed(() => starTotals(this.scoresAndStars.value));
  /** Each rating has its own signal, so that a change redraws only that lesson. */
  private readonly levels = new Map<Lesson["key"], Signal<number>>();

  constructor(private readonly learner: Learner) {
    this.scoresAndStars = signal(this.readScoresAndStars());
  }

  private readScoresAndStars(): ScoresAndStars {
    return {
      scores: valuesByModule((module) => readStored(this.learner, moduleScores(module))),
      stars: valuesByModule((module) => readStored(this.learner, knowledgeLevels(module))),
    };
  }

  reload(): void {
    const scoresAndStars = this.readScoresAndStars();
    this.scoresAndStars.value = scoresAndStars;
    for (const [key, level] of this.levels) {
      const { module, number } = lessonOfKey(key);
      level.value = knowledgeLevelOf(scoresAndStars.stars[module], number);
    }
    this.storeTotals();
  }

  /** Stores the totals for the progress screen, which doesn't compute them itself. */
  storeTotals(): void {
    changeStored(this.learner, storedMedalTotals, () => this.medalTotals.value);
    changeStored(this.learner, storedStarTotals, () => this.starTotals.value);
  }

  averageScoreOf(lesson: Lesson): number {
    return averageScore({ scores: this.scores.value }, lesson);
  }

  levelOf({ key, module, number }: Lesson): number {
    const known = this.levels.get(key);
    if (known) return known.value;
    const level = signal(knowledgeLevelOf(this.scoresAndStars.peek().stars[module], number));
    this.levels.set(key, level);
    return level.value;
  }

  /** Rates a lesson. Choosing the current rating again clears it. */
  changeStars({ key, module, number }: Lesson, level: number): void {
    const levels = changeAndSend(this.learner, knowledgeLevels(module), (levels) =>
      withKnowledgeLevel(levels, number, knowledgeLevelOf(levels, number) === level ? 0 : level),
    );
    const shown = this.levels.get(key);
    if (shown) shown.value = knowledgeLevelOf(levels, number);
    const { scores, stars: all } = this.scoresAndStars.value;
    this.scoresAndStars.value = { scores, stars: { ...all, [module]: levels } };
    this.storeTotals();
  }
}
