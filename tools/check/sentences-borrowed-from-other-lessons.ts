// Checks the sentences that grammar lessons borrow from other lessons: each must still contain the taught word. Also
// proposes sentences to borrow.

import type { BilingualText } from "../../course/lesson-content.ts";
import type { BorrowedSentence, GrammarLesson, GrammarSection } from "../../course/lesson-format.ts";
import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import { compileBorrowedSentence, lessonSentences } from "../borrowed-sentence-compiler.ts";
import { lessonNumbersWithSource } from "../compilable-lessons.ts";
import {
  markedWordPairsInSection,
  parseSentenceReference,
  sentenceReferenceOf,
  wholeWordPattern,
  wordPairsToMark,
} from "../compile/borrowed-sentence-markup.ts";
import { withoutMarks } from "../compile/source-markup.ts";
import { lessonSource } from "../lesson-source.ts";
import { grammarExamples } from "./grammar-lesson.ts";
import { wordsKnownBefore } from "./new-words.ts";

/**
 * A borrowed sentence with the place that borrows it. The lesson here is the borrower. The lender
 * is named by the reference in "borrowed", which parseSentenceReference takes apart. Section
 * numbers start at 1, as they appear in messages.
 */
interface BorrowedSentenceInSection {
  lesson: number;
  sectionNumber: number;
  section: GrammarSection;
  borrowed: BorrowedSentence;
}

/**
 * Reads the sources of all grammar lessons at once. Promise.all keeps the order of the lesson
 * numbers, whichever file is read first, so faults and reports come in a stable order.
 */
async function allBorrowedSentences(): Promise<BorrowedSentenceInSection[]> {
  const lessons = await Promise.all(
    lessonNumbersWithSource("block").map(async (lesson) => {
      // The lesson numbers come from the list of lessons with a source, hence the "!".
      const { sections } = (await lessonSource<GrammarLesson>("block", lesson))!;
      return sections.flatMap((section, index) =>
        (section.borrows ?? []).map((borrowed) => ({ lesson, sectionNumber: index + 1, section, borrowed })),
      );
    }),
  );
  return lessons.flat();
}

/**
 * Takes the lending lesson first and returns the test for filter, so that the fault check and the
 * report select lent sentences by the same rule.
 */
const isFrom =
  (module: ModuleKey, number: number) =>
  ({ borrowed }: BorrowedSentenceInSection) => {
    const from = parseSentenceReference(borrowed);
    return from.module === module && from.lesson === number;
  };

/**
 * Looks in both directions, because an edit can break either: a grammar lesson may change what it
 * borrows, and any lesson may change a sentence that others borrow from it.
 */
export async function borrowedSentenceFaults(module: ModuleKey, number: number): Promise<string[]> {
  const all = await allBorrowedSentences();
  // Only grammar lessons borrow, so for another module this list is empty and the lent sentences
  // remain.
  const own = all.filter(({ lesson }) => module === "block" && lesson === number);
  const lent = all.filter(isFrom(module, number));
  const faults = await Promise.all([...own, ...lent].map(borrowedSentenceFault));
  return faults.filter((fault) => fault !== null);
}

export async function borrowedSentenceFault({
  lesson,
  sectionNumber,
  section,
  borrowed,
}: BorrowedSentenceInSection): Promise<string | null> {
  // Compiling is the test: a result means that the sentence still holds the taught word. The steps
  // below just gather what the message needs.
  if (await compileBorrowedSentence(section, borrowed)) return null;
  const from = parseSentenceReference(borrowed);
  // Positions in references start at 1. If the lesson has become shorter, there is no sentence at
  // this position, and the message quotes an empty text.
  const sentence = (await lessonSentences(from.module, from.lesson))[from.position - 1];
  const needed = wordPairsToMark(section, borrowed)
    .map(([foreign, english]) => `"${foreign}" and "${english}"`)
    .join(" or ");
  return `block/${lesson}, section ${sectionNumber}: borrows ${from.module}/${from.lesson}/${from.position}, which does not hold ${needed}: "${sentence?.foreign ?? ""}"; change it back, or choose another (--borrowed)`;
}

export async function lentSentencesReport(module: ModuleKey, number: number): Promise<string[]> {
  const lent = (await allBorrowedSentences()).filter(isFrom(module, number));
  const lines = lent.map(async ({ lesson, section, borrowed }) => {
    const { position } = parseSentenceReference(borrowed);
    // Takes the first strong part as the taught word. If the sentence no longer compiles or has no
    // such part, the report shows "?".
    const [, word] =
      /<strong>(.*?)<\/strong>/.exec((await compileBorrowedSentence(section, borrowed))?.foreign ?? "") ?? [];
    // Carries the position beside the line, so that the lines can be sorted by number. Sorted as
    // text, sentence 10 would come before sentence 2.
    return [position, `  sentence ${position} keeps "${word ?? "?"}" for block/${lesson}`] as const;
  });
  const sorted = (await Promise.all(lines)).sort(([one], [other]) => one - other);
  // Without lent sentences the result is empty, with no heading either.
  return sorted.length ? ["grammar lessons borrow:", ...sorted.map(([, line]) => line)] : [];
}

