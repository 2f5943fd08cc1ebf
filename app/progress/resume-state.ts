import { moduleOfStoredLetter, modules } from "../../course/modules.ts";
import { type LessonPlace, resumableAddress } from "../screen-addresses.ts";
import type { Learner, StoredTexts } from "./learner.ts";
import { type EntriesByName, type ListMerger, mergeByName } from "./list-merge.ts";
import {
  entriesOf,
  parseNumber,
  readStored,
  type StoredList,
  setOrRemoveText,
  withItemAt,
} from "./stored-list.ts";

interface ResumePosition extends LessonPlace {
  item: number;
}

/**
 * The learner's unfinished lessons, newest first. "o12|5:c40|7" means item 5 of the lesson "o12", then item 7 of
 * "c40".
 */
export const resumePositions: StoredList<readonly ResumePosition[]> = {
  key: "leftOff",
  parse: (text) => entriesOf(text).flatMap(parseResumePosition),
  format: (lessons) =>
    lessons.map(({ module, lesson, item }) => `${modules[module].resumeLetter}${lesson}|${item}`).join(":") ||
    null,
};

function parseResumePosition(entry: string): ResumePosition[] {
  const [, letter, lesson, item] = /^([a-z])(\d+)\|(\d+)$/.exec(entry) ?? [];
  const module = moduleOfStoredLetter(letter, "resumeLetter");
  return module ? [{ module, lesson: parseNumber(lesson), item: parseNumber(item) }] : [];
}

export function itemToResume(lessons: readonly ResumePosition[], lesson: LessonPlace): number | null {
  return lessons.find((one) => isSameLesson(one, lesson))?.item ?? null;
}

export function unfinishedLessonKeys(learner: Learner): ReadonlySet<string> {
  return new Set(readStored(learner, resumePositions).map(({ module, lesson }) => `${module}${lesson}`));
}

/**
 * Stores where the learner left a lesson. At its first or last item, the lesson is removed from the list,
 * because there is nothing to resume.
 */
export function withResumePosition(
  lessons: readonly ResumePosition[],
  position: ResumePosition,
  lastItem: number,
): readonly ResumePosition[] {
  const others = lessons.filter((one) => !isSameLesson(one, position));
  return position.item > 0 && position.item < lastItem ? [position, ...others] : others;
}

function isSameLesson(one: LessonPlace, other: LessonPlace) {
  return one.module === other.module && one.lesson === other.lesson;
}

const numberOfMenus = 11;

/** How far each lesson menu on the home screen is scrolled, from 0 to 1. */
export const menuScrollFractions: StoredList<readonly number[]> = {
  key: "scrollPercent",
  parse(text) {
    const fractions = entriesOf(text, "|").map((fraction) => Number.parseFloat(fraction) || 0);
    return Array.from({ length: numberOfMenus }, (_, menu) => fractions[menu] ?? 0);
  },
  format: (fractions) => fractions.map((fraction) => Math.round(fraction * 1000) / 1000).join("|"),
};

export function withMenuScrolled(fractions: readonly number[], menuNumber: number, fraction: number) {
  return withItemAt(fractions, menuNumber - 1, fraction, 0);
}

/** Returns the page that the next login offers to reopen. */
export function savedPageAddress(learner: Learner): string | null {
  return resumableAddress(learner.storedTexts.get("saved"));
}

const neverScrolled = menuScrollFractions.format(menuScrollFractions.parse(""))!;

/** Returns one text for the server: the unfinished lessons, the scroll positions and the saved page. */
export function readResumeState(storedTexts: StoredTexts): string {
  return [
    storedTexts.get("leftOff") ?? "0",
    storedTexts.get("scrollPercent") ?? neverScrolled,
    storedTexts.get("saved") ?? "0",
  ].join(":");
}

function parseResumeState(text: string) {
  const parts = text.split(":");
  const [savedPage = "0", scrollFractions = "0"] = [parts.pop(), parts.pop()];
  return { lessons: parts.filter((entry) => entry.includes("|")), scrollFractions, savedPage };
}

export function storeResumeState(storedTexts: StoredTexts, text: string): boolean {
  const holdsSomething = text.length > 20;
  const { lessons, scrollFractions, savedPage } = parseResumeState(holdsSomething ? text : "");
  return [
    setOrRemoveText(storedTexts, "saved", savedPage.includes("/") ? savedPage : null),
    setOrRemoveText(
      storedTexts,
      "scrollPercent",
      scrollFractions.includes("|") ? scrollFractions : neverScrolled,
    ),
    setOrRemoveText(storedTexts, "leftOff", lessons.join(":") || null),
  ].every(Boolean);
}

export const mergeResumeStates: ListMerger = (ours, theirs, base, mergeEntry) => {
  const [our, their, common] = [parseResumeState(ours), parseResumeState(theirs), parseResumeState(base)];
  const itemsByLesson = ({ lessons }: typeof our): EntriesByName =>
    new Map(lessons.map((entry) => entry.split("|") as [lesson: string, item: string]));
  const lessons = mergeByName(itemsByLesson(our), itemsByLesson(their), itemsByLesson(common), mergeEntry);
  return [
    lessons.map(([lesson, item]) => `${lesson}|${item}`).join(":") || "0",
    mergeEntry(our.scrollFractions, their.scrollFractions, common.scrollFractions),
    mergeEntry(our.savedPage, their.savedPage, common.savedPage),
  ].join(":");
};
