import { computed, signal } from "@preact/signals";
import type { Platform } from "../platform/platform.ts";
import { commonSoundAddress, playSoundEffect } from "../platform/sound/common-sounds.ts";
import type { Learner } from "../progress/learner.ts";
import type { ModuleSettings } from "../progress/module-settings.ts";
import type { RecordingSpeed } from "../progress/playback-order.ts";
import { type Recommendation, recommendationAfterLesson } from "../progress/recommendation-after-lesson.ts";
import { bestScoresOfLesson, isLessonTaken, moduleScores } from "../progress/scores.ts";
import { readStored } from "../progress/stored-list.ts";
import type { PageParameters, Place } from "../screen-addresses.ts";
import { adjacentLesson } from "./adjacent-lesson.ts";
import type {
  ExerciseArea,
  LessonDefinition,
  LessonPage,
  LessonViewName,
  StepMove,
} from "./lesson-definition.ts";
import { LessonPageNavigation } from "./lesson-page-navigation.ts";
import { LessonSettings } from "./lesson-settings.ts";
import { PanelState } from "./panel-state.ts";
import { ResumePosition } from "./resume-position.ts";
import { PicturePreloader } from "./slides/picture-preloader.ts";
import { enabledArrows, stepAfter } from "./slides/step-navigation.ts";
import { StepPlayback } from "./slides/step-playback.ts";
import { IntroTips } from "./start/intro-tips.ts";

const slideInMs = 800;
const fadeInMs = 500;

/** The state of a lesson page, with all actions that components can call. */
export class LessonPageState implements LessonPage {
  readonly view = signal<LessonViewName>("cover");
  readonly step = signal(0);
  readonly lastMove = signal<"next" | "previous" | "jump">("jump");
  readonly arrows = computed(() => enabledArrows(this.lesson.steps, this.step.value));
  readonly isBetweenRecordings = computed(() => this.playback.wait.value !== null);
  readonly title: string;
  /** A random number that chooses the learning tip. Drawn once, so that the tip doesn't change while the page is open. */
  readonly learningTipChance: number;
  readonly scope;
  readonly position: ResumePosition;
  readonly playback: StepPlayback;
  readonly tips: IntroTips;
  readonly panels: PanelState;
  readonly settings: LessonSettings;
  readonly navigation: LessonPageNavigation;
  private mayResume = true;
  private readonly pictures: PicturePreloader;
  readonly exercises = signal<ExerciseArea | null>(null);
  readonly exercisesFailed = signal(false);
  private exercisesPromise: Promise<ExerciseArea | null> | undefined;

  constructor(
    readonly platform: Platform,
    readonly learner: Learner,
    readonly lesson: LessonDefinition,
  ) {
    this.scope = platform.scope;
    this.settings = new LessonSettings(platform, learner, lesson);
    this.navigation = new LessonPageNavigation(platform, learner, lesson);
    this.position = new ResumePosition(this.navigation, lesson);
    this.pictures = new PicturePreloader(lesson.steps, (address) => platform.requests.readBytes(address));
    this.title = lesson.ofFlashCards ? "TAVLO Flash Cards" : lesson.lessonTitle;
    this.learningTipChance = platform.random();
    this.navigation.restoreLastMenu();
    this.playback = new StepPlayback({
      steps: lesson.steps,
      speech: platform.sound.speech,
      scope: this.scope,
      recordingDelayMs: lesson.recordingDelayMs,
      playbackOrder: () => this.moduleSettings.value.playback,
      intervalMs: () => Number(this.moduleSettings.value.interval) * 1000,
      onHeard: () => this.markTakenAtLastItem(),
      onNext: () => this.nextStep("clock"),
      onSoundInterrupted: () => this.panels.toggle("pause"),
      hasOverlay: () => this.panels.hasOverlay,
    });
    const { playback } = this;
    this.tips = new IntroTips({ platform, learner, lesson, playback, onEnd: () => this.startLesson() });
    this.panels = new PanelState(this.playback, this.settings, this.scope);
    this.scope.onEnd(this.paused.subscribe((paused) => this.settings.muteMusic(paused)));
  }

  get paused() {
    return this.playback.paused;
  }

  onPageReady = (): void => {
    this.settings.storeSettings({ interval: this.moduleSettings.value.interval });
    const item = this.position.itemToResume;
    this.preloadMedia(item === null ? 0 : this.resumeStep(item));
  };

