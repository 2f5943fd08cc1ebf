import { language } from "../../course/config.ts";
import { removeAccent } from "../../course/plain-letters.ts";
import { withoutPunctuation } from "../../course/punctuation.ts";
import { synonymLists } from "../../course/synonyms.ts";

export type Verdict =
  /** `wording` is what was meant, as it is written: the answer, or something else that is as right. */
  | { kind: "right"; wording: string }
  /** `places` are the letters whose accent is missing or wrong, counted in the letters of `wording`. */
  | { kind: "accents"; wording: string; places: number[] }
  | { kind: "wrong" }
  /** A slip of the pen. `places` are the misspelled letters, counted in the answer's letters. */
  | { kind: "spelling"; places: number[] };

export interface SpellingRules {
  /** The share of right letters from which a misspelled answer is a near miss; null: it never is. */
  nearMissShare: number | null;
  /** Whether words of the same meaning are right too. */
  alternatives?: boolean;
  /** Further words that are right in this sentence. */
  fits?: readonly string[];
  /** Other words, with or without their accents. Typing one of them is no slip of spelling. */
  others?: readonly string[];
  /** Whether an accent too many may make one of them: "entró" is not "entro". Else accents are only watched. */
  strictAccents?: boolean;
  /** Knows the remaining words of the lesson, normalized. They are no misspellings either. */
  isLessonWord?(typed: string): boolean;
}

