import { computed, signal } from "@preact/signals";
import { commonSound, playEffect } from "../platform/common-sounds.ts";
import type { Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import { type WayOn, wayOnFrom } from "../progress/next-step.ts";
import type { ModuleOptions } from "../progress/presentation-options.ts";
import { bestScores, scores, takenLessons } from "../progress/scores.ts";
import { readKept } from "../progress/stored-list.ts";
import type { LessonPlace, Parameters, Place } from "../screen-addresses.ts";
import { IntroTips } from "./intro-tips.ts";
import { LessonNavigation } from "./lesson-navigation.ts";
import { PanelState } from "./panel-state.ts";
import { PicturePreloader } from "./picture-preloader.ts";
import type { Exercises, LessonPage, Move, PagePart, Player } from "./player.ts";
import { Presentation } from "./presentation.ts";
import { ResumePosition } from "./resume-position.ts";
import { Settings } from "./settings.ts";
import { availableArrows, stepAfter } from "./step-navigation.ts";

const slideInMs = 800;
const fadeInMs = 500;

/** The state of a lesson page and everything that can be done on it. The views only show it and call it. */
export class LessonPageState implements LessonPage {
  readonly view = signal<PagePart>("cover");
  readonly step = signal(0);
  readonly movedBy = signal<"next" | "previous" | "jump">("jump");
  readonly arrows = computed(() => availableArrows(this.player.steps, this.step.value));
  readonly isBetweenRecordings = computed(() => this.presentation.wait.value !== null);
  /** May hold course markup. */
  readonly title: string;
  /** Chooses the learning tip, which is one for as long as the page stands. */
  readonly tipChance: number;
  readonly scope;
  readonly position: ResumePosition;
  readonly presentation: Presentation;
  readonly tips: IntroTips;
  readonly panels: PanelState;
  readonly settings: Settings;
  readonly navigation: LessonNavigation;
  /** False once the learner chose to start the lesson from its beginning. */
  private mayContinue = true;
  private readonly pictures: PicturePreloader;
  /** Made when they are first opened. */
  readonly exercises = signal<Exercises | null>(null);
  /** Their files could not be had; the learner is told. */
  readonly exercisesFailed = signal(false);
  private exercisesPromise: Promise<Exercises | null> | undefined;

  constructor(
    readonly platform: Platform,
    readonly learner: Learner,
    readonly player: Player,
  ) {
    this.scope = platform.scope;
    this.settings = new Settings(platform, learner, player);
    this.navigation = new LessonNavigation(platform, learner, player);
    this.position = new ResumePosition(this.navigation, player);
    this.pictures = new PicturePreloader(player.steps, (address) => platform.requests.readBytes(address));
    this.title = player.ofFlashCards ? "Tavlo Flash Cards" : player.lessonTitle;
    this.tipChance = platform.random();
    this.navigation.restoreMenu();
    this.presentation = new Presentation({
      steps: player.steps,
      speech: platform.sound.speech,
      scope: this.scope,
      recordingDelayMs: player.recordingDelayMs,
      mode: () => this.options.value.playback,
      intervalMs: () => Number(this.options.value.interval) * 1000,
      onHeard: () => this.markTakenAtLastItem(),
      onNext: () => this.nextStep("clock"),
      onSoundInterrupted: () => this.panels.toggle("pause"),
      isCovered: () => this.panels.hasOverlay,
    });
    const { presentation } = this;
    this.tips = new IntroTips({ platform, learner, player, presentation, onEnd: () => this.startLesson() });
    this.panels = new PanelState(this.presentation, this.settings, this.scope);
    this.scope.onEnd(this.paused.subscribe((paused) => this.settings.muteMusic(paused)));
  }

  get paused() {
    return this.presentation.paused;
  }

  /** What a page does once it stands: the server learns the options, and the first recordings load. */
  onPageReady = (): void => {
    this.settings.keepOptions({ interval: this.options.value.interval });
    const item = this.position.itemLeftOff;
    this.prepareSounds(item === null ? 0 : this.stepOfItem(item));
  };

  // The presentation

  startLesson = (): void => {
    const { player, position, presentation } = this;
    const isFromCover = this.view.value === "cover" || this.view.value === "slides";
    // A tap on the title begins a lesson again. Only one of grammar, which is long, goes on where it was.
    const mayResume = this.mayContinue && (isFromCover || player.module === "block");
    const item = mayResume ? position.itemLeftOff : null;
    this.panels.closeWithoutResuming();
    this.exercises.peek()?.leave();
    presentation.silence();
    this.playEffect(isFromCover ? "blank" : "transition");
    position.recordStart();
    this.settings.playMusic("lesson");
    if (this.tips.showNext()) {
      this.view.value = "slides";
      return;
    }
    this.view.value = "lesson";
    if (item !== null) presentation.skipFirstDelay();
    this.show(item === null ? 0 : this.stepOfItem(item), "jump");
  };

  /** From here on every start of the lesson begins at its first item. */
  restartLesson = (): void => {
    this.mayContinue = false;
    this.startLesson();
  };

  nextStep = (by: Move["by"] = "arrow"): void => {
    if (by !== "clock" && this.isPictureMoving) return;
    const next = stepAfter(this.player.steps, { direction: "forward", by, from: this.step.value });
    if (next !== null) this.show(next, "next");
    else this.endLesson();
  };

  previousStep = (by: Move["by"] = "arrow"): void => {
    if (this.isPictureMoving) return;
    const previous = stepAfter(this.player.steps, { direction: "backward", by, from: this.step.value });
    if (previous !== null) this.show(previous, "previous");
  };

  jumpTo = (step: number): void => this.show(step, "jump");

  sayFast = (instead?: string): void => this.presentation.replay("fast", instead);
  saySlow = (instead?: string): void => this.presentation.replay("slow", instead);
  waitAgain = (): void => this.presentation.waitAgain();

  private show(index: number, movedBy: "next" | "previous" | "jump"): void {
    const before = this.player.steps[this.step.value];
    const step = this.player.steps[index]!;
    this.movedBy.value = movedBy;
    this.step.value = index;
    if (step.picture && step.picture !== before?.picture) {
      this.scope.after("picture", movedBy === "jump" ? fadeInMs : slideInMs, () => {});
    }
    if (step.item !== null) this.position.saveLeftOff(step.item);
    this.prepareSounds(index);
    this.presentation.show(step);
  }

  /** The recordings of the step and of the one after it, then pictures. */
  private prepareSounds(index: number): void {
    const steps = this.player.steps.slice(index, index + 2);
    const sounds = steps.flatMap(({ fast, slow }) => (slow ? [fast, slow] : [fast]));
    this.pictures.preloadFrom(index, this.platform.sound.prepare(sounds));
  }

  /** Arrows rest while a picture moves, so that a hasty double tap leaves no item out. */
  private get isPictureMoving(): boolean {
    return this.scope.pending("picture");
  }

  private stepOfItem(item: number): number {
    const { steps, resumeAt } = this.player;
    const index = resumeAt ? resumeAt(item) : steps.findLastIndex((step) => step.item === item);
    const move: Move = { direction: "forward", by: "clock", from: index - 1 };
    return (index < 0 ? null : stepAfter(steps, move)) ?? 0;
  }

  /** A lesson counts as taken once its last sentence was heard, wherever the learner goes then. */
  private markTakenAtLastItem(): void {
    const { steps } = this.player;
    const { item } = steps[this.step.value]!;
    const isLast = stepAfter(steps, { direction: "forward", by: "clock", from: this.step.value }) === null;
    if (isLast || (item !== null && this.position.isAtEnd(item))) this.markTaken();
  }

  private markTaken(): void {
    this.position.recordEnd();
    this.navigation.markTaken();
  }

  private endLesson(): void {
    this.markTaken();
    this.view.value = "end";
    this.presentation.say(commonSound("endSound"));
  }

  togglePause = (): void => {
    const { panels, view } = this;
    panels.choosingStars.value = false;
    if (view.value === "cover") {
      // A combined practice has no lesson to start.
      if (this.player.steps.length > 0) this.startLesson();
    } else if (panels.openPanel.value !== "none" || this.paused.value) {
      panels.close();
    } else if (view.value === "lesson") {
      this.playEffect("pause");
      panels.toggle("pause");
    }
  };

  // Settings

  get options() {
    return this.settings.options;
  }

  setOption = <Name extends keyof ModuleOptions>(name: Name, value: ModuleOptions[Name]): void => {
    this.settings.setOption(name, value);
  };

  selectKnowledge = (level: number): void => {
    this.playEffect("shimmer");
    this.settings.setKnowledge(level);
    this.panels.choosingStars.value = false;
  };

  chooseStars = (): void => {
    this.playEffect("transition");
    this.panels.choosingStars.value = true;
  };

  playEffect = (name: string): void => playEffect(this.platform, name);

  // Exercises

  openExercises = (isRevision = false): void => {
    if (!this.player.exercises) return;
    this.exercisesFailed.value = false;
    this.panels.closeWithoutResuming();
    this.presentation.silence();
    this.playEffect("transition");
    const before = this.view.value;
    this.view.value = "exercises";
    // While they load, the learner may go elsewhere.
    const isWaiting = () => this.view.value === "exercises";
    // The lesson goes on, and the next tap tries again.
    const returnToView = () => {
      this.exercisesPromise = undefined;
      if (!isWaiting()) return;
      this.view.value = before;
      if (before === "lesson") this.jumpTo(this.step.value);
    };
    this.exercisesPromise ??= this.player.exercises(this);
    this.exercisesPromise.then(
      (exercises) => {
        if (!exercises) return returnToView();
        if (!isWaiting()) return;
        this.settings.playMusic("exercises");
        exercises.open(isRevision);
        this.exercises.value = exercises;
      },
      (fault) => {
        console.error(fault);
        // Asked for twice, they fail twice: the learner is told once.
        if (isWaiting()) this.exercisesFailed.value = true;
        returnToView();
      },
    );
  };

  recordStart = (): void => this.position.recordStart();
  noteUse = (): void => this.navigation.noteUse();

  endExercise = (): void => {
    this.navigation.markTaken();
    this.navigation.forgetPage();
    this.navigation.sendPosition();
  };

  // Leaving

  /** Whether they have heard a lesson: this one, or an earlier one. */
  hasTaken = ({ module, lesson }: LessonPlace): boolean => {
    const { player, learner } = this;
    const isHere = player.module === module && player.lessonNumber === lesson;
    return isHere || takenLessons(learner).has(`${module}${lesson}`);
  };

  /** What the learner does next. The exercises of a category come after its last lesson. */
  get recommendedNext(): WayOn {
    const { module, lessonNumber, categoryPage, ownExercises = null } = this.player;
    if (categoryPage === lessonNumber + 1) return "exercises";
    return wayOnFrom(ownExercises, bestScores(readKept(this.learner, scores(module)), lessonNumber));
  }

  leaveFor = (place: Place, parameters?: Parameters): void => this.navigation.leaveFor(place, parameters);
  openLesson = (lesson: number): void => this.leaveFor({ module: this.player.module, lesson });

  /** Out of the exercise to the menu of exercises, and to the start cover. */
  get stepsInside(): number {
    const { module, lessonNumber, exercisesOnly } = this.player;
    if (this.view.value === "cover") return 0;
    // The practice of verbs has one exercise: there is no menu of them below its start.
    const hasCover = !exercisesOnly && !(module === "verb" && lessonNumber === 0);
    return this.stepsInExercises + Number(hasCover);
  }

  private get stepsInExercises(): number {
    return this.view.value === "exercises" ? (this.exercises.value?.stepsInside ?? 0) : 0;
  }

  /** One step back: out of the dictionary, the exercise, the lesson, and then out of the page. */
  goBack = (): void => {
    this.navigation.cancelSend();
    if (this.panels.openPanel.value === "dictionary") this.panels.openPanel.value = "none";
    else if (this.stepsInExercises > 0) this.exercises.peek()!.goBack();
    else if (this.stepsInside > 0) this.navigation.openAgain();
    else this.navigation.mainMenu();
  };
}
