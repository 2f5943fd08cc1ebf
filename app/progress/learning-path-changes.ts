import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import { pathPositions, pathsWithPosition, recordTaken } from "./learning-path-position.ts";
import { teachersPath } from "./learning-paths.ts";
import { takenLessons } from "./scores.ts";
import {
  changeAndSend,
  changeStored,
  entriesOf,
  type ProgressSender,
  readStored,
  withItem,
} from "./stored-list.ts";

// Changes to a learner's paths that only the home screen makes.

/**
 * Stores the lessons of the teacher's plan. A new plan may hold the learner's last lesson again, behind lessons that are
 * new to them. Their place is forgotten then: else the new lessons would count as skipped.
 */
export function storePlanLessons(learner: ProgressSender, lessons: readonly string[]): void {
  const entry = pathsWithPosition.indexOf(teachersPath);
  const place = readStored(learner, pathPositions)[entry] ?? "";
  const before = readStored(learner, teachersPath);
  const had = new Set([...before, ...takenLessons(learner)]);
  const isPassed = lessons.slice(0, lessons.indexOf(place)).every((key) => had.has(key));
  changeStored(learner, teachersPath, () => lessons);
  if (before.includes(place) && lessons.includes(place) && !isPassed)
    changeAndSend(learner, pathPositions, (known) => withItem(known, entry, "0", "0"));
}

/** Takes over what older versions stored on the device only. */
export function importPassedLessons(learner: ProgressSender): void {
  for (const key of ["passedguidedSection", "passedverbSection"]) {
    for (const lesson of entriesOf(learner.kept.get(key) ?? "", "|")) {
      const [, module, number] = /^([a-z]+)(\d+)$/.exec(lesson) ?? [];
      if (isModule(module)) recordTaken(learner, { module, lesson: Number(number) }, undefined);
    }
    learner.kept.remove(key);
  }
}

const isModule = (word = ""): word is ModuleKey => (moduleKeys as string[]).includes(word);
