/*
 * Turns the record of a verb ending lesson into labelled rows with the addresses of their
 * recordings and pictures. Verbs 0 to 2 are presented in full, while verbs 3 to 5 pass through
 * askedEndings first.
 */
import { askedEndings } from "../course/media-names.ts";
import type { VerbEndingLessonContent } from "../course/records.ts";
import type { LessonSheet, SheetItem } from "./sheet.ts";

/** A lesson on verb endings for its author: introduction, verb after verb, and what the written exercise asks. */
export function endingSheet(content: VerbEndingLessonContent, folder: string): LessonSheet {
  const { conjNum, lessonNumber, narration, replaceText, englishVerbs } = content;
  const lists = content as unknown as Record<string, string[]>;
  const sound = (name: string) => [`${folder}sounds/${name}.mp3`];
  // The patterns are shared by all verbs and paired with the English by position, so both lists
  // need the same order. Verb 2 of conjugation 1 reads forConj1 and engConj1B.
  const rowsOf = (verb: number) =>
    lists[`forConj${conjNum}`]!.map((pattern, row) => ({
      foreign: pattern.replace("zzzz", replaceText[verb]!),
      english: lists[`engConj${conjNum}${"ZABCDE"[verb]}`]![row]!,
    }));

  const introduction = narration.map(
    (foreign, index): SheetItem => ({
      label: `Intro ${index + 1}`,
      foreign,
      sounds: sound(`narra${index + 1}`),
    }),
  );
  // Each verb takes one sound number more than it has rows: with six rows, verb 0 uses 1 to 6 and
  // verb 1 starts at 8.
  const passes = [0, 1, 2].map((verb) => {
    const rows = rowsOf(verb);
    const items = rows.map(
      (row, index): SheetItem => ({
        ...row,
        label: String(index + 1),
        picture: verb && index === 0 ? `${folder}images/pic${verb}.jpg` : undefined,
        sounds: sound(`sound${verb * (rows.length + 1) + index + 1}`),
      }),
    );
    return { title: englishVerbs[verb]!, items };
  });
  const asked = [3, 4, 5].flatMap((verb, index) =>
    askedEndings(rowsOf(verb), index).map((row, place, { length }): SheetItem => {
      // Numbers run on across the verbs only if each is asked equally often: with three rows each,
      // verb 4 starts at 4.
      const number = index * length + place + 1;
      return {
        ...row,
        label: String(number),
        picture: place === 0 ? `${folder}images/pic${verb}.jpg` : undefined,
        sounds: sound(`quiz${number}`),
      };
    }),
  );
  return {
    title: `Verb Endings ${lessonNumber}`,
    parts: [
      { title: "Introduction", items: introduction },
      ...passes,
      { title: "Asked in exercises", items: asked },
    ],
  };
}
