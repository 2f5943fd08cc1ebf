// What each kind of lesson provides for its exercises: questions, texts and rules. The menu, the run, the counting of
// points and the results are the same for all.

import type { ComponentChildren } from "preact";
import type { FlashCardReference } from "../../course/lesson-content.ts";
import type { ScoreSlot } from "../../course/modules.ts";
import type { ExerciseRun } from "./exercise-run.ts";
import type { ScoringRules } from "./results/scoring-rules.ts";

export interface ExerciseSet {
  exercises: Exercise[];
  /** Chooses new questions at random. Called whenever the exercises open, except to revise missed questions. */
  drawQuestions?(): void;
  /** Whether the learner revises missed questions in an exercise of their choice, or in the same one again. */
  revisesIn: "any exercise" | "same exercise";
  /** Returns flash cards for the missed questions. Null in exercises whose questions can't become cards. */
  cardsOf(missed: readonly number[]): FlashCardReference[] | null;
  /** An extra entry below the exercises, which opens more practice on another screen. */
  bonus?: { title: string; invitation: string; open(): void };
}

export interface Exercise extends ExerciseTextsAndRules {
  /** `missed` has the numbers of the questions to revise. Null means all questions. */
  questions(missed: readonly number[] | null): Question[];
}

type Questions = Exercise["questions"];

export function buildExercises<Name extends string>(
  questions: Record<Name, Questions>,
  textsAndRules: Record<Name, ExerciseTextsAndRules>,
  named: Readonly<Partial<Record<Name, ScoreSlot>>>,
): Exercise[] {
  return (Object.keys(named) as Name[]).map((name) => ({
    ...textsAndRules[name],
    questions: questions[name],
  }));
}

export interface ExerciseTextsAndRules {
  /** The exercise's position in a lesson's list of best scores. */
  slot: ScoreSlot;
  title: string;
  menuTitle?: string;
  difficulty: string;
  description: string;
  icon: ExerciseIconName;
  scoring: ScoringRules;
  hasPointsCountdown?: boolean;
  afterAnswer: AfterAnswerSettings;
  /** Whether the results may advise the learner to be faster. */
  rewardsSpeed: boolean;
}

export type ExerciseIconName = "choose" | "write" | "sprint" | "listen" | "match" | "book" | "reply";

export interface AfterAnswerSettings {
  /**
   * Plays the question's recording after the right answer. The delays `nextMs` and `resultsMs` then begin when the
   * recording ends.
   */
  recording: boolean;
  /** Starts the recording together with the check mark instead of after it. */
  recordingAtOnce?: boolean;
  nextMs: number;
  resultsMs: number;
  ignoreTapsMs?: number;
}

/** One question of a run. It renders itself, so a run can mix different kinds of questions. */
export interface Question {
  /** The question's number within the lesson, from 1. Results list missed questions by this number. */
  number: number;
  skipsRevision?: boolean;
  recording: string;
  /** Addresses of pictures to load during the previous question. */
  pictures: string[];
  afterAnswer?: AfterAnswerSettings;
  /** Set for a question without an answer, such as the imperative of "I". It is shown briefly and counts as right. */
  answersItself?: true;
  /** Starts the question and returns the function that renders it. */
  start(run: ExerciseRun): () => ComponentChildren;
}
