import { batch, signal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import type { ExerciseResult, LessonPage } from "../lesson/player.ts";
import type { Scope } from "../platform/timers.ts";
import type { Learner } from "../progress/learner.ts";
import type { Exercise, Question } from "./exercise-definition.ts";
import { pointsPerStep } from "./points.ts";
import { RunRecordings } from "./run-recordings.ts";
import { forNextQuestion, type Tally, withError, withScore } from "./tally.ts";

/** The time to get ready before the first question. */
const readyMs = 1300;
const markMs = { right: 700, half: 1000, wrong: 1000 };
/**
 * Taps are ignored for so long: a double tap chooses once, in this question and not in the next one too. After a right
 * answer it also holds for a hand that is slow to press again: nobody has looked at the next question by then.
 */
const ignoreTapsMs = { right: 900, wrong: 200 };
/** A recording that isn't ready by then is said to be loading. */
const loadingNoticeMs = 2000;

/** Points fall in three steps, one after each third of the time. */
const stepShare = 0.333;
const fadeInMs = 200;

const timerKey = "quizTimer";

/** Whether what a right answer earns falls with time: learners may switch that off. */
export const isTimed = ({ kept }: Learner): boolean => kept.get(timerKey) === null;

export interface Countdown {
  /** "points": what a right answer earns falls in three steps. "limit": the answer must come in time. */
  kind: "points" | "limit";
  ms: number;
  state: "running" | "stopped" | "over";
}

/** What a run needs from the exercises of the page. */
interface RunSetup {
  exercise: Exercise;
  questions: readonly Question[];
  /** The missed questions, in a run that repeats only those. Null: a run of all questions. */
  revised: readonly number[] | null;
  /** Stores the result. Called with the last answer; returns a function that shows the result. */
  storeResult(result: ExerciseResult): () => void;
}

/**
 * One exercise from its first question to its result. Everything timed belongs to its scope or to that of the
 * question being asked, so that nothing fires into the next question or the next thing the learner does.
 */
export class Run {
  readonly scope: Scope;
  /** Ends with the question. */
  questionScope: Scope;
  /** The question being asked, from 1; 0 while the learner gets ready. */
  readonly questionNumber = signal(0);
  readonly tally;
  /** What a right answer earns now. */
  readonly pointsOnOffer;
  /** Shown for a moment after an answer. */
  readonly mark = signal<keyof typeof markMs | null>(null);
  /** Points that quicker answers would have earned. */
  private pointsLostToTime = 0;
  readonly countdown = signal<Countdown | null>(null);
  readonly isTimed;
  readonly renderQuestion = signal<() => ComponentChildren>(() => null);
  /** True from the right answer until the next question. Answers in between are ignored. */
  readonly answered = signal(false);
  readonly recordings: RunRecordings;
  /** Shows the result. Set once the result is stored. */
  private showResult: (() => void) | undefined;

  constructor(
    readonly page: LessonPage,
    private readonly setup: RunSetup,
  ) {
    this.scope = page.scope.child();
    this.questionScope = this.scope.child();
    this.recordings = new RunRecordings(page, this.scope);
    this.isTimed = signal(isTimed(page.learner));
    this.pointsOnOffer = signal(this.exercise.points.most);
    this.tally = signal<Tally>({ score: 0, errors: 0, missed: setup.revised ?? [], hadError: false });
  }

  begin(): void {
    this.scope.after("first question", readyMs, () => this.whenNotPaused(() => this.ask(1)));
  }

  end(): void {
    this.scope.end();
  }

  get exercise(): Exercise {
    return this.setup.exercise;
  }

  /** How many questions it asks. */
  get length(): number {
    return this.setup.questions.length;
  }

  get question(): Question {
    return this.setup.questions[Math.max(1, this.questionNumber.peek()) - 1]!;
  }

  /** Files to prefetch: the answer's recording, and the pictures of the next question. */
  get filesToPrefetch(): { recording: string; pictures: string[] } {
    return {
      recording: this.question.recording,
      pictures: this.setup.questions[this.questionNumber.peek()]?.pictures ?? [],
    };
  }

  get acceptsTaps(): boolean {
    return !this.answered.peek() && !this.scope.pending("rest");
  }

  /** Handles a right answer: adds its points, says it, and goes on to the next question. */
  solve(points = this.pointsOnOffer.peek()): void {
    if (this.answered.peek()) return;
    batch(() => {
      this.answered.value = true;
      this.pointsLostToTime += this.exercise.points.most - this.pointsOnOffer.peek();
      this.deductPoints(-points);
      this.stopCountdown();
      this.showMark("right");
    });
    this.page.noteUse();
    this.storeResultIfLast();
    this.recordings.stop(this.questionScope);
    const { recording, recordingAtOnce, ignoreTapsMs: ownRest = ignoreTapsMs.right } = this.afterAnswer;
    this.scope.after("rest", ownRest, () => {});
    this.page.playEffect("quizGood");
    const wait = recordingAtOnce ? 0 : markMs.right;
    if (recording) this.questionScope.after("recording", wait, () => this.playAnswer(wait));
    else this.continueAfterAnswer();
  }

  /**
   * Called when the right answer shows, and the learner only has to go on. Nothing changes the question's points any
   * more: after the last one the result is stored.
   */
  noteAnswerShown(): void {
    this.storeResultIfLast(this.exercise.points.most);
  }

  /** Handles a question that has no answer: adds its points and goes on. */
  private passWithoutAnswer(): void {
    batch(() => {
      this.answered.value = true;
      this.deductPoints(-this.exercise.points.most);
    });
    this.storeResultIfLast();
    this.continueAfterAnswer();
  }

  /** Counts a wrong or half right attempt. The question stays. */
  countError(mark: "wrong" | "half" = "wrong"): void {
    batch(() => {
      this.tally.value = withError(this.tally.peek(), this.question, this.exercise.points);
      this.signalError(mark);
    });
    this.scope.after("rest", ignoreTapsMs.wrong, () => {});
  }

  /** Shows and sounds a wrong attempt, without counting it. */
  signalError(mark: "wrong" | "half" = "wrong"): void {
    this.showMark(mark);
    this.page.playEffect(mark === "half" ? "pause" : "quizBad");
  }

  deductPoints(points: number): void {
    this.tally.value = withScore(this.tally.peek(), -points);
  }

  /** The next recording is said to be loading if it isn't ready soon. */
  showLoadingIfSlow(waited = 0): void {
    this.recordings.showLoadingAfter(this.questionScope, loadingNoticeMs - waited);
  }

  /** Plays a recording of the question being asked. */
  playRecording(path: string, ended?: (wasHeard: boolean) => void, delayMs?: number): void {
    this.recordings.play(path, this.questionScope, ended, delayMs);
  }

  /** Switched off, the points on offer stay what they are; switched on, they fall again from the next question on. */
  toggleTimer(): void {
    const { kept } = this.page.learner;
    this.isTimed.value = !this.isTimed.peek();
    if (this.isTimed.peek()) {
      kept.remove(timerKey);
    } else {
      kept.set(timerKey, "off");
      this.stopCountdown();
    }
  }

  /** From now on the points on offer fall, unless the learner has switched that off. */
  startPointsCountdown(ms: number, waitMs: number): void {
    if (!this.isTimed.peek() || this.answered.peek()) return;
    const scope = this.questionScope;
    scope.after("countdown", waitMs, () => {
      this.countdown.value = { kind: "points", ms, state: "running" };
      for (const step of [1, 2, 3]) {
        scope.after(`points ${step}`, fadeInMs + step * stepShare * ms, () => {
          this.pointsOnOffer.value = this.exercise.points.most - step * pointsPerStep;
        });
      }
    });
  }

  /** Gives the question a time limit, which begins after a wait. */
  startTimeLimit(ms: number, waitMs: number, over: () => void): void {
    this.questionScope.after("countdown", waitMs, () => {
      this.countdown.value = { kind: "limit", ms, state: "running" };
      this.questionScope.after("limit", fadeInMs + ms, () => {
        this.stopCountdown("over");
        this.pointsLostToTime += this.exercise.points.most;
        over();
      });
    });
  }

  stopCountdown(state: "stopped" | "over" = "stopped"): void {
    for (const name of ["countdown", "limit", "points 1", "points 2", "points 3"]) {
      this.questionScope.cancel(name);
    }
    const countdown = this.countdown.peek();
    if (countdown?.state === "running") this.countdown.value = { ...countdown, state };
  }

  private get afterAnswer() {
    return this.question.afterAnswer ?? this.exercise.afterAnswer;
  }

  private ask(number: number): void {
    this.questionScope.end();
    this.questionScope = this.scope.child();
    batch(() => {
      this.tally.value = forNextQuestion(this.tally.peek());
      this.answered.value = false;
      this.countdown.value = null;
      this.pointsOnOffer.value = this.exercise.points.most;
      this.recordings.isLoading.value = false;
      this.questionNumber.value = number;
      this.renderQuestion.value = this.question.ask(this);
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
    const step = () => this.whenNotPaused(() => (next > this.length ? this.finish() : this.ask(next)));
    const wait = next > this.length ? resultsMs : nextMs;
    if (wait > 0) this.questionScope.after("next", wait, step);
    else step();
  }

  /** Stores the result with the last answer: the learner may leave while its recording still plays. */
  private storeResultIfLast(pointsToCome = 0): void {
    const left = this.setup.questions.slice(this.questionNumber.peek());
    if (this.showResult || left.some(({ answersItself }) => !answersItself)) return;
    const { errors, missed, ...tally } = this.tally.peek();
    const score = tally.score + pointsToCome + left.length * this.exercise.points.most;
    const most = this.length * this.exercise.points.most;
    this.showResult = this.setup.storeResult({
      slot: this.exercise.slot,
      score,
      most,
      errors,
      missed,
      lostToTime: 2 * this.pointsLostToTime > most - score,
      isRevision: this.setup.revised !== null,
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

  /** Runs a step, or in a pause waits with it until the page resumes. */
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