/**
 * Applies to each lending lesson, anew for each section, so that one lesson with many easy
 * sentences can't fill the list.
 */
const maxProposalsPerLesson = 2;
/**
 * Minimum length of a proposed sentence. Shorter ones often make no sense alone: "Sí, con dos." ("Yes, with two.")
 */
const minLength = 20;

/**
 * Lists for each section of a grammar lesson the sentences that it borrows, then others that it could borrow,
 * the easiest first.
 */
export async function borrowedSentenceProposals(number: number): Promise<string[]> {
  // Without a source there are no sections, and the result is an empty list.
  const lesson = await lessonSource<GrammarLesson>("block", number);
  const lenders = moduleKeys.flatMap((module) =>
    lessonNumbersWithSource(module).map((lender) => [module, lender] as const),
  );
  // Leaves out the lesson itself, since it can't borrow its own sentences. A reference has the
  // form "vocab/4/2", with the position counted from 1 before any filtering, so it still points to
  // the right sentence in its lesson.
  const offers = await Promise.all(
    lenders
      .filter(([module, lender]) => module !== "block" || lender !== number)
      .map(async ([module, lender]) =>
        (await lessonSentences(module, lender)).map((sentence, at) => ({
          ...sentence,
          reference: `${module}/${lender}/${at + 1}`,
        })),
      ),
  );
  const known = await wordsKnownBefore("block", number);
  // Must be complete before the sections are worked out, because newIn reads these words for every
  // comparison. The lesson's own examples count as known, as they do in the check of new words.
  for (const [foreign] of lesson ? grammarExamples(lesson) : []) known.add(withoutMarks(foreign));
  const newIn = ({ foreign }: BilingualText) => known.newWordsIn(foreign).length;
  const sections = (lesson?.sections ?? []).map(async (section, index) => {
    const borrowedSentences = section.borrows ?? [];
    // Keeps the order of the borrowed sentences, with null for one that doesn't compile. The index
    // therefore fits the list of references below too.
    const chosen = await Promise.all(
      borrowedSentences.map((borrowed) => compileBorrowedSentence(section, borrowed)),
    );
    const references = borrowedSentences.map(sentenceReferenceOf);
    // Sorts twice: first within a lending lesson, to keep its two easiest sentences, then across
    // all lessons. With 0, 1 and 3 new words in one lesson, the sentence with 3 is dropped. In the
    // final list, the shorter of two equally hard sentences comes first. The filter makes a new
    // array, so sorting doesn't reorder the offers that all sections share.
    const candidates = offers
      .flatMap((sentences) =>
        sentences
          .filter(
            (sentence) => !references.includes(sentence.reference) && containsTaughtWord(section, sentence),
          )
          .sort((one, other) => newIn(one) - newIn(other))
          .slice(0, maxProposalsPerLesson),
      )
      .sort((one, other) => newIn(one) - newIn(other) || one.foreign.length - other.foreign.length);
    return [
      `section ${index + 1}, ${withoutMarks(section.title.join(" = "))}: ${borrowedSentences.length} chosen`,
      ...chosen.map(
        (sentence, at) => `  * ${describe(references[at]!, sentence, sentence ? newIn(sentence) : 0)}`,
      ),
      ...candidates.map((sentence) => `    ${describe(sentence.reference, sentence, newIn(sentence))}`),
    ];
  });
  return (await Promise.all(sections)).flat();
}

/**
 * Turns both kinds of tags into asterisks, the way marks are written in a source:
 * "<strong>va</strong>" is shown as "*va*".
 */
function describe(reference: string, sentence: BilingualText | null, newWords: number): string {
  if (!sentence) return `"${reference}" does not hold the taught word`;
  const text = `${sentence.foreign} | ${sentence.english}`;
  return `"${reference}" ${newWords} new: ${text.replace(/<\/?(strong|em)>/g, "*")}`;
}

function containsTaughtWord(section: GrammarSection, { foreign, english }: BilingualText): boolean {
  // Takes sentences that can stand alone: at least 20 characters, with a closing sign at the end.
  // A bracket or slash in either language rules a sentence out.
  const isWhole = foreign.length >= minLength && /[.!?]$/.test(foreign) && !/[(/]/.test(foreign + english);
  // The word must occur exactly once in each language; a second occurrence would leave open which
  // one to mark. The count needs a pattern with the global flag, because without it match returns
  // the first match and its groups.
  const once = (text: string, words: string) => text.match(wholeWordPattern(words))?.length === 1;
  return (
    isWhole &&
    markedWordPairsInSection(section).some(
      ([taught, meaning]) => once(foreign, taught) && once(english, meaning),
    )
  );
}
