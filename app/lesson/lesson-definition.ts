// The code for each kind of lesson, in `app/players`, turns a lesson's content into a `LessonDefinition`. The lesson
// page does the rest: timing, panels, settings, results and navigation.

import type { ReadonlySignal } from "@preact/signals";
import type { ComponentType } from "preact";
import type { LessonGroupName, ModuleKey, ScoreSlot } from "../../course/modules.ts";
import type { BackButtonHandler } from "../platform/navigation/back-button.ts";
import type { Platform } from "../platform/platform.ts";
import type { TimerScope } from "../platform/timers.ts";
import type { Learner } from "../progress/learner.ts";
import type { ModuleSettings } from "../progress/module-settings.ts";
import type { Recommendation } from "../progress/recommendation-after-lesson.ts";
import type { PageParameters, Place } from "../screen-addresses.ts";
import type { PanelState } from "./panel-state.ts";
import type { WelcomeExercise, WelcomeExerciseContext } from "./start/welcome-exercise.ts";

/** One step of a lesson, such as an example sentence, the spoken introduction of a section, or the title. */
export interface Step {
  /**
   * The number of the item that this step shows. It is stored as the learner's position. Null if a lesson never resumes
   * at this step.
   */
  item: number | null;
  fast: string;
  /**
   * Address of the slow recording. Without one, the fast recording plays only once, whatever playback order the
   * learner chose.
   */
  slow?: string;
  /** Plays only one recording, whatever playback order the learner chose, and doesn't ask them to repeat it. */
  playsOnce?: boolean;
  /** The wait after a recording. Default: the interval chosen by the learner. With 0 the next step follows at once. */
  waitMs?: number;
  animationBeforeMs?: number;
  picture?: string;
  tapAdvances?: boolean;
  animationAfterMs?: number;
  /**
   * Whether a move passes over this step. Called at every move, because the answer can change, for example when the
   * learner switches extra examples on.
   */
  isSkipped?(move: StepMove): boolean;
}

export interface StepMove {
  direction: "next" | "previous";
  by: "clock" | "arrow" | "key" | "swipe";
  from: number;
}

export interface LessonDefinition {
  module: ModuleKey;
  lessonNumber: number;
  lessonTitle: string;
  /**
   * The name that menus use for this lesson, and its translation, if they differ from the title. The start cover shows
   * both.
   */
  menuName?: readonly string[];
  accentColor: string;
  coverPicture?: string;
  introTips: readonly number[];
  createWelcomeExercise?(context: WelcomeExerciseContext): WelcomeExercise;
  recordingDelayMs: number;
  steps: readonly Step[];
  /**
   * Number of the item at which the lesson counts as finished, even if the learner leaves there. Default: the highest
   * item of the steps.
   */
  lastItem?: number;
  /**
   * Returns the index of the step at which the lesson resumes, if the learner left it at `item`. Default: the last step
   * of the item.
   */
  resumeAt?(item: number): number;
  LessonView: ComponentType<{ page: LessonPage }>;
  BarNote?: ComponentType<{ page: LessonPage }>;
  /**
   * Called when the learner first opens the exercises. Resolves to null if they can't be opened now and the learner has
   * been told why.
   */
  exercises?(page: LessonPage): Promise<ExerciseArea | null>;
  /**
   * The lesson's group, such as "Endings". It decides which exercises the lesson has. Undefined for lessons without
   * exercises of their own.
   */
  exerciseGroup?: LessonGroupName;
  /** Why the exercises can't be opened yet. The start cover shows this text instead of the exercise button. */
  refusal?: string;
  /** What would unlock the exercises: taking `lessonCount` more lessons, beginning with number `firstLesson`. */
  unlockedBy?: { firstLesson: number; lessonCount: number };
  /**
   * Number of the page with the exercises for the lesson's whole category. Set only if the lesson has no exercises of
   * its own.
   */
  exercisePage?: number;
  exercisesOnly?: boolean;
  ofFlashCards?: boolean;
  /**
   * True for lessons on verb endings. They always show both languages, and their settings leave out playback and text.
   */
  teachesEndings?: boolean;
  /**
   * Shows texts with masculine and feminine words in color, in lessons on grammatical gender. `isSentence` is false for
   * an English text with Spanish words in it.
   */
  GenderColoredText?: ComponentType<{ text: string; isSentence?: boolean }>;
  openAudioCourse?(page: LessonPage): void;
  extraNote?: string;
  CoverExtra?: ComponentType;
}

/** The part of the lesson page that shows exercises. `app/exercise` implements it. */
export interface ExerciseArea extends BackButtonHandler {
  ExerciseView: ComponentType;
  Banner: ComponentType;
  /** Opens the exercise menu. With `isRevision`, the next exercise asks only the questions missed in the last one. */
  open(isRevision: boolean): void;
  leave(): void;
}

/** What the code of lessons and exercises can use of the page around it: state, timers and actions. */
export interface LessonPage {
  readonly platform: Platform;
  readonly learner: Learner;
  readonly lesson: LessonDefinition;
  readonly view: ReadonlySignal<LessonViewName>;
  readonly step: ReadonlySignal<number>;
  readonly lastMove: ReadonlySignal<"next" | "previous" | "jump">;
  readonly isBetweenRecordings: ReadonlySignal<boolean>;
  /** During a pause nothing starts to play. Recordings that are due then start after it. */
  readonly paused: ReadonlySignal<boolean>;
  readonly moduleSettings: ReadonlySignal<ModuleSettings>;
  readonly recommendedNext: Recommendation;
  readonly panels: PanelState;
  /** Timers that are cancelled when the page closes. Each exercise has a child scope. */
  readonly scope: TimerScope;

  nextStep(by?: StepMove["by"]): void;
  previousStep(by?: StepMove["by"]): void;
  jumpTo(step: number): void;
  /** Plays the current step's fast recording again, or `instead` if it is given. Then the lesson continues. */
  repeatFast(instead?: string): void;
  repeatSlow(instead?: string): void;
  togglePause(): void;
  restartWait(): void;

  openExercises(isRevision?: boolean): void;
  /**
   * Call when a lesson or exercise starts. The app then offers to resume this page, and counts today as a day of
   * learning.
   */
  markStarted(): void;
  recordDayOfUse(): void;
  /** Call after the last question. Marks the lesson as taken, and no longer offers to resume this page. */
  endExercise(result: ExerciseResult): void;

  changeSetting<Name extends keyof ModuleSettings>(name: Name, value: ModuleSettings[Name]): void;
  playSoundEffect(name: string): void;
  openLesson(lesson: number): void;
  leaveFor(place: Place, parameters?: PageParameters): void;
}

export type LessonViewName = "cover" | "tips" | "lesson" | "end" | "exercises";

export interface ExerciseResult {
  slot: ScoreSlot;
  /** Can be negative, because hints and errors cost points. */
  score: number;
  maxScore: number;
  errors: number;
  /** Numbers of the missed questions, from 1, in the order in which they were first missed. */
  missed: readonly number[];
  lostPointsToTime: boolean;
  /** Only missed questions were asked. The score isn't stored. */
  isRevision: boolean;
}

export interface ExerciseGrade {
  percent: number;
  medal: "fluency" | "gold" | "silver" | "bronze" | null;
  /** Whether the results call it a new best score. They don't without a medal. */
  isBest: boolean;
  /** Whether the results say that the best scores of easier exercises rose, too. */
  raisesEasier: boolean;
  offersRevision: boolean;
}
