import type { ComponentChildren } from "preact";
import type { ExerciseSlot } from "../../course/modules.ts";
import type { Card } from "../../course/records.ts";
import type { Points } from "./points.ts";
import type { Run } from "./run.ts";

// What a player says about its exercises. Everything else they share: menu, run, points, results.

/** The exercises of one lesson. */
export interface ExerciseSet {
  exercises: Exercise[];
  /** Called whenever the menu opens: the time to draw questions anew. */
  drawQuestions?(): void;
  /** Missed questions are practiced in an exercise of the learner's choice, or in the same one at once. */
  missedQuestions: "any exercise" | "same exercise";
  /** The flash cards behind missed questions; null: they can't become cards. */
  cardsOf(errors: readonly number[]): Card[] | null;
  /** Further practice on another screen, offered below the exercises. */
  bonus?: { title: string; invitation: string; open(): void };
}

export interface Exercise extends ExerciseProfile {
  /** The questions of a run in their order, anew for every run; or the missed ones among them, in the order given. */
  questions(errors: readonly number[] | null): Question[];
}

type Questions = Exercise["questions"];

/** The exercises that are named, in this order. Types demand the questions of each. */
export function buildExercises<Name extends string>(
  questions: Record<Name, Questions>,
  profiles: Record<Name, ExerciseProfile>,
  named: Readonly<Partial<Record<Name, ExerciseSlot>>>,
): Exercise[] {
  return (Object.keys(named) as Name[]).map((name) => ({ ...profiles[name], questions: questions[name] }));
}

/** An exercise without its questions. */
export interface ExerciseProfile {
  /** Where the lesson's best scores have its own. */
  slot: ExerciseSlot;
  title: string;
  /** Where the menu names it otherwise than its intro. */
  menuTitle?: string;
  /** "Difficulty: Easy" */
  difficulty: string;
  description: string;
  icon: ExerciseIconName;
  points: Points;
  /** The points on offer fall with time. */
  pointsFall?: boolean;
  afterAnswer: AfterAnswer;
  /** The results advise to be faster next time. */
  rewardsSpeed: boolean;
}

/** Drawing of the exercise on menu and intro. */
export type ExerciseIconName = "choose" | "write" | "sprint" | "listen" | "match" | "book" | "reply";

export interface AfterAnswer {
  /** The question's recording plays after the right answer; the waits count from its end. */
  recording: boolean;
  /** It starts with the right answer, not once the mark has gone. */
  recordingAtOnce?: boolean;
  nextMs: number;
  resultsMs: number;
  /** How long choices take no taps after the right one, where that is not the usual. */
  ignoreTapsMs?: number;
}

/** A question knows how it is asked, so that a run may mix kinds. */
export interface Question {
  /** Counts from 1 within the lesson; missed questions are kept by it. */
  number: number;
  /** Missed, it is not offered for practice afterwards. */
  skipsRevision?: boolean;
  /** The sentence or word, spoken. */
  recording: string;
  /** Fetched while the question before it is asked. */
  pictures: string[];
  afterAnswer?: AfterAnswer;
  /** Nothing can be asked here: the question only shows, and earns its points. */
  answersItself?: true;
  /** Begins the question and returns what draws it. */
  ask(run: Run): () => ComponentChildren;
}
