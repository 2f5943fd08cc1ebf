import { signal } from "@preact/signals";
import { gradeAndSaveResult } from "../lesson/grade-and-save-result.ts";
import type { ExerciseArea, ExerciseGrade, ExerciseResult, LessonPage } from "../lesson/lesson-definition.ts";
import { flashCards, hasCard, withCards } from "../progress/flash-cards.ts";
import { bestScoresOfLesson, moduleScores } from "../progress/scores.ts";
import { changeAndSend, readStored } from "../progress/stored-list.ts";
import { ExerciseAreaView } from "./exercise-area-view.tsx";
import type { Exercise, ExerciseSet } from "./exercise-definition.ts";
import { ExerciseRun, isPointsCountdownOn } from "./exercise-run.ts";
import { ScoreBanner } from "./results/score-banner.tsx";

type VisibleView =
  | { name: "menu" }
  | { name: "intro" | "run"; run: ExerciseRun }
  | { name: "results"; run: ExerciseRun; result: ExerciseResult; grade: ExerciseGrade };

const endEffectOf = ({ medal }: ExerciseGrade) =>
  medal === "fluency" ? "endPass" : medal ? "endGood" : "endFail";

/** Controls the exercises of a lesson page. It shows one view at a time: menu, intro, run or result. */
export class ExerciseAreaState implements ExerciseArea {
  readonly view = signal<VisibleView>({ name: "menu" });
  /** Whether the learner revises the questions missed last time. The best score then doesn't change. */
  readonly isRevision = signal(false);
  readonly cardsAdded = signal(false);
  private missed: readonly number[] = [];

  constructor(
    private readonly page: LessonPage,
    readonly set: ExerciseSet,
  ) {}

  readonly ExerciseView = () => <ExerciseAreaView state={this} />;
  readonly Banner = () => <ScoreBanner state={this} />;

  open(isRevision = false): void {
    this.leave();
    this.isRevision.value = isRevision;
    const before = this.view.peek();
    if (!isRevision) {
      this.missed = [];
      this.set.drawQuestions?.();
    }
    const staysInExercise = isRevision && this.set.revisesIn === "same exercise";
    if (staysInExercise && before.name === "results") this.choose(before.run.exercise);
    else if (this.onlyExercise) this.choose(this.onlyExercise);
    else this.view.value = { name: "menu" };
  }

  get onlyExercise(): Exercise | undefined {
    return this.set.exercises.length === 1 ? this.set.exercises[0] : undefined;
  }

  /** Shows an exercise's intro. Also creates its questions, because the top bar shows how many there are. */
  choose(exercise: Exercise): void {
    const { page } = this;
    const questionsToRevise = this.isRevision.peek() ? this.missed : null;
    const run = new ExerciseRun(page, {
      exercise,
      questions: exercise.questions(questionsToRevise),
      questionsToRevise,
      storeResult: (result) => {
        page.endExercise(result);
        const grade = gradeAndSaveResult(page.learner, page.lesson, result);
        return () => {
          this.missed = result.missed;
          this.cardsAdded.value = false;
          page.playSoundEffect(endEffectOf(grade));
          this.view.value = { name: "results", run, result, grade };
        };
      },
    });
    this.view.value = { name: "intro", run };
  }

  start(): void {
    const { page } = this;
    const view = this.view.peek();
    if (view.name !== "intro") return;
    page.markStarted();
    page.playSoundEffect("blank");
    this.view.value = { ...view, name: "run" };
    view.run.begin();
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

  get backStepsInPage(): number {
    const { name } = this.view.value;
    return name === "menu" || (this.onlyExercise && name === "intro") ? 0 : 1;
  }

  goBack(): void {
    this.backToMenu();
  }

  leave(): void {
    const view = this.view.peek();
    if ("run" in view) view.run.end();
  }

  /**
   * Returns the learner's best percentage in an exercise. Null where no score is stored: in a combined practice
   * (lesson 0), and while the learner revises missed questions.
   */
  bestScore({ slot }: Exercise): number | null {
    const { module, lessonNumber } = this.page.lesson;
    if (lessonNumber === 0 || this.isRevision.value) return null;
    return (
      bestScoresOfLesson(readStored(this.page.learner, moduleScores(module)), lessonNumber)[slot - 1] ?? 0
    );
  }

  get suggestedExercise(): Exercise | undefined {
    if (this.page.recommendedNext !== "exercises") return undefined;
    return this.set.exercises.find((exercise) => this.bestScore(exercise) === 0);
  }

  get isPointsCountdownOn(): boolean {
    return isPointsCountdownOn(this.page.learner);
  }

  /** False if no missed question has a flash card, as with some sentences that come from other lessons. */
  canAddCards(result: ExerciseResult): boolean {
    return !result.isRevision && !!this.set.cardsOf(result.missed)?.length;
  }

  addMissedToCards(result: ExerciseResult): void {
    const missed = this.set.cardsOf(result.missed);
    if (!missed || this.cardsAdded.peek()) return;
    const stored = changeAndSend(this.page.learner, flashCards, (storedCards) =>
      withCards(storedCards, ...missed),
    );
    // True only if the cards were really stored. On a device whose storage is full, the learner's flash cards stay
    // unchanged.
    this.cardsAdded.value = missed.every((card) => hasCard(stored, card));
  }
}
