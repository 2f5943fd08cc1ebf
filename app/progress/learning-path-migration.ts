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

/**
 * Stores the lessons of the teacher's plan. If the plan has new lessons before the learner's position, the
 * position is reset, because those lessons would count as skipped.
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

/** Imports the lessons taken that earlier versions stored only on the device. */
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
