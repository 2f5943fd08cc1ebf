import type { ReadonlySignal } from "@preact/signals";
import type { ComponentType } from "preact";
import type { SplitByGender } from "../../course/gender-segments.ts";
import type { ExerciseSlot, LessonGroup, ModuleKey } from "../../course/modules.ts";
import type { BackNavigation } from "../platform/back-navigation.ts";
import type { Platform } from "../platform/platform.ts";
import type { Scope } from "../platform/timers.ts";
import type { Learner } from "../progress/learner.ts";
import type { WayOn } from "../progress/next-step.ts";
import type { ModuleOptions } from "../progress/presentation-options.ts";
import type { Parameters, Place } from "../screen-addresses.ts";
import type { FirstWord, FirstWordContext } from "./first-word-exercise.ts";
import type { PanelState } from "./panel-state.ts";

// All kinds of lessons share one page, and each has a player that plugs into it. The player says what the lesson
// consists of and shows one step of it; the page runs the clock, the panels, the settings, the results and the way in
// and out.

/** One step of a presentation: an item, a section's narration, the title screen. */
export interface Step {
  /** ResumePosition that the device keeps; null for steps that a learner never resumes at. */
  item: number | null;
  fast: string;
  /** Without a slow recording the step has one recording, whatever the playback mode. */
  slow?: string;
  /** One recording, whatever the playback mode. A wait that was interrupted begins again. */
  playsOnce?: boolean;
  /** Wait after a recording, in place of the interval that the learner chose. 0: the next step follows at once. */
  waitMs?: number;
  /** Something moves before the recording may start. */
  delayBeforeMs?: number;
  /** Steps that follow each other with the same picture keep it; another picture slides in. */
  picture?: string;
  /** A tap on the picture leads on, where there is nothing to pause. */
  tapAdvances?: boolean;
  /** Something moves after the recording; the wait begins then. */
  delayAfterMs?: number;
  /** Stepping passes over the step. Asked anew each time: switches may change it. */
  isSkipped?(move: Move): boolean;
}

/** A way from one step to the next or previous one. */
export interface Move {
  direction: "forward" | "backward";
  by: "clock" | "arrow" | "key" | "swipe";
  /** Index of the step that is left. */
  from: number;
}

/** What a module's player brings. */
export interface Player {
  module: ModuleKey;
  lessonNumber: number;
  /** May hold course markup. */
  lessonTitle: string;
  /** What menus call the lesson, where its title says something else: "Porque, por eso", "Because, therefore". */
  menuName?: readonly string[];
  /** CSS color that the whole page takes as its accent. */
  accent: string;
  /** Picture behind the start cover. */
  coverPicture?: string;
  /** Tip slides that this module shows before its lessons. */
  tipSlides: readonly number[];
  /** Makes the exercise that follows the first tip: a word of the lesson to hear, say and find. */
  makeFirstWord?(context: FirstWordContext): FirstWord;
  /** Recordings start this long after they are ready. */
  recordingDelayMs: number;
  steps: readonly Step[];
  /** From this item on there is nothing to come back to. Absent: the last item of the steps. */
  lastItem?: number;
  /** The step at which a lesson left at this item goes on. Absent: the last step of the item. */
  resumeAt?(item: number): number;
  /** Shows the current step of the presentation, and nothing else. */
  LessonView: ComponentType<{ page: LessonPage }>;
  /** Stands beside the title while the lesson runs, where it has room. */
  BarNote?: ComponentType<{ page: LessonPage }>;
  /**
   * Makes the exercises when the learner first opens them: lessons start without. Absent: the lesson has none. Null:
   * they are not at hand, and the learner was told why.
   */
  exercises?(page: LessonPage): Promise<Exercises | null>;
  /** The group of lessons that have the same exercises; absent where the lesson has none of its own. */
  ownExercises?: LessonGroup;
  /** Why the exercises can't be opened: the start cover shows this in place of its exercise button's label. */
  refusal?: string;
  /** What would open it: so many exercises, from this lesson on. */
  unlockedBy?: { lesson: number; exercises: number };
  /** The exercise page that closes the lesson's category; the lesson has no exercises of its own. */
  categoryPage?: number;
  /** The page has no lesson to present: it opens in its exercises. */
  exercisesOnly?: boolean;
  /** The combined practice of a module asks about the learner's own flash cards. */
  ofFlashCards?: boolean;
  /** The page of a verb-ending lesson, which always shows both lines of a sentence. */
  teachesEndings?: boolean;
  /** Of lessons on gender, whose words have its color. */
  inGenders?: SplitByGender;
  /** Opens the lesson as an audio course. */
  openAudioCourse?(page: LessonPage): void;
  /** A note on the start cover. */
  extraNote?: string;
  /** A switch of the player's own on the start cover. */
  CoverSwitch?: ComponentType;
}

