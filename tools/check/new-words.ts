// Reports the new words of a lesson. Also finds sentences with too many new words in the first grammar lessons.

import { removeAccents } from "../../course/accent-removal.ts";
import { courseLanguageBuildData } from "../../course/language-build-data.ts";
import { itemsOfLesson } from "../../course/lesson-content.ts";
import { findLessonWithKey, type LessonKey } from "../../course/lessons.ts";
import { lessonsOfPath, recommendedPath } from "../../course/map/recommended-paths.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { wordsIn } from "../compile/dictionary-material.ts";
import { withoutTags } from "../compile/search-index.ts";
import { compiledLesson } from "../compiled-lessons.ts";
import { lessonContent } from "../lesson-content-and-media.ts";
import { Faults } from "./faults.ts";

/**
 * The order of this list decides what counts as earlier: a lesson's index here tells which words
 * its learners have already met.
 */
const pathLessons = lessonsOfPath(recommendedPath);
/**
 * Split by the same wordsIn as the lesson texts, so that a name in a sentence compares equal to
 * its entry here.
 */
const names = new Set(wordsIn([courseLanguageBuildData.properNames]));

/** The first lessons of the recommended path. A sentence in their grammar lessons may have only one new word. */
const firstHourLessons: readonly LessonKey[] = pathLessons.slice(0, 9);
/**
 * Applies to the sentences of the first nine lessons on the path. A sentence with two new words is
 * already a fault.
 */
const maxInSentence = 1;
/**
 * The grammar lessons whose borrowed sentences are judged. For a grammar lesson beyond the first
 * 40 of the path, newWordsInBorrowed returns an empty list.
 */
const firstWeeksLessons: readonly LessonKey[] = pathLessons.slice(0, 40);
const maxInBorrowed = 3;

/** The words that a learner has met. Different forms of a word count as one. */
export class LearnedWords {
  /**
   * Holds stems, not words: after "hablo" it contains "habl", so "hablamos" counts as met. A stem
   * keeps at least two letters: "los" becomes "lo", because taking off "os" would leave just "l".
   */
  private readonly stems = new Set<string>();

  add(text: string): void {
    for (const word of wordsIn([text])) this.stems.add(stemOf(word));
  }

  /**
   * Compares names as whole words and other words by stem. It stores nothing, so the caller
   * decides when a text counts as met.
   */
  newWordsIn(text: string): string[] {
    return wordsIn([text]).filter((word) => !names.has(word) && !this.stems.has(stemOf(word)));
  }
}

/**
 * Returns the words of all earlier lessons on the recommended path. If the lesson isn't on the path, returns those of
 * the whole path.
 */
export async function wordsKnownBefore(module: ModuleKey, number: number): Promise<LearnedWords> {
  const known = new LearnedWords();
  // For a lesson that the path lists twice, this finds its first place, so only what precedes that
  // place is known.
  const index = pathLessons.indexOf(`${module}${number}`);
  const before = index < 0 ? pathLessons : pathLessons.slice(0, index);
  // The set keeps a lesson that occurs twice on the path from being read twice.
  for (const key of new Set(before)) {
    const { module: of, number: at } = findLessonWithKey(key)!;
    for (const text of await spokenTexts(of, at)) known.add(text);
  }
  return known;
}

async function spokenTexts(module: ModuleKey, number: number): Promise<string[]> {
  // A lesson that isn't compiled adds no words, so the lessons after it may report more new words
  // than they really bring.
  const media = (await compiledLesson(module, number))?.media ?? new Map();
  // Counts Spanish speech at the fast speed. Recordings in another language or at another speed
  // are left out, and so is media that isn't speech.
  return [...media.values()].flatMap((recipe) =>
    recipe.kind === "speech" && recipe.language === "es" && recipe.speed === "fast" ? [recipe.text] : [],
  );
}

interface NewInSentence {
  text: string;
  words: string[];
}

