// Collects all texts of a lesson with their pictures and recordings, for a page on which authors check them.

import { wrongReplyLineNumbers } from "../course/convo/wrong-reply-line-numbers.ts";
import type {
  AnyLessonContent,
  BilingualText,
  BlockLessonContent,
  ContentItem,
  ConvoItem,
  Narration,
  VerbEndingLessonContent,
  VerbLessonContent,
  VocabLessonContent,
} from "../course/lesson-content.ts";
import type { ModuleKey } from "../course/modules.ts";
import { compiledLesson } from "./compiled-lessons.ts";
import { lessonContent } from "./lesson-content-and-media.ts";

/**
 * One row of the preview. Only `label` is required: a picture without text, an introduction
 * without a recording and a line without its translation all fit this shape.
 */
export interface PreviewItem extends Partial<BilingualText> {
  label: string;
  gender?: string;
  remarks?: string[];
  picture?: string;
  sounds?: string[];
}

interface Part {
  title: string;
  items: PreviewItem[];
}

/**
 * The parts appear in the order in which the lesson's texts are listed, with the pictures that no
 * row shows at the end.
 */
export interface LessonPreviewForAuthors {
  title: string;
  parts: Part[];
}

/**
 * Returns null if the lesson isn't compiled, has no content or is a combined practice, so callers
 * must handle null.
 */
export async function lessonPreviewForAuthors(
  module: ModuleKey,
  number: number,
): Promise<LessonPreviewForAuthors | null> {
  const lesson = await compiledLesson(module, number);
  const content = await lessonContent(module, number);
  // Combined practices have no preview, because they only repeat texts of lessons.
  if (!lesson || !content || "lessons" in content) return null;
  // Part builders may return parts without rows, such as "End" in a lesson that has no closing.
  // They are dropped here, so the builders needn't check.
  const parts = partsOf(content).filter(({ items }) => items.length > 0);
  // Must be collected from the finished parts, because some builders replace an item's picture or
  // leave it out. Such a picture then turns up among the others.
  const shownPictures = new Set(parts.flatMap(({ items }) => items.map(({ picture }) => picture)));
  // Media keys have no leading slash, but the pictures of items do. So "a/b.jpg" becomes
  // "/a/b.jpg" before the comparison; without this, every picture would count as not shown.
  const others = [...lesson.media.keys()]
    .map((path) => `/${path}`)
    .filter((path) => !path.endsWith(".mp3") && !shownPictures.has(path))
    .map((path) => ({ label: path, picture: path }));
  // This part is added after the empty ones were dropped, so it is present even if it has no rows.
  return { title: content.lessonTitle, parts: [...parts, { title: "Other pictures", items: others }] };
}

/**
 * Tells the kinds of lessons apart by a property that they contain. The order matters: grammar
 * lessons have `borrowed` too, so `sections` must be checked before it.
 */
function partsOf(content: Exclude<AnyLessonContent, { lessons: unknown }>): Part[] {
  if ("taught" in content) return endingParts(content);
  if ("pairs" in content) return verbParts(content);
  if ("sections" in content) return grammarParts(content);
  if ("fillIns" in content) return vocabularyParts(content);
  if ("borrowed" in content) return exerciseParts([...content.items, ...content.borrowed]);
  return conversationParts(content.items);
}

/**
 * Builds the row of an ordinary item. The set lists a recording once if `fast` and `slow` are the
 * same. Conditions that don't hold leave undefined or false among the remarks, which the filter
 * removes. `asked` and `offered` give a remark only if they are explicitly false, not if they are
 * missing.
 */
const previewOf = (item: ContentItem, label: string | number): PreviewItem => ({
  label: String(label),
  foreign: item.foreign,
  english: item.english,
  picture: item.picture,
  sounds: [...new Set([item.fast, item.slow])],
  remarks: [
    item.note && `Note: ${item.note}`,
    item.hint && `In exercises: (${item.hint})`,
    item.exercise?.foreign && `In exercises: ${item.exercise.foreign}`,
    item.exercise?.english && `In exercises: ${item.exercise.english}`,
    item.fits && `Fits, too: ${item.fits.join(", ")}`,
    item.asked === false && "never asked",
    item.offered === false && "no wrong choice",
  ].filter((remark) => typeof remark === "string"),
});
const numberedPreviews = (items: readonly ContentItem[]) =>
  items.map((item, index) => previewOf(item, index + 1));
const narrationPreview = (label: string, { text, recording }: Narration): PreviewItem => ({
  label,
  foreign: text,
  sounds: [recording],
});

/**
 * Items are numbered through the whole lesson, not within their section: `flatMap` sees the full
 * list, so with sections 0, 0, 1 the third item keeps label 3. Filtering by section first would
 * restart at 1. Borrowed items get "Extra" instead of a number.
 */
function grammarParts({ lessonTitle, titleRecording, ...content }: BlockLessonContent): Part[] {
  const { items, borrowed, closing } = content;
  return [
    {
      title: "Start",
      items: [
        { label: "Title", foreign: lessonTitle, sounds: [titleRecording] },
        ...content.introduction.map((foreign) => ({ label: "Intro", foreign })),
      ],
    },
    ...content.sections.map(({ title, heading, narration, skipsHeading }, section) => ({
      title: `${title.foreign} – ${title.english}`,
      items: [
        ...(narration ? [narrationPreview("Narration", narration)] : []),
        {
          label: skipsHeading ? "Title (skipped)" : "Title",
          ...heading,
          sounds: [heading.fast, heading.slow],
        },
        ...items.flatMap((item, index) => (item.section === section ? [previewOf(item, index + 1)] : [])),
        ...borrowed.filter((item) => item.section === section).map((item) => previewOf(item, "Extra")),
      ],
    })),
    { title: "End", items: closing ? [narrationPreview("Closing", closing)] : [] },
  ];
}

