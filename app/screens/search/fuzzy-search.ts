// Finds lessons for misspelled texts and whole questions, such as "how do i say good moring" or "i want to
// eat".

import { accentInsensitivePattern } from "../../../course/accent-removal.ts";
import { courseLanguage, courseLanguageBasics } from "../../../course/course-language.ts";
import type { LessonKey } from "../../../course/lessons.ts";
import { normalizePhrases, normalizeWords, patternForPhrase } from "../../../course/search-normalization.ts";
import { SpellingIndex } from "../../../course/spelling-index.ts";
import { type LessonTexts, lessonNameMatcher, relevanceRater, type TextsByLesson } from "./keyword-search.ts";

/** Ignored words. They don't say what the learner looks for, such as "when to use" in "when to use lo". */
const fillerWords = new Set([
  ...`a about am an and any anyone anything are ask asking at be between can could did difference do does either
  english everything explain for from get getting going got had has have how i in into is it its learn
  learning lesson lessons m make making me mean meaning means my myself need needs neither no not of on one or phrase
  phrases please practice s say saying some someone something stuff t talk talking teach tell telling that
  the there thing things this to translate up use using verb verbs vocab vocabulary vs want wants was we
  were what when where which why will with word words would you your yourself`.split(/\s+/),
  ...courseLanguageBasics.articles.map((article) => normalizeWords(article).trim()),
  courseLanguage.toLowerCase(),
]);

const maxLessons = 8;
const maxWords = 12;

export interface FuzzySearchResult {
  searchedPhrases: readonly string[];
  lessons: readonly LessonKey[];
}

/**
 * Returns the lessons that best fit a misspelled text or a question. Phrases in `untaught` find nothing. If
 * `isUsedInLessons`, a single word is spelled correctly, so only its other forms are searched.
 */
export function fuzzySearch(
  texts: TextsByLesson,
  typed: string,
  untaught = "",
  isUsedInLessons = false,
): FuzzySearchResult | null {
  const course = courseWordsOf(texts, untaught);
  if (course.isUntaught(typed)) return null;
  const words = normalizeWords(typed).split(" ").filter(Boolean).slice(0, maxWords);
  const phrases =
    isUsedInLessons && words.length === 1 ? formsOf(words[0]!, course) : phrasesIn(words, course);
  const found = new Map<LessonKey, number>();
  const written: string[] = [];
  for (const phrase of phrases) {
    const relevanceOf = relevanceRater(phrase);
    const isNamed = lessonNameMatcher(` ${phrase} `);
    const matches = [...texts].filter(
      ([, text]) => text.normalizedText.includes(` ${phrase} `) || isNamed(text),
    );
    const weight = Math.log2(1 + texts.size / matches.length);
    for (const [key, text] of matches) found.set(key, (found.get(key) ?? 0) + relevanceOf(text) * weight);
    written.push(
      originalSpelling(
        phrase,
        typed,
        matches.map(([, text]) => text),
      ),
    );
  }
  if (!found.size) return null;
  const best = [...found].sort(([, one], [, other]) => other - one).slice(0, maxLessons);
  return { searchedPhrases: written, lessons: best.map(([lesson]) => lesson) };
}

const courseWordsCache = new WeakMap<TextsByLesson, CourseWords>();

function courseWordsOf(texts: TextsByLesson, untaught: string): CourseWords {
  const words = courseWordsCache.get(texts) ?? new CourseWords(texts, normalizePhrases(untaught));
  courseWordsCache.set(texts, words);
  return words;
}

class CourseWords {
  private readonly text: string;
  private readonly foundPhrases = new Map<string, boolean>();
  readonly words: ReadonlySet<string>;
  readonly untaught: ReadonlySet<string>;
  /** The keys are the phrases without spaces, so that "porfavor" finds "por favor". */
  readonly taughtPhrases: ReadonlyMap<string, string>;

  readonly spelling: SpellingIndex;
  readonly phraseSpelling: SpellingIndex;

  /** The keys are stems of words, so that "rent a car" finds "Renting a Car". */
  readonly lessonNames: ReadonlyMap<string, string>;

  constructor(
    texts: TextsByLesson,
    private readonly untaughtPhrases: string,
  ) {
    const all = [...texts.values()];
    this.text = all.map((lesson) => lesson.normalizedText).join("|");
    // Words of titles come first in the list: if several words are equally similar to a misspelled one, the
    // first is chosen.
    const titles = all.map(({ normalizedTitle }) => normalizedTitle.replaceAll(",", " ")).join("");
    this.words = new Set(`${titles}${this.text}`.split(/[ |]+/));
    this.untaught = new Set(untaughtPhrases.split(/[ ,]/));
    const phrases = normalizePhrases(all.flatMap(({ names, taught }) => [names, taught]).join(","));
    this.taughtPhrases = new Map(phrases.split(",").map((phrase) => [phrase.replaceAll(" ", ""), phrase]));
    const names = all.flatMap(({ normalizedNames }) => normalizedNames.split(","));
    this.lessonNames = new Map(names.map((name) => [stemsOf(name.split(" ")), name]));
    this.spelling = new SpellingIndex(this.words);
    this.phraseSpelling = new SpellingIndex(this.taughtPhrases.values());
  }

  isUntaught = (typed: string) => this.untaughtPhrases.includes(normalizePhrases(typed.replaceAll(",", " ")));

  has(words: readonly string[]): boolean {
    if (words.length === 1) return this.words.has(words[0]!);
    const phrase = words.join(" ");
    const known = this.foundPhrases.get(phrase) ?? this.text.includes(` ${phrase} `);
    this.foundPhrases.set(phrase, known);
    return known;
  }
}

