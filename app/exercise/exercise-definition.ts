// Defines what each player provides for its exercises. The menu, the run, the points and the results are shared by all
// players.

import type { ComponentChildren } from "preact";
import type { ExerciseSlot } from "../../course/modules.ts";
import type { Card } from "../../course/records.ts";
import type { Points } from "./points.ts";
import type { Run } from "./run.ts";

/** The exercises of one lesson. */
export interface ExerciseSet {
  exercises: Exercise[];
  /** Called whenever the menu opens, to draw new questions. */
  drawQuestions?(): void;
  /**
   * How missed questions are repeated: in an exercise that the learner chooses from the menu, or directly in the same
   * exercise.
   */
  missedQuestions: "any exercise" | "same exercise";
  /**
   * Creates flash cards for the missed questions. Returns null if the questions of these exercises can't become cards.
   */
  cardsOf(missed: readonly number[]): Card[] | null;
  /** An extra entry below the exercises, which opens more practice on another screen. */
  bonus?: { title: string; invitation: string; open(): void };
}

export interface Exercise extends ExerciseProfile {
  /** Returns the questions of a new run, in order. To repeat missed questions only, `missed` lists their numbers. */
  questions(missed: readonly number[] | null): Question[];
}

type Questions = Exercise["questions"];

/**
 * Combines each exercise's profile with its questions, in the order of `named`. The types make sure that no exercise
 * lacks its questions.
 */
export function buildExercises<Name extends string>(
  questions: Record<Name, Questions>,
  profiles: Record<Name, ExerciseProfile>,
  named: Readonly<Partial<Record<Name, ExerciseSlot>>>,
): Exercise[] {
  return (Object.keys(named) as Name[]).map((name) => ({ ...profiles[name], questions: questions[name] }));
}

/** What defines an exercise, apart from its questions. */
export interface ExerciseProfile {
  /** The exercise's position in a lesson's list of best scores. */
  slot: ExerciseSlot;
  title: string;
  /** The title in the menu, if it differs from the one in the intro. */
  menuTitle?: string;
  /** The exercise's difficulty, as the menu shows it: "Difficulty: Easy". */
  difficulty: string;
  description: string;
  icon: ExerciseIconName;
  points: Points;
  /** Whether the points for a right answer fall with time. */
  pointsFall?: boolean;
  afterAnswer: AfterAnswer;
  /** Whether the results may advise the learner to be faster. */
  rewardsSpeed: boolean;
}

export type ExerciseIconName = "choose" | "write" | "sprint" | "listen" | "match" | "book" | "reply";

export interface AfterAnswer {
  /**
   * Whether the question's recording plays after the right answer. If so, `nextMs` and `resultsMs` start when the
   * recording ends.
   */
  recording: boolean;
  /** Starts the recording together with the check mark instead of after it. */
  recordingAtOnce?: boolean;
  nextMs: number;
  resultsMs: number;
  /** How many milliseconds taps are ignored after the right answer. Default: as long as in most exercises. */
  ignoreTapsMs?: number;
}

/** One question of a run. It renders itself, so a run can mix different kinds of questions. */
export interface Question {
  /** The question's number within the lesson, from 1. Missed questions are stored by this number. */
  number: number;
  /** True for a question that isn't offered for revision if the learner misses it. */
  skipsRevision?: boolean;
  /** Address of the recording of the sentence or word. */
  recording: string;
  /** Pictures to prefetch during the previous question. */
  pictures: string[];
  afterAnswer?: AfterAnswer;
  /** True for a question with nothing to answer. It shows briefly and counts as right. */
  answersItself?: true;
  /** Starts the question and returns the function that renders it. */
  start(run: Run): () => ComponentChildren;
}