export async function newWordsBySentence(module: ModuleKey, number: number): Promise<NewInSentence[]> {
  const content = (await compiledLesson(module, number))?.content;
  if (!content) return [];
  const known = await wordsKnownBefore(module, number);
  // The titles of a grammar lesson's sections count as met before its first sentence. Otherwise
  // the taught word itself would use up the one new word that a sentence may have.
  if ("sections" in content) for (const { title } of content.sections) known.add(withoutTags(title.foreign));
  // Relies on map going through the sentences in order. Each is judged before its own words are
  // added: the other way round, no sentence would have a new word. If two sentences share a new
  // word, the first one alone reports it.
  return itemsOfLesson(content).map(({ foreign }) => {
    const text = withoutTags(foreign);
    const words = known.newWordsIn(text);
    known.add(text);
    return { text, words };
  });
}

async function newWordsInBorrowed(number: number): Promise<NewInSentence[]> {
  if (!firstWeeksLessons.includes(`block${number}`)) return [];
  const content = await lessonContent("block", number);
  if (!content || !("sections" in content)) return [];
  const known = await wordsKnownBefore("block", number);
  // Adds all the lesson's own examples first, because the borrowed sentences are judged as if the
  // learner had already read them.
  for (const { foreign } of itemsOfLesson(content)) known.add(withoutTags(foreign));
  // Unlike newWordsBySentence, adds nothing between sentences. A new word that occurs in two
  // borrowed sentences counts against both.
  return content.borrowed.map(({ foreign }) => {
    const text = withoutTags(foreign);
    return { text, words: known.newWordsIn(text) };
  });
}

export async function newWordsReport(module: ModuleKey, number: number): Promise<string> {
  const isOnPath = pathLessons.includes(`${module}${number}`);
  // Off the path, wordsKnownBefore returns the words of the whole path, so the report has to say
  // for whom the words are new.
  const whom = isOnPath ? "" : " whoever has finished the recommended path";
  const report = `${module}/${number} brings${whom} ${summary(await newWordsBySentence(module, number), "texts")}`;
  const borrowed = module === "block" ? await newWordsInBorrowed(number) : [];
  return borrowed.length ? `${report}\n  and ${summary(borrowed, "borrowed sentences")}` : report;
}

function summary(sentences: readonly NewInSentence[], kind: string): string {
  // Keyed by stem, so two forms of a word count once. The later form replaces the earlier but
  // keeps its place: "hablo" and then "hablamos" are listed as one word, "hablamos".
  const words = new Map(sentences.flatMap(({ words }) => words.map((word) => [stemOf(word), word])));
  const listed = words.size ? `: ${[...words.values()].join(", ")}` : "";
  return `${words.size} new words in ${sentences.length} ${kind}${listed}`;
}

export async function newWordFaults(module: ModuleKey, number: number): Promise<string[]> {
  const faults = new Faults(`${module}/${number}`);
  // Later lessons get an empty list here, which skips the first check without working out their
  // words.
  const sentences = firstHourLessons.includes(`${module}${number}`)
    ? await newWordsBySentence(module, number)
    : [];
  for (const [index, { words }] of sentences.entries())
    if (words.length > maxInSentence)
      faults.add(
        `example ${index + 1}`,
        `learners meet it in their first hour: at most ${maxInSentence} new word, not ${words.join(", ")}`,
      );
  // The limit is per sentence: three new words pass, four are a fault. The message lists them in
  // the form in which the sentence has them.
  for (const { text, words } of await newWordsInBorrowed(number))
    if (words.length > maxInBorrowed)
      faults.add(
        `"${text}"`,
        `too hard to borrow for this day, with ${words.join(", ")}: --borrowed proposes easier ones`,
      );
  return faults.lines;
}

/** Returns the same stem for "hablo" and "hablamos", and for "hermano" and "hermanas". */
const stemOf = (word: string) => removeAccents(word).replace(/(?<=..)(?:[aei]mos|[ae][sn]?|os?|s)$/, "");
