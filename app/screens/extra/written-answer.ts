import { removeAccent } from "../../../course/plain-letters.ts";
import { isPunctuation, withoutPunctuation } from "../../../course/punctuation.ts";
import { countWrongLetters } from "../../exercise/spelling.ts";
import { alignWords } from "./word-alignment.ts";

/**
 * A piece of the typed text or of the right sentence. Its mark says whether it is a missing accent, a
 * mistake, or a word that wasn't typed.
 */
export interface MarkedPiece {
  text: string;
  mark?: "accent" | "wrong" | "left-out";
}

export interface WrittenResult {
  /** The typed words and the separators between them. */
  typed: MarkedPiece[];
  /** The words of the right sentence and the separators between them. */
  sentence: MarkedPiece[];
  words: number;
  /** How many words of the sentence were typed correctly. */
  found: number;
  /** Number of words that are wrong, missing or too many. */
  wrong: number;
  /** Number of words that are right except for an accent. */
  accents: number;
}

const normalizeQuotes = (text: string) => text.normalize("NFC").replace(/[`‘’]/g, "'").replace(/[–—]/g, "-");

/** Splits a text into words. Words joined by a hyphen count as two. */
const wordsIn = (text: string) => text.split(/[\s-]+/).filter(Boolean);

/** Prepares a word for comparison: removes punctuation, and replaces letters that learners may type plainly. */
function comparable(word: string): string {
  const letters: Record<string, string> = { î: "i", Î: "I", ß: "ss", û: "u", Û: "U", ô: "o", Ô: "O" };
  return withoutPunctuation(word).replace(/[îÎßûÛôÔ]/g, (letter) => letters[letter]!);
}

/**
 * Compares the typed text with the sentence word by word. A missing or additional word counts as one mistake.
 */
export function checkWrittenAnswer(sentence: string, answer: string): WrittenResult {
  const right = normalizeQuotes(sentence);
  const expected = wordsIn(right);
  const given = normalizeQuotes(answer).trim();
  const separators = (given.match(/[\s-]+/g) ?? []).map((between) => (between.includes("-") ? "-" : " "));
  const result: WrittenResult = {
    typed: [],
    sentence: right.split(/([\s-]+)/).map((text) => ({ text })),
    words: expected.length,
    found: 0,
    wrong: 0,
    accents: 0,
  };
  let typedBefore = 0;
  let wordsBefore = 0;
  for (const [right, word] of alignWords(expected, wordsIn(given))) {
    // Index of the current word in `result.sentence`, where words and separators alternate.
    const place = 2 * wordsBefore;
    if (right) wordsBefore += 1;
    if (right && !word && withoutPunctuation(right)) {
      result.wrong += 1;
      result.sentence[place]!.mark = "left-out";
      continue;
    }
    const separator = word && typedBefore > 0 ? separators[typedBefore - 1]! : " ";
    if (result.typed.length) result.typed.push({ text: separator });
    if (word) typedBefore += 1;
    const [one, other] = [right, word].map((text) => text && comparable(text).toLowerCase());
    // Accepts equal words. Also accepts a piece that contains only punctuation, because it is no word.
    if (one === other || !(one || other)) {
      result.found += right ? 1 : 0;
      result.typed.push({ text: word ?? "" });
    } else if (right && word && removeAccent(one!) === removeAccent(other!)) {
      result.found += 1;
      result.accents += 1;
      result.typed.push(...markedLetters(right, word, false));
    } else {
      result.wrong += 1;
      result.typed.push(...markedLetters(right ?? "", word ?? "", true));
    }
  }
  return result;
}

/**
 * Marks the mistakes in a typed word letter by letter. In a wrong word that is still recognizable, "_"
 * stands for each missing letter. An unrecognizable word gets a single mark. Letters that only lack their
 * accent have a mark of their own.
 */
function markedLetters(expected: string, typed: string, isWrong: boolean): MarkedPiece[] {
  const missing: MarkedPiece = { text: "_", mark: "wrong" };
  const isRecognized =
    !isWrong || countWrongLetters(expected.toLowerCase(), typed.toLowerCase()) <= expected.length / 2;
  if (!isRecognized) return [{ text: typed, mark: "wrong" }];
  const letters = [...expected.toLowerCase()].filter((letter) => !isPunctuation(letter));
  const pieces = [...typed].flatMap((letter): MarkedPiece[] => {
    if (isPunctuation(letter)) return [{ text: letter }];
    const lacksApostrophe = isWrong && letters[0] === "'" && letter !== "'";
    if (lacksApostrophe) letters.shift();
    const right = letters.shift();
    const isSame = right === letter.toLowerCase();
    const lacksAccent = !isSame && right && removeAccent(right) === removeAccent(letter.toLowerCase());
    const mark = lacksAccent ? "accent" : isWrong ? "wrong" : undefined;
    return [...(lacksApostrophe ? [missing] : []), { text: letter, ...(mark && { mark }) }];
  });
  return [...pieces, ...(isWrong ? letters.map(() => missing) : [])];
}

/** Whether nearly all words are right. Such an answer neither lengthens nor ends the streak. */
export const isNearlyRight = ({ words, wrong }: WrittenResult): boolean =>
  wrong > 0 && (words - wrong) / words > 0.7;

/** The text that tells learners how well they did. Contains course markup. */
export function verdictOf(result: WrittenResult, keepsStreak: boolean): string {
  const { words, wrong, accents } = result;
  // The number of right words that the learner is told. It is lower than the total if there was any
  // mistake, also if the only mistake is an additional word.
  const found = Math.min(result.found, wrong ? words - 1 : words);
  const score = `<strong>${found}</strong> out of <strong>${words}</strong> words right`;
  const missed = `special character on <strong>${accents}</strong> ${accents === 1 ? "word" : "words"}).`;
  if (isNearlyRight(result)) {
    return `So close! You got ${score}.${keepsStreak ? " This doesn't affect your streak." : ""}`;
  }
  if (wrong) return accents ? `You got ${score} (but you missed a ${missed}` : `You got ${score}.`;
  if (accents) return `Good job! You got every word in the sentence (except a ${missed}`;
  return "Awesome! You got every word in the sentence!";
}

const typedWords = (answer: string) => wordsIn(normalizeQuotes(answer).replace(/[:;,.!¡?¿]/g, ""));

export const wordsLeft = (sentence: string, answer: string): number =>
  wordsIn(sentence).length - typedWords(answer).length;

/**
 * The sentence with an underscore in place of each letter. Words that the learner has typed replace the
 * first words.
 */
export function sentenceWithBlanks(sentence: string, answer: string): string {
  const typed = typedWords(answer);
  return sentence.replace(/[^\s-]+/g, (word) => {
    const next = typed.shift();
    return word.replace(/[\p{L}\p{N}'’]+/gu, (letters) => next ?? "_".repeat(letters.length));
  });
}
