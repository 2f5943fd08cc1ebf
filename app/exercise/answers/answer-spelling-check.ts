import { removeAccents } from "../../../course/accent-removal.ts";
import { courseLanguageBasics } from "../../../course/course-language.ts";
import { withoutPunctuation } from "../../../course/punctuation.ts";
import { synonymLists } from "../../../course/synonyms.ts";

export type SpellingVerdict =
  /** The answer is right. `wording` is the accepted word that the learner typed, in its correct spelling. */
  | { kind: "right"; wording: string }
  /**
   * Only accents are missing or wrong. `wrongLetters` has the indexes of these letters in `wording`, without counting
   * spaces and punctuation.
   */
  | { kind: "accents"; wording: string; wrongLetters: number[] }
  | { kind: "wrong" }
  /**
   * A near miss: the answer is misspelled, but still counts. `wrongLetters` has the indexes of its wrong letters,
   * without counting spaces and punctuation.
   */
  | { kind: "spelling"; wrongLetters: number[] };

export interface SpellingRules {
  /**
   * The share of right letters, from 0 to 1, that makes a misspelled answer a near miss. If null, a misspelled answer
   * is always wrong.
   */
  nearMissShare: number | null;
  acceptsSynonyms?: boolean;
  /** Other words that are right in this sentence. */
  fits?: readonly string[];
  /** Words that are errors, although they look like a misspelling of the answer: "pero" for "perro". */
  others?: readonly string[];
  /** Whether a wrong accent is an error if it makes a word from `others`: "entró" for "entro". */
  strictAccents?: boolean;
  /**
   * Whether the typed text is another word of the lesson. Such a word is an error, even if it looks like a misspelled
   * answer.
   */
  isLessonWord?(typed: string): boolean;
}

