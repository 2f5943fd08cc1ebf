import { language } from "../../course/config.ts";
import { removeAccent } from "../../course/plain-letters.ts";
import { alternativesOf } from "./alternatives.ts";

export type Verdict =
  | { kind: "right" | "accents" | "wrong" }
  /** Near enough. `places` are the misspelled letters, counted in the answer's letters. */
  | { kind: "spelling"; places: number[] };

export interface SpellingRules {
  /** The share of right letters from which a misspelled answer is a near miss; null: it never is. */
  nearFrom: number | null;
  /** Whether words of the same meaning are right too. */
  alternatives?: boolean;
  /** Further words that are right in this sentence. */
  fits?: readonly string[];
  /** Other words of the exercise or the lesson: who types one of them has not misspelled the answer. */
  others?: readonly string[];
  /** Knows the remaining words of the lesson, normalized. They are no misspellings either. */
  isWord?(typed: string): boolean;
}

/** Both the answer and what was typed, as they are compared: case, spaces and signs make no difference. */
export function normalized(text: string): string {
  return text
    .normalize("NFC")
    .toLowerCase()
    .replace(/[\s.?!¡¿,_\-–—]/g, "")
    .replace(/î/g, "i")
    .replace(/ß/g, "ss")
    .replace(/['‘]/g, "’");
}

export function judge(answer: string, typed: string, rules: SpellingRules): Verdict {
  const { alternatives, nearFrom, fits = [], others = [], isWord } = rules;
  const expected = normalized(answer);
  const forms = alternatives ? acceptedForms(answer, typed) : [expected];
  const accepted = [...forms, ...fits.map(normalized)];
  const given = withoutStrayApostrophes(normalized(typed), accepted);
  if (accepted.includes(given)) return { kind: "right" };
  if (accepted.some((form) => removeAccent(form) === removeAccent(given))) return { kind: "accents" };
  if (others.some((other) => normalized(other) === given) || isWord?.(given)) return { kind: "wrong" };
  const { places, wrong } = misspelled(expected, given);
  const share = (expected.length - wrong) / expected.length;
  if (nearFrom === null || share < nearFrom || hasOtherWord(answer, typed, nearFrom))
    return { kind: "wrong" };
  return { kind: "spelling", places };
}

/** Whether a phrase has a word in place of one of the answer's: "es muy cerca" for "está muy cerca". */
function hasOtherWord(answer: string, typed: string, nearFrom: number): boolean {
  const [words, given] = [answer, typed].map((text) => text.split(/\s+/).map(normalized).filter(Boolean));
  if (words!.length < 2 || words!.length !== given!.length) return false;
  return words!.some((word, place) => {
    const { wrong } = misspelled(word, given![place]!);
    return wrong > 1 && (word.length - wrong) / word.length < nearFrom;
  });
}

/** Which words of an answer a wrong one holds, counted from 0: "por favor" of "¿Podría repetir, por favor?" */
export function wordsRight(answer: string, typed: string): number[] {
  const [words, given] = [answer, typed].map((text) =>
    text.split(/\s/).map((word) => removeAccent(normalized(word))),
  );
  return words!.flatMap((word, place) => (word && words!.length > 1 && given!.includes(word) ? [place] : []));
}

/** Their key lies beside Enter. They count only where an answer has one. */
const withoutStrayApostrophes = (given: string, accepted: readonly string[]) =>
  accepted.some((form) => form.includes("’")) ? given : given.replaceAll("’", "");

/** The answer and what may stand for it, normalized. */
export function acceptedForms(answer: string, typed: string, { elides } = language): string[] {
  const expected = normalized(answer);
  const given = normalized(typed);
  const alternatives = alternativesOf(expected);
  const withoutAccent = { ma: "pero", luego: "despues" }[expected];
  if (withoutAccent === given) alternatives[0] = given;
  const forms = [expected, ...alternatives];
  if (elides && expected.length > 2) {
    // "que" before a vowel is "qu’", and the other way round.
    const elidable = [alternatives[0], expected].find((form) => form && /[’e]$/.test(form));
    if (elidable) forms.push(elidable.replace(/[’e]$/, (end) => (end === "e" ? "’" : "e")));
  }
  return forms;
}

/**
 * Aligns a typed word with the answer, letter by letter, across the gap that one or two missing letters or one
 * extra letter make. `places` are the letters of the answer that are misspelled, `wrong` is how many count as such.
 */
export function misspelled(expected: string, typed: string): { places: number[]; wrong: number } {
  const length = expected.length;
  const differing = (from: number, shift: number) =>
    range(from, length).filter((place) => expected[place] !== typed[place + shift]);

  const unaligned = differing(0, 0);
  const gap = unaligned[0];
  const missing = length - typed.length;
  // One letter too many is a slip; more of them make another word, as "televisión" for "te".
  const runsOn = Math.max(0, -missing - 1);
  if (gap === undefined) return { places: [], wrong: runsOn };
  if (missing === -1) return counted(differing(gap, 1));
  if (missing < 1) return { places: unaligned, wrong: unaligned.length + runsOn };

  const afterGap = differing(gap, -1);
  if (missing !== 2) return counted(afterGap);
  const [first, second] = afterGap;
  if (second !== undefined) return counted([first!, ...differing(second, -2)]);
  // Only one place is found where two letters are missing: the rest counts without being marked.
  const unmarked = range(0, length - gap).filter((place) => expected[place] !== typed[place]);
  return { places: afterGap, wrong: 1 + unmarked.length };
}

const counted = (places: number[]) => ({ places, wrong: places.length });

function range(from: number, to: number): number[] {
  return Array.from({ length: Math.max(0, to - from) }, (_, index) => from + index);
}
