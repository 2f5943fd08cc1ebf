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

// All lessons share one page. Each module has a player that plugs into it. The player defines the steps of the lesson
// and shows one of them. The page does the rest: timing, panels, settings, results and navigation.

/** One step of a lesson, such as an example sentence, the spoken introduction of a section, or the title. */
export interface Step {
  /** Number of the item that is stored as the learner's position. Null for steps where a lesson never resumes. */
  item: number | null;
  fast: string;
  /** The slow recording. Without one, the fast recording is played once in every playback mode. */
  slow?: string;
  /**
   * Plays only one recording, in every playback mode. If the wait after it is interrupted by a pause, it starts again
   * in full.
   */
  playsOnce?: boolean;
  /**
   * How long to wait after a recording, instead of the interval chosen by the learner. With 0 the next step follows
   * immediately.
   */
  waitMs?: number;
  /** Extra delay before the recording, for an animation. */
  delayBeforeMs?: number;
  /** If the next step has the same picture, it stays. A different picture slides in. */
  picture?: string;
  /** A tap on the picture goes to the next step instead of pausing. */
  tapAdvances?: boolean;
  /** Extra delay between the recording and the wait, for an animation. */
  delayAfterMs?: number;
  /** Whether a move skips this step. Called at every move, because a switch on the page can change the answer. */
  isSkipped?(move: Move): boolean;
}

export interface Move {
  direction: "forward" | "backward";
  by: "clock" | "arrow" | "key" | "swipe";
  /** Index of the step before the move. */
  from: number;
}

/** What a module provides for the shared lesson page. */
export interface Player {
  module: ModuleKey;
  lessonNumber: number;
  /** May contain course markup, such as <strong>. */
  lessonTitle: string;
  /** The lesson's name in menus, if it differs from the title. For example "Porque, por eso" and its translation. */
  menuName?: readonly string[];
  accent: string;
  coverPicture?: string;
  /** Numbers of the tip slides that are shown before a learner's first lessons of this module. */
  tipSlides: readonly number[];
  /** Creates the small exercise after the first tip. */
  makeFirstWord?(context: FirstWordContext): FirstWordExercise;
  /** Delay between a recording being loaded and its start. */
  recordingDelayMs: number;
  steps: readonly Step[];
  /**
   * A lesson left at this item or later starts from its beginning next time. Default: the highest item of the steps.
   */
  lastItem?: number;
  /** Index of the step where a lesson left at this item resumes. Default: the last step of that item. */
  resumeAt?(item: number): number;
  LessonView: ComponentType<{ page: LessonPage }>;
  /** A short note beside the title in the top bar. */
  BarNote?: ComponentType<{ page: LessonPage }>;
  /**
   * Creates the exercises when the learner first opens them, to keep the lesson's start fast. Left out if the lesson
   * has no exercises. Resolves to null if they can't be opened now and the learner has been told why.
   */
  exercises?(page: LessonPage): Promise<Exercises | null>;
  /** The group that defines which exercises the lesson has. Left out if it has none of its own. */
  ownExercises?: LessonGroup;
  /** Why the exercises can't be opened yet. The start cover shows this text instead of their button. */
  refusal?: string;
  /** How to unlock the exercises: take this many more, starting with this lesson. */
  unlockedBy?: { lesson: number; exercises: number };
  /** Lesson number of the page with the exercises of the whole category. Such a lesson has no exercises of its own. */
  categoryPage?: number;
  /** The page has no lesson, and opens directly in its exercises. */
  exercisesOnly?: boolean;
  /** The exercises ask about the learner's own flash cards. */
  ofFlashCards?: boolean;
  /** True for lessons on verb endings, which always show both languages. */
  teachesEndings?: boolean;
  /** Splits a text into segments by grammatical gender, to color them. Only in lessons that teach gender. */
  inGenders?: SplitByGender;
  /** Opens the lesson in the audio course, without pictures or text. */
  openAudioCourse?(page: LessonPage): void;
  /** An important note on the start cover. May contain course markup. */
  extraNote?: string;
  CoverSwitch?: ComponentType;
}

/** A lesson's exercises, as the page uses them. They are created in `app/exercise` from each player's profile. */
export interface Exercises extends BackNavigation {
  ExerciseView: ComponentType;
  /** Replaces the lesson's title in the top bar during exercises. */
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
  /** While this is true, nothing starts to play: pending recordings start after the pause. */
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
  /** Plays the fast recording of the current step again, or the recording `instead`. Then the lesson continues. */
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
  /** Can be negative, because hints and errors cost points. */
  score: number;
  /** The score of an exercise without hints, errors or lost time. */
  most: number;
  errors: number;
  /** Numbers of the missed questions, starting from 1, in the order in which they were first missed. */
  missed: readonly number[];
  /** More points were lost to time than to anything else. */
  lostToTime: boolean;
  /** The exercise asked only missed questions, so its score isn't stored. */
  isRevision: boolean;
}

export interface ExerciseOutcome {
  percent: number;
  medal: "fluency" | "gold" | "silver" | "bronze" | null;
  isBest: boolean;
  /** The result also replaced lower best scores of easier exercises. */
  raisesEasier: boolean;
  /** Whether to offer another round with the missed questions. */
  offersRevision: boolean;
}
