import { removeAccents } from "../../../course/accent-removal.ts";
import { isPunctuation, withoutPunctuation } from "../../../course/punctuation.ts";
import { countWrongLetters } from "../../exercise/answers/answer-spelling-check.ts";
import { alignWords } from "./word-alignment.ts";

export interface MarkedPiece {
  text: string;
  mark?: "accent" | "wrong" | "left-out";
}

export interface WrittenResult {
  typed: MarkedPiece[];
  /** The right sentence, cut into words and the spaces or hyphens between them. */
  sentence: MarkedPiece[];
  expectedWords: number;
  rightWords: number;
  wrongWords: number;
  missedAccents: number;
}

const normalizeQuotes = (text: string) => text.normalize("NFC").replace(/[`‘’]/g, "'").replace(/[–—]/g, "-");

const wordsIn = (text: string) => text.split(/[\s-]+/).filter(Boolean);

function comparable(word: string): string {
  const letters: Record<string, string> = { î: "i", Î: "I", ß: "ss", û: "u", Û: "U", ô: "o", Ô: "O" };
  return withoutPunctuation(word).replace(/[îÎßûÛôÔ]/g, (letter) => letters[letter]!);
}

/**
 * Compares a typed answer with the sentence, word by word. A missing or additional word counts as one
 * mistake.
 */
export function checkWrittenAnswer(sentence: string, answer: string): WrittenResult {
  const normalizedSentence = normalizeQuotes(sentence);
  const expected = wordsIn(normalizedSentence);
  const given = normalizeQuotes(answer).trim();
  const separators = (given.match(/[\s-]+/g) ?? []).map((between) => (between.includes("-") ? "-" : " "));
  const result: WrittenResult = {
    typed: [],
    sentence: normalizedSentence.split(/([\s-]+)/).map((text) => ({ text })),
    expectedWords: expected.length,
    rightWords: 0,
    wrongWords: 0,
    missedAccents: 0,
  };
  let typedBefore = 0;
  let expectedBefore = 0;
  for (const [right, typed] of alignWords(expected, wordsIn(given))) {
    const index = 2 * expectedBefore;
    if (right) expectedBefore += 1;
    if (right && !typed && withoutPunctuation(right)) {
      result.wrongWords += 1;
      result.sentence[index]!.mark = "left-out";
      continue;
    }
    const separator = typed && typedBefore > 0 ? separators[typedBefore - 1]! : " ";
    if (result.typed.length) result.typed.push({ text: separator });
    if (typed) typedBefore += 1;
    const [rightLetters, typedLetters] = [right, typed].map((word) => word && comparable(word).toLowerCase());
    // Ignores differences in punctuation: a piece without letters is never a mistake.
    if (rightLetters === typedLetters || !(rightLetters || typedLetters)) {
      result.rightWords += right ? 1 : 0;
      result.typed.push({ text: typed ?? "" });
    } else if (right && typed && removeAccents(rightLetters!) === removeAccents(typedLetters!)) {
      result.rightWords += 1;
      result.missedAccents += 1;
      result.typed.push(...markedLetters(right, typed, false));
    } else {
      result.wrongWords += 1;
      result.typed.push(...markedLetters(right ?? "", typed ?? "", true));
    }
  }
  return result;
}

/**
 * Marks the wrong letters of a word, and adds "_" for missing ones. If more than half of the letters are
 * wrong, marks the word as a whole.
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
    const lacksAccent = !isSame && right && removeAccents(right) === removeAccents(letter.toLowerCase());
    const mark = lacksAccent ? "accent" : isWrong ? "wrong" : undefined;
    return [...(lacksApostrophe ? [missing] : []), { text: letter, ...(mark && { mark }) }];
  });
  return [...pieces, ...(isWrong ? letters.map(() => missing) : [])];
}

/**
 * Whether there are mistakes, but in fewer than 30 percent of the words. Such an answer neither lengthens nor
 * ends the streak.
 */
export const isNearlyRight = ({ expectedWords, wrongWords }: WrittenResult): boolean =>
  wrongWords > 0 && (expectedWords - wrongWords) / expectedWords > 0.7;

/** Says in a sentence how good the answer was. The text may contain <strong>. */
export function verdictText(result: WrittenResult, hasStreak: boolean): string {
  const { expectedWords: words, wrongWords: wrong, missedAccents: accents } = result;
  // If the only mistake is an additional word, says that all words but one are right.
  const found = Math.min(result.rightWords, wrong ? words - 1 : words);
  const score = `<strong>${found}</strong> out of <strong>${words}</strong> words right`;
  const missed = `special character on <strong>${accents}</strong> ${accents === 1 ? "word" : "words"}).`;
  if (isNearlyRight(result)) {
    return `So close! You got ${score}.${hasStreak ? " This doesn't affect your streak." : ""}`;
  }
  if (wrong) return accents ? `You got ${score} (but you missed a ${missed}` : `You got ${score}.`;
  if (accents) return `Good job! You got every word in the sentence (except a ${missed}`;
  return "Awesome! You got every word in the sentence!";
}

const typedWords = (answer: string) => wordsIn(normalizeQuotes(answer).replace(/[:;,.!¡?¿]/g, ""));

export const countWordsLeftToType = (sentence: string, answer: string): number =>
  wordsIn(sentence).length - typedWords(answer).length;

export function sentenceWithBlanks(sentence: string, answer: string): string {
  const typed = typedWords(answer);
  return sentence.replace(/[^\s-]+/g, (word) => {
    const next = typed.shift();
    return word.replace(/[\p{L}\p{N}'’]+/gu, (letters) => next ?? "_".repeat(letters.length));
  });
}
