// Defines how a player plugs into the lesson page. All lessons share this page, and each module has a player: it
// defines the steps of a lesson and shows one of them. The page does the rest: timing, panels, settings, results and
// navigation.

import type { ReadonlySignal } from "@preact/signals";
import type { ComponentType } from "preact";
import type { SplitByGender } from "../../course/gender-segments.ts";
import type { ExerciseSlot, LessonGroup, ModuleKey } from "../../course/modules.ts";
import type { BackNavigation } from "../platform/back-navigation.ts";
import type { Platform } from "../platform/platform.ts";
import type { Scope } from "../platform/timers.ts";
import type { Learner } from "../progress/learner.ts";
import type { NextStep } from "../progress/next-step.ts";
import type { ModuleOptions } from "../progress/presentation-options.ts";
import type { Parameters, Place } from "../screen-addresses.ts";
import type { FirstWordContext, FirstWordExercise } from "./first-word-exercise.ts";
import type { PanelState } from "./panel-state.ts";

/** One step of a lesson, such as an example sentence, the spoken introduction of a section, or the title. */
export interface Step {
  /**
   * The number of the step's item, which is stored as the learner's position. Null for steps where a lesson never
   * resumes.
   */
  item: number | null;
  fast: string;
  /** Address of the slow recording. Without one, the fast recording is played once in every playback mode. */
  slow?: string;
  /**
   * Plays one recording in this step, whatever the playback mode. If a pause interrupts the wait after the recording,
   * the wait starts again in full.
   */
  playsOnce?: boolean;
  /**
   * How long to wait after a recording, instead of the interval chosen by the learner. With 0 the next step follows
   * immediately.
   */
  waitMs?: number;
  /** Extra delay before the recording, for an animation. */
  delayBeforeMs?: number;
  /** Address of the step's picture. It stays if the next step has the same one, and a different picture slides in. */
  picture?: string;
  /** A tap on the picture goes to the next step instead of pausing. */
  tapAdvances?: boolean;
  /** Extra delay between the recording and the wait, for an animation. */
  delayAfterMs?: number;
  /**
   * Whether a move to the next or previous step skips this one. Called at every move, because a switch on the page can
   * change the answer.
   */
  isSkipped?(move: Move): boolean;
}

export interface Move {
  direction: "forward" | "backward";
  by: "clock" | "arrow" | "key" | "swipe";
  /** Index of the step where the move starts. */
  from: number;
}

/** What a module provides for the shared lesson page. */
export interface Player {
  module: ModuleKey;
  lessonNumber: number;
  /** The title of the lesson. May contain course markup. */
  lessonTitle: string;
  /** The lesson's name in menus, if it differs from the title. For example "Porque, por eso" and its translation. */
  menuName?: readonly string[];
  accent: string;
  coverPicture?: string;
  /** Numbers of the tip slides that are shown before a learner's first lessons of this module. */
  tipSlides: readonly number[];
  /** Creates the small exercise with the lesson's first word, which follows the first tip. */
  makeFirstWord?(context: FirstWordContext): FirstWordExercise;
  /** Delay between a recording being loaded and its start. */
  recordingDelayMs: number;
  steps: readonly Step[];
  /**
   * The item from which a lesson counts as finished: if the learner leaves there or later, it starts from its beginning
   * next time. Default: the highest item of the steps.
   */
  lastItem?: number;
  /** Index of the step where a lesson left at this item resumes. Default: the last step of that item. */
  resumeAt?(item: number): number;
  LessonView: ComponentType<{ page: LessonPage }>;
  /** A short note beside the title in the page's top bar. */
  BarNote?: ComponentType<{ page: LessonPage }>;
  /**
   * Creates the exercises when the learner first opens them, to keep the lesson's start fast. Left out if the lesson
   * has no exercises. Resolves to null if they can't be opened now and the learner has been told why.
   */
  exercises?(page: LessonPage): Promise<Exercises | null>;
  /**
   * The group of lessons that defines which exercises this lesson has. Undefined if the lesson has no exercises of its
   * own.
   */
  ownExercises?: LessonGroup;
  /** Why the exercises can't be opened yet. The start cover shows this text instead of the exercise button. */
  refusal?: string;
  /**
   * How to unlock the exercises: the number of lessons whose exercises the learner still has to take, and the first of
   * them.
   */
  unlockedBy?: { lesson: number; exercises: number };
  /**
   * Lesson number of the page with the exercises of the whole category. Set for lessons without exercises of their own.
   */
  categoryPage?: number;
  /** True if the page has no lesson, and opens directly in its exercises. */
  exercisesOnly?: boolean;
  /** True if the exercises ask about the learner's own flash cards. */
  ofFlashCards?: boolean;
  /** True for lessons on verb endings, which always show both languages. */
  teachesEndings?: boolean;
  /** Splits a text into segments by grammatical gender, to color them. Only in lessons that teach gender. */
  inGenders?: SplitByGender;
  /** Opens the lesson in the audio course, without pictures or text. */
  openAudioCourse?(page: LessonPage): void;
  /** An important note, shown on the start cover. May contain course markup. */
  extraNote?: string;
  CoverSwitch?: ComponentType;
}