export function normalizeAnswer(text: string): string {
  return withoutPunctuation(text.normalize("NFC").toLowerCase())
    .replace(/\s/g, "")
    .replace(/î/g, "i")
    .replace(/ß/g, "ss")
    .replace(/['‘]/g, "’");
}

export function judgeSpelling(answer: string, typed: string, rules: SpellingRules): SpellingVerdict {
  const { nearMissShare, fits = [], others = [], strictAccents, isLessonWord } = rules;
  const accepted = [...(rules.acceptsSynonyms ? acceptedForms(answer) : [answer]), ...fits];
  const forms = accepted.map(normalizeAnswer);
  const given = withoutStrayApostrophes(normalizeAnswer(typed), forms);
  const plain = removeAccents(given);
  const meant = forms.findIndex((form) => removeAccents(form) === plain);
  if (forms.includes(given)) {
    // Spaces only count if they make another word of the lesson: "cuáles" isn't "cuál es".
    const isTyped = (text: string) => wordsOf(text).join(" ") === wordsOf(typed).join(" ");
    const isOther = others.some(isTyped) && !accepted.some(isTyped);
    return isOther ? { kind: "wrong" } : { kind: "right", wording: accepted[meant]! };
  }
  if (strictAccents && given !== plain && others.some((other) => normalizeAnswer(other) === given))
    return { kind: "wrong" };
  if (meant >= 0 && !hasWrongEnye(forms[meant]!, given))
    return {
      kind: "accents",
      wording: accepted[meant]!,
      wrongLetters: wrongLetterIndexes(forms[meant]!, given),
    };
  if (meant < 0 && (matchesAnyWord(others, given) || isLessonWord?.(given))) return { kind: "wrong" };
  const expected = forms[0]!;
  const share = (expected.length - countWrongLetters(expected, given)) / expected.length;
  if (nearMissShare === null || share < nearMissShare || hasWrongWord(answer, typed, nearMissShare))
    return { kind: "wrong" };
  return { kind: "spelling", wrongLetters: wrongLetterIndexes(expected, given) };
}

const wordsOf = (text: string) => text.split(/\s+/).map(normalizeAnswer).filter(Boolean);

/**
 * Whether the learner typed ñ instead of n. That is a different letter, not a wrong accent: "Cañada" isn't "Canadá".
 */
const hasWrongEnye = (answer: string, typed: string) =>
  [...typed].some((letter, index) => letter === "ñ" && answer[index] === "n");

export const matchesAnyWord = (words: readonly string[] = [], typed: string): boolean =>
  words.some((word) => removeAccents(normalizeAnswer(word)) === removeAccents(normalizeAnswer(typed)));

/**
 * Whether one word of a typed phrase is wrong, although the whole phrase looks nearly right: "es muy cerca" for "está
 * muy cerca".
 */
function hasWrongWord(answer: string, typed: string, nearMissShare: number): boolean {
  const [words, given] = [answer, typed].map((text) => wordsOf(text).map(removeAccents));
  if (words!.length < 2 || words!.length !== given!.length) return false;
  return words!.some((word, index) => {
    const wrong = countWrongLetters(word, given![index]!);
    return wrong > 1 && (word.length - wrong) / word.length < nearMissShare;
  });
}

export function rightWordIndexes(answer: string, typed: string): number[] {
  const [words, given] = [answer, typed].map((text) =>
    text.split(/\s/).map((word) => removeAccents(normalizeAnswer(word))),
  );
  return words!.flatMap((word, index) => (word && words!.length > 1 && given!.includes(word) ? [index] : []));
}

/**
 * Removes apostrophes from a typed text if no accepted answer has one. Learners type them by accident, because their
 * key is beside Enter.
 */
const withoutStrayApostrophes = (given: string, accepted: readonly string[]) =>
  accepted.some((form) => form.includes("’")) ? given : given.replaceAll("’", "");

const parsePairs = (list = "") =>
  [...list.matchAll(/([^\s,][^=,]*) = ([^,]+)/g)].map(([, one, other]): [string, string] => [one!, other!]);
const synonyms = parsePairs(synonymLists.synonyms);
const unfairChoices = new Set(
  [...synonyms, ...parsePairs(synonymLists.neverOffered)].flat().map(normalizeAnswer),
);

/**
 * Whether a word can be offered as a wrong choice. Words with a synonym and those in the list `neverOffered` can't,
 * because they might be right, too.
 */
export const isFairWrongChoice = (word: string) => !unfairChoices.has(normalizeAnswer(word));

/** Reversed, because a `Map` keeps the last pair of a word, but the first one in the list should count. */
const pairs = [...synonyms, ...parsePairs(synonymLists.forms)].reverse();
const firstOfPair = new Map(pairs.map(([one, other]) => [normalizeAnswer(other), one]));
const secondOfPair = new Map(pairs.map(([one, other]) => [normalizeAnswer(one), other]));

export const synonymsOf = (word: string): string[] =>
  [...new Set([firstOfPair, secondOfPair].map((side) => side.get(normalizeAnswer(word))))].filter(
    (other) => other !== undefined,
  );

export function acceptedForms(answer: string, { acceptsElidedForms } = courseLanguageBasics): string[] {
  const forms = [answer, ...synonymsOf(answer)];
  // French shortens "que" to "qu’" before a vowel. Accepts both forms of such words.
  const elidable =
    acceptsElidedForms &&
    normalizeAnswer(answer).length > 2 &&
    [forms[1], answer].find((form) => form && /['’e]$/.test(form));
  return elidable ? [...forms, elidable.replace(/['’e]$/, (end) => (end === "e" ? "’" : "e"))] : forms;
}

/**
 * Counts the wrong letters in a typed word. "acer" for "hacer" has only one, although the letters after it are in other
 * places.
 */
export function countWrongLetters(expected: string, typed: string): number {
  const { length } = expected;
  const unshifted = differingIndexes(expected, typed, 0, 0);
  const first = unshifted[0];
  const missing = length - typed.length;
  // Counts the extra letters beyond the first. One extra letter is a typo, but several make a different word, such as
  // "televisión" for "te".
  const surplus = Math.max(0, -missing - 1);
  if (first === undefined) return surplus;
  if (missing === -1) return differingIndexes(expected, typed, first, 1).length;
  if (missing < 1) return unshifted.length + surplus;

  const afterFirst = differingIndexes(expected, typed, first, -1);
  if (missing !== 2) return afterFirst.length;
  const second = afterFirst[1];
  if (second !== undefined) return 1 + differingIndexes(expected, typed, second, -2).length;
  return 1 + differingIndexes(expected, typed, 0, 0, length - first).length;
}

/**
 * Returns the indexes of the letters in `expected` that differ from `typed`. With a `shift` of 1, each letter is
 * compared with the next one of `typed`.
 */
function differingIndexes(
  expected: string,
  typed: string,
  from: number,
  shift: number,
  until = expected.length,
) {
  const indexes: number[] = [];
  for (let index = from; index < until; index++)
    if (expected[index] !== typed[index + shift]) indexes.push(index);
  return indexes;
}

/**
 * Returns the indexes of the answer's letters to mark as wrong or missing. If the learner typed an extra letter, marks
 * the letter of the answer beside it.
 */
function wrongLetterIndexes(expected: string, typed: string): number[] {
  // cost[i][j]: the lowest cost of turning the first j typed letters into the first i letters of the answer.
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
  const indexes = new Set<number>();
  for (let i = expected.length, j = typed.length; i > 0 || j > 0; ) {
    const apart = i > 0 && j > 0 ? letterCost(expected[i - 1]!, typed[j - 1]!) : Infinity;
    if (i > 0 && j > 0 && cost[i]![j] === cost[i - 1]![j - 1]! + apart) {
      i--;
      j--;
      if (apart > 0) indexes.add(i);
    } else if (i > 0 && cost[i]![j] === cost[i - 1]![j]! + 1) indexes.add(--i);
    else {
      j--;
      indexes.add(typed[j] === expected[i] ? i : Math.max(0, i - 1));
    }
  }
  return [...indexes].sort((one, other) => one - other);
}

/**
 * Returns the cost of typing one letter instead of another. A wrong accent costs half, so that "é" is compared with
 * "e" rather than with a letter beside it.
 */
function letterCost(letter: string, typed: string): number {
  if (letter === typed) return 0;
  return removeAccents(letter) === removeAccents(typed) ? 0.5 : 1;
}
