import { batch, signal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import type { ExerciseResult, LessonPage } from "../lesson/player.ts";
import type { Scope } from "../platform/time.ts";
import type { Exercise, Question } from "./profile.ts";

/** The learner sees what they take on before the first question comes. */
const readyMs = 1300;
const markMs = { right: 700, wrong: 1000 };
/** A double tap on the right choice must not choose in the next question too. */
const restMs = 500;
/** From a right answer on; then a recording that isn't ready yet is said to be loading. */
const loadingNoticeMs = 2000;
const speechDelayMs = 300;

/** Falling points: each third of the time takes this much off what a right answer earns. */
const pointsPerStep = 5;
const stepShare = 0.333;
const fadeInMs = 200;

export interface Countdown {
  /** "points": what a right answer earns falls in three steps. "limit": the answer must come in time. */
  kind: "points" | "limit";
  ms: number;
  state: "running" | "stopped" | "over";
}

/**
 * One exercise from its first question to its result. Everything timed belongs to its scope or to that of the
 * question being asked, so that nothing fires into the next question or the next thing the learner does.
 */
export class Run {
  readonly scope: Scope;
  /** Ends with the question. */
  questionScope: Scope;
  readonly quizNumQues: number;
  /** The question being asked, from 1; 0 while the learner gets ready. */
  readonly currQuizNum = signal(0);
  readonly currentPts = signal(0);
  /** Every wrong attempt counts. */
  readonly currentErrors = signal(0);
  /** What a right answer earns now. */
  readonly quizPtsCount;
  /** Shown for a moment after an answer. */
  readonly mark = signal<"right" | "wrong" | null>(null);
  readonly countdown = signal<Countdown | null>(null);
  readonly recordingLoads = signal(false);
  readonly draw = signal<() => ComponentChildren>(() => null);
  /** From a right answer to the next question nothing else counts. */
  readonly answered = signal(false);
  private madeError = false;
  /** The recording loaded last, and whether it plays or would, were the page not paused. */
  private spoken = "";
  private speaking = false;

  constructor(
    readonly page: LessonPage,
    readonly exercise: Exercise,
    private readonly questions: readonly Question[],
    /** Numbers of the missed questions, in the order of their first miss. */
    readonly errors: number[],
    readonly errorMode: boolean,
    private readonly done: (result: ExerciseResult) => void,
  ) {
    this.scope = page.scope.child();
    this.questionScope = this.scope.child();
    this.quizNumQues = questions.length;
    this.quizPtsCount = signal(exercise.maxScore);
    const { speech } = page.platform.sound;
    this.scope.onEnd(
      page.paused.subscribe((paused) => {
        if (!this.speaking) return;
        if (paused) speech.pause();
        else speech.play();
      }),
    );
  }

  begin(): void {
    this.scope.after("first question", readyMs, () => this.ask(1));
  }

  end(): void {
    this.scope.end();
  }

  get question(): Question {
    return this.questions[Math.max(1, this.currQuizNum.peek()) - 1]!;
  }

  /** What will be needed soon: the answer's recording, the next question's pictures. */
  get ahead(): { recording: string; pictures: string[] } {
    return {
      recording: this.question.recording,
      pictures: this.questions[this.currQuizNum.peek()]?.pictures ?? [],
    };
  }

  get acceptsTaps(): boolean {
    return !this.answered.peek() && !this.scope.pending("rest");
  }

  /** The right answer: it earns what is on offer, and the run goes on by itself. */
  solve(points = this.quizPtsCount.peek()): void {
    if (this.answered.peek()) return;
    batch(() => {
      this.answered.value = true;
      this.currentPts.value += points;
      this.stopCountdown();
      this.show("right");
    });
    this.silence();
    this.scope.after("rest", restMs, () => {});
    this.page.playSprite("quizGood");
    const { recording, recordingAtOnce } = this.afterAnswer;
    const wait = recordingAtOnce ? 0 : markMs.right;
    if (recording) this.questionScope.after("recording", wait, () => this.speakAnswer(wait));
    else this.goOn();
  }

  /** There is nothing to answer: the question earns its points without a word, and the run goes on. */
  passBy(): void {
    batch(() => {
      this.answered.value = true;
      this.currentPts.value += this.exercise.maxScore;
    });
    this.goOn();
  }

  /** A wrong attempt. The question stays; its first one costs points and notes the question for practice. */
  miss(): void {
    const { number, passing } = this.question;
    batch(() => {
      this.currentErrors.value++;
      if (!passing && !this.errors.includes(number)) this.errors.push(number);
      if (!this.madeError) this.charge(this.exercise.firstMissCosts);
      this.madeError = true;
      this.reject();
    });
  }

  /** Says no without counting anything. */
  reject(): void {
    this.show("wrong");
    this.page.playSprite("quizBad");
  }

  charge(points: number): void {
    this.currentPts.value -= points;
  }

  /** Plays a recording of the question being asked. One that can't play counts as ended. */
  speak(path: string, ended?: () => void, delayMs = speechDelayMs): void {
    const scope = this.questionScope;
    const { speech } = this.page.platform.sound;
    this.silence();
    this.spoken = path;
    speech.load(path, {
      ready: () => {
        scope.cancel("loading notice");
        this.recordingLoads.value = false;
        scope.after("speech", delayMs, () => {
          this.speaking = true;
          if (!this.page.paused.peek()) speech.play();
        });
      },
      ended: () => {
        this.speaking = false;
        ended?.();
      },
    });
    scope.onEnd(() => this.silence());
  }

  private silence(): void {
    const { speech } = this.page.platform.sound;
    if (this.spoken !== "" && speech.path === this.spoken) speech.stop();
    this.spoken = "";
    this.speaking = false;
    this.questionScope.cancel("speech");
  }

  /** From now on the points on offer fall, unless the learner has switched that off. */
  startPoints(ms: number, waitMs: number): void {
    if (this.page.learner.kept.get("quizTimer") !== null || this.answered.peek()) return;
    const scope = this.questionScope;
    scope.after("countdown", waitMs, () => {
      this.countdown.value = { kind: "points", ms, state: "running" };
      for (const step of [1, 2, 3]) {
        scope.after(`points ${step}`, fadeInMs + step * stepShare * ms, () => {
          this.quizPtsCount.value = this.exercise.maxScore - step * pointsPerStep;
        });
      }
    });
  }

  /** Gives the question a time limit, which begins after a wait. */
  startLimit(ms: number, waitMs: number, over: () => void): void {
    this.questionScope.after("countdown", waitMs, () => {
      this.countdown.value = { kind: "limit", ms, state: "running" };
      this.questionScope.after("limit", fadeInMs + ms, () => {
        this.stopCountdown("over");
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
    this.madeError = false;
    batch(() => {
      this.answered.value = false;
      this.countdown.value = null;
      this.recordingLoads.value = false;
      this.currQuizNum.value = number;
      this.draw.value = this.question.ask(this);
    });
    const { fullPointsAfterMs, maxScore } = this.exercise;
    if (fullPointsAfterMs === undefined) return;
    // Until then a quick answer earns what the question before had come down to.
    this.scope.after(`full points ${number}`, fullPointsAfterMs, () => {
      this.quizPtsCount.value = maxScore;
    });
  }

  private speakAnswer(waited: number): void {
    this.questionScope.after("loading notice", loadingNoticeMs - waited, () => {
      this.recordingLoads.value = true;
    });
    this.speak(this.question.recording, () => this.goOn());
  }

  private goOn(): void {
    const { nextMs, resultsMs } = this.afterAnswer;
    const next = this.currQuizNum.peek() + 1;
    const step = () => this.whenNotPaused(() => (next > this.quizNumQues ? this.finish() : this.ask(next)));
    const wait = next > this.quizNumQues ? resultsMs : nextMs;
    if (wait > 0) this.questionScope.after("next", wait, step);
    else step();
  }

  private finish(): void {
    this.end();
    const { currentQuiz, maxScore } = this.exercise;
    this.done({
      currentQuiz,
      maxScore,
      currentPts: this.currentPts.peek(),
      quizNumQues: this.quizNumQues,
      currentErrors: this.currentErrors.peek(),
      errors: this.errors,
      errorMode: this.errorMode,
    });
  }

  private show(mark: "right" | "wrong"): void {
    this.mark.value = mark;
    this.scope.after("mark", markMs[mark], () => {
      this.mark.value = null;
    });
  }

  /** A step that falls due in a pause is taken at the resume. */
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