/** Both the answer and what was typed, as they are compared: case, spaces and signs make no difference. */
export function normalized(text: string): string {
  return withoutPunctuation(text.normalize("NFC").toLowerCase())
    .replace(/\s/g, "")
    .replace(/î/g, "i")
    .replace(/ß/g, "ss")
    .replace(/['‘]/g, "’");
}

export function judgeSpelling(answer: string, typed: string, rules: SpellingRules): Verdict {
  const { nearMissShare, fits = [], others = [], strictAccents, isLessonWord } = rules;
  const accepted = [...(rules.alternatives ? acceptedForms(answer) : [answer]), ...fits];
  const forms = accepted.map(normalized);
  const given = withoutStrayApostrophes(normalized(typed), forms);
  const plain = removeAccent(given);
  const meant = forms.findIndex((form) => removeAccent(form) === plain);
  if (forms.includes(given)) return { kind: "right", wording: accepted[meant]! };
  if (strictAccents && given !== plain && others.some((other) => normalized(other) === given))
    return { kind: "wrong" };
  if (meant >= 0 && !hasWrongEnye(forms[meant]!, given))
    return { kind: "accents", wording: accepted[meant]!, places: missedLetters(forms[meant]!, given) };
  if (meant < 0 && (isOneOf(others, given) || isLessonWord?.(given))) return { kind: "wrong" };
  const expected = forms[0]!;
  const share = (expected.length - wrongLetters(expected, given)) / expected.length;
  if (nearMissShare === null || share < nearMissShare || hasWrongWord(answer, typed, nearMissShare))
    return { kind: "wrong" };
  return { kind: "spelling", places: missedLetters(expected, given) };
}

/** Whether an ñ stands where the answer has an n. That is another letter and no accent: "Cañada" is not "Canadá". */
const hasWrongEnye = (answer: string, typed: string) =>
  [...typed].some((letter, place) => letter === "ñ" && answer[place] === "n");

/** Whether a typed text is one of these words, with or without its accents. */
export const isOneOf = (words: readonly string[] = [], typed: string): boolean =>
  words.some((word) => removeAccent(normalized(word)) === removeAccent(normalized(typed)));

/** Whether a phrase has a word in place of one of the answer's: "es muy cerca" for "está muy cerca". */
function hasWrongWord(answer: string, typed: string, nearMissShare: number): boolean {
  const [words, given] = [answer, typed].map((text) =>
    text.split(/\s+/).map(normalized).map(removeAccent).filter(Boolean),
  );
  if (words!.length < 2 || words!.length !== given!.length) return false;
  return words!.some((word, place) => {
    const wrong = wrongLetters(word, given![place]!);
    return wrong > 1 && (word.length - wrong) / word.length < nearMissShare;
  });
}

/** Which words of an answer a wrong one holds, counted from 0: "por favor" of "¿Podría repetir, por favor?" */
export function rightWords(answer: string, typed: string): number[] {
  const [words, given] = [answer, typed].map((text) =>
    text.split(/\s/).map((word) => removeAccent(normalized(word))),
  );
  return words!.flatMap((word, place) => (word && words!.length > 1 && given!.includes(word) ? [place] : []));
}

/** Drops apostrophes where no answer has one: their key lies beside Enter. */
const withoutStrayApostrophes = (given: string, accepted: readonly string[]) =>
  accepted.some((form) => form.includes("’")) ? given : given.replaceAll("’", "");

const pairsIn = (list = "") =>
  [...list.matchAll(/([^\s,][^=,]*) = ([^,]+)/g)].map(([, one, other]): [string, string] => [one!, other!]);
const synonyms = pairsIn(synonymLists.synonyms);
const neverOffered = new Set([...synonyms, ...pairsIn(synonymLists.neverOffered)].flat().map(normalized));

/** Whether a word may stand among wrong choices: the synonym of another one would be right as well. */
export const isFairChoice = (word: string) => !neverOffered.has(normalized(word));

/** Both sides of the table of synonyms, by normalized word. Of a word that stands there twice the first pair counts. */
const pairs = [...synonyms, ...pairsIn(synonymLists.forms)].reverse();
const firstOfPair = new Map(pairs.map(([one, other]) => [normalized(other), one]));
const secondOfPair = new Map(pairs.map(([one, other]) => [normalized(one), other]));

/** What may stand for a word: at most two others. */
export const alternativesOf = (word: string): string[] =>
  [...new Set([firstOfPair, secondOfPair].map((side) => side.get(normalized(word))))].filter(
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
 * How many letters of the answer count as wrong in a typed word. Both are compared place by place, across the gap that
 * one or two missing letters or one extra letter make.
 */
export function wrongLetters(expected: string, typed: string): number {
  const { length } = expected;
  const unaligned = differingPlaces(expected, typed, 0, 0);
  const gap = unaligned[0];
  const missing = length - typed.length;
  // One letter too many is a slip; more of them make another word, as "televisión" for "te".
  const runsOn = Math.max(0, -missing - 1);
  if (gap === undefined) return runsOn;
  if (missing === -1) return differingPlaces(expected, typed, gap, 1).length;
  if (missing < 1) return unaligned.length + runsOn;

  const afterGap = differingPlaces(expected, typed, gap, -1);
  if (missing !== 2) return afterGap.length;
  const second = afterGap[1];
  if (second !== undefined) return 1 + differingPlaces(expected, typed, second, -2).length;
  return 1 + differingPlaces(expected, typed, 0, 0, length - gap).length;
}

/** Places of the answer, from one on, whose letter is not the one that stands so much further on in the typed word. */
function differingPlaces(
  expected: string,
  typed: string,
  from: number,
  shift: number,
  until = expected.length,
) {
  const places: number[] = [];
  for (let place = from; place < until; place++)
    if (expected[place] !== typed[place + shift]) places.push(place);
  return places;
}

/**
 * The letters of the answer that were missed: missing, wrong or without their accent. A letter too many marks the one
 * that it doubles, or the one before it. Both texts are aligned so that as few letters as possible differ.
 */
export function missedLetters(expected: string, typed: string): number[] {
  // cost[i][j]: the least cost of making the first i letters of the answer from the first j typed ones.
  const cost = [Array.from({ length: typed.length + 1 }, (_, j) => j)];
  for (let i = 1; i <= expected.length; i++) {
    cost.push([i]);
    for (let j = 1; j <= typed.length; j++)
      cost[i]![j] = Math.min(
        cost[i - 1]![j - 1]! + letterCost(expected[i - 1]!, typed[j - 1]!),
        cost[i - 1]![j]! + 1,
        cost[i]![j - 1]! + 1,
      );
  }
  const places = new Set<number>();
  for (let i = expected.length, j = typed.length; i > 0 || j > 0; ) {
    const apart = i > 0 && j > 0 ? letterCost(expected[i - 1]!, typed[j - 1]!) : Infinity;
    if (i > 0 && j > 0 && cost[i]![j] === cost[i - 1]![j - 1]! + apart) {
      i--;
      j--;
      if (apart > 0) places.add(i);
    } else if (i > 0 && cost[i]![j] === cost[i - 1]![j]! + 1) places.add(--i);
    else {
      j--;
      places.add(typed[j] === expected[i] ? i : Math.max(0, i - 1));
    }
  }
  return [...places].sort((one, other) => one - other);
}

/** A letter without its accent is rather meant than another one. */
function letterCost(letter: string, typed: string): number {
  if (letter === typed) return 0;
  return removeAccent(letter) === removeAccent(typed) ? 0.5 : 1;
}