/**
 * The exercises of a lesson, as the lesson page uses them. `app/exercise` creates them from what each player defines.
 */
export interface Exercises extends BackNavigation {
  ExerciseView: ComponentType;
  /** The progress and score that replace the lesson's title in the top bar during exercises. */
  Banner: ComponentType;
  /**
   * Opens the exercise menu and ends any running exercise. With `isRevision`, the next exercise asks only the
   * questions missed in the last one.
   */
  open(isRevision: boolean): void;
  /** Ends any running exercise, because the lesson starts or the page closes. */
  leave(): void;
}

/** What the lesson page offers to players and exercises. */
export interface LessonPage {
  readonly platform: Platform;
  readonly learner: Learner;
  readonly player: Player;
  /** The part of the page on the screen. */
  readonly view: ReadonlySignal<PagePart>;
  readonly step: ReadonlySignal<number>;
  /** How the learner reached the current step. It decides from which side the picture slides in. */
  readonly movedBy: ReadonlySignal<"next" | "previous" | "jump">;
  /** True during the wait after a recording of the current step. */
  readonly isBetweenRecordings: ReadonlySignal<boolean>;
  /** Whether the page is paused. Meanwhile nothing starts to play: pending recordings start after the pause. */
  readonly paused: ReadonlySignal<boolean>;
  readonly options: ReadonlySignal<ModuleOptions>;
  /** What to recommend after this lesson: its exercises or the next lesson. */
  readonly recommendedNext: NextStep;
  /** The open panel. The lesson is paused while one is open. */
  readonly panels: PanelState;
  /** Timers that are cancelled when the page closes. Each exercise has a child scope. */
  readonly scope: Scope;

  startLesson(): void;
  nextStep(by?: Move["by"]): void;
  previousStep(by?: Move["by"]): void;
  jumpTo(step: number): void;
  /** Plays the current step's fast recording again, or `instead` if it is given. Then the lesson continues. */
  repeatFast(instead?: string): void;
  repeatSlow(instead?: string): void;
  togglePause(): void;
  restartWait(): void;

  /** Opens the exercise menu. With `isRevision`, only the questions missed in the last exercise are asked. */
  openExercises(isRevision?: boolean): void;
  /** Call when a lesson or exercise starts. Stores this page as the one to resume, and today as a day of learning. */
  markStarted(): void;
  /** Stores today as a day of learning. */
  noteUse(): void;
  /**
   * Call after the last question of an exercise. Marks the lesson as taken, and no longer offers to resume this page.
   */
  endExercise(result: ExerciseResult): void;

  setOption<Name extends keyof ModuleOptions>(name: Name, value: ModuleOptions[Name]): void;
  playEffect(name: string): void;
  openLesson(lesson: number): void;
  leaveFor(place: Place, parameters?: Parameters): void;
}

export type PagePart = "cover" | "slides" | "lesson" | "end" | "exercises";

export interface ExerciseResult {
  slot: ExerciseSlot;
  /** The points earned in the exercise. Can be negative, because hints and errors cost points. */
  score: number;
  /** The highest possible score: that of an exercise without hints, errors or lost time. */
  most: number;
  errors: number;
  /** Numbers of the missed questions, starting from 1, in the order in which they were first missed. */
  missed: readonly number[];
  /** True if more points were lost to time than to anything else. */
  lostToTime: boolean;
  /** True if the exercise asked only missed questions. Its score isn't stored. */
  isRevision: boolean;
}

export interface ExerciseOutcome {
  percent: number;
  medal: "fluency" | "gold" | "silver" | "bronze" | null;
  isBest: boolean;
  /** True if the result also replaced lower best scores of easier exercises. */
  raisesEasier: boolean;
  /** Whether to offer another round with the missed questions. */
  offersRevision: boolean;
}
