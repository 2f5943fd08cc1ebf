import { lastStoryNumber } from "../../course/map/lesson-numbers.ts";
import { type ListMerger, mergeByPosition } from "./list-merge.ts";
import { entriesOf, parseNumber, type SyncedList, withItemAt } from "./stored-list.ts";

export const sentenceLengths = ["easy", "medium", "hard"] as const;
export type SentenceLength = (typeof sentenceLengths)[number];

/**
 * Skills whose results are stored: for speaking ("1.1" to "1.3") the number of recordings, for listening ("3") and
 * writing ("4") the longest streak of right answers.
 */
export const countedSkills = ["1.1", "1.2", "1.3", "3", "4"] as const;
export type CountedSkill = (typeof countedSkills)[number];

export type PracticeCounterName = `${CountedSkill}${SentenceLength}`;

const counterNames = countedSkills.flatMap((skill) =>
  sentenceLengths.map((length): PracticeCounterName => `${skill}${length}`),
);

export interface LanguagePracticeScores {
  counters: Readonly<Record<PracticeCounterName, number>>;
  readingSeconds: number;
  /** The step that the learner reached in each story. Item 0 is story 1. */
  storySteps: readonly number[];
  /**
   * How stories show their text. 0: in both languages at once, 1: first in English, then in the course
   * language, 2: only in the course language.
   */
  storyMode: number;
  /** Numbers such as "500000". They tell which versions of the app have written the list. */
  versionMarks: readonly string[];
}

const readingSecondsAt = counterNames.length;
const storyStepsAt = readingSecondsAt + 1;
const storyModeAt = storyStepsAt + 1;
const firstMarkAt = storyModeAt + 1;

/**
 * Numbers that older apps added at the end of the list to mark their version. In a list that was too short,
 * such a number now stands where a result belongs.
 */
const oldVersionMarks = ["500000", "400000", "300011", "300000"];

/**
 * Splits the list, and replaces misplaced version marks by 0. The seconds spent on reading stay as they are,
 * because they can really be 300000.
 */
function itemsWithoutStrayMarks(text: string): string[] {
  return entriesOf(text).map((item, index) => {
    const isStray = index < firstMarkAt && index !== readingSecondsAt && oldVersionMarks.includes(item);
    return isStray ? "0" : item;
  });
}

/**
 * Merges two lists of scores. The story mode is always taken from `ours`: it is a setting, so the larger number
 * isn't the better one.
 */
export const mergeLanguagePracticeScores: ListMerger = (ours, theirs, base, mergeEntry) => {
  const items = itemsWithoutStrayMarks(ours);
  const merged = mergeByPosition(
    items.join(":"),
    itemsWithoutStrayMarks(theirs).join(":"),
    base,
    mergeEntry,
  ).split(":");
  const storyMode = items[storyModeAt];
  return (storyMode ? withItemAt(merged, storyModeAt, storyMode, "0") : merged).join(":");
};

const versionMark = "500000";

export function withCurrentVersionMark(text: string): string | null {
  if (text.split(":").indexOf(versionMark, 1) > 0) return null;
  const items = itemsWithoutStrayMarks(text);
  const numbers = Array.from({ length: firstMarkAt }, (_, index) => items[index] || "0");
  const otherMarks = items.slice(firstMarkAt).filter((item) => !oldVersionMarks.includes(item));
  return [...numbers, ...otherMarks, versionMark].join(":");
}

export const languagePracticeScores: SyncedList<LanguagePracticeScores> = {
  key: "extraScoresSTORE",
  field: "extraScores",
  parse(text) {
    const items = itemsWithoutStrayMarks(text);
    const [seconds, steps = "", mode] = items.slice(counterNames.length);
    const stepOf = steps.split("|").map(parseNumber);
    return {
      counters: Object.fromEntries(
        counterNames.map((name, index) => [name, parseNumber(items[index])]),
      ) as LanguagePracticeScores["counters"],
      readingSeconds: parseNumber(seconds),
      storySteps: Array.from({ length: lastStoryNumber }, (_, story) => stepOf[story] ?? 0),
      storyMode: parseNumber(mode),
      versionMarks: items.length > firstMarkAt ? items.slice(firstMarkAt) : ["3000000"],
    };
  },
  format: ({ counters, readingSeconds, storySteps, storyMode, versionMarks }) =>
    [
      ...counterNames.map((name) => counters[name]),
      readingSeconds,
      storySteps.some((step) => step !== 0) ? storySteps.join("|") : "0",
      storyMode,
      ...versionMarks,
    ].join(":"),
};

export function withPracticeCounter(
  scores: LanguagePracticeScores,
  name: PracticeCounterName,
  count: number,
): LanguagePracticeScores {
  return { ...scores, counters: { ...scores.counters, [name]: count } };
}
