// Marks the taught word in sentences that a grammar lesson borrows from other lessons.

import type { BilingualText, ContentItem, ConvoItem } from "../../course/lesson-content.ts";
import type {
  BorrowedSentence,
  BorrowedSentenceOptions,
  GrammarSection,
  SentenceReference,
} from "../../course/lesson-format.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { speakerPicturePath } from "./conversation.ts";
import { withoutTags } from "./search-index.ts";
import { englishMarkup, foreignMarkup } from "./source-markup.ts";

export type BorrowableSentence = BilingualText & Pick<ContentItem, "picture" | "fast" | "slow">;

/**
 * Returns the sentences of a lesson that grammar lessons can borrow. Authors refer to a sentence by its position in
 * this list, from 1.
 */
export function borrowableSentences(
  module: ModuleKey,
  lesson: number,
  items: readonly ContentItem[],
): BorrowableSentence[] {
  return items.flatMap((item) => {
    if (item.kind !== "sentence") return [];
    const scene = module === "convo" && `/${speakerPicturePath(lesson, (item as ConvoItem).speaker)}`;
    const { foreign, english, picture, fast, slow } = item;
    return {
      foreign: withoutTags(foreign),
      english: withoutTags(english),
      picture: scene || picture,
      fast,
      slow,
    };
  });
}

const isReference = (borrowed: BorrowedSentence): borrowed is SentenceReference =>
  typeof borrowed === "string" || Array.isArray(borrowed);
const plainReference = (borrowed: BorrowedSentence): SentenceReference =>
  isReference(borrowed) ? borrowed : borrowed.sentence;

export const borrowedSentenceOptions = (borrowed: BorrowedSentence): BorrowedSentenceOptions =>
  isReference(borrowed) ? {} : borrowed;

/** Returns a sentence's reference. Example: "verb/35/2" is the second sentence of verb lesson 35. */
export function sentenceReferenceOf(borrowed: BorrowedSentence): string {
  const plain = plainReference(borrowed);
  return typeof plain === "string" ? plain : plain[0];
}

export function parseSentenceReference(borrowed: BorrowedSentence): {
  module: ModuleKey;
  lesson: number;
  position: number;
} {
  const [module, lesson, position] = sentenceReferenceOf(borrowed).split("/");
  return { module: module as ModuleKey, lesson: Number(lesson), position: Number(position) };
}

export function withTaughtWordMarked(
  section: GrammarSection,
  borrowed: BorrowedSentence,
  { foreign, english }: BilingualText,
): BilingualText | null {
  for (const [taught, meaning] of wordPairsToMark(section, borrowed)) {
    const marked = [withMark(foreign, taught), withMark(english, meaning)] as const;
    if (marked[0] && marked[1]) {
      const { standsFor } = borrowedSentenceOptions(borrowed);
      const meant = standsFor ? ` (${standsFor})` : "";
      return {
        foreign: foreignMarkup(marked[0]),
        english: englishMarkup(marked[1]).replace("</em>", `</em>${meant}`),
      };
    }
  }
  return null;
}

export function wordPairsToMark(
  section: GrammarSection,
  borrowed: BorrowedSentence,
): [foreign: string, english: string][] {
  const plain = plainReference(borrowed);
  return typeof plain === "string" ? markedWordPairsInSection(section) : [[plain[1], plain[2]]];
}

export function markedWordPairsInSection({ examples }: GrammarSection): [foreign: string, english: string][] {
  const lastMarked = (text: string) => [...text.matchAll(/\*([^*]+)\*/g)].at(-1)?.[1]?.toLowerCase();
  const pairs = examples.map(([foreign, english]) => [lastMarked(foreign), lastMarked(english)]);
  const complete = pairs.filter((pair): pair is [string, string] => !pair.includes(undefined));
  return [...new Map(complete.map((pair) => [pair.join("="), pair])).values()];
}

/**
 * Returns a pattern that finds whole words. If they begin with "-", it finds the end of a word: "-nos" finds
 * "tomarnos".
 */
export const wholeWordPattern = (words: string) =>
  new RegExp(
    words.startsWith("-") ? `(?<=\\p{L})${words.slice(1)}(?!\\p{L})` : `(?<!\\p{L})${words}(?!\\p{L})`,
    "giu",
  );

/** Explains pronouns that are attached to an infinitive, such as "te" in "verte". */
export function attachedPronounNote(marked: BilingualText): Pick<ContentItem, "note"> {
  const [, verb, pronoun] = /(\p{L}+[aeií]r)<strong>(.+?)<\/strong>/u.exec(marked.foreign) ?? [];
  if (!verb) return {};
  return {
    note: `A pronoun that follows an infinitive is written as one word with it: <strong>${verb}${pronoun}</strong>.`,
  };
}

/** Marks words in a text. Those between " ... " are marked each for themselves, those in _underscores_ as a clue. */
function withMark(text: string, words: string): string | null {
  let marked = "";
  let rest = text;
  for (const part of words.split(" ... ")) {
    const mark = part.startsWith("_") ? "_" : "*";
    const [found] = rest.matchAll(wholeWordPattern(part.replaceAll("_", "")));
    if (!found) return null;
    marked += `${rest.slice(0, found.index)}${mark}${found[0]}${mark}`;
    rest = rest.slice(found.index + found[0].length);
  }
  return marked + rest;
}
