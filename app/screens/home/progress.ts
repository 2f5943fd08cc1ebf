import { computed, type Signal, signal } from "@preact/signals";
import { type Lesson, lessonAt } from "../../../course/map.ts";
import { perModule } from "../../../course/modules.ts";
import type { Learner } from "../../progress/learner.ts";
import { scoreSummary, starSummary } from "../../progress/progress-totals.ts";
import { scores } from "../../progress/scores.ts";
import { stars, starsOf, withStars } from "../../progress/stars.ts";
import { changeAndSend, changeKept, readKept } from "../../progress/stored-list.ts";
import { type Standing, scoreTotals, starTotals } from "./progress-totals.ts";

/** How the learner stands in all lessons: by their exercises, and by the stars that they give themselves. */
export class Progress {
  readonly standing: Signal<Standing>;
  /** They change only with what other devices bring. */
  readonly scores = computed(() => this.standing.value.scores);
  readonly scoreTotals = computed(() => scoreTotals(this.standing.value));
  readonly starTotals = computed(() => starTotals(this.standing.value));
  /** A signal for each lesson on show, so that rating one redraws no other. */
  private readonly levels = new Map<Lesson["key"], Signal<number>>();

  constructor(private readonly learner: Learner) {
    this.standing = signal(this.keptStanding());
  }

  private keptStanding(): Standing {
    return {
      scores: perModule((module) => readKept(this.learner, scores(module))),
      stars: perModule((module) => readKept(this.learner, stars(module))),
    };
  }

  /** The account has brought what other devices know. */
  readAgain(): void {
    const standing = this.keptStanding();
    this.standing.value = standing;
    for (const [key, level] of this.levels) {
      const { module, number } = lessonAt(key);
      level.value = starsOf(standing.stars[module], number);
    }
    this.keepTotals();
  }

  /** The progress screen shows the totals that stand here. */
  keepTotals(): void {
    changeKept(this.learner, scoreSummary, () => this.scoreTotals.value);
    changeKept(this.learner, starSummary, () => this.starTotals.value);
  }

  /** How well the learner knows a lesson, in stars. */
  levelOf({ key, module, number }: Lesson): number {
    const known = this.levels.get(key);
    if (known) return known.value;
    const level = signal(starsOf(this.standing.peek().stars[module], number));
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
    const { scores, stars: all } = this.standing.value;
    this.standing.value = { scores, stars: { ...all, [module]: levels } };
    this.keepTotals();
  }
}
