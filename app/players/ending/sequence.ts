import type { VerbEndingLessonContent } from "../../../course/records.ts";
import { config } from "../../config.ts";
import type { Step } from "../../lesson/player.ts";
import { infinitiveRow, type Pass, personRows, type Row } from "./tables.ts";

// The order of a lesson on endings: its introduction, the bare endings, then two verbs with infinitive and persons.

export interface EndingStep extends Step, Row {
  item: number;
  pass: Pass;
  /** Of the table: 0 is the infinitive, the persons follow. Null: an introductory sentence. */
  row: number | null;
}

const narrationRestMs = 1000;
export const endingFliesMs = 1500;

/** By verb class, for the pass that has no verb. */
const classPictures = ["puzzGreen", "puzzBlue", "puzzRed"];

export const fileOf = ({ lessonNumber }: VerbEndingLessonContent, name: string) =>
  `/verb/${lessonNumber}/${name}`;
export const soundOf = (content: VerbEndingLessonContent, name: string) =>
  fileOf(content, `sounds/${name}${config.soundType}`);

export function sequenceOf(content: VerbEndingLessonContent): EndingStep[] {
  const { narration, verbTypeNum } = content;
  const introduction = narration.map(
    (english, item): EndingStep => ({
      item,
      pass: 1,
      row: null,
      foreign: "",
      english,
      fast: soundOf(content, `narra${item + 1}`),
      waitMs: narrationRestMs,
      picture: "/common/verbType1.png",
    }),
  );
  const passes = ([1, 2, 3] as const).flatMap((pass) => {
    const rows = [infinitiveRow(content, pass - 1), ...personRows(content, pass - 1)];
    return rows.map((shown, row): EndingStep => {
      const number = (pass - 1) * rows.length + row;
      return {
        ...shown,
        item: narration.length + number,
        pass,
        row,
        fast: soundOf(content, `sound${number}`),
        ...(row > 0 && { leadMs: endingFliesMs }),
        picture:
          pass === 1
            ? `/common/${classPictures[verbTypeNum - 1]}.jpg`
            : fileOf(content, `images/pic${pass - 1}.jpg`),
      };
    });
  });
  // The bare endings belong to no verb. Their infinitive has its number, but is never shown.
  return [...introduction, ...passes.slice(1)];
}

/** The step of a row. The bare endings have no infinitive: theirs is the first person. */
export function stepOfRow(steps: readonly EndingStep[], pass: Pass, row: number): number {
  const shown = pass === 1 ? Math.max(1, row) : row;
  return steps.findIndex((step) => step.pass === pass && step.row === shown);
}
