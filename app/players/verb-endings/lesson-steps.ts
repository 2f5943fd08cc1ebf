// A lesson on verb endings has an introduction and three conjugation tables: one with the endings alone, and two with a
// verb each.

import type { BilingualText, VerbEndingLessonContent } from "../../../course/lesson-content.ts";
import type { LessonPage, Step } from "../../lesson/lesson-definition.ts";

export interface VerbEndingStep extends Step, BilingualText {
  item: number;
  /** Index of the visible conjugation table. */
  table: number;
  /** Row of the table: 0 for the infinitive, from 1 on the persons. Null in the introduction. */
  row: number | null;
}

const narrationWaitMs = 1000;
export const flyingEndingMs = 1500;
/** Duration of the animation in which a magic wand removes the ending of an infinitive, to show its stem. */
const wandAnimationMs = 700;

export function lessonSteps({ introduction, taught }: VerbEndingLessonContent): VerbEndingStep[] {
  const introductory = introduction.map(
    ({ text, recording }, item): VerbEndingStep => ({
      item,
      table: 0,
      row: null,
      foreign: "",
      english: text,
      fast: recording,
      playsOnce: true,
      waitMs: narrationWaitMs,
      picture: "/common/verbType1.png",
    }),
  );
  const rows = taught.flatMap(({ infinitive, persons, picture }, table) =>
    [infinitive, ...persons].map(({ foreign, english, recording }, row) => ({
      foreign,
      english,
      fast: recording ?? "",
      playsOnce: true,
      table,
      row,
      picture,
      ...(row > 0 ? { animationBeforeMs: flyingEndingMs } : { animationAfterMs: wandAnimationMs }),
    })),
  );
  const steps = rows.map((step, index): VerbEndingStep => ({ ...step, item: introduction.length + index }));
  // Leaves out the infinitive of the table that shows the endings alone: its row is empty, and has no recording.
  return [...introductory, ...steps.filter(({ row, fast }) => row !== 0 || fast)];
}

/**
 * Returns the index of the step that shows a table row. Row 0 is the infinitive. In a table without one, row 0 leads to
 * the first person.
 */
export function stepOfTableRow(steps: readonly VerbEndingStep[], table: number, row: number): number {
  return steps.findIndex((step) => step.table === table && step.row !== null && step.row >= row);
}

/** Goes to the step that shows a table row. If that is the current step, only plays its recording again. */
export function jumpToTableRow(
  page: Pick<LessonPage, "step" | "jumpTo" | "repeatFast">,
  steps: readonly VerbEndingStep[],
  table: number,
  row: number,
): void {
  const step = stepOfTableRow(steps, table, row);
  if (step === page.step.peek()) page.repeatFast();
  else page.jumpTo(step);
}