/** The exercises of a lesson as the page sees them: `app/exercise` builds them from each player's profile. */
export interface Exercises extends BackNavigation {
  /** Shows the exercise menu, the running question or its result, by their own state. */
  ExerciseView: ComponentType;
  /** Stands in the top bar in place of the lesson title while the exercises show. */
  Banner: ComponentType;
  /**
   * Opens the exercise menu; a run under way ends with all its timers and sounds. A revision asks the
   * questions missed in the last run; without one, those are forgotten.
   */
  open(isRevision: boolean): void;
  /** Ends whatever runs: the lesson starts, or the page is left. */
  leave(): void;
}

/** What the page offers to players and exercises. */
export interface LessonPage {
  readonly platform: Platform;
  readonly learner: Learner;
  readonly player: Player;
  /** Which of the exclusive views shows. */
  readonly view: ReadonlySignal<PagePart>;
  /** Index in `player.steps`. */
  readonly step: ReadonlySignal<number>;
  /** The way the current step was reached: pictures slide accordingly. */
  readonly movedBy: ReadonlySignal<"next" | "previous" | "jump">;
  /** A recording of the current step has ended, and the wait after it runs. */
  readonly isBetweenRecordings: ReadonlySignal<boolean>;
  /** Every delayed start asks this; a start that falls due in a pause is held until the resume. */
  readonly paused: ReadonlySignal<boolean>;
  readonly options: ReadonlySignal<ModuleOptions>;
  /** What the learner does next. */
  readonly recommendedNext: WayOn;
  /** Panels and whatever else the lesson waits for. */
  readonly panels: PanelState;
  /** Lives as long as the page; presentations and runs take children of it. */
  readonly scope: Scope;

  startLesson(): void;
  nextStep(by?: Move["by"]): void;
  previousStep(by?: Move["by"]): void;
  jumpTo(step: number): void;
  /** Plays the step's fast recording again, or another one in its place; the clock goes on from there. */
  sayFast(instead?: string): void;
  saySlow(instead?: string): void;
  togglePause(): void;
  /** Begins the wait before the next recording anew. */
  waitAgain(): void;

  /** Opens the exercise menu, with the questions missed in the last run or with all. */
  openExercises(isRevision?: boolean): void;
  /** A lesson or an exercise begins: the page is kept as the one to come back to, today as a day of use. */
  recordStart(): void;
  /** Something was learned: notes today as a day of use. */
  noteUse(): void;
  /** The last question of an exercise is answered: the lesson is taken, and the page none to come back to. */
  endExercise(result: ExerciseResult): void;

  setOption<Name extends keyof ModuleOptions>(name: Name, value: ModuleOptions[Name]): void;
  /** Plays a sound effect by its name. */
  playEffect(name: string): void;
  /** Leaves for another lesson of the module. */
  openLesson(lesson: number): void;
  /** Leaves for another screen. */
  leaveFor(place: Place, parameters?: Parameters): void;
}

export type PagePart = "cover" | "slides" | "lesson" | "end" | "exercises";

export interface ExerciseResult {
  slot: ExerciseSlot;
  /** May be negative: hints and errors cost points. */
  score: number;
  /** What it would be without any. */
  most: number;
  errors: number;
  /** Numbers of the missed questions, from 1, in the order of their first miss. */
  missed: readonly number[];
  /** Time cost more points than anything else. */
  lostToTime: boolean;
  /** A run of missed questions only: nothing is stored. */
  isRevision: boolean;
}

export interface ExerciseOutcome {
  /** May be negative. */
  percent: number;
  medal: "fluency" | "gold" | "silver" | "bronze" | null;
  isBest: boolean;
  /** Best scores of easier exercises were raised too. */
  raisesEasier: boolean;
  /** The result offers to practice the missed questions. */
  offersRevision: boolean;
}