function phrasesIn(typed: readonly string[], course: CourseWords): string[] {
  const { words, untaught, taughtPhrases } = course;
  const isMisspelled = (word: string) =>
    !/\d/.test(word) && !words.has(word) && !untaught.has(word) && !fillerWords.has(word);
  const name = typed.length > 1 ? course.lessonNames.get(stemsOf(typed)) : null;
  const whole =
    name ?? taughtPhrases.get(typed.join("")) ?? nearestPhrase(typed, course, typed.some(isMisspelled));
  if (whole) return [whole];
  const known = typed
    .flatMap((word) => (words.has(word) ? word : (contractionWithoutApostrophe.exec(word)?.slice(1) ?? word)))
    .map((word) =>
      isMisspelled(word)
        ? (otherForm(word, words) ?? course.spelling.nearest(word) ?? knownEnding(word, words))
        : word,
    )
    .filter((word) => word !== null && words.has(word)) as string[];
  const runs = runsIn(known, course);
  const hasOnlyFillerWords = typed.every((word) => fillerWords.has(word));
  const kinds = [
    runs.filter((run) => isSearchable(run, taughtPhrases) && (hasContentWord(run) || !isQuestionPhrase(run))),
    runs.filter((run) => isSearchable(run, taughtPhrases)),
    hasOnlyFillerWords ? runs : [],
  ];
  const phrasesToSearch = (kinds.find((kind) => kind.length) ?? []).map((run) => run.join(" "));
  return [...new Set(phrasesToSearch)];
}

/** Whether a phrase only introduces a question, such as "how do you say", and so isn't worth searching. */
const isQuestionPhrase = (run: readonly string[]) => /^(?:say|mean|use)$/.test(run.at(-1)!);

const hasContentWord = (run: readonly string[]) => run.some((word) => !fillerWords.has(word));

const stemsOf = (words: readonly string[]) =>
  words.map((word) => word.replace(/(?<=..)(?:ing|ed|e?s|e)$/, "").replace(/(.)\1$/, "$1")).join(" ");

/** Finds a taught phrase with a similar spelling: "buenos días" for "buenas dias". */
function nearestPhrase(typed: readonly string[], course: CourseWords, isMisspelled: boolean): string | null {
  if (typed.length < 2) return null;
  const text = typed.join(" ");
  if (isMisspelled) return course.phraseSpelling.nearest(text);
  return course.phraseSpelling.withinDistance(text, 1).find(({ apart }) => apart === 1)?.word ?? null;
}

/**
 * Whether a phrase is worth searching. If it has only common words, such as "what do you do", it must be
 * taught by a lesson and have at least three words.
 */
const isSearchable = (run: readonly string[], taughtPhrases: CourseWords["taughtPhrases"]) =>
  hasContentWord(run) || (run.length > 2 && taughtPhrases.has(run.join("")));

/**
 * Splits words into phrases that lessons contain. Prefers names of lessons and phrases that they teach, then
 * the longest phrases.
 */
function runsIn(words: readonly string[], course: CourseWords): string[][] {
  const [from, length] = longestPhrase(words, course) ?? longestRun(words, course);
  if (!length) return [];
  return [
    ...runsIn(words.slice(0, from), course),
    words.slice(from, from + length),
    ...runsIn(words.slice(from + length), course),
  ];
}

type Run = readonly [from: number, length: number];

function longestPhrase(words: readonly string[], { taughtPhrases }: CourseWords): Run | null {
  for (let length = words.length; length > 0; length--)
    for (let from = 0; from + length <= words.length; from++) {
      const run = words.slice(from, from + length);
      if (taughtPhrases.has(run.join("")) && isSearchable(run, taughtPhrases)) return [from, length];
    }
  return null;
}

function longestRun(words: readonly string[], course: CourseWords): Run {
  let longest: Run = [0, 0];
  for (let from = 0; from + longest[1] < words.length; from++) {
    let length = 0;
    while (from + length < words.length && course.has(words.slice(from, from + length + 1))) length++;
    if (length > longest[1]) longest = [from, length];
  }
  return longest;
}

function formsOf(word: string, { words }: CourseWords): string[] {
  const form = otherForm(word, words) ?? knownEnding(word, words);
  return form ? [form] : [];
}

/** Finds "slow" for "slower", "hobbies" for "hobbys", and "nuestro" for "nuestras". */
function otherForm(word: string, words: ReadonlySet<string>): string | undefined {
  const forms = [
    `${word}s`,
    word.replace(/ys$/, "ies"),
    word.replace(/(?:er|est|ed|ing|ly|e?s)$/, ""),
    word.replace(/(?:as?|os)$/, "o"),
    word.replace(/s$/, ""),
  ];
  return forms.find((form) => words.has(form));
}

/** Finds "storm" in "thunderstorm". */
const knownEnding = (word: string, words: ReadonlySet<string>) =>
  [5, 6, 7, 8]
    .filter((length) => length + 2 < word.length)
    .map((length) => word.slice(-length))
    .find((end) => words.has(end)) ?? null;

const contractionWithoutApostrophe =
  /^(i|you|he|she|it|we|they|what|where|who|how|that|there|let|(?:do|does|did|is|are|ca|wo)n)(m|re|s|ve|ll|t)$/;

function originalSpelling(phrase: string, typed: string, matches: readonly LessonTexts[]): string {
  const expression = patternForPhrase(phrase.split(" ").map(accentInsensitivePattern));
  // Prefers the spelling in names of lessons, because other texts may have the word in capitals.
  const names = matches.map(({ names, taught }) => `${names},${taught}`);
  for (const text of [typed, ...names, ...matches.map(({ originalText }) => originalText)]) {
    const [found] = expression.exec(text) ?? [];
    if (found) return found;
  }
  return phrase;
}
