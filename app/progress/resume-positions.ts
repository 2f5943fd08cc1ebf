import { type ModuleKey, moduleOfLetter, modules } from "../../course/modules.ts";
import { checkedStoredAddress } from "../screen-addresses.ts";
import type { Learner } from "./learner.ts";
import { type MergeLists, mergeByName, type NamedEntries } from "./list-merge.ts";
import { entriesOf, numberIn, readStored, type StoredList, setOrRemove, withItem } from "./stored-list.ts";

type LearnerStore = Pick<Learner, "kept">;

/** Where a learner left a lesson. */
interface LessonLeft {
  module: ModuleKey;
  lesson: number;
  /** The item's place in the lesson, from 0. */
  item: number;
}

/** Newest first, each lesson at most once. */
export const lessonsLeft: StoredList<readonly LessonLeft[]> = {
  key: "leftOff",
  parse: (text) => entriesOf(text).flatMap(parseLeftOff),
  format: (lessons) =>
    lessons.map(({ module, lesson, item }) => `${modules[module].resumeLetter}${lesson}|${item}`).join(":") ||
    null,
};

function parseLeftOff(entry: string): LessonLeft[] {
  const [, letter, lesson, item] = /^([a-z])(\d+)\|(\d+)$/.exec(entry) ?? [];
  const module = moduleOfLetter(letter, "resumeLetter");
  return module ? [{ module, lesson: numberIn(lesson), item: numberIn(item) }] : [];
}

/** The item at which a lesson goes on; null when it starts from its beginning. */
export function itemLeftOff(
  lessons: readonly LessonLeft[],
  lesson: { module: ModuleKey; lesson: number },
): number | null {
  return lessons.find((one) => isSame(one, lesson))?.item ?? null;
}

/** The keys of the lessons that wait half-way. */
export function unfinishedLessons(learner: LearnerStore): ReadonlySet<string> {
  return new Set(readStored(learner, lessonsLeft).map(({ module, lesson }) => `${module}${lesson}`));
}

/** Notes the item a lesson stands at. At its first item, and from its last on, there is nothing to come back to. */
export function withLessonLeft(
  lessons: readonly LessonLeft[],
  position: LessonLeft,
  lastItem: number,
): readonly LessonLeft[] {
  const others = lessons.filter((one) => !isSame(one, position));
  return position.item > 0 && position.item < lastItem ? [position, ...others] : others;
}

function isSame(one: { module: ModuleKey; lesson: number }, other: { module: ModuleKey; lesson: number }) {
  return one.module === other.module && one.lesson === other.lesson;
}

const numberOfMenus = 11;

/** How far each lesson menu of the home screen was scrolled, from 0 to 1. */
export const scrollFractions: StoredList<readonly number[]> = {
  key: "scrollPercent",
  parse(text) {
    const fractions = entriesOf(text, "|").map((fraction) => Number.parseFloat(fraction) || 0);
    return Array.from({ length: numberOfMenus }, (_, menu) => fractions[menu] ?? 0);
  },
  format: (fractions) => fractions.map((fraction) => Math.round(fraction * 1000) / 1000).join("|"),
};

/** `menu` counts from 1, as the menus do. */
export function withScrollFraction(fractions: readonly number[], menu: number, fraction: number) {
  return withItem(fractions, menu - 1, fraction, 0);
}

/** The screen that was open last, if it is one that the app can open again. */
export function savedAddress(learner: LearnerStore): string | null {
  return checkedStoredAddress(learner.kept.get("saved"));
}

const neverScrolled = scrollFractions.format(scrollFractions.parse(""))!;

/** What another device needs to go on here, as the server field "leftoff" carries it. */
export function resumeText({ kept }: LearnerStore): string {
  return [
    kept.get("leftOff") ?? "0",
    kept.get("scrollPercent") ?? neverScrolled,
    kept.get("saved") ?? "0",
  ].join(":");
}

function partsOf(text: string) {
  const parts = text.split(":");
  const [screen = "0", scrolled = "0"] = [parts.pop(), parts.pop()];
  return { lessons: parts.filter((entry) => entry.includes("|")), scrolled, screen };
}

/** Takes over what the account has. */
export function storeResumeText(learner: LearnerStore, text: string): boolean {
  const holdsSomething = text.length > 20;
  const { lessons, scrolled, screen } = partsOf(holdsSomething ? text : "");
  return [
    setOrRemove(learner, "saved", screen.includes("/") ? screen : null),
    setOrRemove(learner, "scrollPercent", scrolled.includes("|") ? scrolled : neverScrolled),
    setOrRemove(learner, "leftOff", lessons.join(":") || null),
  ].every(Boolean);
}

/** The item at which each lesson was left, how far the menus were scrolled, and the last screen. */
export const mergeResumeText: MergeLists = (ours, theirs, common, choose) => {
  const [now, others, before] = [partsOf(ours), partsOf(theirs), partsOf(common)];
  const itemsOf = ({ lessons }: typeof now): NamedEntries =>
    new Map(lessons.map((entry) => entry.split("|") as [lesson: string, item: string]));
  const lessons = mergeByName(itemsOf(now), itemsOf(others), itemsOf(before), choose);
  return [
    lessons.map(([lesson, item]) => `${lesson}|${item}`).join(":") || "0",
    choose(now.scrolled, others.scrolled, before.scrolled),
    choose(now.screen, others.screen, before.screen),
  ].join(":");
};
