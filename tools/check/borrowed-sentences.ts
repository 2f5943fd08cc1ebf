/*
 * Follows the sentences that grammar lessons borrow from other lessons, and checks that each still
 * holds the word that the borrowing section teaches. All loans are first collected from the
 * sources of the grammar lessons, then filtered by borrower or by lender. From these come faults,
 * and notes for the author of a lending lesson. A separate path searches all other lessons for
 * sentences that a section could borrow, and ranks them by how many words are new to the learner.
 */
import type { BorrowedSentence, GrammarLesson, Section } from "../../course/lesson-format.ts";
import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import type { Texts } from "../../course/records.ts";
import { borrowed, lessonSentences } from "../borrowed-sentences.ts";
import {
  addressOf,
  placeOf,
  taughtWordPairs,
  wholeWordPattern,
  wordPairsToMark,
} from "../compile/borrowed-sentences.ts";
import { withoutMarks } from "../compile/source-markup.ts";
import { lessonSource } from "../lesson-source.ts";
import { sources } from "../written-lessons.ts";
import { examplesOf } from "./grammar.ts";
import { knownBefore } from "./new-words.ts";

// Grammar lessons borrow sentences of others, which their author chose by hand. They must go on holding the word.

interface Borrowing {
  /**
   * The grammar lesson that borrows, not the one that lends.
   */
  lesson: number;
  /** From 1. */
  place: number;
  /**
   * Kept with the loan because it holds the taught words that the sentence is checked against.
   */
  section: Section;
  loan: BorrowedSentence;
}

/**
 * Reads the source of every grammar lesson, as a loan is written down only at the borrower. A
 * lender can't tell from its own source who depends on it.
 */
async function borrowings(): Promise<Borrowing[]> {
  const lessons = await Promise.all(
    sources("block").map(async (lesson) => {
      const { sections } = (await lessonSource<GrammarLesson>("block", lesson))!;
      return sections.flatMap((section, index) =>
        (section.borrows ?? []).map((loan) => ({ lesson, place: index + 1, section, loan })),
      );
    }),
  );
  return lessons.flat();
}

/**
 * Takes the lender first and returns a predicate, so that it can be handed straight to filter.
 */
const isFrom = (module: ModuleKey, number: number) => (borrowing: Borrowing) => {
  const from = placeOf(borrowing.loan);
  return from.module === module && from.lesson === number;
};

/** Loans of a lesson, and from it, that do not hold the taught word. */
export async function loanComplaints(module: ModuleKey, number: number): Promise<string[]> {
  const all = await borrowings();
  // Only grammar lessons borrow, so this is empty for other modules. Loans from the lesson are
  // checked as well, because editing a sentence can break a section elsewhere.
  const own = all.filter(({ lesson }) => module === "block" && lesson === number);
  const lent = all.filter(isFrom(module, number));
  const faults = await Promise.all([...own, ...lent].map(faultOf));
  return faults.filter((fault) => fault !== null);
}

/**
 * Returns null if the loan still holds a taught word, otherwise a message that names borrower,
 * lender and what is needed.
 */
export async function faultOf({ lesson, place, section, loan }: Borrowing): Promise<string | null> {
  if (await borrowed(section, loan)) return null;
  const from = placeOf(loan);
  // Positions count from 1, the array from 0. If the lender has become shorter, there is no
  // sentence, and the message quotes an empty text.
  const sentence = (await lessonSentences(from.module, from.lesson))[from.position - 1];
  const needed = wordPairsToMark(section, loan)
    .map(([foreign, english]) => `"${foreign}" and "${english}"`)
    .join(" or ");
  return `block/${lesson}, section ${place}: borrows ${from.module}/${from.lesson}/${from.position}, which does not hold ${needed}: "${sentence?.foreign ?? ""}"; change it back, or choose another (--loans)`;
}

