import { computed, type Signal, signal } from "@preact/signals";
import { type Lesson, lessonAt } from "../../../course/map.ts";
import { perModule } from "../../../course/modules.ts";
import type { Learner } from "../../progress/learner.ts";
import { scoreSummary, starSummary } from "../../progress/progress-totals.ts";
import { scores } from "../../progress/scores.ts";
import { stars, starsOf, withStars } from "../../progress/stars.ts";
import { changeAndSend, changeKept, readKept } from "../../progress/stored-list.ts";
import { type ScoresAndStars, scoreTotals, starTotals } from "./progress-totals.ts";

/** How the learner stands in all lessons: by their exercises, and by the stars that they give themselves. */
export class Progress {
  readonly scoresAndStars: Signal<ScoresAndStars>;
  /** They change only with what other devices bring. */
  readonly scores = computed(() => this.scoresAndStars.value.scores);
  readonly scoreTotals = computed(() => scoreTotals(this.scoresAndStars.value));
  readonly starTotals = computed(() => starTotals(this.scoresAndStars.value));
  /** A signal for each lesson on show, so that rating one redraws no other. */
  private readonly levels = new Map<Lesson["key"], Signal<number>>();

  constructor(private readonly learner: Learner) {
    this.scoresAndStars = signal(this.readScoresAndStars());
  }

  private readScoresAndStars(): ScoresAndStars {
    return {
      scores: perModule((module) => readKept(this.learner, scores(module))),
      stars: perModule((module) => readKept(this.learner, stars(module))),
    };
  }

  /** The account has brought what other devices know. */
  reload(): void {
    const scoresAndStars = this.readScoresAndStars();
    this.scoresAndStars.value = scoresAndStars;
    for (const [key, level] of this.levels) {
      const { module, number } = lessonAt(key);
      level.value = starsOf(scoresAndStars.stars[module], number);
    }
    this.storeTotals();
  }

  /** The progress screen shows the totals that stand here. */
  storeTotals(): void {
    changeKept(this.learner, scoreSummary, () => this.scoreTotals.value);
    changeKept(this.learner, starSummary, () => this.starTotals.value);
  }

  /** How well the learner knows a lesson, in stars. */
  levelOf({ key, module, number }: Lesson): number {
    const known = this.levels.get(key);
    if (known) return known.value;
    const level = signal(starsOf(this.scoresAndStars.peek().stars[module], number));
    this.levels.set(key, level);
    return level.value;
  }

  /** Sets how well the learner knows a lesson; the level that it has already is taken back. */
  changeStars({ key, module, number }: Lesson, level: number): void {
    const levels = changeAndSend(this.learner, stars(module), (levels) =>
      withStars(levels, number, starsOf(levels, number) === level ? 0 : level),
    );
    const shown = this.levels.get(key);
    if (shown) shown.value = starsOf(levels, number);
    const { scores, stars: all } = this.scoresAndStars.value;
    this.scoresAndStars.value = { scores, stars: { ...all, [module]: levels } };
    this.storeTotals();
  }
}
