import { alternatives } from "../../course/alternatives.ts";
import { language } from "../../course/config.ts";
import { removeAccent } from "../../course/plain-letters.ts";

export type Verdict =
  /** `wording` is what was meant, as it is written: the answer, or something else that is as right. */
  | { kind: "right" | "accents"; wording: string }
  | { kind: "wrong" }
  /** A slip of the pen. `places` are the misspelled letters, counted in the answer's letters. */
  | { kind: "spelling"; places: number[] };

export interface SpellingRules {
  /** The share of right letters from which a misspelled answer is a near miss; null: it never is. */
  nearFrom: number | null;
  /** Whether words of the same meaning are right too. */
  alternatives?: boolean;
  /** Further words that are right in this sentence. */
  fits?: readonly string[];
  /** Other words, with or without their accents: who types one of them has not misspelled the answer. */
  others?: readonly string[];
  /** Whether an accent too many may make one of them: "entró" is not "entro". Else accents are only watched. */
  accentsTell?: boolean;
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
  const { nearFrom, fits = [], others = [], accentsTell, isWord } = rules;
  const accepted = [...(rules.alternatives ? acceptedForms(answer) : [answer]), ...fits];
  const forms = accepted.map(normalized);
  const given = withoutStrayApostrophes(normalized(typed), forms);
  const plain = removeAccent(given);
  const meant = forms.findIndex((form) => removeAccent(form) === plain);
  if (forms.includes(given)) return { kind: "right", wording: accepted[meant]! };
  if (accentsTell && given !== plain && others.some((other) => normalized(other) === given))
    return { kind: "wrong" };
  if (meant >= 0) return { kind: "accents", wording: accepted[meant]! };
  if (isOneOf(others, given) || isWord?.(given)) return { kind: "wrong" };
  const expected = forms[0]!;
  const { places, wrong } = misspelled(expected, given);
  const share = (expected.length - wrong) / expected.length;
  if (nearFrom === null || share < nearFrom || hasOtherWord(answer, typed, nearFrom))
    return { kind: "wrong" };
  return { kind: "spelling", places };
}

/** With or without their accents. */
export const isOneOf = (words: readonly string[] = [], typed: string): boolean =>
  words.some((word) => removeAccent(normalized(word)) === removeAccent(normalized(typed)));

/** Whether a phrase has a word in place of one of the answer's: "es muy cerca" for "está muy cerca". */
function hasOtherWord(answer: string, typed: string, nearFrom: number): boolean {
  const [words, given] = [answer, typed].map((text) =>
    text.split(/\s+/).map(normalized).map(removeAccent).filter(Boolean),
  );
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

const pairsIn = (list = "") =>
  [...list.matchAll(/([^\s,][^=,]*) = ([^,]+)/g)].map(([, one, other]): [string, string] => [one!, other!]);
const synonyms = pairsIn(alternatives.synonyms);
const neverOffered = new Set([...synonyms, ...pairsIn(alternatives.neverOffered)].flat().map(normalized));

/** Whether a word may stand among wrong choices: the synonym of another one would be right as well. */
export const isFairChoice = (word: string) => !neverOffered.has(normalized(word));

/** By the words of one side of the table: of those that stand there twice the first counts. */
const pairs = [...synonyms, ...pairsIn(alternatives.forms)].reverse();
const before = new Map(pairs.map(([one, other]) => [normalized(other), one]));
const after = new Map(pairs.map(([one, other]) => [normalized(one), other]));

/** What may stand for a word: at most two others. */
export const alternativesOf = (word: string): string[] =>
  [...new Set([before, after].map((side) => side.get(normalized(word))))].filter(
    (other) => other !== undefined,
  );

/** The answer and what may stand for it. */
export function acceptedForms(answer: string, { elides } = language): string[] {
  const forms = [answer, ...alternativesOf(answer)];
  // "Que" before a vowel is "qu’", and the other way round.
  const elidable =
    elides && normalized(answer).length > 2 && [forms[1], answer].find((form) => form && /['’e]$/.test(form));
  return elidable ? [...forms, elidable.replace(/['’e]$/, (end) => (end === "e" ? "’" : "e"))] : forms;
}

/**
 * Aligns a typed word with the answer, letter by letter, across the gap that one or two missing letters or one
 * extra letter make. `places` are the letters of the answer that are misspelled, `wrong` is how many count as such.
 */
export function misspelled(expected: string, typed: string): { places: number[]; wrong: number } {
  const { length } = expected;
  const unaligned = differing(expected, typed, 0, 0);
  const gap = unaligned[0];
  const missing = length - typed.length;
  // One letter too many is a slip; more of them make another word, as "televisión" for "te".
  const runsOn = Math.max(0, -missing - 1);
  if (gap === undefined) return { places: [], wrong: runsOn };
  if (missing === -1) return counted(differing(expected, typed, gap, 1));
  if (missing < 1) return { places: unaligned, wrong: unaligned.length + runsOn };

  const afterGap = differing(expected, typed, gap, -1);
  if (missing !== 2) return counted(afterGap);
  const [first, second] = afterGap;
  if (second !== undefined) return counted([first!, ...differing(expected, typed, second, -2)]);
  // Only one place is found where two letters are missing: the rest counts without being marked.
  const unmarked = differing(expected, typed, 0, 0, length - gap);
  return { places: afterGap, wrong: 1 + unmarked.length };
}

const counted = (places: number[]) => ({ places, wrong: places.length });

/** Places of the answer, from one on, whose letter is not the one that stands so much further on in the typed word. */
function differing(expected: string, typed: string, from: number, shift: number, until = expected.length) {
  const places: number[] = [];
  for (let place = from; place < until; place++)
    if (expected[place] !== typed[place + shift]) places.push(place);
  return places;
}
