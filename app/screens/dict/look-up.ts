import { dictionaryLanguage } from "../../../course/dictionary-language.ts";
import { lettersApart } from "../../../course/letters-apart.ts";
import { nearest } from "../../../course/nearest.ts";
import { removeAccent } from "../../../course/plain-letters.ts";
import type { PhrasesContent, Translated } from "../../../course/records.ts";
import { comparable, otherSide, PhraseBook, type Side, sideOf } from "./phrase-book.ts";

// What is told of a text that somebody looks up.

export interface Found {
  /** What the text is in the other language, the commonest first. */
  answers: readonly string[];
  /** Sentences that hold it, the short ones first. */
  sentences: readonly Translated[];
  /** Of a text that is not known as a whole: those of its parts that are. */
  parts: readonly Translated[];
  /** What was looked up in place of a misspelled text. */
  meant?: string;
  /** Words that look like one that is not known at all. */
  near?: readonly Translated[];
}

export interface LookedUp {
  found: Found;
  /** The language that knows the text. */
  typedIn: Side;
}
export type LookUp = (typed: string, chosen: Side) => LookedUp;

const mostShown = 4;
const mostNear = 3;
const farthest = 3;
/** Words of a text that are looked up, and of a phrase among them. */
const mostWords = 12;
const longestPhrase = 6;
/** Nothing that the course says is as long. */
const longestText = 500;

/** Looks a text up on the side that somebody chose, or on the other where only that one knows it. */
export function lookingUpIn(phrases: PhrasesContent): LookUp {
  const book = new PhraseBook(phrases);
  return (typed, chosen) => {
    const text = typed.trim().slice(0, longestText);
    const sides = [chosen, otherSide[chosen]] as const;
    for (const find of [whole, joined, used, misspelled])
      for (const typedIn of sides) {
        const found = find(book, text, typedIn);
        if (found) return { found, typedIn };
      }
    const [here, there] = sides.map((side) => partsOf(book, text, side)) as [Translated[], Translated[]];
    const typedIn = there.length > here.length ? sides[1] : chosen;
    const parts = typedIn === chosen ? here : there;
    const near = parts.length ? [] : nearTo(book, text, chosen);
    return { found: { answers: [], sentences: [], parts, near }, typedIn };
  };
}

const wordsIn = (text: string) => (text.match(/[\p{L}\p{N}'’]+/gu) ?? []).slice(0, mostWords);

function whole(book: PhraseBook, text: string, side: Side): Found | null {
  const answers = book.answersTo(text, side);
  return answers.length ? { answers, parts: [], sentences: sentencesWith(book, text, side) } : null;
}

/**
 * "Yesterday | I went | to the beach", where each part means one thing. Other words would have to agree, or change their
 * places.
 */
function joined(book: PhraseBook, text: string, side: Side): Found | null {
  if (side === "foreign" || !dictionaryLanguage) return null;
  const { adverb, withNoun } = dictionaryLanguage;
  const parts = partsOf(book, text, side);
  const texts = parts.map(([foreign, english]) => {
    const isSure = english.includes(" ") ? book.answersTo(english, side).length === 1 : adverb.test(foreign);
    if (!isSure || foreign.endsWith("?")) return null;
    return /^an? /i.test(english) ? withNoun("un …", foreign) : foreign;
  });
  const isAll = parts.length > 1 && parts.map(([, english]) => english).join(" ") === wordsIn(text).join(" ");
  return isAll && !texts.includes(null) ? { answers: [texts.join(" ")], parts, sentences: [] } : null;
}

/** Sentences of the course say it, but nothing translates it alone. */
function used(book: PhraseBook, text: string, side: Side): Found | null {
  const sentences = sentencesWith(book, text, side);
  return sentences.length ? { answers: [], sentences, parts: partsOf(book, text, side) } : null;
}

function misspelled(book: PhraseBook, text: string, side: Side): Found | null {
  const known = book.wordsOf(side);
  const typed = comparable[side](text).split(" ").slice(0, mostWords);
  const words = typed.map((word) => {
    if (book.has(word, side)) return word;
    return known.get(nearest(removeAccent(word), known.keys()) ?? "") ?? word;
  });
  const meant = words.join(" ");
  const found = meant !== typed.join(" ") && whole(book, meant, side);
  return found ? { ...found, meant } : null;
}

/** The longest phrases that are known. A word that may mean several things is left out: "I would like" is not "como". */
function partsOf(book: PhraseBook, text: string, side: Side): Translated[] {
  const words = wordsIn(text);
  const parts: Translated[] = [];
  for (let from = 0; from < words.length; from++) {
    for (let to = Math.min(words.length, from + longestPhrase); to > from; to--) {
      const part = words.slice(from, to).join(" ");
      const answers = book.answersTo(part, side);
      const isSure = answers.length === 1 || (answers.length > 1 && to - from > 1);
      if (!isSure) continue;
      parts.push(side === "english" ? [answers[0]!, part] : [part, answers[0]!]);
      from = to - 1;
      break;
    }
  }
  return parts;
}

function nearTo(book: PhraseBook, text: string, side: Side): Translated[] {
  const typed = removeAccent(comparable[side](text));
  const words = [...book.asked[side].keys()]
    .map((word) => ({ word, apart: lettersApart(typed, removeAccent(word), farthest) }))
    .filter(({ word, apart }) => apart <= farthest && 3 * apart <= word.length)
    .sort((one, other) => one.apart - other.apart)
    .slice(0, mostNear);
  return words.map(({ word }) => {
    const answer = book.answersTo(word, side).join(", ");
    return side === "english" ? [answer, word] : [word, answer];
  });
}

function sentencesWith(book: PhraseBook, text: string, side: Side): Translated[] {
  return book
    .sentencesWith(text, side)
    .sort((one, other) => one[sideOf[side]].length - other[sideOf[side]].length)
    .slice(0, mostShown);
}
