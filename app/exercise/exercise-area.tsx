import { signal } from "@preact/signals";
import { saveExerciseResult } from "../lesson/exercise-results.ts";
import type { ExerciseOutcome, ExerciseResult, Exercises, LessonPage } from "../lesson/player.ts";
import { cards, hasCard, withCards } from "../progress/flash-cards.ts";
import { bestScores, scores } from "../progress/scores.ts";
import { changeAndSend, readStored } from "../progress/stored-list.ts";
import type { Exercise, ExerciseSet } from "./exercise-definition.ts";
import { ExerciseScreens } from "./exercise-screens.tsx";
import { isTimed, Run } from "./run.ts";
import { ScoreBanner } from "./score-banner.tsx";

export type VisibleScreen =
  | { screen: "menu" }
  | { screen: "intro" | "run"; run: Run }
  | { screen: "results"; exercise: Exercise; result: ExerciseResult; outcome: ExerciseOutcome };

const endEffectOf = ({ medal }: ExerciseOutcome) =>
  medal === "fluency" ? "endPass" : medal ? "endGood" : "endFail";

/** The exercises of a lesson page: menu, intro, run and result, one at a time. */
export class ExerciseArea implements Exercises {
  readonly showing = signal<VisibleScreen>({ screen: "menu" });
  /** Questions missed in the last run are practiced: best scores don't count. */
  readonly isRevision = signal(false);
  readonly cardsAdded = signal(false);
  private missed: readonly number[] = [];

  constructor(
    private readonly page: LessonPage,
    readonly set: ExerciseSet,
  ) {}

  readonly ExerciseView = () => <ExerciseScreens area={this} />;
  readonly Banner = () => <ScoreBanner area={this} />;

  open(isRevision = false): void {
    this.leave();
    this.isRevision.value = isRevision;
    const before = this.showing.peek();
    if (!isRevision) {
      this.missed = [];
      this.set.drawQuestions?.();
    }
    const staysInExercise = isRevision && this.set.missedQuestions === "same exercise";
    if (staysInExercise && before.screen === "results") this.choose(before.exercise);
    else if (this.onlyExercise) this.choose(this.onlyExercise);
    else this.showing.value = { screen: "menu" };
  }

  /** With one exercise there is nothing to choose. */
  get onlyExercise(): Exercise | undefined {
    return this.set.exercises.length === 1 ? this.set.exercises[0] : undefined;
  }

  /** Its intro tells how many questions are waiting. */
  choose(exercise: Exercise): void {
    const { page } = this;
    const revised = this.isRevision.peek() ? this.missed : null;
    const run = new Run(page, {
      exercise,
      questions: exercise.questions(revised),
      revised,
      storeResult: (result) => {
        page.endExercise(result);
        const outcome = saveExerciseResult(page.learner, page.player, result);
        return () => {
          this.missed = result.missed;
          this.cardsAdded.value = false;
          page.playEffect(endEffectOf(outcome));
          this.showing.value = { screen: "results", exercise, result, outcome };
        };
      },
    });
    this.showing.value = { screen: "intro", run };
  }

  start(): void {
    const { page } = this;
    const showing = this.showing.peek();
    if (showing.screen !== "intro") return;
    page.markStarted();
    page.playEffect("blank");
    this.showing.value = { ...showing, screen: "run" };
    showing.run.begin();
  }

  backToMenu(): void {
    this.page.openExercises();
  }

  revise(): void {
    this.page.openExercises(true);
  }

  openBonus(): void {
    this.set.bonus?.open();
  }

  toggleMenu(): void {
    this.page.panels.toggleMenu();
  }

  get stepsInside(): number {
    const { screen } = this.showing.value;
    return screen === "menu" || (this.onlyExercise && screen === "intro") ? 0 : 1;
  }

  goBack(): void {
    this.backToMenu();
  }

  leave(): void {
    const showing = this.showing.peek();
    if ("run" in showing) showing.run.end();
  }

  /** The best percentage of an exercise. The combined practices, of lesson 0, keep none. */
  bestScore({ slot }: Exercise): number | null {
    const { module, lessonNumber } = this.page.player;
    if (lessonNumber === 0 || this.isRevision.value) return null;
    return bestScores(readStored(this.page.learner, scores(module)), lessonNumber)[slot - 1] ?? 0;
  }

  /** The easiest exercise that the learner has not taken yet, as long as the lesson doesn't lead on. */
  get upNext(): Exercise | undefined {
    if (this.page.recommendedNext !== "exercises") return undefined;
    return this.set.exercises.find((exercise) => this.bestScore(exercise) === 0);
  }

  /** Where time costs nothing there is no advice to be faster. */
  get isTimed(): boolean {
    return isTimed(this.page.learner);
  }

  /** Whether the missed questions of a result can be kept as flash cards. */
  canAddCards(result: ExerciseResult): boolean {
    return !result.isRevision && this.set.cardsOf(result.missed) !== null;
  }

  addMissedToCards(result: ExerciseResult): void {
    const missed = this.set.cardsOf(result.missed);
    if (!missed || this.cardsAdded.peek()) return;
    const deck = changeAndSend(this.page.learner, cards, (kept) => withCards(kept, ...missed));
    // A device without room keeps the deck as it was.
    this.cardsAdded.value = missed.every((card) => hasCard(deck, card));
  }
}
