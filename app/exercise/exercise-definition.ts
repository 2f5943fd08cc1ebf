import type { ComponentChildren } from "preact";
import type { ExerciseSlot } from "../../course/modules.ts";
import type { Card } from "../../course/records.ts";
import type { Points } from "./points.ts";
import type { Run } from "./run.ts";

// What a player defines about its exercises. The menu, the run, the points and the results are shared.

/** The exercises of one lesson. */
export interface ExerciseSet {
  exercises: Exercise[];
  /** Called whenever the menu opens, to draw new questions. */
  drawQuestions?(): void;
  /** Where missed questions are repeated: in an exercise chosen from the menu, or directly in the same exercise. */
  missedQuestions: "any exercise" | "same exercise";
  /** Flash cards for the missed questions. Null if these questions can't become cards. */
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
 * Combines each exercise's profile with its questions, in the order of `named`. The types require questions for all.
 */
export function buildExercises<Name extends string>(
  questions: Record<Name, Questions>,
  profiles: Record<Name, ExerciseProfile>,
  named: Readonly<Partial<Record<Name, ExerciseSlot>>>,
): Exercise[] {
  return (Object.keys(named) as Name[]).map((name) => ({ ...profiles[name], questions: questions[name] }));
}

/** An exercise without its questions. */
export interface ExerciseProfile {
  /** The exercise's position in a lesson's list of best scores. */
  slot: ExerciseSlot;
  title: string;
  /** The title in the menu, if it differs from the one in the intro. */
  menuTitle?: string;
  /** Shown in the menu, for example "Difficulty: Easy". */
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
  /** Whether the question's recording plays after the right answer. If so, the delays below start when it ends. */
  recording: boolean;
  /** Starts the recording together with the check mark instead of after it. */
  recordingAtOnce?: boolean;
  nextMs: number;
  resultsMs: number;
  /** How long taps are ignored after the right answer, if not as long as usual. */
  ignoreTapsMs?: number;
}

/** One question of a run. It renders itself, so a run can mix different kinds of questions. */
export interface Question {
  /** The question's number within the lesson, from 1. Missed questions are stored by this number. */
  number: number;
  /** If missed, the question isn't offered for revision. */
  skipsRevision?: boolean;
  /** Address of the recording of the sentence or word. */
  recording: string;
  /** Pictures to prefetch during the previous question. */
  pictures: string[];
  afterAnswer?: AfterAnswer;
  /** There is nothing to answer: the question shows briefly and counts as right. */
  answersItself?: true;
  /** Starts the question and returns the function that renders it. */
  start(run: Run): () => ComponentChildren;
}
