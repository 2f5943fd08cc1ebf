import { batch, signal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import type { ExerciseResult, LessonPage } from "../lesson/lesson-definition.ts";
import type { TimerScope } from "../platform/timers.ts";
import type { Learner } from "../progress/learner.ts";
import type { Exercise, Question } from "./exercise-definition.ts";
import { RecordingPlayer } from "./recording-player.ts";
import { addError, addPoints, resetHadError, type ScoreSoFar } from "./results/score-so-far.ts";
import { pointsLostPerCountdownStep } from "./results/scoring-rules.ts";

const getReadyMs = 1300;
const markMs = { right: 700, half: 1000, wrong: 1000 };
/** How long taps are ignored after an answer, so that a double tap doesn't answer the next question. */
const ignoreTapsMs = { right: 900, wrong: 200 };
const loadingNoticeMs = 2000;

/** The points for a right answer fall each time this share of the countdown has passed. */
const pointsStepShare = 0.333;
const fadeInMs = 200;

const countdownKey = "quizTimer";

/** Whether slow answers earn fewer points. Learners can switch this off. */
export const isPointsCountdownOn = ({ storedTexts }: Learner): boolean =>
  storedTexts.get(countdownKey) === null;

interface Countdown {
  /** "points": a right answer earns fewer points with time. "limit": the time to answer runs out. */
  kind: "points" | "limit";
  ms: number;
  /**
   * How much of `ms` had passed when the countdown started, or when it went on after the last pause. Negative if the
   * countdown begins after a delay.
   */
  passedMs: number;
  state: "running" | "stopped" | "over";
}

interface RunSetup {
  exercise: Exercise;
  questions: readonly Question[];
  /** Numbers of the missed questions, if only those are asked. Null for a complete run. */
  questionsToRevise: readonly number[] | null;
  /** Called with the last answer. Stores the result, and returns a function that shows it. */
  storeResult(result: ExerciseResult): () => void;
}

/**
 * One run through an exercise, from the first question to the result. Timers belong to the run or to a question, and
 * are cancelled when it ends.
 */
export class ExerciseRun {
  readonly scope: TimerScope;
  questionScope: TimerScope;
  /** The question's number, from 1. It is 0 while the learner gets ready. */
  readonly questionNumber = signal(0);
  readonly scoreSoFar;
  readonly pointsOnOffer;
  readonly mark = signal<keyof typeof markMs | null>(null);
  private lostPointsToTime = false;
  readonly countdown = signal<Countdown | null>(null);
  private countdownScope: TimerScope | undefined;
  readonly isPointsCountdownOn;
  readonly renderQuestion = signal<() => ComponentChildren>(() => null);
  /** True from the right answer until the next question. Answers in between are ignored. */
  readonly answered = signal(false);
  /** Whether the right answer was shown before the learner gave it. */
  isAnswerShown = false;
  readonly recordings: RecordingPlayer;
  private showResult: (() => void) | undefined;

  constructor(
    readonly page: LessonPage,
    private readonly setup: RunSetup,
  ) {
    this.scope = page.scope.child();
    this.questionScope = this.scope.child();
    this.recordings = new RecordingPlayer(page, this.scope);
    this.isPointsCountdownOn = signal(isPointsCountdownOn(page.learner));
    this.pointsOnOffer = signal(this.exercise.scoring.maxPoints);
    this.scoreSoFar = signal<ScoreSoFar>({
      score: 0,
      errors: 0,
      missed: setup.questionsToRevise ?? [],
      hadError: false,
    });
  }

  begin(): void {
    this.scope.after("first question", getReadyMs, () => this.whenNotPaused(() => this.startQuestion(1)));
  }

  end(): void {
    this.scope.end();
  }

  get exercise(): Exercise {
    return this.setup.exercise;
  }

  get questionCount(): number {
    return this.setup.questions.length;
  }

  get question(): Question {
    return this.setup.questions[Math.max(1, this.questionNumber.peek()) - 1]!;
  }

  get filesToPrefetch(): { recording: string; pictures: string[] } {
    return {
      recording: this.question.recording,
      pictures: this.setup.questions[this.questionNumber.peek()]?.pictures ?? [],
    };
  }

  get acceptsTaps(): boolean {
    return !this.answered.peek() && !this.scope.pending("ignore taps");
  }

  handleRightAnswer(points = this.pointsOnOffer.peek()): void {
    if (this.answered.peek()) return;
    batch(() => {
      this.answered.value = true;
      this.lostPointsToTime ||= this.pointsOnOffer.peek() < this.exercise.scoring.maxPoints;
      this.deductPoints(-points);
      this.stopCountdown();
      this.showMark("right");
    });
    this.page.recordDayOfUse();
    this.storeResultIfLast();
    this.recordings.stop(this.questionScope);
    const { recording, recordingAtOnce, ignoreTapsMs: ignoreMs = ignoreTapsMs.right } = this.afterAnswer;
    this.scope.after("ignore taps", ignoreMs, () => {});
    this.page.playSoundEffect("quizGood");
    const wait = recordingAtOnce ? 0 : markMs.right;
    if (recording) this.questionScope.after("recording", wait, () => this.playAnswer(wait));
    else this.continueAfterAnswer();
  }

  /**
   * Call this when the right answer appears, because the question's points are final then. After the last question,
   * stores the result.
   */
  handleAnswerShown(): void {
    this.isAnswerShown = true;
    this.storeResultIfLast(this.exercise.scoring.maxPoints);
  }

  private passWithoutAnswer(): void {
    batch(() => {
      this.answered.value = true;
      this.deductPoints(-this.exercise.scoring.maxPoints);
    });
    this.storeResultIfLast();
    this.continueAfterAnswer();
  }

  countError(mark: "wrong" | "half" = "wrong"): void {
    batch(() => {
      this.scoreSoFar.value = addError(this.scoreSoFar.peek(), this.question, this.exercise.scoring);
      this.signalError(mark);
    });
    this.scope.after("ignore taps", ignoreTapsMs.wrong, () => {});
  }

  /** Shows the mark of a wrong try and plays its sound, but doesn't count an error. */
  signalError(mark: "wrong" | "half" = "wrong"): void {
    this.showMark(mark);
    this.page.playSoundEffect(mark === "half" ? "pause" : "quizBad");
  }

  deductPoints(points: number): void {
    this.scoreSoFar.value = addPoints(this.scoreSoFar.peek(), -points);
  }

  showLoadingIfSlow(waited = 0): void {
    this.recordings.showLoadingAfter(this.questionScope, loadingNoticeMs - waited);
  }

  playRecording(address: string, ended?: (wasHeard: boolean) => void, delayMs?: number): void {
    this.recordings.play(address, this.questionScope, ended, delayMs);
  }

  /** Switches the points countdown off or on. Switched on, it starts with the next question. */
  togglePointsCountdown(): void {
    const { storedTexts } = this.page.learner;
    this.isPointsCountdownOn.value = !this.isPointsCountdownOn.peek();
    if (this.isPointsCountdownOn.peek()) {
      storedTexts.remove(countdownKey);
    } else {
      storedTexts.set(countdownKey, "off");
      this.stopCountdown();
    }
  }

  startPointsCountdown(ms: number, waitMs: number): void {
    if (!this.isPointsCountdownOn.peek() || this.answered.peek()) return;
    const steps = [1, 2, 3].map((step) => ({
      atMs: step * pointsStepShare * ms,
      action: () => {
        this.pointsOnOffer.value = this.exercise.scoring.maxPoints - step * pointsLostPerCountdownStep;
      },
    }));
    this.startCountdown({ kind: "points", ms, passedMs: -waitMs }, steps);
  }

  startTimeLimit(ms: number, waitMs: number, over: () => void): void {
    const action = () => {
      this.stopCountdown("over");
      this.lostPointsToTime = true;
      over();
    };
    this.startCountdown({ kind: "limit", ms, passedMs: -waitMs }, [{ atMs: ms, action }]);
  }

  /** Starts a countdown that stands still while the page is paused, for example while the app is in the background. */
  private startCountdown(
    countdown: Omit<Countdown, "state">,
    steps: readonly { atMs: number; action(): void }[],
  ): void {
    this.stopCountdown();
    const scope = this.questionScope.child();
    this.countdownScope = scope;
    const { clock } = scope;
    const stepsLeft = new Set(steps);
    let { passedMs } = countdown;
    let timers = scope.child();
    let runsSince = clock.elapsed();
    const onPauseChange = (paused: boolean) => {
      if (paused) {
        timers.end();
        passedMs += clock.elapsed() - runsSince;
        return;
      }
      timers = scope.child();
      runsSince = clock.elapsed();
      this.countdown.value = { ...countdown, passedMs, state: "running" };
      for (const step of stepsLeft) {
        timers.after(`${step.atMs}`, fadeInMs + step.atMs - passedMs, () => {
          stepsLeft.delete(step);
          step.action();
        });
      }
    };
    scope.onEnd(this.page.paused.subscribe(onPauseChange));
  }

  stopCountdown(state: "stopped" | "over" = "stopped"): void {
    this.countdownScope?.end();
    const countdown = this.countdown.peek();
    if (countdown?.state === "running") this.countdown.value = { ...countdown, state };
  }

  private get afterAnswer() {
    return this.question.afterAnswer ?? this.exercise.afterAnswer;
  }

  private startQuestion(number: number): void {
    this.questionScope.end();
    this.questionScope = this.scope.child();
    this.isAnswerShown = false;
    batch(() => {
      this.scoreSoFar.value = resetHadError(this.scoreSoFar.peek());
      this.answered.value = false;
      this.countdown.value = null;
      this.pointsOnOffer.value = this.exercise.scoring.maxPoints;
      this.recordings.isLoading.value = false;
      this.questionNumber.value = number;
      this.renderQuestion.value = this.question.start(this);
    });
    if (this.question.answersItself) this.passWithoutAnswer();
  }

  private playAnswer(waited: number): void {
    this.showLoadingIfSlow(waited);
    this.playRecording(this.question.recording, () => this.continueAfterAnswer());
  }

  private continueAfterAnswer(): void {
    const { nextMs, resultsMs } = this.afterAnswer;
    const next = this.questionNumber.peek() + 1;
    const step = () =>
      this.whenNotPaused(() => (next > this.questionCount ? this.finish() : this.startQuestion(next)));
    const wait = next > this.questionCount ? resultsMs : nextMs;
    if (wait > 0) this.questionScope.after("next", wait, step);
    else step();
  }

  /**
   * Stores the result if no question is left to answer. Doesn't wait for the results screen, because the learner may
   * leave before it.
   */
  private storeResultIfLast(pointsToCome = 0): void {
    const left = this.setup.questions.slice(this.questionNumber.peek());
    if (this.showResult || left.some(({ answersItself }) => !answersItself)) return;
    const { errors, missed, ...soFar } = this.scoreSoFar.peek();
    const score = soFar.score + pointsToCome + left.length * this.exercise.scoring.maxPoints;
    const maxScore = this.questionCount * this.exercise.scoring.maxPoints;
    this.showResult = this.setup.storeResult({
      slot: this.exercise.slot,
      score,
      maxScore,
      errors,
      missed,
      lostPointsToTime: this.lostPointsToTime,
      isRevision: this.setup.questionsToRevise !== null,
    });
  }

  private finish(): void {
    this.end();
    this.showResult?.();
  }

  private showMark(mark: keyof typeof markMs): void {
    this.mark.value = mark;
    this.scope.after("mark", markMs[mark], () => {
      this.mark.value = null;
    });
  }

  private whenNotPaused(step: () => void): void {
    const { paused } = this.page;
    if (paused.peek()) {
      const stop = paused.subscribe((still) => {
        if (still) return;
        stop();
        step();
      });
      this.questionScope.onEnd(stop);
    } else {
      step();
    }
  }
}