/**
 * Makes one part for each section, in the order in which sections first appear. Every section
 * number comes from an item, so `sectionItems[0]` exists. Its card names the lesson for the whole
 * part.
 */
function exerciseParts(items: readonly (ContentItem & { section: number })[]): Part[] {
  const sections = [...new Set(items.map(({ section }) => section))];
  return sections.map((section) => {
    const sectionItems = items.filter((item) => item.section === section);
    return {
      title: `Lesson ${sectionItems[0]!.card?.lesson}`,
      items: sectionItems.map((item) => previewOf(item, item.card?.item ?? "Extra")),
    };
  });
}

/**
 * `answer` counts from 1, so answer 3 refers to `items[2]`. The remark shows the solution with
 * that word in brackets.
 */
function vocabularyParts({ items, fillIns }: VocabLessonContent): Part[] {
  const questions = fillIns.map(({ answer, question, solution, picture }, index) => ({
    label: `Question ${index + 1}`,
    foreign: question.foreign,
    english: solution.english,
    remarks: [`${solution.foreign} (${items[answer - 1]?.foreign})`],
    picture,
    sounds: [question.recording, solution.recording],
  }));
  return [
    {
      title: "Words",
      items: items.map((item, index) => ({
        ...previewOf(item, index + 1),
        // Exercises never ask example sentences, so remarks about exercises don't apply to them.
        ...(item.kind === "sentence" && { remarks: [] }),
        gender: item.gender ?? "neutral",
      })),
    },
    { title: "Questions", items: questions },
  ];
}

function conversationParts(lines: readonly ConvoItem[]): Part[] {
  // Replaces the item's picture with the speaker's face. `speaker` counts from 1, so speaker 2
  // takes `faces[1]`.
  const spoken = lines.map((line, index) => ({
    ...previewOf(line, index + 1),
    picture: line.faces[line.speaker - 1]!.picture,
  }));
  // Makes a question of each line that wants a reply and has a line after it; that next line is
  // the right reply. Wrong replies arrive as line numbers from 1, hence `number - 1`. The row
  // reuses the spoken one, with its translation removed and its remarks replaced.
  const questions = lines.flatMap((line, index): PreviewItem[] => {
    const reply = lines[index + 1];
    if (!line.wantsReply || !reply) return [];
    const wrong = wrongReplyLineNumbers(lines, index + 1).map((number) => `✗ ${lines[number - 1]!.foreign}`);
    const remarks = [`✓ ${reply.foreign}`, ...wrong];
    return [{ ...spoken[index]!, english: undefined, remarks }];
  });
  return [
    { title: "Conversation", items: spoken },
    { title: "Quick response", items: questions },
  ];
}

/**
 * Sentences are numbered after filtering, so they count 1, 2, 3 regardless of the other items
 * between them.
 */
function verbParts({ items, more, tables, note, verb }: VerbLessonContent): Part[] {
  const sentences = items.filter(({ kind }) => kind === "sentence");
  const facts = [note, verb?.irregularity].flatMap((foreign) =>
    foreign ? [{ label: "Note", foreign }] : [],
  );
  return [
    {
      title: "Sentences",
      items: numberedPreviews(sentences).map((sentence, pair) => {
        // Relies on `items` holding pairs whose first element belongs to the sentence of that
        // pair: the third sentence has `pair` 2 and takes `items[4]`. A missing or additional item
        // would shift all later remarks.
        const { foreign, english } = items[2 * pair]!;
        return { ...sentence, remarks: [`${foreign} – ${english}`, ...sentence.remarks!] };
      }),
    },
    { title: "Asked in exercises", items: numberedPreviews(more) },
    {
      title: "Made from the verb",
      items: [...facts, ...tables.map(({ rows, tense = "" }) => ({ label: tense, ...joinedRows(rows) }))],
    },
  ];
}

/**
 * Puts a whole table into a single row, joining each language separately, so both texts keep the
 * same order of forms.
 */
const joinedRows = (rows: readonly BilingualText[]): BilingualText => ({
  foreign: rows.map(({ foreign }) => foreign).join(" · "),
  english: rows.map(({ english }) => english).join(" · "),
});

/**
 * Taught and asked verbs share `rows`, which gives the picture to the first person only, so that
 * it isn't repeated beside each form.
 */
function endingParts({ introduction, taught, asked }: VerbEndingLessonContent): Part[] {
  const rows = (persons: VerbEndingLessonContent["taught"][number]["persons"], picture: string) =>
    persons.map(({ recording, ...texts }, index) => ({
      ...texts,
      label: String(index + 1),
      sounds: [recording],
      ...(index === 0 && { picture }),
    }));
  return [
    {
      title: "Introduction",
      items: introduction.map((text, index) => narrationPreview(`Intro ${index + 1}`, text)),
    },
    ...taught.map(({ infinitive, persons, picture }) => ({
      title: infinitive.english,
      items: rows(persons, picture),
    })),
    ...asked.map(({ board, persons }) => ({
      title: `Asked in exercises: ${board.title}`,
      items: rows(persons, board.picture),
    })),
  ];
}