  startLesson = (): void => {
    const { lesson, position, playback } = this;
    const isFromCover = this.view.value === "cover" || this.view.value === "tips";
    // A tap on the title starts the lesson again, except in grammar, where lessons are long.
    const resumes = this.mayResume && (isFromCover || lesson.module === "block");
    const item = resumes ? position.itemToResume : null;
    this.panels.closeWithoutResuming();
    this.exercises.peek()?.leave();
    playback.stopSound();
    this.playSoundEffect(isFromCover ? "blank" : "transition");
    position.markStarted();
    this.settings.playMusic("lesson");
    if (this.tips.showNext()) {
      this.view.value = "tips";
      return;
    }
    this.view.value = "lesson";
    if (item !== null || lesson.module === "convo") playback.skipFirstDelay();
    this.show(item === null ? 0 : this.resumeStep(item), "jump");
  };

  /** Starts the lesson from its beginning. Later starts on this page also begin there instead of resuming. */
  restartLesson = (): void => {
    this.mayResume = false;
    this.startLesson();
  };

  nextStep = (by: StepMove["by"] = "arrow"): void => {
    if (by !== "clock" && this.isPictureMoving) return;
    const next = stepAfter(this.lesson.steps, { direction: "next", by, from: this.step.value });
    if (next !== null) this.show(next, "next");
    else this.endLesson();
  };

  previousStep = (by: StepMove["by"] = "arrow"): void => {
    if (this.isPictureMoving) return;
    const previous = stepAfter(this.lesson.steps, { direction: "previous", by, from: this.step.value });
    if (previous !== null) this.show(previous, "previous");
  };

  jumpTo = (step: number): void => this.show(step, "jump");

  repeatFast = (instead?: string): void => this.replay("fast", instead);
  repeatSlow = (instead?: string): void => this.replay("slow", instead);
  restartWait = (): void => this.playback.restartWait();

  private replay(speed: RecordingSpeed, instead?: string): void {
    this.panels.endPause();
    this.playback.replay(speed, instead);
  }

  private show(index: number, move: "next" | "previous" | "jump"): void {
    this.panels.endPause();
    const before = this.lesson.steps[this.step.value];
    const step = this.lesson.steps[index]!;
    this.lastMove.value = move;
    this.step.value = index;
    if (step.picture && step.picture !== before?.picture) {
      this.scope.after("picture", move === "jump" ? fadeInMs : slideInMs, () => {});
    }
    if (step.item !== null) this.position.saveItem(step.item);
    this.preloadMedia(index);
    this.playback.show(step);
  }

  private preloadMedia(index: number): void {
    const steps = this.lesson.steps.slice(index, index + 2);
    const sounds = steps.flatMap(({ fast, slow }) => (slow ? [fast, slow] : [fast]));
    this.pictures.preloadFrom(index, this.platform.sound.prepare(sounds));
  }

  /** True while a picture slides in. The arrows are ignored meanwhile, so that a double tap doesn't skip an item. */
  private get isPictureMoving(): boolean {
    return this.scope.pending("picture");
  }

  private resumeStep(item: number): number {
    const { steps, resumeAt } = this.lesson;
    const index = resumeAt ? resumeAt(item) : steps.findLastIndex((step) => step.item === item);
    const nearest = (direction: StepMove["direction"], from: number) =>
      stepAfter(steps, { direction, by: "clock", from });
    // Goes back if all later steps are skipped, such as extra examples that are now switched off.
    return nearest("next", index - 1) ?? nearest("previous", index) ?? 0;
  }

  /** Marks the lesson as taken once its last sentence was heard, even if the learner leaves before the end screen. */
  private markTakenAtLastItem(): void {
    const { steps } = this.lesson;
    const { item } = steps[this.step.value]!;
    const isLast = stepAfter(steps, { direction: "next", by: "clock", from: this.step.value }) === null;
    if (isLast || (item !== null && this.position.isAtEnd(item))) this.markTaken();
  }

  private markTaken(): void {
    this.position.markFinished();
    this.navigation.markTaken();
  }

  private endLesson(): void {
    this.markTaken();
    this.view.value = "end";
    this.playback.playSound(commonSoundAddress("endSound"));
  }

  togglePause = (): void => {
    const { panels, view } = this;
    panels.isKnowledgePanelOpen.value = false;
    if (view.value === "cover") {
      if (this.lesson.steps.length > 0) this.startLesson();
    } else if (panels.openPanel.value !== "none" || this.paused.value) {
      panels.close();
    } else if (view.value === "lesson") {
      this.playSoundEffect("pause");
      panels.toggle("pause");
    }
  };

