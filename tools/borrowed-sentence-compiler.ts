// Finds the borrowed sentences of grammar lessons: sentences of other lessons that contain the taught words.

import { type ContentItem, type ExampleItem, itemsOfLesson } from "../course/lesson-content.ts";
import type { BorrowedSentence, GrammarLesson, GrammarSection } from "../course/lesson-format.ts";
import type { ModuleKey } from "../course/modules.ts";
import {
  attachedPronounNote,
  type BorrowableSentence,
  borrowableSentences,
  borrowedSentenceOptions,
  parseSentenceReference,
  withTaughtWordMarked,
} from "./compile/borrowed-sentence-markup.ts";
import { grammarMapEntries } from "./compile/grammar-map-entries.ts";
import { compiledLesson } from "./compiled-lessons.ts";
import { cachedBySources } from "./in-memory-cache.ts";
import { lessonSource } from "./lesson-source.ts";

/**
 * Gives each borrowed sentence the index of its section, counted from 0: [[a, b], [c]] becomes a
 * and b with section 0, and c with section 1.
 */
export async function borrowedSentencesOf(number: number): Promise<ExampleItem[]> {
  const categoryLessons = grammarMapEntries.get(number)?.lessonNumbers ?? [];
  // With category lessons, each of those lessons becomes one section, so `ofLesson.flat()` drops
  // its inner sections. Otherwise the sections are those of the lesson itself.
  const sections = categoryLessons.length
    ? (await Promise.all(categoryLessons.map(borrowedPerSection))).map((ofLesson) => ofLesson.flat())
    : await borrowedPerSection(number);
  return cachedBySources(`borrowed sentences of block${number}`, sections.flat(), () =>
    sections.flatMap((items, section) => items.map((item) => ({ ...item, section }))),
  );
}

/**
 * Returns one list per section, in the lesson's order. Sections that borrow nothing keep an empty
 * list, because the caller numbers sections by position.
 */
async function borrowedPerSection(number: number): Promise<ContentItem[][]> {
  const lesson = await lessonSource<GrammarLesson>("block", number);
  const sections = lesson?.sections ?? [];
  return Promise.all(
    sections.map(async (section) => {
      const borrowedSentences = (section.borrows ?? []).map((borrowed) =>
        compileBorrowedSentence(section, borrowed),
      );
      // Leaves out sentences that were edited and no longer contain the taught word. `npm run check` reports them.
      return (await Promise.all(borrowedSentences)).filter((item) => item !== null);
    }),
  );
}

/**
 * Returns null if the other lesson has no sentence at that position, or if the taught word isn't
 * found in it. Positions count from 1: position 3 reads index 2.
 */
export async function compileBorrowedSentence(
  section: GrammarSection,
  borrowed: BorrowedSentence,
): Promise<ContentItem | null> {
  const { module, lesson, position } = parseSentenceReference(borrowed);
  const sentence = (await lessonSentences(module, lesson))[position - 1];
  if (!sentence) return null;
  // The section's title is part of the key because two sections can borrow the same sentence and
  // mark different words in it.
  return cachedBySources(JSON.stringify([section.title, borrowed]), [section, sentence], () =>
    markedSentence(section, borrowed, sentence),
  );
}

function markedSentence(
  section: GrammarSection,
  borrowed: BorrowedSentence,
  sentence: BorrowableSentence,
): ContentItem | null {
  const marked = withTaughtWordMarked(section, borrowed, sentence);
  if (!marked) return null;
  // The marked word selects the hint when the section has one per form: "<strong>Está</strong>"
  // looks up "está", so those keys must be in lower case. Throws if `marked.foreign` has no
  // <strong>.
  const form = /<strong>(.*?)<\/strong>/.exec(marked.foreign)![1]!.toLowerCase();
  const { borrowedHint } = section;
  const sectionHint = typeof borrowedHint === "string" ? borrowedHint : borrowedHint?.[form];
  // A hint given with the borrowed sentence wins over the section's.
  const { fits, note, hint = sectionHint } = borrowedSentenceOptions(borrowed);
  // Later spreads replace earlier fields: the marked texts replace the original ones, and the
  // sentence's own note comes after the one about pronouns.
  return {
    kind: "sentence",
    ...sentence,
    ...marked,
    ...attachedPronounNote(marked),
    ...(fits && { fits }),
    ...(note && { note }),
    // Some sentences already end with the hint, because their own lesson shows it.
    ...(hint && !marked.english.endsWith(`(${hint})`) && { hint }),
  };
}

/**
 * Returns an empty list for a lesson that isn't written, without trying to compile it.
 * `compileBorrowedSentence` then finds no sentence and returns null.
 */
export async function lessonSentences(module: ModuleKey, number: number): Promise<BorrowableSentence[]> {
  const isWritten = (await lessonSource(module, number)) !== null;
  const content = isWritten && (await compiledLesson(module, number))?.content;
  if (!content) return [];
  return cachedBySources(`sentences of ${module}${number}`, [content], () =>
    borrowableSentences(module, number, itemsOfLesson(content)),
  );
}