/** What grammar lessons borrow from a lesson, for its author. */
export async function lentInWords(module: ModuleKey, number: number): Promise<string[]> {
  const lent = (await borrowings()).filter(isFrom(module, number));
  const lines = lent.map(async ({ lesson, section, loan }) => {
    const { position } = placeOf(loan);
    // The borrowed sentence comes with its taught word in strong tags. If the loan is broken,
    // there is no match and the note shows "?" instead of failing.
    const [, word] = /<strong>(.*?)<\/strong>/.exec((await borrowed(section, loan))?.foreign ?? "") ?? [];
    return [position, `  sentence ${position} keeps "${word ?? "?"}" for block/${lesson}`] as const;
  });
  // The position travels with each line so that the notes can be sorted as numbers, in the order
  // of the lender's sentences. Sorted as text, 10 would come before 2.
  const sorted = (await Promise.all(lines)).sort(([one], [other]) => one - other);
  return sorted.length ? ["grammar lessons borrow:", ...sorted.map(([, line]) => line)] : [];
}

/** So that a choice comes from all over the course. */
const mostFromOneLesson = 2;
/** Shorter ones only answer the sentence before: "Sí, con dos." */
const tellingLength = 20;

/**
 * What the sections of a grammar lesson borrow, and what else they may choose from: sentences that hold the taught
 * word and its English just once. The easiest come first: those with the fewest words that learners don't know there.
 */
export async function loanProposals(number: number): Promise<string[]> {
  const lesson = await lessonSource<GrammarLesson>("block", number);
  const lenders = moduleKeys.flatMap((module) => sources(module).map((lender) => [module, lender] as const));
  const offers = await Promise.all(
    lenders
      .filter(([module, lender]) => module !== "block" || lender !== number)
      .map(async ([module, lender]) =>
        (await lessonSentences(module, lender)).map((sentence, at) => ({
          ...sentence,
          place: `${module}/${lender}/${at + 1}`,
        })),
      ),
  );
  // Starts from the words known before this lesson and adds its own examples, so that words which
  // the lesson itself introduces don't count as new. This must be done before any candidate is
  // ranked.
  const known = await knownBefore("block", number);
  for (const [foreign] of lesson ? examplesOf(lesson) : []) known.add(withoutMarks(foreign));
  const newIn = ({ foreign }: Texts) => known.newIn(foreign).length;
  const sections = (lesson?.sections ?? []).map(async (section, index) => {
    const loans = section.borrows ?? [];
    const chosen = await Promise.all(loans.map((loan) => borrowed(section, loan)));
    // Sentences that the section already borrows are not proposed again.
    const places = loans.map(addressOf);
    // Sorts twice. The first sort picks the easiest two of each lesson: of sentences with 3, 0 and
    // 1 new words, those with 0 and 1 stay. The second ranks the picks of all lessons together,
    // the shorter first if they have equally many new words.
    const candidates = offers
      .flatMap((sentences) =>
        sentences
          .filter((sentence) => !places.includes(sentence.place) && holds(section, sentence))
          .sort((one, other) => newIn(one) - newIn(other))
          .slice(0, mostFromOneLesson),
      )
      .sort((one, other) => newIn(one) - newIn(other) || one.foreign.length - other.foreign.length);
    return [
      `section ${index + 1}, ${withoutMarks(section.title.join(" = "))}: ${loans.length} chosen`,
      ...chosen.map(
        (sentence, at) => `  * ${inWords(places[at]!, sentence, sentence ? newIn(sentence) : 0)}`,
      ),
      ...candidates.map((sentence) => `    ${inWords(sentence.place, sentence, newIn(sentence))}`),
    ];
  });
  return (await Promise.all(sections)).flat();
}

/**
 * A null sentence stands for a loan that no longer holds its word. Tags become asterisks, as
 * authors write them in the sources.
 */
function inWords(place: string, sentence: Texts | null, newWords: number): string {
  if (!sentence) return `"${place}" does not hold the taught word`;
  const text = `${sentence.foreign} | ${sentence.english}`;
  return `"${place}" ${newWords} new: ${text.replace(/<\/?(strong|em)>/g, "*")}`;
}

/**
 * Both halves of the same word pair must occur. The Spanish of one pair with the English of
 * another isn't enough.
 */
function holds(section: Section, { foreign, english }: Texts): boolean {
  // The sentence must also end like one and have no bracket or slash in either language. "Sí, con
  // dos." has 12 characters and is too short.
  const isWhole =
    foreign.length >= tellingLength && /[.!?]$/.test(foreign) && !/[(/]/.test(foreign + english);
  const once = (text: string, words: string) => text.match(wholeWordPattern(words))?.length === 1;
  return (
    isWhole &&
    taughtWordPairs(section).some(([taught, meaning]) => once(foreign, taught) && once(english, meaning))
  );
}