  get moduleSettings() {
    return this.settings.moduleSettings;
  }

  changeSetting = <Name extends keyof ModuleSettings>(name: Name, value: ModuleSettings[Name]): void => {
    this.settings.changeSetting(name, value);
  };

  openKnowledgePanel = (): void => {
    this.playSoundEffect("transition");
    this.panels.isKnowledgePanelOpen.value = true;
  };

  playSoundEffect = (name: string): void => playSoundEffect(this.platform, name);

  openExercises = (isRevision = false): void => {
    if (!this.lesson.exercises || this.lesson.refusal) return;
    this.exercisesFailed.value = false;
    this.panels.closeWithoutResuming();
    this.playback.stopSound();
    this.playSoundEffect("transition");
    const before = this.view.value;
    this.view.value = "exercises";
    // Whether the learner still waits for the exercises. They may have gone back while these load.
    const isWaiting = () => this.view.value === "exercises";
    // Goes back to the lesson or the cover. The next tap loads the exercises again.
    const returnToView = () => {
      this.exercisesPromise = undefined;
      if (!isWaiting()) return;
      this.view.value = before;
      if (before === "lesson") this.jumpTo(this.step.value);
    };
    this.exercisesPromise ??= this.lesson.exercises(this);
    this.exercisesPromise.then(
      (exercises) => {
        if (!exercises) return returnToView();
        if (!isWaiting()) return;
        this.settings.playMusic("exercises");
        exercises.open(isRevision);
        this.exercises.value = exercises;
      },
      (error) => {
        console.error(error);
        // Shows the message only once, although a double tap runs this code twice.
        if (isWaiting()) this.exercisesFailed.value = true;
        returnToView();
      },
    );
  };

  markStarted = (): void => this.position.markStarted();
  recordDayOfUse = (): void => this.navigation.recordDayOfUse();

  endExercise = (): void => {
    this.navigation.markTaken();
    this.navigation.clearSavedPage();
    this.navigation.sendPosition();
  };

  /**
   * What the app recommends after this lesson. It recommends the exercises of the lesson's category only if their
   * page is the next lesson.
   */
  get recommendedNext(): Recommendation {
    const { module, lessonNumber, exercisePage, exerciseGroup = null } = this.lesson;
    const next = adjacentLesson(this.navigation, { module, lesson: lessonNumber }, "next");
    const isCategoryNext = next.module === module && next.lesson === exercisePage;
    const scores = readStored(this.learner, moduleScores(module));
    return recommendationAfterLesson(
      isCategoryNext ? "Block" : exerciseGroup,
      bestScoresOfLesson(scores, isCategoryNext ? next.lesson : lessonNumber),
    );
  }

  /** Whether the learner has taken the lesson, but not yet its exercises. */
  get areExercisesDue(): boolean {
    const { module, lessonNumber } = this.lesson;
    const best = readStored(this.learner, moduleScores(module))[lessonNumber - 1];
    return isLessonTaken(best) && this.recommendedNext === "exercises";
  }

  leaveFor = (place: Place, parameters?: PageParameters): void => this.navigation.leaveFor(place, parameters);
  openLesson = (lesson: number): void => this.leaveFor({ module: this.lesson.module, lesson });

  /**
   * How many times the learner can go back without leaving this page: from an exercise to the exercise menu, and from
   * there to the start cover.
   */
  get backStepsInPage(): number {
    const { module, lessonNumber, exercisesOnly } = this.lesson;
    if (this.view.value === "cover") return 0;
    // From the combined verb practice, "back" leads to the menu instead of the start cover, because the practice has
    // only one exercise.
    const hasCover = !exercisesOnly && !(module === "verb" && lessonNumber === 0);
    return this.stepsInExercises + Number(hasCover);
  }

  private get stepsInExercises(): number {
    return this.view.value === "exercises" ? (this.exercises.value?.backStepsInPage ?? 0) : 0;
  }

  goBack = (): void => {
    this.navigation.cancelSend();
    if (this.panels.openPanel.value === "dictionary") this.panels.openPanel.value = "none";
    else if (this.stepsInExercises > 0) this.exercises.peek()!.goBack();
    else if (this.backStepsInPage > 0) this.navigation.reopenAtCover();
    else this.navigation.openLastMenu();
  };
}
