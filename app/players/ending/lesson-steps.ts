import type { Texts, VerbEndingLessonContent } from "../../../course/records.ts";
import type { Step } from "../../lesson/player.ts";

// The order of a lesson on endings: its introduction, the bare endings, then two verbs with infinitive and persons.
// A lesson that teaches all classes has a verb of each instead.

export interface EndingStep extends Step, Texts {
  item: number;
  /** Index of the table that shows. */
  table: number;
  /** Of the table: 0 is the infinitive, the persons follow. Null: an introductory sentence. */
  row: number | null;
}

const narrationRestMs = 1000;
export const endingFliesMs = 1500;
/** A wand strikes the ending off an infinitive, and its stem shows. */
const wandMs = 700;

export function lessonSteps({ introduction, taught }: VerbEndingLessonContent): EndingStep[] {
  const introductory = introduction.map(
    ({ text, recording }, item): EndingStep => ({
      item,
      table: 0,
      row: null,
      foreign: "",
      english: text,
      fast: recording,
      waitMs: narrationRestMs,
      picture: "/common/verbType1.png",
    }),
  );
  const rows = taught.flatMap(({ infinitive, persons, picture }, table) =>
    [infinitive, ...persons].map(({ foreign, english, recording }, row) => ({
      foreign,
      english,
      fast: recording ?? "",
      table,
      row,
      picture,
      ...(row > 0 ? { delayBeforeMs: endingFliesMs } : { delayAfterMs: wandMs }),
    })),
  );
  const steps = rows.map((step, index): EndingStep => ({ ...step, item: introduction.length + index }));
  // The bare endings belong to no verb. Their infinitive has its number, but is never shown.
  const shown = [...introductory, ...steps.filter(({ row, fast }) => row !== 0 || fast)];
  return shown.map((step) => ({ ...step, playsOnce: true }));
}

/** The step of a row. The bare endings have no infinitive: theirs is the first person. */
export function stepOfRow(steps: readonly EndingStep[], table: number, row: number): number {
  return steps.findIndex((step) => step.table === table && step.row !== null && step.row >= row);
}
