import { lettersApart } from "../../../course/letters-apart.ts";
import { nearest } from "../../../course/nearest.ts";
import { removeAccent } from "../../../course/plain-letters.ts";
import type { PhrasesContent, Translated } from "../../../course/records.ts";
import { comparable, namesIn, otherSide, PhraseBook, type Side, sideOf } from "./phrase-book.ts";

// What is told of a text that somebody looks up.

export interface Found {
  /** What the text is in the other language, the commonest first. */
  answers: readonly string[];
  /** Sentences that hold it, the short ones first. */
  sentences: readonly Translated[];
  /** Of a text that is not known as a whole: those of its parts that are. */
  parts: readonly Translated[];
  /** The answer was put together from its parts. */
  isMade?: true;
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
const mostMisspelled = 3;
const mostMeanings = 2;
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
    const other = otherSide[chosen];
    const findOn = (find: typeof whole, sides: readonly Side[]): LookedUp | null => {
      for (const typedIn of sides) {
        const found = find(book, text, typedIn);
        if (found) return { found, typedIn };
      }
      return null;
    };
    const known = findOn(whole, [chosen, other]);
    if (known) return known;
    const [here, there] = [chosen, other].map((side) => knownWordsOf(book, text, side)) as [number, number];
    const isMisspelled = Math.max(here, there) < wordsIn(text).length;
    const likely = there > here ? ([other, chosen] as const) : ([chosen, other] as const);
    const found =
      findOn(made, here === there ? likely : [likely[0]]) ??
      findOn(used, likely) ??
      (isMisspelled ? (findOn(misspelled, likely) ?? findOn(almost, likely)) : null);
    if (found) return found;
    const [typedIn] = likely;
    const parts = partsOf(book, text, typedIn);
    const near = parts.length ? [] : nearTo(book, text, typedIn);
    return { found: { answers: [], sentences: [], parts, near }, typedIn };
  };
}

const knownWordsOf = (book: PhraseBook, text: string, side: Side) =>
  wordsIn(text).filter((word) => book.has(comparable[side](word), side)).length;

const wordsIn = (text: string) => (text.match(/[\p{L}\p{N}'’]+/gu) ?? []).slice(0, mostWords);

function whole(book: PhraseBook, text: string, side: Side): Found | null {
  const answers = book.answersTo(text, side);
  return answers.length ? { answers, parts: [], sentences: sentencesWith(book, text, side) } : null;
}

function made(book: PhraseBook, text: string, side: Side): Found | null {
  const length = text.split(/\s+/, mostWords + 1).length;
  const isPhrase = length <= mostWords && (length > 1 || side === "english");
  const answer = isPhrase ? book.made(text, side) : null;
  return answer === null ? null : { answers: [answer], isMade: true, parts: [], sentences: [] };
}

/** Sentences of the course say it, but nothing translates it alone. */
function used(book: PhraseBook, text: string, side: Side): Found | null {
  const sentences = sentencesWith(book, text, side);
  return sentences.length ? { answers: [], sentences, parts: partsOf(book, text, side) } : null;
}

function misspelled(book: PhraseBook, text: string, side: Side): Found | null {
  const known = book.wordsOf(side);
  const typed = comparable[side](text).split(" ").slice(0, mostWords);
  // Of so many unknown words none can be told from the others.
  if (typed.filter((word) => !book.has(word, side)).length > mostMisspelled) return null;
  const names = namesIn(text);
  const words = typed.map((word) => {
    if (book.has(word, side) || names.has(word)) return word;
    const heard = side === "foreign" ? book.soundingLike(word) : undefined;
    return heard ?? known.get(nearest(removeAccent(word), known.keys()) ?? "") ?? word;
  });
  const meant = words.join(" ");
  const isOther = meant !== typed.join(" ");
  const found = isOther && (whole(book, meant, side) ?? made(book, meant, side));
  return found ? { ...found, meant } : null;
}

/** Alone they say little, and often something else: "I have" of "I have been there". */
const small = new Set(
  `a am an and are at be been but by can could did do does for from had has have he her him his i in is it lets me my no
  not of on or our she so than that the their them they this to too us was we were will with would you your`.split(
    /\s+/,
  ),
);

const isSmall = (part: string) =>
  comparable
    .english(part)
    .split(" ")
    .every((word) => small.has(word));

/** Of English that may mean several things nothing is said: "I would like" is not "como". Who reads the other language may choose. */
function isSure(book: PhraseBook, part: string): boolean {
  if (isSmall(part)) return false;
  const isAsked = /\s/.test(part) && book.asked.english.has(comparable.english(part));
  return isAsked || /^(?:the|an?) /i.test(part) || book.answersTo(part, "english").length === 1;
}

/** The longest phrases that are known. Where none is sure their meanings are told: "simpático (a person), agradable". */
function partsOf(book: PhraseBook, text: string, side: Side): Translated[] {
  if (side === "foreign") return partsThat(book, text, side, () => true);
  const sure = partsThat(book, text, side, (part) => isSure(book, part), 1);
  return sure.length ? sure : partsThat(book, text, side, (part) => !isSmall(part));
}

function partsThat(
  book: PhraseBook,
  text: string,
  side: Side,
  isWanted: (part: string) => boolean,
  most = mostMeanings,
): Translated[] {
  const words = wordsIn(text);
  const parts: Translated[] = [];
  for (let from = 0; from < words.length; from++) {
    for (let to = Math.min(words.length, from + longestPhrase); to > from; to--) {
      const part = words.slice(from, to).join(" ");
      const answers = book.answersTo(part, side);
      if (!answers.length || !isWanted(part)) continue;
      const meanings = answers.slice(0, most).join(", ");
      parts.push(side === "english" ? [meanings, part] : [part, meanings]);
      from = to - 1;
      break;
    }
  }
  return parts;
}

/** Words that are asked often and look like the text, the likest first. */
function wordsLike(book: PhraseBook, text: string, side: Side): { word: string; apart: number }[] {
  const typed = removeAccent(comparable[side](text));
  return [...book.asked[side].keys()]
    .map((word) => ({ word, apart: lettersApart(typed, removeAccent(word), farthest) }))
    .filter(({ word, apart }) => apart <= farthest && 3 * apart <= word.length)
    .sort((one, other) => one.apart - other.apart);
}

/** Only one word is a letter away. */
function almost(book: PhraseBook, text: string, side: Side): Found | null {
  const [likest, next] = /\s/.test(text) ? [] : wordsLike(book, text, side);
  const isOnly = likest?.apart === 1 && next?.apart !== 1 && likest.word[0] === text[0]?.toLowerCase();
  const found = isOnly && whole(book, likest.word, side);
  return found ? { ...found, meant: likest!.word } : null;
}

const nearTo = (book: PhraseBook, text: string, side: Side): Translated[] =>
  wordsLike(book, text, side)
    .slice(0, mostNear)
    .map(({ word }) => {
      const answer = book.answersTo(word, side).join(", ");
      return side === "english" ? [answer, word] : [word, answer];
    });

function sentencesWith(book: PhraseBook, text: string, side: Side): Translated[] {
  return book
    .sentencesWith(text, side)
    .sort((one, other) => one[sideOf[side]].length - other[sideOf[side]].length)
    .slice(0, mostShown);
}
