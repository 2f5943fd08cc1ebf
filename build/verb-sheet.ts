/*
 * Lays out a verb lesson in up to three parts: its sentences, further questions and what is
 * derived from the verb. Texts come from parallel lists, matched by index with each other and with
 * the media, and become the items that the lesson sheet shows.
 */
import { verbMedia } from "../course/media-names.ts";
import type { VerbLessonContent } from "../course/records.ts";
import type { LessonSheet, SheetItem } from "./sheet.ts";

/** A verb lesson for its author: the pairs, what only exercises ask, and the tables made from the verb. */
export function verbSheet(content: VerbLessonContent, folder: string): LessonSheet {
  const { forExamples, engExamples, lessonTitle } = content;
  // Resolves a name against the lesson's folder, also one that climbs out of it: in "/verb/5/",
  // "../3/a" becomes "/verb/3/a". The host is there only because URL needs one; pathname drops it
  // again.
  const address = (name: string) => new URL(name, `http://course${folder}`).pathname;
  const media = verbMedia(content);
  const pairs = forExamples.flatMap((foreign, index): SheetItem[] => {
    // Each sentence follows its short form.
    if (index % 2 === 0) return [];
    // Media are listed for short forms as well, so the index is used as it is. Index 3 is sentence
    // 2, and its short form at index 2 goes into the remark.
    const { picture, fast, slow } = media[index]!;
    return [
      {
        label: String((index + 1) / 2),
        foreign,
        english: engExamples[index]!,
        remarks: [`${forExamples[index - 1]} – ${engExamples[index - 1]}`],
        picture: address(picture),
        sounds: [fast, slow].map((name) => `${address(name)}.mp3`),
      },
    ];
  });
  // With imageBonus set, the quiz examples are not listed; without any, the part for them is
  // dropped below.
  const more = content.imageBonus ? [] : (content.quizForExamples ?? []);
  const questions = more.map(
    (foreign, index): SheetItem => ({
      label: `More ${index + 1}`,
      foreign,
      english: content.quizEngExamples![index]!,
      picture: `${folder}images/quiz${index + 1}.jpg`,
      sounds: [`${folder}sounds/quiz${index + 1}.mp3`],
    }),
  );
  // Empty notes are skipped, so they leave no blank items.
  const facts = [content.extraNote, ...content.irregReason].flatMap((text): SheetItem[] =>
    text ? [{ label: "Note", foreign: text, sounds: [] }] : [],
  );
  return {
    title: lessonTitle,
    parts: [
      { title: "Sentences", items: pairs },
      ...(questions.length ? [{ title: "Asked in exercises", items: questions }] : []),
      { title: "Made from the verb", items: [...facts, ...tables(content)] },
    ],
  };
}

/**
 * Collects the tables numbered 0 to 12 under names such as forConj0. Numbers may be missing: a
 * table is shown only if it has both its lists, and its label keeps its own number, so gaps stay
 * visible.
 */
function tables(content: VerbLessonContent): SheetItem[] {
  const lists = content as unknown as Record<string, string[] | undefined>;
  return Array.from({ length: 13 }, (_, table) => table).flatMap((table) => {
    const rows = lists[`forConj${table}`];
    if (!Array.isArray(rows) || !lists[`engConj${table}`]) return [];
    const english = lists[`engConj${table}`]!;
    return [{ label: String(table), foreign: rows.join(" · "), english: english.join(" · "), sounds: [] }];
  });
}
