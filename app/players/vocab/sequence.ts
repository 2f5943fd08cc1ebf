import type { VocabLessonContent } from "../../../course/records.ts";
import type { Step } from "../../lesson/player.ts";
import { plainText } from "../../ui/course-text.tsx";
import { type EntryText, formSeparator, lessonMedia, readEntry } from "./entries.ts";

// A vocabulary lesson in the order in which it is presented: entry by entry, a word before its example sentence.

export interface VocabStep extends Step, EntryText {
  item: number;
  kind: "title" | "word" | "sentence";
  english: string;
  /** On the entry's button. */
  label: string;
  /** The entry's number as a flash card, from 1; explanations make none. */
  card: number | null;
}

/** Telling the time is explained before it is practised. */
const explanations = { lesson: 23, items: [1, 2, 3, 4] };

export function sequenceOf(content: VocabLessonContent): VocabStep[] {
  const media = lessonMedia(content);
  return content.forExamples.map((text, item) => {
    const entry = readEntry(text);
    const isExplanation = content.lessonNumber === explanations.lesson && explanations.items.includes(item);
    return {
      ...entry,
      ...media[item]!,
      foreign: entry.foreign.replace(formSeparator, "<em> - </em>"),
      item,
      kind: kindOf(content.lessonType, item),
      english: content.engExamples[item]!,
      label: plainText(content.engButtons[item]!),
      card: isExplanation ? null : item + 1,
      ...(isExplanation && { fastOverwrite: true }),
    };
  });
}

function kindOf(layout: VocabLessonContent["lessonType"], item: number): VocabStep["kind"] {
  if (layout === "normal") return "word";
  if (layout === "sentenceTitle" && item === 0) return "title";
  const isWord = item % 2 === (layout === "sentence" ? 0 : 1);
  return isWord ? "word" : "sentence";
}
